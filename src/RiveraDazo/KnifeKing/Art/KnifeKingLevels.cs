using System.Text;
using KnifeKing;
using static System.FormattableString;

namespace Art;

/// <summary>
/// The levels, from "levels.map": each is seen from the side, a metre wide and 80 centimetres high a cell. "#" is a table, "^" and "v" are
/// spikes on a table and from above, "I" a press above one, "~" lava or poison between tables, "E" the cake at the end. All else is cut: see <see cref="things"/>.
/// The knife begins on the leftmost table; a row of air alone is a ".".
/// </summary>
sealed class KnifeKingLevels : Generator
{
    const string Folder = "riveradazo/knifeking/", Space = "KnifeKing.";

    /// <summary>Metres of a row.</summary>
    const float High = 0.8f;

    /// <summary>A press less far from the start can be reached with the first jump.</summary>
    const int Near = 10;

    /// <summary>Where the clouds are.</summary>
    const float Deep = -9.5f;

    /// <summary>Points of a level that a good run makes, in shares of those that are asked for.</summary>
    const float Plenty = 1.6f;

    static readonly Dictionary<char, string> things = new()
    {
        ['a'] = "apple", ['o'] = "orange", ['m'] = "melon", ['l'] = "lemon", ['k'] = "kiwi", ['c'] = "cheese", ['b'] = "bread", ['s'] = "stone", ['w'] = "wood",
    };

    /// <summary>Of tables: top, wood, and foot, by hour and scene type.</summary>
    static readonly (string top, string wood, string foot)[][] looks =
    [
        [("#fff0cf", "#c9713f", "#a9573a"), ("#fff4dc", "#f0a860", "#cf8550"), ("#ffffff", "#8f8fd6", "#7478c2")],
        [("#ffe3d6", "#a8506b", "#86405e"), ("#fff1e6", "#ea7a6a", "#c45a60"), ("#f7ecff", "#7a6fc0", "#5f53a6")],
        [("#f2e2c8", "#7a5596", "#5f417c"), ("#dff0ff", "#5579c4", "#4260a6"), ("#e6f4fa", "#4789a0", "#356d84")],
        [("#ffe9b8", "#38a08c", "#2a8074"), ("#fff7d6", "#e2a838", "#bd8428"), ("#ffe9f3", "#d2669c", "#ac4a80")],
    ];

    public override IEnumerable<GeneratedFile> Make()
    {
        var tables = new SortedSet<(int hour, int scene, int wide)>();
        foreach ((int i, string[] rows) in LevelMaps(Folder).Index())
        {
            if (i >= GameData.levelArray.Length) throw new FormatException($"level {i + 1} is one too many: there are " + GameData.levelArray.Length);
            var level = new Drawing(rows);
            yield return File($"prefab/levelcomponents/level{i + 1}.prefab", Template(level, i + 1));
            foreach ((_, _, int length) in level.Runs('#')) tables.Add((GameData.HourOf(i + 1), GameData.levelArray[i].sceneType, length));
        }
        foreach ((int hour, int scene, int wide) in tables) yield return File($"tables/{hour}_{scene}_{wide}.mesh", Table(wide, looks[hour][scene - 1]));
    }

    static GeneratedFile File(string name, string text) => new(Folder + name, text);

    sealed class Drawing(string[] rows)
    {
        public readonly int wide = rows.Max(r => r.Length), high = rows.Length;

        /// <param name="y">From the lowest row.</param>
        public char At(int x, int y) => y >= 0 && y < high && x >= 0 && x < rows[high - 1 - y].Length ? rows[high - 1 - y][x] : ' ';

        /// <summary>Rows of equal signs.</summary>
        public IEnumerable<(int x, int y, int length)> Runs(char sign)
        {
            for (int y = 0; y < high; y++)
                for (int x = 0; x < wide; x++)
                {
                    int from = x;
                    while (At(x, y) == sign) x++;
                    if (x == from) continue;
                    yield return (from, y, x - from);
                }
        }

        public IEnumerable<(int x, int y)> All(Func<char, bool> wanted) => from x in Enumerable.Range(0, wide) from y in Enumerable.Range(0, high) where wanted(At(x, y)) select (x, y);
    }

    static string Table(int wide, (string top, string wood, string foot) look)
    {
        string text = Invariant($$"""
            - {shape: RoundedBox, size: [2.6, 0.5, {{wide}}], round: 0.12, at: [0, -0.25, 0], color: "{{look.wood}}"}
            - {shape: RoundedBox, size: [2.3, 0.1, {{wide - 0.3f}}], round: 0.04, at: [0, -0.02, 0], color: "{{look.top}}"}
            - {shape: RoundedBox, size: [1.5, 0.5, {{MathF.Max(0.6f, wide - 0.9f)}}], round: 0.12, at: [0, -0.7, 0], color: "{{look.foot}}"}

            """);
        int feet = wide < 3 ? 1 : 2 + wide / 8;
        for (int i = 0; i < feet; i++)
            text += Invariant($"- {{shape: RoundedBox, size: [0.9, 16, 0.7], round: 0.1, at: [0, -8.7, {(feet == 1 ? 0 : (i / (feet - 1f) - 0.5f) * (wide - 1.8f))}], color: [\"{look.foot}\", \"{look.wood}\"]}}\n");
        return text;
    }

