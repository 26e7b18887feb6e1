/*
 * Adapts the common opponent to a boss whose hits come from its own weapon proxy. Init takes the
 * shared setup, then subscribes to that proxy and replaces the shared numbers; a touch reported
 * there goes through OnPlayerEnter to the inherited ColliderEvent. Death ends in the inherited
 * TellDeath, whose routine later calls ClearData.
 */
namespace DrawPunchEnter;

/// <summary>The boss: large, slow to fall, with an axe in each hand.</summary>
public class EnemyBossItemView : EnemyItemView
{
    const string COLOR_BOSS_ALIVE = "8D45F8FF";
    const float BloodMul = 8, BarHeight = 4.2f;

    BossWeaponProxy bossWeaponProxy;

    public override void Init(GameObject item)
    {
        base.Init(item);
        bossWeaponProxy = item.GetComponent<BossWeaponProxy>();
        // Init runs again when the view is reused, so ClearData must take this handler off, or
        // handlers could pile up.
        bossWeaponProxy.playerEnter += OnPlayerEnter;
        (radius, totalAtkTime, Damage, MoveSpeed) = (2, 0.8f, 10, 1);
    }

    protected override void AddListen() { }

    public override void SetData(Transform spawnTR)
    {
        base.SetData(spawnTR);
        skinMR.material.color = ToolMgr.Instance.HexToColor(COLOR_BOSS_ALIVE);
    }

    public override void SpareOthers()
    {
        foreach (Transform weapon in bossWeaponProxy.weaponList) EnemyMgr.Instance.IgnoreAlive(weapon.GetComponent<Collider>());
    }

    void OnPlayerEnter(GameObject go) => ColliderEvent(go);

    /// <summary>
    /// The usual 50 points become 400.
    /// </summary>
    public override void SetBlood(int blood) => base.SetBlood((int)(blood * BloodMul));
    /// <summary>
    /// Only the type is stored, since the shared version would replace the radius of 2 set in Init.
    /// </summary>
    public override void SetWeapon(EnemyWeaponType type) => weaponType = type;
    protected override void SetBloodHeigh() => bloodGO.transform.position = BodyTR.position + Vector3.up * BarHeight;

    protected override void TryPunch()
    {
        if (!hasPlayerMoved || !IsTimeToStrike()) return;
        controller.Punch(PunchType.Right);
        controller.Punch(PunchType.Left);
    }

    public override void Death()
    {
        if (State is RoleState.Idle or RoleState.Die) return;
        State = RoleState.Die;
        TellDeath();
    }

    public override void ClearData()
    {
        if (bossWeaponProxy != null) bossWeaponProxy.playerEnter -= OnPlayerEnter;
        base.ClearData();
    }
}
