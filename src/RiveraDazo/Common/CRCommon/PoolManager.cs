using System.Threading.Tasks;

namespace CRCommon;

/// <summary>Pools of scene objects by name, for scripts.</summary>
public class PoolManager : BaseManager<PoolManager>
{
    public Dictionary<string, PoolData> poolDic = new();

    /// <summary>Holds all pools.</summary>
    GameObject poolobj;

    /// <summary>One that waits, or else a new copy of the model.</summary>
    public GameObject GetPool(string name, GameObject model)
    {
        GameObject waiting = poolDic.TryGetValue(name, out PoolData pool) ? pool.GetObj() : null;
        return waiting != null ? waiting : Copy(model, Vector3.zero, Rotation.identity);
    }

    /// <param name="name">The pool's.</param>
    /// <param name="obj">What goes in.</param>
    /// <param name="prant">Where the holder of all pools goes when it is made.</param>
    public void PushPool(string name, GameObject obj, GameObject prant = null)
    {
        if (poolobj == null) poolobj = GameObject.Find("Pool");
        if (poolobj == null)
        {
            poolobj = new GameObject("Pool");
            if (prant != null) poolobj.transform.SetParent(prant.transform);
        }
        // The manager outlives a game, whose end takes the holders with it.
        if (poolDic.TryGetValue(name, out PoolData pool) && pool.fatherobj != null) pool.PushObj(obj);
        else poolDic[name] = new PoolData(obj, poolobj);
    }

    /// <summary>Fills a pool by and by, a copy each few milliseconds.</summary>
    public async Task InitGameObject(string name, GameObject model, int count, int speed)
    {
        for (int i = 0; i < count; i++)
        {
            PushPool(name, Copy(model, Vector3.zero, Rotation.identity));
            await Task.Delay(speed);
        }
    }

    public void DefaultPool(string name, GameObject model, int count, int speed) => _ = InitGameObject(name, model, count, speed);

    /// <summary>Kept: true when there is one.</summary>
    public bool PoolisNUll(string name) => poolDic?.ContainsKey(name) == true;

    public void CleanObjPool(string name) { if (poolDic.Remove(name, out PoolData pool)) pool.Clean(); }

    public void CleanPool()
    {
        if (poolDic.Count == 0) return;
        foreach (string name in poolDic.Keys.ToArray()) CleanObjPool(name);
        Destroy(poolobj);
        poolobj = null;
    }
}
