/*
 * Runs a guard as a state machine. Awake gathers his components and listens for alarm and reset;
 * Start records his patrol points and starting pose. Each Update first lets React take in what the
 * cone of sight returns, then carries on a turn, then acts by mState. Seeing the player leads
 * through TurnToAtking to Atk, losing him to Question, and an alarm to Waring; from these he comes
 * back to Patrol. State changes go through setmStete, as it also sets marks and timers.
 */
namespace RirizidOriduv;

/// <summary>A guard: walks between two points, shoots at whom he sees, and raises the alarm when he finds a body.</summary>
public partial class EnemyCtrl : Component
{
    protected const float PatrolTime = 4;
    /// <summary>
    /// SearchTime and AlertTime are measured against summed frame times, so they are seconds;
    /// Facing is an angle in degrees.
    /// </summary>
    const float SearchTime = 2, AlertTime = 5, WalkAgain = 2, ShotTime = 0.5f, Facing = 5;

    /// <summary>Kept for templates; his agent has the speed.</summary>
    public float mSpeed = 1;
    /// <summary>
    /// He dies below zero, not at it: 9 falls to one blow of 10, while 10 would survive it.
    /// </summary>
    public float mHp = 9;

    /// <summary>Damage of a shot.</summary>
    public float mAtk = 50;

    /// <summary>Coins that he drops.</summary>
    public int coinCount;
    protected Body mRigidbody;
    protected Animator mAtor;
    protected NavigationAgent mAgent;
    [NotStored] public bool isDead;
    public ConeOfSight mCneOfSight;
    public GameObject mAk47, mQuestionMark, mWarnMark;
    Vector3 mPatrol1, mPatrol2;
    ParticleSystem fx_GunEffect;
    [NotStored] public EnemyState mState;
    protected GameObject mAtkObj;

    /// <summary>Where the player was seen last.</summary>
    Vector3 mPosOfAtkObj;
    float temp_TurnToAtking;
    protected float lastBeAtkTime;

    /// <summary>His body has been found: one alarm for each.</summary>
    [NotStored] public bool deadIsBeFind;
    [NotStored] public bool isBoss;

    /// <summary>A boss who was hit: nobody gets at him until he has reached his refuge, or blow would follow blow.</summary>
    internal bool isFleeing => isBoss && mState is (EnemyState.BeAtk or EnemyState.Retreat);
    LevelEnter levelEnter;
    public GameObject mShield;

    /// <summary>
    /// Taken once in Start and read by ReSet; the shield's pair is filled only if he has one.
    /// </summary>
    Vector3 ReSet_Pos, ReSet_mAk47Pos, ReSet_mShieldPos;
    Rotation ReSet_Rotate, ReSet_mAk47Rotate, ReSet_mShieldRotate;
    float ReSet_Hp;

    /// <summary>
    /// FindTimeRamdom and FindEnemyTooalTime add up how long the alert and the search have lasted;
    /// the others are timers that Cooldown.Ready works on.
    /// </summary>
    float mCurFindRateRamdom, FindTimeRamdom, mCurFindEnemyRate, FindEnemyTooalTime, mCurFireRate;
    protected float mPatrolRate;

    /// <summary>The direction to which he turns, and where he walks then.</summary>
    protected Vector3 mBack, mTar;
    protected float temp_Patrol = 0.1f;
    protected Rotation temp_Rot;
    protected bool isRotating;
    Ragdoll ragdoll;

    /// <summary>Those of the level, once it stands.</summary>
    internal static EnemyCtrl[] All() => GameObject.FindAllWithTag("Enemy").Select(e => e.GetComponent<EnemyCtrl>()).ToArray();

    public override void Awake()
    {
        mRigidbody = GetComponent<Body>();
        mAtor = GetComponent<Animator>();
        mAgent = GetComponent<NavigationAgent>();
        ragdoll = new Ragdoll(this);
        levelEnter = RirizidOriduvEnter.Instance.root.GetComponent<LevelEnter>();
        setmStete(EnemyState.Patrol);
        EventManager.Instance.AddListener(EventDefine.EenemyWarn_Start, setSteteToWarn);
        EventManager.Instance.AddListener(EventDefine.Battle_Reset, ReSet);
    }

    // Only now he stands in his place.
    public override void Start()
    {
        // The two markers are his children and would move along with him, so their world positions
        // are kept.
        mPatrol1 = transform.Find("PatrolEnemy/1").position;
        mPatrol2 = transform.Find("PatrolEnemy/2").position;
        // Runs before the values for ReSet are taken, so health that an override changes here is
        // kept too.
        intBoss();
        (ReSet_Pos, ReSet_Rotate, ReSet_Hp) = (transform.position, transform.rotation, mHp);
        (ReSet_mAk47Pos, ReSet_mAk47Rotate) = (mAk47.transform.localPosition, mAk47.transform.localRotation);
        if (mShield != null) (ReSet_mShieldPos, ReSet_mShieldRotate) = (mShield.transform.localPosition, mShield.transform.localRotation);
    }

