/*
 * Builds a guard and carries out what his EnemyStateMachine decides. InitEnemy gives him a weapon,
 * his ground, his motions and the machine for his kind; its states then call back here to start
 * clips and look for the hero. The clips in turn call, through AnimationEvent, the methods that
 * throw, fire or strike. Looking and throwing share the hero who was seen last. EnemyDead ends all
 * this once and leaves him to the doll.
 */
namespace RiveraDazo.Kits.Teleport;

/// <summary>A guard: one touch of the hero's weapon is enough for him. Clips lead him until he dies, then he falls.</summary>
public class EnemyBase : Foe
{
    public EnemyType enemyType;
    public EnemyWeaponType enemyWeaponType;

    /// <summary>One with a shield walks up and down.</summary>
    public bool canMove;
    /// <summary>
    /// Set by EnemyDead before anything else, so that a second hit is not counted as another kill.
    /// </summary>
    [NotStored] public bool isDead;

    /// <summary>His look in the reference list.</summary>
    public int skinType;

    [NotStored] public EnemyStateMachine enemyStateMachine;
    SkinnedMeshRenderer skinRender;
    Vector3 offY = Vector3.up;

    /// <summary>How far he sees, in metres: to throw, and to strike at what stands before him.</summary>
    [NotStored] public float detectLongRange, detectShortRange;

    /// <summary>The last hero he saw, until he strikes.</summary>
    PlayerController playerController;
    EnemyWeaponPosTag longrangeweaponPos, meleeweaponPos;
    EnemyWeaponBase enemyWeaponBasePrefab;

    /// <summary>Both ends of the ground he stands on.</summary>
    float[] xRange;

    protected static GameManager manager => GameManager.Instance;

    public override void Awake()
    {
        ragdoll = GetComponentInChildren<LedFigure>();
        // The order of children counts: the third is the model, and the model's first child
        // carries the skin.
        Transform model = transform.GetChild(2);
        animator = model.GetComponent<Animator>();
        enemyStateMachine = GetComponent<EnemyStateMachine>();
        skinRender = model.GetChild(0).GetComponent<SkinnedMeshRenderer>();
    }

    public override void Start() => InitEnemy(enemyType, enemyWeaponType, skinType);

    /// <summary>
    /// Needs both Awakes, his own and the state machine's, because the machine calls back through
    /// its enemyBase.
    /// </summary>
    public void InitEnemy(EnemyType type, EnemyWeaponType weapon, int skin)
    {
        (enemyType, enemyWeaponType, skinType) = (type, weapon, skin);
        (detectLongRange, detectShortRange) = (5, 2);
        InitWeaponPosAndWeapon();
        // Comes before the state machine, since a shielder's walk is built from xRange.
        InitMoveMaxPos();
        EnemyReferenceList list = EnemyReferenceList.Instance;
        // Must be set before the switch below: starting a machine enters Idle, which plays a clip
        // at once.
        animator.plan = type switch
        {
            EnemyType.sword => list.swordController,
            EnemyType.rocket => list.rocketController,
            EnemyType.shielder or EnemyType.unarmedfight => list.unarmAttackController,
            _ => list.knifeController,
        };
        switch (type)
        {
            case EnemyType.unarmed: enemyStateMachine.InitIdleStateMachine(); break;
            case EnemyType.knife: enemyStateMachine.InitLongRangeStateMachine(); break;
            case EnemyType.shielder: enemyStateMachine.InitSheildStateMachine(xRange); break;
            case EnemyType.rocket: enemyStateMachine.InitRocketStateMachine(); break;
            default: enemyStateMachine.InitShortRangeStateMachine(); break;
        }
        skinRender.sharedMesh = list.enemySkinList[skinType];
        ragdoll.picture = 0;
    }

    public void InitWeaponPosAndWeapon()
    {
        foreach (EnemyWeaponPosTag mount in GetComponentsInChildren<EnemyWeaponPosTag>())
            if (mount.posTag == PosTag.meleeweapon) meleeweaponPos = mount;
            else longrangeweaponPos = mount;
        if (enemyWeaponType == EnemyWeaponType.unarmed) return;
        (EnemyWeaponPosTag hand, int held) = enemyWeaponType switch
        {
            EnemyWeaponType.shielder => (longrangeweaponPos, 3),
            EnemyWeaponType.rocket => (longrangeweaponPos, 4),
            >= EnemyWeaponType.sword => (meleeweaponPos, enemyWeaponType - EnemyWeaponType.sword),
            _ => (longrangeweaponPos, (int)enemyWeaponType),
        };
        // The enum's order picks the child: knife2 is child 1, sword3 is 5 - 3 = child 2. Rocket
        // and shielder stand after the swords in the enum, so they are asked for first, or the
        // swords' case would take them.
        Transform shown = hand.transform.GetChild(held);
        shown.gameObject.SetActive(true);
        // One number serves both the hand and LongWeaponList, so the two need the same order. A
        // rocket is taken from his own tube, even an inactive one.
        if (enemyWeaponType <= EnemyWeaponType.boomerang) enemyWeaponBasePrefab = EnemyReferenceList.Instance.LongWeaponList[held];
        else if (enemyWeaponType == EnemyWeaponType.rocket) enemyWeaponBasePrefab = shown.GetComponentInChildren<EnemyWeaponBase>(true);
    }

