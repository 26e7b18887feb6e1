using vusk;

namespace RiveraDazo.TableFootball;

/// <summary>A footballer on a spring. He leans to where his head, the <see cref="Drager"/>, is pulled.</summary>
public partial class TFPlayer : Component
{
    /// <summary>So near to its place the head counts as at rest.</summary>
    const float cancelShakingLimit = 0.1f;

    /// <summary>Of a figure that changes its place, in units a second.</summary>
    const float StepSpeed = 30;

    /// <summary>What a finger must touch to take hold of the head.</summary>
    public BoxCollider dragingArea;

    /// <summary>Pulses below a figure that can shoot.</summary>
    public Transform dragTip;
    public float minTipScale = 5, maxTipScale = 8, tipSpeed = 1;
    float dragTipTimer;

    /// <summary>So far the head can be pulled; there a shot has all its power.</summary>
    public float dragLimit = 5;

    /// <summary>Speed and spin of the hardest shot. (The name is fixed: templates use it.)</summary>
    public float ShotVelcoity = 250, ShotTorque = 200;

    [Stored] Body drager;
    [Stored] float radius = 1.5f;

    /// <summary>Of the capsule, while nobody pulls.</summary>
    public Vector3 colliderCenter = new(0, 5.5555f, 0);

    /// <summary>A ruler's clicks, from a short pull to a long one.</summary>
    public SoundSource[] dragAudios = [];
    int previousDragAudioIndex = -1;
    CapsuleCollider _cCollider;

    /// <summary>From this speed on a ball makes a figure swing.</summary>
    public float shakeVelocity = 150;

    /// <summary>For the weakest and the hardest shot.</summary>
    public float minHitEffectScale = 8, maxHitEffectScale = 20;

    /// <summary>Two soft ones, two loud ones.</summary>
    public SoundSource[] springAudios = [];

    Vector3 initDragerPosition;

    /// <summary>Where he wants to stand.</summary>
    Vector3 place;

    /// <summary>The ball's way when he last scored. The opponent closes it as soon as he has the ball again.</summary>
    Vector3[] knownWay = [];

    /// <summary>The height in which heads are pulled.</summary>
    Plane dragPlane;
    bool draging;

    /// <summary>The finger that took hold of the head is still down, whether or not he can be pulled.</summary>
    bool isHeld;

    /// <summary>Where the finger took hold.</summary>
    Vector3 previousDragPos;
    bool our = true;

    /// <summary>Got the ball while he still swings: he cannot be pulled yet.</summary>
    bool waitShaking;

    /// <summary>Was let go in this frame.</summary>
    bool shooting;
    Football football;

    /// <summary>The number of his slot.</summary>
    public int ID = -1;

    /// <summary>Where the ball lay when he caught it, and how far it has swung to the front since he aims.</summary>
    Vector3 initFootBallDirection;
    SingleTimer footballRotateTimer = new(0.75f, 0);

    public Body Drager => drager;
    public float Radius => radius;
    public bool Our => our;
    public bool IsPulled => draging;
    public CapsuleCollider CCollider => _cCollider != null ? _cCollider : _cCollider = GetComponent<CapsuleCollider>();

    public bool SpringAudioIsPlaying
    {
        get
        {
            foreach (SoundSource spring in springAudios) spring.volume = TableFootballEnter.effectVolume;
            return Array.Exists(springAudios, spring => spring.isPlaying);
        }
    }

    /// <summary>The head hangs beside the leaning figure; both belong to one copy of the template.</summary>
    GameObject instance => transform.parent.gameObject;

    Vector3 slot => instance.transform.parent.position;
    bool hasSteppedAside => transform.position != slot;

    float pulled => (drager.position - initDragerPosition).magnitude;

    public override void OnEnable() => Manager.globalPlayers.Add(this);
    public override void OnDisable() => Manager.globalPlayers.Remove(this);

    public void Setup(PlayerColorConfig colors, bool our)
    {
        Material[] materials = GetComponentInChildren<Renderer>().materials;
        Color[] wanted = [colors.Dizuo, colors.Shenti, colors.Kuzi, colors.Shangyi, colors.Tanhuang];
        for (int i = 0; i < wanted.Length; i++) materials[i].color = wanted[i];
        this.our = our;
    }

