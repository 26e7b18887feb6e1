namespace ZoraVurEzororu;

/// <summary>Makes something better for the rest of the level, for all squads that set out from now on.</summary>
public abstract class RaiseSkill : SkillBase
{
    protected static HeightenManager raises => HeightenManager.Instance;

    public override void Attack()
    {
        base.Attack();
        Raise();
        Destroy(gameObject);
    }

    protected abstract void Raise();
}
