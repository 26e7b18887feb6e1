using GoodMiner;

namespace Quenmoor;

/// <summary>Lends copies of one template, and keeps some that came back.</summary>
public class EngineObjectPool(GameObject pref, Transform prefParent, bool instantiateInWorldSpace, int maxCacheSize) : IEngineObjectPool
{
    readonly Stack<GameObject> _pool = new();

    public EngineObjectPool(GameObject pref, int maxCacheSize) : this(pref, null, false, maxCacheSize) { }

    public GameObject Acquire() => Acquire(prefParent, instantiateInWorldSpace);

    /// <summary>The arguments are for new copies; one that came back keeps its parent.</summary>
    public GameObject Acquire(Transform parent, bool instantiateInWorldSpace)
    {
        // Some may have been destroyed with their parent meanwhile.
        while (_pool.TryPop(out GameObject instance))
        {
            if (instance == null) continue;
            instance.SetActive(true);
            return instance;
        }
        return Copy(pref, parent, instantiateInWorldSpace);
    }

    public void Release(GameObject instance)
    {
        if (_pool.Count >= maxCacheSize)
        {
            Destroy(instance);
            return;
        }
        instance.SetActive(false);
        _pool.Push(instance);
    }

    public void Clear()
    {
        foreach (GameObject instance in _pool)
            if (instance != null) Destroy(instance);
        _pool.Clear();
    }
}
