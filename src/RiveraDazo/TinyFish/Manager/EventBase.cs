/*
 * Pairs a name with optional data for EventManager; as a struct it is copied when sent, so
 * SetEventData afterwards changes only the sender's own value.
 */
namespace RiveraDazo.TinyFish.Manager;

/// <summary>Something that happened, with what is to be known about it.</summary>
public struct EventBase
{
    public string EventName;
    public object EventData;

    public EventBase(string eventName, object eventData)
    {
        // A blank name is logged but kept; EventManager drops such an event.
        if (string.IsNullOrWhiteSpace(eventName)) Log.Error("eventEventName");
        (EventName, EventData) = (eventName, eventData);
    }

    public EventBase(string eventName) : this(eventName, null) { }

    public static EventBase CreateInstance(string eventName) => new(eventName);
    public void SetEventData(object eventData) => EventData = eventData;
}