    public override void OnDestroy()
    {
        EventManager.Instance.RemoveListener(EventDefine.EenemyWarn_Start, setSteteToWarn);
        EventManager.Instance.RemoveListener(EventDefine.Battle_Reset, ReSet);
    }

    /// <summary>What a boss prepares.</summary>
    public virtual void intBoss() { }

    void Mark(bool question, bool warning)
    {
        mQuestionMark.SetActive(question);
        mWarnMark.SetActive(warning);
    }

    /// <summary>
    /// Leaves the marks alone for TurnToAtking, BeAtk and Retreat: a guard who was searching keeps
    /// his question mark until Atk, a quarter of a second later, clears it.
    /// </summary>
    public void setmStete(EnemyState state)
    {
        mState = state;
        switch (state)
        {
            case EnemyState.Patrol or EnemyState.Atk: Mark(false, false); break;
            case EnemyState.Question: Mark(true, false); break;
            case EnemyState.Waring:
                // An alarm breaks off a turn and a pending change to Atk, and counts the alert
                // from 0, so a second alarm prolongs it.
                isRotating = false;
                CancelCalls();
                FindTimeRamdom = 0;
                Mark(false, true);
                break;
            case EnemyState.BeAtk: lastBeAtkTime = 1; break;
        }
    }

    public void setSteteToAtk() => setmStete(EnemyState.Atk);

    public void setSteteToWarn()
    {
        if (!isDead) setmStete(EnemyState.Waring);
    }

    public override void Update()
    {
        if (isDead || levelEnter.isChooseing) return;
        // Sight comes before the switch, so Atk and TurnToAtking notice a lost target in the same
        // frame.
        React(mCneOfSight.UpdateViewDepthBuffer());
        Turn();
        BossMoveToPatrol();
        switch (mState)
        {
            case EnemyState.Patrol: checkPatrol(); break;
            case EnemyState.Question: Search(); break;
            case EnemyState.Waring: Alert(); break;
            case EnemyState.Atk:
                if (mAtkObj == null) Lose();
                else if (Cooldown.Ready(ref mCurFireRate, ShotTime)) atk();
                break;
            // Each step starts from where he looks now and takes a growing share, so the turn
            // gathers speed until setSteteToAtk ends it.
            case EnemyState.TurnToAtking:
                if (mAtkObj == null) Lose();
                else transform.localRotation = Rotation.Slerp(transform.localRotation, Rotation.LookRotation(mAtkObj.transform.position - transform.position), temp_TurnToAtking += 0.005f);
                break;
            case EnemyState.BeAtk:
                if ((lastBeAtkTime -= Clock.deltaTime) >= 0) break;
                if (isBoss) setSteteRetreat();
                else setmStete(EnemyState.Patrol);
                break;
            case EnemyState.Retreat:
                if (Vector3.Distance(mAgent.destination, transform.position) < 0.5f) setmStete(EnemyState.Patrol);
                break;
        }
    }

    void React(GameObject seen)
    {
        if (seen == null) mAtkObj = null;
        // Turning to shoot, reeling and fleeing are not interrupted by what he sees; a lost target
        // has been noted just before.
        if (seen == null || mState is EnemyState.TurnToAtking or EnemyState.BeAtk or EnemyState.Retreat) return;
        bool isPlayer = seen.name == "Character";
        if (mState == EnemyState.Atk)
        {
            // Anything else in front of him counts as losing the player, and Update then calls
            // Lose.
            if (!isPlayer) mAtkObj = null;
            return;
        }
        if (isPlayer)
        {
            isRotating = false;
            CancelCalls();
            mAtkObj = seen;
            mAgent.isStopped = true;
            mPosOfAtkObj = seen.transform.position;
            temp_TurnToAtking = 0;
            setmStete(EnemyState.TurnToAtking);
            mAtor.Play("Aiming", 0, 0);
            // Leaves time for aiming; Die, ReSet and an alarm cancel it.
            CallLater(nameof(setSteteToAtk), 0.25f);
        }
        else if (mState != EnemyState.Waring && seen.transform.parent.TryGetComponent(out EnemyCtrl body) && body.isDead && !body.deadIsBeFind)
        {
            // Marked before the alarm goes out, so that this body raises no second one. The alarm
            // reaches this guard as well and puts him on alert.
            body.setDeadIsFind();
            EventManager.Instance.Broadcast(EventDefine.EenemyWarn_Start);
        }
    }

    public void setDeadIsFind() => deadIsBeFind = true;

    void Lose()
    {
        setmStete(EnemyState.Question);
        FindEnemyTooalTime = 0;
    }

