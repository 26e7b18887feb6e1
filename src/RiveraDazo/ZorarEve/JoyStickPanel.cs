namespace ZorarEve;

/// <summary>A stick that appears below the finger. It tells in every frame how far the finger is from its middle, in canvas units.</summary>
public class JoyStickPanel : Component
{
    public const float FollowSpeed = 1;

    /// <summary>How far the knob leaves the middle; a finger may go farther.</summary>
    public const float Radius = 95;

    /// <summary>Nothing reads it.</summary>
    public bool _isVisible;
    Vector2? _canvasSize;
    Rectangle _joyStickBackRect, _stickRect;

    /// <summary>Unseen, right below the finger.</summary>
    Rectangle _stickRectClone;

    /// <summary>Where the finger went down. It comes after one that goes too far.</summary>
    Vector3 _downPos;
    bool _down;
    Action<Vector2> _onJoyStickInput;
    public Image triggerRegionImage;

    /// <summary>-1: the mouse.</summary>
    [NotStored] public int touchFingerId = -1;

    /// <summary>Of the canvas around it, as it was at the first question.</summary>
    public Vector2 CanvasSize => _canvasSize ??= GetComponentInParent<Canvas>().rectangle.rect.size;

    static PlayerMoveControllerPanel controls => UIManager.Instance.playerMoveControllerPanel;

    public override void Awake()
    {
        _joyStickBackRect = (Rectangle)transform.Find("JoyStickBack");
        _stickRect = (Rectangle)_joyStickBackRect.Find("Stick");
        _stickRectClone = (Rectangle)Copy(_stickRect.gameObject, transform).transform;
        _stickRectClone.GetComponent<Image>().color = Hidden;
        ShowJoyStickRender();
        _stickRect.localPosition = Vector3.zero;
        var area = triggerRegionImage.GetComponent<ImageOnMouseDownAndUp>();
        area.OnMouseDown += OnMouseDown;
        area.OnMouseUp += OnMouseUp;
    }

    static Color Hidden => new(1, 1, 1, 0);

    public override void Start()
    {
        GameManager.Instance.OnGameOver += _ => OnMouseUp(Vector2.zero);
        GameManager.Instance.onGameTimeOver += () => OnMouseUp(Vector2.zero);
        // A thumb that waited for the camera's flight to end steers at once.
        EventSystem.GiveWaitingFinger(triggerRegionImage.gameObject);
    }

    public JoyStickPanel OnJoyStickInput(Action<Vector2> action)
    {
        _onJoyStickInput += action;
        return this;
    }

    public void ShowJoyStickRender() => Show(true);
    public void HideJoyStickRender() => Show(false);

    void Show(bool visible)
    {
        _joyStickBackRect.gameObject.SetActive(visible);
        _stickRectClone.gameObject.SetActive(visible);
    }

    public void SetJoystickInvisible() => _stickRect.GetComponent<Image>().color = _joyStickBackRect.GetComponent<Image>().color = Hidden;

    Vector2 ToPanel(Vector2 screen) => GandryToolKit.Instance.ScreenToGuiPosition(screen, (Rectangle)transform.parent, GameManager.Instance.uiCamera);

    public void OnMouseDown(Vector2 point)
    {
        (_downPos, _down) = (point, true);
        _joyStickBackRect.localPosition = ToPanel(point);
        if (controls.arrowMoveActive) controls.TempSetArrowMove(false);
        // Another one may have come down elsewhere in the same frame.
        foreach (Touch touch in Input.touches)
            if (touch.phase == TouchPhase.Began && touch.position == point) touchFingerId = touch.fingerId;
    }

    public override void Update()
    {
        if (!_down)
        {
            _onJoyStickInput?.Invoke(Vector2.zero);
            return;
        }
        if (controls.arrowMoveActive) controls.TempSetArrowMove(false);
        Vector2 finger = touchFingerId < 0 ? Input.mousePosition : Array.Find(Input.touches, touch => touch.fingerId == touchFingerId).position;
        _stickRectClone.localPosition = ToPanel(finger);
        _stickRect.position = _stickRectClone.position;
        Vector3 offset = _stickRect.localPosition;
        if (offset.magnitude > Radius)
        {
            _stickRect.localPosition = offset.normalized * Radius;
            _downPos = Vector3.Lerp(_downPos, finger, Clock.deltaTime * FollowSpeed);
        }
        _onJoyStickInput?.Invoke(offset);
    }

    public void OnMouseUp(Vector2 point)
    {
        _down = false;
        _stickRect.localPosition = Vector3.zero;
        _joyStickBackRect.anchoredPosition = ((Rectangle)triggerRegionImage.transform).anchoredPosition;
        if (controls.arrowMoveActive) controls.TempSetArrowMove(true);
        touchFingerId = -1;
    }
}
