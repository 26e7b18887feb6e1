namespace GoodMiner;

/// <summary>How often one kind of ore comes in a generated level.</summary>
public class OreWeight
{
    public string OreName;
    public int Weight;

    /// <summary>A level has fewer than so many, but one may always come; below 1 any number.</summary>
    public int MaxLimit;
}
