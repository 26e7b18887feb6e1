namespace Engine;

/// <summary>A playable whose behaviour can still be filled.</summary>
public sealed class Playable<T> : Playable where T : TimelineBehaviour
{
    internal Playable(TimelineGraph graph, T behaviour) : base(graph, behaviour) => this.behaviour = behaviour;

    /// <summary>This playback's own copy.</summary>
    public T behaviour { get; }
}
