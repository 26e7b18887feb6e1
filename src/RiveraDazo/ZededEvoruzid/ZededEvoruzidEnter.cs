using vusk;

namespace ZizedOzoziru.QoppGame;

/// <summary>Ninja knives: hold to aim, let go to throw, and hit all who duck, run and vanish before the time is up.</summary>
public class ZededEvoruzidEnter : Singleton<ZededEvoruzidEnter>, IFGame
{
    public Action<string, object[]> mMessager;

    /// <summary>Begins the level anew; the battle window gives it.</summary>
    public Action restartcallback;

    public GAME_STATE mState;
    public LoadStep mStep;

    /// <summary>What is asked for, in this order, below the game's folder. (The name is fixed.)</summary>
    public List<string> mLoadManifeset = new();
    public int mLoadIndex, mLevelId;
    public Action<string, Action<EngineObject>> mLoader;

    bool mOldMultiTouchEnabled;
    GameObject mEnviromentRoot;
    List<GameObject> _list = new();

    /// <summary>All targets are down; the client hears of it a moment later. Who leaves now keeps the win.</summary>
    public bool isWon;

    /// <summary>For the card at the end of a run. After a win a star is a head that was hit.</summary>
    public int reached, goal, stars, allStars;
    public float seconds;

    /// <summary>What the screen says. The client gives its own language.</summary>
    public string levelText = "关卡{0}", headText = "爆头！", timeUpText = "时间到！";

    static readonly string[] staticFiles =
    [
        "release/json/config.json", "release/json/enemy.json", "release/json/level.json", "release/json/weapon.json", "release/json/weapongrow.json",
        "config/json/ui_packagedata.json",
        "assetbundle/battle/battleroot.prefab",
        "assetbundle/ui/battle/battle.asset", "assetbundle/ui/common/common.asset", "assetbundle/ui/res_battle/res_battle.asset", "assetbundle/ui/res_common/res_common.asset",
        "assetbundle/audio/bgm.mp3", "assetbundle/audio/nijia1.wav",
    ];

    static readonly string[] battleTemplates =
    [
        "battle/role/lead", "battle/ui/com_rolehead", "battle/hiteffect/burst", "battle/hiteffect/hit_barrel", "battle/hiteffect/hit_rock", "battle/hiteffect/hit_role",
        "battle/hiteffect/hit101", "battle/effect/smoke", "battle/effect/jumpsmoke", "battle/effect/ghost",
    ];

    static readonly string[] screenFiles = ["assetbundle/sceneUi/sceneUi.spriteatlas", "assetbundle/sceneUi/battlefailview.prefab"];

    public void Open(int levelId, Action<string, Action<EngineObject>> loader, Action<string, object[]> messager)
    {
        mOldMultiTouchEnabled = Input.multiTouchEnabled;
        Input.multiTouchEnabled = false;
        if (mState == GAME_STATE.LOADING) return;
        Host.ended += ForgetAll;
        TimerUtils.RemoveLock = false;
        (mLevelId, mLoader, mMessager) = (levelId, loader, messager);
        mState = GAME_STATE.LOADING;
        BeginRun(0);
        mLoadManifeset.AddRange([.. staticFiles, "config/battle/battle_" + levelId + ".json", .. battleTemplates.Select(BundleLoader.SubBattlePath), .. screenFiles]);
        LoadNext();
    }

    /// <param name="goal">So many have to be hit.</param>
    public void BeginRun(int goal)
    {
        this.goal = goal;
        (reached, stars, allStars, seconds) = (0, 0, 0, 0);
        isWon = false;
    }

    void LoadNext() => mLoader(BundleLoader.FullPath(mLoadManifeset[mLoadIndex]), OnLoaded);

    void OnLoaded(EngineObject asset)
    {
        // An answer that comes after the game was closed.
        if (mState == GAME_STATE.NONE) return;
        BundleLoader.AddLoadedObject(mLoadManifeset[mLoadIndex], asset);
        mLoadIndex++;
        if (mLoadIndex == mLoadManifeset.Count)
        {
            mState = GAME_STATE.PLAYING;
            if (mStep == LoadStep.Dynamic)
            {
                mStep = LoadStep.Static;
                StartGame();
                return;
            }
            mStep = LoadStep.Dynamic;
            AddDynamicFiles();
        }
        LoadNext();
    }

