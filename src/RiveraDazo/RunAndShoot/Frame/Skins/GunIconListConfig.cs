namespace RunAndShootEnter;

public class GunIconListConfig : DataAsset
{
    public List<Sprite> modeList;
    Dictionary<string, Sprite> _dicMode;

    public void Deserialize() => _dicMode = Named.Index(modeList);
    // Nobody changes it, so the asset itself will do.
    public Sprite GetObject(string name) => Named.Find(_dicMode, name, "Sprite");
}
