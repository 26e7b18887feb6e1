using System.Globalization;
using RiveraDazo.Kits.Vorrik;

namespace RiveraDazo.UlvikVadoDira;

/// <summary>The order of the levels, and what the game could keep of its player.</summary>
public class ConfigMgr : ConfigMgr<Copy, ConfigMgr>
{
    [NotStored] public PolyLevelConfig[] polyLevelConfigs = [];

    public override void Awake()
    {
        if (levelCfgText != null)
            polyLevelConfigs = ConvertCSVtoDataTable(levelCfgText.text).Select(row => new PolyLevelConfig { trueLevelIndex = int.Parse(row[1], CultureInfo.InvariantCulture) }).ToArray();
    }
}
