using System.Text;
using Engine;

namespace Art;

/// <summary>
/// The roads of all levels. In the map each letter is five metres, each row a segment. What stands on the road is a template
/// of its own; a segment adds the ground, the gaps in it, coins, and what is to be seen beside it.
/// </summary>
sealed class RunRoads : Generator
{
    const string Folder = "riveradazo/runandshoot/road/", Code = "RunAndShootEnter.";

    /// <summary>Metres of a letter, and of half the road's width.</summary>
    const float Cell = 5, Half = 5;

    /// <summary>So long a segment has to be: the next one appears when he enters it, and must not be seen coming.</summary>
    const int Shortest = 32;

    /// <summary>What stands in the middle of its letter.</summary>
    static readonly Dictionary<char, string> things = new()
    {
        ['^'] = "spring", ['A'] = "bigspring", ['>'] = "booster", ['x'] = "crates", ['h'] = "hammer", ['H'] = "quickhammer", ['L'] = "log", ['R'] = "bridge", ['F'] = "finish",
    };

    /// <summary>By their rows in the table of monsters; those with a letter have none.</summary>
    static readonly Dictionary<char, string> monsters = new()
    {
        ['1'] = "walker", ['2'] = "soldier", ['3'] = "elite", ['4'] = "archer", ['5'] = "bombardier", ['6'] = "dicebox", ['K'] = "arena", ['M'] = "lastarena",
        ['G'] = "goose", ['T'] = "thief", ['C'] = "racer", ['V'] = "getaway",
    };

    /// <summary>What helps his gun, or flies ahead of him.</summary>
    static readonly Dictionary<char, string> buffs = new() { ['f'] = "FireHurt", ['t'] = "ThreeBullet", ['s'] = "AddShootSpeed", ['b'] = "FireBall" };

    /// <summary>Coins are so near to each other that each one sounds a note higher.</summary>
    const float CoinStep = 1.25f;

    static string Text(FormattableString text) => FormattableString.Invariant(text);
    static GeneratedFile File(string name, string text) => new(Folder + name, text);

    public override IEnumerable<GeneratedFile> Make()
    {
        var segments = new List<string>();
        var stages = new StringBuilder("type: RunAndShootEnter.StageConfig\n_stageInfos:\n");
        string last = "";
        int level = 0;
        foreach (string[] rows in LevelMaps(Folder))
        {
            level++;
            string[] roads = [.. rows.Where(row => row[0] is not ('#' or '{'))];
            int first = segments.Count;
            foreach ((int i, string row) in roads.Index())
            {
                if (row.Length < Shortest) throw new FormatException($"level {level}: '{row}' is too short; write at least {Shortest} letters");
                string name = "level" + level + "-" + (i + 1);
                segments.Add("segments/" + name + ".prefab");
                yield return File("segments/" + name + ".mesh", Ground(row, level));
                yield return File("segments/" + name + ".prefab", Segment(name, row, level * 100 + i, isFirst: i == 0));
            }
            string own = string.Concat(rows.Where(row => row[0] == '{').Select(row => ", " + row.Trim('{', '}')));
            last = $"killEnemyGold: {10 + 2 * level}, passLevelGold: {100 + 20 * level}, eatGoldConst: 1, shootEggGold: 20, killBossGold: 100, monsterHp: 60, nineBoxGoldNumber: {100 + 20 * level}, heightRank: 15, levelItemId: [{string.Join(", ", Enumerable.Range(first, roads.Length))}]{own}";
            stages.Append($"  - {{stageId: {level}, {last}}}\n");
        }
        // After the last level the next one is looked for.
        stages.Append($"  - {{stageId: {level + 1}, {last}}}\n");
        yield return new("riveradazo/runandshoot/tables/stages.asset", stages.ToString());
        // The last template is never laid at random.
        yield return File("chain.prefab", $"name: Chain\nactive: false\ncomponents: [{{type: {Code}EndLessRoadClip, firstRoadPos: $first.Transform, roadItemList: [{string.Join(", ", segments.Select(s => Folder + s))}]}}]\nchildren: [{{id: first, name: First}}]\n");
    }

    /// <summary>Stretches without a gap: where they begin, and their length.</summary>
    static IEnumerable<(int from, int count)> Runs(string row, Func<char, bool> belongs)
    {
        for (int i = 0; i < row.Length; i++)
        {
            if (!belongs(row[i])) continue;
            int from = i;
            while (i + 1 < row.Length && belongs(row[i + 1])) i++;
            yield return (from, i + 1 - from);
        }
    }

    static bool IsRoad(char letter) => letter is not ('.' or 'R');

    /// <summary>Broad bars like those of a xylophone, on two beams.</summary>
    static string Ground(string row, int level)
    {
        (string light, string dark) = ((level - 1) / 5 % 3) switch { 0 => ("#ffeccb", "#ffc67d"), 1 => ("#f6e6ff", "#d3b2f7"), _ => ("#fff0f0", "#ffb3b8") };
        var text = new StringBuilder();
        foreach ((int from, int count) in Runs(row, IsRoad))
        {
            float start = from * Cell, length = count * Cell, middle = start + length / 2;
            for (int i = 0; i < count * 2; i++)
            {
                float z = start + (i + 0.5f) * Cell / 2;
                text.Append(Text($"- {{shape: RoundedBox, size: [{2 * Half}, 0.6, 2.42], round: 0.12, at: [0, -0.3, {z}], color: \"{(i % 2 == 0 ? light : dark)}\"}}\n"));
            }
            foreach (int side in new[] { -1, 1 })
            {
                text.Append(Text($"- {{shape: Cube, size: [0.5, 0.9, {length}], at: [{side * (Half + 0.15f)}, -0.35, {middle}], color: \"#ff8f70\"}}\n"));
                text.Append(Text($"- {{shape: Cube, size: [0.9, 1.2, {length}], at: [{side * 2.6f}, -1.2, {middle}], color: \"#f0705f\"}}\n"));
            }
        }
        return text.ToString();
    }

