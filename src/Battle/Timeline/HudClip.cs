/*
 * Creates the playable that fades one actor's bars; node must be set before CreatePlayable, which
 * hands it over just once.
 */
using Ostrel.Battle;

/// <summary>Bars fade away, or come back.</summary>
public class HudClip : ClipAsset
{
    public HudBehaviour template = new();
    [NotStored] public BattleActorNode node;

    public override Playable CreatePlayable(TimelineGraph graph, GameObject owner)
    {
        Playable<HudBehaviour> made = graph.Create(template);
        made.behaviour.node = node;
        return made;
    }
}