    void Init(ref GameData gameData)
    {
        initDragerPosition = drager.position;
        place = transform.position;
        knownWay = [];
        dragPlane = new Plane(Vector3.up, initDragerPosition);
        draging = shooting = false;
        emoji.GameCamera = gameData.gameCamera;
        initEmojiPosition = emoji.transform.position;
        passPlayer = null;
        delayDefendTimer = new SingleTimer(gameData.globalConfig.DefendDelayTime, -1);
    }

    void OnGameUpdate(ref GameData gameData)
    {
        // The finger may have gone up while the game stood. That shoots nothing.
        if (our && !gameData.input.on0 && !gameData.input.up0) draging = isHeld = false;
        if (our) TakeHold(ref gameData);
        if (!gameData.Playing) draging = false;
        else
        {
            bool before = draging;
            if (our) UpdateOurDrag(ref gameData);
            else UpdateOppDrag(ref gameData);
            if (before && !draging) shooting = true;
        }
        if (gameData.Playing && football == null) StepTowardsPlace(StepSpeed * Clock.deltaTime);
        Lean();
        // His bubble would lie over the arrow.
        if (our && draging && football != null) HideEmoji();
        if (!draging && gameData.dragingPlayer == this) gameData.dragingPlayer = null;
        UpdateTip(gameData.state);
        UpdateCollider(football != null ? gameData.dragingDirection : Vector3.zero);
        if (!waitShaking) return;
        if (pulled <= cancelShakingLimit) waitShaking = false;
        else draging = false;
    }

    public void RememberGoal(Football ball) => knownWay = [.. ball.Way];

    /// <summary>His spring, his head and his face come along.</summary>
    void StepTowardsPlace(float most)
    {
        Vector3 step = Vector3.MoveTowards(transform.position, place, most) - transform.position;
        if (step == Vector3.zero) return;
        instance.transform.position += step;
        initDragerPosition += step;
        initEmojiPosition += step;
        drager.GetComponent<SpringJoint>().connectedAnchor = initDragerPosition;
    }

    void Lean()
    {
        Vector3 up = drager.position - transform.position;
        transform.rotation = Rotation.LookRotation(Vector3.Cross(Vector3.right, up), up);
        drager.isKinematic = draging;
    }

    void UpdateTip(GAME_STATE state)
    {
        if (!our || state == GAME_STATE.FINISH) return;
        bool isShown = football != null && !draging && !shooting;
        dragTip.gameObject.SetActive(isShown);
        if (!isShown)
        {
            dragTipTimer = 0;
            return;
        }
        float k = dragTipTimer < 1 ? dragTipTimer : Maths.Clamp01(2 - dragTipTimer), scale = minTipScale + (maxTipScale - minTipScale) * k;
        dragTip.localScale = new Vector3(scale, scale, 1);
        dragTipTimer += Clock.deltaTime * tipSpeed;
        if (dragTipTimer > 2) dragTipTimer = 0;
    }

    /// <summary>While he is pulled he is wide, and stands back from the ball that he holds. One without it stops what touches him.</summary>
    void UpdateCollider(Vector3 direction)
    {
        Vector3 center = colliderCenter;
        if (draging)
        {
            center.x -= Side(direction.x) * radius;
            center.z -= Side(direction.z) * radius;
        }
        float wanted = draging ? radius * 3 : radius;
        // Each write makes the shape anew.
        if (CCollider.center != center) CCollider.center = center;
        if (CCollider.radius != wanted) CCollider.radius = wanted;
    }

    static int Side(float v) => MathF.Abs(v) < 0.01f ? 0 : MathF.Sign(v);

    void OnGameReset(ref GameData gameData)
    {
        shooting = draging = isHeld = false;
        place = slot;
        StepTowardsPlace(float.PositiveInfinity);
        knownWay = [];
        drager.position = initDragerPosition;
        drager.velocity = Vector3.zero;
        football = null;
        HideEmoji();
        dragTipTimer = 0;
        delayDefendTimer.Reset();
        defendDirection = DefendDirection.None;
        passPlayer = null;
    }

    /// <summary>Nothing to give back.</summary>
    void OnDispose(ref GameData gameData) { }

    /// <summary>A hard ball makes a resting figure swing.</summary>
    public override void OnCollisionEnter(Collision hit)
    {
        if (hit.collider.gameObject.layer != LayerDefine.FootBall || pulled > cancelShakingLimit || hit.relativeVelocity.magnitude < shakeVelocity) return;
        drager.velocity = Vector3.zero;
        drager.position = initDragerPosition + hit.relativeVelocity.normalized * dragLimit;
    }
}
