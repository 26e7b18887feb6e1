namespace DriftPark;

/// <summary>The finger and the car in its hands: it aims, lets go, and the car drifts along its way.</summary>
public partial class DriftParkControllerCar : Component
{
    /// <summary>Seconds of the shortest and the longest drive.</summary>
    const float QuickDrive = 0.7f, LongDrive = 1.2f;

    /// <summary>Less than that is a tap, not an aim.</summary>
    const float LeastDrag = 0.1f;

    /// <summary>Seconds after the start in which nothing is launched, and until which they are counted.</summary>
    const float FirstSeconds = 0.5f, CountedSeconds = 9;

    /// <summary>After a ramp a car sinks by this in each frame.</summary>
    const float Sinking = 0.2f;

    public static DriftParkControllerCar Ins;

    public LineRenderer lineRenderer;
    public SlideMark slideMark;

    /// <summary>Both come from the camera itself.</summary>
    [NotStored] public Camera TheCamera;
    [NotStored] public DriftParkCamera carCamera;

    [NotStored] public DriftParkCar CurrentCar;
    [NotStored] public Body CarRb;
    [NotStored] public Transform CarTrans, StartTrans;

    /// <summary>The hand of the first levels, and the texts that pulse.</summary>
    public Transform HandTrans, CourseTestTrans, Course05TestTrans;

    /// <summary>Points of the way.</summary>
    public int resolution = DriftWay.Steps;

    /// <summary>Degrees that the car turns for each unit of the aim.</summary>
    public float m_RotateOffset = DriftWay.AimDegrees;

    /// <summary>How deep the way goes: added to its end; its middle; its end for a straight aim and for one of 60 degrees.</summary>
    public float LineLegthOffset = DriftWay.Depth, BHeightPoint = DriftWay.SwingDepth, EndZClampL, EndZClampR = DriftWay.TurnedDepth;

    /// <summary>The car is on a ramp.</summary>
    [NotStored] public bool IsUp;

    /// <summary>Where a ramp holds the car, and where a space sets it down.</summary>
    [NotStored] public float CarUpHeight, CarEndHeight;

    [NotStored] public Vector3[] path, LastPath;

    /// <summary>The one on the road, or just parked.</summary>
    [NotStored] public DriftParkCar LastCar;
    [NotStored] public Body LastCarRb;
    [NotStored] public Transform LastCarTrans;

    [NotStored] public Tween courseTween;
    [NotStored] public Rotation carOriginAngle = Rotation.identity;

    /// <summary>The aim now, and at the last way that was built.</summary>
    [NotStored] public Vector3 endPos, lastPos;
    [NotStored] public EControllerCarState EccState;

    /// <summary>The line's own colours.</summary>
    [NotStored] public Gradient LrGradient;

    [NotStored] public float moveMouseDiff, moveTime;
    [NotStored] public Vector3 carRotEuler;
    [NotStored] public float carRotY, endZ;

    /// <summary>The last car was aimed to the left.</summary>
    [NotStored] public bool IsLeft;
    [NotStored] public float timer;

    /// <summary>Where the finger went down.</summary>
    [NotStored] public Vector3 ClickPoint;

    static DriftParkEnter enter => DriftParkEnter.Instance;

    public override void Awake()
    {
        if (Ins == null) Ins = this;
    }

    public override void Start()
    {
        timer = 0;
        path = new Vector3[resolution];
        LastPath = new Vector3[resolution];
        InitParamer();
        LrGradient = lineRenderer.gradient;
        StartCourse();
    }

    /// <summary>Forgets the aim.</summary>
    public void InitParamer()
    {
        endPos = lastPos = carRotEuler = Vector3.zero;
        if (enter.isFirstLevel && CarTrans != null) CarTrans.rotation = carOriginAngle;
        moveMouseDiff = moveTime = carRotY = endZ = 0;
    }

    public void SetControllerCar(Transform car, Transform start)
    {
        (CarTrans, StartTrans) = (car, start);
        (CarRb, CurrentCar) = (car.GetComponent<Body>(), car.GetComponent<DriftParkCar>());
        carOriginAngle = car.rotation;
    }

    public override void Update()
    {
        if (timer <= CountedSeconds) timer += Clock.deltaTime;
        switch (EccState)
        {
            case EControllerCarState.Prepare: Prepare(); break;
            case EControllerCarState.UseCar: UseCar(); break;
            case EControllerCarState.Change: Change(); break;
        }
    }

    void Prepare()
    {
        ClickPoint = Vector3.zero;
        lineRenderer.enabled = true;
        CreateParabola(Vector3.zero);
        if (!Input.GetMouseButtonDown(0) || !IsOnField) return;
        DriftParkUIManager.Ins.HideAllUI();
        if (enter.isFirstLevel || enter.isSecondLevel) EndCourse();
        if (Point(out Vector3 place)) endPos = ClickPoint = place;
        EccState = EControllerCarState.UseCar;
    }

