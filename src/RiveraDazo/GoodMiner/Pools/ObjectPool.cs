namespace Quenmoor;

/// <summary>Lends plain objects; what comes back to a full pool is disposed.</summary>
public class ObjectPool<T>(int maxCacheSize) : IObjectPool<T> where T : class, IDisposable, new()
{
    readonly Stack<T> _pool = new();

    public T Acquire() => _pool.TryPop(out T obj) ? obj : new T();

    public void Release(T obj)
    {
        if (_pool.Count < maxCacheSize) _pool.Push(obj);
        else obj.Dispose();
    }
}
