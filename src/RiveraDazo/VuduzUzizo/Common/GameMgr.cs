using System.IO;
using Ostrel.Script;
using vuskVuduzUzizo.Plugins.Merovin.YebCore.ResourceManager;
using vuskVuduzUzizo.Plugins.Merovin.YebCore.Sdk.Center;
using vuskVuduzUzizo.Plugins.Merovin.YebCore.Update;
using vuskVuduzUzizo.Scripts.UI;
using GameManager = vuskVuduzUzizo.Plugins.Merovin.YebCore.Manager.GameManager;

namespace vuskVuduzUzizo.Scripts.Common;

/// <summary>Leads the collection while it is open, and gives puzzles and panels what they share: marks, sounds, the title and the ending.</summary>
public partial class GameMgr : Component, IDownloadListener
{
    /// <summary>Metres that are always in sight from left to right.</summary>
    const float designWidth = 7.5f;

    /// <summary>
    /// Set in Start and not in Awake, so it is null until the first Start has run; OnDestroy clears
    /// it again.
    /// </summary>
    public static GameMgr I;

    public Camera MainCamera;

    /// <summary>While it is set, nothing begins.</summary>
    public bool onLoadLevel;

    /// <summary>Of the title, while one shows.</summary>
    public Label Title;

    /// <summary>
    /// Paths below the package folder, used unchanged below the folder of updates.
    /// </summary>
    readonly List<string> _list = ["Release/DB/global_config.db", "Release/DB/i18n.db", "Release/DB/level.db", "Release/DB/sign.db", "Release/DB/store.db"];
    SoundSource music, Sound, Sound2;
    /// <summary>
    /// Set by START_LEVEL and read by GetTimeCost, which has no meaning before that event.
    /// </summary>
    DateTime timer;

    /// <summary>
    /// Needs MainCamera to carry a SoundSource and to have children named Sound and Sound2, because
    /// their components are used at once without a check.
    /// </summary>
    public override void Awake()
    {
        Persist(gameObject);
        GameManager.Instance.Init(GameConst.GameName, GameConst.GameFrameRate, GameConst.designWidth, GameConst.designHeight, () => { }, true);
        // The orthographic size is half the height in sight, so the width is divided by the aspect
        // and halved: at 1080 x 1920 the aspect is 0.5625, and 7.5 / 0.5625 * 0.5 gives about
        // 6.67. Without the cast to float, 1080 / 1920 would be 0.
        MainCamera.orthographicSize = designWidth / ((float)Screen.width / Screen.height) * 0.5f;
        music = MainCamera.GetComponent<SoundSource>();
        Sound = MainCamera.transform.Find("Sound").GetComponent<SoundSource>();
        Sound2 = MainCamera.transform.Find("Sound2").GetComponent<SoundSource>();
        // The player sets their volumes in the client.
        music.group = Group("Master/BGM");
        Sound.group = Sound2.group = Group("Master/SFX");
        // The client has its own.
        if (MainCamera.gameObject.TryGetComponent(out SoundListener listener)) listener.enabled = false;
    }

    /// <summary>
    /// Takes the first group that matches the path; a mixer without a match would make the index
    /// throw.
    /// </summary>
    static SoundGroup Group(string path) => SoundEngine.Instance.mixer.FindGroups(path)[0];

    public override void Start()
    {
        if (I != null && I != this)
        {
            DestroyNow(gameObject);
            return;
        }
        I = this;
        name = "GameMgr";
        Persist(gameObject);
        // Comes before OpenShell, so that events raised while the shell opens already find their
        // handlers.
        Listen();
        LoadMarks();
        GameDataMgr data = GameDataMgr.Instance;
        // A stored 0 means silent; any other value lets the sound be heard. Both effect sources
        // follow the same mark.
        music.mute = data.MuteMusic == 0;
        Sound.mute = Sound2.mute = data.MuteSound == 0;
        try { OpenShell(data); }
        // Nobody should wait for a collection whose tables are damaged.
        catch (Exception e)
        {
            Log.Error(e);
            Vusk.VuduzUzizoEnter.Instance.Fail();
        }
    }

