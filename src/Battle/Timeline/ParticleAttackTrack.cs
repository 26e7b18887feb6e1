using Ostrel.Battle;

/// <summary>Effects that go from the caster to the targets of one hit.</summary>
public class ParticleAttackTrack : TimelineTrack<ParticleAttackClip, Transform>
{
    /// <summary>The hit that this belongs to. It plays when the skill has that many hits.</summary>
    public int segment;
    [NotStored] public BattleActorNode source;
    [NotStored] public List<BattleActorNode> dest;
    [NotStored] public BattlePlayer player;
    [NotStored] public BattleOutsideSkillManager manager;

    /// <summary>What a chained effect passes through, in order.</summary>
    [NotStored] public List<BattleActorNode> rootSources = new();

    public override Playable CreateTrackMixer(TimelineGraph graph, GameObject go, int inputCount)
    {
        if (BoundOn(go).Exists(out Transform parent))
            foreach (ParticleAttackClip clip in assets)
                (clip.parent, clip.source, clip.dest, clip.manager, clip.player, clip.rootSources) = (parent, source, dest, manager, player, rootSources);
        return graph.Create(new DefaultMixerBehaviour());
    }
}
