namespace RunAndShootEnter;

public class GunIconListConfig : DataAsset
{
    public List<Sprite> modeList;
    Dictionary<string, Sprite> _dicMode;

    public void Deserialize() => _dicMode = Named.Index(modeList);
    public Sprite GetObject(string name) => Named.Make(_dicMode, name, "Sprite");
}