    public void InitMoveMaxPos()
    {
        // He keeps away from the edges.
        const float edge = 0.8f;
        // The ray starts half a metre up and is 5 long, so it reaches 4.5 below him. Ground from x
        // = -4 to 6 gives the range -3.2 to 5.2; without ground xRange stays null.
        if (Physics.Raycast(transform.position + Vector3.up * 0.5f, Vector3.down, out RayHit ground, 5, 1 << Layer.Scenery))
            xRange = [ground.collider.bounds.min.x + edge, ground.collider.bounds.max.x - edge];
        else GameManager.Tell("没有检测到地面");
    }

    public void EnemyIdle() => animator.CrossFade("Idle", 0.1f);
    public void EnemyWalk() => animator.CrossFade("Walk", 0.1f);
    public void EnemyAttack() => animator.CrossFade("Attack", 0.1f);
    public void ChangeDir(Vector3 dir) => transform.TweenRotation(Rotation.LookRotation(dir).eulerAngles, 0.2f);

    /// <summary>
    /// Asked as a condition, but it also acts: a find is remembered for the throw and may turn him
    /// round.
    /// </summary>
    public bool LongRangeDetectPlayer()
    {
        PlayerController found = Effects.FindHero(transform.position + offY, detectLongRange);
        Tell(found == null ? "远距离没有找到玩家,继续寻找" : "远距离找到玩家");
        if (found == null) return false;
        playerController = found;
        FaceToPlayerAndReadyToThrow();
        return true;
    }

    public void FaceToPlayerAndReadyToThrow()
    {
        // Zero or more means that the hero is not in front. If he stands at 2 and faces left, a
        // hero at 5 gives (2 - 5) * -1 = 3 and he turns by 180 degrees; one at 0 gives -2 and he
        // stays.
        if (Vector3.Dot(transform.position - playerController.transform.position, transform.forward) >= 0)
            transform.TweenLocalRotation(new Vector3(0, 180, 0), 0.5f, Turning.Added);
    }

    public bool ShortRangeDetectPlayer()
    {
        // The centre lies a metre in front of him, and a find does not turn him.
        PlayerController found = Effects.FindHero(transform.position + Vector3.up + transform.forward, detectShortRange);
        Tell(found == null ? "近距离没有找到玩家,继续寻找" : "近距离找到玩家");
        if (found != null) playerController = found;
        return found != null;
    }

    /// <summary>His clip throws.</summary>
    public void LongRangeAttackPlayer()
    {
        if (playerController != null)
        {
            Transform hero = playerController.transform;
            Launch(Copy(enemyWeaponBasePrefab.gameObject, longrangeweaponPos.transform.position, Rotation.identity), (hero.position - transform.position).normalized, hero);
        }
        // Allows one throw for each sighting: a clip that calls again before the next find throws
        // nothing.
        playerController = null;
    }

    /// <summary>His clip fires a copy of the rocket that is loaded; it flies as the tube points.</summary>
    public void RocketFire2()
    {
        Transform loaded = enemyWeaponBasePrefab.transform;
        GameObject rocket = Copy(loaded.gameObject, loaded.parent);
        rocket.SetActive(true);
        Launch(rocket, Vector3.zero, null);
    }

    void Launch(GameObject thrown, Vector3 dir, Transform hero)
    {
        // Taken from his hand, it no longer moves with him; z is set to 0 before it flies.
        thrown.transform.SetParent(transform.parent);
        Vector3 from = thrown.transform.position;
        thrown.transform.position = new Vector3(from.x, from.y, 0);
        thrown.GetComponent<EnemyWeaponBase>().WeaponAttack(dir, hero);
    }

    /// <summary>His clip strikes.</summary>
    public void ShortRangeAttackPlayer()
    {
        // Looks anew at the moment of the blow, so a hero who has stepped out of reach is not hit.
        PlayerController hit = Effects.FindHero(transform.position + Vector3.up * 0.6f + transform.forward * 0.4f, 0.9f);
        if (hit != null)
        {
            Tell("近距离击中玩家");
            hit.PlayerDead((hit.transform.position - transform.position).normalized);
        }
        playerController = null;
    }

    /// <param name="force">Pushes him along, in metres a second.</param>
    public void EnemyDead(Vector3 hitdir, Vector3 hitPos, float force)
    {
        if (isDead) return;
        isDead = true;
        Dies();
        manager.EnemyKilled();
        enemyStateMachine.EnemyDead();
        Bleed();
        ragdoll.GoLimp();
        animator.Play("Dead");
        Layer.Paint(this, EnemyReferenceList.Instance.grayMat, Spares);
        DropWeapon();
        // His own body stops and no longer collides; the doll is what falls and takes the push.
        GetComponent<Body>().isKinematic = true;
        GetComponent<Collider>().enabled = false;
        if (force != 0) ragdoll.root.AddForce(hitdir * force, ForceMode.VelocityChange);
        EventCenter.Broadcast(MyEventType.OneEnenmyDead);
    }

    /// <summary>
    /// For derived classes: runs once, after isDead is set and before the kill is counted.
    /// </summary>
    protected virtual void Dies() { }

    public void DropWeapon()
    {
        Effects.Drop(longrangeweaponPos, transform.parent);
        Effects.Drop(meleeweaponPos, transform.parent);
    }
}