    void OpenShell(GameDataMgr data)
    {
        Log.Info("OnLoginSuccess");
        string device = AccountCenter.Instance.GetAccountUDID();
        AnalysisCenter.Instance.OnLoginSuccess(device, device, data.LevelIndex, data.Money);
        // Fills the texts before the first panel opens; when the i18n table arrives later,
        // I18nStatic calls init again.
        I18nUtil.Instance.init();
        // The panels read the tables.
        CopyTables();
        UIManager.Instance.Open<LoadingPanel>(UIDefine.LoadingPanel, UILayer.mid, null);
        DownloadView.EnableGM = false;
        gameObject.AddComponent<DownloadView>().SetDownloadListener(this);
    }

    (string name, Action answer)[] heard =>
    [
        (EventDefine.LEVELLOAD, OnLevelLoad), (EventDefine.START_NEXT_LEVEL, StartNextLevel), (EventDefine.START_GAME, StartGame), (EventDefine.RES_LOADED, OnResLoaded),
        (EventDefine.SHOW_TITLE, ShowTitle), (EventDefine.HIDE_TITLE, HideTitle),
        (EventDefine.START_LEVEL, OnLevelStart), (EventDefine.LEVEL_PASSED, OnLevelPassed), (EventDefine.CANCEL_LEVEL, OnLevelCancel),
    ];

    void Listen()
    {
        // The list heard is built anew at each reading, but delegates of the same method and
        // object are equal, so StopListening can name the same handlers again. An event added to
        // the list is covered in both places.
        foreach ((string name, Action answer) in heard) EventManager.Instance.AddListener(name, answer);
        // Stands apart from the list because its handler takes an argument.
        EventManager.Instance.AddListener<LanguageType>(EventDefine.CHANGE_LANGUAGE, OnLanguage);
    }

    void StopListening()
    {
        foreach ((string name, Action answer) in heard) EventManager.Instance.RemoveListener(name, answer);
        EventManager.Instance.RemoveListener<LanguageType>(EventDefine.CHANGE_LANGUAGE, OnLanguage);
    }

    /// <summary>Databases open only from the folder of updates.</summary>
    void CopyTables()
    {
        string updatePath = ResourceLoad.GetUpdateResPath(), dbDir = Path.Combine(updatePath, "db");
        Log.Info("updatePath:" + updatePath);
        Log.Info("dbDir:" + dbDir);
        try
        {
            if (Directory.Exists(dbDir))
            {
                // The Guid gives a free name beside the old folder, so the old tables leave their
                // place in one step before their contents are deleted.
                string tempDir = dbDir + Guid.NewGuid();
                Directory.Move(dbDir, tempDir);
                foreach (string file in Directory.GetFiles(tempDir)) File.Delete(file);
                foreach (string folder in Directory.GetDirectories(tempDir)) Directory.Delete(folder, true);
                Log.Info("tempDir " + tempDir);
            }
            foreach (string entry in _list)
            {
                string dbPath = ResourceLoad.GetPackageResPath() + "/" + entry;
                Log.Info("dbPath:" + dbPath);
                // A table that cannot be read ends the copying here; those saved before it stay,
                // and the shell goes on opening.
                if (ApkReader.Instance.ReadAll(dbPath) is not { } bytes) return;
                ResourceLoad.SaveFile(bytes, updatePath + "/" + entry);
            }
        }
        // The collection can be played without shop and prizes.
        catch (Exception e) when (e is IOException or UnauthorizedAccessException) { Log.Warning("The tables were not copied: " + e.Message); }
    }

    public override void Update()
    {
        if (Input.GetKeyDown(Key.Space)) GameDataMgr.Instance.Bulb += 10;
    }

