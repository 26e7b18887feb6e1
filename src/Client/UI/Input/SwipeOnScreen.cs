namespace Ostrel.UI;

/// <summary>Tells the movement of one finger, in screen widths. It must go down beside the interface, and not at the left edge, where the joystick is.</summary>
[ScriptSlots]
public class SwipeOnScreen : Component
{
    public delegate void OnMoveHandler(Vector2 delta);
    public delegate void OnMoveEndHandler(Vector2 delta);

    const int NoFinger = -1;

    public event OnMoveHandler onMove;
    public event OnMoveEndHandler onMoveEnd;

    public float sensitive = 10;

    /// <summary>The share of the screen, from the left, where a swipe cannot begin.</summary>
    public float rangeForbidden = 0.3f;

    int m_FingerId = NoFinger;
    bool m_CanMove;

    public override void Update() => MobileInput();

    public void MobileInput()
    {
        if (ProcessFingers()) return;
        // The finger vanished without an end; a new one may have come in the same frame.
        m_FingerId = NoFinger;
        ProcessFingers();
    }

    /// <returns>Whether any touch concerned the followed finger.</returns>
    public bool ProcessFingers()
    {
        bool concerned = false;
        for (int i = 0; i < Input.touchCount; i++)
        {
            Touch touch = Input.GetTouch(i);
            if (touch.phase == TouchPhase.Began)
            {
                if (m_FingerId != NoFinger || IsOverInterface(touch.fingerId) || touch.position.x <= rangeForbidden * Screen.width) continue;
                m_FingerId = touch.fingerId;
            }
            else if (touch.fingerId != m_FingerId) continue;
            else if (touch.phase == TouchPhase.Moved) TellMove(sensitive * touch.deltaPosition / Screen.width);
            else if (touch.phase != TouchPhase.Stationary)
            {
                TellEnd();
                m_FingerId = NoFinger;
            }
            concerned = true;
        }
        return concerned;
    }

    /// <summary>The same for a mouse, for scripts that call it each frame.</summary>
    public void DeskopInput()
    {
        if (Input.GetMouseButtonDown(0) && !IsOverInterface(0)) m_CanMove = Input.mousePosition.x > rangeForbidden * Screen.width;
        if (Input.GetMouseButtonUp(0))
        {
            m_CanMove = false;
            TellEnd();
        }
        if (!Input.GetMouseButton(0) || !m_CanMove) return;
        Vector2 way = new(Input.GetAxis("Mouse X"), Input.GetAxis("Mouse Y"));
        if (way.x != 0 || way.y != 0) TellMove(sensitive * way / Screen.width);
    }

    // Without a closure, as it comes each frame.
    void TellMove(Vector2 delta)
    {
        foreach (OnMoveHandler one in Delegate.EnumerateInvocationList(onMove)) Guard.Run(static told => told.one(told.delta), (one, delta), this);
    }

    void TellEnd() => Guard.Each(onMoveEnd, static one => one(Vector2.zero), this);

    static bool IsOverInterface(int finger) => EventSystem.current != null && EventSystem.current.IsPointerOver(finger);
}
