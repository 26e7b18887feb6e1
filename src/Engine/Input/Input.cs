namespace Engine;

/// <summary>
/// Keys, mouse and touches, the same for the whole frame. The left button is the first finger: one pointer, read either
/// way. Game code sees only the keys that a phone's player could have had; <see cref="DeveloperKey"/> sees all.
/// </summary>
public static partial class Input
{
    const int Buttons = 3;
    const float AxisShare = 0.1f;

    static readonly Queue<InputEvent> events = new();
    static readonly bool[] held = new bool[Buttons], down = new bool[Buttons], up = new bool[Buttons];
    static readonly HashSet<Key> keysHeld = new(), keysDown = new(), keysUp = new();
    static readonly Key[] forGames = [Key.Up, Key.Down, Key.Left, Key.Right, Key.A, Key.D, Key.W, Key.S, Key.Z, Key.C];
    static readonly List<Key> keysTyped = new();
    static Vector2 lastPosition;
    static bool focused = true, minimised;

    /// <summary>The pointer in picture pixels from the lower left corner.</summary>
    public static Vector2 mousePosition { get; private set; }
    public static Vector2 mouseScroll { get; private set; }

    /// <summary>Characters typed since the last frame, for text fields.</summary>
    public static string typedText { get; private set; } = "";

    /// <summary>Keys that went down since the last frame, repeats of a held key too, for text fields.</summary>
    public static IReadOnlyList<Key> typedKeys => keysTyped;

    /// <summary>What went up in this frame was broken off, because the window lost the focus: it clicks, throws and shoots nothing.</summary>
    public static bool canceled { get; private set; }

    /// <summary>How often a game let the device vibrate; a desktop does nothing else.</summary>
    public static int vibrations { get; private set; }
    public static void Vibrate() => vibrations++;

    public static bool touchSupported => true;
    public static bool mousePresent => true;
    static bool _multiTouch = true;
    public static bool multiTouchEnabled
    {
        get => _multiTouch;
        set { if (PlayScope.MayWrite) _multiTouch = value; }
    }

    /// <summary>A text field that takes all keys, as characters.</summary>
    internal static object textField;

    /// <summary>Where it types, in picture pixels.</summary>
    internal static Rect caret;

    /// <summary>Tells what happened outside. May be called at any time on the main thread; frames take it in order.</summary>
    public static void Inject(InputEvent e)
    {
        // A played file is alone in charge, so that a real mouse over the window changes nothing.
        if (played is null) events.Enqueue(e);
    }

    public static bool GetMouseButton(int button) => held[button] && !isKept;
    public static bool GetMouseButtonDown(int button) => down[button] && !isKept;
    public static bool GetMouseButtonUp(int button) => up[button] && !isKept;

    /// <summary>The finger belongs to the client until it is lifted.</summary>
    internal static bool keptFromGames { get; private set; }
    static bool isKept => keptFromGames && PlayScope.current is not null;

    /// <summary>Games do not see the finger that is down, nor how it is lifted. So the touch that begins a level is no move in it.</summary>
    public static void KeepFromGames() => keptFromGames = true;

    public static bool GetKey(Key key) => Seen(key) && keysHeld.Contains(key);
    public static bool GetKeyDown(Key key) => Seen(key) && keysDown.Contains(key);
    public static bool GetKeyUp(Key key) => Seen(key) && keysUp.Contains(key);

    /// <summary>Any mouse button or key that a game may see.</summary>
    public static bool anyKeyDown => !isKept && (down[0] || down[1] || down[2]) || AnySeen(keysDown);
    public static bool anyKey => !isKept && (held[0] || held[1] || held[2]) || AnySeen(keysHeld);

    static bool AnySeen(HashSet<Key> keys)
    {
        foreach (Key key in keys)
            if (Seen(key)) return true;
        return false;
    }

    /// <summary>The phone's back key: Escape. Only the client itself asks for it; it never closes the window.</summary>
    public static bool backKeyDown => textField is null && keysDown.Contains(Key.Escape);

    static bool Seen(Key key) =>
        textField is null && (Host.current?.options.developer == true || Array.IndexOf(forGames, key) >= 0);

    /// <summary>The client's own keys, whatever games may see; games use <see cref="GetKeyDown"/>.</summary>
    public static bool DeveloperKey(Key key) => keysDown.Contains(key);

    /// <summary>Whether a key is down now, for text fields.</summary>
    internal static bool Holds(Key key) => keysHeld.Contains(key);

