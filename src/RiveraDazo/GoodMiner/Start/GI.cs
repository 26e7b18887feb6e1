/*
 * Gives static access to the managers and prepares configurations and prefabs on first use. The
 * properties hold nothing themselves: they pass on the current instance, so a result should not be
 * kept across openings. Those that go through CurScene need a scene attached to SceneController
 * beforehand.
 */
using Quenmoor;
using Log = Quenmoor.Log;

namespace GoodMiner;

/// <summary>Where the whole game finds its managers. Each is read anew, because every opening brings a new scene.</summary>
public static class GI
{
    public const string Version = "1.4.8 - 2021.06.07";

    /// <summary>
    /// Runs once, before the first property is read; reading the constant Version does not trigger
    /// it. An exception in here would make each later use of GI fail with a
    /// TypeInitializationException.
    /// </summary>
    static GI()
    {
        Log.Info("GI Init Start");
        _ = ConfigManager.Instance;
        Prefabs.Load();
        Log.Info("GI Init Completed");
    }

    /// <summary>
    /// Coroutines, events and commands are all served by the current scene, seen through three
    /// interfaces.
    /// </summary>
    public static ICoroutineManager CoroutineMgr => SceneController.Instance.CurScene;
    public static IEventOperation EventCtrl => SceneController.Instance.CurScene;
    public static ICommandOperation CmdCtrl => SceneController.Instance.CurScene;
    public static IAudioManager AudioMgr => AudioManager.Instance;

    /// <summary>Null outside the scene's life.</summary>
    public static ClownController ClownCtrl => ClownController.Instance;
    public static ISceneController SceneCtrl => SceneController.Instance;
    public static IUIManager UIMgr => UIManager.Instance;
    public static IAlertManager AlertMgr => AlertManager.Instance;
    public static IEngineObjectPoolManager PoolMgr => EngineObjectPoolManager.Instance;
    public static ITimerManager TimerMgr => TimerManager.Instance;
    public static IAssetsManager AssetMgr => AssetsManager.Instance;
    public static ISpriteManager SpriteMgr => SpriteManager.Instance;
    public static IGameSetting Settings => GameSetting.Instance;
    public static DataManager Data => DataManager.Instance;
    public static IEffectMannager Effect => EffectManager.Instance;
}
