/*
 * Indexes enemy templates by name and hands out copies; Deserialize has to run before GetMode.
 */
namespace RunAndShootEnter;

public class EnemyListConfig : DataAsset
{
    public List<GameObject> modeList;
    Dictionary<string, GameObject> _dicMode;

    public void Deserialize() => _dicMode = Named.Index(modeList);
    public GameObject GetMode(string name) => Named.Make(_dicMode, name);
}