    static string Template(Drawing level, int number)
    {
        Level row = GameData.levelArray[number - 1];
        (int x, int y, int length) first = level.Runs('#').OrderBy(r => r.x).FirstOrDefault();
        (int x, int y)[] ends = [.. level.All(c => c == 'E')];
        if (first.length == 0 || ends.Length != 1) throw new FormatException($"level {number} needs tables, and one end 'E'");
        var text = new StringBuilder(Invariant($"name: Level{number}\nchildren:\n  - {{name: start, at: [0, {(first.y + 1) * High + 0.5f}, {first.x}]}}\n"));
        foreach ((int x, int y, int length) in level.Runs('#'))
            text.Append(Invariant($$"""
                  - name: ground
                    layer: L16
                    at: [0, {{(y + 1) * High}}, {{x + (length - 1) / 2f}}]
                    components: [{type: MeshRenderer, mesh: {{Folder}}tables/{{GameData.HourOf(number)}}_{{row.sceneType}}_{{length}}.mesh, materials: [art/white.mat]}, {type: BoxCollider, size: [2.6, 0.5, {{length}}], center: [0, -0.25, 0]}, {type: {{Space}}ColliderThing, thingType: Ground}]

                """));
        bool isLava = row.sceneType == 1;
        foreach ((int x, int y, int length) in level.Runs('~'))
        {
            text.Append(Invariant($"  - {{name: prop0 pool, from: {Folder}pool.prefab, at: [0, {(y + 1) * High - 0.3f}, {x + (length - 1) / 2f}], scale: [1, 1, {length}], set: {{$root.{Space}Floor: {{{(isLava ? "yanjiangFlag" : "duyeFlag")}: true}}}}}}\n"));
            text.Append("  - name: prop0 bubbles\n    children:\n");
            for (int i = 0; i < length; i++)
                text.Append(Invariant($"      - {{name: bubbles, at: [0, {(y + 1) * High - 0.3f}, {x + i}], turn: [0, {i % 2 * 180}, 0], components: [{{type: MeshRenderer, mesh: {Folder}{(isLava ? "lava" : "poison")}.mesh, materials: [art/white.mat]}}]}}\n"));
        }
        foreach ((int x, int y) in level.All(c => c is '^' or 'v'))
            text.Append(Invariant($"  - {{name: prop0 spikes, from: {Folder}{(level.At(x, y) == '^' ? "spikes" : "hanging")}.prefab, at: [0, {(y + (level.At(x, y) == '^' ? 0 : 1)) * High}, {x}]}}\n"));
        // Each in a beat of its own. One close to the start has just gone up: nobody is hit by what he has not seen.
        foreach ((int i, (int x, int y)) in level.All(c => c == 'I').Index())
        {
            int table = Enumerable.Range(0, y).Last(below => level.At(x, below) == '#');
            text.Append(Invariant($"  - {{name: prop0 press, from: {Folder}press.prefab, at: [0, {(table + 1) * High}, {x}], set: {{$head.{Space}Press: {{phase: {(i == 0 && x < Near ? 0.54f : (number * 0.37f + i * 0.45f) % 1)}}}}}}}\n"));
        }
        Piles(text, level, number, row.targetScore);
        text.Append(Invariant($"  - {{name: end, at: [0, {ends[0].y * High}, {ends[0].x}], components: [{{type: {Space}ModelPut, modelName: columnend2}}]}}\n"));
        Clouds(text, level, number);
        return text.ToString();
    }

    /// <summary>Things in neighbouring columns appear together.</summary>
    static void Piles(StringBuilder text, Drawing level, int number, int target)
    {
        foreach (char unknown in level.All(c => !" .#^vI~E".Contains(c) && !things.ContainsKey(c)).Select(at => level.At(at.x, at.y))) throw new FormatException($"'{unknown}' is nothing that can be cut; there are " + string.Join(" ", things.Keys));
        (int x, int y)[] all = [.. level.All(things.ContainsKey)];
        int worth = Worth(all.Length, target);
        int last = int.MinValue, from = 0;
        foreach ((int x, int y) in all)
        {
            if (x > last + 1)
            {
                from = x;
                text.Append(Invariant($"  - name: pile\n    at: [0, 0, {x}]\n    components: [{{type: {Space}SetPhysical}}]\n    children:\n"));
            }
            last = x;
            text.Append(Invariant($"      - {{from: {Folder}things/{things[level.At(x, y)]}.prefab, at: [0, {(y + 0.5f) * High}, {x - from}], set: {{$root.{Space}ColliderThing: {{thingScore: {worth}}}}}}}\n"));
        }
    }

    /// <summary>Of each thing, so that a level has more than enough, also for a player whose combo breaks now and then.</summary>
    static int Worth(int count, int target)
    {
        int points = 0, multi = 1;
        for (int hit = 1; hit <= count; hit++)
        {
            if (hit == 2 || hit > 2 && multi < 5 && hit > GameData.GetCaromMultiple(multi + 1)) multi++;
            points += multi;
        }
        return Math.Max(1, (int)MathF.Ceiling(target * Plenty / Math.Max(1, points)));
    }

    /// <summary>A sea of clouds below, never twice the same.</summary>
    static void Clouds(StringBuilder text, Drawing level, int number)
    {
        var random = new Random(number);
        text.Append("  - name: prop0 clouds\n    children:\n");
        for (float z = -14; z < level.wide + 16; z += 4.5f)
            for (float x = -9; x <= 9; x += 6)
                text.Append(Invariant($"      - {{name: cloud, at: [{x + random.Next(-20, 20) / 10f}, {Deep + random.Next(-10, 12) / 10f}, {z + random.Next(-15, 15) / 10f}], turn: [0, {random.Next(360)}, 0], components: [{{type: MeshRenderer, mesh: {Folder}cloud.mesh, materials: [{Folder}cloud.mat]}}]}}\n"));
    }
}
