namespace BrickTower;

/// <summary>A stick that appears where the finger goes down, and comes after a finger that goes too far.</summary>
public class VariableJoystick : Component
{
    /// <summary>Where its middle is, and the finger's place on it.</summary>
    public Rectangle ring, knob;

    /// <summary>How far the knob goes, in units of the canvas.</summary>
    public float reach = 110;

    /// <summary>Each from -1 to 1.</summary>
    public float Horizontal => way.x;
    public float Vertical => way.y;

    Vector2 way, middle;

    public override void Start()
    {
        ring.gameObject.SetActive(false);
        // A thumb that went down early steers at once.
        EventSystem.GiveWaitingFinger(gameObject);
    }

    /// <summary>The smallest move steers already.</summary>
    public override void OnInitializePotentialDrag(PointerEvent e) => e.useDragThreshold = false;

    public override void OnPointerDown(PointerEvent e)
    {
        middle = ToLocal(e);
        Show(middle);
        ring.gameObject.SetActive(true);
    }

    public override void OnDrag(PointerEvent e) => Show(ToLocal(e));

    public override void OnPointerUp(PointerEvent e)
    {
        way = Vector2.zero;
        ring.gameObject.SetActive(false);
    }

    void Show(Vector2 finger)
    {
        Vector2 off = finger - middle;
        if (off.magnitude > reach) middle = finger - off.normalized * reach;
        way = (finger - middle) / reach;
        ring.localPosition = middle;
        knob.localPosition = finger - middle;
    }

    Vector2 ToLocal(PointerEvent e)
    {
        ((Rectangle)transform).ScreenToLocal(e.position, TempUIManager.Instance.gameCamera, out Vector2 local);
        return local;
    }
}
