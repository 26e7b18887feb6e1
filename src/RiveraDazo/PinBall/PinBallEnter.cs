using vusk;

namespace PinBall;

/// <summary>Pinball duel: both sides fire volleys at a plate and push it to the other's goal line.</summary>
public class PinBallEnter : Singleton<PinBallEnter>, IFGame, IFTinyNet
{
    const string Elements = "riveradazo/pinball/prefab/elements/";

    float OldValue_ContactOffset;
    readonly List<CollisionItem> mIgnoreList = new();

    /// <summary>Of the sounds of winning, losing and pushing.</summary>
    public static float effectVolume = 1;

    Action<string, object[]> messager;
    GameObject gameObj;
    GAME_STATE state;
    Action<string, string, Action<string>> NetSetter;
    Action<string, Action<string>> NetGetter;

    /// <summary>The key of what the game could store.</summary>
    public string gameType = "25";
    public int Level;
    public DateTime time;
    int m_DefaultAntiAliasing = 1;
    bool m_Validing;
    AmbientKind thisRenderSettings;
    Color thisReflectionIntensity;

    /// <summary>Whether two layers ignore each other, changed for a while.</summary>
    public class CollisionItem
    {
        readonly int a, b;
        readonly bool oldVal;

        public CollisionItem(int a, int b, bool ignore)
        {
            (this.a, this.b, oldVal) = (a, b, !Physics.LayersTouch(a, b));
            Physics.SetLayersTouch(a, b, !ignore);
        }

        public void Reset() => Physics.SetLayersTouch(a, b, !oldVal);
    }

    public void Open(int levelId, Action<string, Action<EngineObject>> loader, Action<string, object[]> messager)
    {
        SetEnvironmentLighting();
        AskStorage();
        // An opening without a close before it must not take the changed settings for the old ones.
        OnDestroy();
        mIgnoreList.Add(new CollisionItem(LayerDefine.LAYER_BALL, LayerDefine.LAYER_BALL, true));
        OldValue_ContactOffset = Physics.contactOffset;
        Physics.contactOffset = 0.001f;
        (this.messager, Level, state, time) = (messager, levelId, GAME_STATE.LOADING, DateTime.Now);
        ResMgr.Instance.SetLoadFun(loader);
        m_DefaultAntiAliasing = Quality.antiAliasing;
        Quality.antiAliasing = 8;
        m_Validing = true;
        loader(Elements + "self/ball.prefab", _ => { });
        loader(Elements + "rival/rivalball.prefab", _ => { });
        loader(Elements + "game.prefab", Loaded);
    }

    /// <summary>Nothing of what is stored is used yet, so a storage that fails keeps nobody from playing.</summary>
    void AskStorage()
    {
        try
        {
            NetGetter?.Invoke(gameType, _ => { });
        }
        catch (Exception error)
        {
            Log.Error("获取失败，msg=" + error);
        }
    }

    void Loaded(EngineObject template)
    {
        if (gameObj != null) DestroyNow(gameObj);
        if (template == null)
        {
            Log.Error(Elements + "game.prefab is missing");
            return;
        }
        gameObj = Copy((GameObject)template);
        GameManager.Instance.OnInit();
    }

    void SetEnvironmentLighting()
    {
        if (state == GAME_STATE.PLAYING) return;
        (thisRenderSettings, thisReflectionIntensity) = (Surroundings.ambientKind, Surroundings.ambientLight);
        Surroundings.ambientKind = AmbientKind.Color;
        Surroundings.ambientLight = new Color(0.56f, 0.56f, 0.56f);
    }

    void RestoreEnvironmentLighting() => (Surroundings.ambientKind, Surroundings.ambientLight) = (thisRenderSettings, thisReflectionIntensity);

    public GAME_STATE State() => state;
    public void AllResourceLoadComplete() => state = GAME_STATE.PLAYING;
    public void SetupNetAPI(Action<string, string, Action<string>> setter, Action<string, Action<string>> getter) => (NetSetter, NetGetter) = (setter, getter);

    public void Reset()
    {
        Log.Info("Reset");
        state = GAME_STATE.PLAYING;
        GameManager.Instance.OnReset();
    }

    public void Pause()
    {
        Log.Info("Pause");
        state = GAME_STATE.PAUSE;
        GameManager.Instance.OnPause();
    }

    public void Resume()
    {
        Log.Info("Resume");
        state = GAME_STATE.PLAYING;
        GameManager.Instance.OnResume();
    }

    public void Suspend()
    {
        Log.Info("Suspend");
        state = GAME_STATE.SUSPEND;
    }

    public void Fail()
    {
        if (state == GAME_STATE.FINISH) return;
        if (GameManager.Instance != null) GameManager.Instance.Fail(false);
        Log.Info("Fail");
        state = GAME_STATE.FINISH;
        messager("Finish", [false, 51]);
    }

    public void Success()
    {
        if (state == GAME_STATE.FINISH) return;
        state = GAME_STATE.FINISH;
        messager("Finish", [true, 51]);
        // The client may have closed the game in answer.
        if (GameManager.Instance != null) GameManager.Instance.Success(false);
    }

    public void Close()
    {
        Log.Info("Close");
        state = GAME_STATE.NONE;
        if (GameManager.Instance != null) GameManager.Instance.Close();
        OnDestroy();
        RestoreEnvironmentLighting();
        // Last: the client may open the next game in answer, with settings of its own.
        messager("Close", null);
    }

    public void OnDestroy()
    {
        foreach (CollisionItem item in mIgnoreList) item.Reset();
        mIgnoreList.Clear();
        if (!m_Validing) return;
        Physics.contactOffset = OldValue_ContactOffset;
        Quality.antiAliasing = m_DefaultAntiAliasing;
        m_Validing = false;
    }
}
