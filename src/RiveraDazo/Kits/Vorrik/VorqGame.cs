namespace RiveraDazo.Kits.Vorrik;

/// <summary>
/// The root of a game: its managers, the values that the scripts give it, and the callbacks through which it tells them how
/// it went.
/// </summary>
[ClassOrder(-1049)]
public abstract partial class VorqGame<C> : VorqMono<C> where C : ICopy
{
    static VorqGame<C> _Instance;
    static Waiting onInited = new();

    /// <summary>The current game; none between games.</summary>
    public static VorqGame<C> Instance => _Instance;
    public static bool IsInited { get; private set; }

    DelegateMgr<C> delegateMgr;
    bool triedGetDelegateMgr;

    /// <summary>Of the language in use.</summary>
    [NotStored] public string Language = "";

    /// <summary>The level to play.</summary>
    public int levelIndex;

    /// <summary>What the card at the end of a run shows: how much of the goal was reached, and in how many moves. 0 where a game does not count.</summary>
    [NotStored] public int reached, goal, moves;

    /// <summary>Why a run was lost, in the player's language, for the same card.</summary>
    [NotStored] public string reason = "";

    /// <summary>For the scripts. The game itself calls those that tell of a win (onCelebrate as soon as it is certain), a loss and the start of play.</summary>
    public Action onCelebrate, onClose, onFail, onPause, onReset, onResume, onWin, onPlay, onUpdate, onFixedUpdate, onLuaStateNone, onLuaStateLoading, onLuaStatePlaying, onLuaStatePause, onLuaStateFinish;

    /// <summary>A level is being played.</summary>
    [NotStored] public bool running;
    Camera _mainCam;
    [Stored("_uiCam")] Camera _uiCam;
    [NotStored] public bool _applicationIsQuitting;
    public VorqGamePath<C> VorqGamePath;
    public bool debugMgr;

    public virtual bool isAysncInit => false;
    public bool asyncInited { get; set; }

    public static bool Running => _Instance != null && _Instance.running;
    public static bool ApplicationIsQuitting => _Instance != null && _Instance._applicationIsQuitting;
    public static bool DebugMgr => _Instance.debugMgr;

    public Camera mainCam
    {
        get
        {
            if (ReferenceEquals(_mainCam, null)) _mainCam = Camera.main;
            return _mainCam;
        }
        set => _mainCam = value;
    }

    public Camera uiCam { get => _uiCam; set => _uiCam = value; }

    /// <summary>Makes this the current game. What an earlier one left waiting is forgotten.</summary>
    public void SetAsInstance()
    {
        if (_Instance == this) return;
        Leave();
        _Instance = this;
    }

    /// <summary>No game is current. What waits for the first one goes on waiting.</summary>
    protected static void Leave()
    {
        if (ReferenceEquals(_Instance, null)) return;
        _Instance = null;
        Forget();
    }

    protected static void Forget()
    {
        IsInited = false;
        onInited = new();
    }

    /// <summary>Calls back when all managers are ready; at once when they are.</summary>
    public static void RegisterOnAsyncInited(Action a)
    {
        if (IsInited) a?.Invoke();
        else onInited.Add(a);
    }

    public static void SetInited()
    {
        if (IsInited) return;
        IsInited = true;
        onInited.Run();
    }

    public override void Update() => onUpdate?.Invoke();
    public override void FixedUpdate() => onFixedUpdate?.Invoke();

    public override void OnDestroy()
    {
        _applicationIsQuitting = true;
        // A new game may have taken over already.
        if (_Instance == this) Leave();
        Log.Info("Vorq Game Destroyed");
    }

    /// <summary>The host ends the game with a loss.</summary>
    public void ForceLose() => GetComponentsInChildren<IForceFail>(true).FirstOrDefault()?.FireForceFailRun();

    public static void DestroyVorq(GameObject obj) => Destroy(obj);

    internal T[] Find<T>(Reach where) where T : Component => where switch
    {
        Reach.Root => GetComponents<T>(),
        Reach.Below => GetComponentsInChildren<T>(),
        Reach.AllBelow => GetComponentsInChildren<T>(true),
        _ => FindObjects<T>(),
    };

    DelegateMgr<C> Bus()
    {
        if (delegateMgr != null) return delegateMgr;
        if (!triedGetDelegateMgr)
        {
            triedGetDelegateMgr = true;
            delegateMgr = GetMgr<DelegateMgr<C>>();
            if (delegateMgr != null) return delegateMgr;
        }
        Log.Warning("no delegate Mgr ,Tried");
        return null;
    }

    static void OnBus(Action<DelegateMgr<C>> act)
    {
        if (_Instance != null && _Instance.Bus().Exists(out DelegateMgr<C> bus)) act(bus);
    }

    public static void SubAcion(IEventSuber suber, Action action, string key = null, EngineObject targerId = null) => OnBus(bus => bus.SubAcion(suber, action, key, targerId));
    public static void UnSubAction(IEventSuber suber, Action action, string key = null, EngineObject targerId = null) => OnBus(bus => bus.UnSubAction(suber, action, key, targerId));
    public static void UnSubAll(IEventSuber suber) => OnBus(bus => bus.UnSubAll(suber));
    public static void FireAction(string key = null, EngineObject targerId = null) => OnBus(bus => bus.FireAction(key, targerId));
}
