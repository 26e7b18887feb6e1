namespace Engine;

/// <summary>A recorded movement on an <see cref="AnimatorTrack"/>.</summary>
public class AnimatorTrackClip : ClipAsset
{
    public Clip clip;

    public override ClipCaps clipCaps => ClipCaps.Speed;

    public override Playable CreatePlayable(TimelineGraph graph, GameObject owner) => null;
}
