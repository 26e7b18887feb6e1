namespace Engine;

/// <summary>Holds tracks together; it has no clips of its own.</summary>
public sealed class GroupTrack : TimelineTrack
{
    public List<TimelineTrack> tracks { get; } = new();
}
