namespace Engine;

/// <summary>A span in which the object of an <see cref="ActivationTrack"/> is switched on.</summary>
public class ActivationTrackClip : ClipAsset
{
    public override Playable CreatePlayable(TimelineGraph graph, GameObject owner) => graph.CreateEmpty();
}
