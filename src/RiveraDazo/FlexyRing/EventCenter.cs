/*
 * Passes a value to the listeners of a named event, which are kept as one combined delegate for
 * each name.
 */
namespace FlexyRing;

/// <summary>Events by name, with one value each.</summary>
public class EventCenter : BaseManager<EventCenter>
{
    public readonly Dictionary<string, Action<object>> eventDic = new();

    public void AddEventListener(string eventName, Action<object> action) => eventDic[eventName] = eventDic.GetValueOrDefault(eventName) + action;

    public void RemoveEventListener(string eventName, Action<object> action)
    {
        // Taking away the last listener leaves null under the name, which EventTrigger skips.
        if (eventDic.ContainsKey(eventName)) eventDic[eventName] -= action;
    }

    public void EventTrigger(string eventName, object info) => eventDic.GetValueOrDefault(eventName)?.Invoke(info);

    public void Clear() => eventDic.Clear();
}
