using System.Collections;

namespace vuskPimzoDTZEnter;

/// <summary>An arrow of the crossbow. It carries the boost that was on when it left.</summary>
public class ArrowProjectile : Projectile, ICanTakeDamage
{
    public GameObject ExplosionObj;
    public SoundClip soundHitNothing;
    public float soundHitNothingVolume = 0.5f, speed = 1;

    /// <summary>Kept: it shows a word, and does no more damage than others.</summary>
    public bool criticalDamage;
    public WeaponEffect arrowEffect;

    /// <summary>Takes the place of the arrow's own kind of effect, unless it is normal.</summary>
    public WEAPON_EFFECT forceEffect;

    public int pointToGivePlayer;
    public Vector2 checkTargetDistanceOffset = new(-0.25f, 0);
    public float checkTargetDistance = 1;

    public void Init(int damage, float speed, bool isCritical, WeaponEffect arrowEffect, WEAPON_EFFECT forceEffect)
    {
        Damage = (int)(damage * Chance.Range(0.9f, 1.1f));
        (this.speed, criticalDamage, this.arrowEffect, this.forceEffect) = (speed, isCritical, arrowEffect, forceEffect);
    }

    public override void Update()
    {
        base.Update();
        transform.Translate(0, speed * Clock.deltaTime, 0);
        if (isOver) gameObject.SetActive(false);
    }

    public override void OnCollideTakeDamage(RayHit2D hit, ICanTakeDamage target)
    {
        if (criticalDamage) FloatingTextManager.Instance.ShowText(PimzoDTZEnter.Instance.criticalText, Vector2.up, Color.yellow, hit.transform.position, 30);
        target.TakeDamage(Damage, Vector2.zero, transform.position, Owner, BODYPART.NONE, arrowEffect, forceEffect);
        SoundManager.PlaySfx(soundHitEnemy, soundHitEnemyVolume);
        StartTask(DestroyProjectile(0));
    }

    public override void OnCollideOther(RayHit2D hit)
    {
        SoundManager.PlaySfx(soundHitNothing, soundHitNothingVolume);
        StartTask(DestroyProjectile(3));
    }

    public void TakeDamage(float damage, Vector2 force, Vector2 hitPoint, GameObject instigator, BODYPART bodyPart)
    {
        SoundManager.PlaySfx(soundHitNothing, soundHitNothingVolume);
        StartTask(DestroyProjectile(1));
    }

    public void TakeDamage(float damage, Vector2 force, Vector2 hitPoint, GameObject instigator, BODYPART bodyPart = BODYPART.NONE, WeaponEffect weaponEffect = null, WEAPON_EFFECT forceEffect = WEAPON_EFFECT.NORMAL) =>
        StartTask(DestroyProjectile(0));

    /// <summary>It flies on, and may hit more, until then.</summary>
    IEnumerator DestroyProjectile(float delay)
    {
        yield return delay > 0 ? Wait.Seconds(delay) : null;
        if (Explosion) PimzoDTZEnter.Make(ExplosionObj, transform.position);
        End();
    }
}