    /// <summary>
    /// False for a boss and where no path is found; the path itself is thrown away, as
    /// SetDestination finds its own.
    /// </summary>
    bool Head(Vector3 goal)
    {
        if (isBoss || !mAgent.CalculatePath(goal, new NavigationPath())) return false;
        mAgent.isStopped = false;
        mAtor.Play("Walk");
        mAgent.SetDestination(goal);
        return true;
    }

    // A goal beside a wall is never quite reached, so his path tells whether he walks.
    void WalkOn()
    {
        if (!mAgent.isStopped && mAgent.hasPath) mAtor.Play("Walk");
        else if (mAtor.GetCurrentState().IsName("Walk")) mAtor.Play("Stand");
    }

    void Search()
    {
        if ((FindEnemyTooalTime += Clock.deltaTime) > SearchTime)
        {
            Log.Info("从问号状态恢复巡逻");
            setmStete(EnemyState.Patrol);
            return;
        }
        // He first goes where he last saw the player; only when that walk begins does the player's
        // present place become the next goal.
        if (Cooldown.Ready(ref mCurFindEnemyRate, WalkAgain) && Head(mPosOfAtkObj)) mPosOfAtkObj = levelEnter.transform.Find("Character").position;
        WalkOn();
    }

    /// <summary>The one of his two points that is farther away.</summary>
    (Vector3 place, bool isFirst) Farther()
    {
        // At point 1 the distances are about 0 and, say, 6, so he picks point 2; a tie goes to
        // point 2 too.
        bool isFirst = Vector3.Distance(mPatrol1, transform.position) > Vector3.Distance(mPatrol2, transform.position);
        return (isFirst ? mPatrol1 : mPatrol2, isFirst);
    }

    void Alert()
    {
        if ((FindTimeRamdom += Clock.deltaTime) > AlertTime)
        {
            EventManager.Instance.Broadcast(EventDefine.EenemyWarn_Over);
            Log.Info("从警戒状态恢复巡逻");
            setmStete(EnemyState.Patrol);
            return;
        }
        if (Cooldown.Ready(ref mCurFindRateRamdom, WalkAgain) && !isBoss)
        {
            Log.Info("警告巡逻");
            Head(Farther().place + new Vector3(Chance.Range(-1, 1), 0, Chance.Range(-1, 1)));
        }
        WalkOn();
    }

    public virtual void checkPatrol()
    {
        mAgent.enabled = true;
        if (!Cooldown.Ready(ref mPatrolRate, PatrolTime))
        {
            if (!isRotating) WalkOn();
            return;
        }
        (mTar, bool isFirst) = Farther();
        // Only the level part is used, or he would tilt towards a point at another height.
        Vector3 way = mTar - transform.position;
        BeginTurn(new Vector3(way.x, 0, way.z), isFirst ? "Rotate R" : "Rotate L");
    }

    /// <summary>
    /// Records start and goal of a turn and halts him; Turn carries it on in each Update.
    /// </summary>
    protected void BeginTurn(Vector3 direction, string shown)
    {
        (mBack, temp_Patrol, temp_Rot, isRotating) = (direction, 0, transform.localRotation, true);
        mAgent.isStopped = true;
        mAtor.Play(shown, 0, 0);
    }

    /// <summary>True when he looks there.</summary>
    protected bool TurnOn(float step)
    {
        if (Vector3.Angle(mBack, transform.forward) < Facing) return true;
        // The start stays fixed, so he turns evenly: at 0.007 a call, half the turn is done after
        // about 71 calls.
        transform.localRotation = Rotation.Slerp(temp_Rot, Rotation.LookRotation(mBack), temp_Patrol += step);
        return false;
    }

    protected void EndTurn()
    {
        isRotating = false;
        mAtor.Play("Stand");
    }

    void Turn()
    {
        if (!isRotating || !TurnOn(0.007f)) return;
        EndTurn();
        // A boss stays where he is.
        if (isBoss) return;
        // Only when the turn is finished does he set off for mTar.
        mAgent.isStopped = false;
        mAgent.SetDestination(mTar);
        mAtor.Play("Walk");
    }

    /// <summary>Where a boss flees after a blow.</summary>
    public virtual void setSteteRetreat() { }
    public virtual void BossMoveToPatrol() { }

    /// <summary>
    /// Shares its timer with the shots in Update, as the next two share theirs with Search and
    /// Alert.
    /// </summary>
    public bool checkFireRate() => Cooldown.Ready(ref mCurFireRate, ShotTime);
    public bool checkFindEnemyRate() => Cooldown.Ready(ref mCurFindEnemyRate, WalkAgain);
    public bool checkFindRateRamdom() => Cooldown.Ready(ref mCurFindRateRamdom, WalkAgain);
}
