using Ostrel.Base;

namespace Ostrel.Script;

/// <summary>Loads assets and scenes for scripts. Each callback comes once, in a later frame.</summary>
[ScriptSlots]
public static class IOSystem
{
    /// <summary>The callback gets nothing when the asset cannot be loaded.</summary>
    public static void LoadAssetAsync(string assetBundleName, string assetName, Action<object> callback) =>
        AssetLoader.LoadAssetAsync(assetBundleName, assetName, asset => callback?.Invoke(asset));

    public static void LoadLevelAsync(string assetBundleName, string levelName, bool isAdditive, Action callback) =>
        AssetLoader.LoadLevelAsync(assetBundleName, levelName, isAdditive, callback);

    /// <summary>The callback gets an array.</summary>
    public static void LoadAssetBundleAllObjects(string assetBundleName, Action<object> callback) =>
        AssetLoader.LoadAssetBundleLoadAllAssetsAsync(assetBundleName, assets => callback?.Invoke(assets));

    public static void UnloadAssetBundle(string assetBundleName, bool unloadAllLoadedObjects) =>
        AssetLoader.UnloadAssetBundle(assetBundleName, unloadAllLoadedObjects);
}
