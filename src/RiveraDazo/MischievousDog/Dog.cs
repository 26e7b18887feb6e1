namespace MischievousDog;

/// <summary>Mocks the player from its perch. Only water and the like get rid of it.</summary>
public class Dog : Component
{
    const float StillSpeed = 0.2f, HurtSpeed = 2, SoftHit = 0.5f;

    public Animator animator;
    public SoundClip CollisionClip;
    public DogState dogState;
    public Body2D rb;

    /// <summary>A hit was told less than a second ago.</summary>
    public bool isCollision;

    /// <summary>It falls, and nothing but its end matters any more.</summary>
    public bool isFall;

    /// <summary>At rest: it stands firm until it was hurt once.</summary>
    public float angularDrag = 99;

    public override void Start() => MischievousDogBehaviour.Instance.pause += OnPause;
    public override void OnDisable() { if (MischievousDogBehaviour.Instance != null) MischievousDogBehaviour.Instance.pause -= OnPause; }

    public override void FixedUpdate()
    {
        if (isFall) return;
        float speed = rb.velocity.magnitude;
        rb.angularDrag = speed < StillSpeed ? angularDrag : 0.2f;
        if (speed < StillSpeed && dogState == DogState.Hurt && CheckIsOnHorizontalGround()) SwitchState(DogState.Laugh);
        if (speed <= HurtSpeed) return;
        angularDrag = 3;
        SwitchState(DogState.Hurt);
    }

    public bool CheckIsOnHorizontalGround()
    {
        float size = transform.localScale.x;
        int ground = 1 << Layers.Number("L12");
        return CreateOffsetRaycast(new Vector2(-0.5f, -0.7f) * size, Vector2.down, 0.5f, ground) || CreateOffsetRaycast(new Vector2(0.5f, -0.7f) * size, Vector2.down, 0.5f, ground);
    }

    public RayHit2D CreateOffsetRaycast(Vector2 offset, Vector2 direction, float length, int layerMask) =>
        Physics2D.Raycast((Vector2)transform.position + offset, direction, length, layerMask);

    public void SwitchState(DogState state)
    {
        if (dogState == state) return;
        dogState = state;
        animator.SetTrigger(state.ToString());
        if (state == DogState.Fall) isFall = true;
    }

    /// <summary>Laughs at a miss for a moment, unless it has other troubles.</summary>
    internal void Mock() { if (dogState == DogState.Idle) animator.SetTrigger("Mock"); }

    public override void OnCollisionEnter2D(Collision2D collision)
    {
        if (isCollision || collision.gameObject.tag != TagConfig.bulletTag || collision.relativeVelocity.magnitude <= SoftHit) return;
        isCollision = true;
        CallLater(nameof(CancelCollision), 1);
        AudioManager.Instance.PlaySeSound(CollisionClip, 1);
    }

    public void CancelCollision() => isCollision = false;

    public override void OnTriggerEnter2D(Collider2D other)
    {
        if (other.tag == TagConfig.dieTag) Die();
        else if (other.tag == TagConfig.fallTag) SwitchState(DogState.Fall);
    }

    public void Die()
    {
        // It may fall into two die zones in one step.
        if (!MischievousDogBehaviour.Instance.dogs.Remove(this)) return;
        Destroy(gameObject);
        MischievousDogBehaviour.Instance.CheckFinish(true);
    }

    public void OnPause() => rb.Halt();
}
