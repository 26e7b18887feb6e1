namespace Engine;

/// <summary>
/// A row of clips of one kind. Public fields are settings that content files write; those that code fills before each
/// playback are marked <c>[NotStored]</c>. Derive <see cref="TimelineTrack{TClip}"/> or <see cref="TimelineTrack{TClip, TBound}"/>.
/// </summary>
public abstract class TimelineTrack : EngineObject
{
    readonly List<TimelineClip> _clips = new();

    /// <summary>A muted track takes no part in playbacks that start from now on.</summary>
    public bool muted;

    public Timeline timeline { get; internal set; }

    /// <summary>The group that holds this track, or null.</summary>
    public GroupTrack group { get; internal set; }

    /// <summary>In the order of their starts.</summary>
    public IReadOnlyList<TimelineClip> clips => _clips;

    /// <summary>The kind of clips that content files make for this track.</summary>
    public virtual Type clipType => null;

    /// <summary>The kind of object that the track is bound to, or null.</summary>
    public virtual Type boundType => null;

    /// <summary>Seconds to the end of the last clip.</summary>
    public double end => _clips.Count == 0 ? 0 : _clips.Max(static c => c.end);

    /// <param name="asset">What it does.</param>
    /// <param name="start">Seconds from the timeline's start.</param>
    /// <param name="duration">Seconds; a clip of 0 seconds begins, has one frame and ends at once.</param>
    public TimelineClip Add(ClipAsset asset, double start, double duration)
    {
        var clip = new TimelineClip { asset = asset, start = start, duration = duration };
        int place = _clips.FindIndex(c => c.start > start);
        _clips.Insert(place < 0 ? _clips.Count : place, clip);
        return clip;
    }

    /// <summary>
    /// Runs first when a playback is built, before any clip of this track makes its playable: the place to hand the
    /// track's bound object and fields on to its clips.
    /// </summary>
    /// <param name="graph">The playback.</param>
    /// <param name="go">The object with the director.</param>
    /// <param name="inputCount">The number of clips.</param>
    /// <returns>A playable that gets its frames after the clips, or null.</returns>
    public virtual Playable CreateTrackMixer(TimelineGraph graph, GameObject go, int inputCount) => null;
}
