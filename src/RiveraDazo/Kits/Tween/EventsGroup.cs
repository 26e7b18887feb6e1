namespace RiveraDazo.Kits.Tweening;

/// <summary>Listeners that are switched on and off together.</summary>
public class EventsGroup<TEvents> where TEvents : NamedEvents<TEvents>
{
    public struct SEvent
    {
        public string name;
        public Action callBack;
    }

    public List<SEvent> group = new();

    public void Add(string eventName, Action callBack) => group.Add(new SEvent { name = eventName, callBack = callBack });

    public void StartListening()
    {
        foreach (SEvent one in group) NamedEvents<TEvents>.StartListening(one.name, one.callBack);
    }

    /// <summary>With a name its listeners leave the group as well; without one all stay in it and can start again.</summary>
    public void StopListening(string eventName = "")
    {
        bool all = string.IsNullOrEmpty(eventName);
        foreach (SEvent one in group)
            if (all || one.name == eventName) NamedEvents<TEvents>.StopListening(one.name, one.callBack);
        if (!all) group.RemoveAll(one => one.name == eventName);
    }

    public bool Contains(string eventName) => group.Exists(one => one.name == eventName);
}
