/*
 * Holds a list of materials and, when the asset is enabled, builds a dictionary from it. The count
 * and lookups by index read the list; lookups by name read the dictionary.
 */
namespace Ostrel.Battle;

/// <summary>Materials by name.</summary>
[ScriptSlots]
public class MaterialAsset : DataAsset
{
    public List<Material> m_MaterialList = new();

    /// <summary>As the list stood when the asset was loaded.</summary>
    public Dictionary<string, Material> m_MaterialMaps = new();

    public override void OnEnable()
    {
        m_MaterialMaps = new(m_MaterialList?.Count ?? 0);
        foreach (Material material in m_MaterialList ?? [])
        {
            // Of two materials with one name the first stays in the dictionary; the list keeps
            // both.
            if (material == null) Log.Error($"[{name}]MaterialAsset中有Material为空！");
            else if (!m_MaterialMaps.TryAdd(material.name, material)) Log.Error($"[{name}]MaterialAsset中已存在名叫[{material.name}]的Material！");
        }
    }

    /// <summary>
    /// Grows the list alone, so names added here are not found until OnEnable runs again.
    /// </summary>
    public void AddMatetialList(List<Material> materials)
    {
        m_MaterialList ??= new();
        m_MaterialList.AddRange(materials);
    }

    public int GetMatetialCount() => m_MaterialList?.Count ?? 0;
    public Material GetMatetialByIndex(int index) => m_MaterialList[index];
    public Material GetMatetialByName(string name) => m_MaterialMaps.GetValueOrDefault(name);
}
