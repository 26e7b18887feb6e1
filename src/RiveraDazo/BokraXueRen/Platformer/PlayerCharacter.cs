namespace BokraXueRen;

/// <summary>The snowman: walks, jumps, throws snow.</summary>
public class PlayerCharacter : Component
{
    /// <summary>Metres a second, and a second squared.</summary>
    public float speed = 3.2f, jumpSpeed = 9.8f, gravity = 22, grip = 30, airGrip = 12;

    /// <summary>Seconds from one shot to the next.</summary>
    public float pause = 0.3f;
    public GameObject shot;

    /// <summary>The bar above him.</summary>
    public GameObject life;
    public Transform art, muzzle;
    public SpriteRenderer picture;
    public SoundSource jumpSound, shotSound, hurtSound;

    /// <summary>A jump counts a little before he lands, and a little after he has left a ledge.</summary>
    const float Patience = 0.1f;

    /// <summary>Nobody falls faster, so that no ledge is missed.</summary>
    const float FastestFall = 12;

    PlayerInput input;
    CharacterMover mover;
    DamageReceiver receiver;
    Vector2 velocity;
    int damage = 1, facing = 1;
    float onGround, wantsJump, nextShot;

    static BokraXueRenGame game => BokraXueRenGame.Instance;

    public override void Awake()
    {
        input = GetComponent<PlayerInput>();
        mover = GetComponent<CharacterMover>();
        receiver = GetComponent<DamageReceiver>();
        receiver.hurt += Hurt;
        receiver.died += Die;
        onGround = wantsJump = float.NegativeInfinity;
    }

    public void Equip(int life, int damage)
    {
        this.damage = damage;
        receiver.Begin(life);
    }

    public override void FixedUpdate()
    {
        float wish = game.isOver ? 0 : input.horizontal;
        if (wish != 0)
        {
            facing = wish > 0 ? 1 : -1;
            art.localScale = new Vector3(facing, 1, 1);
        }
        velocity.x = Maths.MoveTowards(velocity.x, wish * speed, (mover.IsGrounded ? grip : airGrip) * Clock.deltaTime);
        if (input.TakeJump()) wantsJump = Clock.time;
        if (!game.isOver && Clock.time - wantsJump <= Patience && Clock.time - onGround <= Patience) Jump(jumpSpeed);
        velocity.y = MathF.Max(velocity.y - gravity * Clock.deltaTime, -FastestFall);
        mover.Move(velocity * Clock.deltaTime);
        if (mover.IsGrounded)
        {
            onGround = Clock.time;
            velocity.y = 0;
        }
        else if (mover.IsCeilinged) velocity.y = 0;
        if (!game.isOver && Clock.time >= nextShot && input.TakeThrow()) Throw();
    }

    void Jump(float speed)
    {
        (velocity.y, onGround, wantsJump) = (speed, float.NegativeInfinity, float.NegativeInfinity);
        jumpSound.Play();
    }

    void Throw()
    {
        nextShot = Clock.time + pause;
        shotSound.Play();
        PoolObj lent = PoolManager.Instance.Spawn(shot, -1, null);
        BokraXueRenGame.Put(lent.obj, muzzle.position);
        lent.obj.GetComponent<SnowShot>().Fly(lent, facing, damage);
    }

    // Who has just been hurt flickers: nothing can hurt him now.
    public override void Update() => picture.color = new Color(1, 1, 1, receiver.isSafe && !game.isOver && Clock.time % 0.2f < 0.1f ? 0.35f : 1);

    void Hurt(DamageDealer by)
    {
        hurtSound.Play();
        velocity = new Vector2(by.transform.position.x > transform.position.x ? -4 : 4, 5);
    }

    void Die(DamageDealer by, DamageReceiver own)
    {
        hurtSound.Play();
        // He melts, and leaves no empty frame in the air.
        life.SetActive(false);
        Tweens.To(() => art.localScale, s => art.localScale = s, new Vector3(facing * 1.5f, 0.2f, 1), 0.6f).TiedTo(art);
        game.GameEnd(false);
    }

    public void Cheer()
    {
        receiver.BeSafe();
        Jump(7);
    }
}
