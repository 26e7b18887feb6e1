namespace vuskDaroRavuve.Scripts.UI;

/// <summary>A stick that appears where the finger touches. It tells in world units how far the finger is from its middle.</summary>
public class JoystickUI : Component
{
    /// <summary>The stick stays where its template has it.</summary>
    public bool isFixJoyPos;

    /// <summary>Of the canvas.</summary>
    public Camera uiCamera;

    /// <summary>Shows where the middle is, so that one sees the way from it to the finger.</summary>
    public Transform ring;
    Rectangle simpleTouch, area, joystick;
    Vector3 globalMousePos, startPos, dragOffset, dragDeltaOffset;

    /// <summary>Also while the stick is hidden.</summary>
    [NotStored] public bool isDragged;

    /// <summary>Where the middle is.</summary>
    public Action<Vector3> onTouchDown, onBeginDrag;
    public Action onEndDrag, onTouchUp;

    /// <summary>From the middle to the finger, and its way since the last event.</summary>
    public Action<Vector3, Vector3> onDrag;

    /// <summary>The middle comes after a finger that goes too far, so that it turns back at once.</summary>
    public bool isJoyCenterFollowTouchPoint = true;
    public float JoyCenterFollowMaxDistance = 1.5f;

    public override void Awake()
    {
        simpleTouch = (Rectangle)transform.Find("SimpleTouch");
        joystick = (Rectangle)simpleTouch.Find("Joystick");
        area = (Rectangle)transform.Find("TouchArea");
        startPos = joystick.position;
    }

    /// <summary>A thumb that stayed down since the last field goes on steering, from where it is by now; a new one may have waited for this one.</summary>
    public override void OnEnable()
    {
        if (isDragged)
        {
            onBeginDrag?.Invoke(startPos);
            Steer(Input.mousePosition);
            return;
        }
        Rest();
        EventSystem.GiveWaitingFinger(gameObject);
    }

    void Rest()
    {
        joystick.localPosition = Vector3.zero;
        ring.position = simpleTouch.position;
    }

    /// <summary>A stick that is gone steers nothing.</summary>
    public override void OnDisable() => onEndDrag?.Invoke();

    Vector3 ToWorld(Vector2 finger)
    {
        area.ScreenToWorld(finger, uiCamera, out globalMousePos);
        return globalMousePos;
    }

    public override void OnPointerDown(PointerEvent e)
    {
        Vector3 point = ToWorld(e.position);
        if (isFixJoyPos) dragOffset = dragDeltaOffset = point - startPos;
        else simpleTouch.position = startPos = point;
        ring.position = startPos;
        onTouchDown?.Invoke(startPos);
    }

    // The smallest move steers already.
    public override void OnInitializePotentialDrag(PointerEvent e) => e.useDragThreshold = false;

    public override void OnBeginDrag(PointerEvent e)
    {
        isDragged = true;
        onBeginDrag?.Invoke(startPos);
    }

    public override void OnDrag(PointerEvent e) => Steer(e.position);

    void Steer(Vector2 finger)
    {
        Vector3 point = ToWorld(finger);
        if (isJoyCenterFollowTouchPoint) startPos = SceneUtil.GetFollowPoint(point, startPos, JoyCenterFollowMaxDistance);
        ring.position = startPos;
        dragDeltaOffset = point - joystick.position;
        joystick.position = point;
        dragOffset = point - startPos;
        onDrag?.Invoke(dragOffset, dragDeltaOffset);
    }

    public override void OnEndDrag(PointerEvent e)
    {
        isDragged = false;
        Rest();
        onEndDrag?.Invoke();
    }

    public override void OnPointerUp(PointerEvent e) => onTouchUp?.Invoke();
}
