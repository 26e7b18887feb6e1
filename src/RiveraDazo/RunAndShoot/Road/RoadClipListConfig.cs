/*
 * Finds road templates by name; Deserialize builds the index that GetRoadClip searches, so it runs
 * first.
 */
namespace RunAndShootEnter;

/// <summary>Prebuilt roads by name.</summary>
public class RoadClipListConfig : DataAsset
{
    public List<GameObject> roadClipList;
    Dictionary<string, GameObject> _dic;

    public void Deserialize() => _dic = Named.Index(roadClipList);
    public GameObject GetRoadClip(string name) => Named.Find(_dic, name);
}
