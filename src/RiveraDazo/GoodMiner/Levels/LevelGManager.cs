namespace GoodMiner;

/// <summary>Begins and clears levels: ores on the field, a target, throws, and squirrels that cross.</summary>
public class LevelGManager
{
    const string configRoot = "riveradazo/goodminer/config/levelconfig/{0}.json";

    /// <summary>Levels beyond the last one borrow a file from here on, without its squirrels.</summary>
    const int LastLevel = 600, FirstBorrowed = 300;

    const int DiamondType = 1, Lanes = 8, SpareHooks = 4;

    /// <summary>In a lost level: until the first hook drops that was left, and until each further one does.</summary>
    const float Despair = 0.7f, NextDrop = 0.15f;

    /// <summary>What lies and walks on the field; null between levels.</summary>
    public List<OreCtrl> oreList;

    /// <summary>Of the lesson, while it is open.</summary>
    public GuidePanel panel;

    /// <summary>For the next squirrel, the lesson, and the two kinds of levels from files.</summary>
    ITimer timer, timer1, timer2, timer3;
    ITimer dropTimer;

    /// <summary>Ore types of the squirrels that are still to come.</summary>
    public Queue<int> SquirrelQueue = new();

    public int TargetMoney { get; set; }

    /// <summary>What lies, walks and is still to come is worth enough.</summary>
    public bool CanBeWon => GI.Data.LevelMoney + oreList.Sum(ore => ore.data.Value) + SquirrelQueue.Sum(type => GI.Data.OreConfig.OreDatas[type - 1].Value) >= GI.Data.TargetMoney;

    public void SetLevel(int level)
    {
        ClearLevel();
        GI.Data.CurState = CurState.Play;
        if (level > LastLevel) LoadLevelConfig(Chance.Range(FirstBorrowed, LastLevel + 1));
        else if (level != 1) LoadLevelConfigA(level);
        else timer1 = GI.TimerMgr.StartOnceTimer(_ => StartLesson(), 1);
    }

    public void LoadLevelConfigA(int level) => Load(level, config => timer2 = GI.TimerMgr.StartOnceTimer(_ =>
    {
        CreateOrePool(config);
        CreateSquirrel(level);
        CheckQueue();
        Swing();
    }, 0.1f));

    public void LoadLevelConfig(int level) => Load(level, config => timer3 = GI.TimerMgr.StartOnceTimer(_ =>
    {
        CreateOrePool(config);
        Swing();
    }, 0.1f));

    /// <summary>A level without a file is lost. Kept: one with a broken file stays empty.</summary>
    void Load(int level, Action<LevelConfig> arrived)
    {
        string path = string.Format(configRoot, level);
        GoldMinerEnter.Instance.resourceLoader(path, asset =>
        {
            if (asset is not TextAsset)
            {
                Log.Error("There is no level " + level + ": " + path + " is missing");
                // Later, as the game may still be opening.
                timer2 = GI.TimerMgr.StartOnceTimer(_ => GoldMinerEnter.Instance.Fail(), 0.1f);
            }
            else if (ConfigFile.Read<LevelConfig>(path, asset) is { } config) arrived(config);
        });
    }

    static void Swing() => MachineCtrl.instance.SetState(typeof(MachineState_Normal));

    public void CreateOrePool(LevelConfig levelConfig)
    {
        oreList = new();
        CreateOreObject(levelConfig.OreDataBases);
        UpdatePos(levelConfig);
        DataManager data = GI.Data;
        data.LevelMoney = 0;
        TargetMoney = data.TargetMoney = levelConfig.GetTotalValue() / 2;
        CountHooks();
    }

    public void CreateOreObject(List<OreDataBase> records)
    {
        foreach (OreDataBase record in records) oreList.Add(OreObjectFactory.Create(record.Clone()));
    }

    public void UpdatePos(LevelConfig levelConfig)
    {
        foreach ((int i, OreCtrl ore) in oreList.Index())
        {
            OreDataBase record = levelConfig.OreDataBases[i];
            (ore.data.X, ore.data.Y) = (record.X, record.Y);
            ore.view.rectTransform.anchoredPosition = new Vector2(record.X, record.Y);
        }
    }

