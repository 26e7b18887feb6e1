namespace RiveraDazo.ZadeDud;

/// <summary>A ring where the finger went down, and a knob that follows it up and down.</summary>
public class BubbleJoyStick : Component
{
    public enum JoystickUsedType { None, Touch, Mouse }

    /// <summary>The height of the screen for which the ring is drawn, and the lowest part of the screen, in which nobody steers.</summary>
    const float Drawn = 1280;
    const int LowestPart = 8;

    /// <summary>Up to each height of the screen, in pixels: by how much the ring is made smaller.</summary>
    static readonly (int height, float factor)[] fits = [(1280, 1.2f), (1920, 0.88f), (2160, 0.8f), (2560, 0.65f), (2960, 0.57f), (int.MaxValue, 0.45f)];

    public Image banMask_Img;

    /// <summary>Ring and knob.</summary>
    public GameObject circle, dot;
    Vector2 touchPosition, moveDirection;

    /// <summary>Of the knob, in the ring's units.</summary>
    public float maxRadius;
    [NotStored] public bool IsTouched;
    [NotStored] public float Horizontal, Vertical;
    public float speedKoef = 1.5f;
    [NotStored] public bool canInput;
    Camera uicam;
    Rectangle rectParent;
    PolygonCollider2D _collider2D;

    /// <summary>The first touch closes the lesson.</summary>
    [NotStored] public bool isTut;
    [NotStored] public float targetAlpha;

    /// <summary>The finger went down where nobody steers.</summary>
    bool isRefused;

    public float angle => MathF.Atan2(Horizontal, Vertical) * Maths.ToDegrees;

    public override void Awake() => Show(false);

    public void Init()
    {
        _collider2D = GetComponent<PolygonCollider2D>();
        canInput = true;
        uicam = Managers.cameras.uiCam;
        rectParent = (Rectangle)transform.parent;
        gameObject.SetActive(true);
        circle.transform.localScale = Vector3.one * (Screen.height / Drawn * Array.Find(fits, fit => Screen.height <= fit.height).factor);
    }

    void Show(bool isOn)
    {
        circle.SetActive(isOn);
        dot.SetActive(isOn);
    }

    /// <summary>The finger, else the mouse. Its number says which.</summary>
    public Touch GetTouch()
    {
        Touch touch = default;
        if (Input.touchCount > 0)
        {
            touch = Input.GetTouch(0);
            touch.fingerId = (int)JoystickUsedType.Touch;
        }
        else if (Input.GetMouseButton(0)) (touch.position, touch.fingerId, touch.phase) = (Input.mousePosition, (int)JoystickUsedType.Mouse, TouchPhase.Moved);
        return touch;
    }

    public override void Update()
    {
        if (!canInput) return;
        Touch touch = GetTouch();
        var source = (JoystickUsedType)touch.fingerId;
        if (source == JoystickUsedType.None)
        {
            IsTouched = false;
            Rest();
            dot.transform.localPosition = Vector3.zero;
            return;
        }
        bool isLow = touch.position.y < Screen.height / LowestPart;
        if (source == JoystickUsedType.Mouse && isLow) return;
        if (rectParent.ScreenToWorld(touch.position, uicam, out Vector3 place)) touchPosition = place;
        if (touch.phase == TouchPhase.Ended)
        {
            // Another finger that is still down begins anew.
            IsTouched = false;
            Rest();
            return;
        }
        bool isNew = !IsTouched || touch.phase == TouchPhase.Began;
        IsTouched = true;
        if (isNew)
        {
            isRefused = isLow;
            if (isLow) return;
            Begin();
            if (source == JoystickUsedType.Touch) return;
        }
        // A finger that went down too low steers only after it was lifted.
        if (!isRefused && touch.phase != TouchPhase.Canceled) MovePlayer();
    }

    void Begin()
    {
        if (isTut)
        {
            ((BubbleGameMgr)Managers.referee).CloseTut();
            isTut = false;
        }
        Managers.messages.SendMessage(UIMessageType.HasInput, null);
        Show(true);
        circle.transform.position = dot.transform.position = touchPosition;
    }

    void Rest()
    {
        Horizontal = Vertical = 0;
        Show(false);
    }

    public void MovePlayer()
    {
        Transform knob = dot.transform;
        knob.position = new Vector3(knob.position.x, touchPosition.y, circle.transform.position.z);
        Vector3 way = knob.localPosition;
        if (way.magnitude > maxRadius) knob.localPosition = way.normalized * maxRadius;
        moveDirection = (touchPosition - (Vector2)circle.transform.position) * speedKoef;
        (Horizontal, Vertical) = (moveDirection.x, moveDirection.y);
    }

    /// <summary>The vertical part comes first.</summary>
    public Vector2 GetJoy() => new(Vertical, Horizontal);

    /// <summary>Kept for the tools: the knob goes to the ring's nearest point.</summary>
    public void SetRightPos(Vector2 curInputPos)
    {
        Vector2 nearest = _collider2D.ClosestPoint(curInputPos);
        ((Rectangle)dot.transform).anchoredPosition = nearest;
        Log.Info("right" + nearest);
    }

    /// <summary>Kept for the tools: fades the mask towards targetAlpha.</summary>
    public void CheckDirReverse()
    {
        Color color = banMask_Img.color;
        if (MathF.Abs(color.a - targetAlpha) <= 0.05f) return;
        color.a = Maths.Lerp(color.a, targetAlpha, Clock.fixedDeltaTime * 10);
        banMask_Img.color = color;
    }
}
