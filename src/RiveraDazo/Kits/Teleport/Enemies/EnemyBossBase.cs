/*
 * Acts out what EnemyBossStateMachine decides: its states call in here to stand, attack, be hurt,
 * change place and die, and the attack clip throws through AnimationEvent. Init arms and dresses
 * him by bossTpye and keeps his own colliders apart. The shield is on while its object is active:
 * Angry shows it, Calm hides it. The count of hits and canHurt are kept in the machine, not here.
 */
namespace RiveraDazo.Kits.Teleport;

/// <summary>A boss: after each hit he vanishes, stands somewhere else, and rages behind a shield.</summary>
public class EnemyBossBase : Foe
{
    /// <summary>Where he stands, after each hit at the next one.</summary>
    public Vector3[] allPosArray = [];

    /// <summary>For whoever builds a level: places for <see cref="InitPos"/>.</summary>
    public Transform[] posTransArray = [];
    [NotStored] public int posindex;

    /// <summary>His kind: what he throws, what he holds and how he looks. (The name is fixed: templates use it.)</summary>
    public int bossTpye;
    Body parentRig;

    /// <summary>Nothing hurts him behind it.</summary>
    Collider wudiCollider;
    PlayerController playerController;
    Rotation orgQuaterion;
    EnemyWeaponPosTag weponParent;
    EnemySword handWeapon;
    EnemyWeaponBase enemyWeaponBasePrefab;
    SkinnedMeshRenderer skinnedMeshRenderer;
    Material orgMat;
    public Material grayMat, whiteMat;

    /// <summary>What he turns to when he is dead.</summary>
    protected virtual Material deadMat => grayMat;

    public override void Awake()
    {
        ragdoll = GetComponentInChildren<LedFigure>();
        animator = GetComponentInChildren<Animator>();
        parentRig = GetComponent<Body>();
        weponParent = GetComponentInChildren<EnemyWeaponPosTag>();
        skinnedMeshRenderer = transform.GetChild(2).GetComponentInChildren<SkinnedMeshRenderer>();
        // Found by name, even when inactive. SetColliderIgnore cannot do without it.
        wudiCollider = Array.Find(GetComponentsInChildren<Collider>(true), c => c.name == "BossShield");
        orgMat = skinnedMeshRenderer.sharedMaterial;
    }

    public override void Start() => Init();

    public void Init()
    {
        EnemyReferenceList list = EnemyReferenceList.Instance;
        posindex = 0;
        orgQuaterion = transform.rotation;
        enemyWeaponBasePrefab = list.bossWeaponList[bossTpye];
        // Skins are counted one lower: kind 3 takes enemyBossSkinList[2] and the weapon at child
        // 3. Kind 0 keeps the template's skin, and kinds from 8 on keep its skin and its weapon.
        if (bossTpye <= 7)
        {
            if (bossTpye >= 1) transform.GetChild(2).GetChild(2).GetComponent<SkinnedMeshRenderer>().sharedMesh = list.enemyBossSkinList[bossTpye - 1];
            weponParent.transform.GetChild(bossTpye).gameObject.SetActive(true);
        }
        // Searched for after the weapon is shown, since the search passes over inactive children.
        // Null for a boss without a sword.
        handWeapon = GetComponentInChildren<EnemySword>();
        if (handWeapon != null) handWeapon.SetCollider(false);
        SetColliderIgnore();
    }

    public void SetColliderIgnore()
    {
        Collider sword = handWeapon == null ? null : handWeapon.GetComponent<Collider>();
        // Neither the shield nor the sword may collide with his own parts; a collider is not
        // paired with itself.
        foreach (Collider part in GetComponentsInChildren<Collider>())
        {
            if (part != wudiCollider) Physics.Ignore(wudiCollider, part);
            if (sword != null && part != sword) Physics.Ignore(sword, part);
        }
        wudiCollider.gameObject.SetActive(false);
    }

    public void InitPos() => allPosArray = Array.ConvertAll(posTransArray, place => place.position);

    /// <summary>His clips lead him.</summary>
    void Stand(string state)
    {
        ragdoll.picture = 0;
        ragdoll.gameObject.SetActive(true);
        animator.CrossFade(state, 0.1f);
    }

    public void IdleState() => Stand("Idle");

