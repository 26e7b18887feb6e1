using System.Globalization;
using System.Text;

namespace Art;

/// <summary>
/// The arenas and levels of the dice push, from "levels.map" in its folder. First the grounds: the player's half of each from the
/// board down to his end, two metres a sign; the rival's half is the same turned round. A dot is floor and o a hole, u one that
/// only the player has, | a pillar,
/// = a log that glides and + one that turns; areas grow where an a stands. Then a table with a row for each level: ground, men
/// at the start, seconds between throws, the rivals' look, how many areas of each kind may grow, and the signs that stand there
/// from the start: "×3@-8,-10" lies 8 m to the left and 10 m before the board.
/// </summary>
sealed class DiceManLevels : Generator
{
    const string Folder = "riveradazo/diceman/", Given = Folder + "prefab/m_ab/";
    const int Wide = 13, Deep = 12, Sizes = 2, Middle = 14;
    const float Top = 4, SignWide = 6;

    /// <summary>What the ground stands in, with two colours of tiles, the rim, and what falls from the trees.</summary>
    static readonly (string name, string liquid, string drops, string[] tiles, string scenery)[] themes =
    [
        ("water", "water", "white, \"#c4f1ff\"", ["tile1", "tile2", "rim1"], "shore"),
        ("gray", "swamp", "\"#e6c8ff\", \"#b98af0\"", ["tile3", "tile4", "rim2"], "ruins"),
        ("red", "lava", "\"#ffe27a\", \"#ff9a3c\"", ["tile5", "tile6", "rim3"], "craters"),
    ];

    /// <summary>From this level on the signs change sides, where both sides of the ground are alike.</summary>
    const int FirstSwap = 20;
    static string Text(FormattableString text) => FormattableString.Invariant(text);

    public override IEnumerable<GeneratedFile> Make()
    {
        string[][] blocks = [.. LevelMaps(Folder)];
        string[][] grounds = blocks[..^1];
        foreach (string[] ground in grounds)
        {
            char[,] cells = Cells(ground[1..]);
            yield return new(Folder + "grounds/" + ground[0].ToLowerInvariant() + ".mesh", Mesh(cells));
            yield return new(Folder + "grounds/" + ground[0].ToLowerInvariant() + ".prefab", Ground(ground[0], cells));
        }
        foreach ((string name, string liquid, string drops, string[] tiles, string scenery) in themes)
            yield return new(Given + "environmentobj/" + name + "typeobj.prefab", Environment(name, liquid, drops, tiles, scenery, [.. grounds.Select(g => g[0])]));
        yield return new(Given + "playerandai/ab_playerandai.prefab", Stations());
        yield return new(Given + "charcter/ab_character.prefab", "name: Men\ncomponents:\n  - type: DiceMan.SwitchCharacter\n    characterControllersList: ["
            + string.Join(", ", DiceManMen.names.Select(look => Folder + "men/" + look + ".prefab")) + "]\n");
        yield return new(Folder + "places.prefab", Places());

        string[][] rows = [.. blocks[^1][1..].Select(row => row.Split(' ', StringSplitOptions.RemoveEmptyEntries))];
        for (int i = 0; i < rows.Length; i++) yield return new(Folder + "levels/level" + (i + 1) + ".prefab", Level(rows[i], Cells(grounds.First(g => g[0] == rows[i][0])[1..]), i + 1));
        for (int list = 0; list < rows.Length / 4; list++)
            yield return new(Given + "levellist/levellist" + (list + 1) + ".prefab", "name: Levels\ncomponents:\n  - type: DiceMan.LevelList\n    levelList: ["
                + string.Join(", ", Enumerable.Range(list * 4 + 1, 4).Select(level => Folder + "levels/level" + level + ".prefab")) + "]\n");
    }

    /// <summary>Both halves, by column and by row from the player's end on.</summary>
    static char[,] Cells(string[] half)
    {
        var cells = new char[Wide, Deep * 2];
        for (int x = 0; x < Wide; x++)
            for (int z = 0; z < Deep; z++)
            {
                char sign = half[Deep - 1 - z][x];
                cells[x, z] = sign == 'u' ? 'o' : sign;
                cells[Wide - 1 - x, Deep * 2 - 1 - z] = sign == 'u' ? '.' : sign;
            }
        return cells;
    }

    static bool IsEven(char[,] cells)
    {
        for (int x = 0; x < Wide; x++)
            for (int z = 0; z < Deep * 2; z++)
                if (cells[x, z] == 'o' != (cells[Wide - 1 - x, z] == 'o')) return false;
        return true;
    }

    static float X(float column) => (column - Wide / 2f) * Sizes;
    static float Z(float row) => Middle + (row - Deep) * Sizes;