    /// <summary>
    /// Goes through the event and not straight to StartGame, so that other listeners of START_GAME
    /// hear it too.
    /// </summary>
    void OnResLoaded() => EventManager.Instance.TriggerEvent(EventDefine.START_GAME);
    /// <summary>
    /// LevelMgr.PreloadFirst raises this event once the template has arrived, which lets StartGame
    /// pass again.
    /// </summary>
    void OnLevelLoad() => onLoadLevel = false;
    /// <summary>
    /// The argument is not used: LevelConfig reads ResourceLoad.CurLang, which must hold the new
    /// language before the event is raised.
    /// </summary>
    void OnLanguage(LanguageType language) => LevelConfig.Instance.ChangeLanguage();

    void StartGame()
    {
        // Only this way in heeds the flag; StartNextLevel begins regardless of it.
        if (onLoadLevel) return;
        Begin(() => UIManager.Instance.Hide(UIDefine.MainPanel));
    }

    void StartNextLevel() => Begin(null);

    void Begin(Action before)
    {
        // May return before the level stands, because a template not yet known arrives by
        // callback; the panels change without waiting for it.
        LevelMgr.Instance.Open(GameDataMgr.Instance.LevelIndex);
        before?.Invoke();
        UIManager.Instance.Open<GamePanel>(UIDefine.GamePanel, UILayer.mid, null);
        onLoadLevel = false;
    }

    void OnLevelStart()
    {
        AnalysisCenter.Instance.OnLevelStart(GameDataMgr.Instance.LevelIndex);
        timer = Clock.utcNow;
    }

    /// <summary>
    /// Both reports read LevelIndex at the moment of the event, so it has to be raised before
    /// LevelMgr moves the index on, or the wrong level is reported.
    /// </summary>
    void OnLevelPassed() => AnalysisCenter.Instance.OnLevelEnd(GameDataMgr.Instance.LevelIndex, true, GetTimeCost());
    void OnLevelCancel() => AnalysisCenter.Instance.OnLevelEnd(GameDataMgr.Instance.LevelIndex, false, GetTimeCost());

    /// <summary>Whole seconds since the level began.</summary>
    public int GetTimeCost() => (int)(Clock.utcNow - timer).TotalSeconds;

    public int GetLoadCount() => 0;

    /// <summary>
    /// Starts fetching an advertisement for index 1 or 2 and does nothing for others. The answer is
    /// true in each case and does not tell whether an advertisement arrived.
    /// </summary>
    public bool DoLoad(int index)
    {
        if (index == 2) ADCenter.Instance.PreloadInterstitialAD("interstitial");
        if (index == 1) ADCenter.Instance.PreloadRewardAD("reward");
        return true;
    }

    /// <summary>
    /// The interface demands these five; the download's news changes nothing here.
    /// </summary>
    public void OnLoadDone() { }
    public void ShowUpdateView() { }
    public void UpdateProgress(int nVal, string des) { }
    public void ShowTipView(string tipStr, string btnStr, string errorStr, Action sureCall) { }
    public void ShowConfirmView(string noticeStr, Action sureCall) { }

    public override void OnDestroy()
    {
        if (I != this) return;
        // Comes first, so that nothing raised during the clearing starts a level again, and while
        // the framework's managers are still there.
        StopListening();
        // Here and below, the question mark passes over a manager that does not exist.
        ParticleMgr._Instance?.OnDestroy();
        HideTitle();
        RecoverFly();
        // It polls through the frames that end here.
        InputMgr.Instance = null;
        MonoMgr._Instance?.OnDestroy();
        UIManager._Instance?.OnDestroy();
        Pool._Instance?.OnDestroy();
        // It carries all managers of the framework.
        if (GameObject.Find("GameManager").Exists(out GameObject framework)) DestroyNow(framework);
        // Cleared last, so that what ends above can still reach this object through I.
        I = null;
    }
}
