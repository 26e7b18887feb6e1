using System.Collections;

namespace vuskPimzoDTZEnter;

/// <summary>Blows against what stands just below the enemy.</summary>
public class EnemyMeleeAttack : Component
{
    public LayerMask targetLayer;
    public int maxTargetPerHit = 1;

    /// <summary>The middle of its reach, seen from the enemy.</summary>
    public Vector2 checkPointOffset = new(0, -1);
    public float radiusCheck = 1, dealDamage = 20;

    /// <summary>Seconds from a blow's start to its damage, and from one blow to the next.</summary>
    public float attackDamageDelay = 0.5f, meleeRate = 1;

    /// <summary>How many blows in a hundred do double damage.</summary>
    public int criticalPercent = 10;

    /// <summary>What it holds; shown once it fights.</summary>
    public GameObject MeleeObj;
    public SoundClip[] soundAttacks = [];
    public float soundAttacksVol = 0.5f;
    public WeaponEffect hasWeaponEffect;

    [NotStored] public float lastShoot = -999;

    /// <summary>Kept: no blow sets it, so whoever has nobody left to hit walks on at once.</summary>
    public bool isAttacking { get; set; }

    Vector2 middle => (Vector2)transform.position + checkPointOffset;

    public bool AllowAction() => meleeRate < Clock.time - lastShoot;
    public bool CheckPlayer() => Physics2D.Touches(Probe2D.Circle(middle, radiusCheck), targetLayer);

    public void Check4Hit() => StartTask(Check4HitCo());

    IEnumerator Check4HitCo()
    {
        lastShoot = Clock.time;
        yield return Wait.Seconds(attackDamageDelay);
        int hits = 0;
        foreach (Collider2D one in Physics2D.Overlap(Probe2D.Circle(middle, radiusCheck * 1.2f), targetLayer))
        {
            if (hits >= maxTargetPerHit) break;
            if (one.TryGetComponent(out ICanTakeDamage target))
            {
                float damage = dealDamage + (int)(dealDamage * Chance.Range(-0.1f, 0.1f));
                if (Chance.Range(0, 100) < criticalPercent)
                {
                    FloatingTextManager.Instance.ShowText(PimzoDTZEnter.Instance.criticalText, Vector2.up, Color.red, one.transform.position, 30);
                    damage *= 2;
                }
                target.TakeDamage(damage, Vector2.zero, one.ClosestPoint(middle), gameObject, BODYPART.NONE, hasWeaponEffect);
                hits++;
            }
            SoundManager.PlaySfx(soundAttacks, soundAttacksVol);
        }
        yield return Wait.Seconds(1);
        isAttacking = false;
    }
}
