namespace Ostrel.Battle;

/// <summary>What is done to all renderers or materials of a model at once.</summary>
[ScriptSlots]
public static partial class CardUtility
{
    /// <summary>Layers count modulo 32.</summary>
    internal static bool Has(LayerMask mask, int layer) => (mask.value & 1 << layer) != 0;

    internal static bool IsOn(Component one, LayerMask mask) => one != null && Has(mask, one.gameObject.layer);

    internal static bool IsShadow(Material material) => material != null && material.name.Contains("Shadow", StringComparison.Ordinal);

    /// <summary>Gives each renderer a first material of its own and enters it under the renderer's layer.</summary>
    public static void InstantiateMaterial(Renderer[] renderers, ref Dictionary<int, List<Material>> materials)
    {
        if (!Application.isPlaying) return;
        foreach (Renderer one in renderers)
        {
            (one.receivesShadows, one.shadowCasting) = (true, ShadowCasting.On);
            if (one.sharedMaterial != null && !IsShadow(one.sharedMaterial)) AddMaterial(one.gameObject.layer, one.material, ref materials);
        }
    }

    /// <summary>Collects the renderers' own copies of their shadows' materials.</summary>
    public static void InstantiateShadow(Renderer[] renderers, ref List<Material> materials)
    {
        try
        {
            foreach (Renderer one in renderers) materials.AddRange(one.materials.Where(IsShadow));
        }
        catch (Exception e) { Log.Exception(e); }
    }

    public static void AddMaterial(int layer, Material mat, ref Dictionary<int, List<Material>> materials)
    {
        if (!materials.TryGetValue(layer, out List<Material> list)) materials[layer] = list = new();
        list.Add(mat);
    }

    public static void OpenRealTimeShadow(Renderer[] renderers, bool isEnbale)
    {
        foreach (Renderer one in renderers) (one.receivesShadows, one.shadowCasting) = (isEnbale, isEnbale ? ShadowCasting.On : ShadowCasting.Off);
    }

    public static void ChengeRenderQueue(List<Material> materials, int value)
    {
        foreach (Material material in materials) material.renderQueue = value;
    }

    public static void ChangeMaterial(Renderer[] renderers, Material mat)
    {
        foreach (Renderer one in renderers) one.sharedMaterial = mat;
    }
}
