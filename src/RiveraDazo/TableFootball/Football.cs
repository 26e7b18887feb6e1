namespace RiveraDazo.TableFootball;

/// <summary>The ball. At rest it is drawn to the nearest figure, who keeps it until he shoots.</summary>
public partial class Football : Component
{
    public enum State { Init, Move, Idle }

    /// <summary>Lower than this it does not hop any more.</summary>
    const float RestHeight = 1.5f;

    Body _rb;
    SphereCollider _sCollider;
    public SpriteRenderer line;
    public TrailRenderer trailRenderer;
    State state;

    /// <summary>What draws it to the nearest figure.</summary>
    public float MoveToPlayerForce = 1000, MoveToPlayerTorque = 500;
    public float AdditionalGravity = 100;

    /// <summary>Between a figure and the ball that he holds.</summary>
    [Stored] float toleration = 0.25f;

    /// <summary>The share of its speed that it loses when it hits a figure.</summary>
    public float VelocityLoss;
    public float SlowDownForce = 100;

    /// <summary>Slower than this it counts as at rest.</summary>
    public float SleepSpeed = 5;

    bool onGround;

    /// <summary>It has just entered the opponent's goal, or the player's. The game counts it in its next frame.</summary>
    public bool shotingOpp, shotingOur;

    /// <summary>One ball makes one goal at most.</summary>
    bool allowShoting;
    bool isInit;
    TFPlayer holdPlayer, shotPlayer;
    bool our = true;

    /// <summary>Since a figure caught it, half a second at most; since it last sounded on the ground; since the last shot.</summary>
    float pegTimer = 0.5f, groundTimer = 100, recycleTimer;

    /// <summary>Somebody has caught it since it came into play. (The name is fixed.)</summary>
    bool aleady;

    /// <summary>It touches a figure.</summary>
    bool m_AttachPlayer;

    public Body RB => _rb != null ? _rb : _rb = GetComponent<Body>();
    public SphereCollider SCollider => _sCollider != null ? _sCollider : _sCollider = GetComponent<SphereCollider>();
    public float Toleration => toleration;

    /// <summary>Whether it is in play.</summary>
    public bool IsInit => isInit;
    public TFPlayer HoldPlayer => holdPlayer;

    /// <summary>Where it was since the last shot, step by step, on the ground below it.</summary>
    public readonly List<Vector3> Way = new();

    /// <summary>The last one who shot, until somebody catches it.</summary>
    public TFPlayer ShotPlayer => shotPlayer;

    /// <summary>Whose drop point is next.</summary>
    public bool Our { get => our; set => our = value; }

    /// <summary>Seconds since the last shot that nobody has answered. (The name is fixed.)</summary>
    public float RecycleTiemr => recycleTimer;

    public float LineLength
    {
        get => line.transform.localScale.y;
        set
        {
            Vector3 scale = line.transform.localScale;
            scale.y = value;
            line.transform.localScale = scale;
        }
    }

    /// <summary>Where a shot would leave, also while the ball still swings there.</summary>
    public Vector3 LineStart { set => line.transform.position = value; }
    public Rotation LineRotation { get => line.transform.rotation; set => line.transform.rotation = value; }
    public Color LineColor { get => line.color; set => line.color = value; }

    /// <summary>Puts it into play.</summary>
    public void Init(ref GameData gameData)
    {
        gameObject.SetActive(true);
        RB.isKinematic = false;
        transform.position = our ? gameData.ourStartPos : gameData.oppStartPos;
        RB.velocity = new Vector3(0, -35, 0);
        RB.useGravity = true;
        isInit = true;
        onGround = shotingOpp = shotingOur = false;
        Release(ref gameData);
        allowShoting = true;
        foreach (SoundSource sound in kickAudios.Concat(groundAudios).Concat(pegAudios)) sound.volume = TableFootballEnter.effectVolume;
    }

    /// <summary>Takes it off the table. The next frame of play drops it in again.</summary>
    public void GameReset(ref GameData gameData, bool our)
    {
        this.our = our;
        transform.position = our ? gameData.ourStartPos : gameData.oppStartPos;
        isInit = false;
        RB.velocity = Vector3.zero;
        RB.isKinematic = true;
        Release(ref gameData);
        LineLength = 0;
        trailRenderer.Clear();
        gameObject.SetActive(false);
    }

    void Release(ref GameData gameData)
    {
        if (holdPlayer != null) holdPlayer.SetFootball(null, ref gameData);
        aleady = m_AttachPlayer = false;
        holdPlayer = shotPlayer = null;
        pegTimer = 0.5f;
        recycleTimer = 0;
    }

    public void OnShot(TFPlayer player)
    {
        holdPlayer = null;
        shotPlayer = player;
        Way.Clear();
        trailRenderer.transform.position = transform.position;
        trailRenderer.Clear();
        recycleTimer = 0;
        LineLength = 0;
        kickAudios[Chance.Range(0, kickAudios.Length)].Play();
    }

    public override void Update()
    {
        if (shotPlayer != null)
        {
            trailRenderer.transform.position = transform.position;
            recycleTimer += Clock.deltaTime;
        }
        groundTimer += Clock.deltaTime;
        if (pegTimer < 0.5f) pegTimer += Clock.deltaTime;
    }

    public void OnGameFixedUpdate(ref GameData gameData)
    {
        if (!isInit) return;
        if (allowShoting) Way.Add(new Vector3(transform.position.x, 0, transform.position.z));
        state = RB.velocity.magnitude < SleepSpeed && transform.localPosition.y < RestHeight ? State.Idle : State.Move;
        if (state == State.Idle) RB.angularVelocity = Vector3.zero;
        if (onGround && state == State.Move) RB.AddForce(-RB.velocity.normalized * SlowDownForce);
        // In the tutorial a shot ball is not caught: the next one drops in.
        else if (onGround && !gameData.pause && holdPlayer == null && (shotPlayer == null || !gameData.isTutorial)) GoToNearest(ref gameData);
        RB.AddForce(new Vector3(0, -AdditionalGravity, 0));
    }

    void GoToNearest(ref GameData gameData)
    {
        TFPlayer nearest = TFPlayer.FindNearestPlayer(transform.position);
        if (nearest == null) return;
        Vector3 way = nearest.transform.position - transform.position;
        way.y = 0;
        float sine = MathF.Sin(Vector3.Angle(way, nearest.transform.up) * Maths.ToRadians);
        if (!m_AttachPlayer && way.magnitude * sine > nearest.Radius + nearest.CCollider.radius + toleration)
        {
            RB.AddForce(way.normalized * MoveToPlayerForce);
            RB.AddTorque(Vector3.Cross(Vector3.up, way.normalized) * MoveToPlayerTorque);
        }
        else LetCatch(nearest, ref gameData);
    }

    void LetCatch(TFPlayer player, ref GameData gameData)
    {
        m_AttachPlayer = false;
        holdPlayer = player;
        player.SetFootball(this, ref gameData);
        pegTimer = 0;
        aleady = true;
        if (shotPlayer != null && shotPlayer != player)
        {
            player.PlayEmoji(TFPlayer.EmojiType.Happy, 0);
            if (shotPlayer.Our != player.Our) shotPlayer.PlayEmoji(TFPlayer.EmojiType.Anger, 0.5f);
        }
        shotPlayer = null;
    }
}
