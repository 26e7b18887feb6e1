using System.Globalization;
using System.Text;
using SkiaSharp;

namespace Art;

/// <summary>
/// A level of the shadow game: pieces that together throw the shadow of one animal or thing, far apart along the light. Thin rods
/// hold them together, which run along the light too, so that nobody sees them on the wall.
/// </summary>
sealed class ShadowThing
{
    const float Rod = 0.5f;

    public string name { get; }

    /// <summary>How it is turned at the start.</summary>
    public string turn { get; }

    public ShadowPart[] parts { get; }

    /// <summary>Places and sizes of the eyes that the shadow opens in the end.</summary>
    public List<(float x, float y, float size)> eyes { get; } = new();

    readonly float depth;

    /// <summary>Of the thing on the table: what is long must leave room for the buttons.</summary>
    public float size => depth > 0 ? 0.53f : 0.6f;

    /// <param name="rows">Name, degrees, "|" and how far the pieces lie apart; then the pieces.</param>
    public ShadowThing(string[] rows)
    {
        string[] head = rows[0].Split('|'), words = head[0].TrimEnd().Split(' ');
        name = string.Join(' ', words[..^3]);
        turn = string.Join(", ", words[^3..]);
        depth = Number(head[1]);
        foreach (string row in rows.Where(r => r.StartsWith("eye")))
        {
            float[] v = [.. row.Split(' ').Skip(1).Select(Number)];
            eyes.Add((v[0], v[1], v[2]));
            // The second one lies so far beside the first.
            if (v.Length > 3) eyes.Add((v[0] + v[3], v[1], v[2]));
        }
        parts = [.. rows.Skip(1).Where(r => !r.StartsWith("eye")).Select(ShadowPart.Parse)];
    }

    static float Number(string word) => float.Parse(word, CultureInfo.InvariantCulture);

    public void Draw(SKCanvas canvas, SKPaint paint)
    {
        foreach (ShadowPart part in parts)
        {
            using SKPath outline = part.Outline();
            canvas.DrawPath(outline, paint);
        }
    }

    public string Mesh()
    {
        // Even steps of the golden section: neighbours lie far from each other.
        float Z(int i) => ((i * 0.618f + 0.3f) % 1 * 2 - 1) * depth;
        var text = new StringBuilder();
        (int piece, SKPoint at)?[] meetings = [.. parts.Select((_, i) => i == 0 ? (0, default) : Meeting(i))];
        int[] loose = [.. Enumerable.Range(0, parts.Length).Where(i => meetings[i] is null)];
        if (loose.Length > 0) throw new FormatException($"{name}: these pieces touch none before them: {string.Join(", ", loose.Select(i => i + 1))}");
        for (int i = 0; i < parts.Length; i++)
        {
            text.Append(parts[i].Bodies(Z(i), i));
            (int to, SKPoint at) = meetings[i].Value;
            if (i > 0 && depth > 0) text.Append(FormattableString.Invariant($"- {{path: [[{at.X / 10}, {at.Y / 10}, {Z(i) / 10}, {Rod / 10}], [{at.X / 10}, {at.Y / 10}, {Z(to) / 10}, {Rod / 10}]], count: 6, color: \"#e8b04c\"}}\n"));
        }
        if (depth == 0) foreach ((float x, float y, float size) in eyes) LookOut(text, x, y, size);
        return text.ToString();
    }

    /// <summary>A toy has eyes of its own, on both sides.</summary>
    void LookOut(StringBuilder text, float x, float y, float size)
    {
        float front = parts.Where(p => p.sign == 'o').Max(p => p.Front(x, y));
        foreach (int side in new[] { -1, 1 })
        {
            text.Append(FormattableString.Invariant($"- {{shape: Sphere, size: [{size / 10}, {size / 10}, 0.1], at: [{x / 10}, {y / 10}, {side * front / 10}], color: white}}\n"));
            text.Append(FormattableString.Invariant($"- {{shape: Sphere, size: [{size / 16}, {size / 16}, 0.1], at: [{x / 10 + 0.03f}, {y / 10}, {side * (front / 10 + 0.03f)}], color: ink}}\n"));
        }
    }

    /// <summary>Where a piece covers an earlier one, as seen from the lamp: as far inside both as can be.</summary>
    (int piece, SKPoint at)? Meeting(int i)
    {
        using SKPath own = parts[i].Outline();
        for (float inside = 1; inside >= 0.3f; inside -= 0.2f)
            for (int k = 0; k < i; k++)
            {
                using SKPath other = parts[k].Outline();
                bool Covers(SKPath path, float x, float y) => path.Contains(x - inside, y) && path.Contains(x + inside, y) && path.Contains(x, y - inside) && path.Contains(x, y + inside);
                for (float y = own.Bounds.Top; y < own.Bounds.Bottom; y += 0.3f)
                    for (float x = own.Bounds.Left; x < own.Bounds.Right; x += 0.3f)
                        if (Covers(own, x, y) && Covers(other, x, y)) return (k, new SKPoint(x, y));
            }
        return null;
    }
}
