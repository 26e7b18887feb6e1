namespace vuskDaroRavuve.Scripts.Framework.Tools.Pool;

/// <summary>Lends copies of templates by key. What waits here is switched off and hangs below this object.</summary>
public class GoPoolManager : SingleBhv<GoPoolManager>
{
    readonly Dictionary<string, GameObject> templetesDic = new();
    readonly Dictionary<string, Stack<GameObject>> poolsDic = new();

    /// <param name="isForce">Takes the place of a pool of the same key, whose waiting copies are destroyed.</param>
    public void CreatePool(string poolKey, GameObject goTemplete, bool isForce = false)
    {
        if (poolsDic.TryGetValue(poolKey, out Stack<GameObject> old) && templetesDic[poolKey] != null)
        {
            if (!isForce)
            {
                Log.Warning("池中已经存在 Key：" + poolKey + " ");
                return;
            }
            DestroyAll(old);
        }
        if (goTemplete == null) return;
        templetesDic[poolKey] = goTemplete;
        poolsDic[poolKey] = new();
    }

    public bool HasPool(string poolKey) => poolsDic.ContainsKey(poolKey);

    /// <summary>A copy without a parent, still switched off; null without a pool.</summary>
    public GameObject Pop(string poolKey)
    {
        if (!templetesDic.TryGetValue(poolKey, out GameObject templete))
        {
            Log.Error("无 key：" + poolKey + " 的池！");
            return null;
        }
        Stack<GameObject> pool = poolsDic[poolKey];
        while (pool.TryPop(out GameObject idle))
        {
            // Its user may have destroyed it.
            if (idle == null) continue;
            idle.transform.SetParent(null);
            return idle;
        }
        return Copy(templete);
    }

    /// <summary>A copy at its place, switched on.</summary>
    /// <param name="transPosRotScale">Whose place, turn and size it takes; null: the template's.</param>
    public GameObject Pop(string poolKey, Transform parent, Transform transPosRotScale)
    {
        GameObject go = Pop(poolKey);
        if (go == null) return null;
        SetNewGoProps(go, parent, transPosRotScale == null ? templetesDic[poolKey].transform : transPosRotScale);
        go.SetActive(true);
        return go;
    }

    public void Push(string poolKey, GameObject go)
    {
        if (go == null) return;
        if (!poolsDic.TryGetValue(poolKey, out Stack<GameObject> pool))
        {
            Log.Error("无 key：" + poolKey + " 的池！");
            return;
        }
        go.transform.SetParent(transform);
        pool.Push(go);
        go.SetActive(false);
    }

    public void SetNewGoProps(GameObject newGo, Transform parent, Transform transPosRotScale)
    {
        newGo.transform.SetParent(parent);
        newGo.transform.SetPose(transPosRotScale.position, transPosRotScale.rotation);
        newGo.transform.localScale = transPosRotScale.localScale;
    }

    public void DestoryAll()
    {
        foreach (Stack<GameObject> pool in poolsDic.Values) DestroyAll(pool);
        templetesDic.Clear();
        poolsDic.Clear();
    }

    static void DestroyAll(Stack<GameObject> pool)
    {
        foreach (GameObject idle in pool)
            if (idle != null) DestroyNow(idle);
    }
}
