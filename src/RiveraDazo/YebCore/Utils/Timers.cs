using vuskVuduzUzizo.Plugins.Merovin.YebCore.Manager;

namespace vuskVuduzUzizo.Plugins.Merovin.YebCore.Utils;

/// <summary>
/// Calls back every so many seconds of real time. A timer is known by its call-back: adding an equal one again only changes the
/// times. All end with the framework's managers, so whoever wants to be called after that adds his anew.
/// </summary>
public class Timers : BaseManager<Timers>
{
    sealed class Timer
    {
        public Action<object> callback;
        public object param;
        public float interval, elapsed;

        /// <summary>0: without end.</summary>
        public int repeat;
    }

    readonly List<Timer> all = new(), current = new();

    /// <param name="interval">0.001 means each frame.</param>
    /// <param name="repeat">So many times; 0 until it is removed.</param>
    /// <param name="param">What the call-back gets.</param>
    public static void Add(float interval, int repeat, Action<object> callback, object param = null)
    {
        Timer timer = Instance.Find(callback);
        if (timer is null) Instance.all.Add(timer = new Timer { callback = callback });
        (timer.interval, timer.repeat, timer.param, timer.elapsed) = (interval, repeat, param, 0);
    }

    public static void AddUpdate(Action<object> callback) => Add(0.001f, 0, callback);
    public static bool Exists(Action<object> callback) => Existing.Exists(out Timers timers) && timers.Find(callback) is not null;

    public static void Remove(Action<object> callback)
    {
        if (Existing.Exists(out Timers timers)) timers.all.RemoveAll(timer => timer.callback == callback);
    }

    Timer Find(Action<object> callback) => all.Find(timer => timer.callback == callback);

    public override void Update()
    {
        current.Clear();
        current.AddRange(all);
        foreach (Timer timer in current)
        {
            timer.elapsed += Clock.unscaledDeltaTime;
            // One that was called before may have taken this one away.
            if (timer.elapsed < timer.interval || !all.Contains(timer)) continue;
            // What a long frame missed is not made up for.
            timer.elapsed = timer.elapsed < timer.interval * 2 ? timer.elapsed - timer.interval : 0;
            if (timer.repeat == 1) all.Remove(timer);
            else if (timer.repeat > 1) timer.repeat--;
            Guard.Run(timer.callback, timer.param);
        }
    }

    public override void OnDestroy() => Instance = null;
}
