using Ostrel.Base;

namespace Ostrel.UI;

/// <summary>Puts copies of the templates of some bundles below its object, until it is told to unload them.</summary>
[ScriptSlots]
public class DynamicGameObjectLoader : Component
{
    public List<string> abnames = new();
    [NotStored] public Dictionary<string, GameObject> gos = new();

    /// <summary>Told of each new copy.</summary>
    public Action<DynamicGameObjectLoader, GameObject> loadCallback;
    [NotStored] public bool isInit;

    /// <summary>Whether copies take the layer of this object.</summary>
    public bool flowParentLayer;

    public void SetCallback(Action<DynamicGameObjectLoader, GameObject> callback) => loadCallback = callback;

    public void Load()
    {
        if (isInit) return;
        isInit = true;
        LoadAssets();
    }

    public void LoadAssets()
    {
        foreach (string name in abnames) LoadAbAsset(name, OnAbGoLoaded);
    }

    public void LoadAbAsset(string abname, Action<string, GameObject> callback) => AssetLoader.LoadAssetAsync(abname, null, asset =>
    {
        if (asset is GameObject template && isInit)
        {
            if (callback is not null && this != null) callback(abname, template);
            else AssetLoader.UnloadAssetBundle(abname, false);
            return;
        }
        AssetLoader.UnloadAssetBundle(abname, false);
        Log.Error("异步ab资源卸载！res=" + abname);
    });

    public void OnAbGoLoaded(string abname, GameObject template)
    {
        if (this == null) return;
        if (gos.ContainsKey(abname))
        {
            // Named twice, or asked for again before the first one came.
            AssetLoader.UnloadAssetBundle(abname, false);
            return;
        }
        GameObject made = Copy(template, transform);
        made.transform.localScale = Vector3.one;
        made.transform.localPosition = Vector3.zero;
        gos.Add(abname, made);
        if (flowParentLayer) SetLayer(made, gameObject.layer);
        loadCallback?.Invoke(this, made);
    }

    /// <summary>For an object and all below it.</summary>
    public static void SetLayer(GameObject go, int layer)
    {
        go.layer = layer;
        foreach (Transform child in go.transform) SetLayer(child.gameObject, layer);
    }

    public void Unload()
    {
        isInit = false;
        loadCallback = null;
        UnloadAbAndClearGos();
    }

    public void UnloadAbAndClearGos()
    {
        KeyValuePair<string, GameObject>[] all = [.. gos];
        // First: what ends here may ask for the unloading too.
        gos.Clear();
        foreach ((string abname, GameObject made) in all)
        {
            if (made != null) DestroyNow(made);
            AssetLoader.UnloadAssetBundle(abname, false);
        }
    }
}
