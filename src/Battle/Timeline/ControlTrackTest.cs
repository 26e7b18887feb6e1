/// <summary>A control track whose clips act each by itself.</summary>
public class ControlTrackTest : ControlTrack
{
    public override Type clipType => typeof(ControlTrackPlayableTest);

    public override Playable CreateTrackMixer(TimelineGraph graph, GameObject go, int inputCount) => graph.Create(new DefaultMixerBehaviour());
}
