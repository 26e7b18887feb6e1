namespace Engine;

/// <summary>What a track wants to be bound to.</summary>
public sealed class TrackOutput(TimelineTrack track)
{
    public TimelineTrack track { get; } = track;
    public string name => track == null ? "" : track.name;

    /// <summary>Null when the track takes no object.</summary>
    public Type targetType => track == null ? null : track.boundType;
}
