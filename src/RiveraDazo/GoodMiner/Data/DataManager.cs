using Quenmoor;
using RiveraDazo.Kits;

namespace GoodMiner;

/// <summary>What the game knows of its player and of the level. Numbers below 0 are refused.</summary>
public class DataManager : LazySingleton<DataManager>
{
    public string Version = "1.0.0";
    public CurState CurState = CurState.Play;

    /// <summary>How fast the claw comes back.</summary>
    public float defaultSpeed = 10;
    public int level = 1;
    public int ExchangeCount;
    public bool FreePP = true, FreeAM = true;
    public int money;

    /// <summary>Collected in this level, and wanted in it.</summary>
    public int LevelMoney, TargetMoney;
    public int prop1 = 1, prop2 = 1, prop3 = 1, prop4 = 1;

    /// <summary>By which ores are worth more.</summary>
    public int Multiple = 1;

    /// <summary>The weights of the lucky wheel.</summary>
    public int[] branch1 = [100, 100, 100, 100, 100, 100, 100, 100];

    /// <summary>Those of its second table, which it does not use yet.</summary>
    public int[] branch2 = [180, 100, 80, 80, 180, 100, 40, 40];

    /// <summary>Throws left.</summary>
    public int hookCount = 1;

    public SummaryLevelConfig SummaryLevelConfig;
    public OreConfig OreConfig;

    /// <summary>From 1. Kept: a change tells of money.</summary>
    public int Level
    {
        get => level;
        set
        {
            if (value > 0) Set<EventConfig.RefreshMoneyEvent>(ref level, value);
        }
    }

    public int Money { get => money; set => Set<EventConfig.RefreshMoneyEvent>(ref money, value); }
    public int Prop1 { get => prop1; set => Set<EventConfig.RefreshPropEvent>(ref prop1, value); }
    public int Prop2 { get => prop2; set => Set<EventConfig.RefreshPropEvent>(ref prop2, value); }
    public int Prop3 { get => prop3; set => Set<EventConfig.RefreshPropEvent>(ref prop3, value); }
    public int Prop4 { get => prop4; set => Set<EventConfig.RefreshPropEvent>(ref prop4, value); }
    public int HookCount { get => hookCount; set => Set<EventConfig.RefreshHookCountEvent>(ref hookCount, value); }

    static void Set<T>(ref int field, int value) where T : BaseEvent, new()
    {
        if (value < 0 || value == field) return;
        field = value;
        GI.EventCtrl.SendEvent(new T());
    }
}
