namespace Engine;

/// <summary>Its object is switched on exactly while a clip lasts.</summary>
public class ActivationTrack : TimelineTrack<ActivationTrackClip, GameObject>
{
    public override Playable CreateTrackMixer(TimelineGraph graph, GameObject go, int inputCount) => graph.Create(new Switch());

    sealed class Switch : TimelineBehaviour
    {
        public override void OnGraphStart(Playable playable)
        {
            // One that is wanted from the start is not switched off and on again.
            double start = playable.graph.director.time;
            Set(playable, playable.inputs.Any(clip => clip.Covers(start)));
        }

        public override void OnFrame(Playable playable) => Set(playable, playable.inputs.Any(static clip => clip.isPlaying));
        public override void OnGraphStop(Playable playable) => Set(playable, false);

        static void Set(Playable playable, bool on)
        {
            if (playable.bound is GameObject target && target != null && target.activeSelf != on) target.SetActive(on);
        }
    }
}
