/// <summary>
/// Slides the map's camera over the ground under one finger, keeps it within a rectangle and lets it glide on. Scripts fly it
/// to places and lock it while windows are open.
/// </summary>
public partial class WorldMapCamCtrl : Component
{
    public const float SMOOTH_MOVE_ADD_SPEED_PERCEN = 0.1f, SMOOTH_MOVE_SUB_SPEED_PERCEN = 0.1f;
    public static float SMOOTH_MOVE_TIME = 0.5f;

    /// <summary>Shorter flights are none.</summary>
    public static float SMOOTH_MOVE_MIN_DIS = 0.01f;

    const float LeastSpeed = 0.01f;

    public float MIN_X = -5.86f, MAX_X = 5.86f, MIN_Z = -5.86f, MAX_Z = 5.86f;

    /// <summary>How far from the camera points of the screen become points of the world.</summary>
    public float rayPlaneZ = 1;

    public Vector3 m_dragSpeed = new(3, 0, 2);

    /// <summary>So many of the last steps decide how fast the camera glides on.</summary>
    public int m_recordLength = 10;

    public Vector3 m_addSpeed = new(30, 0, 2);

    /// <summary>Of the first speed, lost in each frame, however long that is.</summary>
    public float m_resistance = 0.015f;

    Transform _tran;
    Camera _cam;
    WorldMapCamState _cameraState;
    bool _bLegalDrag, m_isDragMoving, _bCanTouch = true;
    int _iCurMoveTouchIndex, m_curIndex, _lockCount;
    Vector3 _lastTouchPos, m_offset, m_curSpeed, m_minSpeed;
    Vector3[] m_record;

    // Scripts may fly the camera before its first frame.
    public override void Awake() => (_tran, _cam) = (transform, GetComponent<Camera>());

    public override void Start() => m_record = new Vector3[m_recordLength];

    public override void LateUpdate()
    {
        bool isFree = _cameraState == WorldMapCamState.Normal && _bCanTouch;
        // The drag that was cut short by a lock is over. Else the click that ends the lock would let the map glide.
        if (!isFree && Input.GetMouseButtonDown(0)) _bLegalDrag = false;
        if (_cameraState == WorldMapCamState.SmoothMove) Fly();
        else if (isFree && (_bLegalDrag || !UITools.IsClickUI()) && PointerPlace.IsOnScreen(Input.mousePosition))
        {
            if (Input.mousePresent) FollowMouse();
            else FollowTouches();
        }
        if (!m_isDragMoving) return;
        m_curSpeed = new Vector3(Slower(m_curSpeed.x, m_minSpeed.x), 0, Slower(m_curSpeed.z, m_minSpeed.z));
        MoveCamera(m_curSpeed * Clock.deltaTime);
        if (m_curSpeed.magnitude <= LeastSpeed) m_isDragMoving = false;
    }

    static float Slower(float speed, float by)
    {
        float next = speed - by;
        return speed >= 0 == next <= 0 ? 0 : next;
    }

    static float Round6(float value) => MathF.Round(value * 1000000) / 1000000;

    void MoveCamera(Vector3 step)
    {
        Vector3 place = _tran.position;
        _tran.position = new Vector3(
            Round6(Math.Max(MIN_X, Math.Min(place.x + step.x, MAX_X))), place.y, Round6(Math.Max(MIN_Z, Math.Min(place.z + step.z, MAX_Z))));
    }

    Vector3 Step(Vector3 from, Vector3 to) => new(m_dragSpeed.x * (from.x - to.x), 0, -m_dragSpeed.z * (from.z - to.z));

    Vector3 Ground(Vector2 screen) => _cam.ScreenToWorldPoint(new Vector3(screen.x, _cam.pixelHeight - screen.y, rayPlaneZ));

    void Drag(Vector2 from, Vector2 to, bool isRecorded)
    {
        Vector3 step = Step(Ground(from), Ground(to));
        MoveCamera(step);
        if (isRecorded) m_record[m_curIndex++ % m_recordLength] = step;
    }

    void BeginDrag()
    {
        _bLegalDrag = true;
        m_curIndex = 0;
        m_isDragMoving = false;
    }

    void LetGo()
    {
        int count = Math.Min(m_curIndex, m_recordLength);
        m_curIndex = 0;
        if (count == 0) return;
        Vector3 sum = Vector3.zero;
        for (int i = 0; i < count; i++) sum += m_record[i];
        m_offset = sum / count;
        m_curSpeed = new Vector3(Round6(m_addSpeed.x * m_offset.x), 0, Round6(m_offset.z * m_addSpeed.z));
        m_minSpeed = new Vector3(Round6(m_curSpeed.x * m_resistance), 0, Round6(m_curSpeed.z * m_resistance));
        m_isDragMoving = true;
    }

    void FollowTouches()
    {
        if (Input.touchCount != 1) return;
        Touch touch = Input.GetTouch(0);
        if (touch.phase == TouchPhase.Began && !UITools.IsClickUI())
        {
            BeginDrag();
            _iCurMoveTouchIndex = 0;
        }
        else if (touch.phase == TouchPhase.Ended && _bLegalDrag)
        {
            Drag(touch.position - touch.deltaPosition, touch.position, isRecorded: false);
            LetGo();
            _bLegalDrag = false;
        }
        if (!_bLegalDrag) return;
        touch = Input.GetTouch(_iCurMoveTouchIndex);
        Drag(touch.position - touch.deltaPosition, touch.position, isRecorded: true);
    }

    void FollowMouse()
    {
        Vector2 pointer = Input.mousePosition;
        if (Input.touchCount > 1) _lastTouchPos = pointer;
        else if (Input.GetMouseButtonDown(0) && !_bLegalDrag && !UITools.IsClickUI())
        {
            BeginDrag();
            _lastTouchPos = pointer;
        }
        else if (Input.GetMouseButton(0) && _bLegalDrag)
        {
            Drag(_lastTouchPos, pointer, isRecorded: true);
            _lastTouchPos = pointer;
        }
        else if (!Input.GetMouseButtonUp(0)) _bLegalDrag = false;
        else if (_bLegalDrag)
        {
            // Kept: the last step is measured at the camera itself, where the pointer hardly moves.
            MoveCamera(Step(_cam.ScreenToWorldPoint(_lastTouchPos), _cam.ScreenToWorldPoint(pointer)));
            LetGo();
        }
    }

    /// <summary>Locks count: each false needs a true.</summary>
    public void EnableTouch(bool canTouch)
    {
        _lockCount += canTouch ? -1 : 1;
        if (_lockCount < 0)
        {
            Log.Error("WorldMapCamCtrl EnableTouch 异常，请检查禁用/启用是否成对出现！！！LockCount " + _lockCount);
            _lockCount = 0;
        }
        _bCanTouch = _lockCount < 1;
        if (_bCanTouch) _lastTouchPos = Input.mousePosition;
    }

    /// <summary>Kept: does nothing; the four fields hold the range.</summary>
    public void SetRange(Vector3 min, Vector3 max) { }

    public void ChangeCameraState(WorldMapCamState state) => _cameraState = state;

    public Vector2 WorldToUIPos(Vector3 worldpos, Canvas canvas)
    {
        Vector2 place = canvas.rectangle.SeenAt(worldpos, _cam, canvas.worldCamera);
        return new Vector2(MathF.Round(place.x * 1000) / 1000, MathF.Round(place.y * 1000) / 1000);
    }
}
