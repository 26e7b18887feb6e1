namespace ZoraVurEzororu;

/// <summary>How a profession strikes.</summary>
public class AttackBase : GandryAttack, ICanAttack
{
    public virtual void Attack() { }

    /// <summary>Its unit comes from the pool.</summary>
    public virtual void Init() { }

    public virtual void Attack(CharacterBase attacker, ICanBeAttack beAttack, float atk)
    {
        if (attacker.IsDead()) return;
        After(attackEffectTriggerDelay, () =>
        {
            if (!attacker.IsDead()) PlayEffect();
        });
        After(attackDamageTriggerDelay, () =>
        {
            if (!attacker.IsDead()) Damage(beAttack, atk);
        });
    }

    public void Damage(ICanBeAttack beAttack, float atk)
    {
        if (!IsNone(beAttack)) beAttack.BeAttack(gameObject, atk, false, false);
    }
}