    static string Mesh(char[,] cells)
    {
        var text = new StringBuilder();
        for (int x = 0; x < Wide; x++)
            for (int z = 0; z < Deep * 2; z++)
                if (cells[x, z] != 'o') text.Append(Text($"- {{shape: Cube, size: [2, 2.4, 2], at: [{X(x + 0.5f)}, {Top - 1.2f}, {Z(z + 0.5f)}], part: {(x + z) % 2}, color: [\"#8f8aa8\", white]}}\n"));
        foreach (int side in new[] { -1, 1 }) text.Append(Text($"- {{shape: RoundedBox, size: [0.9, 3.4, {Deep * 2 * Sizes + 1}], round: 0.3, at: [{side * (X(Wide) + 0.45f)}, {Top - 0.6f}, {Middle}], part: 2, color: [\"#8f8aa8\", white]}}\n"));
        return text.ToString();
    }

    /// <summary>What is alike as few rectangles: dice would stumble over many seams.</summary>
    static IEnumerable<(int x, int z, int wide, int deep)> Boxes(char[,] cells, bool holes)
    {
        bool Fits(int x, int z) => cells[x, z] == 'o' == holes;
        var done = new bool[Wide, Deep * 2];
        for (int z = 0; z < Deep * 2; z++)
            for (int x = 0; x < Wide; x++)
            {
                if (done[x, z] || !Fits(x, z)) continue;
                int wide = 1, deep = 1;
                while (x + wide < Wide && !done[x + wide, z] && Fits(x + wide, z)) wide++;
                while (z + deep < Deep * 2 && Enumerable.Range(x, wide).All(i => !done[i, z + deep] && Fits(i, z + deep))) deep++;
                for (int i = x; i < x + wide; i++)
                    for (int j = z; j < z + deep; j++) done[i, j] = true;
                yield return (x, z, wide, deep);
            }
    }

    static string Ground(string name, char[,] cells)
    {
        var text = new StringBuilder($"name: {name}\ncomponents: [{{type: MeshRenderer, mesh: {Folder}grounds/{name.ToLowerInvariant()}.mesh, materials: [art/white.mat, art/white.mat, art/white.mat]}}]\nchildren:\n  - name: floor\n    tag: tag2\n    components:\n");
        foreach ((int x, int z, int wide, int deep) in Boxes(cells, holes: false))
            text.Append(Text($"      - {{type: BoxCollider, size: [{wide * Sizes}, 3, {deep * Sizes}], center: [{X(x + wide / 2f)}, {Top - 1.5f}, {Z(z + deep / 2f)}], friction: 0.9, bounce: 0.1}}\n"));
        // Higher than the rim looks: a die that lands beside it shall stay.
        foreach (int side in new[] { -1, 1 }) text.Append(Text($"      - {{type: BoxCollider, size: [0.9, 5, {Deep * 2 * Sizes}], center: [{side * (X(Wide) + 0.45f)}, {Top}, {Middle}], bounce: 0.3}}\n"));
        foreach ((int x, int z, int wide, int deep) in Boxes(cells, holes: true))
            text.Append(Text($"  - {{name: hole, at: [{X(x + wide / 2f)}, {Top + 1}, {Z(z + deep / 2f)}], components: [{{type: BoxCollider, isTrigger: true, size: [{wide * Sizes - 0.8f}, 1, {deep * Sizes - 0.8f}]}}, {{type: DiceMan.AirWall}}]}}\n"));
        for (int x = 0; x < Wide; x++)
            for (int z = 0; z < Deep * 2; z++)
            {
                string at = Text($"[{X(x + 0.5f)}, {Top}, {Z(z + 0.5f)}]");
                if (cells[x, z] == '|') text.Append($"  - {{from: {Folder}pillar.prefab, at: {at}}}\n");
                if (cells[x, z] == '+') text.Append($"  - {{from: {Folder}turninglog.prefab, at: {at}}}\n");
                if (cells[x, z] == '=') text.Append($"  - {{from: {Folder}glidinglog.prefab, at: [{(z < Deep ? -8 : 8)}, {Top}, {Text($"{Z(z + 0.5f)}")}], set: {{$root.DiceMan.BarrierWallHorizontal: {{isLeftSide: {(z < Deep ? "true" : "false")}}}}}}}\n");
            }
        return text.ToString();
    }

    static string Environment(string name, string liquid, string drops, string[] tiles, string scenery, string[] grounds)
    {
        string materials = string.Join(", ", tiles.Select(tile => Folder + "colors/" + tile + ".mat"));
        return $$"""
            name: {{name}}
            components:
              - type: DiceMan.SwitchGroundType
                groundObjList: [{{string.Join(", ", grounds.Select(g => "$" + g))}}]
            children:
              - {name: sun, turn: [52, -28, 0], components: [{type: Light, intensity: 1}]}
              - name: {{liquid}}
                components:
                  - {type: BoxCollider, isTrigger: true, size: [600, 30, 600], center: [0, -16, 14]}
                  - {type: DiceMan.Water, drops: $drops.ParticleSystem}
                children:
                  - {id: drops, from: {{Folder}}drops.prefab, set: {$root.ParticleSystem: {colors: [{{drops}}]} } }
                  - {name: surface, at: [0, -0.5, 60], scale: [60, 1, 60], components: [{type: MeshRenderer, mesh: art/shapes/plane.mesh, materials: [{{Folder}}colors/{{liquid}}.mat]}]}
              - {from: {{Folder}}{{scenery}}.prefab}

            """ + string.Concat(grounds.Select(g => $"  - {{id: {g}, from: {Folder}grounds/{g.ToLowerInvariant()}.prefab, active: false, set: {{$root.MeshRenderer: {{materials: [{materials}]}}}}}}\n"));
    }

