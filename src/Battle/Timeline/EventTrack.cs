using Ostrel.Battle;

/// <summary>Sends named events of a skill to the battle: that a hit lands, that the next skill may begin.</summary>
public class EventTrack : TimelineTrack<EventClip>
{
    /// <summary>The hit that this belongs to. It plays when the skill has that many hits.</summary>
    public int segment;

    /// <summary>Whose events they are.</summary>
    [NotStored] public Episode bindEpisode;

    public override Playable CreateTrackMixer(TimelineGraph graph, GameObject go, int inputCount)
    {
        if (bindEpisode is not null)
            foreach (EventClip clip in assets) clip.bindEvent = bindEpisode;
        return graph.Create(new DefaultMixerBehaviour());
    }
}
