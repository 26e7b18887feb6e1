namespace DriftPark;

/// <summary>Traffic: drives while its stage is played, and flies off when a car hits it.</summary>
public class DriftParkEnemyCar : Component
{
    /// <summary>Trains keep the time that their template gives them.</summary>
    const string Train = "Train";

    /// <summary>The others take so long for their way: early ones, and those from level 9 on.</summary>
    const float EarlySeconds = 3, LateSeconds = 2.5f;
    const int LateLevel = 9;

    const float TurnRest = 0.1f;

    public ECarType CarType;

    /// <summary>From the beginning of its stage until it starts.</summary>
    public float DelayTime;

    /// <summary>The stage in which it moves, from 1.</summary>
    public int levelID;

    /// <summary>The middle of its circle.</summary>
    public GameObject circleModel;

    /// <summary>Degrees from one point of the circle to the next.</summary>
    public int changeAngle;
    public float r = 5;

    /// <summary>Seconds of a round.</summary>
    public float RotateSpeed = 3;

    /// <summary>The point of the circle at which it starts, how many there are, and the angle of the next one.</summary>
    public int OffsetIndex, count;
    public float angle;

    /// <summary>Both ends of the straight way.</summary>
    [NotStored] public Transform m_Point01, m_Point02;

    /// <summary>Seconds from one end to the other.</summary>
    public float MoveTime = 5;
    public ELoopType loopType;

    /// <summary>It drives back in reverse.</summary>
    public bool IsNONTurnRound;

    [NotStored] public Vector3[] points;
    public List<GameObject> trailPs = new();

    /// <summary>Changes at each end of the straight way.</summary>
    [NotStored] public bool Direction;

    [NotStored] public Transform theTrs;
    [NotStored] public Body rb;

    public override void Awake()
    {
        theTrs = transform;
        rb = GetComponent<Body>();
        (m_Point01, m_Point02) = (theTrs.GetChild(0), theTrs.GetChild(1));
        DriftParkLevelManager.Ins.ChangeLevel.Add(Move);
    }

    public override void Start()
    {
        if (CarType == ECarType.Straight && !name.Contains(Train)) MoveTime = DriftParkEnter.Instance.currentLevelId < LateLevel ? EarlySeconds : LateSeconds;
    }

    /// <summary>A stage begins.</summary>
    public void Move()
    {
        if (levelID == DriftParkLevelManager.Ins.LevelIndex + 1)
        {
            this.NewDelay(DelayTime, DelayMove);
            return;
        }
        StopPS();
        Tweens.Stop(theTrs);
    }

    public void DelayMove()
    {
        PlayPS();
        if (CarType == ECarType.Straight) DriveStraight();
        else if (CarType is ECarType.Turn or ECarType.Drift) DriveRound();
    }

    void DriveStraight()
    {
        bool isBackAndForth = loopType == ELoopType.BackAndForth;
        Vector3 to = m_Point02.position;
        theTrs.position = m_Point01.position;
        theTrs.TweenPosition(to, MoveTime).Ease(Ease.Linear).Loop(-1, isBackAndForth).OnLoop(() =>
        {
            if (isBackAndForth && !IsNONTurnRound)
            {
                Direction = !Direction;
                theTrs.Rotate(0, Direction ? 180 : -180, 0);
            }
            // Tyre marks must not lead from the end back to the start.
            StopPS();
            this.NewDelay(TurnRest, PlayPS);
        });
    }

    void DriveRound()
    {
        LayCircle();
        Transform middle = circleModel.transform;
        theTrs.TweenPath(points, RotateSpeed, smooth: false).Ease(Ease.Linear).Loop(-1).OnUpdate(() => theTrs.LookAt(middle));
    }

    /// <summary>The course begins and ends where the car starts.</summary>
    void LayCircle()
    {
        count = changeAngle == 0 ? 0 : 360 / changeAngle;
        points = new Vector3[count];
        var circle = new Vector3[count];
        Vector3 middle = circleModel.transform.position;
        for (int i = 0; i < count; i++, angle += changeAngle)
        {
            float radians = angle * Maths.ToRadians;
            circle[i] = new Vector3(middle.x + r * MathF.Cos(radians), theTrs.position.y, middle.z + r * MathF.Sin(radians));
        }
        if (count > 0) theTrs.position = circle[OffsetIndex];
        for (int i = 0; i < count; i++)
        {
            points[i] = circle[OffsetIndex];
            // Kept: the last point is passed over.
            OffsetIndex = OffsetIndex + 1 < count - 1 ? OffsetIndex + 1 : 0;
        }
    }

    public void PlayPS() => trailPs.ForEach(trail => trail.SetActive(true));
    public void StopPS() => trailPs.ForEach(trail => trail.SetActive(false));

    /// <summary>A car has hit it.</summary>
    public void CarExplosion(Vector3 point)
    {
        Tweens.Stop(theTrs);
        rb.freeze = Freeze.None;
        DriftParkCar.Push(rb, 1000, point);
        StopPS();
    }
}
