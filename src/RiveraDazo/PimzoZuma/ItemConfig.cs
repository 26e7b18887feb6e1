namespace vuskPimzoZadiEnter;

/// <summary>When things worth catching come up after a burst.</summary>
[Serializable]
public class ItemConfig
{
    public int maxItems = 5;

    /// <summary>Of a hundred.</summary>
    public float randomCoef = 30;
    public int minExplodeBalls = 4;

    /// <summary>Seconds between two.</summary>
    public float gapTime = 11;
}
