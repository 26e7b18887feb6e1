/*
 * Replaces the plain blow; the target's position is read when the effect's delay ends, so the
 * spell follows one who has moved since the cast.
 */
namespace ZoraVurEzororu;

/// <summary>The spell strikes where the target stands.</summary>
public class MageAttack : AttackBase
{
    public override void Attack(CharacterBase attacker, ICanBeAttack beAttack, float atk)
    {
        if (IsNone(beAttack)) return;
        After(attackEffectTriggerDelay, () => PlayEffect(beAttack.selfTransform.position));
        After(attackDamageTriggerDelay, () => Damage(beAttack, atk));
    }
}
