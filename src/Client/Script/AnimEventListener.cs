using System.Text;

namespace Ostrel.Script;

/// <summary>Calls script functions at moments of an object's clips.</summary>
[ScriptSlots]
public class AnimEventListener : Component
{
    /// <summary>The functions for one moment.</summary>
    public class AnimEvent(Action callback)
    {
        Action m_voidEvent = callback;
        public string animName, animEventname;

        public void Invoke() => Guard.Each(m_voidEvent);
        public void AddListener(Action callback) => m_voidEvent += callback;
        public void RemoveListener(Action callback) => m_voidEvent -= callback;
        public void RemoveAllListeners() => m_voidEvent = null;
    }

    /// <summary>Its number tells this listener's events from those that others put on the same clip.</summary>
    public readonly object EMPTY_ARG = new();

    Animator animator;
    readonly Dictionary<string, AnimEvent> eventsMap = new();
    readonly StringBuilder strBuilder = new();

    /// <summary>The listener of an object, which gets one if it has none.</summary>
    public static AnimEventListener Get(GameObject go)
    {
        if (go == null) return null;
        return go.TryGetComponent(out AnimEventListener found) ? found : go.AddComponent<AnimEventListener>();
    }

    public override void Awake() => animator = GetComponent<Animator>();
    public override void OnDestroy() => ClearEventsMap();

    /// <summary>False when the object's animator has no clip of this name.</summary>
    public bool AddEvent(string animName, float time, Action callback)
    {
        string eventName = GetAnimEventName(animName, time);
        if (eventsMap.TryGetValue(eventName, out AnimEvent known))
        {
            known.AddListener(callback);
            return true;
        }
        return _AddEvent(animName, eventName, time, new AnimEvent(callback) { animName = animName, animEventname = eventName });
    }

    bool _AddEvent(string animName, string animEventName, float time, AnimEvent eventParam)
    {
        Clip clip = animator == null ? null : Array.Find(animator.clips, c => c.name == animName);
        if (clip == null)
        {
            Log.Warning(string.Format("not found animation clip #{0}# on GameObject #{1}#", animName, name));
            return false;
        }
        eventsMap[animEventName] = eventParam;
        clip.AddEvent(new ClipEvent { time = time, method = nameof(OnAnimEvent), text = animEventName });
        return true;
    }

    public void RemoveEvent(string animName) => Remove((_, e) => e.animName == animName);

    /// <summary>Kept: the names are compared by their beginning, so 0.5 takes 0.55 away as well.</summary>
    public void RemoveEvent(string animName, float time)
    {
        string prefix = string.Format("{0}_{1}", animName, time);
        Remove((eventName, e) => eventName.StartsWith(prefix, StringComparison.Ordinal) && e.animName != prefix);
    }

    // The clips keep their events: without an entry here they do nothing.
    void Remove(Func<string, AnimEvent, bool> chosen)
    {
        foreach ((string eventName, AnimEvent e) in eventsMap)
        {
            if (!chosen(eventName, e)) continue;
            e.RemoveAllListeners();
            eventsMap.Remove(eventName);
        }
    }

    /// <summary>Called by clips.</summary>
    public void OnAnimEvent(ClipEvent animEvent)
    {
        if (animEvent is not null && eventsMap.TryGetValue(animEvent.text, out AnimEvent found)) found.Invoke();
    }

    public void Print()
    {
        foreach (string eventName in eventsMap.Keys) Log.Info(string.Format("eventName:{0}", eventName));
    }

    string GetAnimEventName(string animName, float time) =>
        strBuilder.Clear().AppendFormat("{0}_{1}", animName, time).Append('_').Append(EMPTY_ARG.GetHashCode()).ToString();

    void ClearEventsMap()
    {
        foreach (AnimEvent e in eventsMap.Values) e.RemoveAllListeners();
    }
}
