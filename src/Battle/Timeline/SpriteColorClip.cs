/*
 * Carries node and mask from the track to the behaviour: SpriteColorTrack.Fill has to write both
 * before CreatePlayable passes them on.
 */
using Ostrel.Battle;

/// <summary>A change of colour.</summary>
public class SpriteColorClip : ClipAsset
{
    public SpriteColorBehaviour template = new();
    [NotStored] public BattleActorNode node;
    [NotStored] public LayerMask mask = -1;

    public override ClipCaps clipCaps => ClipCaps.Blending;

    public override Playable CreatePlayable(TimelineGraph graph, GameObject owner)
    {
        Playable<SpriteColorBehaviour> made = graph.Create(template);
        (made.behaviour.node, made.behaviour.mask) = (node, mask);
        return made;
    }
}
