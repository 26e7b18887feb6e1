namespace Chores;

public static class LayerDefine
{
    public static readonly int LAYER_DIRTY = LayerMask.NameToLayer("L12"), LAYER_FLOOR = LayerMask.NameToLayer("L13"),
        LAYER_CLEANTOOL = LayerMask.NameToLayer("L14"), LAYER_BALL = LayerMask.NameToLayer("L15");

    /// <summary>Where the cleaning ray ends, and what the tool glides over.</summary>
    internal static readonly int dirt = 1 << LAYER_DIRTY, surfaces = dirt | 1 << LAYER_FLOOR;
}
