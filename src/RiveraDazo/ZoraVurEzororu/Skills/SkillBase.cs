namespace ZoraVurEzororu;

/// <summary>What a power does.</summary>
public class SkillBase : Component
{
    public SkillName skillName;

    /// <summary>How strong it is.</summary>
    [NotStored] public float atk;
    public float attackRadius = 1;
    [NotStored] public bool hadSetAtk;

    public void SetATK(float atk) => (this.atk, hadSetAtk) = (atk, true);

    public virtual void Attack() { }

    public void AttackEnemy(ICanBeAttack target, float atk) => target.BeAttack(gameObject, atk, false, true);
}
