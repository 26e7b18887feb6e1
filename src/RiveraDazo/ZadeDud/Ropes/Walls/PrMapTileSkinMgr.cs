using RiveraDazo.ZadeDud.Vorrik;

namespace RiveraDazo.ZadeDud;

/// <summary>The pictures of walls. Their names say what they are for, up to the first "_".</summary>
public class PrMapTileSkinMgr : VorqMonoSingleton<PrMapTileSkinMgr>
{
    public List<Sprite> skins = new();
    [NotStored] public Dictionary<string, List<Sprite>> dict = new();

    public override void Start() => Init();

    public void Init() => dict = skins.GroupBy(skin => skin.name.Split('_')[0]).ToDictionary(same => same.Key, same => same.ToList());

    /// <summary>Any of them, or null.</summary>
    public Sprite GetSkinByType(string type)
    {
        if (dict.Count == 0) Init();
        if (dict.TryGetValue(type, out List<Sprite> found)) return found[Chance.Range(0, found.Count)];
        Log.Error("no such type : " + type);
        return null;
    }
}
