namespace Art;

/// <summary>Which size each part of a course wants. It tells how long a good run takes, and gives rivals their runs.</summary>
sealed class CoursePlan
{
    /// <param name="before">So many metres ahead one begins to change.</param>
    /// <param name="after">So many metres behind it one still keeps the size.</param>
    /// <param name="pace">A factor for the speed.</param>
    /// <param name="wait">Seconds that it costs besides.</param>
    sealed record Part(float from, float to, float best, float before, float after, float pace, float wait, bool speedsUp);

    readonly List<Part> parts = new();

    public float Length => parts[^1].to;

    public void Add(float from, float length, float best, float before = 0, float after = 0, float pace = 1, float wait = 0, bool speedsUp = false) =>
        parts.Add(new Part(from, from + length, best, before, after, pace, wait, speedsUp));

    /// <summary>The slider's values at their seconds, and in the end the time of the whole run.</summary>
    /// <param name="lazy">The smallest size on free road: 0 for the best of all.</param>
    public IEnumerable<(double at, float size)> Run(float lazy)
    {
        const double Step = 0.01;
        double time = 0, way = 0, fast = 0;
        float size = -1;
        int last = -1;
        while (way < Length)
        {
            int here = parts.FindIndex(p => way < p.to);
            Part part = parts[here];
            if (here != last)
            {
                last = here;
                time += part.wait;
                if (part.speedsUp) fast = 2;
            }
            // Being strong in time matters more than being fast.
            Part strict = parts.Where(p => p.best > 0 && way >= p.from - p.before && way < p.to + p.after).MaxBy(p => p.best);
            float wanted = strict?.best ?? Math.Max(part.best, lazy);
            if (wanted != size) yield return (time, size = wanted);
            way += (20 - 18 * size) * part.pace * (fast > 0 ? 3 : 1) * Step;
            time += Step;
            fast -= Step;
        }
        yield return (time, size);
    }
}
