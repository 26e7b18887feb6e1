namespace Engine;

/// <summary>A rig that is switched on exactly while this clip lasts.</summary>
public class CameraShotTrackClip : ClipAsset
{
    /// <summary>Looked up when a playback is built; without one the camera stays where it is.</summary>
    public ExposedReference<RigCamera> rig;

    public override Playable CreatePlayable(TimelineGraph graph, GameObject owner) =>
        rig.Resolve(graph.director) is { } found && found != null ? graph.Create(new Shot { rig = found }) : null;

    sealed class Shot : TimelineBehaviour
    {
        public RigCamera rig;

        public override void OnGraphStart(Playable playable) => Switch(false);
        public override void OnPlay(Playable playable) => Switch(true);
        public override void OnPause(Playable playable) => Switch(false);

        void Switch(bool on)
        {
            if (rig != null) rig.enabled = on;
        }
    }
}
