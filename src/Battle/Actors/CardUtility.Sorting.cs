/*
 * Changes the sorting, visibility and materials of many parts of a figure at once. Plain renderers
 * are set directly, while sprite meshes and combiners come as bare components and are reached
 * through their reflection classes. Only the scratch dictionary is shared between calls, and it is
 * emptied before and after its use. The stencil methods have empty bodies, so calling them changes
 * nothing.
 */
namespace Ostrel.Battle;

// For flat figures. Nothing here calls these; scripts do.
public static partial class CardUtility
{
    /// <summary>Scratch space: one copy for each layer.</summary>
    static readonly Dictionary<int, Material> temp = new();

    /// <summary>Widens the range to what is there.</summary>
    public static void GetMaxMinSortingOrder(Component[] spriteMeshes, ref int min, ref int max)
    {
        foreach (Component one in spriteMeshes) Widen(SpriteMeshInstanceReflection.GetSortingOrder(one), ref min, ref max);
    }

    public static void GetMaxMinSortingOrder(Renderer[] particles, ref int min, ref int max)
    {
        foreach (Renderer one in particles) Widen(one.sortingOrder, ref min, ref max);
    }

    /// <summary>
    /// The caller's starting values count too. From int.MaxValue and int.MinValue, orders 3 and 7
    /// give 3 and 7; from 0 and 0 they give 0 and 7. An empty array leaves the range as it came.
    /// </summary>
    static void Widen(int order, ref int min, ref int max) => (min, max) = (Math.Min(min, order), Math.Max(max, order));

    /// <summary>
    /// Adds to the present order, so 5 given twice moves by 10, and -10 takes it back.
    /// </summary>
    public static void SetupSortingOrderOffset(Component[] spriteMeshes, int offset)
    {
        foreach (Component one in spriteMeshes) SpriteMeshInstanceReflection.SetSortingOrder(one, SpriteMeshInstanceReflection.GetSortingOrder(one) + offset);
    }

    public static void SetupSortingOrderOffset(Renderer[] particles, int offset)
    {
        foreach (Renderer one in particles) one.sortingOrder += offset;
    }

    public static void SetupSortingOrderOffsetForCombiner(Component[] combiners, int offset)
    {
        foreach (Component one in combiners) SkinnedMeshCombinerReflection.SetSortingOrder(one, SkinnedMeshCombinerReflection.GetSortingOrder(one) + offset);
    }

    /// <summary>
    /// Overwrites the layer, unlike the offsets: repeating it changes nothing more, and the former
    /// layer is not kept.
    /// </summary>
    public static void SetupSortingLayerID(Component[] spriteMeshes, int layerID)
    {
        foreach (Component one in spriteMeshes) SpriteMeshInstanceReflection.SetSortingLayerID(one, layerID);
    }

    public static void SetupSortingLayerID(Renderer[] renderers, int layerID)
    {
        foreach (Renderer one in renderers) one.sortingLayerID = layerID;
    }

    public static void SetupSortingLayerIDForCombiner(Component[] combiners, int layerID)
    {
        foreach (Component one in combiners) SkinnedMeshCombinerReflection.SetSortingLayerID(one, layerID);
    }

    /// <summary>Objects on these layers are shown, all others hidden.</summary>
    public static void SetupLayer(Component[] components, LayerMask mask)
    {
        foreach (Component one in components) Show(one, Has(mask, one.gameObject.layer));
    }

    /// <summary>The same; what a combiner draws stays hidden.</summary>
    public static void SetupLayerForSpriteMesh(Component[] spriteMeshes, LayerMask mask)
    {
        foreach (Component one in spriteMeshes) Show(one, Has(mask, one.gameObject.layer) && !SpriteMeshInstanceReflection.GetCombined(one));
    }

    /// <summary>Only objects on these layers are shown or hidden.</summary>
    public static void SetLayerActive(Component[] components, LayerMask mask, bool enable)
    {
        foreach (Component one in components)
            if (IsOn(one, mask)) Show(one, enable);
    }

    public static void SetLayerActiveForSpriteMesh(Component[] spriteMeshes, LayerMask mask, bool enable)
    {
        // A combined mesh on these layers is hidden even when enable is true; one on another layer
        // is left as it is.
        foreach (Component one in spriteMeshes)
            if (IsOn(one, mask)) Show(one, enable && !SpriteMeshInstanceReflection.GetCombined(one));
    }

    /// <summary>
    /// Switches the whole object, so its children vanish with it. It compares the object's own
    /// switch, not its parents', and makes no call when that already fits.
    /// </summary>
    static void Show(Component one, bool active)
    {
        if (one.gameObject.activeSelf != active) one.gameObject.SetActive(active);
    }

    /// <summary>All sprite meshes of a layer share one new copy of the first one's material.</summary>
    public static void InstantiateMaterial(Component[] spriteMeshes, ref Dictionary<int, List<Material>> materials)
    {
        // Copies left by a run that broke off would otherwise be put on this figure.
        temp.Clear();
        foreach (Component one in spriteMeshes)
        {
            int layer = one.gameObject.layer;
            if (!temp.TryGetValue(layer, out Material copy))
            {
                // Only the first mesh of a layer decides: if it wears A and the next wears B, both
                // end with the same copy of A.
                temp[layer] = copy = (Material)Copy(SpriteMeshInstanceReflection.GetSharedMaterial(one));
                // Recorded for the caller, who owns the copy; Card.Clear destroys the materials in
                // its dictionary.
                AddMaterial(layer, copy, ref materials);
            }
            // Done for the first mesh as well, so later changes to the copy show on it and spare
            // the original.
            SpriteMeshInstanceReflection.SetSharedMaterial(one, copy);
        }
        // The dictionary is static and would keep hold of the copies after their figure is gone.
        temp.Clear();
    }

    // Masks cut nothing out of cards.
    public static void SetupStencil(Component[] spriteMeshes, int stencilID, LayerMask mask, ref List<Material> maskedMat) { }
    public static void SetupStencil(Renderer[] particles, int stencilID, LayerMask mask, ref List<Material> maskedMat) { }
    public static void SetupStencil(MeshRenderer[] meshes, int stencilID, LayerMask mask, ref List<Material> maskedMat) { }
    public static void SetupStencil(Renderer renderer, int stencilID, LayerMask mask, ref List<Material> maskedMat) { }
    /// <summary>
    /// Card.SetupStencil comes here for layers in its mask and to ClearStencil for the others, so
    /// it has no effect either.
    /// </summary>
    public static void SetupStencil(List<Material> materials, int stencilID, int compareFunction, int ReadMask) { }
    public static void SetupShadowStencil(List<Material> materials, int stencilID) { }
    public static void ClearStencil(List<Material> materials) { }
}
