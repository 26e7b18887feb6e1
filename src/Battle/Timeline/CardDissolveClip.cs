/*
 * Creates the playable of one dissolve and gives its behaviour the node that
 * CardDissolveTrack.Fill stored on the clip.
 */
using Ostrel.Battle;

/// <summary>A card burns away.</summary>
public class CardDissolveClip : ClipAsset
{
    public CardDissolveBehaviour template = new();
    [NotStored] public BattleActorNode node;

    public override Playable CreatePlayable(TimelineGraph graph, GameObject owner)
    {
        Playable<CardDissolveBehaviour> made = graph.Create(template);
        made.behaviour.node = node;
        return made;
    }
}
