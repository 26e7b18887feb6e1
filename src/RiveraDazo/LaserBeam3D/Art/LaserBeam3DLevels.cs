/*
 * Turns the text map of the levels into template files. Make reads it into LaserLevel objects and
 * yields one file after another: Children wraps the texts of all levels in one template, and
 * Surroundings writes three files for each look. Ledges are made from the names found in the
 * finished texts of the things, so those must be complete first.
 */
using System.Text;

namespace Art;

/// <summary>The three templates that hold a child for each level, the surroundings, and the ledges that levels ask for.</summary>
public sealed class LaserBeam3DLevels : Generator
{
    const string Folder = "riveradazo/laserbeam3d/", Prefabs = Folder + "prefab/";

    /// <summary>First levels of the second and third surroundings, counted from 0.</summary>
    const int Second = 22, Third = 43;

    static readonly (string wall, string edge, string surface)[] looks =
        [("stone1", "#b79ad8", "#6d5290"), ("stone2", "#8fd8c0", "#2f7a80"), ("stone3", "#ffb0a0", "#a8456a")];

    /// <summary>
    /// A blank line separates levels. Counted from 0, levels 0 to 21 get the first look, 22 to 42
    /// the second and the rest the third.
    /// </summary>
    public static LaserLevel[] Read(string map) =>
        [.. map.ReplaceLineEndings("\n").Split("\n\n", StringSplitOptions.RemoveEmptyEntries).Select((level, i) => new LaserLevel(level.Trim('\n').Split('\n'), looks[i < Second ? 0 : i < Third ? 1 : 2]))];

    public override IEnumerable<GeneratedFile> Make()
    {
        string map = LevelMap(Folder);
        LaserLevel[] levels = Read(map);
        yield return new(Prefabs + "level/character64/levelcharmgr.prefab", Children("Characters", levels.Select(level => level.People)));
        yield return new(Prefabs + "level/melt64/levelmelt.prefab", Children("Stones", levels.Select(level => level.Stones)));
        string[] props = [.. levels.Select(level => level.Props)];
        // The first level shows its cut.
        (_, float x, float top, _, float bottom) = levels[0].cuts[0];
        // The tween gets the difference between bottom and top, not bottom itself. Six spaces put
        // the entry among the children of level1, and the invariant format keeps a decimal point
        // whatever the machine's culture.
        props[0] += FormattableString.Invariant($"      - {{from: {Folder}show.prefab, at: [{x}, {top}, -0.3], set: {{$hand.TweenPlayer: {{to: [0, {bottom - top}, 0]}}}}}}\n");
        yield return new(Prefabs + "level/daoju64/leveldaojumgr.prefab", Children("Things", props));

        // Widths need no list of their own: each ledge name that the things refer to gets its mesh
        // and template once.
        foreach (string wide in System.Text.RegularExpressions.Regex.Matches(string.Concat(props), "/(ledge[0-9]+).prefab").Select(m => m.Groups[1].Value).Distinct())
        {
            // The digits after "ledge" are centimetres: ledge150 is 1.5 metres wide.
            string metres = Figure.Text(int.Parse(wide[5..], System.Globalization.CultureInfo.InvariantCulture) / 100.0);
            // Centre -0.12 and height 0.24 put the top at y 0, and the collider of the template
            // has the same two numbers, so both must change together.
            yield return new(Folder + wide + ".mesh", "- {shape: RoundedBox, at: [0, -0.12, 0.15], size: [" + metres + ", 0.24, 0.6], round: 0.06, color: [\"#a5662e\", \"#eab068\"]}\n");
            yield return new(Folder + wide + ".prefab", "name: Ledge\ncomponents: [{type: MeshRenderer, mesh: " + Folder + wide + ".mesh, materials: [art/white.mat]}, {type: BoxCollider2D, size: [" + metres + ", 0.24], offset: [0, -0.12], friction: 0.4}]\n");
        }
        for (int i = 1; i <= looks.Length; i++) foreach (GeneratedFile file in Surroundings(i)) yield return file;
    }

    /// <summary>
    /// Levels reuse ids such as t3, so in level 2 "id: t3" becomes "id: l2t3". A level without
    /// things still gets its empty child, which keeps positions in step with level numbers.
    /// </summary>
    static string Children(string name, IEnumerable<string> levels)
    {
        var text = new StringBuilder("name: ").Append(name).Append("\ncomponents: [{type: LaserBeam3D.LaserBeam3DLevelManager}]\nchildren:\n");
        foreach ((int i, string things) in levels.Index())
        {
            text.Append("  - name: level").Append(i + 1).Append("\n    active: false\n");
            // Ids are unique in the whole file.
            if (things.Length > 0) text.Append("    children:\n").Append(things.Replace("id: t", "id: l" + (i + 1) + "t"));
        }
        return text.ToString();
    }

    static IEnumerable<GeneratedFile> Surroundings(int number)
    {
        string name = Prefabs + "secne/environment0" + number;
        // With two dollar signs only double braces are filled in, so the single braces of the
        // template stay as they are.
        yield return new(name + ".prefab", $$"""
            name: Far
            components: [{type: SpriteRenderer, sprite: "{{Folder}}far{{number}}.png$far{{number}}", drawing: Sliced, size: [9, 16], sortingOrder: -100}]
            at: [0, 3.55, 7]

            """);
        // The collider is 2 high and set 1 down, so the ground's surface lies at y 0.
        yield return new(name + "_2.prefab", $$"""
            name: Ground
            components: [{type: BoxCollider2D, size: [7.4, 2], offset: [0, -1], friction: 0.7}]
            children:
              - {name: earth, components: [{type: MeshRenderer, mesh: {{Folder}}ground{{number}}.mesh, materials: [art/white.mat]}]}

            """);
        yield return new(name + "_3.prefab", $$"""
            name: Near
            children:
              - {name: sun, turn: [48, -24, 0], components: [{type: Light, intensity: 0.9}]}
              - {name: left, at: [-3, 0, 0.9], components: [{type: SpriteRenderer, sprite: "{{Folder}}sprites.png$plant{{number}}", sortingOrder: -20}]}
              - {name: right, at: [2.9, 0, 0.9], scale: [-0.8, 0.8, 1], components: [{type: SpriteRenderer, sprite: "{{Folder}}sprites.png$plant{{number}}", sortingOrder: -20}]}

            """);
    }
}
