namespace RiveraDazo.Kits.Teleport;

/// <summary>Events of a level, with up to five typed values. The table outlives the levels, so whoever listens stops when it is destroyed.</summary>
public static class EventCenter
{
    static EventTable<MyEventType> m_EventTable = new(refusesUnknown: true);

    static void Forget() => m_EventTable = new(refusesUnknown: true);

    /// <param name="callback">A <see cref="CallBack"/>, or one with values; all of an event are of one kind.</param>
    public static void AddListener(MyEventType eventType, Delegate callback)
    {
        Host.ended += Forget;
        m_EventTable.Add(eventType, callback);
    }

    public static void RemoveListener(MyEventType eventType, Delegate callback) => m_EventTable.Remove(eventType, callback);

    public static void Broadcast(MyEventType eventType) => m_EventTable.Find<CallBack>(eventType)?.Invoke();
    public static void Broadcast<T>(MyEventType eventType, T a) => m_EventTable.Find<CallBack<T>>(eventType)?.Invoke(a);
    public static void Broadcast<T, X>(MyEventType eventType, T a, X b) => m_EventTable.Find<CallBack<T, X>>(eventType)?.Invoke(a, b);
    public static void Broadcast<T, X, Y>(MyEventType eventType, T a, X b, Y c) => m_EventTable.Find<CallBack<T, X, Y>>(eventType)?.Invoke(a, b, c);
    public static void Broadcast<T, X, Y, Z>(MyEventType eventType, T a, X b, Y c, Z d) => m_EventTable.Find<CallBack<T, X, Y, Z>>(eventType)?.Invoke(a, b, c, d);
    public static void Broadcast<T, X, Y, Z, W>(MyEventType eventType, T a, X b, Y c, Z d, W e) => m_EventTable.Find<CallBack<T, X, Y, Z, W>>(eventType)?.Invoke(a, b, c, d, e);
}
