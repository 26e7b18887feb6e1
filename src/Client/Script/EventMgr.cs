/*
 * Keeps listeners in lists by event name and calls them in the order they were added. The Add and
 * Remove forms lead to CommonAdd and CommonRemove, the Dispatch forms to Call. The lists are
 * static and exist once Instance has run Init.
 */
using System.Reflection;
using System.Runtime.ExceptionServices;

/// <summary>Events by name, for listeners anywhere in the process. Main thread only.</summary>
[ScriptSlots]
public class EventMgr
{
    static EventMgr instance;
    static Dictionary<string, List<Delegate>> events;

    public static EventMgr Instance
    {
        get
        {
            if (instance is null)
            {
                instance = new EventMgr();
                instance.Init();
            }
            return instance;
        }
    }

    /// <summary>
    /// Calling this again drops the listeners of all events.
    /// </summary>
    public void Init() => events = new Dictionary<string, List<Delegate>>();

    public void AddEvent(string eventName, Action callback) => CommonAdd(eventName, callback);

    [ScriptForms(typeof(int), typeof(object))]
    public void AddEvent<T>(string eventName, Action<T> callback) => CommonAdd(eventName, callback);

    public void RemoveEvent(string eventName, Action callback) => CommonRemove(eventName, callback);

    [ScriptForms(typeof(int), typeof(object))]
    public void RemoveEvent<T>(string eventName, Action<T> callback) => CommonRemove(eventName, callback);

    public void CommonAdd(string eventName, Delegate callback)
    {
        if (!events.TryGetValue(eventName, out List<Delegate> listeners)) events.Add(eventName, listeners = new List<Delegate>());
        // Delegates with the same target and method are equal, so a listener added twice is called
        // once.
        if (!listeners.Contains(callback)) listeners.Add(callback);
    }

    public void CommonRemove(string eventName, Delegate callback)
    {
        if (!events.TryGetValue(eventName, out List<Delegate> listeners)) return;
        listeners.Remove(callback);
        if (listeners.Count == 0) events.Remove(eventName);
    }

    public void RemoveAllEvents() => events.Clear();

    public void DispatchEvent(string eventName) => Call(eventName);

    /// <summary>
    /// The argument is wrapped in an array even if it is null or itself an object[], so listeners
    /// get exactly one.
    /// </summary>
    [ScriptForms(typeof(int), typeof(object))]
    public void DispatchEvent<T>(string eventName, T arg) => Call(eventName, arg);

    // Over a copy: a listener may add or remove some.
    static void Call(string eventName, params object[] arguments)
    {
        if (!events.TryGetValue(eventName, out List<Delegate> listeners)) return;
        foreach (Delegate listener in listeners.ToArray())
        {
            // A listener that throws ends the round for those after it. Arguments that don't fit
            // pass by this catch: an int sent to a plain Action throws
            // TargetParameterCountException.
            try { listener.DynamicInvoke(arguments); }
            // Only the inner error tells what happened.
            catch (TargetInvocationException e) { ExceptionDispatchInfo.Throw(e.InnerException); }
        }
    }
}
