/*
 * Carries the node from the track to the behaviour: SpriteSelfLightTrack.Fill has to set it before
 * CreatePlayable passes it on.
 */
using Ostrel.Battle;

/// <summary>A glow that comes or goes.</summary>
public class SpriteSelfLightClip : ClipAsset
{
    public SpriteSelfLightBehaviour template = new();
    [NotStored] public BattleActorNode node;

    public override ClipCaps clipCaps => ClipCaps.Blending;

    public override Playable CreatePlayable(TimelineGraph graph, GameObject owner)
    {
        Playable<SpriteSelfLightBehaviour> made = graph.Create(template);
        made.behaviour.node = node;
        return made;
    }
}
