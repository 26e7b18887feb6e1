/*
 * Generates the files that the races need from one text map. Read cuts the map into races at blank
 * lines and lets DrawBreakLevel work each out; Make then yields the table, the materials of the
 * looks, two shared meshes, and a mesh with a prefab for each race. The prefab names its mesh by
 * path, so both are built from the same name.
 */
using System.Globalization;
using System.Text;

namespace Art;

/// <summary>The races, from "levels.map": a table with their numbers, and a template for each.</summary>
public sealed class DrawBreakLevels : Generator
{
    const string Folder = "riveradazo/drawbreak/";

    /// <summary>
    /// Races are numbered from 1 by their order in the map, so inserting one renumbers those behind
    /// it, and with that their files, scenery and look.
    /// </summary>
    public static DrawBreakLevel[] Read(string map) =>
        [.. map.ReplaceLineEndings("\n").Split("\n\n", StringSplitOptions.RemoveEmptyEntries).Select((level, i) => new DrawBreakLevel(level.Trim('\n').Split('\n'), i + 1))];

    public override IEnumerable<GeneratedFile> Make()
    {
        DrawBreakLevel[] levels = Read(LevelMap(Folder));
        // The game wants this kind of line ends, also after the last row.
        yield return File("data/drawbreakleveldatatable.csv", "Level,PlayerSpeed,EnemySpeed,BreakForce,CarCount\r\n" + string.Concat(levels.Select(level => level.Row + "\r\n")));
        foreach ((string name, string color) in DrawBreakLook.Materials) yield return File(name + ".mat", "shader: Lit\nvalues: {_Color: \"" + color + "\"}\n");
        yield return File("paper.mesh", Paper());
        yield return File("flag.mesh", Flag());
        foreach (DrawBreakLevel level in levels)
        {
            // File names count from 0, while the table's levels count from 1.
            string name = "prefab/levelcomponents/level_" + (level.Number - 1);
            yield return File(name + ".mesh", level.Ground);
            yield return File(name + ".prefab", level.Template(Folder + name + ".mesh"));
        }
    }

    /// <summary>A sheet with squares, behind the cart while one draws.</summary>
    static string Paper()
    {
        var text = new StringBuilder("- {shape: Cube, size: [0.1, 16, 12], color: \"#fff8e4\"}\n");
        // Lines every half metre, from -6 to 6 here and from -8 to 8 below, which are the sheet's
        // edges. Their middle lies in its face, so they stand out by 0.01.
        for (int i = -12; i <= 12; i++) text.Append(CultureInfo.InvariantCulture, $"- {{shape: Cube, at: [0.05, 0, {i * 0.5}], size: [0.02, 16, 0.02], color: \"#bfe3ee\"}}\n");
        for (int i = -16; i <= 16; i++) text.Append(CultureInfo.InvariantCulture, $"- {{shape: Cube, at: [0.05, {i * 0.5}, 0], size: [0.02, 0.02, 12], color: \"#bfe3ee\"}}\n");
        return text.ToString();
    }

    /// <summary>A flag over the far lane, so that nothing hides the winner, and squares on the road.</summary>
    static string Flag()
    {
        const int Squares = 14;
        var text = new StringBuilder("""
            - {shape: RoundedCylinder, at: [-2.95, 2.6, 0], size: [0.34, 5.8, 0.34], color: red}
            - {shape: Sphere, at: [-2.95, 5.7, 0], size: [0.6, 0.6, 0.6], color: yellow}
            - {shape: RoundedCylinder, at: [2.95, 0.4, 0], size: [0.3, 1, 0.3], color: red}
            - {shape: Sphere, at: [2.95, 1, 0], size: [0.46, 0.46, 0.46], color: yellow}

            """);
        void Square(double x, double y, double z, double high, double deep, int i) =>
            text.Append(CultureInfo.InvariantCulture, $"- {{shape: Cube, at: [{x}, {y}, {z}], size: [0.4, {high}, {deep}], color: {(i % 2 == 0 ? "ink" : "white")}}}\n");
        // Three rows of 14 squares, 5.6 metres across. Column plus row decides the colour, so
        // neighbours differ.
        for (int i = 0; i < Squares * 3; i++) Square((i / 3 + 0.5 - Squares / 2.0) * 0.4, 0.06, i % 3 * 0.4 - 0.4, 0.12, 0.4, i / 3 + i % 3);
        // It waves a little.
        for (int i = 0; i < 24; i++) Square(-2.6 + i / 4 * 0.4, 3.9 + i % 4 * 0.4, Math.Sin(i / 4) * 0.12, 0.4, 0.12, i / 4 + i % 4);
        return text.ToString();
    }

    static GeneratedFile File(string name, string text) => new(Folder + name, text);
}
