using TinyStaticData;
using vusk;
using vusk.MiniGameBase;
using Code = RiveraDazo.Kits.ZivaraRurizu.GameConfig.ZivaraRurizuEnter_MsgCode;

namespace RiveraDazo.Kits.ZivaraRurizu;

/// <summary>
/// What both rope games do alike towards the client. They are components, and all that happens in the game comes and goes as
/// events: the play object answers before an operation returns.
/// </summary>
public abstract class RopeEntry<T> : Singleton<T>, IFGame, IEventSink where T : RopeEntry<T>
{
    static readonly EngineTime playTime = new(0.02f, 0.3333333f, 1, 0.03f);
    static readonly Code[] heard = [Code.GAME_SUCCESS, Code.GAME_FAIL, Code.GAME_CLOSE];

    public Action<string, object[]> messager;
    public GAME_STATE curGameState;

    /// <summary>The copy of the game's template.</summary>
    public GameObject zivaraRurizuGameObject;
    protected Action<string, Action<EngineObject>> loader;
    protected EngineTime startEngineTime;

    public Action<string, Action<EngineObject>> Loader { get => loader; set => loader = value; }

    /// <summary>The game's folder.</summary>
    protected abstract string key { get; }

    protected ZivaraRurizuGame game => zivaraRurizuGameObject == null ? null : zivaraRurizuGameObject.GetComponentInChildren<ZivaraRurizuGame>(true);

    /// <summary>For the card at the end of a run: ropes that came free, of how many, in how many moves.</summary>
    public int reached => game.Exists(out ZivaraRurizuGame g) ? g.freeRopes : 0;
    public int goal => game.Exists(out ZivaraRurizuGame g) ? g._numberOfRope : 0;
    public int moves => game.Exists(out ZivaraRurizuGame g) ? g.moves : 0;

    /// <summary>Also while the last rope is reeled in and nothing was told yet.</summary>
    public bool isWon => game.Exists(out ZivaraRurizuGame g) && g.isWon;

    public void Open(int levelId, Action<string, Action<EngineObject>> loader, Action<string, object[]> messager)
    {
        (this.messager, this.loader) = (messager, loader);
        Begin();
        if (zivaraRurizuGameObject != null)
        {
            zivaraRurizuGameObject.SetActive(true);
            LogIn(levelId);
        }
        else
        {
            string template = "riveradazo/" + key + "/game/zivararurizugame.prefab";
            loader(template, asset =>
            {
                if (asset is not GameObject original)
                {
                    Log.Error(template + " is missing");
                    return;
                }
                Log.Info("ZivaraRurizuEnter:loader");
                zivaraRurizuGameObject = Copy(original);
                Copied();
                LogIn(levelId);
            });
        }
        foreach (Code code in heard) EventMessager.RegisterEvent((int)code, this);
        startEngineTime = EngineTime.Now;
        playTime.Apply();
    }

    protected virtual void Begin()
    {
        Announce();
        LoadTexts();
    }

    protected void Announce()
    {
        Log.Info("ZivaraRurizuEnter:Open");
        Send(Code.STAGE_OPEM);
        curGameState = GAME_STATE.LOADING;
    }

    protected void LoadTexts()
    {
        TinyLang.Init();
        loader(TinyLang.GetAbPath(key), asset =>
        {
            if (asset is TextAsset texts) TinyLang.ParserLangText(texts.text);
        });
    }

    protected virtual void Copied() { }

    /// <summary>Begins the level, and says when it can be played.</summary>
    protected abstract void LogIn(int levelId);

    /// <summary>What the client hears of a run.</summary>
    protected abstract object[] Result(bool won);

    public GAME_STATE State() => curGameState;

    public virtual void Reset() => Enter(GAME_STATE.PLAYING, Code.STAGE_RESET, "Reset");
    public void Pause() => Enter(GAME_STATE.PAUSE, Code.STAGE_PAUSE, "Pause");
    public void Resume() => Enter(GAME_STATE.PLAYING, Code.STAGE_RESUME, "Resume");

    void Enter(GAME_STATE state, Code code, string logged)
    {
        Log.Info(logged);
        curGameState = state;
        Send(code);
    }

    public void Fail()
    {
        Log.Info("Fail:");
        messager("Finish", Result(false));
        curGameState = GAME_STATE.FINISH;
        Send(Code.STAGE_FAIL);
    }

    public void Close()
    {
        Log.Info("Close");
        curGameState = GAME_STATE.FINISH;
        // At the end of the frame, so that the play object still hears of it.
        if (zivaraRurizuGameObject != null) Destroy(zivaraRurizuGameObject);
        zivaraRurizuGameObject = null;
        Send(Code.STAGE_CLOSE);
        foreach (Code code in heard) EventMessager.UnRegisterEvent((int)code, this);
        startEngineTime?.Apply();
        startEngineTime = null;
        messager?.Invoke("Close", null);
    }

    static void Send(Code code) => EventMessager.SendEvent((int)code, null);

    public void OnExcute(int code, object param)
    {
        switch ((Code)code)
        {
            case Code.GAME_SUCCESS: messager("Finish", Result(true)); break;
            case Code.GAME_FAIL: messager("Finish", Result(false)); break;
            case Code.GAME_CLOSE: Close(); break;
        }
    }
}
