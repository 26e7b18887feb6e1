using System.Collections;

namespace RiveraDazo.Kits.Launch;

/// <summary>
/// Starts a game's managers, lets them have their frames and ends them. It stands on the root of the game's main template. The
/// game calls its managers in an order of its own: later ones look for what earlier ones have made.
/// </summary>
public abstract class Launch<TSelf, TCopy> : SingletonMonoBehavior<TSelf>, ILaunch where TSelf : Component where TCopy : ILaunchCopy
{
    /// <summary>The managers run: from the end of <see cref="InitLogic"/> to the beginning of <see cref="Clear"/>.</summary>
    public bool isStart { get; private set; }

    protected virtual string version => "0.1.0";

    /// <summary>Shows that the game loads.</summary>
    protected abstract void ShowLoading();

    /// <summary>Reads the tables; null in a game without any.</summary>
    protected virtual IEnumerator LoadTables() => null;

    /// <summary>Starts the managers and shows the main screen.</summary>
    protected abstract void InitLogic();

    /// <summary>Ends the managers.</summary>
    protected abstract void ClearLogic();

    public override void Awake()
    {
        base.Awake();
        Log.Info(" Launch Awake Begin......");
        Log.Info(" DrezlFrameWork Version:" + version);
        gameObject.AddCompIfNull<CoDelegator<TCopy>>();
        gameObject.AddCompIfNull<SoundMgr<TCopy>>();
    }

    public override void Start() => CoDelegator<TCopy>.Coroutine(InitClient());

    IEnumerator InitClient()
    {
        ShowLoading();
        if (LoadTables() is { } tables) yield return CoDelegator<TCopy>.Coroutine(tables);
        InitLogic();
        isStart = true;
    }

    /// <summary>The client closes the game.</summary>
    public void Clear()
    {
        isStart = false;
        ClearLogic();
        CoDelegator<TCopy>.StopAll();
        StopTasks();
        Tweens.StopAll();
    }
}
