/*
 * Reads two tables into arrays, one with the growth stages of fish families and one with the
 * levels. Fish pick their family's rows from the first when they start, and the referee and the
 * level manager look up the second, so both must be read before a level is made.
 */
using RiveraDazo.Kits.Vorrik.Refer;

namespace RiveraDazo.ZadeDud.EatFish;

/// <summary>The levels of the hunt, and how its fish grow.</summary>
public class EatFishConfigMgr : ConfigMgr
{
    public VorqReferObject EatFishCfgTextRefer = new();
    [NotStored] public sFishLevelConfig[] EatFishConfigs;

    /// <summary>What spawn points copy.</summary>
    public List<CEatFishFish> FishList = new();
    public VorqReferObject EatFishLevelCfgTextRefer = new();
    [NotStored] public sEatFishLevelConfig[] EatFishLevelConfigs;

    public override void InitAllCustomCsv()
    {
        base.InitAllCustomCsv();
        // Columns are taken by position, so their order in the table matters. Scale counts in
        // hundredths: 150 makes a fish 1.5 in size.
        ReadTable(EatFishCfgTextRefer, row => new sFishLevelConfig
        {
            groupid = Whole(row[0]), id = Whole(row[1]), grade = Whole(row[2]), nextgrade = Whole(row[3]),
            nextid = Whole(row[4]), scale = Whole(row[5]), speed = Whole(row[6]), skeleMecaimID = Whole(row[7]),
        }, rows => EatFishConfigs = rows);
        ReadTable(EatFishLevelCfgTextRefer, row => new sEatFishLevelConfig { index = Whole(row[0]), levelIndex = Whole(row[1]), MG = Whole(row[2]) }, rows => EatFishLevelConfigs = rows);
    }

    /// <summary>Zeros for a level that is not in the table.</summary>
    public sEatFishLevelConfig GetLevelConfigByLevelID(int levelID) => Array.Find(EatFishLevelConfigs, row => row.levelIndex == levelID);
}
