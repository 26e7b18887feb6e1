/*
 * Measures time against a clock and calls back when a duration has passed. Register makes the
 * manager on first need and puts the timer on its waiting list; the manager's Update then calls
 * the timer's Update each frame. Cancelling only marks a timer, and the manager removes whatever
 * isDone reports. The static manager is shared by all timers, and a later Register replaces it
 * after it has gone.
 */
namespace FallingUnblock;

/// <summary>Calls something after some seconds. Timers have keys, so that several can be cancelled together.</summary>
public partial class Timer
{
    /// <summary>Holds the manager.</summary>
    static GameObject go;
    static TimerManager _manager;

    readonly Action _onComplete;
    readonly Action<float> _onUpdate;
    readonly Component _autoDestroyOwner;
    /// <summary>
    /// Remembers that there was an owner: a destroyed one compares equal to null, just like none at
    /// all, and only the first case may end the timer.
    /// </summary>
    readonly bool _hasAutoDestroyOwner;
    float _startTime, _lastUpdateTime;
    float? _timeElapsedBeforeCancel, _timeElapsedBeforePause;

    Timer(float duration, Action onComplete, string key, Action<float> onUpdate, bool isLooped, bool usesRealTime, Component owner)
    {
        (this.duration, this.isLooped, this.usesRealTime, Key) = (duration, isLooped, usesRealTime, key);
        (_onComplete, _onUpdate, _autoDestroyOwner, _hasAutoDestroyOwner) = (onComplete, onUpdate, owner, owner != null);
        _startTime = _lastUpdateTime = now;
    }

    public float duration { get; }
    public bool isLooped { get; }
    public bool isCompleted { get; private set; }
    public bool usesRealTime { get; }
    public string Key { get; }

    public bool isPaused => _timeElapsedBeforePause is not null;
    public bool isCancelled => _timeElapsedBeforeCancel is not null;
    public bool isDone => isCompleted || isCancelled || _hasAutoDestroyOwner && _autoDestroyOwner == null;

    float now => usesRealTime ? (float)Clock.realtimeSinceStartup : (float)Clock.time;

    public static Timer Register(float duration, Action onComplete, string key = "", Action<float> onUpdate = null, bool isLooped = false, bool useRealTime = false, Component owner = null)
    {
        if (_manager == null && !FindObject<TimerManager>().Exists(out _manager))
        {
            go = new GameObject("TimerManager");
            Persist(go);
            _manager = go.AddComponent<TimerManager>();
            Host.ended += static () => (go, _manager) = (null, null);
        }
        var timer = new Timer(duration, onComplete, key, onUpdate, isLooped, useRealTime, owner);
        _manager._timersToAdd.Add(timer);
        return timer;
    }

    public void Cancel()
    {
        if (isDone) return;
        // Taken before the pause is cleared, because the elapsed time of a paused timer is read
        // from there.
        _timeElapsedBeforeCancel = GetTimeElapsed();
        _timeElapsedBeforePause = null;
    }

    public void Pause()
    {
        if (!isPaused && !isDone) _timeElapsedBeforePause = GetTimeElapsed();
    }

    /// <summary>Kept: it then runs its whole time anew.</summary>
    public void Resume()
    {
        if (!isPaused || isDone) return;
        _timeElapsedBeforePause = null;
        // Without a new start the time run before the pause would still count.
        _startTime = now;
    }

    public static void CancelAllRegisteredTimers()
    {
        if (_manager == null) return;
        // Cancelled as well as cleared: an Update of the manager under way walks its own copy,
        // where only the cancelled mark stops the remaining timers.
        _manager.all.ForEach(timer => timer.Cancel());
        _manager._timers.Clear();
        _manager._timersToAdd.Clear();
    }

    public static void CancelAllRegisteredTimersByKey(string key)
    {
        // The cancelled ones stay listed until the manager's next Update drops them.
        if (_manager != null) _manager.all.FindAll(timer => timer.Key == key).ForEach(timer => timer.Cancel());
    }

    public static void Destory()
    {
        if (_manager != null) DestroyNow(_manager.gameObject);
        (go, _manager) = (null, null);
    }

    /// <summary>
    /// Capped at the duration, since a frame seldom falls on the exact end: started at 10 with
    /// duration 3, it gives 1 at 11 and 3 at 14.
    /// </summary>
    public float GetTimeElapsed() =>
        isCompleted || now >= _startTime + duration ? duration : _timeElapsedBeforeCancel ?? _timeElapsedBeforePause ?? now - _startTime;

    public float GetTimeRemaining() => duration - GetTimeElapsed();
    public float GetRatioComplete() => GetTimeElapsed() / duration;
    public float GetRatioRemaining() => GetTimeRemaining() / duration;

    void Update()
    {
        if (isDone) return;
        float time = now;
        if (isPaused)
        {
            // The start moves along with the clock during a pause, or GetTimeElapsed would run up
            // to the full duration. Start 10, duration 5, paused at 12: at 20 the start is 18, the
            // end 23, and the held 2 is still returned.
            _startTime += time - _lastUpdateTime;
            _lastUpdateTime = time;
            return;
        }
        _lastUpdateTime = time;
        _onUpdate?.Invoke(GetTimeElapsed());
        if (time < _startTime + duration) return;
        // The next round counts from this frame, not from the moment it was due: with duration 1,
        // a call at 1.3 makes the next one due at 2.3. A long frame gives one call, however many
        // rounds it spans.
        if (isLooped) _startTime = time;
        else isCompleted = true;
        // Called last, so the callback already sees a finished timer, or a loop in its new round.
        _onComplete?.Invoke();
    }
}
