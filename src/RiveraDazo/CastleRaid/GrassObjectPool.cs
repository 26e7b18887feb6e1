namespace CastleRaid;

/// <summary>
/// Lends copies of templates by name: tufts along the edge of the grass, and the blots that the dead leave. Idle ones lie far
/// outside the level. The pool outlives levels and ends with the game.
/// </summary>
public class GrassObjectPool : Component
{
    static readonly Vector3 parking = new(9999999, 9999999, 9999999);
    static GrassObjectPool _me;

    /// <summary>How many copies are made at a time.</summary>
    public int InitSpawnCount = 50;

    readonly Dictionary<string, GameObject> _prefabDic = new();

    /// <summary>The oldest first.</summary>
    readonly Dictionary<string, List<GameObject>> _poolDic = new();

    public static GrassObjectPool Me
    {
        get
        {
            if (_me != null) return _me;
            var holder = new GameObject(nameof(GrassObjectPool));
            Persist(holder);
            return _me = holder.AddComponent<GrassObjectPool>();
        }
    }

    internal static void End()
    {
        if (_me != null) DestroyNow(_me.gameObject);
        _me = null;
    }

    /// <param name="spawnCount">Below 1 it is <see cref="InitSpawnCount"/>.</param>
    public void InitPrefabPool(GameObject template, int spawnCount = 0)
    {
        if (template == null) return;
        if (spawnCount < 1) spawnCount = InitSpawnCount;
        // The first one stays, but not beyond its own end.
        if (!_prefabDic.TryGetValue(template.name, out GameObject known) || known == null) _prefabDic[template.name] = template;
        List<GameObject> idle = IdleOf(template.name);
        if (idle.Count < spawnCount) Fill(idle, template.name, spawnCount);
    }

    /// <returns>Null when nobody knows the name. The caller switches it on and places it.</returns>
    public GameObject GetObj(string name)
    {
        if (!_poolDic.ContainsKey(name) || IdleOf(name) is not { Count: > 0 } idle) return InstantiateGo(name);
        GameObject lent = idle[0];
        idle.RemoveAt(0);
        if (lent.TryGetComponent(out GrassRecycleObj recycled)) recycled.PreRecycle();
        return lent;
    }

    public GameObject InstantiateGo(string name)
    {
        if (!_prefabDic.TryGetValue(name, out GameObject template))
        {
            Log.Error("prefab not cache: " + name);
            return null;
        }
        if (template == null)
        {
            Log.Error("resources not exist: " + name);
            return null;
        }
        List<GameObject> idle = IdleOf(name);
        int first = idle.Count;
        Fill(idle, name, InitSpawnCount + 1);
        for (int i = first; i < idle.Count; i++) idle[i].SetActive(false);
        GameObject lent = idle[^1];
        idle.RemoveAt(idle.Count - 1);
        return lent;
    }

    public void SetObj(string name, GameObject obj)
    {
        List<GameObject> idle = IdleOf(name);
        // One that was never lent comes back too, when its time is over: listed twice, it would be lent to two at once.
        if (!idle.Contains(obj)) idle.Add(obj);
        Park(obj);
    }

    public void RecycleGO(GameObject obj, string name) => Destroy(obj);

    /// <summary>Without those that ended with their level.</summary>
    List<GameObject> IdleOf(string name)
    {
        if (!_poolDic.TryGetValue(name, out List<GameObject> idle)) return _poolDic[name] = new();
        idle.RemoveAll(obj => obj == null);
        return idle;
    }

    void Fill(List<GameObject> idle, string name, int count)
    {
        for (int i = 0; i < count; i++)
        {
            GameObject made = Copy(_prefabDic[name], transform);
            if (made.TryGetComponent(out GrassRecycleObj recycled)) recycled.Name = name;
            Park(made);
            idle.Add(made);
        }
    }

    void Park(GameObject obj)
    {
        obj.transform.SetParent(transform);
        obj.transform.position = parking;
    }
}
