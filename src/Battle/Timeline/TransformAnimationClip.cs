/*
 * Passes the node that TransformAnimationTrack.Fill set to the new behaviour, which does nothing
 * when the track was unbound and the node is null.
 */
using Ostrel.Battle;

/// <summary>A recorded movement of an actor's place.</summary>
public class TransformAnimationClip : ClipAsset
{
    public TransformAnimationBehaviour template = new();
    [NotStored] public BattleActorNode node;

    public override Playable CreatePlayable(TimelineGraph graph, GameObject owner)
    {
        Playable<TransformAnimationBehaviour> made = graph.Create(template);
        made.behaviour.node = node;
        return made;
    }
}
