namespace DrawPunchEnter;

/// <summary>A row of cannons. Each press of the button fires all of them.</summary>
public class CannonTrap : ITrap
{
    /// <summary>Metres that the balls are farther apart after each metre, to either side.</summary>
    const float Spread = 0.12f;

    TrapBulletProxy[] trapList = [];

    public override void Awake() => trapList = GetComponentsInChildren<TrapBulletProxy>(true);

    public override bool Reaches(Vector3 place)
    {
        Vector3 way = transform.InverseTransformPoint(place);
        return way.z > 0 && MathF.Abs(way.x) < 1 + way.z * Spread;
    }

    public override void TrapStart()
    {
        foreach (TrapBulletProxy muzzle in trapList) Send.SendMsg(SendType.CreateTrapCannonBullet, BulletType.Cannon, muzzle.transform, Damage);
    }
}
