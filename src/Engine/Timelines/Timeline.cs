namespace Engine;

/// <summary>
/// Clips on tracks along one line of time. It is shared by all who play it: what is written into its tracks and clips
/// before a playback starts is seen by later playbacks too, never by one that runs.
/// </summary>
public sealed class Timeline : EngineObject
{
    readonly List<TimelineTrack> _tracks = new(), _rootTracks = new();
    readonly List<TrackOutput> _outputs = new();

    /// <summary>Seconds; 0 takes the end of the last clip.</summary>
    public double length;

    /// <summary>All tracks that hold clips, in order: muted ones and those in groups too.</summary>
    public IReadOnlyList<TimelineTrack> tracks => _tracks;

    /// <summary>The tracks and groups that are in no group.</summary>
    public IReadOnlyList<TimelineTrack> rootTracks => _rootTracks;

    /// <summary>One entry for each of <see cref="tracks"/>: what has to be bound before the timeline plays.</summary>
    public IReadOnlyList<TrackOutput> outputs => _outputs;

    /// <summary>Seconds to the end of the last clip, on muted tracks too, or the stored <see cref="length"/>.</summary>
    public double duration
    {
        get
        {
            double end = length;
            if (end <= 0)
                foreach (TimelineTrack track in _tracks) end = Math.Max(end, track.end);
            return end;
        }
    }

    /// <summary>Appends a track, to a group when one is named.</summary>
    public T Add<T>(T track, GroupTrack group = null) where T : TimelineTrack
    {
        track.timeline = this;
        track.group = group;
        if (group is null) _rootTracks.Add(track);
        else group.tracks.Add(track);
        if (track is GroupTrack) return track;
        _tracks.Add(track);
        _outputs.Add(new TrackOutput(track));
        return track;
    }
}
