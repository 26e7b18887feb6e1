using GoodMiner;
using RiveraDazo.Kits;
using vusk;

/// <summary>Claw miner: tap when the swinging claw points at gold, and it pulls that up.</summary>
public class GoldMinerEnter : LazySingleton<GoldMinerEnter>, IFGame
{
    const string Folder = "riveradazo/goodminer/prefabs/";

    /// <summary>The second part of a result; the client reads the first.</summary>
    const int ResultNumber = 51;

    Action<string, object[]> messager;

    /// <summary>All files of the game come through it.</summary>
    public Action<string, Action<EngineObject>> resourceLoader;

    GameObject gameObj;
    GAME_STATE state;

    /// <summary>What is on its way up is enough, and nothing can take it away any more: whoever leaves now has won.</summary>
    public bool isWon { get; internal set; }

    public void Open(int levelId, Action<string, Action<EngineObject>> loader, Action<string, object[]> messager)
    {
        (this.messager, resourceLoader) = (messager, loader);
        state = GAME_STATE.LOADING;
        isWon = Quenmoor.SceneController.Instance.isClosed = false;
        Load("goldminerenter", template =>
        {
            if (gameObj != null) DestroyNow(gameObj);
            gameObj = Copy(template);
            GI.Data.Level = levelId;
            ShowGame();
        });
    }

    /// <summary>Files may come after the player has left: then nothing opens.</summary>
    void Load(string name, Action<GameObject> arrived) => resourceLoader(Folder + name + ".prefab", asset =>
    {
        if (asset is not GameObject template) Log.Error(Folder + name + ".prefab is missing");
        else if (state != GAME_STATE.NONE) arrived(template);
    });

    public GAME_STATE State() => state;

    /// <summary>Kept: the first level, a lesson, does not begin again.</summary>
    public void Reset()
    {
        if (GI.Data.level == 1) return;
        isWon = false;
        Enter(GAME_STATE.PLAYING, "Reset");
        GameManager.Instance.levelManager.SetLevel(GI.Data.level);
    }

    /// <summary>Kept: only the state changes, and the claw swings on.</summary>
    public void Pause() => Enter(GAME_STATE.PAUSE, "Pause");
    public void Resume() => Enter(GAME_STATE.PLAYING, "Resume");
    public void Suspend() => Enter(GAME_STATE.SUSPEND, "Suspend");

    public void Fail() => Finish(false, "Fail");
    public void Success() => Finish(true, "Success");

    void Finish(bool won, string logged)
    {
        Enter(GAME_STATE.FINISH, logged);
        messager("Finish", [won, ResultNumber]);
    }

    void Enter(GAME_STATE state, string logged)
    {
        Log.Info(logged);
        this.state = state;
    }

    public void Close()
    {
        Enter(GAME_STATE.NONE, "Close");
        messager("Close", null);
        // Without them the game was closed before its root had come.
        if (GameManager.Instance != null) GameManager.Instance.levelManager.ClearLevel();
        if (AudioManager.Instance != null) AudioManager.Instance.StopBGM();
        if (gameObj != null) DestroyNow(gameObj);
        Quenmoor.SceneController.Instance.isClosed = true;
    }

    public void ShowGame()
    {
        InitConfig();
        Load("gamepanel", template =>
        {
            Copy(template, gameObj.transform);
            var scene = new GameScene();
            GI.UIMgr.InitCanvas();
            scene.Init();
            state = GAME_STATE.PLAYING;
        });
    }

    /// <summary>Another way to begin, behind a loading screen.</summary>
    public void ShowLoading() => Load("pploading", template =>
    {
        GameObject loading = Copy(template, gameObj.transform);
        loading.GetComponent<PPLoadingPanel>().loadingEndCllback = () =>
        {
            Destroy(loading);
            ShowGame();
        };
    });

    public void InitConfig()
    {
        SummaryLevelConfig.LoadSummaryConfig();
        OreConfig.LoadOreConfig();
    }
}
