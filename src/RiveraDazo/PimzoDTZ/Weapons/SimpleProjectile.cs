namespace vuskPimzoDTZEnter;

/// <summary>A straight shot of archers and enemies.</summary>
public class SimpleProjectile : Projectile, ICanTakeDamage
{
    /// <summary>Explodes where the shot ends.</summary>
    public Grenade spawnGrenade;

    float damage => NewDamage != 0 ? NewDamage : Damage;

    public override void Update()
    {
        base.Update();
        if (isOver) DestroyProjectile();
        transform.position += new Vector3(Direction.x + InitialVelocity.x, Direction.y, 0) * (Speed * Clock.deltaTime);
    }

    public override void OnCollideTakeDamage(RayHit2D hit, ICanTakeDamage target)
    {
        target.TakeDamage(damage, Vector2.zero, transform.position, Owner, BODYPART.NONE, weaponEffect);
        SoundManager.PlaySfx(soundHitEnemy, soundHitEnemyVolume);
        DestroyProjectile();
    }

    /// <summary>Nothing stops it.</summary>
    public void TakeDamage(float damage, Vector2 force, Vector2 hitPoint, GameObject instigator, BODYPART bodyPart = BODYPART.NONE, WeaponEffect weaponEffect = null, WEAPON_EFFECT forceEffect = WEAPON_EFFECT.NORMAL) { }

    void DestroyProjectile()
    {
        // It may hit two in one frame, and ends once.
        if (!gameObject.activeSelf) return;
        if (spawnGrenade != null) PimzoDTZEnter.Make(spawnGrenade, transform.position).Init(transform.position, damage);
        End();
    }
}
