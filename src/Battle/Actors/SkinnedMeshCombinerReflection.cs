/*
 * Passes sorting order and layer to and from a SpriteMeshCombiner that callers hold as a plain
 * Component; each call casts, so a component of another type throws InvalidCastException.
 */
namespace Ostrel.Battle;

/// <summary>What cards may know of the combiners of flat figures.</summary>
[ScriptSlots]
public static class SkinnedMeshCombinerReflection
{
    public static readonly Type type = typeof(SpriteMeshCombiner);

    public static int GetSortingOrder(Component obj) => ((SpriteMeshCombiner)obj).sortingOrder;
    public static void SetSortingOrder(Component obj, int order) => ((SpriteMeshCombiner)obj).sortingOrder = order;
    public static int GetSortingLayerID(Component obj) => ((SpriteMeshCombiner)obj).sortingLayerID;
    public static void SetSortingLayerID(Component obj, int layerID) => ((SpriteMeshCombiner)obj).sortingLayerID = layerID;
}
