namespace ZoraVurEzororu;

/// <summary>The barracks of a profession.</summary>
public class BarracksConfigCSVType
{
    public Profession Profession { get; set; }

    /// <summary>Seconds between two squads.</summary>
    public float GeneratesInter { get; set; }

    /// <summary>From this level on one can buy it.</summary>
    public int UnlockLevel { get; set; }

    /// <summary>Numbers of texts in the table, and the texts once it is read.</summary>
    public string ShowName { get; set; }
    public string IntroductionContent { get; set; }
}
