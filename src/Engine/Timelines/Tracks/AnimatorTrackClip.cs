/*
 * Shows a recorded movement on the bound animator during each frame of the clip and takes it away
 * at the pause. The behaviour passes itself to Show and Hide, so both calls name the same holder.
 */
namespace Engine;

/// <summary>A recorded movement on an <see cref="AnimatorTrack"/>.</summary>
public class AnimatorTrackClip : ClipAsset
{
    public Clip clip;

    public override ClipCaps clipCaps => ClipCaps.Speed;
    public override double ownLength => clip == null ? 0 : clip.length;

    public override Playable CreatePlayable(TimelineGraph graph, GameObject owner) => clip == null ? null : graph.Create(new Showing { clip = clip });

    sealed class Showing : TimelineBehaviour
    {
        public Clip clip;

        public override void OnFrame(Playable playable)
        {
            if (playable.bound is Animator animator && animator != null) animator.Show(this, clip, Time(playable));
        }

        public override void OnPause(Playable playable)
        {
            if (playable.bound is not Animator animator || animator == null) return;
            animator.Hide(this);
            // Where the animator has no movement of its own underneath, the end of this one stays.
            if (playable.frameTime > 0) clip.Sample(animator.gameObject, Time(playable));
        }

        float Time(Playable playable)
        {
            float time = (float)playable.time;
            // Only a looping movement wraps: at 5 seconds, one of 2 seconds is shown at 1. A time
            // equal to the length is kept, so the last pose does not jump to the first.
            return clip.loop && time > clip.length && clip.length > 0 ? time % clip.length : time;
        }
    }
}
