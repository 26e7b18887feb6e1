/*
 * Reads the fish table into FishConfigs, which BubbleGameMgr copies into a list at the start of a
 * run and searches by ID.
 */
using RiveraDazo.Kits.Vorrik.Refer;

namespace RiveraDazo.ZadeDud;

/// <summary>The levels of the sea, and its fish.</summary>
public class BubbleConfigMgr : ConfigMgr
{
    [NotStored] public BubbleConfig[] FishConfigs;
    public VorqReferObject FishCfgTextRefer = new();
    public BubbleGameSetting BubbleGameSetting;

    /// <summary>
    /// The cell row[0] is not read; the ID stands in row[1].
    /// </summary>
    public override void InitAllCustomCsv() => ReadTable(FishCfgTextRefer, row => new BubbleConfig
    {
        ID = Whole(row[1]), BasicFight = Whole(row[2]), evoluteNum = Whole(row[3]), NextID = Whole(row[4]),
        Scale = Number(row[5]), adsorpteRadiation = Number(row[6]), adsorpteOffset = Number(row[7]),
    }, rows => FishConfigs = rows);
}
