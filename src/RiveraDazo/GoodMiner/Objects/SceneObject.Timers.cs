using GoodMiner;

namespace Quenmoor;

/// <summary>Timers that end with the object.</summary>
public partial class SceneObject
{
    /// <summary>It does not run yet.</summary>
    public ITimer CreateTimer(Action<ITimer> callback, float duration, object custom = null) =>
        belongings.Add(TimerManager.Instance.CreateTimer(callback, duration, custom));

    /// <summary>Calls again and again.</summary>
    public ITimer StartTimer(Action<ITimer> callback, float duration, object custom = null) =>
        belongings.Add(TimerManager.Instance.StartTimer(callback, duration, custom));

    public ITimer StartOnceTimer(Action<ITimer> callback, float duration, object custom = null) =>
        belongings.Add(TimerManager.Instance.StartOnceTimer(callback, duration, custom));

    /// <param name="callbackFrame">Called in each frame until then.</param>
    public ITimer StartOnceTimer(Action<ITimer> callback, Action<ITimer> callbackFrame, float duration, object custom = null) =>
        belongings.Add(TimerManager.Instance.StartOnceTimer(callback, callbackFrame, duration, custom));
}
