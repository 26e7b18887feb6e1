namespace ZoraVurEzororu;

/// <summary>What a power does.</summary>
public class SkillBase : Component
{
    /// <summary>Kept: nothing reads it.</summary>
    public SkillName skillName;

    /// <summary>How strong it is.</summary>
    [NotStored] public float atk;
    public float attackRadius = 1;
    [NotStored] public bool hadSetAtk;

    /// <summary>The player's squads.</summary>
    protected static IEnumerable<CharacterTeam> squads => BuyBarracksManager.Instance.allBarracks.SelectMany(holder => holder.barracks.CharacterTeamList);
    protected static IEnumerable<CharacterBase> soldiers => squads.SelectMany(squad => squad.CharacterBaseList);

    public void SetATK(float atk) => (this.atk, hadSetAtk) = (atk, true);

    public virtual void Attack()
    {
        // Kept: without a strength it goes on all the same.
        if (!hadSetAtk) Log.Error("没有设置技能的攻击力");
    }

    public void AttackEnemy(ICanBeAttack target, float atk) => target.BeAttack(gameObject, atk, false, true);
}
