/*
 * Works as a stack of limited depth: a get takes from the front, a release puts in front and drops
 * from the back what exceeds the limit. The same element given back twice would stand here twice,
 * so callers have to prevent that.
 */
namespace GenericObjectPool;

/// <summary>Idle elements, the one given back last first.</summary>
public class CorePool<T> where T : class, new()
{
    readonly LinkedList<T> pool = new();
    int maxCachedCount = 20;

    /// <summary>Holds from the next release on.</summary>
    public int MaxCachedCount { set => maxCachedCount = value; }
    public int Count => pool.Count;

    public T GetElement(Func<T> createElement)
    {
        while (pool.First is { } first)
        {
            pool.RemoveFirst();
            if (first.Value is not null) return first.Value;
            Log.Error("GetElement Null element");
        }
        return createElement is null ? new T() : createElement();
    }

    public void ReleaseElement(T element, Action<T> destroyElement)
    {
        pool.AddFirst(element);
        // With a limit of 0 the element just given back is itself destroyed.
        while (pool.Count > maxCachedCount)
        {
            T oldest = pool.Last.Value;
            pool.RemoveLast();
            destroyElement?.Invoke(oldest);
        }
    }

    public void Clear(Action<T> destroyElement)
    {
        // Without a callback the elements are simply let go.
        while (destroyElement is not null && pool.First is { } first)
        {
            pool.RemoveFirst();
            destroyElement(first.Value);
        }
        pool.Clear();
    }
}
