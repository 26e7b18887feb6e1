namespace DrawPunchEnter;

/// <summary>
/// Compares what was drawn with closed figures, wherever the finger began and whichever way round it went. Which side is up
/// counts. It only reads, so several threads may ask at once.
/// </summary>
public class ShapeRecognizer : Component
{
    const int Samples = 48;

    /// <summary>A mean distance of so much of the figure's size is no likeness at all.</summary>
    const float Unlike = 0.42f;

    public List<GesturePattern> patterns = new();

    /// <param name="normalizeScale">Size does not count.</param>
    /// <returns>Null when nothing was drawn.</returns>
    public RecognitionResult Recognize(GestureData data, bool normalizeScale)
    {
        List<Vector2> drawn = [.. data.lines.SelectMany(line => line.points)];
        if (drawn.Count == 0) return null;
        Vector2[] own = Even(drawn, normalizeScale);
        // The way from the last point back to the first was not drawn: what gapes is no figure.
        float gap = own.Length == 0 ? 0 : Gap(drawn);
        (GesturePattern best, float score) = (null, 0);
        foreach (GesturePattern pattern in patterns)
        {
            if (own.Length == 0) break;
            float likeness = MathF.Max(0, 1 - Difference(own, Even(pattern.points, normalizeScale)) / Unlike - gap);
            if (likeness > score) (best, score) = (pattern, likeness);
        }
        return new RecognitionResult(best, score);
    }

    static float Length(List<Vector2> points)
    {
        float length = 0;
        for (int i = 1; i < points.Count; i++) length += Vector2.Distance(points[i - 1], points[i]);
        return length;
    }

    /// <summary>An eighth of a figure may be missing before it costs anything.</summary>
    static float Gap(List<Vector2> points) => MathF.Max(0, Vector2.Distance(points[0], points[^1]) / Length(points) - 0.15f) * 1.5f;

    /// <summary>Strokes lie on the floor, which one sees at a slant: what is round on the screen is long there. But a swipe is no figure.</summary>
    static bool IsSlim(Vector2 size) => size.x < size.y / 3 || size.y < size.x / 2;

    /// <summary>Points in equal steps round the closed figure, about its middle; none when it has no length.</summary>
    static Vector2[] Even(List<Vector2> points, bool normalizeScale)
    {
        List<Vector2> closed = [.. points, points[0]];
        float step = Length(closed) / Samples;
        if (step <= 0) return [];
        var even = new Vector2[Samples];
        (int count, float left) = (0, 0);
        for (int i = 1; i < closed.Count && count < Samples; i++)
        {
            float length = Vector2.Distance(closed[i - 1], closed[i]);
            for (; left < length && count < Samples; left += step) even[count++] = Vector2.Lerp(closed[i - 1], closed[i], left / length);
            left -= length;
        }
        // Rounding may swallow the last one.
        for (; count < Samples; count++) even[count] = closed[^1];
        (Vector2 least, Vector2 most) = (even[0], even[0]);
        foreach (Vector2 p in even) (least, most) = (Vector2.Min(least, p), Vector2.Max(most, p));
        Vector2 middle = (least + most) / 2, size = most - least;
        Vector2 scale = !normalizeScale ? Vector2.one : IsSlim(size) ? Vector2.one / MathF.Max(size.x, size.y) : new Vector2(1 / size.x, 1 / size.y);
        for (int i = 0; i < Samples; i++) even[i] = (even[i] - middle) * scale;
        return even;
    }

    static float Difference(Vector2[] a, Vector2[] b)
    {
        float least = float.MaxValue;
        for (int from = 0; from < Samples; from++)
            foreach (int way in new[] { 1, Samples - 1 })
            {
                float sum = 0;
                for (int i = 0; i < Samples; i++) sum += Vector2.Distance(a[i], b[(from + i * way) % Samples]);
                least = MathF.Min(least, sum / Samples);
            }
        return least;
    }
}
