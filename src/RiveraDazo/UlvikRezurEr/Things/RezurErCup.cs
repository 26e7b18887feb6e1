/*
 * Swaps a whole cup for one set of shards when its body or foot meets the wrong thing. Start picks
 * the shards and hooks the four collision relays; enter events ask Barrier what was touched, and
 * stay events add up time against an air wall. Every way of breaking ends in BreakCup, which acts
 * once and then lets the level judge the game.
 */
using RiveraDazo.UlvikRezurEr.Vorrik;
using RiveraDazo.UlvikRezurEr.Vorrik.MonoFunc;

namespace RiveraDazo.UlvikRezurEr;

/// <summary>A glass to break. It may stand on a board with its foot; the ground breaks it, and so does anything hard that its body meets.</summary>
public class RezurErCup : VorqMono
{
    /// <summary>Speed of a ball above which it clinks.</summary>
    const float Clink = 1;

    public GameObject IntactCup;

    /// <summary>The shards that this cup falls into.</summary>
    [NotStored] public GameObject breakCup;
    public List<GameObject> listBreakCup = new();
    [NotStored] public bool isBreak;

    /// <summary>Seconds that it may rest against an air wall. (The name is fixed.)</summary>
    public float cupHihAirWallTime = 0.5f;
    [NotStored] public float bodyTimer, footTimer;

    /// <summary>The greatest impulse of a shard along each axis.</summary>
    public float breakForce = 7;

    /// <summary>The speed from which an air wall breaks it.</summary>
    public float hitAirWallVel = 0.5f;
    public VorqFunc_OnCollideEnter2D cupBodyColliderEnter, cupFootColliderEnter;
    public VorqFunc_OnCollideStay2D cupBodyColliderStay, cupFootColliderStay;

    float speed => IntactCup.GetComponent<Body2D>().velocity.magnitude;

    public override void Start()
    {
        IntactCup.SetActive(true);
        foreach (GameObject shards in listBreakCup) shards.SetActive(false);
        // The list needs at least one entry, since one index is drawn from it here and Follow uses
        // the result in every Update.
        breakCup = listBreakCup[Chance.Range(0, listBreakCup.Count)];
        cupBodyColliderEnter.onCollideEnter += OnBodyEnter;
        cupFootColliderEnter.onCollideEnter += OnFootEnter;
        cupBodyColliderStay.onCollideStay += touch => Rest(touch, ref bodyTimer);
        cupFootColliderStay.onCollideStay += touch => Rest(touch, ref footTimer);
    }

    public override void Update() { if (!isBreak) Follow(); }

    void Follow() => breakCup.transform.SetPose(IntactCup.transform.position, IntactCup.transform.rotation);

    /// <summary>
    /// The barrier may sit on the touched object or on a child of it; without one the answer is
    /// None, which no case handles.
    /// </summary>
    static EBarrierType Barrier(Collision2D touch) => touch.gameObject.GetComponentInChildren<RezurErBarrier>().Exists(out RezurErBarrier barrier) ? barrier.type : EBarrierType.None;

    void OnBodyEnter(Collision2D touch)
    {
        switch (Barrier(touch))
        {
            case EBarrierType.ground: BodyHitGround(); break;
            case EBarrierType.board: BodyHitBoard(); break;
            case EBarrierType.airWall: HitAirWall(ref bodyTimer); break;
        }
        if (touch.gameObject.GetComponentInParent<RezurErCup>().Exists(out RezurErCup cup) && cup != this) Managers.Play("CupHit");
        if (touch.gameObject.TryGetComponent(out RezurErBall ball) && ball.rig2D.velocity.magnitude > Clink) Managers.Play("CupHit");
    }

    void OnFootEnter(Collision2D touch)
    {
        // The board has no case here, which is what lets a cup stand on one, while the body breaks
        // on it.
        switch (Barrier(touch))
        {
            case EBarrierType.ground: FootHitGround(); break;
            case EBarrierType.airWall: HitAirWall(ref footTimer); break;
        }
    }

    void HitAirWall(ref float timer)
    {
        timer = 0;
        if (speed > hitAirWallVel) BreakCup();
    }

    /// <summary>
    /// Body and foot count separately, and HitAirWall sets the count to zero at each new touch.
    /// With steps of 0.02 seconds and a limit of 0.5, the cup breaks after about 26 steps.
    /// </summary>
    void Rest(Collision2D touch, ref float timer)
    {
        if (Barrier(touch) != EBarrierType.airWall) return;
        timer += Clock.fixedDeltaTime;
        if (timer > cupHihAirWallTime) BreakCup();
    }

    public void BodyHitBoard() => BreakCup();
    public void BodyHitGround() => BreakCup();
    public void FootHitGround() => BreakCup();

    public void BreakCup()
    {
        // Several contacts may ask for this; the flag is set before all else, so sound, impulse
        // and result check come once.
        if (isBreak) return;
        isBreak = true;
        Managers.Play("Glass1");
        Managers.Feel(HapticType.SoftImpact);
        // Update stops following once isBreak is set, so the shards take the cup's last pose here,
        // before they are shown.
        Follow();
        IntactCup.SetActive(false);
        breakCup.SetActive(true);
        CupChip();
        Managers.levels.curLevel.CheckGameResult();
    }

    public void CupChip()
    {
        // Each axis is drawn by itself, so a shard's impulse can reach about 9.9 along a diagonal
        // when breakForce is 7.
        foreach (Body2D shard in breakCup.GetComponentsInChildren<Body2D>())
            shard.AddForce(new Vector2(Chance.Range(-breakForce, breakForce), Chance.Range(-breakForce, breakForce)), ForceMode.Impulse);
    }
}