    void UseCar()
    {
        bool isHeld = false;
        if (Input.GetMouseButton(0) && IsOnField)
        {
            if (Point(out Vector3 place)) endPos = place;
            if (isDragged)
            {
                // First the car: how deep the way goes comes from its angle, also after a quick flick.
                ControllerCarR();
                CreateParabola(endPos);
                lineRenderer.enabled = true;
            }
            isHeld = true;
        }
        if (!isDragged)
        {
            // Wherever it went up: or the next tap would count as a drag from here.
            if (!Input.GetMouseButton(0)) TakeBack();
            return;
        }
        if (timer > FirstSeconds && !isHeld) Launch();
    }

    /// <summary>The finger came back to where it went down. So does the car, which it may have turned.</summary>
    void TakeBack()
    {
        CarTrans.rotation = carOriginAngle;
        InitParamer();
        EccState = EControllerCarState.Prepare;
    }

    bool isDragged => Vector3.Distance(endPos, ClickPoint) > LeastDrag;

    static bool IsOnField => DriftParkUIManager.Ins.IsClickObj(Input.mousePosition);

    /// <summary>Where the finger points on the ground. Traffic that drives below a resting finger must not count as a drag.</summary>
    bool Point(out Vector3 place)
    {
        Ray ray = TheCamera.ScreenPointToRay(Input.mousePosition);
        bool isHit = new Plane(Vector3.up, Vector3.zero).Raycast(ray, out float distance);
        place = ray.origin + ray.direction * distance;
        return isHit;
    }

    /// <summary>Turns the car as the finger aims.</summary>
    public void ControllerCarR()
    {
        moveMouseDiff = endPos.x;
        CarTrans.rotation = Rotation.Euler(0, DriftWay.Yaw(moveMouseDiff, m_RotateOffset, enter.isFirstLevel), 0);
        carRotEuler = CarTrans.eulerAngles;
        carRotY = carRotEuler.y;
        endZ = Maths.Lerp(EndZClampL, EndZClampR, Math.Abs(carRotY > 180 ? carRotY - 360 : carRotY) / 60);
    }

    /// <summary>Builds the way towards an aim and shows it.</summary>
    public Vector3[] CreateParabola(Vector3 b)
    {
        if (Math.Abs(endPos.x - lastPos.x) < 0.01f && lastPos != Vector3.zero) return LastPath;
        lastPos = endPos;
        Vector3 start = StartTrans == null ? new Vector3(0, 1.2f, 2.5f) : StartTrans.position;
        DriftWay.Fill(path, start, b.x, BHeightPoint, endZ + LineLegthOffset, CarTrans == null ? 0.095f : CarTrans.position.y, enter.isFirstLevel);
        lineRenderer.points.Clear();
        lineRenderer.points.AddRange(path);
        if (CarRb != null) slideMark.Show(path[^1], (DriftWay.Yaw(b.x, m_RotateOffset, enter.isFirstLevel) + 360) % 360, CarRb.drag);
        return LastPath = path;
    }

    void Launch()
    {
        CreateParabola(endPos);
        IsLeft = carRotY > 180;
        float share = DriftWay.Share(carRotY);
        ControllerCarM(QuickDrive, LongDrive, share);
        if (IsLeft) CarTrans.rotation = Rotation.identity;
        // Through all degrees: the short way round would turn the nose against the drift.
        CarTrans.TweenRotation(new Vector3(carRotEuler.x, DriftWay.EndYaw(share, IsLeft), carRotEuler.z), moveTime, Turning.AllTurns);
        EccState = EControllerCarState.Change;
        lineRenderer.enabled = false;
    }

    /// <summary>Sends the car along its way, from which it slides on sideways.</summary>
    public void ControllerCarM(float min, float max, float t)
    {
        moveTime = Maths.Lerp(min, max, t);
        DriftParkMusicManager.Ins.PlayDriftSE();
        (LastCar, LastCarRb, LastCarTrans) = (CurrentCar, CarRb, CarTrans);
        // The one before may have come over a ramp.
        (IsUp, CarUpHeight) = (false, CarTrans.position.y);
        CarTrans.TweenPath(path, moveTime, smooth: false).Ease(Ease.Linear).OnUpdate(HoldHeight).OnEnd(() =>
        {
            LastCarRb.AddForce(LastCarTrans.right * (IsLeft ? -DriftWay.SlideSpeed : DriftWay.SlideSpeed), ForceMode.VelocityChange);
            LastCar.IsTweenEnd = true;
        });
    }

    /// <summary>Ramps lift the car off its way; after them it sinks back.</summary>
    void HoldHeight()
    {
        Vector3 place = LastCarTrans.position;
        if (!IsUp)
        {
            if (CarUpHeight <= place.y)
            {
                CarUpHeight = place.y;
                return;
            }
            CarUpHeight -= Sinking;
        }
        place.y = CarUpHeight;
        LastCarTrans.position = place;
    }

    void Change()
    {
        if (!CurrentCar.IsCarEnd) return;
        EccState = EControllerCarState.Over;
        DriftParkLevelManager.Ins.ControllerCar = () => EccState = EControllerCarState.Prepare;
        if (DriftParkLevelManager.Ins.IndexAdd()) InitParamer();
    }
}
