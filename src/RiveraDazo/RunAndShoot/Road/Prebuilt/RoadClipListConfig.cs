namespace RunAndShootEnter;

/// <summary>Prebuilt roads by name.</summary>
public class RoadClipListConfig : DataAsset
{
    public List<GameObject> roadClipList;
    Dictionary<string, GameObject> _dic;

    public void Deserialize() => _dic = Named.Index(roadClipList);
    public int GetRoadNum() => roadClipList?.Count ?? 0;

    /// <returns>A copy that belongs to the caller, or nothing.</returns>
    public GameObject GetRoadClip(string name) => Named.Make(_dic, name, "image");
}
