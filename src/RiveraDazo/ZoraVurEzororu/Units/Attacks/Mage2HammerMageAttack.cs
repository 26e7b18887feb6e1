namespace ZoraVurEzororu;

/// <summary>Hammers fall on the target and on whoever is near.</summary>
public class Mage2HammerMageAttack : AttackBase
{
    const float Reach = 10, EffectSeconds = 2;
    const int Most = 5;

    public override void Attack(CharacterBase attacker, ICanBeAttack beAttack, float atk)
    {
        if (IsNone(beAttack)) return;
        Strike(beAttack, atk);
        Collider2D[] near = GandryToolKit.Instance.GetEnemy(beAttack.selfTransform, Reach);
        // Kept: his own side takes up places, and the target is struck twice when it is among the nearest.
        if (near.Length > Most) near = [.. near.OrderBy(one => Vector2.Distance(one.transform.position, transform.position)).Take(Most)];
        foreach (ICanBeAttack other in Foes(near, attacker.teamColor)) Strike(other, atk);
    }

    void Strike(ICanBeAttack target, float atk)
    {
        After(attackDamageTriggerDelay, () => Damage(target, atk));
        After(attackEffectTriggerDelay, () =>
        {
            // One who has fallen would take it along to his pool.
            if (target.selfTransform == null || target.IsDead()) return;
            GameObject hammer = Copy(attackEffect, target.selfTransform.position, Rotation.identity, target.selfTransform);
            hammer.SetActive(true);
            hammer.Delay(EffectSeconds, () => Destroy(hammer));
        });
    }
}
