/*
 * Supplies the shared AssetBundles code with this game's file access, timers, bundle records and
 * listeners. The class passes itself as the type argument, and ResourceLoad calls the inherited
 * loaders on it when bundles are in use.
 */
using vuskVuduzUzizo.Plugins.Merovin.YebCore.Extension;
using vuskVuduzUzizo.Plugins.Merovin.YebCore.ResourceManager;

namespace ZizedOzoziru.QoppCore;

/// <inheritdoc cref="AssetBundles{TCopy, TList}"/>
public abstract class QoppGameAssetBundleManager : AssetBundles<QoppGameAssetBundleManager, AssetTotalInfo>, IBundleCopy
{
    public static string FullPathForFilename(string path) => FileUtils.Instance.FullPathForFilename(path);
    public static byte[] GetDataFromFile(string path) => FileUtils.Instance.GetDataFromFile(path);
    /// <summary>
    /// The 0 means repeat without end, so the callback runs until RemoveTimer gets an equal
    /// delegate. While TimerUtils.RemoveLock is set, neither call reaches the timers.
    /// </summary>
    public static void AddTimer(float interval, Action<object> callback) => TimerUtils.Add(interval, 0, callback);
    public static void RemoveTimer(Action<object> callback) => TimerUtils.Remove(callback);
    public static vuskVuduzUzizo.Plugins.Merovin.YebCore.ResourceManager.AssetBundleInfo Make(string abName) => new AssetBundleInfo(abName);
    public static vuskVuduzUzizo.Plugins.Merovin.YebCore.ResourceManager.ABListener Listen(GameObject go) => go.AddCompIfNull<ABListener>();
}
