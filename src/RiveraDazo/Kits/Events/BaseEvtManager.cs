namespace RiveraDazo.Kits;

/// <summary>Events by name. Each class that derives has listeners of its own; those with and without an argument are apart.</summary>
public abstract class BaseEvtManager<T>
{
    // Delegates never change, so a listener that comes or goes during a call counts from the next one.
    static readonly Dictionary<string, Action> m_s_eventList = new();
    static readonly Dictionary<string, Action<object>> m_s_objEventList = new();

    protected static bool AddEventCallback(string eventID, Action callback)
    {
        m_s_eventList[eventID] = m_s_eventList.GetValueOrDefault(eventID) + callback;
        return true;
    }

    protected static bool AddEventCallback(string eventID, Action<object> callback)
    {
        m_s_objEventList[eventID] = m_s_objEventList.GetValueOrDefault(eventID) + callback;
        return true;
    }

    protected static bool RemoveEvent(string eventID, Action callback)
    {
        if (!m_s_eventList.TryGetValue(eventID, out Action all)) return false;
        Keep(m_s_eventList, eventID, all - callback);
        return true;
    }

    protected static bool RemoveEvent(string eventID, Action<object> callback)
    {
        if (!m_s_objEventList.TryGetValue(eventID, out Action<object> all)) return false;
        Keep(m_s_objEventList, eventID, all - callback);
        return true;
    }

    static void Keep<TCall>(Dictionary<string, TCall> list, string eventID, TCall left) where TCall : Delegate
    {
        if (left is null) list.Remove(eventID);
        else list[eventID] = left;
    }

    /// <summary>Forgets the listeners without an argument.</summary>
    protected static bool ClearEventCallback(string eventID) => m_s_eventList.Remove(eventID);

    /// <returns>False when nobody listens.</returns>
    protected static bool TriggerEvent(string eventID)
    {
        if (!m_s_eventList.TryGetValue(eventID, out Action all)) return false;
        all();
        return true;
    }

    protected static bool TriggerEvent(string eventID, object payload)
    {
        if (!m_s_objEventList.TryGetValue(eventID, out Action<object> all)) return false;
        all(payload);
        return true;
    }
}
