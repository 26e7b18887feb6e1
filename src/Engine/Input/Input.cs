using System;
using System.Collections.Generic;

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
    static Vector2 lastPosition;
    static bool canceled;

    /// <summary>The pointer in picture pixels from the lower left corner.</summary>
    public static Vector2 mousePosition { get; private set; }
    public static Vector2 mouseScroll { get; private set; }

    /// <summary>Characters typed since the last frame, for text fields.</summary>
    public static string typedText { get; private set; } = "";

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

    /// <summary>Tells what happened outside. May be called at any time on the main thread; frames take it in order.</summary>
    public static void Inject(InputEvent e) => events.Enqueue(e);

    public static bool GetMouseButton(int button) => held[button];
    public static bool GetMouseButtonDown(int button) => down[button];
    public static bool GetMouseButtonUp(int button) => up[button];

    public static int touchCount => held[0] || up[0] ? 1 : 0;

    public static Touch GetTouch(int index)
    {
        if (index < 0 || index >= touchCount) throw new ArgumentOutOfRangeException(nameof(index), index, "There are " + touchCount + " touches");
        return new Touch
        {
            position = mousePosition,
            deltaPosition = down[0] ? Vector2.zero : mousePosition - lastPosition,
            tapCount = 1,
            phase = down[0] ? TouchPhase.Began
                : up[0] ? (canceled ? TouchPhase.Canceled : TouchPhase.Ended)
                : mousePosition != lastPosition ? TouchPhase.Moved : TouchPhase.Stationary,
        };
    }

    public static Touch[] touches => touchCount == 0 ? [] : [GetTouch(0)];

    public static bool GetKey(Key key) => Seen(key) && keysHeld.Contains(key);
    public static bool GetKeyDown(Key key) => Seen(key) && keysDown.Contains(key);
    public static bool GetKeyUp(Key key) => Seen(key) && keysUp.Contains(key);

    public static bool anyKeyDown => down[0] || down[1] || down[2] || (textField is null && keysDown.Count > 0);
    public static bool anyKey => held[0] || held[1] || held[2] || (textField is null && keysHeld.Count > 0);

    static bool Seen(Key key) =>
        textField is null && (Host.current?.options.developer == true || Array.IndexOf(forGames, key) >= 0);

    /// <summary>The host's own keys, such as the back key; games use <see cref="GetKeyDown"/>.</summary>
    public static bool DeveloperKey(Key key) => keysDown.Contains(key);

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
        typedText = "";
        canceled = false;
        while (events.TryPeek(out InputEvent e))
        {
            if (!Take(e)) break;
            events.Dequeue();
        }
    }

    static bool Take(InputEvent e)
    {
        switch (e.kind)
        {
            case InputEvent.Kind.Move:
                mousePosition = e.position;
                break;
            case InputEvent.Kind.Press:
                if (up[e.code] || down[e.code]) return false;
                if (held[e.code] || !Inside(e.position)) break;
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
                break;
            case InputEvent.Kind.KeyUp:
                if (keysDown.Contains((Key)e.code)) return false;
                if (keysHeld.Remove((Key)e.code)) keysUp.Add((Key)e.code);
                break;
            case InputEvent.Kind.Text:
                typedText += e.text;
                break;
            case InputEvent.Kind.FocusLost:
                if (down[0] || down[1] || down[2]) return false;
                for (int i = 0; i < Buttons; i++)
                    if (held[i]) { held[i] = false; up[i] = true; canceled = true; }
                keysUp.UnionWith(keysHeld);
                keysHeld.Clear();
                Application.TellFocus(false);
                break;
            case InputEvent.Kind.FocusGained:
                Application.TellFocus(true);
                break;
        }
        return true;
    }

    static bool Inside(Vector2 p) => p.x >= 0 && p.y >= 0 && p.x < Screen.width && p.y < Screen.height;

    internal static void Reset()
    {
        events.Clear();
        BeginFrame();
        Array.Clear(held);
        keysHeld.Clear();
        mousePosition = lastPosition = default;
        textField = null;
        _multiTouch = true;
    }
}
