/*
 * Creates the playable and hands over the source from CrazingTrack, with a new driver list so that
 * it does not add to another playback's.
 */
using Ostrel.Battle;

/// <summary>The ground cracks.</summary>
public class CrazingClip : ClipAsset
{
    public CrazingBehaviour template = new();
    [NotStored] public BattleActorNode source;

    public override Playable CreatePlayable(TimelineGraph graph, GameObject owner)
    {
        Playable<CrazingBehaviour> made = graph.Create(template);
        (made.behaviour.source, made.behaviour.drivers) = (source, new());
        return made;
    }
}
