namespace CastleRaid;

/// <summary>A figure that is pushed to the right.</summary>
public class DrawThenArmyDogface : Component
{
    const float FarRight = 99999;

    public Body2D rigidbody2D;
    public Vector2 forceVec2;
    public float speed = 1;
    public bool useForce = true;

    /// <summary>Kept for the figure's owner; nothing here calls it.</summary>
    public EntityOnTriggerEnter TriggerEnterHandle;

    public override void Start() => Init();

    public override void Update() { if (useForce) rigidbody2D.AddForce(forceVec2 * speed); }

    public virtual void Init() => forceVec2 = new Vector2(FarRight - transform.position.x, 0).normalized;

    public void SetGravityScale(float scale) { if (rigidbody2D != null) rigidbody2D.gravityScale = scale; }

    public void RegisterTriggerEnterHandle(EntityOnTriggerEnter handle) => TriggerEnterHandle = handle;
}
