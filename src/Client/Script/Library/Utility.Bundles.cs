/*
 * Opens bundles from the download folder or the package and hands out their assets, at once or as
 * a task. GetAssetPath picks the place, and IsPackaged then decides between LoadStreamingAssets
 * and a plain open. Both ways end with the bundle going to the caller along with the asset.
 */
using System.Collections;
using System.IO;
using AssetLoadCfg;
using Ostrel.Base;
using Ostrel.Common;

namespace Ostrel.Script;

// Loads bundles past the bundle manager. Who asks for one unloads it.
public partial class Utility
{
    /// <summary>Opens a packaged bundle, however the package stores it: under another path, at an offset, with bytes turned over.</summary>
    public static void LoadStreamingAssets(string assetBundlePath, out Bundle assetBundle, string assetBundleName)
    {
        // Set first, so that the caller gets null when both ways below fail.
        assetBundle = null;
        AssetBundleManager.GetMixedRealABPath(assetBundlePath, out string path);
        try
        {
            // Both settings must be at least 1 for the way by offset. Otherwise, or after an
            // exception, the whole file is read into memory instead.
            int offset = LoadChannelCfg.TryGetResKeyInt("abBaseOffset"), nameMod = LoadChannelCfg.TryGetResKeyInt("abNameMod");
            if (offset >= 1 && nameMod >= 1)
            {
                assetBundle = Bundle.Open(path, offset: AssetBundleManager.GetABOffset(offset, nameMod, assetBundleName));
                return;
            }
        }
        catch (Exception e) { Log.Error(string.Format("LoadStreamingAssets bundle at path[{0}] error! {1}", path, e)); }

        // Stays null when reading fails. The next block then throws on content.Length, so one
        // failed read logs two errors and leaves the bundle null.
        byte[] content = null;
        try { content = ReadPackaged(path); }
        catch (Exception e) { Log.Error(string.Format("LoadStreamingAssets bundle at path[{0}] error! {1}", path, e.Message)); }
        try
        {
            // Works on the array in place, so it has to run before the bundle is opened from the
            // same bytes.
            ResKey.CalContent(content, content.Length, LoadChannelCfg.TryGetResKeyInt("worker"));
            assetBundle = Bundle.Open(content);
        }
        catch (Exception e) { Log.Error(string.Format("LoadStreamingAssets2 bundle at path[{0}] error! {1}", path, e.Message)); }
    }

    /// <summary>
    /// Cuts the package folder and the separator behind it, so that folder plus "/ui/a" becomes
    /// "ui/a". ABPathKey may know another name for it; without an instance or an entry the plain
    /// name is used.
    /// </summary>
    static byte[] ReadPackaged(string path)
    {
        if (!path.StartsWith(Folders.package, StringComparison.Ordinal)) return File.ReadAllBytes(path);
        string name = path[(Folders.package.Length + 1)..];
        return PackageFiles.Read(ABPathKey.Instance == null ? name : ABPathKey.Instance.Get(name) ?? name);
    }

    /// <summary>The downloaded copy if there is one, else the place in the package.</summary>
    static string GetAssetPath(string assetBundleName)
    {
        if (!AssetBundleManager.hashCaching) AssetBundleManager.InitHashCachingCheck();
        string path = BgDownloadFileMgr.GetCurNewCachingDataPath(assetBundleName);
        if (!FileIsExist(path)) return BaseLoader.GetStreamingAssetsPath() + assetBundleName;
        return path.Contains("file:///", StringComparison.Ordinal) ? path : "file:///" + path;
    }

    static bool IsPackaged(string path) => path.Contains(BaseLoader.GetStreamingAssetsPath(), StringComparison.Ordinal);

    /// <summary>
    /// The bundle stays open after the asset is taken, and the caller has to unload it. When it
    /// cannot be opened, the asset is null but assetPath is still set.
    /// </summary>
    public static EngineObject LoadAssetFile(string assetBundleName, string assetName, Type type, out string assetPath, out Bundle assetBundle)
    {
        assetPath = GetAssetPath(assetBundleName);
        if (IsPackaged(assetPath)) LoadStreamingAssets(assetPath, out assetBundle, assetBundleName);
        else assetBundle = Bundle.Open(assetPath);
        if (assetBundle != null) return assetBundle.Load(assetName, type);
        Log.Error("Load File failed:" + assetPath);
        return null;
    }

    /// <summary>A task for the frame loop. The callback always comes: with asset, path and bundle, or with the path alone.</summary>
    public static IEnumerator LoadAssetFileAsync(string assetBundleName, string assetName, ScriptFunction callback) =>
        LoadAssetFileAsync(assetBundleName, assetName, callback is null ? null : (asset, path, bundle) => callback.Run(asset, path, bundle));

    public static IEnumerator LoadAssetFileAsync(string assetBundleName, string assetName, Action<EngineObject, string, Bundle> callback) =>
        Load(assetBundleName, bundle => bundle.Load(assetName), callback);

    /// <param name="assetType">Kept unused: all assets come.</param>
    public static IEnumerator LoadAllAssetAsync(string assetBundleName, ScriptFunction callback, Type assetType) =>
        Load(assetBundleName, bundle => bundle.LoadAll(), callback is null ? null : (assets, path, bundle) => callback.Run(assets, path, bundle));

    /// <summary>
    /// Nothing runs before the first advance. A packaged bundle is opened and reported within that
    /// step; for others the request is yielded once and its bundle taken at the next advance. pick
    /// runs only on a bundle that was opened.
    /// </summary>
    static IEnumerator Load<T>(string name, Func<Bundle, T> pick, Action<T, string, Bundle> callback) where T : class
    {
        string path = GetAssetPath(name);
        Bundle bundle;
        if (IsPackaged(path)) LoadStreamingAssets(path, out bundle, name);
        else
        {
            BundleRequest request = Bundle.OpenLater(path);
            yield return request;
            bundle = request.bundle;
        }
        callback?.Invoke(bundle == null ? null : pick(bundle), path, bundle);
    }
}