    void CountHooks()
    {
        Log.Warning("数量为" + oreList.Count);
        GI.Data.HookCount = oreList.Count + SpareHooks;
        GI.EventCtrl.SendEvent(new EventConfig.RefreshLevelEvent());
    }

    /// <summary>The lesson: one diamond, and a panel that throws the claw at it.</summary>
    void StartLesson()
    {
        CreateGuidePool();
        panel = GI.UIMgr.Create(PrefabConfig.GuidePanel_path, 1, PanelMaskMode.None, GI.UIMgr.AlertCanvas, _ => Log.Info("====close==="), _ =>
        {
            Log.Info("====open===");
            panel = GI.UIMgr.GetPanel() as GuidePanel;
            AimOnce();
        }) as GuidePanel;
        if (panel != null) AimOnce();
    }

    /// <summary>After one swing the claw points at the diamond, and the player may throw it.</summary>
    void AimOnce()
    {
        MachineCtrl.instance.InitSequence(1, () => panel.CanClick = true);
        Swing();
    }

    public void CreateGuidePool()
    {
        OreCtrl diamond = OreObjectFactory.Create(DiamondType);
        oreList = [diamond];
        Transform place = diamond.view.transform;
        place.SetParent(GameManager.Instance.gameCanvas.OrePool);
        place.localPosition = Vector3.zero;
        place.localScale = Vector3.one;
        place.localRotation = Rotation.identity;
        CountHooks();
    }

    /// <summary>Chooses the level's squirrels: plain ones from level 9 on, and from level 26 on some that carry a diamond.</summary>
    public void CreateSquirrel(int level)
    {
        SquirrelQueue = new();
        if (level >= 9) Draw(Squirrel.Plain);
        if (level >= 26) Draw(Squirrel.WithDiamond);

        void Draw(int type)
        {
            int drawn = Chance.Range(0, 100);
            if (drawn >= 51) SquirrelQueue.Enqueue(type);
            if (drawn >= 76) SquirrelQueue.Enqueue(type);
        }
    }

    /// <summary>Sends the next squirrel out, and looks again a little later.</summary>
    public void CheckQueue()
    {
        if (oreList is null || SquirrelQueue.Count == 0) return;
        int lane = Chance.Range(0, Lanes);
        oreList.Add(OreObjectFactory.CreateSquirrel(lane, SquirrelQueue.Dequeue() == Squirrel.WithDiamond));
        timer = GI.TimerMgr.StartOnceTimer(_ => CheckQueue(), Chance.Range(1, 3));
    }

    /// <summary>Nobody has to throw hooks after a level that can't be won: those that are left drop one by one.</summary>
    public void Lose() => Drop(Despair);

    void Drop(float seconds)
    {
        if (GI.Data.HookCount == 0) GoldMinerEnter.Instance.Fail();
        else dropTimer = GI.TimerMgr.StartOnceTimer(_ =>
        {
            GI.Data.HookCount--;
            GI.AudioMgr.PlayEffect("miss.mp3");
            Drop(NextDrop);
        }, seconds);
    }

    /// <summary>The next level must not inherit what this one asked for, nor what it had still to do.</summary>
    public void ClearLevel()
    {
        foreach (ITimer pending in new[] { timer, timer1, timer2, timer3, dropTimer }) pending?.Kill();
        if (panel != null) panel.Close();
        panel = null;
        ClearPool();
        SquirrelQueue.Clear();
        if (MachineCtrl.instance != null) MachineCtrl.instance.EndState();
        GI.Effect.ClearEffects();
        TargetMoney = GI.Data.TargetMoney = GI.Data.LevelMoney = 0;
    }

    public void ClearPool()
    {
        if (oreList is null) return;
        foreach (OreCtrl ore in oreList) ore.ClearSelf();
        oreList = null;
    }
}
