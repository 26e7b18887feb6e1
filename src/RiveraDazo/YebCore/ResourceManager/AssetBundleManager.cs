/*
 * Gives AssetBundles its file access through FileUtils.Instance; for an empty path from
 * FullPathForFilename, CreateAssetBundleInfo returns null and opens nothing.
 */
namespace vuskVuduzUzizo.Plugins.Merovin.YebCore.ResourceManager;

/// <inheritdoc cref="AssetBundles{TCopy, TList}"/>
public abstract class AssetBundleManager : AssetBundles<AssetBundleManager, AssetTotalInfo>, IBundleCopy
{
    public static string FullPathForFilename(string path) => FileUtils.Instance.FullPathForFilename(path);
    public static byte[] GetDataFromFile(string path) => FileUtils.Instance.GetDataFromFile(path);
}
