/*
 * Writes two scenery meshes as lines of text: "one" has clouds and islands on both sides in turn,
 * "two" has them on one side and further out. The loop runs from z 40 down to -521, with a cloud
 * at each of its 34 steps and an island at every third.
 */
using System.Text;
using static System.FormattableString;

namespace Art;

/// <summary>Islands in the sea, and clouds between them and the road.</summary>
sealed class DazidAzuScenery : Generator
{
    const float Sea = -62;

    public override IEnumerable<GeneratedFile> Make()
    {
        yield return File("one", 0);
        yield return File("two", 1);
    }

    /// <param name="side">1: only there, where two lanes are looked at from the other one.</param>
    static GeneratedFile File(string name, int side)
    {
        // The fixed seed repeats the same places each time; another draw in between would shift
        // those that follow.
        var random = new Random(7);
        var text = new StringBuilder();
        for (int i = 0; i < 34; i++)
        {
            // Even i gives -1 and odd i gives 1, so the sides alternate.
            int here = side == 0 ? i % 2 * 2 - 1 : 1;
            float z = 40 - i * 17, x = here * (45 + 75 * random.NextSingle()) + side * 25, high = side == 0 ? -46 + 32 * random.NextSingle() : -52 + 12 * random.NextSingle();
            for (int part = 0; part < 4; part++)
                text.Append(Invariant($"- {{shape: Sphere, size: [{9 + 7 * random.NextSingle()}, {6 + 3 * random.NextSingle()}, 9], at: [{x + (part - 1.5f) * 6}, {high + 2 * random.NextSingle()}, {z}], color: \"#ffffff\", count: 12}}\n"));
            if (i % 3 != 0) continue;
            x = here * (60 + 60 * random.NextSingle()) + side * 30;
            float wide = 34 + 30 * random.NextSingle();
            // This flat disc is 10 wider than the next one, which leaves a rim around the island.
            text.Append(Invariant($"- {{shape: Sphere, size: [{wide + 10}, 6, {wide + 10}], at: [{x}, {Sea}, {z}], color: \"#ffe7ae\"}}\n"));
            text.Append(Invariant($"- {{shape: Sphere, size: [{wide}, {wide * 0.7f}, {wide}], at: [{x}, {Sea}, {z}], color: \"#7fcf6a\"}}\n"));
            text.Append(Invariant($"- {{shape: Sphere, size: [{wide * 0.6f}, {wide * 0.8f}, {wide * 0.6f}], at: [{x + wide * 0.3f}, {Sea}, {z - 6}], color: \"#62b85a\"}}\n"));
        }
        return new GeneratedFile($"riveradazo/dazidazu/scenery/{name}.mesh", text.ToString());
    }
}
