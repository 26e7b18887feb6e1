namespace DedoDaDazu;

/// <summary>The spell strikes where the target stands.</summary>
public class MageAttack : AttackBase
{
    public override void Attack(Character attacker, Character beAttack)
    {
        After(attackEffectTriggerDelay, () => PlayEffect(beAttack.transform.position));
        After(attackDamageTriggerDelay, () => PlayerHitEffect(beAttack));
    }
}
