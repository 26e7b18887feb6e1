using System.Reflection;

namespace Ostrel.Battle;

/// <summary>What the battle reads from the tracks of a skill, whatever their kinds are.</summary>
static class SkillTracks
{
    /// <summary>The public int "segment" of each class of tracks; null where there is none.</summary>
    static readonly Dictionary<Type, FieldInfo> segments = new();

    /// <summary>Whether a track plays in this use of the skill. Only those that belong to no hit are muted by hand.</summary>
    public static bool Plays(TimelineTrack track, EpisodeAction use) => SegmentOf(track) is { } segment ? use.IsTrackValid(segment) : !track.muted;

    /// <summary>Seconds until the earliest "OnNext" on a track that is in no group, else until the end.</summary>
    public static double SecondsToNext(Timeline timeline, EpisodeAction use)
    {
        double seconds = timeline.duration;
        foreach (TimelineTrack track in timeline.rootTracks)
        {
            if (!Plays(track, use)) continue;
            foreach (TimelineClip clip in track.clips)
                if (clip.asset is EventClip { template.eventName: "OnNext" }) seconds = Math.Min(seconds, clip.start);
        }
        return seconds;
    }

    /// <summary>How many hits the timeline knows.</summary>
    public static int Hits(Timeline timeline) => 1 + timeline.tracks.Select(static track => SegmentOf(track) ?? 0).DefaultIfEmpty().Max();

    static int? SegmentOf(TimelineTrack track)
    {
        Type kind = track.GetType();
        if (!segments.TryGetValue(kind, out FieldInfo field))
        {
            field = kind.GetField("segment");
            segments[kind] = field = field?.FieldType == typeof(int) ? field : null;
        }
        return (int?)field?.GetValue(track);
    }
}
