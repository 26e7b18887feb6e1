using System.Globalization;
using RiveraDazo.Kits.Vorrik;
using RiveraDazo.Kits.Vorrik.Refer;
using RiveraDazo.ZadeDud.Vorrik;

namespace RiveraDazo.ZadeDud;

/// <summary>The levels of the game that is played. Each game derives its own, with more tables.</summary>
public class ConfigMgr : ConfigMgr<Copy, ConfigMgr>
{
    [NotStored] public LevelConfig[] LevelConfigs = [];
    public VorqReferObject LevelCfgTextRefer = new();
    public GameSetting GameSetting;

    /// <summary>Kept for the tools.</summary>
    [NotStored] public Action InitAction;

    public override void Start() => VorqGame.RegisterOnAsyncInited(() =>
    {
        ReadTable(LevelCfgTextRefer, row => new LevelConfig { LevelIndex = Whole(row[1]), mg = Number(row[2]) }, rows => LevelConfigs = rows);
        InitAllCustomCsv();
    });

    /// <summary>Reads the game's own tables.</summary>
    public virtual void InitAllCustomCsv() { }

    // Kept for the tools that call it.
    public void GetAllLevels() { }

    internal static int Whole(string cell) => int.Parse(cell, CultureInfo.InvariantCulture);
    protected static float Number(string cell) => float.Parse(cell, CultureInfo.InvariantCulture);

    /// <summary>A record for each row of a table.</summary>
    internal static void ReadTable<T>(VorqReferObject table, Func<string[], T> read, Action<T[]> take) =>
        table.InitRefer(text => take([.. ConvertCSVtoDataTable(((TextAsset)text).text).Select(read)]));
}
