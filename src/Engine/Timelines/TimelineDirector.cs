namespace Engine;

/// <summary>Plays a timeline with the objects of this scene.</summary>
public sealed class TimelineDirector : Component
{
    /// <summary>An object that a track works on.</summary>
    [Serializable]
    public class Binding
    {
        /// <summary>The track's name.</summary>
        public string track = "";
        public EngineObject to;

        /// <summary>Set for bindings made in code: names may repeat.</summary>
        [Stored] internal TimelineTrack exact;
    }

    /// <summary>An object that clips know by name.</summary>
    [Serializable]
    public class Reference
    {
        public string name = "";
        public EngineObject to;
    }

    [Stored("timeline")] Timeline _timeline;

    public TimelineWrap wrapMode;

    /// <summary>Where playbacks begin, in seconds.</summary>
    public double initialTime;

    /// <summary>Follows real time, also while the game's time stands still.</summary>
    public bool realTime;

    /// <summary>Plays by itself, from the first timeline phase after its creation.</summary>
    public bool playOnStart = true;

    /// <summary>How fast playbacks run.</summary>
    public double speed = 1;

    [Stored] List<Binding> bindings = new();
    [Stored] List<Reference> references = new();

    /// <summary>A time that was written and has not taken effect.</summary>
    double? asked;

    /// <summary>It shall play by itself in the next timeline phase.</summary>
    bool waits;

    /// <summary>The playback while its clips are being told of the start.</summary>
    TimelineGraph building;

    /// <summary>Assigning one, also the same, stops what runs.</summary>
    public Timeline timeline
    {
        get => _timeline;
        set
        {
            Stop();
            _timeline = value;
        }
    }

    /// <summary>Seconds from the timeline's start. What is written takes effect in the next timeline phase.</summary>
    public double time
    {
        get => asked ?? graph?.position ?? initialTime;
        set => asked = Math.Max(0, value);
    }

    /// <summary>Of the timeline, in seconds; 0 without one. Can be read on a template.</summary>
    public double duration => _timeline == null ? 0 : _timeline.duration;

    /// <summary>From <see cref="Play"/> to the stop; a held end counts as playing.</summary>
    public bool isPlaying => graph is not null;

    /// <summary>The present playback, or null.</summary>
    public TimelineGraph graph { get; private set; }

    public override void OnEnable()
    {
        TimelinePlayer.Add(this);
        waits = playOnStart;
    }

    public override void OnDisable()
    {
        Stop();
        TimelinePlayer.Remove(this);
    }

    /// <summary>
    /// Builds the playback at once from the present bindings; its first clips start in the next timeline phase. Changes
    /// nothing while it plays, without a timeline, or while the director is switched off.
    /// </summary>
    public void Play()
    {
        if (_timeline == null || isPlaying || building is not null || !isActiveAndEnabled) return;
        waits = false;
        asked ??= Math.Max(0, initialTime);
        TimelineGraph made = building = new TimelineGraph(this, _timeline);
        made.Build();
        if (building != made) { made.End(); return; } // A callback has stopped it already.
        (building, graph) = (null, made);
    }

    /// <summary>
    /// Ends the playback at once: playing clips pause, all get their graph stop, and the time returns to
    /// <see cref="initialTime"/>.
    /// </summary>
    public void Stop()
    {
        waits = false;
        asked = null;
        building = null;
        TimelineGraph ended = graph;
        // First, so that callbacks may play or stop this director.
        graph = null;
        ended?.End();
    }

    internal void PlayIfWaiting()
    {
        bool wanted = waits;
        waits = false;
        if (wanted) Play();
    }

    internal void Advance()
    {
        if (asked is { } jump)
        {
            asked = null;
            graph.JumpTo(jump);
        }
        else graph.Advance((realTime ? Clock.unscaledDeltaTime : Clock.deltaTime) * speed);
    }

    /// <summary>What a track is bound to here, whatever its kind, or null.</summary>
    public EngineObject GetBinding(TimelineTrack track)
    {
        foreach (Binding b in bindings)
            if (b.exact == track) return b.to;
        foreach (Binding b in bindings)
            if (b.exact == null && b.track == track.name) return b.to;
        return null;
    }

    /// <summary>Takes effect for playbacks that start from now on.</summary>
    public void SetBinding(TimelineTrack track, EngineObject to)
    {
        Binding found = bindings.Find(b => b.exact == track);
        if (found is null) bindings.Add(found = new Binding { track = track.name, exact = track });
        found.to = to;
    }

    /// <summary>Forgets what code has bound: for a director that is lent to others.</summary>
    public void ClearBindings() => bindings.RemoveAll(static b => !ReferenceEquals(b.exact, null));

    /// <summary>What clips find under a name, or null.</summary>
    public EngineObject GetReference(string name) => references.Find(r => r.name == name)?.to;

    public void SetReference(string name, EngineObject to)
    {
        Reference found = references.Find(r => r.name == name);
        if (found is null) references.Add(found = new Reference { name = name });
        found.to = to;
    }
}
