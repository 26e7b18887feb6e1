namespace Engine;

/// <summary>One playback of a timeline on a director.</summary>
public sealed class TimelineGraph
{
    internal TimelineGraph(TimelineDirector director, Timeline timeline)
    {
        this.director = director;
        this.timeline = timeline;
    }

    public TimelineDirector director { get; }
    public Timeline timeline { get; }

    /// <summary>How fast the playback runs.</summary>
    public double speed { get; set; } = 1;

    internal float frameTime;

    /// <summary>
    /// Makes the playable of a clip or a mixer with a copy of <paramref name="template"/>. The copy is shallow: lists that
    /// belong to one playback have to be made anew.
    /// </summary>
    public Playable<T> Create<T>(T template) where T : TimelineBehaviour => new(this, (T)template.Copy());
}
