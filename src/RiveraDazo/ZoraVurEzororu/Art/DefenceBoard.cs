using System.Text;
using ZoraVurEzororu;

namespace Art;

/// <summary>The templates of the board: three maps that differ in their ground alone, and the barracks of every profession.</summary>
sealed class DefenceBoard : Generator
{
    internal const string Folder = "riveradazo/zoravurezororu/";
    const string Sprites = Folder + "board/sprites.png$";

    /// <summary>As many pictures as a squad can have soldiers.</summary>
    internal const int Levels = 5;

    /// <summary>Of the rows and columns of areas, in metres.</summary>
    static readonly double[] rows = [4.4, 2.85, 1.3, -0.25, -1.8], columns = [-3.72, -2.78, -1.84, -0.9];

    /// <summary>Squads stand a little below the middle of their row, and set out before the wall.</summary>
    const double Feet = -0.3, Gate = 0.5;

    /// <summary>Of each column's gate: so much higher, or squads of one row would hide each other. Where they stand they still reach all of their row.</summary>
    static readonly double[] beside = [0.06, -0.18, 0.18, -0.06];

    /// <summary>Each gate lies so much further ahead than the one behind it.</summary>
    const double Ahead = 0.16;
    const int SpawnColumns = 4;

    public override IEnumerable<GeneratedFile> Make()
    {
        for (int map = 1; map <= 3; map++)
        {
            yield return File($"board/map{map}.prefab", Map(map));
            yield return List("ab_map" + map, [$"{Folder}board/map{map}.prefab"]);
        }
        yield return File("board/waves.prefab", SpawnPoints());
        Profession[] all = Enum.GetValues<Profession>();
        foreach (Profession profession in all) yield return File($"board/barracks/{profession}.prefab", Barracks(profession));
        foreach ((int i, Profession[] some) in all.Chunk(6).Index()) yield return List("ab_barracks" + (i + 1), some.Select(profession => $"{Folder}board/barracks/{profession}.prefab"));
    }

    internal static GeneratedFile File(string name, string text) => new(Folder + name, text);

    /// <summary>A bundle as the game asks for it.</summary>
    internal static GeneratedFile List(string name, IEnumerable<string> templates) =>
        File("prefab/ab/" + name + ".prefab", $"name: {name}\ncomponents: [{{type: ZoraVurEzororu.PrefabsToolMono, prefabs: [{string.Join(", ", templates)}]}}]\n");

    static string At(double x, double y) => FormattableString.Invariant($"[{x:0.###}, {y:0.###}, 0]");

    /// <summary>Whoever stands lower stands nearer.</summary>
    static string GateOf(int column) => FormattableString.Invariant($"[{Gate - columns[column] + Ahead * column:0.###}, {Feet + beside[column]:0.###}, {beside[column]:0.###}]");

    /// <summary>Lines that belong to an object further in.</summary>
    static string Below(StringBuilder lines) => lines.Replace("\n", "\n    ").ToString();

    static string Map(int map)
    {
        var areas = new StringBuilder();
        for (int row = 0; row < rows.Length; row++)
            for (int column = 0; column < columns.Length; column++)
                areas.Append($$"""

                          - id: area{{row}}{{column}}
                            name: area
                            at: {{At(columns[column], rows[row])}}
                            components: [{type: ZoraVurEzororu.BoxArea, boxAreaType: Barracks, creatCharacterPos: $gate{{row}}{{column}}}]
                            children:
                              - {name: touch, layer: L14, components: [{type: BoxCollider2D, isTrigger: true, size: [0.94, 1.55]}]}
                              - {name: slab, at: [0, -0.42, 0], components: [{type: SpriteRenderer, sprite: "{{Sprites}}slab", drawing: Sliced, size: [0.9, 0.62], sortingOrder: -8}]}
                              - {id: gate{{row}}{{column}}, name: gate, at: {{GateOf(column)}}}
                    """);
        var table = new StringBuilder();
        for (int i = 0; i < 4; i++)
            table.Append($$"""

                          - name: table
                            at: {{At(-2.7 + i * 1.8, -3.75)}}
                            components: [{type: ZoraVurEzororu.BoxArea, boxAreaType: Table}]
                            children:
                              - {name: touch, layer: L14, components: [{type: BoxCollider2D, isTrigger: true, size: [1.7, 1.5]}]}
                              - {name: slab, components: [{type: SpriteRenderer, sprite: "{{Sprites}}table", drawing: Sliced, size: [1.5, 1.3], sortingOrder: -8}]}
                    """);

        // A piece for each row: the one that is hit shakes, and shots fly at it.
        var wall = new StringBuilder();
        foreach ((int row, double y) in rows.Index())
            wall.Append($$"""

                          - name: wall
                            layer: L13
                            at: {{At(-0.06, y)}}
                            components: [{type: ZoraVurEzororu.Wall, walls: $walls{{row}}.SpriteRenderer}, {type: BoxCollider2D, size: [0.5, 1.55]}]
                            children: [{id: walls{{row}}, name: walls, components: [{type: SpriteRenderer, sprite: "{{Sprites}}wall", drawing: Sliced, size: [0.78, 1.56], sortingOrder: -3}]}]
                    """);

        string Lock(string id, int row) => $$"""

                  - id: {{id}}
                    name: {{id}}
                    at: {{At(-2.31, rows[row])}}
                    components: [{type: ZoraVurEzororu.Lock, LockTransform: $shut{{row}}, UnlockText: $open{{row}}/text.Label, lockIcon: $icon{{row}}, lockBoxArea: [{{string.Join(", ", columns.Select((_, column) => $"$area{row}{column}.ZoraVurEzororu.BoxArea"))}}]}]
                    children:
                      - {id: shut{{row}}, name: shut, at: [2.31, 0, 0], components: [{type: SpriteRenderer, sprite: "{{Sprites}}hedge{{map}}", drawing: Sliced, size: [8.5, 1.65], sortingOrder: -2}]}
                      - {id: icon{{row}}, name: icon, components: [{type: SpriteRenderer, sprite: "{{Sprites}}lock", drawing: Sliced, size: [0.95, 0.95], sortingOrder: -1}]}
                      - {id: open{{row}}, from: {{Folder}}board/text.prefab}
            """;

        return $$"""
            name: Map{{map}}
            components: [{type: ZoraVurEzororu.Map, tableBoxAreaParent: $table, barracksBoxAreaParent: $board, upLock: $up.ZoraVurEzororu.Lock, downLock: $down.ZoraVurEzororu.Lock, arrow: $arrow, arrow2: $arrow2}, {type: ZoraVurEzororu.LevelController}]
            children:
                  - {name: land, at: [0, 0, 5], components: [{type: SpriteRenderer, sprite: "{{Folder}}board/land{{map}}.png$land{{map}}", drawing: Sliced, size: [8.45, 15.02], sortingOrder: -20}]}
                  - id: board
                    name: board
                    children:{{Below(areas)}}
                  - id: table
                    name: table
                    children:{{Below(table)}}{{Lock("up", 0)}}{{Lock("down", 4)}}
                  - name: wall
                    components: [{type: ZoraVurEzororu.Ruin, dust: {{Folder}}board/dust.prefab}]
                    children:{{Below(wall)}}
                  - {id: arrow, name: arrow, active: false, at: {{At(2.1, rows[3] - 0.5)}}, components: [{type: SpriteRenderer, sprite: "{{Sprites}}arrow", drawing: Sliced, size: [3, 0.55], sortingOrder: 20}]}
                  - {id: arrow2, name: arrow2, active: false, at: {{At(2.4, rows[3])}}, components: [{type: SpriteRenderer, sprite: "{{Sprites}}arrow", flipX: true, color: "#ff5a4f", drawing: Sliced, size: [3, 0.9], sortingOrder: 20}]}

            """;
    }

