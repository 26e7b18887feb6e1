/*
 * Queues events under a lock and hands them out from Update, so no listener runs inside the
 * DispatchEvent call that sent its event. Each Update delivers _dispatchList, then applies the
 * removals gathered in _removeList, then moves _addList over for the next Update. An event sent
 * before this frame's Update thus arrives in the next frame, and one sent after it a frame later
 * still.
 */
using RiveraDazo.TinyFish.Common;

namespace RiveraDazo.TinyFish.Manager;

/// <summary>Events by name. Listeners hear of them a frame or two after they were sent, so they may come and go at any time.</summary>
public class EventManager : MonoSingleton<EventManager>
{
    const int Room = 32;

    readonly Dictionary<string, List<Action<EventBase>>> _eventLists = new(Room), _removeList = new(Room);

    /// <summary>Sent since the last frame, and due in the next one.</summary>
    readonly List<EventBase> _addList = new(Room), _dispatchList = new(Room);

    public void AddListener(string eventName, Action<EventBase> listener)
    {
        lock (_lock)
            if (!HasEvent(eventName, listener)) GetEventList(eventName).Add(listener);
    }

    /// <summary>Counts from the next frame on, after its events.</summary>
    /// <param name="listener">Null means all that listen now.</param>
    public void RemoveListener(string eventName, Action<EventBase> listener)
    {
        lock (_lock)
        {
            if (!_removeList.TryGetValue(eventName, out List<Action<EventBase>> leaving)) _removeList.Add(eventName, leaving = new());
            // Null is resolved here, so a listener that first joins after this call stays.
            leaving.AddRange(GetEventList(eventName).Where(one => listener is null || one == listener));
        }
    }

    public bool HasEvent(string eventName, Action<EventBase> listener)
    {
        lock (_lock) return GetEventList(eventName).Contains(listener);
    }

    /// <summary>
    /// An unknown name gets a new empty list, and the caller receives the live list, not a copy.
    /// </summary>
    public List<Action<EventBase>> GetEventList(string eventName)
    {
        lock (_lock)
        {
            if (!_eventLists.TryGetValue(eventName, out List<Action<EventBase>> listeners)) _eventLists.Add(eventName, listeners = new());
            return listeners;
        }
    }

    public void DispatchEvent(string eventName) => DispatchEvent(eventName, (object)null);
    /// <summary>
    /// Without the cast this overload would call itself without end.
    /// </summary>
    public void DispatchEvent(string eventName, string eventData) => DispatchEvent(eventName, (object)eventData);

    public void DispatchEvent(string eventName, object eventData)
    {
        if (!string.IsNullOrWhiteSpace(eventName)) DispatchEvent(new EventBase(eventName, eventData));
    }

    public void DispatchEvent(EventBase sent)
    {
        if (string.IsNullOrWhiteSpace(sent.EventName)) return;
        lock (_lock) _addList.Add(sent);
    }

    public override void Update()
    {
        lock (_lock)
        {
            // What a listener sends meanwhile goes to _addList, so the list of this loop does not
            // change under it.
            foreach (EventBase due in _dispatchList) Deliver(due);
            _dispatchList.Clear();
            foreach ((string name, List<Action<EventBase>> leaving) in _removeList) GetEventList(name).RemoveAll(leaving.Contains);
            _removeList.Clear();
            _dispatchList.AddRange(_addList);
            _addList.Clear();
        }
    }

    void Deliver(EventBase due)
    {
        // The copy lets a listener add others while it runs, and the try keeps one that throws
        // from stopping the rest.
        foreach (Action<EventBase> listener in GetEventList(due.EventName).ToArray())
            try { listener(due); }
            catch (Exception e) { Log.Error(e); }
    }

    public override void OnDestroy()
    {
        _eventLists.Clear();
        base.OnDestroy();
    }
}
