using System.Globalization;

namespace Art;

/// <summary>The things of the shadow game from "levels.map", and the files in which they come.</summary>
sealed class WexloShadowTrickLevels : Generator
{
    internal const string Folder = "riveradazo/wexloshadowtrick/";

    /// <summary>The first of the seven files brings the room.</summary>
    const int LevelFiles = 6;

    public override IEnumerable<GeneratedFile> Make()
    {
        ShadowThing[] things = [.. LevelMaps(Folder).Select(rows => new ShadowThing(rows))];
        for (int i = 0; i < things.Length; i++)
        {
            yield return Text($"levels/thing{i + 1}.mesh", things[i].Mesh());
            yield return Text($"levels/level{i + 1}.prefab", Level(i + 1, things[i]));
        }
        for (int file = 0; file < LevelFiles; file++)
        {
            IEnumerable<string> own = Enumerable.Range(1, things.Length).Where(n => (n - 1) % LevelFiles == file).Select(n => $"{Folder}levels/level{n}.prefab");
            yield return Text($"prefab/ab/loaddata{file + 2}.prefab", $"name: LoadData{file + 2}\ncomponents: [{{type: WexloShadowTrick.PrefabsToolMono, prefabs: [{string.Join(", ", own)}]}}]\n");
        }
    }

    static GeneratedFile Text(string name, string text) => new(Folder + name, text);

    static string Level(int number, ShadowThing thing)
    {
        string look = $"components: [{{type: MeshRenderer, mesh: {Folder}levels/thing{number}.mesh, materials: [{Folder}thing.mat]}}]";
        string eyes = string.Join(", ", thing.eyes.Select(e => FormattableString.Invariant($"{{name: eye, at: [{e.x / 10}, {e.y / 10}, 0], scale: [{e.size / 10}, {e.size / 10}, 1], from: {Folder}eye.prefab}}")));
        string size = thing.size.ToString(CultureInfo.InvariantCulture);
        return $$"""
            # {{thing.name}}
            name: Level{{number}}
            components: [{type: WexloShadowTrick.PropController, whiteNode: $white, blackNode: $black}]
            children:
              - {id: white, name: white, at: [0, -1.8, -4.5], scale: [{{size}}, {{size}}, {{size}}], turn: [{{thing.turn}}], {{look}}}
              - {id: black, name: black, turn: [{{thing.turn}}], {{look}}}
              - {name: face, components: [{type: WexloShadowTrick.ShadowFace}], children: [{{eyes}}]}

            """;
    }
}
