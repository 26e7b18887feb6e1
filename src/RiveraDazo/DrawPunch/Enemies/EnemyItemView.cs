/*
 * Runs one opponent on top of the shared boxer code, and serves as base for the boss, the cannon
 * and the shield bearer. EnemyMgr prepares a view with Init, SetData, SetMove, SetBlood and
 * SetWeapon in that order, and SetWeapon may replace the radius set by Init. Move steers towards
 * the target and TryPunch strikes or shoots when IsTimeToStrike allows; contacts of hands and
 * weapon come back through ColliderEvent, which pushes the body hit and reports the damage. Death
 * tells the others at once, while CoDelayDeath clears the view only after a wait.
 */
using System.Collections;

namespace DrawPunchEnter;

/// <summary>An opponent: he comes to the player and strikes, or shoots from afar until his weapon breaks. Nobody stirs before the player's first stroke.</summary>
public class EnemyItemView : PlayerItemView
{
    const string COLOR_ALIVE = "FF5900FF", COLOR_DEATH = "BCBCBCFF";

    const float ShotRadius = 8, TooHigh = 4, WakeDistance = 10, Room = 1.5f, GreySeconds = 0.2f, LieSeconds = 1;

    /// <summary>Metres a second, upwards.</summary>
    const float Hop = 5;

    protected bool isWeaponBreak;
    protected SkinnedMeshRenderer skinMR;
    protected float MoveSpeed = 1;

    RunningTask CoDelayRecycle;

    /// <summary>He walks about; others wait.</summary>
    public bool IsCanMove { get; private set; } = true;

    protected static bool hasPlayerMoved => PlayerMgr.Instance.IsPlayerMove;

    public override void Init(GameObject item)
    {
        base.Init(item);
        skinMR = Util.GetChildControl<SkinnedMeshRenderer>(item, "Root/body01");
        (Atk_Mask, radius, totalAtkTime, Damage, defaultForce, defaultSpeed, resetForceTime, controller.moveSpeed) = (PLAYER_LAYER, 1, 1, 10, 80, 0, 1, 0.5f);
    }

    protected override void AddListen()
    {
        // ItemGO and the controller must be set before this runs. Without a collider proxy nothing
        // is subscribed, not even the hands.
        weaponProxy = ItemGO.GetComponent<WeaponProxy>();
        colliderProxy = weaponProxy.colliderProxy;
        if (colliderProxy == null)
        {
            Log.Error("ColliderProxy is null!");
            return;
        }
        colliderProxy.ColliderStay += OnColliderStayEvent;
        controller.GrabRight.ColliderStay += OnColliderStayEvent;
        controller.GrabLeft.ColliderStay += OnColliderStayEvent;
        colliderProxy.BreakWeapon += OnBreakWeapon;
    }

    public override void SetData(Transform spawnTR)
    {
        // Death turns the controller off, so the next use must turn it on again.
        if (controller != null) controller.enabled = true;
        isWeaponBreak = false;
        base.SetData(spawnTR);
        skinMR.material.color = ToolMgr.Instance.HexToColor(COLOR_ALIVE);
    }

    public void SetMove(bool isCanMove) => IsCanMove = isCanMove;

    public override void SetWeapon(EnemyWeaponType type)
    {
        weaponType = type;
        // Boss, cannon and shield bearer have their own version; here the radius from Init gives
        // way to 8 for shooters and 1 for the rest.
        radius = IsRangeATK() ? ShotRadius : 1;
        if (IsRangeATK()) PutWeaponNotDown();
        if (colliderProxy != null) colliderProxy.SetWeapon(type);
    }

    protected Vector3 towardsTarget => (TargetTR.position - BodyTR.position).normalized;

    public override void SetTarget(Transform target)
    {
        base.SetTarget(target);
        // Move does not turn him before the player has moved, so he is turned here at once.
        if (controller != null) controller.Rotate(towardsTarget);
    }

    protected override void Move()
    {
        if (BodyTR.position.y >= TooHigh || !hasPlayerMoved) return;
        // Checked anew each time: with a gap of 12 a waiting opponent gets no order, at 9 he
        // comes, and past 10 he is left without orders again.
        if (!IsCanMove && Vector3.Distance(TargetTR.position, BodyTR.position) > WakeDistance) return;
        Vector3 way = towardsTarget;
        if (IsBlocked())
        {
            controller.Move(0, way, defaultSpeed);
            return;
        }
        controller.Rotate(way);
        controller.Move(MoveDir, way, MoveSpeed * defaultSpeed);
    }

