using System.Collections;

namespace Ostrel.Base;

/// <summary>Where bundles and the client's own files lie, and one pass of bringing the bundle manager into service.</summary>
[ScriptSlots]
public partial class BaseLoader : Component
{
    public const string kAssetBundlesPath = "/AssetBundles/";

    public float loadTimeThreshold = 0.01f;

    /// <summary>Logs each bundle that is loaded, in the editor.</summary>
    public bool bPrintAB;

    public override void Start() => StartTask(Initialize());

    public IEnumerator Initialize()
    {
        Persist(gameObject);
        string platform = GetPlatformFolderForAssetBundles();
        AssetBundleManager.BaseDownloadingURL = GetBasePersistentUrl();
        AssetBundleManager.BaseInternalPath = GetStreamingAssetsPath();
        AssetBundleManager.loadTimeThreshold = loadTimeThreshold;
        yield return AssetBundleManager.Initialize(platform);
    }

    public IEnumerator LoadLevel(string bundle, string levelName, bool isAdditive)
    {
        if (AssetBundleManager.LoadLevelAsync(bundle, levelName, isAdditive) is { } operation) yield return StartTask(operation);
    }

    public static string GetPlatformFolderForAssetBundles() => GetPlatformFolderForAssetBundles(Application.platform);

    // Kept: the content of every other system, Linux too, stands under the phone's name.
    public static string GetPlatformFolderForAssetBundles(Platform platform) => platform switch
    {
        Platform.MacOS => "OSX",
        Platform.Windows => "Windows",
        Platform.IOS => "iOS",
        _ => "Android",
    };

    public static string GetPersistentRelativeUrl() =>
        "file://" + (Application.platform == Platform.Windows ? Folders.data + "/PersistentAssets" : Folders.persistent);

    public static string GetBasePersistentUrl() => GetPersistentRelativeUrl() + kAssetBundlesPath + GetPlatformFolderForAssetBundles() + "/";
    public static string GetStreamingAssetsPath() => Folders.package + kAssetBundlesPath + GetPlatformFolderForAssetBundles() + "/";
    public static string GetStreamAssetRelativePath() => Folders.package;
}
