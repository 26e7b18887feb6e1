namespace GoodMiner;

/// <summary>How often one kind of ore comes in a generated level.</summary>
public class OreWeight
{
    public string OreName;
    public int Weight;

    /// <summary>At most so many in a level; any number below 1.</summary>
    public int MaxLimit;
}
