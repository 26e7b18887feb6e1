namespace GoodMiner;

/// <summary>One ore of a level file.</summary>
public class OreDataBase
{
    /// <summary>For people who read the file.</summary>
    public string OreName;

    /// <summary>From 1, as in <see cref="OreConfig"/>.</summary>
    public int Type;

    /// <summary>Canvas units from the middle of the field.</summary>
    public float X, Y;

    public OreDataBase Clone() => (OreDataBase)MemberwiseClone();
}
