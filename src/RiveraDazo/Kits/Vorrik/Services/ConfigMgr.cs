namespace RiveraDazo.Kits.Vorrik;

/// <summary>What a game could keep of its player, and its tables.</summary>
public abstract class ConfigMgr<C, T> : VorqMonoSingleton<C, T> where C : ICopy where T : ConfigMgr<C, T>
{
    [NotStored] public PlayerData playerData;

    /// <summary>Before the key under which the player's record lies.</summary>
    public string gameVersion = "";
    public TextAsset levelCfgText;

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
            Preferences.SetText(gameVersion + ":" + VorqGame<C>.Instance.VorqGamePath.savePath + ":playerData", JsonHelper.ToJson(playerData));
    }

    public void InitConfig() { }
}
