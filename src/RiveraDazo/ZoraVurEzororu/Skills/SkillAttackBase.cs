/*
 * Deals a single strike: looks for colliders within the radius and hits the red units among them;
 * StrikeSkill repeats it.
 */
namespace ZoraVurEzororu;

/// <summary>Strikes every enemy around it.</summary>
public class SkillAttackBase : Component
{
    public virtual void Attack(float attackRadius, float atk)
    {
        foreach (Collider2D touched in GandryToolKit.Instance.GetEnemy(transform, attackRadius))
            if (touched.TryGetComponent(out CharacterBase unit) && unit.teamColor == Team.Red) unit.BeAttack(gameObject, atk, false, true);
    }
}