    static string Segment(string name, string row, int seed, bool isFirst)
    {
        float length = row.Length * Cell;
        var text = new StringBuilder(Text($"name: {name}\nactive: false\ncomponents:\n  - {{type: {Code}RoadItem, createTransform: $end.Transform}}\n  - {{type: BoxCollider, isTrigger: true, size: [30, 60, 2], center: [0, 10, 1]}}\n  - {{type: MeshRenderer, mesh: {Folder}segments/{name}.mesh, materials: [{Folder}deck.mat]}}\nchildren:\n  - {{id: end, name: End, at: [0, 0, {length}]}}\n"));
        void Add(FormattableString child) => text.Append("  - ").Append(Text(child)).Append('\n');

        foreach ((int from, int count) in Runs(row, IsRoad))
        {
            float start = from * Cell, size = count * Cell;
            Add($"{{name: Ground, layer: L9, at: [0, -1, {start + size / 2}], components: [{{type: BoxCollider, size: [{2 * Half}, 2, {size}]}}]}}");
            // He does not step back into the gap.
            if (from > 0) Add($"{{name: Edge, at: [0, 0, {start + 1}], components: [{{type: BoxCollider, isTrigger: true, size: [10, 8, 1], center: [0, 2, 2]}}, {{type: {Code}SetPlayerMinPos}}]}}");
        }
        foreach ((int from, int count) in Runs(row, letter => letter == 'o'))
        {
            int coins = (int)(count * Cell / CoinStep);
            Add($"{{name: Coins, at: [0, 1.1, {from * Cell + CoinStep / 2}], components: [{{type: {Code}GoldSpawner, GoldGroup: {coins}, LinearAlignLength: {(coins - 1) * CoinStep}}}]}}");
        }
        for (int i = 0; i < row.Length; i++)
        {
            if (row[i] is '_' or '.' or 'o') continue;
            if (row[i] is 'B' or 'E')
            {
                Add($"{{name: Boss, at: [0, 0, {(i + 0.5f) * Cell}], components: [{{type: {Code}{(row[i] == 'B' ? "BossTrigger" : "BossEnd")}}}]}}");
                continue;
            }
            if (monsters.TryGetValue(row[i], out string monster))
            {
                Add($"{{from: riveradazo/runandshoot/monsters/{monster}.prefab, at: [0, 0, {(i + 0.5f) * Cell}]}}");
                continue;
            }
            if (buffs.TryGetValue(row[i], out string buff))
            {
                Add($"{{from: {Folder}buff.prefab, at: [0, 0, {(i + 0.5f) * Cell}], set: {{$root.{Code}BuffTrigger: {{buffType: {buff}}}}}}}");
                continue;
            }
            if (!things.TryGetValue(row[i], out string thing)) throw new FormatException($"'{row[i]}' is not on the list of what stands on roads");
            Add($"{{from: {Folder}{thing}.prefab, at: [0, 0, {(i + 0.5f) * Cell}]}}");
        }
        if (isFirst) Add($"{{from: {Folder}start.prefab, at: [0, 0, 6]}}");
        Scenery(Add, length, seed);
        return text.ToString();
    }

    delegate void Adder(FormattableString child);

    /// <summary>Columns that rise from the pale depths, some of them up and down like the bars of a melody, and green islands nearer by.</summary>
    static void Scenery(Adder add, float length, int seed)
    {
        var chance = new Random(seed);
        float Between(float low, float high) => low + (high - low) * (float)chance.NextDouble();
        add($"{{id: columns, name: Columns, components: [{{type: {Code}SceneryAddMove}}], children: [{string.Join(", ", Columns())}]}}");
        IEnumerable<string> Columns()
        {
            for (float z = 4; z < length; z += 9)
                foreach (int side in new[] { -1, 1 })
                    yield return Text($"{{name: Column, at: [{side * Between(22, 62)}, {Between(-34, -12)}, {z + Between(-4, 4)}], components: [{{type: MeshRenderer, mesh: {Folder}column{chance.Next(1, 4)}.mesh, materials: [{Folder}depths.mat]}}]}}");
        }
        for (float z = 14; z < length - 8; z += 26)
        {
            int side = chance.Next(2) * 2 - 1;
            add($"{{name: Island, at: [{side * Between(12, 19)}, {Between(-5, -1)}, {z + Between(-6, 6)}], turn: [0, {Between(0, 360)}, 0], components: [{{type: MeshRenderer, mesh: {Folder}island{chance.Next(1, 5)}.mesh, materials: [{Folder}depths.mat]}}]}}");
        }
        for (float z = 15; z < length; z += 30) add($"{{name: Pillar, at: [0, -1.6, {z}], components: [{{type: MeshRenderer, mesh: {Folder}pillar.mesh, materials: [{Folder}depths.mat]}}]}}");
    }
}
