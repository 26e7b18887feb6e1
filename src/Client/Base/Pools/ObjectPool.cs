/*
 * Loads one asset as a template and lends out copies of it. The constructor starts the load,
 * Loaded stores the answer, and from then on Get pops an idle copy or makes a new one, while
 * Release stacks it again. Get does not count: Touch raises countActive and Release lowers it, so
 * the two must balance for Clear(false) and AutoClear to see that nothing is out. Clear or
 * ClearCorrupted ends the pool in LoadState.STOP, after which Get logs an error and returns null.
 */
namespace Ostrel.Base;

/// <summary>The copies of one asset, whose template it loads when it is made.</summary>
public class ObjectPool
{
    readonly Stack<EngineObject> m_Stack = new();
    readonly Action<EngineObject> m_ActionOnGet, m_ActionOnRelease;
    readonly Action<EngineObject, ObjectPool> m_ActionOnAdd, m_ActionOnRemove;
    readonly string m_AssetBundleName, m_AssetName;
    /// <summary>
    /// True only if autoRelease was asked for and the bundle name contains "art/" in that exact
    /// case; AutoClear does nothing for other pools.
    /// </summary>
    readonly bool markAutoClear;
    EngineObject prefab;
    LoadState m_LoadState;

    /// <summary>Whether it still holds the reference on the bundle that its load took.</summary>
    bool is_on_ab_state;

    /// <summary>Gets that no release has answered yet.</summary>
    public int countActive { get; private set; }
    public string AssetBundleName => m_AssetBundleName;
    public string AssetName => m_AssetName;

    public ObjectPool(string assetBundleName, string assetName, Action<EngineObject> actionOnGet, Action<EngineObject> actionOnRelease, Action<EngineObject, ObjectPool> actionOnAdd, Action<EngineObject, ObjectPool> actionOnRemove, bool autoRelease)
    {
        (m_AssetBundleName, m_AssetName) = (assetBundleName, assetName);
        (m_ActionOnGet, m_ActionOnRelease, m_ActionOnAdd, m_ActionOnRemove) = (actionOnGet, actionOnRelease, actionOnAdd, actionOnRemove);
        if (!string.IsNullOrEmpty(assetBundleName) && autoRelease)
        {
            markAutoClear = assetBundleName.Contains("art/", StringComparison.Ordinal);
            Log.Error("markAutoClear-autoRelease:" + assetBundleName);
        }
        // State and flag are set before the load starts, because Loaded drops an answer that finds
        // other values, even one that comes within the call.
        m_LoadState = LoadState.LOADING;
        is_on_ab_state = true;
        AssetLoader.LoadAssetAsync(assetBundleName, assetName, Loaded);
    }

    void Loaded(object found)
    {
        // An answer that arrives after the pool has ended, or a second one, must not bring a
        // template back.
        if (!is_on_ab_state || m_LoadState != LoadState.LOADING) return;
        // The answer is all assets when somebody asked for those first.
        prefab = found is EngineObject[] all ? all.FirstOrDefault() : found as EngineObject;
        m_LoadState = prefab == null ? LoadState.LOADFAILED : LoadState.LOADED;
    }

    public string GetBundleName() => m_AssetBundleName;
    public LoadState GetLoadState() => m_LoadState;
    public void Touch() => countActive++;

    /// <summary>The template was destroyed under it.</summary>
    public bool IsCorrupted() => m_LoadState == LoadState.LOADED && prefab == null;

    public EngineObject Get(out bool bCached)
    {
        bCached = false;
        // The template is also null while the load runs, after it failed and after the pool ended;
        // the logged state tells which.
        if (prefab == null)
        {
            GameObjectPool.PrintError(string.Format("ObjectPool Get null prefab-{0}, load state: {1}", m_AssetBundleName, m_LoadState));
            return null;
        }
        EngineObject element = null;
        // Copies that were destroyed elsewhere are passed over.
        while (element == null && m_Stack.Count > 0) element = m_Stack.Pop();
        bCached = element != null;
        if (!bCached) element = Copy(prefab);
        if (element == null)
        {
            Log.Error("Prefab " + prefab.name + " can not cast to type:" + nameof(EngineObject));
            return null;
        }
        m_ActionOnAdd?.Invoke(element, this);
        m_ActionOnGet?.Invoke(element);
        return element;
    }

    /// <summary>
    /// Without a template the callback gets null and false. If the callback itself throws, it is
    /// called a second time, with null.
    /// </summary>
    public void Process(Action<EngineObject, bool> callback)
    {
        try
        {
            EngineObject element = Get(out bool isCached);
            callback?.Invoke(element, isCached);
        }
        catch (Exception e)
        {
            Log.Error("Process error:" + (prefab == null ? "" : prefab.ToString()) + " ," + m_AssetBundleName + ", " + e);
            // Many fail at that as well, and the frame's other gets come after it.
            Guard.Run(() => callback?.Invoke(null, false));
        }
    }

    public void Release(EngineObject element)
    {
        // A duplicate leaves before countActive is lowered, so one copy is not counted down twice.
        // The search walks the whole stack.
        if (m_Stack.Contains(element))
        {
            // Stacked again, two holders would get the same copy later.
            GameObjectPool.PrintError("Internal error. Trying to destroy object that is already released to pool.");
            return;
        }
        countActive--;
        m_ActionOnRemove?.Invoke(element, this);
        m_ActionOnRelease?.Invoke(element);
        m_Stack.Push(element);
    }

    void DropIdle(Action<EngineObject> destroy)
    {
        while (m_Stack.Count > 0)
        {
            EngineObject element = m_Stack.Pop();
            // Runs for destroyed copies too, so that a table keyed by copies can drop them. Idle
            // copies had both actions at their release already, so the actions must bear being
            // repeated.
            m_ActionOnRemove?.Invoke(element, this);
            if (element == null) continue;
            m_ActionOnRelease?.Invoke(element);
            destroy(element);
        }
    }

    /// <summary>Destroys what is idle. True when the pool has ended, which copies that are out prevent unless told otherwise.</summary>
    public bool Clear(bool bDestroy)
    {
        // With 3 idle and 2 out, Clear(false) destroys the 3, keeps template and bundle and
        // returns false; Clear(true) ends the pool, and the 2 stay with their holders.
        DropIdle(Destroy);
        if (countActive != 0 && !bDestroy) return false;
        prefab = null;
        if (is_on_ab_state) AssetLoader.UnloadAssetBundle(m_AssetBundleName, false);
        else GameObjectPool.PrintError(string.Format("Clear_double-{0} : {1}", m_AssetBundleName, m_LoadState));
        is_on_ab_state = false;
        m_LoadState = LoadState.STOP;
        return true;
    }

    /// <summary>
    /// Idle copies go by DestroyNow here. Without bDestory the pool then stays corrupted and the
    /// answer is false; with it the pool ends whatever countActive says, and no bundle is unloaded.
    /// </summary>
    public bool ClearCorrupted(bool bDestory)
    {
        if (!IsCorrupted())
        {
            Log.Error("缓存池未损坏，用 Clear 方法替代 ClearCorrupted");
            return false;
        }
        DropIdle(DestroyNow);
        if (!bDestory) return false;
        prefab = null;
        is_on_ab_state = false;
        m_LoadState = LoadState.STOP;
        return true;
    }

    public void AutoClear() { if (markAutoClear && countActive == 0) Clear(false); }
    public void LogDebug() => Log.Warning("Leak:" + m_AssetBundleName + ":" + m_Stack.Count + " " + countActive);
}
