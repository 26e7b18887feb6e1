/*
 * Holds one asset that is either wired in directly or fetched by its bundle path, behind the
 * single Refer property. The init methods all go through Take, which obtains the asset, sets the
 * flags and then calls the handler. GetRefer reads the result and starts a load itself when
 * nothing is there yet. isLoaded links the two sides: the callback in Take sets it, and
 * InitReferAsync waits on it.
 */
using System.Collections;
using vusk.MiniGameBase;

namespace RiveraDazo.Kits.Vorrik.Refer;

/// <summary>An asset that a game needs, held itself or named by its path in the bundles.</summary>
[Serializable]
public class VorqReferObject
{
    public string name = "", assetBundleExtra = "", assetBundlePath = "", guid = "";

    /// <summary>It is only named, and comes through the host's loader.</summary>
    public bool notRealRefer;
    public EngineObject _realRefer;
    [NotStored] public EngineObject _guidRefer;
    [NotStored] public bool isLoaded;

    public EngineObject Refer
    {
        get => notRealRefer ? _guidRefer : _realRefer;
        set
        {
            if (notRealRefer) _guidRefer = value;
            else _realRefer = value;
        }
    }

    void Take(VorqLoadingRefer loadingRefer, Action<EngineObject> handler)
    {
        void Got(EngineObject found)
        {
            // The flags and the field are set before the handler runs, so a handler can already
            // read the asset through Refer.
            if (loadingRefer is not null) loadingRefer.loaded = true;
            isLoaded = true;
            if (notRealRefer) _guidRefer = found;
            handler?.Invoke(found);
        }
        // A held asset reaches the handler before Take returns; a named one only when the loader
        // answers.
        if (notRealRefer) LoadMgr.Instance.LoadAsset(assetBundlePath, Got);
        else Got(_realRefer);
    }

    public void InitRefer(Action<EngineObject> handler = null) => Take(null, handler);
    public void InitRefer(VorqLoadingRefer loadingRefer, Action<EngineObject> handler = null) => Take(loadingRefer, handler);

    /// <summary>Hands over a new copy of the template.</summary>
    public void InitReferAndGen(VorqLoadingRefer loadingRefer, Action<GameObject> handler = null) => Take(loadingRefer, found =>
    {
        GameObject copy = Copy((GameObject)found);
        handler?.Invoke(copy);
    });

    public IEnumerator InitReferAsync(Action<EngineObject> handler = null)
    {
        // Without this reset, a second call would end on the flag of the earlier load instead of
        // waiting for its own.
        if (notRealRefer) isLoaded = false;
        Take(null, handler);
        if (!notRealRefer) yield return null;
        while (!isLoaded) yield return null;
    }

    /// <summary>The asset as the wanted kind; of a template the component.</summary>
    public T GetRefer<T>() where T : EngineObject
    {
        // This helps the present call only if the loader answers at once; otherwise the call logs
        // and returns null, and a later one can find the asset.
        if (Refer == null) InitRefer();
        if (Refer == null)
        {
            Log.Error("not loaded : " + name);
            return null;
        }
        return Refer is GameObject template && typeof(T).IsSubclassOf(typeof(Component)) ? template.GetComponent(typeof(T)) as T : Refer as T;
    }

    /// <summary>
    /// Name, path and guid decide equality, and GetHashCode uses the same three, so changing one of
    /// them while the object is a dictionary key makes it unfindable.
    /// </summary>
    public override bool Equals(object other) => other is VorqReferObject o && o.name == name && o.assetBundlePath == assetBundlePath && o.guid == guid;

    static int Hash(string text) => string.IsNullOrEmpty(text) ? 0 : text.GetHashCode(StringComparison.Ordinal);
    public override int GetHashCode() => unchecked(Hash(name) + Hash(assetBundlePath) + Hash(guid));
}
