using System.Globalization;
using System.Threading;

namespace Engine;

/// <summary>
/// What belongs to one mini-game. While its scope is current, everything that is made belongs to the game. When the last open
/// game ends, the settings of the process and the switches of the host's objects go back to what they were.
/// </summary>
public sealed partial class PlayScope
{
    static readonly List<PlayScope> open = new(), justClosed = new();
    static PlayScope _current;

    /// <summary>Whether any game is open: then the client updates sixty times a second.</summary>
    internal static bool anyOpen => open.Count > 0;

    /// <summary>The component whose <c>Awake</c>, <c>OnEnable</c> or <c>Start</c> runs; see <see cref="StartedBy"/>.</summary>
    internal static Component beginning;

    /// <summary>Stops the work of a game without calling it back. Each module that runs work for others adds itself.</summary>
    public static event Action<PlayScope> stopping;

    Dispatcher.Context context;

    /// <summary>The game's name also marks the preferences that it writes.</summary>
    public PlayScope(string name) => this.name = name;

    public string name { get; }
    public bool isOpen { get; private set; }

    /// <summary>Which mixer group the game's sounds run through that name none.</summary>
    public Func<SoundSource, SoundGroup> soundGroup;

    /// <summary>When the game asks the client to quit: close the game instead. Called after the frame's game code.</summary>
    public event Action quitAsked;

    /// <summary>The game whose code runs now, or null for the host's.</summary>
    public static PlayScope current
    {
        get => _current;
        internal set
        {
            if (value != _current) Switch(value);
        }
    }

    static void Switch(PlayScope scope)
    {
        _current = scope;
        // What the game awaits goes on under its scope, or not at all once the game has closed.
        SynchronizationContext.SetSynchronizationContext(scope?.context ?? Dispatcher.hostContext);
    }

    /// <summary>Opens the game, or opens it again. Nothing happens while it is open.</summary>
    public void Begin()
    {
        MainThread.Check();
        if (isOpen) return;
        if (open.Count == 0) TakeSnapshot();
        open.Add(this);
        isOpen = true;
        context = new Dispatcher.Context(this);
    }

    /// <summary>Ends the game: its work stops without end calls, its objects stay.</summary>
    public void End()
    {
        MainThread.Check();
        if (!isOpen) return;
        isOpen = false;
        context.isClosed = true;
        open.Remove(this);
        justClosed.Add(this);
        AsHost(() =>
        {
            StopWork();
            if (open.Count == 0) GiveBack();
        });
    }

    /// <summary>Runs code of the game.</summary>
    public void Run(Action call) => RunUnder(this, call);

    /// <summary>Runs a function of the host that a game calls: what it makes is the host's.</summary>
    public static void AsHost(Action call) => RunUnder(null, call);

    internal static void RunUnder(PlayScope scope, Action call)
    {
        PlayScope before = current;
        current = scope;
        try { call(); }
        finally { current = before; }
    }

    /// <summary>Destroys all objects of a game that could not do so itself: else they lie over the client's.</summary>
    public void DestroyObjects()
    {
        foreach (GameObject o in Roots()) Objects.Destroy(o);
    }

    IEnumerable<GameObject> Roots() =>
        from t in Objects.FindObjects<Transform>(inactiveToo: true) where t.holder.owner == this && t.parent?.holder.owner != this select t.holder;

    void StopWork() => Guard.Each(stopping, one => one(this));

    /// <summary>At the end of the frame of a closing, when the game's root and its deferred destroys are gone.</summary>
    static void AfterClosing()
    {
        if (justClosed.Count == 0) return;
        foreach (PlayScope scope in justClosed)
        {
            scope.StopWork();
            if (Host.current.options.developer && !scope.isOpen) scope.ListSurvivors();
        }
        justClosed.Clear();
        // Any code can set it directly, also a closed game in its last callbacks.
        if (open.Count == 0) CultureInfo.CurrentCulture = CultureInfo.InvariantCulture;
    }

    void ListSurvivors()
    {
        string names = string.Join(", ", Roots().Select(o => o.name));
        if (names != "") Log.Info("The closed game '" + name + "' left behind: " + names);
    }

    internal static void Start() => Loop.On(FramePhase.CameraRigs, AfterClosing);

    internal static void Reset()
    {
        settings.Clear();
        snapshot.Clear();
        switched.Clear();
        open.Clear();
        justClosed.Clear();
        _current = null;
        beginning = null;
        stopping = null;
        stopping += Tasks.StopOwnedBy;
        stopping += DelayedCalls.CancelOwnedBy;
        Setting("log switch", () => Log.enabled, v => Log.enabled = v);
        Setting("log filter", () => Log.filter, v => Log.filter = v);
        Setting("culture", () => CultureInfo.CurrentCulture, v => CultureInfo.CurrentCulture = v);
    }
}
