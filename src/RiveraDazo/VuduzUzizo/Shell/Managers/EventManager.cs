namespace vuskVuduzUzizo.SampleFrame02.Scripts.Base.Manager.Manager;

/// <summary>
/// Events by name. The first listener of a name decides what comes with it; whoever uses the name otherwise gets an error. They outlive
/// the closing of the game, so every listener takes itself away.
/// </summary>
public class EventManager : BaseManager<EventManager>
{
    readonly Dictionary<string, IEventInfos> events = new();

    public void AddListener(string name, Action action)
    {
        if (events.TryGetValue(name, out IEventInfos known)) ((EventInfos)known).action += action;
        else events.Add(name, new EventInfos { action = action });
    }

    public void AddListener<T>(string name, Action<T> action)
    {
        if (events.TryGetValue(name, out IEventInfos known)) ((EventInfos<T>)known).action += action;
        else events.Add(name, new EventInfos<T> { action = action });
    }

    public void RemoveListener(string name, Action action)
    {
        if (events.TryGetValue(name, out IEventInfos known) && (((EventInfos)known).action -= action) is null) events.Remove(name);
    }

    public void RemoveListener<T>(string name, Action<T> action)
    {
        if (events.TryGetValue(name, out IEventInfos known) && (((EventInfos<T>)known).action -= action) is null) events.Remove(name);
    }

    public void TriggerEvent(string name)
    {
        if (events.TryGetValue(name, out IEventInfos known)) ((EventInfos)known).action();
    }

    public void TriggerEvent<T>(string name, T info)
    {
        if (events.TryGetValue(name, out IEventInfos known)) ((EventInfos<T>)known).action(info);
    }

    public void Clear() => events.Clear();
}
