using System.Globalization;
using System.Threading;

namespace Engine;

/// <summary>Owns the engine's run: sets the modules up, moves frames, and clears everything away.</summary>
public abstract class Host : IDisposable
{
    // In the order in which they start; they stop in reverse.
    static EngineModule[] MakeModules() =>
    [
        new JobsModule(), new ServicesModule(), new ContentModule(), new InputModule(), new PhysicsModule(), new RopesModule(), new NavigationModule(), new MotionModule(), new TimelinesModule(),
        new DrawingModule(), new CamerasModule(), new KitModule(), new InterfaceModule(), new SoundModule(), new PhoneModule(), new ScopeModule(),
    ];

    readonly EngineModule[] modules = MakeModules();

    /// <summary>The running host, or null.</summary>
    public static Host current { get; private set; }

    static readonly object endings = new();
    static Action atEnd;

    /// <summary>
    /// After everything is destroyed: the place to forget static state, since another host may start. Handlers serve once, however
    /// often the same one was added.
    /// </summary>
    public static event Action ended
    {
        add { lock (endings) atEnd = atEnd - value + value; }
        remove { lock (endings) atEnd -= value; }
    }

    public HostOptions options { get; }

    /// <summary>Whether there is a window, and with it a device that draws.</summary>
    public abstract bool hasWindow { get; }

    protected Host(HostOptions options, Func<double> realSource)
    {
        if (current is not null) throw new InvalidOperationException("A host is running already; dispose it first");
        current = this;
        this.options = options ?? new HostOptions();
        MainThread.Claim();
        CultureInfo.DefaultThreadCurrentCulture = CultureInfo.DefaultThreadCurrentUICulture =
            CultureInfo.CurrentCulture = CultureInfo.CurrentUICulture = CultureInfo.InvariantCulture;
        PlayScope.Reset();
        Clock.Reset(this.options.startDate ?? DateTime.UtcNow, realSource);
        Application.Reset(this.options);
        Screen.Reset();
        Scenes.Reset();
        Dispatcher.Begin();
        Prepare();
        foreach (EngineModule module in modules) module.Start(this);
    }

    /// <summary>Opens what the modules need: the window and its context.</summary>
    protected virtual void Prepare() { }

    protected static void RunFrame(double seconds) => Loop.Frame(seconds);

    public virtual void Dispose()
    {
        if (current != this) return;
        Application.BeginQuit();
        Scenes.DestroyEverything();
        Action forget;
        lock (endings) (forget, atEnd) = (atEnd, null);
        Guard.Each(forget);
        for (int i = modules.Length - 1; i >= 0; i--) Guard.Run(modules[i].Stop);
        Tasks.Reset();
        DelayedCalls.Reset();
        Phases.Reset();
        Life.Reset();
        Loop.Reset();
        Dispatcher.Stop();
        Log.Reset();
        SynchronizationContext.SetSynchronizationContext(null);
        current = null;
        GC.SuppressFinalize(this);
    }
}
