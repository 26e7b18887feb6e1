using vuskVuduzUzizo.Plugins.Merovin.YebCore.Const;
using vuskVuduzUzizo.Plugins.Merovin.YebCore.ExSQLite;
using vuskVuduzUzizo.Plugins.Merovin.YebCore.ResourceManager;
using vuskVuduzUzizo.Plugins.Merovin.YebCore.Sdk.Center;

namespace vuskVuduzUzizo.Plugins.Merovin.YebCore.Manager;

/// <summary>The root of the framework: starts it and passes on what happens to the client.</summary>
public class GameManager : BaseManager<GameManager>
{
    sealed record Center(string name, Action OnEnter, Action<bool> OnApplicationPause, Action<bool> OnApplicationFocus, Action OnApplicationQuit)
    {
        public static Center Of<T>() where T : BaseCenter<T>, new() => new(typeof(T).Name, () => BaseCenter<T>.Instance.OnEnter(),
            pause => BaseCenter<T>.Instance.OnApplicationPause(pause), focus => BaseCenter<T>.Instance.OnApplicationFocus(focus), () => BaseCenter<T>.Instance.OnApplicationQuit());
    }

    /// <summary>In the order in which they hear of everything.</summary>
    static readonly Center[] centers = [Center.Of<AccountCenter>(), Center.Of<ADCenter>(), Center.Of<AnalysisCenter>(), Center.Of<PushCenter>(), Center.Of<ShareCenter>()];

    /// <summary>Also a folder of the app's data.</summary>
    public static string GameName = "INIT";
    public static int GameFrameRate = 60;
    public static int designWidth = 1080;
    public static int designHeight = 1920;

    /// <summary>Starts the framework. An app calls it before it uses anything else here.</summary>
    /// <param name="frameRate">Like the size only noted.</param>
    /// <param name="initCall">Called when all but the service centres is there.</param>
    /// <param name="checkQuality">Has no effect.</param>
    public void Init(string gameName, int frameRate, int designWidth, int designHeight, Action initCall, bool checkQuality)
    {
        (GameName, GameFrameRate, GameManager.designWidth, GameManager.designHeight) = (gameName, frameRate, designWidth, designHeight);
        Log.Info(GameName + "Framework version is " + FrameworkConst.FrameworkVersion);
        // Server certificates pass the platform's own checks without being asked to.
        Application.keepScreenOn = true;
        ResourceLoad.EnableAssetBundle = false;
        // The framework says a lot; what goes wrong must still be heard, also from the client around the app.
        Log.filter = LogType.Error;
        AssetBundleInfo.TestUse.Clear();
        ResourceLoad.InitResourceLoad();

        _ = (Runloop.Instance, LoomManager.Instance, LuaManager.Instance, DebugManager.Instance);
        UrlManager.Instance.OnInitUrl();
        initCall?.Invoke();
        foreach (Center center in centers)
        {
            center.OnEnter();
            Log.Info(center.name + ".Instance.OnEnter();");
        }
    }

    /// <summary>For apps with a script runtime.</summary>
    public void InitLuaCall() { }

    public void OnGameQualityChanged() { }
    public void OnLowMemory() { }

    /// <summary>For an authoring project, whose files change then.</summary>
    public void OnCompilationStarted(object context)
    {
        Log.Info("OnCompilationStarted");
        SQLite.CloseAll();
    }

    public override void Start() => Application.lowMemory += OnLowMemory;
    public override void LateUpdate() => DataPool.CheckSerialize();

    public override void OnApplicationPause(bool paused)
    {
        Log.Info("OnApplicationPause");
        if (paused) SQLite.PauseAll();
        else SQLite.ResumAll();
        foreach (Center center in centers) center.OnApplicationPause(paused);
        EventManager.Instance.Broadcast(EventConst.APPLICATION_PAUSE, paused);
    }

    public override void OnApplicationFocus(bool focused)
    {
        Log.Info("OnApplicationFocus");
        foreach (Center center in centers) center.OnApplicationFocus(focused);
    }

    public override void OnApplicationQuit()
    {
        foreach (Center center in centers) center.OnApplicationQuit();
        SQLite.CloseAll();
        Log.Info("OnApplicationQuit");
    }

    public override void OnDestroy()
    {
        Application.lowMemory -= OnLowMemory;
        SQLite.CloseAll();
        // The tables' databases are closed now, and the next opening may find others.
        StaticPool.GetInstance().destory();
        Log.Info("~GameManager was destroyed");
    }
}
