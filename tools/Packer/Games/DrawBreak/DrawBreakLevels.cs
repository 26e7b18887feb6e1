using System.Globalization;
using System.Text;

namespace Packer.Kit;

/// <summary>The races, from "levels.map": a table with their numbers, and a template for each.</summary>
public sealed class DrawBreakLevels : Generator
{
    const string Folder = "riveradazo/drawbreak/";

    public static DrawBreakLevel[] Read(string map) =>
        [.. map.ReplaceLineEndings("\n").Split("\n\n", StringSplitOptions.RemoveEmptyEntries).Select((level, i) => new DrawBreakLevel(level.Trim('\n').Split('\n'), i + 1))];

    public override IEnumerable<GeneratedFile> Make()
    {
        DrawBreakLevel[] levels = Read(LevelMap(Folder));
        // The game wants this kind of line ends, also after the last row.
        yield return File("data/drawbreakleveldatatable.csv", "Level,PlayerSpeed,EnemySpeed,BreakForce,CarCount\r\n" + string.Concat(levels.Select(level => level.Row + "\r\n")));
        foreach (DrawBreakLevel level in levels)
        {
            string name = "prefab/levelcomponents/level_" + (level.Number - 1);
            yield return File(name + ".mesh", level.Ground);
            yield return File(name + ".prefab", level.Template(Folder + name + ".mesh"));
        }
    }

    static GeneratedFile File(string name, string text) => new(Folder + name, Encoding.UTF8.GetBytes(text));
}
