namespace RiveraDazo.TinyFish;

/// <summary>A kind of fish.</summary>
[Serializable]
public class CsvFish
{
    public string fishID = "";

    /// <summary>A <see cref="FishType"/>.</summary>
    public int fishType;

    /// <summary>Of its template.</summary>
    public string name = "";

    /// <summary>What it is worth. For a body of the player: the growth at which he gets it.</summary>
    public int initValue;

    /// <summary>In tenths of a metre a second.</summary>
    public int speed;

    /// <summary>Its size, in percent. (The name is fixed.)</summary>
    public int scall;

    /// <summary>Of the number, from the place above the fish.</summary>
    public List<int> textPosition = new();

    /// <summary>How often it comes back after it was eaten.</summary>
    public int lifeTime;
}
