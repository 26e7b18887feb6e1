namespace PimzoZazIzeveEnter;

/// <summary>A track of a timeline that lets an object move itself.</summary>
public class TransformMoveTrack : TimelineTrack<TransformMoveClip, Transform>
{
    public override Playable CreateTrackMixer(TimelineGraph graph, GameObject go, int inputCount) => graph.Create(new TransformMoveMixerBehaviour());
}
