/// <summary>Slows the whole game down, or speeds it up.</summary>
public class TimeScaleTrack : TimelineTrack<TimeScaleClip>
{
    public override Playable CreateTrackMixer(TimelineGraph graph, GameObject go, int inputCount) => graph.Create(new DefaultMixerBehaviour());
}
