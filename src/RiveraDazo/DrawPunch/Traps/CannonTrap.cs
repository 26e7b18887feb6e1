namespace DrawPunchEnter;

/// <summary>A row of cannons. Each press of the button fires all of them.</summary>
public class CannonTrap : ITrap
{
    TrapBulletProxy[] trapList = [];

    public override void Awake() => trapList = GetComponentsInChildren<TrapBulletProxy>(true);

    public override void TrapStart()
    {
        foreach (TrapBulletProxy muzzle in trapList) Send.SendMsg(SendType.CreateTrapCannonBullet, BulletType.Cannon, muzzle.transform, Damage);
    }
}
