using System.Collections;
using Ostrel.Base;

/// <summary>Loads for scripts of mini-games, and unloads scenes.</summary>
[ScriptSlots]
public class MiniSceneManager : Component
{
    /// <param name="callback">Gets the asset, once.</param>
    public static void LoadAssetAsync(string bundleName, string assetName, ScriptFunction callback) =>
        AssetLoader.LoadAssetAsync(bundleName, assetName, asset =>
        {
            if (callback is null) return;
            callback.Run(asset);
            callback.Dispose();
        });

    /// <summary>Does nothing by itself: scripts fill its override slot.</summary>
    public static void LoadLevelAsync(string bundleName, string levelName, bool isAdditive, ScriptFunction callback) { }

    /// <param name="callback">Gets the scene's name when it is gone.</param>
    public static void UnLoadLevelAsync(string sceneName, ScriptFunction callback) => AssetLoader.ms_Instance.StartTask(Unload(sceneName, callback));

    static IEnumerator Unload(string sceneName, ScriptFunction callback)
    {
        yield return Scenes.Unload(sceneName);
        callback?.Run(sceneName);
    }
}
