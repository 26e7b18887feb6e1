namespace Engine;

/// <summary>
/// Tells what a finger does in the scene: it goes down, drags and lets go, each time with the object that it touched first.
/// Listeners run as code of the game that added them, and end with it.
/// </summary>
public static class TouchGestures
{
    readonly record struct Listener(TouchPhase moment, Action<TouchGesture> call, StartedBy startedBy);

    static readonly List<Listener> listeners = new();
    static bool _sparesInterface = true, running;
    static GameObject touched;

    public static event Action<TouchGesture> started { add => Add(TouchPhase.Began, value); remove => Remove(TouchPhase.Began, value); }

    /// <summary>In each frame in which the finger moved.</summary>
    public static event Action<TouchGesture> dragged { add => Add(TouchPhase.Moved, value); remove => Remove(TouchPhase.Moved, value); }
    public static event Action<TouchGesture> ended { add => Add(TouchPhase.Ended, value); remove => Remove(TouchPhase.Ended, value); }

    /// <summary>A finger that goes down on the interface begins no gesture. Without this, gestures look past the interface.</summary>
    public static bool sparesInterface
    {
        get => _sparesInterface;
        set { if (PlayScope.MayWrite) _sparesInterface = value; }
    }

    static void Add(TouchPhase moment, Action<TouchGesture> call) => listeners.Add(new Listener(moment, call, StartedBy.now));

    static void Remove(TouchPhase moment, Action<TouchGesture> call)
    {
        int at = listeners.FindLastIndex(l => l.moment == moment && l.call == call);
        if (at >= 0) listeners.RemoveAt(at);
    }

    internal static void Start()
    {
        // After the event system, which must know by then what lies under the finger.
        Loop.On(FramePhase.Pointer, Step);
        PlayScope.Setting("gesture mode", static () => sparesInterface, static v => sparesInterface = v);
        PlayScope.stopping += static scope => listeners.RemoveAll(l => l.startedBy.EndsWith(scope));
    }

    static void Step()
    {
        if (Input.touchCount == 0) return;
        Touch touch = Input.GetTouch(0);
        if (touch.phase == TouchPhase.Began)
        {
            running = listeners.Count > 0 && !(sparesInterface && EventSystem.current is { } system && system.IsPointerOver());
            touched = running ? PointerRays.Find(touch.position) : null;
        }
        if (!running || touch.phase == TouchPhase.Stationary) return;
        running = touch.phase is not (TouchPhase.Ended or TouchPhase.Canceled);
        Tell(running ? touch.phase : TouchPhase.Ended, new TouchGesture(touched, touch.position, touch.deltaPosition));
    }

    static void Tell(TouchPhase moment, TouchGesture gesture)
    {
        foreach (Listener listener in listeners.ToArray())
            if (listener.moment == moment) listener.startedBy.Run(() => Guard.Run(listener.call, gesture));
    }

    internal static void Reset()
    {
        listeners.Clear();
        _sparesInterface = true;
        running = false;
        touched = null;
    }
}
