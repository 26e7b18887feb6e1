namespace Ostrel.Base;

/// <summary>Where bundles and the client's own files lie.</summary>
public static class BaseLoader
{
    public const string kAssetBundlesPath = "/AssetBundles/";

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
}
