using vuskVuduzUzizo.Plugins.Merovin.YebCore.Utils;

namespace vuskVuduzUzizo.Plugins.Merovin.YebCore.Pool;

/// <summary>The idle copies of one template.</summary>
public class PrefabPool(string name)
{
    /// <summary>A pool that nobody asked for so many seconds is given up.</summary>
    const float IdleSeconds = 120;

    readonly string _prefabName = name;
    readonly float _firstGetTime = Clock.time;
    float _lastGetTime, _lastRecycleTime;
    int _getCount;

    /// <summary>The longest idle first.</summary>
    Queue<GameObject> _cacheQueue;

    /// <returns>An active copy, or null when none is idle.</returns>
    public GameObject Get()
    {
        _getCount++;
        _lastGetTime = Clock.time;
        while (_cacheQueue is not null && _cacheQueue.TryDequeue(out GameObject idle))
        {
            // It may have been destroyed while it waited.
            if (idle == null) continue;
            idle.SetActive(true);
            Tell(idle, item => item.OnSpawnFromPool());
            return idle;
        }
        return null;
    }

    public void Recycle(GameObject go)
    {
        if (go == null) return;
        _lastRecycleTime = Clock.time;
        go.SetActive(false);
        Tell(go, item => item.OnRecoverToPool());
        (_cacheQueue ??= new()).Enqueue(go);
    }

    static void Tell(GameObject go, Action<IPoolItem> call)
    {
        List<IPoolItem> items = ListPoolStatic<IPoolItem>.Get();
        go.GetComponentsInChildren(true, items);
        foreach (IPoolItem item in items) call(item);
        ListPoolStatic<IPoolItem>.Recycle(items);
    }

    public void Clear()
    {
        while (_cacheQueue is not null && _cacheQueue.TryDequeue(out GameObject idle)) Destroy(idle);
    }

    /// <summary>Whether copies lie idle, and have for long.</summary>
    public bool CheckIsRemove() =>
        _cacheQueue is { Count: > 0 } && _lastGetTime <= _lastRecycleTime && Clock.time - _lastRecycleTime > IdleSeconds;

    public override string ToString() => $"{_prefabName}: lent {_getCount} times since {_firstGetTime:0.0} s, {_cacheQueue?.Count ?? 0} idle";
}
