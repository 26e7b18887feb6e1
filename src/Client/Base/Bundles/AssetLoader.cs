using System.Collections;
using System.Globalization;

namespace Ostrel.Base;

/// <summary>Brings the bundle manager into service, and is the door through which all others load.</summary>
[ScriptSlots]
public class AssetLoader : BaseLoader
{
    public delegate void TrackEventHandler(string name, string json);

    internal static AssetLoader ms_Instance;
    static bool isReady;

    /// <summary>Told of each bundle that is asked for.</summary>
    public static Action<string> assetLoaderAction;
    public static TrackEventHandler trackEvent;
    [Stored] LoadingPriority m_BackgroundLoadingPriority = LoadingPriority.Normal;

    /// <summary>The manifest is loaded: from now on bundles can be asked for.</summary>
    public static bool IsReady => isReady;
    public static bool PrintAB => ms_Instance != null && ms_Instance.bPrintAB;

    public override void Awake()
    {
        isReady = false;
        ms_Instance = this;
        Application.loadingPriority = m_BackgroundLoadingPriority;
    }

    public override void Start() => StartTask(Begin());

    IEnumerator Begin()
    {
        float start = Clock.time, passes = 0;
        while (!isReady)
        {
            yield return Initialize();
            passes++;
            isReady = AssetBundleManager.m_AssetBundleManifest != null;
            if (isReady) break;
            AssetBundleManager.NEXT_DNS();
            yield return Wait.Seconds(1);
        }
        trackEvent?.Invoke("abm_initialize_end", string.Format(CultureInfo.InvariantCulture, "{{\"since_start_time\":{0},\"consume\":{1},\"loop_times\":{2}}}", Clock.time, Clock.time - start, passes));
        Log.Warning("cost time,manifest加载完成" + Clock.realtimeSinceStartup.ToString(CultureInfo.InvariantCulture));
    }

    public override void OnDestroy()
    {
        ms_Instance = null;
        isReady = false;
    }

    // Who only listens must not keep bundles from those who ask.
    static void TellAsked(string bundle) => Guard.Each(assetLoaderAction, one => one(bundle));

    /// <summary>Asks for a bundle's main asset; the name of the asset does not count.</summary>
    public static void LoadAssetAsync(string bundle, string assetName, Action<object> callback)
    {
        TellAsked(bundle);
        AssetBundleManager.LoadAssetAsync(bundle, assetName, typeof(EngineObject), callback);
    }

    public static void LoadAssetBundleLoadAllAssetsAsync(string bundle, Action<object> callback)
    {
        TellAsked(bundle);
        AssetBundleManager.LoadAssetBundleLoadAllAssetsAsync(bundle, callback);
    }

    public static void UnloadAssetBundle(string bundle, bool unloadAllLoadedObjects) => AssetBundleManager.UnloadAssetBundle(bundle, unloadAllLoadedObjects);

    public static void LoadLevelAsync(string bundle, string levelName, bool isAdditive, Action completeCallback)
    {
        TellAsked(bundle);
        ms_Instance.StartTask(LoadLevelProxy(bundle, levelName, isAdditive, completeCallback));
    }

    public static IEnumerator LoadLevelProxy(string bundle, string levelName, bool isAdditive, Action completeCallback)
    {
        yield return ms_Instance.LoadLevel(bundle, levelName, isAdditive);
        completeCallback?.Invoke();
    }
}
