namespace GoodMiner;

using Utility = Quenmoor.Utility;

/// <summary>All kinds of ores. The entry for type 1 comes first, and none is left out.</summary>
public class OreConfig
{
    public const string OreConfig_path = "riveradazo/goodminer/config/oreconfig.json";

    public static bool HasLoaded { get; private set; }

    public OreData[] OreDatas;

    public static void LoadOreConfig() => GoldMinerEnter.Instance.resourceLoader(OreConfig_path, asset =>
    {
        // Before the text is read: a level begins also with a broken file.
        HasLoaded = true;
        DataManager.Instance.OreConfig = ConfigFile.Read<OreConfig>(OreConfig_path, asset);
    });

    /// <summary>The text of a first file.</summary>
    public static string GenerateOreConfig() => Utility.Serialization.Serialize_Json_ContentOnly(new OreConfig
    {
        OreDatas =
        [
            new(1, "Diamond", 450, 0.5f, 1),
            new(2, "SmallGold", 100, 0.5f, 1),
            new(3, "MidGold", 200, 0.8f, 1),
            new(4, "BigGold", 300, 1.5f, 1),
            new(5, "SmallStone", 10, 0.5f, 1),
            new(6, "MidStone", 20, 0.8f, 1),
            new(7, "BigStone", 30, 1.5f, 1),
            new(8, "SmallBone", 12, 0.5f, 1),
            new(9, "MidBone", 24, 0.8f, 1),
            new(10, "LargeBone", 36, 0.7f, 1),
            new(11, "TNT", 0, 1, 1),
            new(12, "Squirrel", 0, 1, 1),
            new(13, "Squirrel_Diamond", 600, 1, 1),
        ],
    });
}
