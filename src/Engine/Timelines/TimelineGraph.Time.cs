namespace Engine;

public sealed partial class TimelineGraph
{
    /// <summary>A moment at which a clip begins or ends.</summary>
    readonly record struct Border(double time, bool isEnd, Playable clip);

    readonly double end;
    Border[] borders;

    /// <summary>The first border that was not passed yet.</summary>
    int next;

    internal double position { get; private set; }

    /// <summary>False as soon as a callback stopped this playback or began another.</summary>
    bool isCurrent => director.graph == this;

    void SortBorders()
    {
        var all = new List<Border>();
        foreach (Playable clip in clips)
        {
            all.Add(new(clip.start, false, clip));
            // One without length ends with its own start.
            if (clip.end > clip.start) all.Add(new(clip.end, true, clip));
        }
        // The sort is stable: what begins together begins in the order of the tracks.
        borders = all.OrderBy(static b => b.time).ThenBy(static b => !b.isEnd).ToArray();
    }

    internal void Advance(double seconds)
    {
        frameTime = (float)seconds;
        double to = position + seconds;
        if (to < end)
        {
            PassBorders(to);
        }
        else if (director.wrapMode == TimelineWrap.Loop && end > 0)
        {
            for (; to >= end && isCurrent; to -= end) BeginAgain();
            PassBorders(to);
        }
        else PassBorders(end);
        ShowFrame();
        StopAtEnd();
    }

    /// <summary>Jumps: what is left behind pauses, what lies at the new time plays, what lies between does neither.</summary>
    internal void JumpTo(double time)
    {
        frameTime = 0;
        bool holds = director.wrapMode == TimelineWrap.Hold && time >= end;
        position = Math.Min(time, end);
        next = Array.FindIndex(borders, b => b.time > time);
        if (next < 0) next = borders.Length;
        foreach (Playable clip in clips)
            if (isCurrent && clip.isPlaying && !IsAt(clip)) Pause(clip);
        foreach (Playable clip in clips)
            if (isCurrent && !clip.isPlaying && IsAt(clip)) Begin(clip);
        ShowFrame();
        StopAtEnd();

        bool IsAt(Playable clip) => clip.Covers(time) || (clip.start == clip.end ? clip.start == time : holds && clip.start < end && clip.end >= end);
    }

    void PassBorders(double to)
    {
        // The last frame of a held timeline stays.
        bool holds = director.wrapMode == TimelineWrap.Hold;
        while (isCurrent && next < borders.Length && borders[next].time <= to)
        {
            Border border = borders[next++];
            position = border.time;
            if (!border.isEnd) Begin(border.clip);
            else if (border.clip.isPlaying && !(holds && border.time >= end)) Finish(border.clip);
        }
        if (isCurrent) position = to;
    }

    void Begin(Playable clip)
    {
        clip.isPlaying = true;
        clip.time = TimeOf(clip);
        Tell(clip, Moment.Play);
        if (clip.start == clip.end && isCurrent) Finish(clip);
    }

    void Finish(Playable clip)
    {
        clip.time = clip.length;
        Tell(clip, Moment.Frame);
        if (clip.isPlaying) Pause(clip);
    }

    void BeginAgain()
    {
        PassBorders(end);
        foreach (Playable clip in clips)
            if (isCurrent && clip.isPlaying) Pause(clip);
        if (isCurrent) (position, next) = (0, 0);
    }

    void ShowFrame()
    {
        foreach (Playable playable in frameOrder)
        {
            if (!isCurrent) return;
            if (!playable.isMixer && !playable.isPlaying) continue;
            playable.time = playable.isMixer ? position : TimeOf(playable);
            Tell(playable, Moment.Frame);
        }
    }

    void StopAtEnd()
    {
        if (isCurrent && position >= end && director.wrapMode == TimelineWrap.None) director.Stop();
    }

    double TimeOf(Playable clip) => Math.Clamp((position - clip.start) * clip.scale, 0, Math.Max(0, clip.length));
}
