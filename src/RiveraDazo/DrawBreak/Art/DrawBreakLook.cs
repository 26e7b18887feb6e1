/*
 * Holds the colours and plants of each stretch of races, and scatters scenery around a road. Of
 * picks the look by the race's number, and DrawBreakLevel adds what Around yields to its scene.
 * Around refers to materials by file name, so its names must agree with those that Materials lists
 * for DrawBreakLevels to write.
 */
namespace Art;

/// <summary>How the country of some races looks.</summary>
sealed record DrawBreakLook(string Grass, string Road, string Earth, string Kerb, string Meadow, string[] Hills, string[] Plants)
{
    const int LevelsOfOne = 10;
    /// <summary>
    /// The road's body reaches 4 below its surface, so a road at height 0 sinks 0.4 into the meadow
    /// and shows no gap.
    /// </summary>
    const double Ground = -3.6;

    static readonly DrawBreakLook[] all =
    [
        new("#8fdc5a", "#ffe3a3", "#d98b52", "red", "#a6e36c", ["#7fd08a", "#62bf8f", "#9adf78"], ["art/tree.prefab", "art/tree.prefab", "art/bush.prefab"]),
        new("#ffb45e", "#fff0c4", "#c95f47", "purple", "#ffc978", ["#f08a5d", "#e36f68", "#ffab6b"], ["riveradazo/drawbreak/cactus.prefab", "riveradazo/drawbreak/cactus.prefab", "riveradazo/drawbreak/rock.prefab"]),
    ];

    /// <summary>
    /// Levels 1 to 10 get the first look, 11 to 20 the second; a level beyond needs another entry,
    /// or the index is out of range.
    /// </summary>
    public static DrawBreakLook Of(int level) => all[(level - 1) / LevelsOfOne];

    static string T(params double[] values) => "[" + string.Join(", ", values.Select(DrawBreakLevel.T)) + "]";

    /// <summary>
    /// The last argument is a material's path, not a colour.
    /// </summary>
    static string Shown(string name, string shape, double[] at, double[] size, string color) =>
        $"{{name: {name}, at: {T(at)}, scale: {T(size)}, components: [{{type: MeshRenderer, mesh: art/shapes/{shape}.mesh, materials: [{color}]}}]}}";

    /// <summary>Plants beside the road, hills and clouds behind.</summary>
    public IEnumerable<string> Around(double from, double to, int seed)
    {
        // Seeded with the level, so a race keeps its scenery each time it is generated. One more
        // draw anywhere changes all that is drawn after it.
        var random = new Random(seed);
        double Some(double least, double most) => least + random.NextDouble() * (most - least);
        string colors = "riveradazo/drawbreak/look" + (Array.IndexOf(all, this) + 1);
        yield return Shown("meadow", "cube", [-40, Ground - 0.5, (from + to) / 2], [160, 1, to - from + 240], colors + "meadow.mat");
        // Plants stay left of -6.5, beyond the road's far edge at -4.1.
        for (double z = from - 4; z < to + 60; z += Some(3, 5.5))
        {
            double size = Some(1.3, 2.3);
            yield return $"{{from: {Plants[random.Next(Plants.Length)]}, at: {T(Some(-15, -6.5), Ground, z)}, turn: [0, {random.Next(360)}, 0], scale: {T(size, size, size)}}}";
        }
        for (double z = from; z < to + 110; z += Some(13, 20))
        {
            double size = Some(15, 30);
            // The upper bound of Next is excluded, so the + 1 lets the last hill colour appear;
            // the names count from 1.
            yield return Shown("hill", "sphere", [Some(-52, -30), Ground - 1, z], [size, Some(9, 22), size], colors + "hill" + random.Next(1, Hills.Length + 1) + ".mat");
        }
        for (double z = from + 20; z < to + 120; z += Some(24, 36))
            yield return $"{{from: riveradazo/drawbreak/cloud.prefab, at: {T(Some(-60, -34), Some(17, 27), z)}, scale: {T(Some(2, 3.4), 2.2, 2.2)}}}";
    }

    /// <summary>The materials of all that lies around.</summary>
    public static IEnumerable<(string name, string color)> Materials =>
        all.SelectMany((look, i) => look.Hills.Select((color, n) => ("look" + (i + 1) + "hill" + (n + 1), color)).Append(("look" + (i + 1) + "meadow", look.Meadow)));
}
