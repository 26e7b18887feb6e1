namespace GoodMiner;

/// <summary>How many ores a generated level may have.</summary>
public class OreCountConfig
{
    public int[] OreCount;

    /// <summary>How often each of these numbers comes.</summary>
    public int[] OreCountWeight;
}
