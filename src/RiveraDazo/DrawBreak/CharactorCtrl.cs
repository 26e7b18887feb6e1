/*
 * Gathers the parts of a cart at Start and sets their bodies free when the race begins. Awake
 * finds the fixed children by name, Init sorts them into wheels, wheelCols and axises and paints
 * them, and StartRace walks wheels and axises to hand the parts over to physics. Drawn pieces are
 * in no list: StartRace reads them from carL and carR, so they must stand there before it is
 * called.
 */
namespace DrawBreak;

/// <summary>A cart. It stands still until the race begins.</summary>
public abstract class CharactorCtrl : Component
{
    [NotStored] public bool carMode;
    public float moveSpeed = 10;
    [NotStored] public float maxSpeed;
    public CarType carType;

    /// <summary>The seat. A wheel that is too far from it has come off.</summary>
    public Transform chairPlayer;

    [NotStored] public List<WheelCtrl> wheels = new();
    [NotStored] public List<WheelColCtrl> wheelCols = new();

    /// <summary>Axle points, seats and their parts: all that is let go at the start.</summary>
    [NotStored] public List<Transform> axises = new();

    Material mat;

    public Transform car { get; private set; }
    public Transform wheelModel { get; private set; }
    public Transform chair { get; private set; }
    public Transform otherAxis { get; private set; }

    /// <summary>Hold the drawn pieces of either side.</summary>
    public Transform carL { get; private set; }
    public Transform carR { get; private set; }

    public override void Awake()
    {
        car = transform.Find("Car");
        (wheelModel, carL, carR) = (car.Find("WheelModel"), car.Find("CarL"), car.Find("CarR"));
        (chair, otherAxis) = (transform.Find("Chair"), transform.Find("OtherAxis"));
    }

    public override void Start() => Init();

    protected virtual void Init()
    {
        wheels.Clear();
        wheelCols.Clear();
        axises.Clear();
        // Goes by the object's name, not by carType, so renaming the rival's object changes its
        // paint.
        mat = name == "Enemy" ? GameManager.instance.enemyMat : GameManager.instance.charactorMat;
        foreach (Transform holder in wheelModel)
        {
            if (holder.TryGetComponent(out WheelMgr axle))
            {
                wheels.AddRange(axle.wheels);
                foreach (WheelCtrl wheel in wheels) wheel.carType = carType;
                AddPainted(axle.axis);
                // carMode shows the wheel pairs and hides the axles, or the reverse; both kinds
                // stay listed, so StartRace frees the hidden ones too.
                holder.gameObject.SetActive(!carMode);
            }
            if (holder.TryGetComponent(out WheelColCtrl pair))
            {
                wheelCols.Add(pair);
                axises.Add(holder);
                holder.gameObject.SetActive(carMode);
            }
        }
        foreach (Transform seat in chair)
        {
            axises.Add(seat);
            if (seat.Find("Axis").Exists(out Transform axis)) AddPainted(axis);
        }
        foreach (Transform one in otherAxis) axises.Add(one);
        // One index serves both sides, so carR needs at least as many children as carL, and each
        // holder must have the piece as its first child.
        for (int i = 0; i < carL.childCount; i++)
            foreach (Transform side in new[] { carL, carR }) Dress(side.GetChild(i).GetChild(0));
    }

    void AddPainted(Transform axis)
    {
        axises.Add(axis);
        axis.GetComponent<MeshRenderer>().sharedMaterial = mat;
    }

    void Dress(Transform piece)
    {
        var shown = piece.GetComponent<MeshRenderer>();
        shown.sharedMaterial = mat;
        if (carType == CarType.Enemy) shown.sharedMesh = GameManager.instance.carMesh;
        piece.GetComponent<BallCtrl>().carType = carType;
    }

    public virtual void StartRace()
    {
        foreach (Transform side in new[] { carL, carR })
            foreach (Transform piece in side) LetGo(piece.GetChild(0));
        foreach (WheelCtrl wheel in wheels) LetGo(wheel.transform);
        foreach (Transform one in axises)
        {
            Free(one);
            // Takes back the look that Axis.Connect gave to linked points.
            if (carType == CarType.Player && one.TryGetComponent(out Axis axis)) axis.Recover();
        }
    }

    static void LetGo(Transform part)
    {
        // Pieces and wheels become solid here; what comes from axises passes through Free alone
        // and keeps its trigger setting.
        part.GetComponent<Collider>().isTrigger = false;
        Free(part);
    }

    static void Free(Transform part)
    {
        var body = part.GetComponent<Body>();
        (body.useGravity, body.isKinematic) = (true, false);
    }
}
