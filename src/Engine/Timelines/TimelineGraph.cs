namespace Engine;

/// <summary>
/// One playback of a timeline on a director. Everything it needs of the shared timeline is taken when it is built.
/// </summary>
public sealed partial class TimelineGraph
{
    enum Moment { GraphStart, Play, Frame, Pause, GraphStop }

    /// <summary>All clips, in the order of their tracks.</summary>
    readonly List<Playable> clips = new();

    /// <summary>In the order in which they get their frames: the clips of a track, then its mixer.</summary>
    readonly List<Playable> frameOrder = new();

    /// <summary>While a clip's playable is made: the length it will have.</summary>
    internal double nextLength;
    internal float frameTime;

    internal TimelineGraph(TimelineDirector director, Timeline timeline)
    {
        this.director = director;
        this.timeline = timeline;
        end = timeline.duration;
    }

    public TimelineDirector director { get; }
    public Timeline timeline { get; }

    /// <summary>
    /// Makes the playable of a clip or a mixer with a copy of <paramref name="template"/>. The copy is shallow: lists that
    /// belong to one playback have to be made anew.
    /// </summary>
    public Playable<T> Create<T>(T template) where T : TimelineBehaviour => new(this, (T)template.Copy());

    /// <summary>The playable of a clip that only marks a span, for its track's mixer.</summary>
    public Playable CreateEmpty() => new(this, null);

    /// <summary>Makes all playables and tells them of the start.</summary>
    internal void Build()
    {
        var all = new List<Playable>();
        foreach (TimelineTrack track in timeline.tracks)
            if (!track.muted) Build(track, all);
        SortBorders();
        foreach (Playable playable in all) Tell(playable, Moment.GraphStart);
    }

    void Build(TimelineTrack track, List<Playable> all)
    {
        nextLength = end;
        Playable mixer = null;
        try { mixer = track.CreateTrackMixer(this, director.gameObject, track.clips.Count); }
        catch (Exception e) { Log.Exception(e, director); }
        // The mixer may have bound the track.
        EngineObject bound = director.GetBinding(track);
        if (track.boundType is { } wanted && !wanted.IsInstanceOfType(bound)) bound = null;

        var made = new List<Playable>();
        foreach (TimelineClip clip in track.clips) made.Add(Build(clip, bound));
        if (mixer is not null)
        {
            mixer.bound = bound;
            mixer.end = end;
            mixer.clips = made;
            mixer.isMixer = true;
            all.Add(mixer);
        }
        foreach (Playable playable in made)
        {
            if (playable is null) continue;
            clips.Add(playable);
            all.Add(playable);
            frameOrder.Add(playable);
        }
        if (mixer is not null) frameOrder.Add(mixer);
    }

    Playable Build(TimelineClip clip, EngineObject bound)
    {
        if (clip.asset == null) return null;
        nextLength = clip.duration * clip.timeScale;
        Playable made = null;
        try { made = clip.asset.CreatePlayable(this, director.gameObject); }
        catch (Exception e) { Log.Exception(e, director); }
        if (made is null) return null;
        made.bound = bound;
        (made.start, made.end, made.scale) = (clip.start, clip.end, clip.timeScale);
        return made;
    }

    /// <summary>Playing clips pause, then all are told of the stop: also those that were never reached.</summary>
    internal void End()
    {
        frameTime = 0;
        foreach (Playable clip in clips)
            if (clip.isPlaying) Pause(clip);
        foreach (Playable clip in clips.OrderBy(static c => c.start)) Tell(clip, Moment.GraphStop);
        foreach (Playable playable in frameOrder)
            if (playable.isMixer) Tell(playable, Moment.GraphStop);
    }

    void Pause(Playable clip)
    {
        clip.isPlaying = false;
        Tell(clip, Moment.Pause);
    }

    void Tell(Playable playable, Moment moment)
    {
        if (playable.body is not { } body) return;
        try
        {
            switch (moment)
            {
                case Moment.GraphStart: body.OnGraphStart(playable); break;
                case Moment.Play: body.OnPlay(playable); break;
                case Moment.Frame: body.OnFrame(playable); break;
                case Moment.Pause: body.OnPause(playable); break;
                default: body.OnGraphStop(playable); break;
            }
        }
        catch (Exception e) { Log.Exception(e, director); }
    }
}
