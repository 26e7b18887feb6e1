namespace vusk.MiniGameBase;

/// <summary>Which score stands on top.</summary>
public enum BinaryHeapSortMode
{
    kMin = 0,
    kMax = 1,
}
