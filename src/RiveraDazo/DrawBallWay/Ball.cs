namespace DrawBallWay;

/// <summary>Drives itself on roads, and grows heavier while it falls.</summary>
public class Ball : Component
{
    const float StartSpin = -200, Drive = -100, TrailAlpha = 0.7f;

    /// <summary>As heavy as it is in the air it would get up no slope, and as light as on a road it would fly far off the end of one.</summary>
    const float RoadGravityScale = 0.75f;
    static readonly Vector3 start = new(0, 10, 0);
    static readonly Vector2 push = new(150, 2);

    public static readonly int COLOR_ID = PropertyName.Id("_Color");

    /// <summary>Metres a second from which the trail shows, and how many more until it shows fully.</summary>
    [Stored("mTrailAlphaStartSpeed")] float mTrailAlphaStartSpeed;
    [Stored("mTrailAlphaCutoff")] float mTrailAlphaCutoff;

    /// <summary>Degrees a second.</summary>
    [Stored("mMaxSpeed")] float mMaxSpeed = 2000;
    [Stored("mGravitySacleIncrement")] float mGravitySacleIncrement = 3;
    [Stored("mMinGravityScale")] float mMinGravityScale = 0.6f;
    [Stored("mMaxGravityScale")] float mMaxGravityScale = 1.1f;
    [Stored("mBoostIncrement")] float mBoostIncrement = 3;

    /// <summary>0 to 1, as the place between the two gravities is.</summary>
    float mBoostValue, mGravityScale;
    float inAirStartTime;
    bool mIsGrounded;

    /// <summary>What it rolls on. A road that is taken away says no goodbye, and an old one may go after the new one came.</summary>
    Collider2D road;
    TrailRenderer mBallTrail;
    Body2D mRigidbody;
    MaterialBlock mBallMPB;
    Vector3 mLastVelocity;

    public bool IsFalling => mRigidbody.velocity.y < 0;

    public override void Awake()
    {
        mBallTrail = GetComponentInChildren<TrailRenderer>();
        mRigidbody = GetComponent<Body2D>();
    }

    public void ReSet()
    {
        Tweens.Stop(gameObject);
        gameObject.SetActive(true);
        transform.position = start;
        mRigidbody.velocity = Vector2.zero;
        mRigidbody.angularVelocity = 0;
        mRigidbody.simulated = false;
        Leave();
        mBallTrail.Clear();
    }

    /// <summary>Hops on over the line, up to the cloud that waits there: its road is gone, and it must not end in the sea.</summary>
    public void Cheer()
    {
        const float Seconds = 1.6f, Far = 8, High = 4, Hops = 3, End = 22, Rest = 0.45f;
        mRigidbody.simulated = false;
        Vector3 line = transform.position;
        Tweens.To(() => 0f, way =>
        {
            float hop = High * MathF.Abs(MathF.Sin(way * Hops * MathF.PI));
            transform.position = new Vector3(line.x + way * Far, Maths.Lerp(line.y, End, way) + hop, line.z);
            transform.localEulerAngles = new Vector3(0, 0, -360 * way);
        }, 1, Seconds).Ease(Ease.Linear).TiedTo(gameObject).OnEnd(() =>
            Tweens.To(() => 0f, high => transform.position = new Vector3(line.x + Far, End + high * High / 2, line.z), 1, Rest).Ease(Ease.QuadOut).Loop(-1, backAndForth: true).TiedTo(gameObject));
    }

    public void BeginRotate()
    {
        mRigidbody.simulated = true;
        mRigidbody.angularVelocity = StartSpin;
        mRigidbody.AddForce(push, ForceMode.Impulse);
    }

    public override void FixedUpdate()
    {
        if (!mRigidbody.simulated) return;
        if (mIsGrounded && road == null) Leave();
        float dt = Clock.fixedDeltaTime;
        if (mIsGrounded)
        {
            mBoostValue = Math.Min(1, mBoostValue + dt * mBoostIncrement);
            mRigidbody.AddTorque(mBoostValue * Drive);
            mRigidbody.angularVelocity = Math.Clamp(mRigidbody.angularVelocity, -mMaxSpeed, mMaxSpeed);
            mGravityScale = 0;
            mRigidbody.gravityScale = RoadGravityScale;
        }
        else
        {
            mGravityScale = Math.Clamp(mGravityScale + (IsFalling ? dt : -dt) * mGravitySacleIncrement, 0, 1);
            mRigidbody.gravityScale = mMinGravityScale + mGravityScale * (mMaxGravityScale - mMinGravityScale);
            mBoostValue = Math.Max(0, mBoostValue - 2 * mBoostIncrement * dt);
        }
        ShowTrail();
        mLastVelocity = mRigidbody.velocity;
    }

    void ShowTrail()
    {
        Color color = mBallTrail.sharedMaterial.color;
        color.a = Math.Clamp((mRigidbody.velocity.magnitude - mTrailAlphaStartSpeed) / mTrailAlphaCutoff, 0, 1) * TrailAlpha;
        if (mBallMPB == null) mBallMPB = new MaterialBlock();
        mBallTrail.GetBlock(mBallMPB);
        mBallMPB.SetColor(COLOR_ID, color);
        mBallTrail.SetBlock(mBallMPB);
    }

    public override void OnCollisionEnter2D(Collision2D collision)
    {
        if (collision.collider.tag != "Road" || collision.contacts.Length == 0) return;
        mIsGrounded = true;
        road = collision.collider;
        inAirStartTime = Clock.time;
    }

    public override void OnCollisionExit2D(Collision2D collision) { if (collision.collider == road) Leave(); }

    void Leave()
    {
        mIsGrounded = false;
        road = null;
        mBoostValue = 0;
    }

    public override void Update()
    {
        if (LevelEnter.Instance.BattleState != LevelEnter.EBattleState.Battling) return;
        InGameUI.Instance.UpdateDistance(transform.position.x);
        if (transform.position.y < 0) Die();
        // One that fell has lost, also when it fell beyond the finish.
        else if (LevelEnter.Instance.CheckIsFinish(transform.localPosition.x)) LevelEnter.Instance.WinGame();
    }

    public void HitObstacle(Vector3 hitPos) => Die();

    void Die()
    {
        SoundManager.Instance.PlayDeath();
        ParticleManager.Instance.PlayDieFx(transform.position, mLastVelocity);
        gameObject.SetActive(false);
        LevelEnter.Instance.LoseGame();
    }
}
