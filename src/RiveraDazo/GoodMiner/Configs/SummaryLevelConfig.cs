/*
 * Holds the numbers and weights for generated levels, and loads them from a JSON file.
 * LoadSummaryConfig asks the game's loader for the file, and its callback puts the result into
 * DataManager, replacing the one before; GoldMinerEnter.InitConfig starts this whenever the game
 * is shown. GenerateSummaryConfig goes the other way and turns built-in defaults into the text of
 * such a file.
 */
namespace GoodMiner;

using Utility = Quenmoor.Utility;

/// <summary>What levels are generated from.</summary>
public class SummaryLevelConfig
{
    public const string SummaryConfig_path = "riveradazo/goodminer/config/summaryconfig.json";

    /// <summary>
    /// Tells that the file has come at least once; it is not set back when another load begins.
    /// </summary>
    public static bool HasLoaded { get; private set; }

    /// <summary>
    /// The two lists run in parallel: in the defaults 12 ores have weight 100 out of a sum of 540.
    /// </summary>
    public OreCountConfig OreCountConfigs;

    /// <summary>For levels below 10, for those to 20, and for all after them; kinds in the order of their types.</summary>
    public OreWeight[][] OreWeightConfigs;

    public static void LoadSummaryConfig() => GoldMinerEnter.Instance.resourceLoader(SummaryConfig_path, asset =>
    {
        // Set before the content is read, so it is true even if reading then fails.
        HasLoaded = true;
        DataManager.Instance.SummaryLevelConfig = ConfigFile.Read<SummaryLevelConfig>(SummaryConfig_path, asset);
    });

    /// <summary>The text of a first file.</summary>
    public static string GenerateSummaryConfig() => Utility.Serialization.Serialize_Json_ContentOnly(new SummaryLevelConfig
    {
        OreCountConfigs = new() { OreCount = [8, 10, 11, 12, 13, 14, 15], OreCountWeight = [60, 60, 80, 100, 100, 80, 60] },
        OreWeightConfigs = [Weights(tnt: 0, bigStones: -1, smallBones: 2), Weights(tnt: 27, bigStones: 2, smallBones: 1), Weights(tnt: 12, bigStones: 2, smallBones: 1)],
    });

    /// <summary>
    /// Entries must stay in type order, since they are found by place and not by name. The ten
    /// fixed weights add up to 600, so a TNT weight of 27 is 27 in 627, and 0 adds nothing.
    /// </summary>
    static OreWeight[] Weights(int tnt, int bigStones, int smallBones) =>
    [
        new() { OreName = "Diamond", Weight = 60, MaxLimit = -1 },
        new() { OreName = "SmallGold", Weight = 90, MaxLimit = -1 },
        new() { OreName = "MidGold", Weight = 60, MaxLimit = -1 },
        new() { OreName = "BigGold", Weight = 30, MaxLimit = 2 },
        new() { OreName = "SmallStone", Weight = 90, MaxLimit = -1 },
        new() { OreName = "MidStone", Weight = 60, MaxLimit = -1 },
        new() { OreName = "BigStone", Weight = 30, MaxLimit = bigStones },
        new() { OreName = "SmallBone", Weight = 60, MaxLimit = smallBones },
        new() { OreName = "MidBone", Weight = 60, MaxLimit = 1 },
        new() { OreName = "LargeBone", Weight = 60, MaxLimit = 1 },
        new() { OreName = "TNT", Weight = tnt, MaxLimit = 1 },
    ];
}
