using System.Globalization;
using System.Text;
using Engine;

namespace Art;

/// <summary>Builds the worm's levels from "levels.map"; <see cref="WormBoard"/> tells its signs. One that nobody could win fails here.</summary>
public sealed class UlvikVadoDiraLevels : Generator
{
    /// <summary>What a level shows besides itself.</summary>
    public enum Lesson
    {
        None,

        /// <summary>A finger leads from button to button, until the player has got the idea.</summary>
        Buttons,

        /// <summary>A shadow crawls ahead.</summary>
        Ghost,
    }

    const int TaughtSteps = 3;

    /// <summary>So many levels belong to the dog, the others to the cat.</summary>
    const int DogLevels = 5;
    const string Folder = "riveradazo/ulvikvadodira/", Namespace = "RiveraDazo.UlvikVadoDira.";

    /// <summary>The levels in "levels.map", in the order of play. A line above a map may name its lesson.</summary>
    public static (Lesson lesson, string map)[] Read(string text) => [.. text.ReplaceLineEndings("\n").Trim().Split("\n\n").Select(level =>
        Enum.TryParse(level.Split('\n')[0], ignoreCase: true, out Lesson lesson) ? (lesson, level[(level.IndexOf('\n') + 1)..]) : (Lesson.None, level))];

    public override IEnumerable<GeneratedFile> Make()
    {
        (Lesson lesson, string map)[] levels = Read(LevelMap(Folder));
        for (int i = 0; i < levels.Length; i++)
        {
            (Lesson lesson, string map) = levels[i];
            var board = new WormBoard(map);
            List<(Vector2Int way, WormBoard board)> steps = board.Solve() ?? throw new InvalidOperationException($"level {i + 1} of the worm cannot be won");
            yield return Text("level" + (i + 1) + ".prefab", Level(i + 1, map, lesson));
            if (lesson == Lesson.Buttons) yield return Text("lesson" + (i + 1) + ".asset", Buttons(steps.Take(TaughtSteps).Select(s => s.way)));
            else if (lesson == Lesson.Ghost) yield return Text("lesson" + (i + 1) + ".asset", Ghost([board, .. steps.SkipLast(1).Select(s => s.board)]));
        }
        yield return Text("levels.csv", "The order of the levels\nid,template\n" + string.Concat(Enumerable.Range(1, levels.Length).Select(n => $"{n},{n}\n")));
        yield return Text("levels.prefab", Manager(levels.Length));
    }

    static GeneratedFile Text(string name, string text) => new(Folder + name, text);

    static string Manager(int levels)
    {
        IEnumerable<int> numbers = Enumerable.Range(1, levels);
        return $"""
            name: Levels
            components:
              - type: {Namespace}VorqLevelMgr
                levelParts:
                  keyData: [{string.Join(", ", numbers)}]
                  valueData: [{string.Join(", ", numbers.Select(n => Folder + "level" + n + ".prefab"))}]
              - {Own("ConfigMgr", $"gameVersion: '1', levelCfgText: {Folder}levels.csv")}

            """;
    }

    static string Own(string type, string fields = null) => "{type: " + Namespace + type + (fields is null ? "" : ", " + fields) + "}";

    static string Level(int number, string map, Lesson lesson)
    {
        string[] rows = map.Split('\n');
        int width = rows[0].Length, height = rows.Length;
        char At(int x, int y) => x < 0 || x >= width || y < 0 || y >= height ? '.' : rows[height - 1 - y][x];
        string lessonFields = lesson == Lesson.None ? "" : $", copyDataSo: {Folder}lesson{number}.asset" + (lesson == Lesson.Ghost ? $", wormCopyPrefab: {Folder}ghost.prefab" : "");
        var text = new StringBuilder($"name: Level {number}\ncomponents:\n  - {Own("VadoDiraVorqLevel", $"levelPrefix: level, levelIndex: {number}{lessonFields}")}\nchildren:\n");

        void Add(string template, float x, float y, string set = null) =>
            text.Append(CultureInfo.InvariantCulture, $"  - {{from: {Folder}{template}.prefab, at: [{x}, {y}, 0]{(set is null ? "" : ", set: " + set)}}}\n");

        for (int y = 0; y < height; y++)
            for (int x = 0; x < width; x++)
            {
                string template = At(x, y) switch { '#' => At(x, y + 1) == '#' ? "earth" : "grass", '^' => "spikes", '*' => "gear", 'o' => "food", 'b' => "box", 'e' => "exit", _ => null };
                if (template is not null) Add(template, x, y);
                if (template == "grass" && At(x, y + 1) != '^' && (x * 5 + y * 3 + number) % 4 == 0) Add((x + number) % 2 == 0 ? "flower" : "tuft", x + 0.2f, y + 0.5f);
            }
        // The ground goes on below the screen.
        for (int x = 0; x < width; x++)
        {
            int from = x;
            while (At(x, 0) == '#') x++;
            if (x == from) continue;
            Add("deep", (from + x - 1) / 2f, -0.45f, FormattableString.Invariant($"{{$earth.SpriteRenderer: {{size: [{x - from}, 14]}}, $left: {{at: [{(from - x) / 2f}, 0]}}, $right: {{at: [{(x - from) / 2f}, 0]}}}}"));
            if (x - from > 5) Add("buried", (from + x - 1) / 2f, -0.45f);
        }

        Vector2Int[] worm = new WormBoard(map).Worm;
        string parts = string.Join(", ", worm.Select((_, i) => $"$part{i}.{Namespace}WormPart"));
        text.Append($"  - name: Worm\n    components: [{Own("Worm", $"wormPartPrefab: {Folder}part.prefab, partList: [{parts}], skinIndex: {(number <= DogLevels ? 0 : 1)}")}]\n    children:\n");
        for (int i = 0; i < worm.Length; i++) text.Append($"      - {{id: part{i}, from: {Folder}part.prefab, at: [{worm[i].x}, {worm[i].y}, 0]}}\n");
        return text.ToString();
    }

    static string Buttons(IEnumerable<Vector2Int> ways)
    {
        static string Key(Vector2Int way) => way == WormBoard.Up ? "Up" : way == WormBoard.Down ? "Down" : way == WormBoard.Left ? "Left" : "Right";
        return $"type: {Namespace}WormCopyDataSo\nkeyList: [{string.Join(", ", ways.Select(way => "{key: " + Key(way) + "}"))}]\n";
    }

    static string Ghost(IEnumerable<WormBoard> boards)
    {
        var text = new StringBuilder($"type: {Namespace}WormCopyDataSo\ncopyDataListList:\n");
        foreach (WormBoard board in boards)
            text.Append("  - {list: [" + string.Join(", ", board.Worm.Select(part => $"{{position: [{part.x}, {part.y}, 0], rotation: 0, Sprite: {Folder}sprites.png$shade}}")) + "]}\n");
        return text.ToString();
    }
}
