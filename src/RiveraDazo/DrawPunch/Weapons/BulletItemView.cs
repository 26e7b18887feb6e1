namespace DrawPunchEnter;

/// <summary>A shot of an opponent. The farther his target, the harder it is pushed.</summary>
public class BulletItemView(GameObject item, BulletType type) : FlyingItemView(item, type)
{
    const float PlainDistance = 17, AimedForce = 800, StraightForce = 2000, ArrowSeconds = 0.5f;

    /// <summary>Metres beside the target that an arrow of a standing archer may end.</summary>
    const int Miss = 2;

    EnemyItemView enemyItemView;

    public void SetData(Transform muzzle, Vector3 direction, EnemyItemView shooter)
    {
        Launch(muzzle);
        enemyItemView = shooter;
        Vector3 target = shooter.TargetTR.position;
        float factor = StraightForce;
        if (shooter.weaponType is EnemyWeaponType.Gun or EnemyWeaponType.Cannon) (dir, factor) = (direction, AimedForce);
        if (shooter.IsCanMove || shooter.weaponType != EnemyWeaponType.CrossBow) rb.AddForce(dir * (Vector3.Distance(target, Trans.position) / PlainDistance * factor));
        else
        {
            Vector3 end = target + new Vector3(Chance.Range(-Miss, Miss), Chance.Range(-Miss, Miss), Chance.Range(-Miss, Miss));
            Trans.LookAt(end);
            Trans.TweenPosition(end, ArrowSeconds);
        }
        EnemyMgr.Instance.IgnoreAlive(collider);
    }

    protected override void OnColliderEnter(Collision collision)
    {
        if (isHit || State != ItemState.Use) return;
        if (Type == BulletType.Cannon) ParticleMgr.Instance.CreateParticle(ParticleType.Fx_cannon, Trans.position);
        // It passes through those who stand, not through one who has just fallen.
        if (collision.gameObject.tag == "CanBeGrabbed" && collision.gameObject.layer != Layers.Number(PlayerItemView.ENEMY_LAYER))
        {
            isHit = true;
            Send.SendMsg(SendType.EnemyATK, enemyItemView.Damage);
        }
        else if (Type == BulletType.Cannon) ClearData();
    }

    public override void ClearData()
    {
        Tweens.Stop(Trans);
        base.ClearData();
    }
}
