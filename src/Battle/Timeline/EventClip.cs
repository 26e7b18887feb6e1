/*
 * Hands the episode that EventTrack sets on the clip to the behaviour, which falls back to
 * BattlePlayer.Instance when it is null.
 */
using Ostrel.Battle;

/// <summary>A named event at a time.</summary>
public class EventClip : ClipAsset
{
    public EventBehaviour template = new();

    public Episode bindEvent { get; set; }

    public override Playable CreatePlayable(TimelineGraph graph, GameObject owner)
    {
        Playable<EventBehaviour> made = graph.Create(template);
        made.behaviour.bindEvent = bindEvent;
        return made;
    }
}
