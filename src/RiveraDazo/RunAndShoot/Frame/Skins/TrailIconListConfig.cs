/*
 * Hands out copies of sprites by name; Deserialize has to build the index before GetSprite is
 * called.
 */
namespace RunAndShootEnter;

public class TrailIconListConfig : DataAsset
{
    public List<Sprite> modeList;
    Dictionary<string, Sprite> _dicMode;

    public void Deserialize() => _dicMode = Named.Index(modeList);
    public Sprite GetSprite(string name) => Named.Make(_dicMode, name, "Sprite");
}
