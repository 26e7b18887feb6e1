namespace vuskVuduzUzizo.Plugins.Merovin.YebCore.Manager;

/// <summary>Observers from any thread, worked off on the main one. Those that ask for it are kept and used again.</summary>
public class ObserverQueue
{
    /// <summary>So many idle observers of a class are kept.</summary>
    public const int MaxRecycle = 64;

    readonly object m_lock = new();
    readonly Queue<RunloopObserver> m_queue = new();
    readonly Dictionary<Type, Queue<RunloopObserver>> m_recycleDict = new();

    public T Create<T>() where T : RunloopObserver, new()
    {
        T observer = (T)CreateObserverFromRecycle(typeof(T)) ?? new T();
        observer.recycle = true;
        return observer;
    }

    RunloopObserver CreateObserverFromRecycle(Type type)
    {
        lock (m_lock) return m_recycleDict.TryGetValue(type, out Queue<RunloopObserver> idle) && idle.TryDequeue(out RunloopObserver first) ? first : null;
    }

    public void AddObserver(RunloopObserver observer)
    {
        if (observer is null) return;
        lock (m_lock) m_queue.Enqueue(observer);
    }

    /// <summary>Until nothing waits, so what comes meanwhile still runs in this frame.</summary>
    public void Update()
    {
        while (Pop() is { } observer)
        {
            observer.Operate();
            if (observer.recycle) RecycleObserver(observer);
        }
    }

    RunloopObserver Pop()
    {
        lock (m_lock) return m_queue.TryDequeue(out RunloopObserver first) ? first : null;
    }

    void RecycleObserver(RunloopObserver observer)
    {
        lock (m_lock)
        {
            Type type = observer.GetType();
            if (!m_recycleDict.TryGetValue(type, out Queue<RunloopObserver> idle)) m_recycleDict[type] = idle = new();
            if (idle.Count >= MaxRecycle) return;
            observer.Reset();
            idle.Enqueue(observer);
        }
    }
}
