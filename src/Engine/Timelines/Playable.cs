namespace Engine;

/// <summary>A clip, or the mixer of a track, in one playback, as its behaviour sees it.</summary>
public class Playable
{
    internal readonly TimelineBehaviour body;
    internal List<Playable> clips = new();

    /// <summary>Its place in the playback. Taken once, since the timeline may be changed for others meanwhile.</summary>
    internal double start, end, scale = 1;
    internal bool isMixer;

    internal Playable(TimelineGraph graph, TimelineBehaviour body)
    {
        this.graph = graph;
        this.body = body;
        duration = graph.nextLength;
    }

    public TimelineGraph graph { get; }

    /// <summary>Seconds since the clip's start, by its own time scale. A behaviour may write it; the next frame sets it anew.</summary>
    public double time { get; set; }

    /// <summary>The clip's length in seconds of its own time. A behaviour may write it for itself; the clip still ends where it ends.</summary>
    public double duration { get; set; }

    /// <summary>How much of the clip has passed, 0 to 1. One without length is over at once.</summary>
    public float progress => duration > 0 ? Maths.Clamp01((float)(time / duration)) : 1;

    /// <summary>By how many seconds the timeline moved in this frame. 0 after a jump in time and in the calls of a stop.</summary>
    public float frameTime => graph.frameTime;

    /// <summary>What the track was bound to when the playback was built; null when that was of another kind.</summary>
    public EngineObject bound { get; internal set; }

    public bool isPlaying { get; internal set; }

    /// <summary>How much a mixer shall take of this clip: 1 while it plays, else 0.</summary>
    public float weight => isPlaying ? 1 : 0;

    /// <summary>For a mixer: the clips of its track. One that plays nothing is null.</summary>
    public IReadOnlyList<Playable> inputs => clips;

    /// <summary>The clip's own time at its end.</summary>
    internal double length => (end - start) * scale;

    internal bool Covers(double at) => start <= at && at < end;
}
