namespace ThePuppyDeteclive;

/// <summary>Pulls the wide field sideways with the finger. Whoever pulls taps no dog.</summary>
public class ScrollManager : Component, IUseGameProcessEvents
{
    public float MaxX = 10, MinX = -10;

    /// <summary>Metres that make a pull out of a tap.</summary>
    const float _dragThreshold = 0.05f;

    /// <summary>From the finger to the field.</summary>
    Vector3 _offset;

    /// <summary>Of the field, when the finger came or went.</summary>
    Vector3 _lastPos;

    /// <summary>The finger is pulling.</summary>
    bool _isProcessChildFunc;
    bool isHeld;
    Camera _mainCamSelf;
    Action _scrollControl;

    static TypeEventSystem events => GamePlayParams.MainEventSystem;

    public override void Awake() => RegisterAllEvents();

    public void RegisterAllEvents()
    {
        this.Listen<GameScrollLevelControllerStartEvent>(StartControl);
        this.Listen<GameWinEvent>(OnGameWin);
        this.Listen<GameFailEvent>(OnGameFail);
    }

    public override void Start() => _mainCamSelf = CamerasManager.Instance.MianCamera();
    public override void Update() => _scrollControl?.Invoke();

    public void StartControl(GameScrollLevelControllerStartEvent e) => _scrollControl = ScrollControl;
    public void OnGameWin(GameWinEvent e) => _scrollControl = null;
    public void OnGameFail(GameFailEvent e) => _scrollControl = null;

    void ScrollControl()
    {
        Vector3 field = transform.position, onScreen = _mainCamSelf.WorldToScreenPoint(field);
        Vector3 pointer = _mainCamSelf.ScreenToWorldPoint(new Vector3(Input.mousePosition.x, onScreen.y, onScreen.z));
        // The finger may have been there before the field.
        if (Input.GetMouseButtonDown(0) || (Input.GetMouseButton(0) && !isHeld))
        {
            _offset = field - pointer;
            _lastPos = field;
            _isProcessChildFunc = false;
        }
        isHeld = Input.GetMouseButton(0);
        if (isHeld)
        {
            float x = pointer.x + _offset.x;
            if (MathF.Abs(field.x - _lastPos.x) >= _dragThreshold && !_isProcessChildFunc)
            {
                BecomePull();
                events.Send<GameTutorialFourthLevelEndEvent>();
            }
            if (x >= MaxX || x <= MinX)
            {
                if (MathF.Abs(field.x - x) > _dragThreshold) BecomePull();
                x = x >= MaxX ? MaxX : MinX;
                _offset = field - pointer;
            }
            transform.position = new Vector3(x, field.y, pointer.z + _offset.z);
        }
        if (Input.GetMouseButtonUp(0))
        {
            // Whoever has found all dogs can't lose any more.
            if (GamePlayParams.GameCurrentState != GameCurrentState.HaveWon) events.Send<ReAddDogClickFuncEvent>();
            _lastPos = field;
        }
    }

    void BecomePull()
    {
        _isProcessChildFunc = true;
        events.Send<RemoveDogClickFuncEvent>();
    }
}
