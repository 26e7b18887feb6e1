/*
 * Holds asset paths and the templates loaded from them. InitOrefabs asks for the ores and three
 * effects, InitEffectPrefabs for the flying money; both go through Load, which hands the path to
 * the resourceLoader of GoldMinerEnter and lets the callback fill a static field.
 * GoldMinerEnter.Open must therefore have set that loader before. A field stays null until its
 * callback has run, so readers have to allow for that. The window paths are plain strings that
 * this class does not load itself.
 */
namespace GoodMiner;

/// <summary>The templates of ores and effects, each there once its file has come, and the paths of the windows.</summary>
public static class PrefabConfig
{
    const string Folder = "riveradazo/goodminer/prefabs/", Ores = Folder + "oreprefabs/";

    public const string Diamond_path = Ores + "diamond.prefab";
    public const string SmallGold_path = Ores + "smallgold.prefab";
    public const string MidGold_path = Ores + "midgold.prefab";
    public const string BigGold_path = Ores + "biggold.prefab";
    public const string SmallStone_path = Ores + "smallstone.prefab";
    public const string MidStone_path = Ores + "midstone.prefab";
    public const string BigStone_path = Ores + "bigstone.prefab";
    public const string SmallBone_path = Ores + "smallbone.prefab";
    public const string MidBone_path = Ores + "midbone.prefab";
    public const string LargeBone_path = Ores + "largebone.prefab";
    public const string TNT_path = Ores + "tnt.prefab";
    public const string Squirrel_path = Ores + "squirrel.prefab";

    public const string GoldCoinBlast_path = Folder + "goldcoinblast.prefab";
    public const string SmallExplosionFire_path = Folder + "starfogyellow.prefab";
    public const string Boom11_path = Folder + "boom11.prefab";
    public const string MoneyFlyPrefab_path = Folder + "moneyfly.prefab";

    public static string SuccessPanel_path = Folder + "successpanel.prefab";
    public static string FailPanel_path = Folder + "failpanel.prefab";
    public static string SettingPanel_path = Folder + "settingpanel.prefab";
    public static string BuyPropPanel_path = Folder + "buyproppanel.prefab";
    public static string ExchangePanel_path = Folder + "exchangepanel.prefab";
    public static string LucklySpinPanel_path = Folder + "lucklyspinsanel.prefab";
    public static string MysteryPanel_path = Folder + "mysterypanel.prefab";
    public static string RewardPanel_path = Folder + "rewardpanel.prefab";
    public static string GuidePanel_path = Folder + "guidepanel.prefab";

    /// <summary>By type, from type 1 on; both squirrels share one.</summary>
    public static readonly GameObject[] OreObjects = new GameObject[13];

    /// <summary>Coins, where an ore is cashed in.</summary>
    public static GameObject GoldCoinBlast;
    public static GameObject SmallExplosionFire;

    /// <summary>TNT goes off.</summary>
    public static GameObject Boom11;
    public static GameObject MoneyFlyPrefab;

    /// <summary>
    /// Returns once the requests are handed over, which need not mean that the templates are there.
    /// Each call asks for the files again and overwrites the fields; no request depends on another,
    /// so the answers may come in any order.
    /// </summary>
    public static void InitOrefabs()
    {
        // The order is that of the ore types: the path at index i belongs to type i + 1, so the
        // diamond at 0 is type 1 and TNT at 10 is type 11. Moving an entry gives ores the look of
        // another type.
        string[] ores = [Diamond_path, SmallGold_path, MidGold_path, BigGold_path, SmallStone_path, MidStone_path, BigStone_path, SmallBone_path, MidBone_path, LargeBone_path, TNT_path];
        foreach ((int index, string path) in ores.Index()) Load(path, template => OreObjects[index] = template);
        // One request fills the last two slots, those of types 12 and 13.
        Load(Squirrel_path, template => OreObjects[11] = OreObjects[12] = template);
        Load(GoldCoinBlast_path, template => GoldCoinBlast = template);
        Load(SmallExplosionFire_path, template => SmallExplosionFire = template);
        Load(Boom11_path, template => Boom11 = template);
    }

    public static void InitEffectPrefabs() => Load(MoneyFlyPrefab_path, template => MoneyFlyPrefab = template);

    /// <summary>
    /// An asset that is no GameObject becomes null in the cast, and that null is stored like a
    /// template.
    /// </summary>
    static void Load(string path, Action<GameObject> arrived) => GoldMinerEnter.Instance.resourceLoader(path, asset => arrived(asset as GameObject));
}
