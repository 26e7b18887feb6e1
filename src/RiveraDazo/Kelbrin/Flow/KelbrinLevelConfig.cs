namespace RiveraDazo.Kelbrin;

/// <summary>A row of the level table.</summary>
[Serializable]
public struct KelbrinLevelConfig
{
    /// <summary>How many coins must be collected.</summary>
    public int targetCoin;
}
