/*
 * Carries the animator, source and dests that AnimationTriggerTrack.Fill stores on the clip over
 * to the behaviour of the playable it creates.
 */
using Ostrel.Battle;

/// <summary>An attack begins.</summary>
public class AnimationTriggerClip : ClipAsset
{
    public AnimationTriggerBehaviour template = new();
    [NotStored] public BattleActorNode source;
    [NotStored] public List<BattleActorNode> dests;

    public Animator animator { get; set; }

    public override Playable CreatePlayable(TimelineGraph graph, GameObject owner)
    {
        Playable<AnimationTriggerBehaviour> made = graph.Create(template);
        (made.behaviour.animator, made.behaviour.SourceCard) = (animator, source);
        // Null leaves the behaviour's own TargetCards as they are.
        if (dests is not null) made.behaviour.TargetCards = dests;
        return made;
    }
}
