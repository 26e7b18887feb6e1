using Quenmoor;
using RiveraDazo.Kits;

namespace GoodMiner;

/// <summary>Makes timers of the current scene.</summary>
public class TimerManager : LazySingleton<TimerManager>, ITimerManager
{
    /// <summary>It does not run yet.</summary>
    public ITimer CreateTimer(Action<ITimer> callback, float duration, object custom = null) => new Timer(callback, duration, custom);

    /// <summary>Calls again and again.</summary>
    public ITimer StartTimer(Action<ITimer> callback, float duration, object custom = null)
    {
        var timer = new Timer(callback, duration, custom);
        timer.Start();
        return timer;
    }

    /// <summary>Calls once, and is then destroyed.</summary>
    public ITimer StartOnceTimer(Action<ITimer> callback, float duration, object custom = null) =>
        StartOnceTimer(callback, null, duration, custom);

    /// <param name="callbackFrame">Called in each frame until then.</param>
    public ITimer StartOnceTimer(Action<ITimer> callback, Action<ITimer> callbackFrame, float duration, object custom = null)
    {
        var timer = new Timer(callback, callbackFrame, duration, custom);
        timer.StartOnce(true);
        return timer;
    }
}
