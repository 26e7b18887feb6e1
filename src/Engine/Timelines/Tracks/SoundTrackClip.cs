/*
 * Starts a voice on the bound source when the clip plays and releases it when the clip pauses. The
 * behaviour keeps that voice between the two calls.
 */
namespace Engine;

/// <summary>A sound on a <see cref="SoundTrack"/>. It ends with the clip.</summary>
public class SoundTrackClip : ClipAsset
{
    public SoundClip clip;
    public float volume = 1;

    public override ClipCaps clipCaps => ClipCaps.Speed;
    public override double ownLength => clip == null ? 0 : clip.length;

    public override Playable CreatePlayable(TimelineGraph graph, GameObject owner) => clip == null ? null : graph.Create(new Sounding { clip = clip, volume = volume });

    sealed class Sounding : TimelineBehaviour
    {
        public SoundClip clip;
        public float volume;
        Voice voice;

        public override void OnPlay(Playable playable)
        {
            // Without a live source no voice is begun, which OnPause allows for.
            if (playable.bound is SoundSource source && source != null) voice = source.Begin(clip, volume, playable.scale, playable.time);
        }

        public override void OnPause(Playable playable)
        {
            if (voice is not null) voice.released = true;
            // Forgotten after release, so another pause without a play in between does nothing.
            voice = null;
        }
    }
}
