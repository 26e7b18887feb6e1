using System.Globalization;
using RiveraDazo.Kelbrin.Refer;
using RiveraDazo.Kelbrin.Vorrik;

namespace RiveraDazo.Kelbrin;

/// <summary>The level table, and what the game keeps of its player.</summary>
public class ConfigMgr : VorqMonoSingleton<ConfigMgr>
{
    [NotStored] public PlayerData playerData = new();

    /// <summary>Before the key under which the player's record lies.</summary>
    public string gameVersion = "";

    /// <summary>One for each row of the table, from level 1 on.</summary>
    [NotStored] public KelbrinLevelConfig[] levelConfigs = [];
    public VorqReferObject levelCfgTextRefer = new();

    /// <summary>For the end of each level.</summary>
    public Texture endTexture;

    public override void Start() => VorqGame.RegisterOnAsyncInited(() => levelCfgTextRefer.InitRefer(found =>
    {
        if (found is TextAsset table)
            levelConfigs = ConvertCSVtoDataTable(table.text).Select(row => new KelbrinLevelConfig { targetCoin = int.Parse(row[1], CultureInfo.InvariantCulture) }).ToArray();
    }));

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
        if (playerData is not null) Preferences.SetText(gameVersion + ":kelbrin_save:playerData", Kits.Vorrik.JsonHelper.ToJson(playerData));
    }
}
