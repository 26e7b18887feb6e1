namespace vusk.MiniGameBase;

public enum BinaryHeapBuildMode
{
    /// <summary>One by one.</summary>
    kNLog = 1,
    /// <summary>All at once, then put in order.</summary>
    kN = 2,
}
