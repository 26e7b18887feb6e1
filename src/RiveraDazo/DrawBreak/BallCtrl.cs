/*
 * Freezes its piece until the race starts and joins it by fixed joints to neighbours that its
 * trigger overlaps while drawing goes on. Start drops joints that came with a copy, Update
 * supplies a body where none was found, and OnTriggerStay welds. OnTriggerStay comes again for as
 * long as two parts touch, so connectedRigs keeps a partner from being welded twice.
 */
namespace DrawBreak;

/// <summary>Welds its piece to all pieces and axle points that it touches while strokes are drawn.</summary>
public class BallCtrl : Component
{
    /// <summary>How much more the rival's joints bear.</summary>
    const float EnemyStrength = 10;

    public CarType carType;
    [NotStored] public Body rig;
    [NotStored] public List<Body> connectedRigs = new();

    public override void Awake()
    {
        rig = GetComponent<Body>();
        if (rig != null) Hold();
    }

    void Hold() => (rig.useGravity, rig.isKinematic) = (false, true);

    /// <summary>A copy of a piece may bring joints along.</summary>
    public override void Start()
    {
        foreach (Joint joint in GetComponents<Joint>()) DestroyNow(joint);
        connectedRigs.Clear();
    }

    public override void Update()
    {
        if (rig != null) return;
        rig = gameObject.AddComponent<Body>();
        Hold();
    }

    public override void OnTriggerStay(Collider other)
    {
        if (!GameManager.instance.isDrawing || other.gameObject.layer is not (PartLayers.Piece or PartLayers.AxlePoint)) return;
        BallCtrl piece = other.GetComponentInParent<BallCtrl>();
        Body partner = piece != null ? piece.rig : other.body;
        if (piece == null && other.TryGetComponent(out Axis axis) && !axis.connectedRigs.Contains(rig)) axis.connectedRigs.Add(rig);
        if (partner == null || partner == rig || connectedRigs.Contains(partner)) return;
        connectedRigs.Add(partner);
        var weld = gameObject.AddComponent<FixedJoint>();
        weld.connectedBody = partner;
        // Sets a limit only between two pieces; a joint to an axle point keeps the default. With a
        // breakForce of 200, a rival's joint bears 2000.
        if (piece != null) weld.breakForce = GameManager.instance.breakForce * (carType == CarType.Enemy ? EnemyStrength : 1);
    }

    public override void OnJointBreak(float force) => GameManager.instance.ShowBreak(transform.position);
}
