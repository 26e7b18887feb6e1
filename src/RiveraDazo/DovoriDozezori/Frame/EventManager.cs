using RiveraDazo.Kits;

namespace DovoriDozezoriEnter;

public class EventManager : KeyedEvents<EventManager, EventKey>
{
    /// <summary>Here it is a mistake to take away a call of which nobody knows.</summary>
    public override void DelEvent(EventKey key, Delegate callBack)
    {
        if (!eventDic.TryGetValue(key, out Delegate chain)) Log.Error("not find this type:" + key);
        else if (chain is null) Log.Error("this event list is null:" + key);
        else base.DelEvent(key, callBack);
    }
}
