/*
 * Turns each level map into four files: a record, a prefab of paths, a prefab of the ground and
 * the painted picture. Make parses the lines once into a PimzoZumaLevel and gives that to all
 * four. The files refer to one another by names built from the level's number, so these must agree
 * across the methods.
 */
using System.Globalization;
using System.Text;
using Engine;

namespace Art;

/// <summary>From "levels.map": a record for each level, its ground, and its paths.</summary>
sealed class PimzoZumaLevels : Generator
{
    const string Folder = "riveradazo/pimzozuma/", Levels = Folder + "prefab/res/";

    public override IEnumerable<GeneratedFile> Make()
    {
        foreach ((int i, string[] lines) in LevelMaps(Folder).Index())
        {
            // Also the seed for the level's random waves and for its picture, so moving a level
            // within the map changes both.
            int number = i + 1;
            var level = new PimzoZumaLevel(lines, number);
            yield return Text($"level_{number}.asset", Record(level, number));
            yield return Text($"paths_{number}.prefab", Paths(level));
            yield return Text($"quad_{number}.prefab", Ground(level, number));
            yield return new GeneratedFile($"{Levels}ground_{number}.png", PimzoZumaGround.Paint(level, number));
        }
    }

    static GeneratedFile Text(string name, string text) => new(Levels + name, text);

    /// <summary>
    /// The invariant culture keeps the point in decimals; a comma would split a coordinate in two.
    /// </summary>
    static string At(Vector3 place) => string.Create(CultureInfo.InvariantCulture, $"[{place.x:0.###}, {place.y:0.###}, {place.z:0.###}]");

    static string Record(PimzoZumaLevel level, int number)
    {
        var text = new StringBuilder(string.Create(CultureInfo.InvariantCulture, $"""
            type: vuskPimzoZadiEnter.Attacks
            speed: {level.speed}
            numPaths: {level.paths.Count}
            score: {level.score}
            cannonPosition: {Levels}quad_{number}.prefab$cannon
            quad: {Levels}quad_{number}.prefab
            paths: {Levels}paths_{number}.prefab

            """));
        if (level.items != "") text.Append("itemConfig: {" + level.items + "}\n");
        text.Append("attacks:\n");
        // A wave already holds its keys and values and only lacks the braces.
        foreach (string wave in level.waves) text.Append("  - {" + wave + "}\n");
        return text.ToString();
    }

    static string Paths(PimzoZumaLevel level)
    {
        var text = new StringBuilder("name: Paths\ntag: Paths\ncomponents:\n  - {type: vuskPimzoZadiEnter.Paths}\n");
        // Writes the points as the level gives them, while Ground works with the smoothed line.
        foreach (List<Vector3> path in level.paths) text.Append("  - {type: vuskPimzoZadiEnter.PathNodes, nodes: [" + string.Join(", ", path.Select(At)) + "]}\n");
        return text.ToString();
    }

    static string Ground(PimzoZumaLevel level, int number)
    {
        // A single brace would begin an inserted value here, so literal braces are inserted as
        // strings.
        var text = new StringBuilder($"""
            name: Ground
            tag: Quad
            components: [{"{"}type: SpriteRenderer, sprite: {Levels}ground_{number}.png$ground_{number}, sortingOrder: -100{"}"}]
            children:
              - {"{"}id: cannon, name: cannon, at: {At(level.cannon)}{"}"}

            """);
        for (int i = 0; i < level.paths.Count; i++)
        {
            List<Vector3> line = level.Line(i);
            // The direction over the last two steps, which needs three points. The picture's mouth
            // is at the bottom, so a line running up gets a turn of 0 and one running right gets
            // -90.
            Vector3 way = line[^1] - line[^3];
            // The burrow's mouth looks at what comes.
            text.Append(string.Create(CultureInfo.InvariantCulture,
                $"  - {{from: {Folder}burrow.prefab, at: {At(line[^1] + Vector3.back)}, turn: [0, 0, {MathF.Atan2(way.y, way.x) * 180 / MathF.PI - 90:0.#}]}}\n"));
        }
        return text.ToString();
    }
}
