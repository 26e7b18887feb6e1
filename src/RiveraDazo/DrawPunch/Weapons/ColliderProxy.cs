/*
 * Holds a weapon by a joint, shows one of its forms and reports what it touches through
 * ColliderStay. SetWeapon picks the form and decides which hit box is in use. The joint becomes
 * breakable with GameBattleStart, and disabling the weapon makes it firm again. When the joint
 * breaks or the owner dies, Break hands the form over to the ground, tells the listeners and
 * switches the rest off.
 */
namespace DrawPunchEnter;

/// <summary>
/// A weapon in a right hand. It has a form for each kind of weapon and shows one. A hard knock, or its owner's end, breaks it
/// off: the form falls to the ground, where the player may pick it up.
/// </summary>
public class ColliderProxy : Component
{
    const float Unbreakable = 999999, PlayerStrength = 5000, EnemyStrength = 850, Gone = -5;

    [NotStored] public Action<Collision> ColliderStay;

    /// <summary>The joint broke; the weapon itself broke off. (The second name is fixed.)</summary>
    [NotStored] public Action BreakWeapon, BreackAction;

    public bool isPlayer;

    [NotStored] public BoxCollider boxCollider;
    [NotStored] public FixedJoint fixedJoint;
    /// <summary>
    /// Null until SetWeapon has found a form for the first time.
    /// </summary>
    [NotStored] public ColliderSize curColliderSize;

    readonly List<ColliderSize> colliderSizeList = new();
    Rotation localRotation;
    Vector3 localPos;

    /// <summary>Touching it hurts.</summary>
    bool isCollider;

    bool isBreak;

    public override void Awake()
    {
        (fixedJoint, boxCollider) = (GetComponent<FixedJoint>(), GetComponent<BoxCollider>());
        (localRotation, localPos) = (transform.localRotation, transform.localPosition);
        // Children without a ColliderSize are no forms and stay as they are; the forms are hidden
        // until SetWeapon shows one.
        foreach (Transform child in transform)
        {
            var form = child.GetComponent<ColliderSize>();
            if (form == null) continue;
            child.gameObject.SetActive(false);
            colliderSizeList.Add(form);
        }
    }

    public override void OnEnable()
    {
        SpareOwnSide();
        // Puts back the pose that Awake has remembered, wherever the weapon was when it was
        // disabled.
        transform.SetLocalPose(localPos, localRotation);
        Send.RegisterMsg(SendType.GameBattleStart, OnGameBattleStart);
    }

    /// <summary>It passes through its owner, and through all who fight beside him.</summary>
    public void SpareOwnSide()
    {
        if (isPlayer) IgnorePlayer();
        else if (boxCollider != null) EnemyMgr.Instance.IgnoreAlive(boxCollider);
    }

    void IgnorePlayer()
    {
        // Without a boxer nothing is ignored, so SpareOwnSide has to be called again once he
        // exists.
        if (PlayerMgr.Instance.ItemView is not { } boxer) return;
        // The boxes of the forms are included, since SetWeapon may use one of them instead of the
        // shared box.
        List<Collider> own = [.. colliderSizeList.Select(form => form.GetComponent<Collider>()).Append(boxCollider).Where(c => c != null)];
        foreach (Collider part in boxer.colliderList)
            foreach (Collider one in own)
                if (part != null && part != one) Physics.Ignore(one, part);
    }

    public override void OnDisable()
    {
        SetStrength(Unbreakable, false);
        Send.UnregisterMsg(SendType.GameBattleStart, OnGameBattleStart);
    }

    void OnGameBattleStart(object[] _) => SetStrength(isPlayer ? PlayerStrength : EnemyStrength, true);

    void SetStrength(float strength, bool bodiesTouch)
    {
        if (fixedJoint == null) return;
        (fixedJoint.breakForce, fixedJoint.breakTorque, fixedJoint.bodiesTouch) = (strength, strength, bodiesTouch);
    }

    public override void Update()
    {
        if (transform.position.y <= Gone) gameObject.SetActive(false);
    }

    public override void OnCollisionStay(Collision collision)
    {
        // Contacts count only outside the state Wait, and only for a form that hurts on touch.
        if (BattleMgr.Instance.state != BattleState.Wait && isCollider && collision.gameObject.tag == "CanBeGrabbed") ColliderStay?.Invoke(collision);
    }

    /// <summary>The last form of a kind counts. A kind without one leaves the weapon as it was.</summary>
    public void SetWeapon(EnemyWeaponType type)
    {
        foreach (ColliderSize form in colliderSizeList)
            if (form.EnemyWeaponType == type) curColliderSize = form;
        foreach (ColliderSize form in colliderSizeList)
            if (form != curColliderSize) form.gameObject.SetActive(false);
        // Happens only if no form has ever matched; otherwise the earlier one is still set.
        if (curColliderSize == null) return;
        isCollider = curColliderSize.isCanReach;
        curColliderSize.gameObject.SetActive(true);
        // A size of zero means that the form's own box is used and the shared one is off. With a
        // size such as (1, 1, 1) it is the other way round, so the two are not on together.
        bool hasOwn = curColliderSize.sizePos == Vector3.zero;
        if (boxCollider != null)
        {
            (boxCollider.center, boxCollider.size) = (curColliderSize.centerPos, curColliderSize.sizePos);
            boxCollider.enabled = !hasOwn;
        }
        if (curColliderSize.GetComponent<BoxCollider>().Exists(out BoxCollider own)) own.enabled = hasOwn;
    }

    public List<Transform> GetCurWeaponTR() => curColliderSize == null ? new() : curColliderSize.GetBulletPos();

    public override void OnJointBreak(float force)
    {
        // Goes out even if there is no form to drop, whereas BreackAction comes only from Break.
        BreakWeapon?.Invoke();
        if (curColliderSize != null) Break();
    }

    public void Break()
    {
        if (isBreak) return;
        // Set before the listeners are called, so that one who calls Break in turn does not drop
        // the form twice.
        isBreak = true;
        if (boxCollider != null) boxCollider.enabled = false;
        // The form must leave this object before it is switched off below, or it would vanish with
        // it.
        if (curColliderSize != null) Drop(curColliderSize);
        BreackAction?.Invoke();
        gameObject.SetActive(false);
    }

    static void Drop(ColliderSize form)
    {
        form.transform.SetParent(EnemyMgr.Instance.WeaponRoot, true);
        form.transform.localScale = Vector3.one;
        // With a body of its own the form can fall, now that the joint no longer carries it.
        Util.AddMissingComponent<Body>(form.gameObject);
        if (form.GetComponent<BoxCollider>().Exists(out BoxCollider own)) own.enabled = true;
        // Starts the short wait after which the form counts as broken off and TriggerWeapon
        // reports it.
        form.SetBreak();
    }

    /// <summary>(The name is fixed.)</summary>
    public void EnmeyDeath()
    {
        Break();
        if (fixedJoint != null) Destroy(fixedJoint);
    }
}
