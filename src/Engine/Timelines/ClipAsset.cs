namespace Engine;

/// <summary>
/// What a clip does, shared by all playbacks of its timeline. Most hold their settings in a <c>template</c>, a behaviour
/// that each playback copies.
/// </summary>
public abstract class ClipAsset : EngineObject
{
    /// <summary>What may be set for such a clip.</summary>
    public virtual ClipCaps clipCaps => ClipCaps.None;

    /// <summary>Seconds that the clip lasts where its author writes nothing.</summary>
    public virtual double ownLength => 0;

    /// <summary>Runs once for each playback, when it is built.</summary>
    /// <param name="graph">The playback; makes the playable.</param>
    /// <param name="owner">The object with the director.</param>
    /// <returns>Null when there is nothing to play.</returns>
    public abstract Playable CreatePlayable(TimelineGraph graph, GameObject owner);
}
