namespace Engine;

/// <summary>A clip or a mixer in one playback, as its behaviour sees it.</summary>
public class Playable
{
    internal readonly List<Playable> _inputs = new();

    internal Playable(TimelineGraph graph, TimelineBehaviour behaviour)
    {
        this.graph = graph;
        _behaviour = behaviour;
    }

    internal readonly TimelineBehaviour _behaviour;

    public TimelineGraph graph { get; }

    /// <summary>Seconds since the clip's start, by its own time scale. Behaviours may write it; the next frame sets it anew.</summary>
    public double time { get; set; }

    /// <summary>The clip's length in seconds. A behaviour may write it for itself; the clip still ends where it ends.</summary>
    public double duration { get; set; }

    /// <summary>By how many seconds the timeline moved in this frame. 0 at its start and in the calls of a stop.</summary>
    public float frameTime => graph.frameTime;

    /// <summary>What the track was bound to when the playback was built, or null.</summary>
    public EngineObject bound { get; internal set; }

    public bool isPlaying { get; internal set; }

    /// <summary>How much a mixer shall take of this clip: 1 while it plays, else 0.</summary>
    public float weight => isPlaying ? 1 : 0;

    /// <summary>For a mixer: the clips of its track. One that plays nothing is null.</summary>
    public IReadOnlyList<Playable> inputs => _inputs;
}
