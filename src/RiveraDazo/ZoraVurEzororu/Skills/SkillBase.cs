namespace ZoraVurEzororu;

/// <summary>What a power does.</summary>
public class SkillBase : Component
{
    public SkillName skillName;

    /// <summary>How strong it is.</summary>
    [NotStored] public float atk;
    public float attackRadius = 1;
    [NotStored] public bool hadSetAtk;

    protected static HeightenManager raises => HeightenManager.Instance;

    /// <summary>On the field, of all squads that are alive.</summary>
    protected static IEnumerable<CharacterBase> ownSoldiers =>
        BuyBarracksManager.Instance.allBarracks.SelectMany(holder => holder.barracks.CharacterTeamList).SelectMany(squad => squad.CharacterBaseList);

    public void SetATK(float atk) => (this.atk, hadSetAtk) = (atk, true);

    /// <summary>Kept: without a strength it acts with none.</summary>
    public virtual void Attack()
    {
        if (!hadSetAtk) Log.Info("没有设置技能的攻击力");
    }

    public void AttackEnemy(ICanBeAttack target, float atk) => target.BeAttack(gameObject, atk, false, true);
}
