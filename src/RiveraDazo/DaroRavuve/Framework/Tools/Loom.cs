using System.Threading;

namespace vuskDaroRavuve.Scripts.Framework.Tools.MultitHread;

/// <summary>Work on other threads, and the way back to the main one. Failures are logged.</summary>
public class Loom : Component
{
    static Loom _current;
    static bool _initialized;
    static int _threadId = -1;

    readonly List<Action> _actions = new(), actionsTemp = new();
    readonly List<DelayedQueueItem> _delayed = new();

    public static Loom Current
    {
        get
        {
            Initialize();
            return _current;
        }
    }

    /// <summary>The first use must come from the main thread.</summary>
    public static void Initialize()
    {
        if (_initialized) return;
        _initialized = true;
        _threadId = Environment.CurrentManagedThreadId;
        _current = new GameObject("_Loom").AddComponent<Loom>();
        Persist(_current.gameObject);
    }

    /// <param name="time">Seconds of game time to wait.</param>
    public static void QueueOnMainThread(Action action, float time = 0)
    {
        Loom loom = Current;
        if (time == 0) lock (loom._actions) loom._actions.Add(action);
        else lock (loom._delayed) loom._delayed.Add(new DelayedQueueItem { time = Clock.time + time, action = action });
    }

    public static Thread RunAsync(Action action)
    {
        Initialize();
        return Background.Start("loom", action);
    }

    public static Thread RunAsync(Action action, Action queueOnMainThreadAction) => RunAsync(() =>
    {
        action();
        QueueOnMainThread(queueOnMainThreadAction);
    });

    public override void Update()
    {
        lock (_actions)
        {
            actionsTemp.AddRange(_actions);
            _actions.Clear();
        }
        lock (_delayed)
        {
            actionsTemp.AddRange(_delayed.Where(item => item.time <= Clock.time).Select(item => item.action));
            _delayed.RemoveAll(item => item.time <= Clock.time);
        }
        foreach (Action action in actionsTemp) Guard.Run(action);
        actionsTemp.Clear();
    }

    public override void OnDestroy()
    {
        if (_current == this) (_current, _initialized) = (null, false);
    }
}
