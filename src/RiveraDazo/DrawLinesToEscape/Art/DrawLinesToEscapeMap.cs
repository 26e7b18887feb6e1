/*
 * Reads the lines of one level into animals, things and the winning stroke, which the prefab
 * template and the hint picture then share. The constructor does all the work: it goes through the
 * lines in order, then checks the finished level and throws if an animal hangs over a cloud. The
 * order of lines matters, because an animal looks for its branch only among those already read.
 */
using System.Globalization;
using SkiaSharp;

namespace Art;

/// <summary>One level of "levels.map", in metres.</summary>
sealed class DrawLinesToEscapeMap
{
    /// <summary>The branch across the whole picture.</summary>
    public const float BranchHeight = 5.3f;
    public const float GroundHeight = -4.4f;

    /// <param name="Id">"dog1" is the first dog.</param>
    /// <param name="Hook">Where its rope begins, at the height of <paramref name="Top"/>.</param>
    public sealed record Animal(string Kind, string Id, float X, float Y, float Hook, float Top);
    public sealed record Thing(string Kind, float X, float Y, string More = "", float Width = 0);

    public readonly int Number;
    public readonly List<Animal> Animals = new();
    public readonly List<Thing> Things = new();
    public readonly List<SKPoint> Stroke = new();

    /// <summary>
    /// Adds up the sections between neighbouring points: (0, 0), (3, 4), (3, 6) gives 5 + 2 = 7.
    /// Fewer than two points give 0.
    /// </summary>
    public float Length => Stroke.Zip(Stroke.Skip(1), SKPoint.Distance).Sum();

    public DrawLinesToEscapeMap(int number, string[] lines)
    {
        Number = number;
        foreach (string line in lines)
        {
            string[] words = line.Split(' ', StringSplitOptions.RemoveEmptyEntries);
            if (words[0] == "#") continue;
            float[] values = words.Skip(1).Select(w => float.Parse(w, CultureInfo.InvariantCulture)).ToArray();
            switch (words[0])
            {
                case "dog" or "cat" or "mouse":
                    float hook = values.Length > 2 ? values[2] : values[0];
                    // The lowest branch above the animal that reaches over the hook, or else the
                    // big one. With the hook at 1 and the animal at height 0, a branch at (0, 3)
                    // of width 4 counts, since 1 < 2, and gives 3.
                    float top = Things.Where(t => t.Kind == "branch" && t.Y > values[1] && Math.Abs(t.X - hook) < t.Width / 2).Select(t => t.Y).Append(BranchHeight).Min();
                    // The number counts animals of all kinds, so dog, cat, dog become dog1, cat2,
                    // dog3.
                    Animals.Add(new Animal(words[0], words[0] + (Animals.Count + 1), values[0], values[1], hook, top));
                    break;
                case "branch":
                    Things.Add(new Thing("branch", values[0], values[1], FormattableString.Invariant($", set: {{$root.SpriteRenderer: {{size: [{values[2]}, 0.5]}}}}"), values[2]));
                    break;
                case "thorns":
                    string size = FormattableString.Invariant($"size: [{values[1]}, 0.8]");
                    Things.Add(new Thing("thorns", values[0], GroundHeight, $", set: {{$picture.SpriteRenderer: {{{size}}}, $root.BoxCollider2D: {{{size}}}}}", values[1]));
                    break;
                case "cloud": Things.Add(new Thing("cloud", values[0], values[1])); break;
                case "stroke":
                    // Numbers come in pairs, x before y, and a further stroke line carries the way
                    // on.
                    for (int i = 0; i < values.Length; i += 2) Stroke.Add(new SKPoint(values[i], values[i + 1]));
                    break;
                default: throw new InvalidOperationException($"level {number} of the escape lines: what is '{words[0]}'?");
            }
        }
        // Runs after all lines are read, so a cloud may stand before or after the animal in the
        // map.
        foreach (Thing cloud in Things.Where(t => t.Kind == "cloud"))
            if (Animals.Find(a => a.Y > cloud.Y && Math.Abs(a.X - cloud.X) < 1.4f) is { } above)
                throw new InvalidOperationException($"level {number} of the escape lines: {above.Id} would fall on a cloud and stay there");
    }
}