    public bool LongRangeDetectPlayer()
    {
        PlayerController found = Effects.FindHero(transform.position + Vector3.up * 2, 6);
        Tell(found == null ? "Boss没有找到玩家,继续寻找" : "Boss找到玩家");
        // When nobody is seen the last find is kept, so a clip that throws still has its target.
        if (found != null) playerController = found;
        return found != null;
    }

    public void AttackPlayer()
    {
        Stand("Attack");
        FaceToPlayerAndReadyToThrow();
        if (handWeapon == null) return;
        handWeapon.SetCollider(true);
        // The blade is on for 1.5 seconds at most in one attack; GetHurt switches it off sooner.
        this.NewDelay(1.5f, () => handWeapon.SetCollider(false));
    }

    public void FaceToPlayerAndReadyToThrow()
    {
        if (playerController == null)
        {
            GameManager.Tell("FaceToPlayerAndReadyToThrow找到的玩家为null");
            return;
        }
        Vector3 wanted = transform.position.x > playerController.transform.position.x ? Vector3.left : Vector3.right;
        // With the boss at 4 and the hero at 1, left is wanted: facing right gives -1 and he
        // turns, facing left gives 1 and he stays. At equal x right is wanted.
        if (Vector3.Dot(wanted, transform.forward) <= 0) transform.TweenRotation(Rotation.LookRotation(wanted).eulerAngles, 0.5f);
    }

    /// <summary>His clip throws, through his own shield.</summary>
    public void AttackPlayerByEvent()
    {
        // Needs a hero: the ways into Attack pass through LongRangeDetectPlayer, which has set
        // one.
        Transform hero = playerController.transform;
        Vector3 hand = weponParent.transform.position;
        GameObject thrown = Copy(enemyWeaponBasePrefab.gameObject, new Vector3(hand.x, hand.y, 0), Rotation.identity);
        Physics.Ignore(wudiCollider, thrown.GetComponent<Collider>());
        thrown.transform.SetParent(transform.parent);
        thrown.GetComponent<EnemyWeaponBase>().WeaponAttack((hero.position - transform.position).normalized, hero);
    }

    /// <summary>He falls limp, and flashes white. Where the hit came from does not matter.</summary>
    public void GetHurt(Vector3 dir, Vector3 hitPos, float force)
    {
        animator.Play("Idle");
        if (handWeapon != null) handWeapon.SetCollider(false);
        (ragdoll.joints, ragdoll.place, ragdoll.picture) = (0.1f, 0, 1);
        EventCenter.Broadcast(MyEventType.BossHurt);
        AudioManager.Instance.PlaySound("02beattacked", false);
        skinnedMeshRenderer.sharedMaterial = whiteMat;
        this.NewDelay(0.2f, () => skinnedMeshRenderer.sharedMaterial = orgMat);
    }

    public void FlashToNextPos()
    {
        ragdoll.gameObject.SetActive(false);
        ragdoll.joints = ragdoll.place = 1;
        // Raised before use, so place 0 is passed over. With healtlh at 3 the first two hits lead
        // to places 1 and 2, and the array needs three entries.
        posindex++;
        // Kinematic during the jump, so that physics does not drive him while he is moved.
        parentRig.isKinematic = true;
        transform.SetPose(allPosArray[posindex], orgQuaterion);
        parentRig.isKinematic = false;
        Angry();
    }

    public void Angry()
    {
        animator.CrossFade("Angry", 0.1f);
        wudiCollider.gameObject.SetActive(true);
        // The hurt state comes here after 1.5 seconds, so this falls at about 4.5. That state may
        // end from 3 on and then calls Calm itself; hiding the shield twice does no harm.
        this.NewDelay(3, Calm);
    }

    internal void Calm() => wudiCollider.gameObject.SetActive(false);

    public void BossDead()
    {
        // Sent by GetHurt for the earlier hits, so listeners hear of the last one in the same way.
        EventCenter.Broadcast(MyEventType.BossHurt);
        animator.CrossFade("Dead", 0.1f);
        ragdoll.GoLimp();
        Bleed();
        Layer.Paint(this, deadMat, Spares);
        DropWeapon();
    }

    public void DropWeapon() => Effects.Drop(weponParent, transform.parent);
}
