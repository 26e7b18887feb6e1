namespace ZoraVurEzororu;

/// <summary>Strikes every enemy in a circle.</summary>
public class SkillAttackBase : Component
{
    public virtual void Attack(float attackRadius, float atk)
    {
        foreach (Collider2D touched in GandryToolKit.Instance.GetEnemy(transform, attackRadius))
            if (touched.TryGetComponent(out CharacterBase one) && one.teamColor == Team.Red) one.BeAttack(gameObject, atk, false, true);
    }
}
