namespace vuskVuduzUzizo.Plugins.Merovin.YebCore.Manager;

/// <summary>
/// Tells of fingers, apart for those that began on the interface and those in the scene, and of two that pinch or turn.
/// An app that wants it asks for its <see cref="BaseManager{T}.Instance"/> once.
/// </summary>
public class InputManager : BaseManager<InputManager>
{
    public class ClickStatus
    {
        public bool IsDown;

        /// <summary>In this frame.</summary>
        public bool IsMove;

        /// <summary>It began on the interface, wherever it is now.</summary>
        public bool IsOverUI;

        // In screen pixels.
        public Vector2 Position, Delta;
    }

    public delegate void WheelEvent(float value);
    public delegate void KeyCodeEvent(Key key);
    public delegate void ClickEvent(int fingerId, ClickStatus status);

    /// <summary>How nearly a finger moves towards or away from the other when they pinch: the cosine of the angle.</summary>
    const float Straight = 0.95f;

    /// <summary>Whole degrees that two fingers have turned.</summary>
    public event WheelEvent onRotateEvent;

    /// <summary>Pixels that two fingers have moved apart.</summary>
    public event WheelEvent onWheelEvent;

    // Kept for who listens: no key is read.
    public event KeyCodeEvent onkeyCodeDownEvent { add { } remove { } }
    public event KeyCodeEvent onKeyCodeUpEvent { add { } remove { } }

    public event ClickEvent onDown, onUp, onDrag, onDownScene, onUpScene, onDragScene, onDownUI, onUpUI, onDragUI;

    /// <summary>By the number of the finger.</summary>
    public readonly Dictionary<int, ClickStatus> ClickMap = Enumerable.Range(0, 11).ToDictionary(id => id, _ => new ClickStatus());

    EventSystem eventSys;
    bool touchEnabled = true;

    /// <summary>Fingers from this number on are passed over.</summary>
    public int MAX_SUPPORT_FINGERID => 10;

    /// <summary>Also switches the interface off.</summary>
    public void SetInputEnabled(bool bTouchEnabled)
    {
        touchEnabled = bTouchEnabled;
        if (eventSys == null) eventSys = EventSystem.current;
        if (eventSys != null) eventSys.enabled = bTouchEnabled;
    }

    public bool GetInputEnabled() => touchEnabled;

    public bool IsOverGUI() => EventSystem.current.Exists(out EventSystem system) && system.IsPointerOver();

    /// <returns>The object of the flat collider under a point of the screen, or null.</returns>
    public GameObject DetectHit(Vector2 position)
    {
        if (!Camera.main.Exists(out Camera camera)) return null;
        return Physics2D.At(camera.ScreenToWorldPoint(position)).Exists(out Collider2D hit) ? hit.gameObject : null;
    }

    public override void Update()
    {
        if (!touchEnabled || Input.touchCount == 0) return;
        Touch[] touches = [.. Input.touches.Where(touch => touch.fingerId < MAX_SUPPORT_FINGERID)];
        // First where all of them are, so that who hears of one finger can ask for the others.
        foreach (Touch touch in touches) Take(touch, ClickMap[touch.fingerId]);
        foreach (Touch touch in touches) Tell(touch, ClickMap[touch.fingerId]);
        FeelTwo(ClickMap[0], ClickMap[1]);
    }

    void Take(Touch touch, ClickStatus status)
    {
        status.IsMove = touch.phase == TouchPhase.Moved;
        if (touch.phase is TouchPhase.Ended or TouchPhase.Canceled)
        {
            status.IsDown = false;
            return;
        }
        (status.Position, status.Delta) = (touch.position, status.IsMove ? touch.deltaPosition : Vector2.zero);
        if (touch.phase == TouchPhase.Began) (status.IsDown, status.IsOverUI) = (true, IsOverGUI());
    }

    void Tell(Touch touch, ClickStatus status)
    {
        int id = touch.fingerId;
        switch (touch.phase)
        {
            case TouchPhase.Ended:
                onUp?.Invoke(id, status);
                (status.IsOverUI ? onUpUI : onUpScene)?.Invoke(id, status);
                break;
            case TouchPhase.Moved:
                onDrag?.Invoke(id, status);
                if (status.IsDown) (status.IsOverUI ? onDragUI : onDragScene)?.Invoke(id, status);
                break;
            case TouchPhase.Began:
                onDown?.Invoke(id, status);
                // Asked again: who heard of the press may have opened something.
                (IsOverGUI() ? onDownUI : onDownScene)?.Invoke(id, status);
                break;
        }
    }

    void FeelTwo(ClickStatus first, ClickStatus second)
    {
        if (!first.IsDown || !second.IsDown || first.IsOverUI || second.IsOverUI || !(first.IsMove || second.IsMove)) return;
        ClickStatus mover = first.IsMove ? first : second;
        Vector2 apart = first.Position - second.Position;
        if (MathF.Abs(Vector2.Dot(apart.normalized, mover.Delta.normalized)) > Straight)
        {
            Vector2 before = mover == first ? apart - mover.Delta : apart + mover.Delta;
            onWheelEvent?.Invoke(apart.magnitude - before.magnitude);
            return;
        }
        // Kept: across the left side this jumps by a whole turn.
        float degrees = MathF.Round((Angle(apart) - Angle(apart - first.Delta + second.Delta)) * Maths.ToDegrees);
        if (degrees != 0) onRotateEvent?.Invoke(degrees);
    }

    static float Angle(Vector2 way) => MathF.Atan2(way.y, way.x);

    public override void OnDestroy() => Instance = null;
}
