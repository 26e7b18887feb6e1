namespace ZoraVurEzororu;

/// <summary>What the first two levels show while one drags.</summary>
public partial class DragManager
{
    /// <summary>A barracks has come to a free area.</summary>
    void TeachAfterDrop() { }

    void TeachBeforeMerge() { }
    void TeachAfterMerge(CreatBarracks merged) { }
}
