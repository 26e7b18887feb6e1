namespace SeparateAnimals;

/// <summary>An animal of the meadow. A dead one is only hidden, and still counts where it died.</summary>
public abstract class BaseAnimal : Component
{
    /// <summary>Squared metres a second, above which it is seen to walk.</summary>
    const float Walking = 0.2f;

    /// <summary>How near the rope must lie to count as touching.</summary>
    const float Near = 0.05f;
    static readonly Vector2 feeler = new(0.1f, 0.1f);
    static readonly Vector2[] around = [new(0, 1), new(1, 0), new(-1, 0), new(0, -1), new(1, 1), new(1, -1), new(-1, -1), new(-1, 1)];

    [NotStored] public Vector2 StartPos;

    /// <summary>Metres a second.</summary>
    public float Speed = 2;
    [NotStored] public bool isDead;
    [NotStored] public MoveState mMoveState;
    protected Body2D mRig;
    protected BoneFigure mSpine;
    CircleCollider2D shape;
    Tween complaint;

    public override void Start()
    {
        StartPos = transform.position;
        mRig = GetComponent<Body2D>();
        shape = GetComponent<CircleCollider2D>();
        mSpine = transform.Find("Spine").GetComponent<BoneFigure>();
        mRig.velocity = Vector2.zero;
        EventManager.Instance.AddListener(EventDefine.Battle_Reset, ReSet);
    }

    public override void OnDestroy() => EventManager.Instance.RemoveListener(EventDefine.Battle_Reset, ReSet);

    public override void Update() => OnUpdate();

    public virtual void OnUpdate()
    {
        if (!isDead && mSpine != null) mSpine.PlayOn(mRig.velocity.sqrMagnitude <= Walking ? "idle" : "walk");
    }

    public virtual void ReSet()
    {
        Show(true);
        mRig.velocity = Vector2.zero;
        transform.position = StartPos;
    }

    public virtual void Dead()
    {
        if (!isDead) Show(false);
    }

    void Show(bool alive)
    {
        isDead = !alive;
        mSpine.gameObject.SetActive(alive);
        shape.enabled = mRig.simulated = alive;
    }

    /// <summary>A stroke ran into it.</summary>
    public void Complain()
    {
        if (complaint is null || complaint.isEnded) complaint = mSpine.transform.PunchRotation(new Vector3(0, 0, 12), 0.4f);
    }

    /// <summary>Whether rope lies against it on all sides.</summary>
    public bool checkBeContain() => Array.TrueForAll(around, way => Physics2D.Sweep(Probe2D.Box(transform.position, feeler), way, shape.radius + Near, GameLayer.Rope));
}
