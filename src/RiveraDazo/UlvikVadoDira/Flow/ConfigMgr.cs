using System.Globalization;
using RiveraDazo.UlvikVadoDira.Vorrik;

namespace RiveraDazo.UlvikVadoDira;

/// <summary>The order of the levels, and what the game could keep of its player.</summary>
public class ConfigMgr : VorqMonoSingleton<ConfigMgr>
{
    [NotStored] public PlayerData playerData;

    /// <summary>Before the key under which the player's record lies.</summary>
    public string gameVersion = "";
    public TextAsset levelCfgText;
    [NotStored] public PolyLevelConfig[] polyLevelConfigs = [];

    public override void Awake()
    {
        if (levelCfgText != null)
            polyLevelConfigs = ConvertCSVtoDataTable(levelCfgText.text).Select(row => new PolyLevelConfig { trueLevelIndex = int.Parse(row[1], CultureInfo.InvariantCulture) }).ToArray();
    }

    /// <summary>The rows below the names, which stand in the second line; the first does not count. Rows of another width are left out.</summary>
    public static List<string[]> ConvertCSVtoDataTable(string text)
    {
        string[] lines = text.Split('\n');
        if (lines.Length < 2) return [];
        int columns = lines[1].Split(',').Length;
        return lines.Skip(2).Select(line => line.Split(',')).Where(row => row.Length == columns).ToList();
    }

    public void SavePlayerConfig()
    {
        if (playerData is not null)
            Preferences.SetText(gameVersion + ":" + VorqGame.Instance.VorqGamePath.savePath + ":playerData", Kits.Vorrik.JsonHelper.ToJson(playerData));
    }

    public void InitConfig() { }
}