    void AddDynamicFiles()
    {
        WeaponStaticItem weapon = WeaponStatic.I.GetById(WndBattleMain.WeaponId);
        mLoadManifeset.AddRange(new[] { weapon.weaponPath, weapon.shootPath, weapon.bulletPath, weapon.atkPath }.Select(Template));
        foreach (EnemyStaticItem enemy in EnemyStatic.OfLevel(LevelStatic.I.GetById(mLevelId)))
        {
            mLoadManifeset.Add(Template(enemy.model));
            mLoadManifeset.Add("config/battle/" + BattleManagerBehaviour.AiFile(enemy.moveAi));
        }

        static string Template(string name) => BundleLoader.SubBattlePath(name).ToLowerInvariant();
    }

    void StartGame()
    {
        UiRoot.Instance.SetContentScale(1080, 1920);
        ExUIPackage.ClearAllData();
        ExUIPackage.LoadPackage("Res_Common");

        mEnviromentRoot = new GameObject("EnvironmentRoot");
        GameObject battle = BundleLoader.LoadBattleAndInstantiate("battle/battleroot");
        battle.name = "Battle";
        battle.transform.SetParent(mEnviromentRoot.transform);
        if (battle.GetComponent<EnvironmentCameraController>().Exists(out EnvironmentCameraController cameras))
        {
            cameras.SetCameraVisible(true);
            cameras.SetAmbientLight(1, 1, 1);
            cameras.ShowHour(mLevelId);
        }
        Surroundings.fog = true;

        var window = new WndBattleMain();
        window.ShowWnd();
        window.OnStartEvent(mLevelId);
    }

    public GAME_STATE State() => mState;

    public void Reset()
    {
        Enter(GAME_STATE.PLAYING, "Reset");
        // A level that does not exist is lost again at once.
        restartcallback?.Invoke();
    }

    // Kept: nothing in the battle stops.
    public void Pause() => Enter(GAME_STATE.PAUSE, "Pause");
    public void Resume() => Enter(GAME_STATE.PLAYING, "Resume");
    public void Suspend() => Enter(GAME_STATE.SUSPEND, "Suspend");

    void Enter(GAME_STATE state, string logged)
    {
        Log.Info(logged);
        mState = state;
    }

    public void Fail()
    {
        Enter(GAME_STATE.FINISH, "Fail");
        mMessager("Finish", [false, 0]);
    }

    public void Finish()
    {
        mState = GAME_STATE.FINISH;
        allStars = goal;
        mMessager("Finish", [true, 100]);
    }

    public void Close()
    {
        Enter(GAME_STATE.NONE, "Close");
        mMessager("Close", null);
        ResetAll();
    }

    void ResetAll()
    {
        mLoadManifeset.Clear();
        BundleLoader.Clear();
        (mLoadIndex, mStep, restartcallback) = (0, LoadStep.Static, null);

        UiRoot.Instance.CloseAllWindows();
        if (mEnviromentRoot != null) DestroyNow(mEnviromentRoot);
        mEnviromentRoot = null;
        InstanceManager.Destroy();
        UiRoot.Reset();
        ExUIPackage.ClearAllData();
        TimerUtils.RemoveLock = true;
        foreach (GameObject root in Scenes.active.roots)
            if (root.name.StartsWith('[')) DestroyNow(root);
        ViewStack.Instance.Clean();
        Input.multiTouchEnabled = mOldMultiTouchEnabled;
    }

    /// <summary>The program ends with the game open.</summary>
    static void ForgetAll()
    {
        TimerUtils.RemoveLock = true;
        BundleLoader.Clear();
        UiPackage.RemoveAll();
        ExUIPackage.ClearAllData();
        ViewStack.Instance.Clean();
    }

    public void SetList(List<GameObject> list) => _list = list;
    public void HideThing() => _list.ForEach(thing => thing.SetActive(false));
    public void ResetThing() { }
}
