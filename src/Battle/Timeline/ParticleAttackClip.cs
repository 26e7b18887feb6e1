using Ostrel.Battle;

/// <summary>One effect for each target. Make it last as long as the effect does: its end cuts the effect off.</summary>
public class ParticleAttackClip : ClipAsset
{
    public ParticleAttackBehaviour template = new();
    [NotStored] public Transform parent;
    [NotStored] public BattleActorNode source;
    [NotStored] public List<BattleActorNode> dest;
    [NotStored] public BattleOutsideSkillManager manager;
    [NotStored] public BattlePlayer player;
    [NotStored] public List<BattleActorNode> rootSources;

    public override Playable CreatePlayable(TimelineGraph graph, GameObject owner)
    {
        Playable<ParticleAttackBehaviour> made = graph.Create(template);
        ParticleAttackBehaviour own = made.behaviour;
        (own.parent, own.source, own.dest, own.rootSources, own.manager) = (parent, source, dest, rootSources, manager);
        own.drivers = new();
        return made;
    }
}
