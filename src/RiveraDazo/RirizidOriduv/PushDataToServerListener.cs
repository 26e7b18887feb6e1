/*
 * Keeps one event per EventName, each carrying a text. Register makes the event when a name first
 * comes up and Dispatch runs its listeners; UnRegister and Dispatch do nothing for a name that has
 * none. The PushData methods are these same calls with the name fixed, and destruction drops all
 * listeners.
 */
namespace RirizidOriduv;

/// <summary>Where the client can listen for data of the game. The game itself sends none.</summary>
public class PushDataToServerListener : Component
{
    readonly Dictionary<EventName, PushDataToServerEvent<string>> mEvents = new();

    /// <summary>The one on this object, added when it has none.</summary>
    public static PushDataToServerListener Get(GameObject target)
    {
        var found = target.GetComponent<PushDataToServerListener>();
        return found != null ? found : target.AddComponent<PushDataToServerListener>();
    }

    public void Register(EventName name, Action<string> action)
    {
        // The new event goes into the map and into found at once, so the listener added below sits
        // on the stored one.
        if (!mEvents.TryGetValue(name, out PushDataToServerEvent<string> found)) mEvents[name] = found = new();
        found.AddListener(action);
    }

    public void UnRegister(EventName name, Action<string> action) => mEvents.GetValueOrDefault(name)?.RemoveListener(action);
    public void Dispatch(EventName name, string value) => mEvents.GetValueOrDefault(name)?.Invoke(value);

    public void RegisterPushData(Action<string> action) => Register(EventName.PushData, action);
    public void UnRegisterPushData(Action<string> action) => UnRegister(EventName.PushData, action);
    public void PushServerData(string text) => Dispatch(EventName.PushData, text);

    public void RemoveAll()
    {
        foreach (PushDataToServerEvent<string> one in mEvents.Values) one.RemoveAllListeners();
        mEvents.Clear();
    }

    public override void OnDestroy() => RemoveAll();
}