    /// <summary>"Mouse X" and "Mouse Y": a tenth of the pixels moved. Other axes are 0.</summary>
    public static float GetAxis(string name) => name switch
    {
        "Mouse X" => (mousePosition.x - lastPosition.x) * AxisShare,
        "Mouse Y" => (mousePosition.y - lastPosition.y) * AxisShare,
        "Mouse ScrollWheel" => mouseScroll.y * AxisShare,
        _ => 0,
    };

    /// <summary>
    /// Takes the events of one frame. A button or key that changed already in this frame ends it: a press and release
    /// between two frames become two frames, and nothing is lost.
    /// </summary>
    internal static void BeginFrame()
    {
        lastPosition = mousePosition;
        Array.Clear(down);
        Array.Clear(up);
        keysDown.Clear();
        keysUp.Clear();
        mouseScroll = Vector2.zero;
        keysTyped.Clear();
        typedText = "";
        canceled = false;
        for (int i = 0; i < MostFingers; i++) more[i].BeginFrame();
        PlayFrame();
        while (events.TryPeek(out InputEvent e))
        {
            if (!Take(e)) break;
            events.Dequeue();
            Keep(e);
        }
        keptFromGames &= !down[0] && (held[0] || up[0]);
        LendFinger();
        TellTouches();
        FeelShaking();
        Gyroscope.Turn(held[1] && (keysHeld.Contains(Key.LeftControl) || keysHeld.Contains(Key.RightControl)) ? mousePosition - lastPosition : Vector2.zero);
        Application.SetWindowState(focused, minimised);
    }

    static bool Take(InputEvent e)
    {
        switch (e.kind)
        {
            case InputEvent.Kind.Move:
                // A press and a release count where they happened, however quickly the pointer moves on.
                if ((down[0] || up[0]) && e.position != mousePosition) return false;
                mousePosition = e.position;
                break;
            case InputEvent.Kind.Press:
                if (up[e.code] || down[e.code]) return false;
                if (held[e.code] || !InPicture(e.position)) break;
                mousePosition = e.position;
                held[e.code] = down[e.code] = true;
                break;
            case InputEvent.Kind.Release:
                if (down[e.code]) return false;
                if (!held[e.code]) break;
                mousePosition = e.position;
                held[e.code] = false;
                up[e.code] = true;
                break;
            case InputEvent.Kind.Wheel:
                mouseScroll += e.position;
                break;
            case InputEvent.Kind.KeyDown:
                if (keysUp.Contains((Key)e.code)) return false;
                if (keysHeld.Add((Key)e.code)) keysDown.Add((Key)e.code);
                keysTyped.Add((Key)e.code);
                break;
            case InputEvent.Kind.KeyUp:
                if (keysDown.Contains((Key)e.code)) return false;
                if (keysHeld.Remove((Key)e.code)) keysUp.Add((Key)e.code);
                break;
            case InputEvent.Kind.Text:
                typedText += e.text;
                break;
            case InputEvent.Kind.FocusLost:
                if (down[0] || down[1] || down[2] || Array.Exists(more, f => f.down)) return false;
                for (int i = 0; i < Buttons; i++)
                    if (held[i]) { held[i] = false; up[i] = true; canceled = true; }
                for (int i = 0; i < MostFingers; i++)
                    if (more[i].held) { more[i].Release(); canceled = true; }
                keysUp.UnionWith(keysHeld);
                keysHeld.Clear();
                focused = false;
                break;
            case InputEvent.Kind.FocusGained:
                focused = true;
                break;
            case InputEvent.Kind.Minimized:
                minimised = true;
                break;
            case InputEvent.Kind.Restored:
                minimised = false;
                break;
            case InputEvent.Kind.FingerDown or InputEvent.Kind.FingerMove or InputEvent.Kind.FingerUp:
                return TakeFinger(e);
            case InputEvent.Kind.Shake:
                jolt = Math.Max(jolt, e.position.x);
                break;
            case InputEvent.Kind.Quit:
                Application.quitAsked = true;
                break;
        }
        return true;
    }

    internal static bool InPicture(Vector2 p) => p.x >= 0 && p.y >= 0 && p.x < Screen.width && p.y < Screen.height;

    internal static void Reset()
    {
        StopFiles();
        ResetTouches();
        ResetShaking();
        events.Clear();
        Array.Clear(held);
        Array.Clear(down);
        Array.Clear(up);
        keysHeld.Clear();
        keysDown.Clear();
        keysUp.Clear();
        keysTyped.Clear();
        typedText = "";
        mousePosition = lastPosition = mouseScroll = default;
        textField = null;
        canceled = minimised = keptFromGames = false;
        focused = true;
        vibrations = 0;
        _multiTouch = true;
    }
}
