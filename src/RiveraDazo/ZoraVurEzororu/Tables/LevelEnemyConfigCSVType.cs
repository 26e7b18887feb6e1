namespace ZoraVurEzororu;

/// <summary>One wave of a level.</summary>
public class LevelEnemyConfigCSVType
{
    public int Wave { get; set; }

    /// <summary>Squads, written like "Infantry_3".</summary>
    public List<string> Profession_Number { get; set; } = new();
    public List<string> BossProfession_Number { get; set; } = new();

    /// <summary>Kept: nothing reads these two.</summary>
    public int PrizeQuality { get; set; }
    public int Level { get; set; }

    /// <summary>What opens after it: 1 the upper area, 2 the lower one.</summary>
    public int UnlockArea { get; set; }

    /// <summary>1,000 more are paid, and all of it in equal shares by those who fall.</summary>
    public int GetMoneyNumber { get; set; }
}
