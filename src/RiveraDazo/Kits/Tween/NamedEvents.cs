namespace RiveraDazo.Kits.Tweening;

/// <summary>
/// Events by name, without arguments. A listener may belong to a scene object, and a raise may choose among them by the object's
/// name, tag and layer. Everything here outlives the game's closing; a game that wants a clean start calls <see cref="StopAll"/>
/// and <see cref="DisposeAll"/>.
/// </summary>
/// <typeparam name="TSelf">The game's own class, so that each game has its own events.</typeparam>
public abstract partial class NamedEvents<TSelf>
{
    /// <summary>One clause of a filter: "name:Box*" asks for a name that starts so.</summary>
    public struct SFilter
    {
        public string value;
        public bool starts, ends, contains, exact;

        public SFilter(string pattern)
        {
            value = pattern.Replace("*", "");
            starts = pattern.EndsWith('*');
            ends = pattern.StartsWith('*');
            contains = starts && ends;
            exact = !pattern.Contains('*');
        }

        public readonly bool Passes(string text) =>
            exact ? text == value
            : contains ? text.Contains(value, StringComparison.Ordinal)
            : starts ? text.StartsWith(value, StringComparison.Ordinal)
            : ends && text.EndsWith(value, StringComparison.Ordinal);
    }

    static readonly string[] filterKeys = ["name", "tag", "layer"];

    static readonly Dictionary<string, BoundEvent> eventDictionary = new();
    static readonly Dictionary<string, object> sender = new();
    static readonly Dictionary<string, bool> paused = new();
    static readonly Dictionary<string, Action> callBacks = new();

    /// <param name="eventName">Any text; with "_" in it, filtered raises find it too.</param>
    /// <param name="callBack">Runs at each raise.</param>
    /// <param name="callBackID">By this it can be taken away. One that is in use already takes its new listener in place of the old.</param>
    public static void StartListening(string eventName, Action callBack, string callBackID = "") => Register(eventName, callBack, Key(eventName, callBackID));

    /// <summary>Listens to plain raises, and to those whose filter fits this object.</summary>
    public static void StartListening(string eventName, GameObject target, Action callBack, string callBackID = "")
    {
        if (target == null)
        {
            Log.Error("The specified target is not a valid scene object: " + eventName);
            return;
        }
        string key = Key(eventName, callBackID);
        Register(eventName, callBack, key);
        Register($"{eventName}__##name##{target.name}##__##tag##{target.tag}##__##layer##{target.layer}##", callBack, key is null ? null : key + "_EXTRA");
    }

    static string Key(string eventName, string callBackID) => string.IsNullOrEmpty(callBackID) ? null : eventName + "_" + callBackID;

    static void Register(string eventName, Action callBack, string key)
    {
        if (!eventDictionary.TryGetValue(eventName, out BoundEvent listeners))
        {
            eventDictionary[eventName] = listeners = new BoundEvent();
            paused[eventName] = false;
        }
        if (key is not null)
        {
            if (callBacks.TryGetValue(key, out Action older)) listeners.RemoveListener(older);
            callBacks[key] = callBack;
        }
        listeners.AddListener(callBack);
    }

    public static void StopListening(string eventName, Action callBack)
    {
        if (eventDictionary.TryGetValue(eventName, out BoundEvent listeners)) listeners.RemoveListener(callBack);
    }

    /// <summary>Kept: one that listens for an object goes on to hear filtered raises.</summary>
    public static void StopListening(string eventName, string callBackID)
    {
        if (Key(eventName, callBackID) is { } key && callBacks.TryGetValue(key, out Action callBack)) StopListening(eventName, callBack);
    }

    public static void StopAll()
    {
        foreach (BoundEvent listeners in eventDictionary.Values) listeners.RemoveAllListeners();
        eventDictionary.Clear();
    }

    public static bool IsListening() => eventDictionary.Count > 0;
    public static bool EventExists(string eventName) => eventDictionary.ContainsKey(eventName);

    /// <summary>A name that nobody ever listened to counts as paused.</summary>
    public static bool isPaused(string eventName) => paused.GetValueOrDefault(eventName, true);

    public static void PauseListening() => SetPaused(true);
    public static void RestartListening() => SetPaused(false);
    public static void PauseListening(string eventName) => SetPaused(eventName, true);
    public static void RestartListening(string eventName) => SetPaused(eventName, false);

    static void SetPaused(bool value)
    {
        foreach (string name in paused.Keys.ToArray()) paused[name] = value;
    }

    static void SetPaused(string eventName, bool value)
    {
        if (paused.ContainsKey(eventName)) paused[eventName] = value;
    }

    public static void EmitEvent(string eventName)
    {
        if (!isPaused(eventName) && eventDictionary.TryGetValue(eventName, out BoundEvent listeners)) listeners.Invoke();
    }

    public static void EmitEvent(string eventName, object sender) => EmitEvent(eventName, 0, sender);

    /// <param name="eventName">What is raised.</param>
    /// <param name="delay">Seconds of game time. Whether the event is paused is asked before and after them.</param>
    public static void EmitEvent(string eventName, float delay)
    {
        if (isPaused(eventName)) return;
        if (delay > 0) Tweens.Later(delay, () => EmitEvent(eventName));
        else EmitEvent(eventName);
    }

    public static void EmitEvent(string eventName, float delay, object sender)
    {
        if (isPaused(eventName)) return;
        NamedEvents<TSelf>.sender[eventName] = sender;
        EmitEvent(eventName, delay);
    }

    public static void EmitEventData(string eventName, object data, float delay = 0)
    {
        SetData(eventName, data);
        EmitEvent(eventName, delay);
    }

    /// <summary>Raises what begins with this name and listens for an object that fits.</summary>
    /// <param name="eventName">An event, or how several begin.</param>
    /// <param name="filter">Clauses for name, tag and layer, as in "name:Box*;layer:8". Without any, plain events are raised too.</param>
    /// <param name="delay">Seconds of game time.</param>
    /// <param name="sender">Kept under the given name, whoever listens.</param>
    public static void EmitEvent(string eventName, string filter, float delay, object sender)
    {
        if (sender is not null) NamedEvents<TSelf>.sender[eventName] = sender;
        var clauses = new Dictionary<string, SFilter>();
        foreach (string clause in filter.Split(';'))
        {
            string[] parts = clause.Split(':');
            if (filterKeys.Contains(parts[0])) clauses[parts[0]] = new SFilter(parts.Length > 1 ? parts[1] : "");
        }
        // A copy, since listeners may come and go meanwhile.
        foreach (string name in eventDictionary.Keys.ToArray())
        {
            if (!name.Contains('_') || !name.StartsWith(eventName, StringComparison.Ordinal)) continue;
            string[] parts = name.Split('_');
            int fitting = clauses.Count(c => ValueOf(parts, c.Key) is { Length: > 0 } value && c.Value.Passes(value));
            if (fitting == clauses.Count) EmitEvent(name, delay);
        }
    }

    static string ValueOf(string[] parts, string key)
    {
        string mark = "##" + key + "##";
        return parts.FirstOrDefault(part => part.Contains(mark, StringComparison.Ordinal))?.Replace(mark, "").Replace("#", "");
    }
}
