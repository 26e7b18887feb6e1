namespace Engine;

/// <summary>A clip on its way: its time, and the events that it passes.</summary>
sealed class ClipRun(Clip clip)
{
    public readonly Clip clip = clip;

    /// <summary>Seconds since the start of the first pass; not clamped.</summary>
    public double time;
    bool fresh = true;

    float Length => MathF.Max(clip.length, 1e-5f);

    public float passes => (float)(time / Length);

    public void Start(double at)
    {
        time = at;
        fresh = true;
    }

    /// <summary>The time within the clip at which it shows.</summary>
    public float Shown(bool loop)
    {
        if (!loop) return (float)Math.Clamp(time, 0, Length);
        double within = time % Length;
        return (float)(within < 0 ? within + Length : within);
    }

    /// <summary>Moves on and fires each event that play reaches or passes, once a pass.</summary>
    public void Advance(double step, bool loop, GameObject target)
    {
        if (step == 0 && !fresh) return;
        double before = time;
        time += step;
        bool first = fresh;
        fresh = false;
        if (clip.events.Count == 0 || step == 0) { fresh = step == 0; return; }
        if (step > 0) FireForward(before, time, first, loop, target);
        else FireBackward(before, time, first, loop, target);
    }

    void FireForward(double before, double after, bool first, bool loop, GameObject target)
    {
        int from = loop ? (int)Math.Floor(before / Length) : 0, to = loop ? (int)Math.Floor(after / Length) : 0;
        // The end of one pass is also the start of the next, so the pass before may have an event at its very end.
        for (int pass = Math.Max(from - 1, loop ? int.MinValue : 0); pass <= to; pass++)
            foreach (ClipEvent e in clip.events.ToArray())
            {
                double at = (double)pass * Length + Math.Min(e.time, Length);
                if ((at > before || (first && at == before && pass >= from)) && at <= after) e.Fire(target);
            }
    }

    void FireBackward(double before, double after, bool first, bool loop, GameObject target)
    {
        int from = loop ? (int)Math.Floor(before / Length) : 0, to = loop ? (int)Math.Floor(after / Length) : 0;
        for (int pass = from; pass >= to; pass--)
            for (int i = clip.events.Count - 1; i >= 0; i--)
            {
                ClipEvent e = clip.events[i];
                double at = (double)pass * Length + Math.Min(e.time, Length);
                if ((at < before || (first && at == before)) && at >= after) e.Fire(target);
            }
    }
}