    /// <summary>The points from which the enemy comes lie on the rows, column by column.</summary>
    static string SpawnPoints()
    {
        IEnumerable<int> points = Enumerable.Range(0, SpawnColumns * rows.Length);
        string All(string format) => string.Join(", ", rows.Select((_, row) => string.Format(format, row)));
        var signs = new StringBuilder();
        foreach ((int row, double y) in rows.Index())
            signs.Append($$"""

                  - id: sign{{row}}
                    name: sign
                    active: false
                    at: {{At(3.54, y + Feet)}}
                    children:
                      - {name: ground, components: [{type: SpriteRenderer, sprite: art/kit.png$pill, color: "#c8303a", drawing: Sliced, size: [1.26, 0.58], sortingOrder: 1}]}
                      - {id: head{{row}}, name: head, at: [-0.34, 0.04, 0], components: [{type: SpriteRenderer, drawing: Sliced, size: [0.8, 0.8], sortingOrder: 2}]}
                      - {id: number{{row}}, from: {{Folder}}board/text.prefab, at: [0.33, 0, -0.05], set: {$root.Canvas: {sortingOrder: 2} } }
                """);
        return $$"""
            name: EnemyManager
            components: [{type: ZoraVurEzororu.EnemyManager, Barrackses: [{{string.Join(", ", points.Select(i => $"$point{i}.ZoraVurEzororu.CreatBarracks"))}}]}, {type: ZoraVurEzororu.Scouts, signs: [{{All("$sign{0}")}}], heads: [{{All("$head{0}.SpriteRenderer")}}], numbers: [{{All("$number{0}/text.Label")}}], headPictures: [{{string.Join(", ", Enum.GetNames<Profession>().Select(name => $"\"{Folder}units/sprites.png$head{name}Red\""))}}]}]
            children:{{signs}}
            {{string.Join("\n", points.Select(i => $"  - {{id: point{i}, name: point, at: {At(0, rows[i % rows.Length] + Feet)}, components: [{{type: ZoraVurEzororu.CanDragGameObject_Barracks}}, {{type: ZoraVurEzororu.CreatBarracks, creatCharacterPos: $point{i}}}]}}"))}}

            """;
    }

    static string Barracks(Profession profession) => $$"""
        name: Barracks_{{profession}}
        components: [{type: ZoraVurEzororu.Barracks, profession: {{profession}}, Icon: $icon.SpriteRenderer, levelText: $level/text.Label, barracksIcon: [{{string.Join(", ", Enumerable.Range(1, Levels).Select(level => $"\"{Sprites}{DefenceBoardSprites.Picture(profession)}{level}\""))}}]}]
        children:
          - name: breath
            at: [0, -0.66, 0]
            components: [{type: ZoraVurEzororu.RespiratoryEffect, bigScale: 1.06, isY: true, speed: 2}]
            children: [{id: icon, name: icon, at: [0, 0.62, 0], components: [{type: SpriteRenderer, drawing: Sliced, size: [2.85, 3.8], sortingOrder: -6}]}]
          - {id: level, from: {{Folder}}board/text.prefab, at: [0.3, -0.52, -0.05], set: {$root.Canvas: {sortingOrder: -6} } }

        """;
}
