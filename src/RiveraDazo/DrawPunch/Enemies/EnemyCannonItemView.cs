/*
 * Runs an opponent that has a turning weapon in place of limbs and does not walk. Init fills the
 * shared fields itself without calling the base, so the overrides work on BodyTR and the parts
 * found under it. TryPunch drives the attack: it turns the weapon towards the target and then
 * sends a request for a bullet. After Death the inherited routine waits, calls DeathEffect and
 * then ClearData, which empties the list of parts until the next Init.
 */
namespace DrawPunchEnter;

/// <summary>A cannon with somebody inside. It turns after the player and falls apart in the end.</summary>
public class EnemyCannonItemView : EnemyItemView
{
    const float BloodShare = 0.7f, TurnSeconds = 0.3f;

    Rotation rotateAngle;
    Transform bulletTR;
    Body weaponRB;

    /// <summary>(The name is fixed.)</summary>
    Animator rootAnimaotr;

    SpringBones dynamicBone;
    readonly List<GameObject> breakList = new();
    readonly List<Collider> fakeColliderList = new();

    public override void Init(GameObject item)
    {
        (ItemGO, Trans) = (item, item.transform);
        BodyTR = RootTR = Trans.Find("cannon/Weapon");
        weaponRB = BodyTR.GetComponent<Body>();
        bulletTR = BodyTR.Find("BulletPos");
        Transform root = BodyTR.Find("Root");
        (rootAnimaotr, dynamicBone) = (root.GetComponent<Animator>(), root.GetComponentInChildren<SpringBones>());
        skinMR = root.Find("body01").GetComponent<SkinnedMeshRenderer>();
        bloodGO = root.Find("Blood").gameObject;
        imgFill = Util.GetChildControl<Image>(bloodGO, "imgFill");
        breakList.Clear();
        for (int i = 1; i <= 3; i++) breakList.Add(BodyTR.Find("Break" + i).gameObject);
        fakeColliderList.Clear();
        fakeColliderList.AddRange(dynamicBone.GetComponentsInChildren<Collider>(true));
        // Without these pairs the spring colliders would push against the cannon's own body and
        // the parts that break off.
        foreach (Collider loose in fakeColliderList)
        {
            foreach (GameObject part in breakList) Physics.Ignore(loose, part.GetComponent<Collider>());
            Physics.Ignore(loose, BodyTR.GetComponent<Collider>());
        }
        (Atk_Mask, radius, totalAtkTime, Damage) = (PLAYER_LAYER, 15, 1, 20);
    }

    /// <summary>
    /// The usual 50 points become 35.
    /// </summary>
    public override void SetBlood(int blood) => base.SetBlood((int)(blood * BloodShare));
    public override void SetWeapon(EnemyWeaponType type) => weaponType = type;
    protected override void Move() { }
    protected override void SetBloodHeigh() { }

    protected override void TryPunch()
    {
        if (!hasPlayerMoved) return;
        // IsTimeToStrike counts only in ATK, so a cannon set to wait is put there first; a dead
        // one stays dead.
        if (!IsCanMove && State != RoleState.Die) State = RoleState.ATK;
        if (!IsTimeToStrike()) return;
        RotateWeapon(TargetTR.position);
        CreateBullet();
    }

    public void RotateWeapon(Vector3 position)
    {
        // Dropping the height keeps the cannon level; the direction may then be shorter than 1,
        // but only its heading counts.
        rotateAngle = Rotation.LookRotation((position - BodyTR.position).normalized with { y = 0 });
        BodyTR.TweenRotation(rotateAngle.eulerAngles, TurnSeconds);
    }

    protected override void CreateBullet() => Send.SendMsg(SendType.TryCreateBullet, BulletType.Cannon, (bulletTR.position - BodyTR.position).normalized, bulletTR, this);

    protected override void ColliderEvent(GameObject hitGO)
    {
        if (isWeaponBreak) base.ColliderEvent(hitGO);
    }

    public override bool IsContains(GameObject go) => go == BodyTR.gameObject;

    /// <summary>It falls apart.</summary>
    protected override void DisActive()
    {
        weaponRB.isKinematic = false;
        // Animator and springs stop, or they would go on moving the bones while the pieces fall.
        rootAnimaotr.enabled = dynamicBone.enabled = false;
        foreach (GameObject part in breakList) Util.AddMissingComponent<Body>(part);
    }

    public override void Death()
    {
        if (State is RoleState.Idle or RoleState.Die) return;
        State = RoleState.Die;
        TellDeath();
    }

    protected override void DeathEffect()
    {
        // The parts must still be listed at this point, so ClearData has to come after it.
        foreach (GameObject part in breakList) ParticleMgr.Instance.CreateParticle(ParticleType.Smoke, part.transform.position);
    }

    public override void ClearData()
    {
        breakList.Clear();
        base.ClearData();
    }
}
