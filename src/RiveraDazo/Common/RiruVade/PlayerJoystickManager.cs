namespace vusk.RiruVade;

/// <summary>A joystick that appears where the finger goes down, once it stays and moves.</summary>
public class PlayerJoystickManager : Component
{
    /// <summary>Seconds; what is shorter is a tap.</summary>
    const float Hold = 0.2f;

    /// <summary>The background, an arrow in the direction, and the knob.</summary>
    public Transform mBg, mDirection, mTouch;
    public Camera _uiCamera;

    /// <summary>For scripts; nothing calls them here.</summary>
    public Action PointDownAction, PointUpAction;

    /// <summary>How far the knob goes, in pixels.</summary>
    public float mRadius;
    public float _distance;
    public Vector2 direction;

    public static float getAngle_angle;
    public static bool _isDrag;

    /// <summary>The player's heading.</summary>
    public static Rotation PlayerDirection = Rotation.identity;

    protected Vector2 mStartPosition;
    protected float mDownTime;

    /// <summary>Where the finger is that holds the stick.</summary>
    Vector2? finger;

    public override void Start()
    {
        mRadius = 30;
        // The last game may have been closed in the middle of a drag.
        _isDrag = false;
        mBg.gameObject.SetActive(false);
        if (_uiCamera != null) _distance = transform.localPosition.z - _uiCamera.transform.localPosition.z;
    }

    public override void OnPointerDown(PointerEvent e)
    {
        mStartPosition = e.position;
        mDownTime = Clock.time;
        _isDrag = false;
        finger = null;
        mBg.localPosition = ToLocal(transform.parent, mStartPosition);
    }

    public override void OnDrag(PointerEvent e) => finger = e.position;

    // A finger that rests after its way still steers.
    public override void Update()
    {
        if (finger is not null && Clock.time - mDownTime >= Hold) Steer();
    }

    protected virtual void Steer()
    {
        Vector2 way = finger.Value - mStartPosition;
        direction = way.normalized;
        _isDrag = true;
        mBg.gameObject.SetActive(true);
        mDirection.localEulerAngles = new Vector3(0, 0, -getAngle(direction));
        mTouch.localPosition = ToLocal(mTouch.parent, mStartPosition + direction * Math.Min(way.magnitude, mRadius));
        PlayerDirection = Rotation.Euler(0, -mDirection.localEulerAngles.z, 0);
    }

    public override void OnPointerUp(PointerEvent e)
    {
        finger = null;
        if (_uiCamera == null) return;
        direction = (e.position - mStartPosition).normalized;
        mDirection.localRotation = Rotation.identity;
        mTouch.localPosition = Vector3.zero;
        mBg.gameObject.SetActive(false);
        _isDrag = false;
    }

    // No finger is lifted for who is switched off, and the stick would go on steering once it is back.
    public override void OnDisable()
    {
        finger = null;
        _isDrag = false;
        if (mBg != null) mBg.gameObject.SetActive(false);
    }

    Vector3 ToLocal(Transform area, Vector2 screen)
    {
        ((Rectangle)area).ScreenToLocal(screen, _uiCamera, out Vector2 local);
        return local;
    }

    /// <summary>Degrees with the clock, 0 is up.</summary>
    public float getAngle(Vector2 dir)
    {
        getAngle_angle = (MathF.Atan2(dir.y, dir.x) * -57.29578f + 90 + 360) % 360;
        return GetFloat2(getAngle_angle);
    }

    /// <summary>Without what comes after the second decimal.</summary>
    public float GetFloat2(float f) => MathF.Truncate(f * 100) / 100;
}
