namespace Engine;

/// <summary>
/// What a pointer does. One record for each pointer, updated in place: who keeps it sees the present state. A new one with
/// only a position is enough to ask what lies there.
/// </summary>
public partial class PointerEvent : InterfaceEvent
{
    public enum Button { Left, Right, Middle }

    /// <summary>0 the left button or first finger, from 1 on the further fingers, -2 the right and -3 the middle button. -1 is no pointer.</summary>
    public int id;
    public Button button;

    /// <summary>Screen pixels from the lower left corner.</summary>
    public Vector2 position;

    /// <summary>The movement since the last frame.</summary>
    public Vector2 delta;
    public Vector2 pressPosition;

    /// <summary>How far the wheel wants to move a view, in canvas units: 100 a notch; away from the user is positive.</summary>
    public Vector2 scrollDelta;

    /// <summary>What lies under the pointer, and what lay there when it was pressed.</summary>
    public PointerHit hit, pressHit;

    /// <summary>Clicks on one object in quick succession.</summary>
    public int clickCount;

    /// <summary>Real seconds since the start, at the last press.</summary>
    public float clickTime;

    public bool dragging;

    /// <summary>Off: the drag begins with the first movement. Handlers of the potential drag may switch it.</summary>
    public bool useDragThreshold = true;

    /// <summary>The object that took the press, and its pointer up will come to it.</summary>
    public GameObject pressed;

    /// <summary>The object that gets the drag.</summary>
    public GameObject dragged;

    /// <summary>The object that gets the click, when the pointer is still over it at the end.</summary>
    public GameObject clickTarget;

    /// <summary>The camera through which the press was seen; null for overlays.</summary>
    public Camera pressCamera => pressHit.raycaster == null ? null : pressHit.raycaster.eventCamera;

    /// <summary>The camera through which the object under the pointer is seen.</summary>
    public Camera enterCamera => hit.raycaster == null ? null : hit.raycaster.eventCamera;

    public GameObject entered => hit.gameObject;

    internal readonly List<GameObject> hovered = new();
    internal GameObject lastPressed;
    internal bool isDown, mayClick;
}
