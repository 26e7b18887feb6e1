namespace Engine;

/// <summary>
/// A point of a drawn line, with the direction that looks out of it. Lines run with their outside on the right hand: up
/// along the right edge of a body.
/// </summary>
readonly record struct Rim(Vector2 point, Vector2 normal)
{
    /// <summary>
    /// Replaces the corners of a line by arcs. A radius of 0 leaves a hard edge: two rims at one point. Corners that are
    /// too close together for the radius get the largest that fits.
    /// </summary>
    public static List<Rim> Round(IReadOnlyList<Corner> corners, bool closed, int stepsPerQuarter = 6)
    {
        var rims = new List<Rim>();
        int count = corners.Count;
        for (int i = 0; i < count; i++)
        {
            bool first = !closed && i == 0, last = !closed && i == count - 1;
            Vector2 here = corners[i].point, before = corners[(i + count - 1) % count].point, after = corners[(i + 1) % count].point;
            Vector2 into = (here - before).normalized, onward = (after - here).normalized;
            if (first || last)
            {
                rims.Add(new Rim(here, RightOf(first ? onward : into)));
                continue;
            }
            float turn = MathF.Atan2(into.x * onward.y - into.y * onward.x, Vector2.Dot(into, onward));
            float half = MathF.Tan(MathF.Abs(turn) / 2);
            // A neighbour that is an open end needs no room for a corner of its own.
            float room = MathF.Min(
                Vector2.Distance(before, here) / (!closed && i == 1 ? 1 : 2),
                Vector2.Distance(here, after) / (!closed && i == count - 2 ? 1 : 2));
            float fits = half < 1e-4f ? 0 : MathF.Min(corners[i].round, room / half);
            if (fits <= 0)
            {
                rims.Add(new Rim(here, RightOf(into)));
                if (half >= 1e-4f) rims.Add(new Rim(here, RightOf(onward)));
                continue;
            }
            int steps = Math.Max(1, (int)MathF.Ceiling(MathF.Abs(turn) / (MathF.PI / 2) * stepsPerQuarter));
            Vector2 start = here - into * (fits * half), center = start - RightOf(into) * (fits * MathF.Sign(turn));
            for (int k = 0; k <= steps; k++)
            {
                (float sin, float cos) = MathF.SinCos(turn * k / steps);
                Vector2 n = RightOf(into);
                n = new Vector2(n.x * cos - n.y * sin, n.x * sin + n.y * cos);
                rims.Add(new Rim(center + n * (fits * MathF.Sign(turn)), n));
            }
        }
        return rims;
    }

    public static (Vector2 min, Vector2 max) Box(List<Rim> line)
    {
        Vector2 min = line[0].point, max = min;
        foreach (Rim rim in line) { min = Vector2.Min(min, rim.point); max = Vector2.Max(max, rim.point); }
        return (min, max);
    }

    public static List<Rim> Stretch(List<Rim> line, Vector2 by) =>
        line.ConvertAll(r => new Rim(r.point * by, new Vector2(r.normal.x / by.x, r.normal.y / by.y).normalized));

    /// <summary>Brings an outline to this size around the middle.</summary>
    public static List<Rim> Fit(List<Rim> outline, Vector2 size)
    {
        (Vector2 min, Vector2 max) = Box(outline);
        return Stretch(outline.ConvertAll(r => r with { point = r.point - (min + max) / 2 }), new Vector2(size.x / (max.x - min.x), size.y / (max.y - min.y)));
    }

    static Vector2 RightOf(Vector2 direction) => new(direction.y, -direction.x);
}
