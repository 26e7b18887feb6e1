using System.Text;

namespace Packer.Kit;

/// <summary>The rings of the brawler, from "levels.map".</summary>
sealed class DrawPunchLevels : Generator
{
    const string Folder = "riveradazo/drawpunch/";

    public override IEnumerable<GeneratedFile> Make()
    {
        DrawPunchRing[] rings = [.. LevelMaps(Folder).Select((rows, i) => new DrawPunchRing(i + 1, rows))];
        foreach (DrawPunchRing ring in rings)
        {
            yield return File("rings/ring" + ring.number + ".mesh", ring.Mesh());
            yield return File("rings/level" + ring.number + ".prefab", ring.Template());
        }
        yield return File("levels.prefab", "name: Level\nchildren:\n" + string.Concat(rings.Select(r => $"  - {{from: {Folder}rings/level{r.number}.prefab}}\n")));
    }

    static GeneratedFile File(string name, string text) => new(Folder + name, Encoding.UTF8.GetBytes(text));
}
