namespace DrawBreak;

/// <summary>A wheel that drives its axle, as long as something drawn holds that.</summary>
public class WheelCtrl : Component
{
    /// <summary>From the seat to the axle; farther away a wheel has come off. The wheel that starts last says it for all.</summary>
    public static float BREAK_DISTANCE = 4;

    const float RoomToBreak = 2, ViewAhead = 1.2f, ViewBelow = 0.1f;

    /// <summary>The rival may be faster for a moment where something rises before it.</summary>
    const float EnemyBoost = 1.5f;

    [NotStored] public CarType carType;

    /// <summary>What is drawn to this one makes the wheel drive.</summary>
    public Axis axis;

    /// <summary>Seconds until it stands after the race, and those in the air after which landing makes a noise.</summary>
    public float stopTime = 1.2f, groundTime = 0.5f;

    [NotStored] public bool isGround;
    [NotStored] public float speed;

    /// <summary>It has come off, for good.</summary>
    [NotStored] public bool broken;

    bool canCrash, stopCar;
    float groundTimer, stopTimer, OriZ;
    Transform modelWheel;
    WheelMgr wheelMgr;

    /// <summary>Of the axle.</summary>
    public Body rig { get; private set; }

    static GameManager race => GameManager.instance;
    bool isCoasting => carType == CarType.Player && !Input.GetMouseButton(0);

    public override void Awake()
    {
        modelWheel = transform.GetChild(0);
        rig = transform.parent.Find("Axis").GetComponent<Body>();
        wheelMgr = GetComponentInParent<WheelMgr>(inactiveToo: true);
    }

    public override void Start() => BREAK_DISTANCE = Vector3.Distance(wheelMgr.playerCtrl.transform.position, rig.position) + RoomToBreak;

    /// <param name="drive">The speed that it strives for.</param>
    /// <param name="top">The most that its axle may have.</param>
    public void WheelMove(float drive, float top)
    {
        if (axis.connectedRigs.Count == 0 || broken) return;
        speed = Maths.Lerp(MathF.Max(speed, drive * 0.5f), drive, Clock.fixedDeltaTime);
        if (!isGround) return;
        foreach (RayHit hit in Physics.RaycastAll(new Ray(transform.position + Vector3.down * ViewBelow, Vector3.forward), ViewAhead))
        {
            if (hit.collider.tag != "tag1") continue;
            // What rises before it: up there.
            rig.velocity += new Vector3(0, speed * 0.5f, 0);
            if (carType == CarType.Enemy) top *= EnemyBoost;
        }
        var wanted = new Vector3(0, rig.velocity.y, speed);
        rig.velocity = wanted.magnitude > top ? wanted.normalized * top : wanted;
    }

    public override void FixedUpdate()
    {
        if (race.isRunning && !broken)
        {
            if (isCoasting) speed = Maths.Lerp(speed, 0, Clock.fixedDeltaTime);
            modelWheel.Rotate(0, 0, speed * Clock.fixedDeltaTime * 2);
        }
        if (wheelMgr != null && wheelMgr.playerCtrl != null && Vector3.Distance(rig.position, wheelMgr.playerCtrl.chairPlayer.position) > BREAK_DISTANCE) broken = true;
    }

    public override void Update()
    {
        groundTimer += Clock.deltaTime;
        if (!isGround && groundTimer > groundTime) canCrash = true;
        Vector3 now = rig.velocity;
        if (race.isRunning || !race.gameOver || now.z <= 0.01f) return;
        if (!stopCar) (OriZ, stopCar) = (now.z, true);
        stopTimer += Clock.deltaTime;
        rig.velocity = new Vector3(now.x, now.y, Maths.Lerp(OriZ, 0, stopTimer / stopTime));
    }

    public override void OnCollisionEnter(Collision collision)
    {
        if (collision.collider.tag != "tag1" || carType != CarType.Player || !canCrash) return;
        AudioManager.instance.Play("CarCrash");
        (canCrash, groundTimer) = (false, 0);
    }

    public override void OnCollisionStay(Collision collision)
    {
        if (collision.collider.tag == "tag1") (isGround, groundTimer) = (true, 0);
    }

    public override void OnCollisionExit(Collision collision)
    {
        if (collision.collider.tag == "tag1") isGround = false;
    }
}
