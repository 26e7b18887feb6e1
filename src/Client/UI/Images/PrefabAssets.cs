namespace Ostrel.UI;

/// <summary>A table of object templates by name and place. Of two with one name the first one counts, and both stay in the list.</summary>
[ScriptSlots]
public class PrefabAssets : DataAsset
{
    public List<GameObject> m_PrefabList;
    [NotStored] public Dictionary<string, GameObject> m_PrefabMaps;

    public override void OnEnable()
    {
        m_PrefabList ??= new();
        m_PrefabMaps = new Dictionary<string, GameObject>(m_PrefabList.Count);
        foreach (GameObject prefab in m_PrefabList)
            if (prefab == null) Log.Error(string.Format("[{0}]PrefabAssets中有Prefab为空！", name));
            else if (!m_PrefabMaps.TryAdd(prefab.name, prefab)) Log.Error(string.Format("[{0}]PrefabAssets中已存在名叫[{1}]的Prefab！", name, prefab.name));
    }

    public GameObject GetPrefabByName(string name) => name is null ? null : m_PrefabMaps.GetValueOrDefault(name);
    public GameObject GetPrefabByIndex(int index) => m_PrefabList[index];
    public int GetPrefabCount() => m_PrefabList.Count;

    /// <summary>These are found by name only once the table is loaded anew.</summary>
    public void AddPrefabList(List<GameObject> list) => (m_PrefabList ??= new()).AddRange(list);
}
