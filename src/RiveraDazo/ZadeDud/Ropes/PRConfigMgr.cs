using RiveraDazo.Kits.Vorrik.Refer;

namespace RiveraDazo.ZadeDud;

/// <summary>The levels with ropes, and their fish.</summary>
public class PRConfigMgr : ConfigMgr
{
    [NotStored] public PRFishConfig[] FishConfigs;
    public VorqReferObject FishCfgTextRefer = new();

    /// <summary>Kept for the templates: the referee has its own.</summary>
    public PRGameSetting PRGameSetting;

    public override void InitAllCustomCsv() => ReadTable(FishCfgTextRefer, row => new PRFishConfig { ID = Whole(row[1]), BasicFight = Whole(row[2]) }, rows => FishConfigs = rows);
}
