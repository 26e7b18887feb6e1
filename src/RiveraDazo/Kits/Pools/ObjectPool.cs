namespace RiveraDazo.Kits;

/// <summary>Lends objects, the longest idle first. It checks nothing: what is given back twice is lent twice.</summary>
public class ObjectPool<T>
{
    readonly Func<T> Func;
    readonly Queue<T> m_UnusedObjects = new();

    public ObjectPool(Func<T> func, int initPoolSize)
    {
        Func = func;
        Init(initPoolSize);
    }

    public int Count => m_UnusedObjects.Count;

    protected virtual void Init(int initPoolSize)
    {
        for (int i = 0; i < initPoolSize; i++) m_UnusedObjects.Enqueue(Func());
    }

    public virtual T Alloc() => m_UnusedObjects.TryDequeue(out T idle) ? idle : Func();

    public virtual void Recycle(T t)
    {
        if (t is not null) m_UnusedObjects.Enqueue(t);
    }
}
