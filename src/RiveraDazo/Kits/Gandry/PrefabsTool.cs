namespace RiveraDazo.Kits.Gandry;

/// <summary>Templates by name. Each opening of a game begins with an empty one.</summary>
public class PrefabsTool<TCopy> where TCopy : IGandryCopy
{
    readonly Dictionary<string, GameObject> prefabs = new();

    public GameObject GetPrefab(string prefabName)
    {
        if (prefabs.TryGetValue(prefabName, out GameObject found)) return found;
        Log.Error("没有这个名字的预制体==>" + prefabName);
        return null;
    }

    /// <summary>The first one of a name keeps it.</summary>
    public void AddPrefab(GameObject prefab)
    {
        if (!prefabs.TryAdd(prefab.name, prefab)) Log.Error(TCopy.SameName(prefab.name), prefab);
    }
}
