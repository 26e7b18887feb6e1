namespace Engine;

/// <summary>An object is switched on, and its director plays, exactly while this clip lasts.</summary>
public class ControlTrackClip : ClipAsset
{
    /// <summary>Looked up when a playback is built; without an object the clip does nothing.</summary>
    public ExposedReference<GameObject> source;

    public override Playable CreatePlayable(TimelineGraph graph, GameObject owner) =>
        source.Resolve(graph.director) is { } target && target != null ? graph.Create(new Switch { target = target }) : null;

    sealed class Switch : TimelineBehaviour
    {
        public GameObject target;

        public override void OnGraphStart(Playable playable) => SetActive(false);

        public override void OnPlay(Playable playable)
        {
            SetActive(true);
            if (target != null && target.GetComponent<TimelineDirector>() is { } director) director.Play();
        }

        public override void OnPause(Playable playable) => SetActive(false);

        void SetActive(bool on)
        {
            if (target != null) target.SetActive(on);
        }
    }
}
