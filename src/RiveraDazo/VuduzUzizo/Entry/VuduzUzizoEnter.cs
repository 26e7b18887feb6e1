using vusk;
using vuskVuduzUzizo.Plugins.Merovin.YebCore.ResourceManager;

namespace vuskVuduzUzizo.Scripts.Vusk;

/// <summary>Ninety small jokes: each picture has one answer, and nobody tries it first.</summary>
/// <remarks>Only the door. What is played is led by the <see cref="GameMgr"/> on the root object.</remarks>
public class VuduzUzizoEnter : Singleton<VuduzUzizoEnter>, IFGame
{
    const string Root = "riveradazo/vuduzuzizo/res/level/root.prefab";

    /// <summary>The player may be there when the level begins anew.</summary>
    static readonly string[] home = [UIDefine.MainPanel, UIDefine.LevelPanel, UIDefine.SignInPanel, UIDefine.ShopPanel, UIDefine.SettingPanel, UIDefine.AdMaskPanel];

    public Action<string, object[]> messager;
    public GameObject gameObj;
    public GAME_STATE state;

    /// <summary>Hears the number of each solved level: here one goes on without the client.</summary>
    public Action<int> passed;

    /// <summary>The level on the screen is solved. The client hears of it when the player goes home; one who leaves before keeps it all the same.</summary>
    public bool isWon { get; internal set; }

    List<GameObject> _list;

    public void Open(int levelId, Action<string, Action<EngineObject>> loader, Action<string, object[]> messager)
    {
        this.messager = messager;
        state = GAME_STATE.LOADING;
        isWon = false;
        ResMgr.Instance.SetLoadFun(loader);
        Log.Info(string.Format("aa{0},bb{1},cc{2}", levelId, loader, messager));
        // Opening a level marks all before it as passed, so a wrong number must not get that far.
        if (levelId < 1 || levelId > LevelMgr.Instance.MaxLevel)
        {
            Log.Error("There is no level " + levelId);
            Fail();
            return;
        }
        loader(Root, template => OnRoot(template, levelId));
    }

    void OnRoot(EngineObject template, int levelId)
    {
        if (gameObj != null) DestroyNow(gameObj);
        GameDataMgr.Instance.Init();
        Log.Info("我进入GameDataMgr.Instance.Init();");
        GameDataMgr.Instance.LevelIndex = levelId;
        Log.Info("我进入GameDataMgr.Instance.LevelIndex");
        gameObj = template is GameObject root ? Copy(root) : null;
        if (gameObj == null)
        {
            Log.Error(Root + " is missing");
            return;
        }
        Log.Info("The root was copied");
        ResourceLoad.CurLang = LanguageType.zh_cn;
        Log.Info("我进入SetLoadFun");
        ResMgr.Instance.LoadAsync<TextAsset>("level", _ => { });
    }

    public GAME_STATE State() => state;
    public void SetState(GAME_STATE state) => this.state = state;

    public void Reset()
    {
        Log.Info("Reset");
        if (gameObj == null) return;
        UIManager.Instance.Close(UIDefine.ResultPanel, null);
        foreach (string panel in home) UIManager.Instance.Hide(panel);
        UIManager.Instance.Show(UIDefine.GamePanel);
        LevelMgr.Instance.Open(GameDataMgr.Instance.LevelIndex);
        EventManager.Instance.TriggerEvent(EventDefine.HIDE_Hint);
        state = GAME_STATE.PLAYING;
    }

    public void Pause() => Enter(GAME_STATE.PAUSE, "Pause");
    public void Resume() => Enter(GAME_STATE.PLAYING, "Resume");
    public void Suspend() => Enter(GAME_STATE.SUSPEND, "Suspend");

    void Enter(GAME_STATE state, string logged)
    {
        Log.Info(logged);
        this.state = state;
    }

    public void Celebrate()
    {
        isWon = true;
        passed?.Invoke(GameDataMgr.Instance.LevelIndex);
    }

    /// <summary>The player has solved something and goes home.</summary>
    public void Finish()
    {
        Log.Info("state" + state);
        if (state is GAME_STATE.NONE or GAME_STATE.FINISH) return;
        End(true, "Finish");
    }

    /// <summary>Kept: it tells the loss each time.</summary>
    public void Fail() => End(false, "Fail");

    void End(bool won, string logged)
    {
        Enter(GAME_STATE.FINISH, logged);
        messager("Finish", [won, won, 0]);
        LevelMgr.Instance.CloseCur();
    }

    public void Close()
    {
        Enter(GAME_STATE.NONE, "Close");
        messager("Close", null);
        ResetAll();
        LevelMgr.Instance.CloseCur();
    }

    public void ResetAll()
    {
        if (gameObj != null) DestroyNow(gameObj);
    }

    public void SetList(List<GameObject> list) => _list = list;
    public void HideThing() => _list.ForEach(thing => thing.SetActive(false));
    public void ResetThing() => _list.ForEach(thing => thing.SetActive(true));
}
