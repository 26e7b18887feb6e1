/*
 * Keeps both arms up from SetWeapon on, and lets neither a strike nor a contact count until the
 * weapon breaks; then OnBreakWeapon sets the flag, the arms go down and he fights with the right
 * hand.
 */
namespace DrawPunchEnter;

/// <summary>He hides behind his shield, and strikes only when he has lost it.</summary>
public class EnemyShieldItemView : EnemyItemView
{
    const float GuardHeight = -0.2f;

    public override void SetWeapon(EnemyWeaponType type)
    {
        weaponType = type;
        PutWeaponNotDown();
        if (colliderProxy != null) colliderProxy.SetWeapon(type);
    }

    protected override void PutWeaponNotDown()
    {
        controller.PunchNotDown(PunchType.Right, GuardHeight);
        controller.PunchNotDown(PunchType.Left, GuardHeight);
    }

    protected override void PutWeaponDown()
    {
        controller.PunchDown(PunchType.Right);
        controller.PunchDown(PunchType.Left);
    }

    protected override void OnBreakWeapon()
    {
        // The base sets this flag only for shooters, so it must be set here or he would never
        // strike.
        isWeaponBreak = true;
        base.OnBreakWeapon();
    }

    protected override void TryPunch()
    {
        if (hasPlayerMoved && isWeaponBreak && IsTimeToStrike()) controller.Punch(PunchType.Right);
    }

    protected override void ColliderEvent(GameObject hitGO)
    {
        if (isWeaponBreak) base.ColliderEvent(hitGO);
    }
}
