namespace RiveraDazo.Kits.Teleport;

/// <summary>Stands still as one thing until something touches it, then falls to pieces.</summary>
public class Crashed : PropBase
{
    Collider[] _colliders;
    Body[] Rigidbodies;
    Collider parentCol;
    Body parentRig;
    public string playsoundName = "";

    /// <summary>After three seconds the pieces fall through everything.</summary>
    public bool canBeNoneCol;
    [NotStored] public bool triggered;

    public override void Awake()
    {
        _colliders = GetComponentsInChildren<Collider>();
        Rigidbodies = GetComponentsInChildren<Body>();
        parentCol = GetComponent<Collider>();
        parentRig = GetComponent<Body>();
    }

    public override void Start()
    {
        SetPieces(false);
        // The engine makes the lightest bodies of it that it knows.
        foreach (Body piece in Rigidbodies) piece.mass = 0;
        triggered = false;
    }

    void SetPieces(bool solid)
    {
        foreach (Collider piece in _colliders)
            if (piece != parentCol) piece.enabled = solid;
    }

    public override void FixedUpdate()
    {
        if (!parentRig.isKinematic) parentRig.velocity = parentRig.angularVelocity = default;
    }

    public override void TakeEffect() => SmashIt();
    public override void EnemyTakeEffect() => SmashIt();

    public override void OnCollisionEnter(Collision other)
    {
        if (other.gameObject.layer is Layer.Enemy or Layer.Hero or Layer.Blasted) SmashIt();
    }

    public void SmashIt()
    {
        if (triggered) return;
        triggered = true;
        AudioManager.Instance.PlaySound(playsoundName, false);
        parentCol.enabled = false;
        parentRig.isKinematic = true;
        foreach (Body piece in Rigidbodies)
        {
            if (piece == parentRig) continue;
            piece.isKinematic = false;
            // Things fall slowly here: without a push it would look whole for a while.
            piece.AddForce(Chance.insideUnitCircle * 3 + Vector2.down * 2, ForceMode.VelocityChange);
            piece.AddTorque(Vector3.forward * Chance.Range(-6f, 6f), ForceMode.VelocityChange);
        }
        SetPieces(true);
        if (canBeNoneCol) this.NewDelay(3, () => SetPieces(false));
    }
}
