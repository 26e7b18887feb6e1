using System.Text.Json;

namespace RiveraDazo.RovoviZuze.Game.Script;

/// <summary>The level table. It is read once; the loader answers within the call.</summary>
public static class LevelConfigManager
{
    const string configPath = "riveradazo/rovovizuze/game/config/levelconfig.bytes";

    static readonly JsonSerializerOptions options = new() { IncludeFields = true };

    static List<LevelConfig> _list = [];
    static bool isInit;

    public static void Init()
    {
        if (!isInit) RovoviZuzeGameEnter.Instance.loader(configPath, Read);
    }

    static void Read(EngineObject asset)
    {
        if (asset is not TextAsset table) return;
        Log.Info(table.text);
        try
        {
            _list = JsonSerializer.Deserialize<List<LevelConfig>>(table.text, options);
            isInit = true;
        }
        catch (JsonException e)
        {
            Log.Error(configPath + " is no list of levels: " + e.Message);
        }
    }

    /// <summary>The first row of a level, or null.</summary>
    public static LevelConfig GetByLevel(int id) => _list.Find(row => row.Id == id);
}
