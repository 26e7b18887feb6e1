namespace ZoraVurEzororu;

public class LevelConfigCSVType
{
    public int LevelID { get; set; }
    public int InitialMoneyNumber { get; set; }
    public int WallHp { get; set; }

    /// <summary>How often powers of the three qualities are offered, like "6_3_1".</summary>
    public string PrizeQuality { get; set; }
}
