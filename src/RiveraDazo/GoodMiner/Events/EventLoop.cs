namespace Quenmoor;

/// <summary>Events by class: sent at once, or posted from any thread and taken by the scene in its next update.</summary>
public class EventLoop : IEventLoop
{
    /// <summary>From here on each post warns; the queue itself has no limit.</summary>
    const int Full = 100;

    readonly Queue<BaseEvent> queEvent = new();

    /// <summary>A class without handlers has no entry.</summary>
    internal readonly Dictionary<Type, Action<BaseEvent>> m_funArr = new();

    /// <summary>A handler that is added twice is called twice.</summary>
    public void AddEvent(Type type, Action<BaseEvent> handler) => m_funArr[type] = m_funArr.GetValueOrDefault(type) + handler;

    public void RemoveEvent(Type type, Action<BaseEvent> handler)
    {
        if (!m_funArr.TryGetValue(type, out Action<BaseEvent> handlers)) return;
        handlers -= handler;
        if (handlers is null) m_funArr.Remove(type);
        else m_funArr[type] = handlers;
    }

    public void PostEvent(BaseEvent evt)
    {
        lock (this)
        {
            queEvent.Enqueue(evt);
            if (queEvent.Count >= Full) Log.Warning("EventQue is Full");
        }
    }

    /// <returns>The oldest one, or null.</returns>
    public BaseEvent GetEvent()
    {
        lock (this) return queEvent.TryDequeue(out BaseEvent evt) ? evt : null;
    }

    /// <summary>Calls the handlers of exactly this class. Those that come or go meanwhile count from the next event on.</summary>
    public void SendEvent(BaseEvent evt)
    {
        if (!m_funArr.TryGetValue(evt.GetType(), out Action<BaseEvent> handlers)) return;
        try { handlers(evt); }
        catch (Exception e) when (e is not QuenmoorFrameworkException) { throw new QuenmoorFrameworkException("SendEvent Exception", e); }
    }
}
