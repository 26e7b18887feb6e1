namespace Engine;

/// <summary>
/// Variants of materials for masks. Those who ask for the same one share it; it lives until all have given it back, and
/// follows later changes of its base.
/// </summary>
public static class StencilMaterials
{
    record struct Key(Material baseMaterial, int reference, StencilOperation operation, StencilCompare compare, int readMask, int writeMask, bool colors);

    sealed class Entry
    {
        public Key key;
        public Material material;
        public int users, version;
    }

    static readonly Dictionary<Key, Entry> byKey = new();
    static readonly Dictionary<Material, Entry> byMaterial = new();

    internal static int count => byKey.Count;

    /// <param name="baseMaterial">The material to vary.</param>
    /// <param name="reference">The value that is compared and written.</param>
    /// <param name="operation">What a drawn pixel does to the stencil.</param>
    /// <param name="compare">When a pixel is drawn.</param>
    /// <param name="readMask">The bits that are compared.</param>
    /// <param name="writeMask">The bits that are written.</param>
    /// <param name="colors">Off: only the stencil is written.</param>
    public static Material Add(Material baseMaterial, int reference, StencilOperation operation, StencilCompare compare, int readMask, int writeMask, bool colors = true)
    {
        var key = new Key(baseMaterial, reference, operation, compare, readMask, writeMask, colors);
        if (!byKey.TryGetValue(key, out Entry entry))
        {
            entry = new Entry { key = key, material = (Material)baseMaterial.CopyAsset() };
            entry.material.name = baseMaterial.name + " (masked)";
            Fill(entry);
            byKey[key] = entry;
            byMaterial[entry.material] = entry;
        }
        entry.users++;
        return entry.material;
    }

    public static void Remove(Material material)
    {
        if (!byMaterial.TryGetValue(material, out Entry entry) || --entry.users > 0) return;
        byMaterial.Remove(material);
        byKey.Remove(entry.key);
        Life.EndNow(material);
    }

    /// <summary>Takes over what was changed in the base materials since.</summary>
    internal static void Follow()
    {
        foreach (Entry entry in byKey.Values)
            if (entry.version != entry.key.baseMaterial.values.version)
            {
                entry.material.values.CopyFrom(entry.key.baseMaterial.values);
                Fill(entry);
            }
    }

    static void Fill(Entry entry)
    {
        Key key = entry.key;
        Material m = entry.material;
        m.SetInt("_Stencil", key.reference);
        m.SetInt("_StencilComp", (int)key.compare);
        m.SetInt("_StencilOp", (int)key.operation);
        m.SetInt("_StencilReadMask", key.readMask);
        m.SetInt("_StencilWriteMask", key.writeMask);
        m.SetInt("_ColorMask", key.colors ? 15 : 0);
        // Invisible pixels of a mask must not mark the stencil.
        m.SetInt("_AlphaClip", key.writeMask != 0 ? 1 : 0);
        entry.version = key.baseMaterial.values.version;
    }

    internal static void Reset()
    {
        byKey.Clear();
        byMaterial.Clear();
    }
}
