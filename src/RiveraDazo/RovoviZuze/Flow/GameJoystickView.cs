namespace RiveraDazo.RovoviZuze.Game.Script;

/// <summary>A stick that appears where the finger goes down.</summary>
public class GameJoystickView : Component
{
    float _horizontal, _vertical;

    /// <summary>Where the knob is, from its middle.</summary>
    public float Horizontal => _horizontal;
    public float Vertical => _vertical;

    /// <summary>The ground, seen while the finger is down; an arrow that turns to the finger; the knob.</summary>
    public Transform mBg, mDirection, mTouch;

    /// <summary>On the screen.</summary>
    Vector2 _mStartPosition;
    float _mRadius;
    Vector2 direction;

    static float _getAngle;

    public override void Awake() => _mRadius = ((Rectangle)mTouch).rect.width / 2;

    public override void Start() => mBg.gameObject.SetActive(false);

    static Vector3 ToLocal(Transform space, Vector2 screen)
    {
        ((Rectangle)space).ScreenToLocal(screen, UIRoot.Instance.UICamera, out Vector2 local);
        return local;
    }

    // The smallest move steers already.
    public override void OnInitializePotentialDrag(PointerEvent e) => e.useDragThreshold = false;

    public override void OnPointerDown(PointerEvent e)
    {
        _mStartPosition = e.position;
        mBg.localPosition = ToLocal(UIRoot.Instance.GameRT, _mStartPosition);
    }

    public override void OnDrag(PointerEvent e)
    {
        mBg.gameObject.SetActive(true);
        Vector2 delta = e.position - _mStartPosition;
        direction = delta.normalized;
        mDirection.localEulerAngles = new Vector3(0, 0, -GetAngle(direction));
        mTouch.localPosition = ToLocal(mTouch.parent, _mStartPosition + direction * MathF.Min(delta.magnitude, _mRadius));
        (_horizontal, _vertical) = (mTouch.localPosition.x, mTouch.localPosition.y);
    }

    public override void OnPointerUp(PointerEvent e)
    {
        direction = (e.position - _mStartPosition).normalized;
        mDirection.localRotation = Rotation.identity;
        mTouch.localPosition = Vector3.zero;
        OnReset();
        mBg.gameObject.SetActive(false);
    }

    public void OnReset() => _horizontal = _vertical = 0;

    /// <summary>The bearing of a way: 0 up, 90 to the right.</summary>
    public static float getAngle(float x, float y)
    {
        float a = MathF.Atan2(y, x) * -57.29578f + 90;
        _getAngle = (a + 360) % 360;
        return GetFloat2(_getAngle);
    }

    public static float GetAngle(Vector2 dir) => getAngle(dir.x, dir.y);

    /// <summary>Two decimals; the rest is cut off.</summary>
    public static float GetFloat2(float f) => MathF.Truncate(f * 100) / 100;
}
