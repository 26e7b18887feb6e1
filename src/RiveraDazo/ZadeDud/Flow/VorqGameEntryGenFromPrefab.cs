using RiveraDazo.Kits.Vorrik;
using RiveraDazo.Kits.Vorrik.Refer;
using RiveraDazo.ZadeDud.Vorrik;

namespace RiveraDazo.ZadeDud;

/// <summary>Looks up which game a level plays, and makes that game's parts.</summary>
public class VorqGameEntryGenFromPrefab : VorqGameEntryGenFromPrefab<Copy>
{
    /// <summary>Made from the last one to the first, before the game's own.</summary>
    public List<VorqReferObject> commonList = new();

    /// <summary>By <see cref="ZadeDudGameType"/>.</summary>
    public List<ZadeDudMiniPrefabList> miniGameList = new();
    [NotStored] public ZadeDudGameType GameType;

    /// <summary>The level's number for the player; VorqGame.levelIndex becomes the chosen game's own.</summary>
    [NotStored] public int realLevelIndex;
    [NotStored] public MainLevelConfig[] LevelConfigs = [];
    public VorqReferObject LevelCfgTextRefer = new();

    public override void Start()
    {
        SwitchMiniGame();
        if (list.Count > 0) StartFromLua();
    }

    public void SwitchMiniGame()
    {
        VorqGame<Copy> game = VorqGame.Instance;
        realLevelIndex = game.levelIndex;
        LoadConfig();
        list = [];
        if (realLevelIndex < 1 || realLevelIndex > LevelConfigs.Length)
        {
            // Lost at once: it would never begin, nor end.
            Log.Error("There is no level " + realLevelIndex);
            game.onFail?.Invoke();
            return;
        }
        MainLevelConfig row = LevelConfigs[realLevelIndex - 1];
        GameType = (ZadeDudGameType)row.type;
        game.levelIndex = row.LevelIndex;
        Log.Info("current Game:" + GameType + " currentLevel " + row.LevelIndex);
        list = miniGameList[row.type].list;
    }

    public void LoadConfig() => ConfigMgr.ReadTable(LevelCfgTextRefer, row => new MainLevelConfig { type = ConfigMgr.Whole(row[1]), LevelIndex = ConfigMgr.Whole(row[2]) }, rows =>
    {
        LevelConfigs = rows;
        Log.Info("11");
    });

    public static List<string[]> ConvertCSVtoDataTable(string text) => ConfigMgr.ConvertCSVtoDataTable(text);

    public override void StartFromLua()
    {
        foreach (VorqReferObject one in commonList) list.Insert(0, one);
        base.StartFromLua();
    }

    protected override void Placed() => Managers.levels.GameType = GameType;

    /// <summary>For the tools: nothing is made twice.</summary>
    public void OnValidate()
    {
        commonList = [.. commonList.Distinct()];
        foreach (ZadeDudMiniPrefabList game in miniGameList) game.list = [.. game.list.Distinct()];
    }
}