    /// <summary>Another one stands right before him.</summary>
    bool IsBlocked() =>
        Physics.RaycastAll(new Ray(BodyTR.position, BodyTR.forward), Room, 1 << Layers.Number(ENEMY_LAYER), triggers: false).Any(hit => !colliderList.Contains(hit.collider));

    /// <summary>The player has lost: his opponents jump for joy, and nobody follows him out of the ring.</summary>
    public void Rejoice()
    {
        bloodGO.SetActive(false);
        if (controller == null) return;
        controller.Move(0, Vector3.zero, defaultSpeed);
        controller.Jump(Hop);
    }

    protected override void TryPunch()
    {
        if (!hasPlayerMoved) return;
        // A waiting shooter goes into ATK at any distance, because the timer below runs only in
        // that state.
        if (!IsCanMove && IsRangeATK() && State != RoleState.Die) State = RoleState.ATK;
        if (!IsTimeToStrike()) return;
        if (!IsRangeATK() || isWeaponBreak)
        {
            controller.Punch(PunchType.Right);
            return;
        }
        controller.Rotate(towardsTarget);
        CreateBullet();
    }

    protected bool IsTimeToStrike()
    {
        // The time grows only in ATK, as the state is checked first. With a limit of 1 and frames
        // of 0.4 it reaches 0.4, 0.8, 1.2 and then he strikes; the 0.2 left over is dropped.
        if (State != RoleState.ATK || (atkTime += Clock.deltaTime) < totalAtkTime) return false;
        atkTime = 0;
        return true;
    }

    protected override void CreateBullet()
    {
        if (colliderProxy == null) return;
        foreach (Transform muzzle in colliderProxy.GetCurWeaponTR())
            Send.SendMsg(SendType.TryCreateBullet, GetBulletType(), (muzzle.position - BodyTR.position).normalized, muzzle, this);
    }

    /// <summary>Whoever has lost his gun fights with his fists.</summary>
    protected override void OnColliderStayEvent(Collision collision)
    {
        if (!IsRangeATK() || isWeaponBreak) ColliderEvent(collision.gameObject);
    }

    protected virtual void ColliderEvent(GameObject hitGO)
    {
        if (!isPunch || State == RoleState.Die) return;
        var body = hitGO.GetComponent<Body>();
        // Contacts are reported for as long as they last, so the last body hit is remembered and
        // one touch does not hurt again and again.
        if (body == null || body == lastForce) return;
        (lastForce, curResetForceTime) = (body, 0);
        if (hitGO.layer == Layers.Number(ENEMY_LAYER)) return;
        body.AddForce((body.position - BodyTR.position).normalized * defaultForce, ForceMode.Impulse);
        Send.SendMsg(SendType.EnemyATK, Damage);
    }

    protected virtual void OnBreakWeapon()
    {
        if (IsRangeATK()) (isWeaponBreak, radius) = (true, 1);
        PutWeaponDown();
    }

    /// <summary>His weapon passes through his own side.</summary>
    public virtual void SpareOthers()
    {
        if (colliderProxy != null) colliderProxy.SpareOwnSide();
    }

    public virtual bool IsContains(GameObject go) => Array.IndexOf(controller.Parts, go) >= 0;

    public override void Death()
    {
        // A second death would send EnemyDeath twice, and EnemyMgr would count one opponent as
        // two.
        if (State is RoleState.Idle or RoleState.Die) return;
        State = RoleState.Die;
        if (weaponProxy != null) weaponProxy.ReleaseWeapon();
        controller.enabled = false;
        if (colliderProxy != null) colliderProxy.EnmeyDeath();
        TellDeath();
    }

    protected void TellDeath()
    {
        Send.SendMsg(SendType.EnemyDeath);
        CoDelayRecycle = CoDelegator.Coroutine(CoDelayDeath());
    }

    IEnumerator CoDelayDeath()
    {
        Material skin = skinMR.material;
        Tweens.To(() => skin.color, color => skin.color = color, ToolMgr.Instance.HexToColor(COLOR_DEATH), GreySeconds).TiedTo(ItemGO);
        yield return Wait.Seconds(LieSeconds);
        ParticleMgr.Instance.CreateParticle(ParticleType.Smoke, BodyTR.position with { y = SmokeHeight });
        DeathEffect();
        // Forgotten first, or ClearData would stop the very routine that is calling it.
        CoDelayRecycle = null;
        ClearData();
    }

    protected virtual void DeathEffect() { }

    public override void ClearData()
    {
        IsCanMove = true;
        // A restart may clear him while he still lies there; a routine left running would later
        // clear the view in its next use.
        CoDelayRecycle?.Stop();
        CoDelayRecycle = null;
        // Views are found again by their weapon.
        EnemyWeaponType type = weaponType;
        base.ClearData();
        weaponType = type;
    }
}