    /// <summary>Both stations, and who stands beside them: one for each look on each theme.</summary>
    static string Stations()
    {
        string[] captains = [.. DiceManMen.names.Where(look => look != "red")];
        string[] stands = ["rim1", "rim2", "rim3"], themeNames = ["Base", "Gray", "Red"];
        StringBuilder lists = new(), children = new();
        for (int theme = 0; theme < themeNames.Length; theme++)
            foreach (string side in new[] { "Player", "AI" })
            {
                string list = themeNames[theme] + "_" + side;
                lists.Append("    ").Append(list).Append(": [").AppendJoin(", ", captains.Select(look => "$" + list + look)).Append("]\n");
                foreach (string look in captains)
                {
                    // Blue and red share an entry, so the side tells them apart.
                    string body = look == "blue" && side == "AI" ? "red" : look;
                    children.Append($"  - {{id: {list}{look}, from: {Folder}captain{side.ToLowerInvariant()}.prefab, active: false, set: {{$stand.MeshRenderer: {{materials: [{Folder}colors/{stands[theme]}.mat]}}, $captain: {{children: [{{from: {Folder}men/{body}body.prefab}}]}}}}}}\n");
                }
            }
        return "name: Stations\ncomponents:\n  - type: DiceMan.SwitchPlayerAndAI\n" + lists + "children:\n  - {from: " + Folder + "playerstation.prefab, at: [0, 0, -18]}\n  - {from: " + Folder + "rivalstation.prefab, at: [0, 0, 43]}\n" + children;
    }

    /// <summary>Where men stand at the board: rows of sixteen, the front row first.</summary>
    static string Places()
    {
        const int Rows = 6, Row = 16;
        var text = new StringBuilder("name: Places\nchildren:\n");
        foreach ((string side, int way) in new[] { ("player", -1), ("rival", 1) })
        {
            text.Append("  - name: ").Append(side).Append("\n    children:\n");
            for (int i = 0; i < Rows * Row; i++) text.Append(Text($"      - {{at: [{(i % Row - 7.5f) * 1.5f}, 0, {way * (1.9f + i / Row * 1.5f)}]}}\n"));
        }
        return text.ToString();
    }

    static string Level(string[] row, char[,] cells, int level)
    {
        bool swaps = level >= FirstSwap && IsEven(cells);
        StringBuilder signs = new(), spots = new();
        var stands = new List<(float x, float z)>();
        foreach (string sign in row[8..])
        {
            string type = sign[0] switch { '+' => "Jia", '-' => "Jian", '×' => "Cheng", '÷' => "Chu", _ => throw new FormatException(sign + " is no sign; write it like ×3@-8,-10") };
            float[] at = [.. sign[3..].Split(',').Select(number => float.Parse(number, CultureInfo.InvariantCulture))];
            stands.Add((at[0], Middle + at[1]));
            if (swaps) stands.Add((-at[0], Middle + at[1]));
            signs.Append(Text($"      - {{from: {Folder}countarea.prefab, at: [{at[0]}, {Top + 0.12f}, {Middle + at[1]}], scale: [2, 2, 2], set: {{$root.DiceMan.CountArea: {{countAreaType: {type}, count: {sign[1]}}}}}}}\n"));
        }
        for (int x = 0; x < Wide; x++)
            for (int z = 0; z < Deep * 2; z++)
            {
                (float x, float z) spot = (X(x + 0.5f), Z(z + 0.5f));
                if (cells[x, z] == 'a' && !stands.Any(sign => MathF.Abs(sign.x - spot.x) < SignWide && MathF.Abs(sign.z - spot.z) < SignWide)) spots.Append(Text($"      - {{at: [{spot.x}, {Top + 0.12f}, {spot.z}]}}\n"));
            }
        // One more than the most comes out, so the table counts from one.
        int Most(string count) => int.Parse(count, CultureInfo.InvariantCulture) - 1;
        return $$"""
            from: {{Folder}}level.prefab
            set:
              $root.DiceMan.DiceManManager: {groundType: {{row[0]}}, AB_PlayerCharacterType: Blue, AB_AICharacterType: {{row[5]}}, playerShootDiceCD: {{row[3]}}, enemyShootDiceCD: {{row[4]}}}
              $men.DiceMan.CharacterManager: {startPlayerCharacterCount: {{row[1]}}, startAICharacterCount: {{row[2]}}}
              $areas.DiceMan.PropAreaManager: {maxBigAreaCount: {{Most(row[6])}}, maxCountAreaCount: {{Most(row[7])}}}
              $signs.DiceMan.SignSwap: {enabled: {{(swaps ? "true" : "false")}}}
              $way: {active: {{(level == 1 ? "true" : "false")}}}
              $spots:
                children:

            """ + spots + (signs.Length == 0 ? "" : "  $signs:\n    children:\n" + signs);
    }
}
