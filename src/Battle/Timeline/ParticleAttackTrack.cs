using Ostrel.Battle;

/// <summary>Effects that fly from the caster to the targets.</summary>
public class ParticleAttackTrack : TimelineTrack
{
    /// <summary>The hit that this belongs to. It plays when the skill has that many hits.</summary>
    public int segment;
    [NotStored] public BattleActorNode source;
    [NotStored] public List<BattleActorNode> dest;
    [NotStored] public BattlePlayer player;
    [NotStored] public BattleOutsideSkillManager manager;

    /// <summary>What a chained effect passes through, in order.</summary>
    [NotStored] public List<BattleActorNode> rootSources = new();
}
