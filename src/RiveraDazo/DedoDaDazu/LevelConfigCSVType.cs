namespace DedoDaDazu;

public class LevelConfigCSVType
{
    public int LevelID { get; set; }

    /// <summary>The enemy's number. The board of the level has the one that counts.</summary>
    public int EnemyATK { get; set; }
    public float EnemyScale { get; set; }

    /// <summary>The hero as he begins.</summary>
    public PropName PlayerName { get; set; }
    public PropName EnemyName { get; set; }

    /// <summary>They fight hand to hand.</summary>
    public bool IsMelee { get; set; }
}
