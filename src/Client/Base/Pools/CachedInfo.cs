/*
 * Follows the copies of one category between use and rest, with GameObjectPool as their source. A
 * get moves a fitting copy from unusedObj to usedObj or asks GameObjectPool for one; Release moves
 * it back, and the copies idle longest return to GameObjectPool when there are too many. Different
 * assets share the one list and its limit.
 */
namespace Ostrel.Base;

/// <summary>The copies of one category.</summary>
[ScriptSlots]
public class CachedInfo(int maxCachedCount)
{
    readonly Dictionary<EngineObject, GameObjectInfo> usedObj = new();

    /// <summary>The one given back last stands first.</summary>
    readonly LinkedList<GameObjectInfo> unusedObj = new();

    public void GetAsyncWithCache(string assetBundleName, string assetName, Action<EngineObject, bool> callback, bool autoRelease)
    {
        for (LinkedListNode<GameObjectInfo> node = unusedObj.Last, before; node is not null; node = before)
        {
            // Read before the removal below, which cuts the node's links and would end the search
            // early.
            before = node.Previous;
            GameObjectInfo idle = node.Value;
            if (idle.assetbundleName != assetBundleName || idle.assetName != assetName) continue;
            unusedObj.Remove(node);
            // Destroyed elsewhere.
            if (idle.gameObject == null) continue;
            usedObj[idle.gameObject] = idle;
            // Runs inside this call, whereas a miss is answered in a later pass; callers must cope
            // with both.
            callback?.Invoke(idle.gameObject, true);
            return;
        }
        GameObjectPool.GetAsync(assetBundleName, assetName, (found, wasUsed) =>
        {
            // After a failure nothing is recorded, but the callback still runs, with null.
            if (found != null)
                usedObj[found] = new GameObjectInfo { time = Clock.realtimeSinceStartup, assetbundleName = assetBundleName, assetName = assetName, gameObject = found, orgObjName = found.name };
            callback?.Invoke(found, wasUsed);
        }, autoRelease);
    }

    /// <returns>Whether this category had handed the copy out.</returns>
    public bool Release(EngineObject obj)
    {
        // A destroyed object equals null with == yet is still a key, so only a true null is kept
        // from Remove, which would throw.
        if (ReferenceEquals(obj, null) || !usedObj.Remove(obj, out GameObjectInfo info))
        {
            bool exists = obj != null;
            GameObjectPool.PrintError("CachedGameObjectPool释放异常," + (exists ? obj.name : "") + "未能找到在正在使用的对象，可能被多次释放" + (exists ? ",对象存在，直接调用GameObjectPool.Release(obj)" : ""));
            if (exists) GameObjectPool.Release(obj);
            return false;
        }
        // With a limit of 2, giving back A, B and C leaves C, B; A goes to GameObjectPool.
        unusedObj.AddFirst(info);
        while (unusedObj.Count > maxCachedCount) GiveBackOldest();
        return true;
    }

    void GiveBackOldest()
    {
        EngineObject oldest = unusedObj.Last.Value.gameObject;
        unusedObj.RemoveLast();
        GameObjectPool.Release(oldest);
    }

    public void ClearCache() { while (unusedObj.Count > 0) GiveBackOldest(); }
}
