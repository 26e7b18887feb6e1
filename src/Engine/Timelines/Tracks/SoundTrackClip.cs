namespace Engine;

/// <summary>A sound on a <see cref="SoundTrack"/>. Its time scale is its pitch.</summary>
public class SoundTrackClip : ClipAsset
{
    public SoundClip clip;
    public float volume = 1;
    public bool loop;

    public override ClipCaps clipCaps => ClipCaps.Speed;

    public override Playable CreatePlayable(TimelineGraph graph, GameObject owner) => null;
}
