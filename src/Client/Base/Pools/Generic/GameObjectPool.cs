/*
 * Hands out copies of a template and takes them back, sorted by use. object2GameObjectInfo knows
 * the copies made here, idle marks those that wait, and cachedPool holds the waiting ones within a
 * limit for each use. GetElement restarts the effects of a copy; ReleaseElement clears them and
 * puts it under rootTransform. The template comes with each get, so callers must pass the same one
 * to the same pool.
 */
namespace GenericObjectPool;

/// <summary>The copies of one template, by use.</summary>
public class GameObjectPool<T>(Transform rootTransform)
{
    readonly BasePool<T, GameObjectInfo> cachedPool = new();
    readonly Dictionary<GameObject, GameObjectInfo> object2GameObjectInfo = new();
    /// <summary>
    /// CorePool does not notice duplicates; without this set a copy given back twice could go to
    /// two users.
    /// </summary>
    readonly HashSet<GameObjectInfo> idle = new();

    public void SetMaxCachedCount(T type, int maxCount) => cachedPool.SetMaxCachedCount(type, maxCount);

    /// <returns>Whether the copy is new. One that is not stays where it waited, and the caller places it.</returns>
    public bool GetElement(T type, GameObject original, Transform parent, bool instantiateInWorldSpace, out GameObject element)
    {
        bool isNew = false;
        // Runs only when no idle copy is left, which is how isNew tells a new copy from a reused
        // one.
        GameObjectInfo Make()
        {
            GameObject copy = Copy(original, parent, instantiateInWorldSpace);
            isNew = true;
            return object2GameObjectInfo[copy] = new GameObjectInfo
            {
                gameObject = copy, particleSystemSet = copy.GetComponentsInChildren<ParticleSystem>(), animtors = copy.GetComponentsInChildren<Animator>(), animations = copy.GetComponentsInChildren<ClipPlayer>(),
            };
        }
        GameObjectInfo info = cachedPool.GetElement(type, Make);
        // Copies that were destroyed elsewhere are passed over.
        while (info.gameObject == null)
        {
            // Drops the records of the destroyed copy. The loop ends at a living idle copy or at a
            // new one from Make.
            Forget(info);
            info = cachedPool.GetElement(type, Make);
        }
        idle.Remove(info);
        element = info.gameObject;
        info.SetActive(true);
        return isNew;
    }

    void Forget(GameObjectInfo info)
    {
        idle.Remove(info);
        object2GameObjectInfo.Remove(info.gameObject);
    }

    internal bool Made(GameObject element) => object2GameObjectInfo.ContainsKey(element);

    public void ReleaseElement(T type, GameObject element, Action<GameObjectInfo> destroyFunc)
    {
        // Copies that were not made here are left untouched, without a message.
        if (!object2GameObjectInfo.TryGetValue(element, out GameObjectInfo info)) return;
        if (!idle.Add(info))
        {
            Log.Error("'" + element.name + "' was given back already");
            return;
        }
        info.SetActive(false);
        element.transform.SetParent(rootTransform);
        cachedPool.ReleaseElement(type, info, evicted =>
        {
            // The evicted copy is the one idle longest, not as a rule the one just released. It is
            // destroyed first, so destroyFunc must not use its gameObject.
            DestroyGameObject(evicted);
            destroyFunc?.Invoke(evicted);
        });
    }

    public void SetActive(GameObject element, bool bActive) { if (object2GameObjectInfo.TryGetValue(element, out GameObjectInfo info)) info.SetActive(bActive); }

    void DestroyGameObject(GameObjectInfo info)
    {
        Forget(info);
        if (info.gameObject != null) DestroyNow(info.gameObject);
    }

    /// <summary>
    /// Reaches idle copies only; those in use stay known and can still be given back.
    /// </summary>
    public void Destroy() => cachedPool.Destroy(DestroyGameObject);
    public void ClearPool(T type) => cachedPool.Destroy(type, DestroyGameObject);

    /// <summary>Idle copies.</summary>
    public int TotalCount() => cachedPool.TotalCount();
}
