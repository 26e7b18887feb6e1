/*
 * Deals the plain blow and holds what the other attacks share. Attack sets two separate delays,
 * one for the effect and one for the damage, and the damage goes through Damage to the target's
 * BeAttack. Subclasses override Attack to add to this or replace it.
 */
namespace ZoraVurEzororu;

/// <summary>How a profession strikes.</summary>
public class AttackBase : GandryAttack, ICanAttack
{
    /// <summary>Shots fly at the body, not at the feet.</summary>
    static readonly Vector3 body = new(0, 0.3f, 0);

    public virtual void Attack() { }

    /// <summary>Its unit comes from the pool.</summary>
    public virtual void Init() { }

    public virtual void Attack(CharacterBase attacker, ICanBeAttack beAttack, float atk)
    {
        if (attacker.IsDead()) return;
        // Each delay asks again when it ends, so one who falls in the middle of a swing shows and
        // deals nothing.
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
        // Asked at the moment of the blow, since the target may have gone during the delay.
        if (!IsNone(beAttack)) beAttack.BeAttack(gameObject, atk, false, false);
    }

    protected static Vector3 Body(ICanBeAttack target) => target.selfTransform.position + body;

    /// <summary>Whoever of these colliders fights for another side.</summary>
    protected static IEnumerable<ICanBeAttack> Foes(IEnumerable<Collider2D> touched, Team own) =>
        touched.Select(one => one.GetComponent<ICanBeAttack>()).Where(one => !IsNone(one) && one.teamColor != own);

    protected void HealAround(CharacterBase healer, float radius, float addHp)
    {
        foreach (Collider2D touched in GandryToolKit.Instance.GetEnemy(transform, radius))
            if (touched.TryGetComponent(out CharacterBase one) && one != healer && one.teamColor == healer.teamColor) one.RestoreBloodVolume(addHp);
    }
}
