using Ostrel.Script;
using RiveraDazo.Kits;
using vusk;
using vuskDaroRavuve.Scripts.UI;

namespace vuskDaroRavuve.Scripts;

/// <summary>Farm race: steer a harvester over the fields and mow every stalk before the time is up.</summary>
public class ZevaDevaraRizid : GameEntry<ZevaDevaraRizid>, IGoesBack
{
    /// <summary>What the client hears as the level.</summary>
    public int levelIndex;

    /// <summary>The game's texts in the player's language, as "GO!=出发！|GREAT!=太棒了！". What does not stand here stays English.</summary>
    public string words = "";

    /// <summary>What has to be loaded, in this order, one after the other. Beginning anew appends all of it once more.</summary>
    readonly List<string> mLoadManifeset = new();
    int mLoadIndex, mLevelId;

    /// <summary>Counts the openings, so that a late delivery for an older one is ignored.</summary>
    int run;

    protected override string template => "riveradazo/daroravuve/_game/prefabs/levels/level" + mLevelId + ".prefab";

    /// <summary>One of the game's texts, for the screen.</summary>
    public string Say(string english) =>
        words.Split('|').FirstOrDefault(pair => pair.StartsWith(english + "=", StringComparison.Ordinal))?[(english.Length + 1)..] ?? english;

    protected override object[] Result(bool won) => [won, levelIndex];

    protected override void Load()
    {
        mLevelId = levelIndex = levelId;
        run++;
        ResMgr.Instance.SetLoadFun(loader);
        InitStaticResource();
        Request();
    }

    void InitStaticResource()
    {
        mLoadManifeset.Add(SheetSettings.Path);
        foreach (Type sheet in new[] { typeof(Farm_AiSheet), typeof(Farm_CropBarnSheet), typeof(Farm_EffOffUpgradeSheet), typeof(Farm_GlobalConfigSheet), typeof(Farm_LevelStepSheet), typeof(Farm_PlayerCarSheet) })
            mLoadManifeset.Add(SheetSettings.PathOf(sheet.Name));
        mLoadManifeset.Add(template);
    }

    void Request()
    {
        int asked = run;
        loader(mLoadManifeset[mLoadIndex], asset =>
        {
            if (asked == run) LoadCallback(asset);
        });
    }

    void LoadCallback(EngineObject asset)
    {
        BundleLoader.AddLoadedObject(mLoadManifeset[mLoadIndex], asset);
        if (++mLoadIndex < mLoadManifeset.Count) Request();
        else Loaded(asset);
    }

    protected override void Loaded(EngineObject asset)
    {
        // The level reads both as soon as it is there.
        DataManager.Instance.Load();
        DataManager.Instance.playerData.levelStep = levelIndex;
        base.Loaded(asset);
    }

    protected override void Begin()
    {
        // A step for each frame, or the harvester stutters.
        Clock.fixedDeltaTime = 1 / 60f;
        state = GAME_STATE.PLAYING;
    }

    protected override void Missing() => RefuseLevel();

    protected override void Restart()
    {
        Settle();
        DestroyLevel(gameObj);
        Load();
    }

    /// <summary>All fields are mown.</summary>
    public void Success()
    {
        Log.Info("Success");
        End(true);
    }

    public bool GoBack() => GamePauseView.instance != null && GamePauseView.instance.GoBack();

    static void Settle()
    {
        if (LevelManager.Instance != null) LevelManager.Instance.Settle();
    }

    public override void Close()
    {
        Settle();
        if (gameObj != null) Main.NoteLeaving();
        // The client hears of it before anything goes.
        GameObject level = gameObj;
        gameObj = null;
        base.Close();
        run++;
        mLoadManifeset.Clear();
        mLoadIndex = 0;
        BundleLoader.Clear();
        DestroyLevel(level);
        DataManager.Destroy();
        ConfigDataManager.Destroy();
        GoPoolManager.Destroy();
    }

    /// <summary>With all that was still to come: a delayed call of an old attempt would decide the new one.</summary>
    static void DestroyLevel(GameObject level)
    {
        if (level != null) DestroyNow(level);
        CoroutineHelper.Destroy();
        SceneCoroutineHelper.Destroy();
    }
}
