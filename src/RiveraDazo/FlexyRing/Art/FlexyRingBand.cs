using System.Text;
using Engine;

namespace Art;

/// <summary>
/// The elastic band at full length, along x. Its morphs contract the tail, contract the head, and make it wobble. Each end moves as
/// many metres a percent, and both together leave a small round ring.
/// </summary>
sealed class FlexyRingBand : Generator
{
    internal const float MaxLength = 2.154575f, MinLength = 0.106976f, Travel = MaxLength - MinLength;

    /// <summary>Steps around an end, and along a side. An odd number: rays through the middle should not have to hit a seam.</summary>
    const int Bend = 11, Side = 8;

    /// <summary>How much thicker it is when nothing stretches it.</summary>
    const float Relaxed = 0.45f;

    const float Bottom = -0.05f, Wobble = 0.05f;

    /// <summary>Out from the inner side, and up. The origin lies close under the top: so whatever lies higher is met, and what lies lower is not.</summary>
    static readonly Vector2[] profile =
    [
        new(0, Bottom), new(0, 0.001f), new(0.012f, 0.008f), new(0.034f, 0.01f), new(0.056f, 0.008f), new(0.068f, -0.002f), new(0.068f, Bottom), new(0.034f, Bottom - 0.01f),
    ];

    /// <summary>A dark rim close under the top: where two bands cross, it parts the upper one from the lower.</summary>
    static readonly Vector2[] rim = [new(-0.026f, -0.011f), new(0.094f, -0.011f)];

    /// <summary>Walls that are met but not seen: they stop all bands further down.</summary>
    static readonly Vector2[] inner = [new(0, -0.3f), new(0, Bottom)], outer = [new(0.068f, Bottom), new(0.068f, -0.3f)];

    readonly record struct Place(Vector2 At, Vector2 Out);

    public override IEnumerable<GeneratedFile> Make()
    {
        Place[] loop = [.. Loop()];
        var text = new StringBuilder();
        Write("positions", Points(loop, 0, 0, 0), "");
        text.Append("parts:\n");
        int first = 0;
        string band = "- [" + string.Join(", ", Strip(loop.Length, profile.Length, true, ref first)) + "]\n";
        // Once more for its shadow.
        text.Append(band).Append(band);
        text.Append("- [").AppendJoin(", ", Strip(loop.Length, rim.Length, false, ref first)).Append("]\n");
        text.Append("- [").AppendJoin(", ", Strip(loop.Length, 2, false, ref first).Concat(Strip(loop.Length, 2, false, ref first))).Append("]\n");
        text.Append("morphs:\n");
        Write("- ", Points(loop, 1, 0, 0), "  ");
        Write("- ", Points(loop, 0, 1, 0), "  ");
        Write("- ", Points(loop, 0, 0, 1), "  ");
        yield return new GeneratedFile(FlexyRingLevels.Folder + "band.mesh", text.ToString());

        void Write(string begin, IEnumerable<Vector3> points, string indent)
        {
            text.Append(begin == "positions" ? "positions:\n" : "-\n");
            foreach (Vector3 p in points) text.Append(indent).Append("- ").Append(Figure.Text(p)).Append('\n');
        }
    }

    /// <summary>Along the inner side, leftwards around the middle as seen from above.</summary>
    static IEnumerable<Place> Loop()
    {
        const float Radius = MinLength / 2, Half = Travel / 2;
        foreach (int end in new[] { 1, -1 })
        {
            for (int i = 0; i <= Bend; i++)
            {
                (float sin, float cos) = MathF.SinCos((i / (float)Bend - 0.5f) * MathF.PI);
                var way = new Vector2(cos * end, sin * end);
                yield return new Place(new Vector2(Half * end + way.x * Radius, way.y * Radius), way);
            }
            for (int i = 1; i < Side; i++) yield return new Place(new Vector2(end * (Half - Travel * i / Side), end * Radius), new Vector2(0, end));
        }
    }

    static IEnumerable<Vector3> Points(Place[] loop, float tail, float head, float wobble)
    {
        foreach (Vector2[] line in new[] { profile, rim, inner, outer })
            foreach (Place place in loop)
                foreach (Vector2 p in line)
                {
                    float share = Math.Clamp(place.At.x / Travel + 0.5f, 0, 1), far = p.x * (1 + Relaxed * (tail + head));
                    Vector2 at = place.At + place.Out * far;
                    yield return new Vector3(at.x + Travel * (tail * (1 - share) - head * share), p.y, at.y + wobble * Wobble * MathF.Sin(share * MathF.PI));
                }
    }

    static List<int> Strip(int around, int across, bool closed, ref int first)
    {
        var triangles = new List<int>();
        for (int i = 0; i < around; i++)
            for (int k = 0; k < (closed ? across : across - 1); k++)
            {
                int next = (i + 1) % around, up = (k + 1) % across;
                int a = first + i * across + k, b = first + i * across + up, c = first + next * across + k, d = first + next * across + up;
                triangles.AddRange([a, c, b, b, c, d]);
            }
        first += around * across;
        return triangles;
    }
}
