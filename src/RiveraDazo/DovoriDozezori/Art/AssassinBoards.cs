using System.Text;
using static System.FormattableString;

namespace Art;

/// <summary>All boards, from "levels.map": each becomes a child of its scene, with the places of what the game builds there.</summary>
sealed class AssassinBoards : Generator
{
    const string Folder = "riveradazo/dovoridozezori/", Space = "DovoriDozezoriEnter.";

    /// <summary>The kind, and how far one stops from its face.</summary>
    static readonly Dictionary<char, string> obstacles = new() { ['#'] = "Obstacles0", ['o'] = "Obstacles1", ['%'] = "Obstacles2", ['&'] = "Obstacles8" };

    /// <summary>The kind, the way it looks, and whether it lives. Who walks sets off with his back to the hero.</summary>
    static readonly Dictionary<char, (string kind, int turn, bool lives)> enemies = new()
    {
        ['C'] = ("XiangZi", 0, false), ['B'] = ("banzi", 0, false), ['T'] = ("Tong", 0, false),
        ['<'] = ("aiEnemy13", 270, true), ['>'] = ("aiEnemy13", 90, true), ['^'] = ("aiEnemy13", 0, true), ['v'] = ("aiEnemy13", 180, true),
        ['h'] = ("aiEnemy14", 90, true), ['i'] = ("aiEnemy14", 0, true), ['s'] = ("aiEnemy0", 0, true), ['g'] = ("aiEnemy3", 0, true), ['b'] = ("aiEnemy16", 180, true),
        ['q'] = ("aiEnemy15", 0, true), ['r'] = ("aiEnemy7", 0, true), ['1'] = ("boss1", 0, true), ['2'] = ("boss2", 0, true), ['7'] = ("boss17", 0, true), ['8'] = ("boss18", 0, true),
    };

    /// <summary>Pads by the way in which they send the hero.</summary>
    static readonly Dictionary<char, int> pads = new() { ['D'] = 0, ['L'] = 90, ['U'] = 180, ['R'] = 270 };

    /// <summary>Each has an end of its own.</summary>
    static int saws;

    public override IEnumerable<GeneratedFile> Make()
    {
        var text = new StringBuilder("name: Levels\nchildren:\n  - name: Scene0\n    children:\n");
        foreach ((int i, string[] rows) in LevelMaps(Folder).Index())
        {
            if (rows.Length != AssassinGround.High || rows.Any(r => r.Length != AssassinGround.Wide)) throw new FormatException($"levels.map: board {i + 1} has not {AssassinGround.High} rows of {AssassinGround.Wide}");
            text.Append($"      - {{name: Lv_{i + 1}, children: [{Part("things", rows, Obstacle)}, {Part("enemies", rows, Enemy)}, {Part("points", rows, Point)}, {Part("traps", rows, Trap)}]}}\n");
        }
        yield return new(Folder + "level/levels.prefab", text.ToString());
    }

    static string Part(string name, string[] rows, Func<char, string> write)
    {
        var found = new List<string>();
        for (int row = 0; row < rows.Length; row++)
            for (int column = 0; column < rows[row].Length; column++)
                if (write(rows[row][column]) is { } what)
                    found.Add(Invariant($"{{name: {name[..^1]}, at: [{column - 3}, 0, {rows.Length - 1 - row + AssassinGround.Near}]{what}}}"));
        return $"{{name: {name}, children: [{string.Join(", ", found)}]}}";
    }

    static string Obstacle(char c) => obstacles.TryGetValue(c, out string kind) ? $", components: [{{type: {Space}NoShowObstacles, obstaclesInfo: {{obstaclesId: {kind}, des: 0.5}}}}]" : null;

    static string Enemy(char c) => enemies.TryGetValue(c, out var e)
        ? $", turn: [0, {e.turn}, 0], components: [{{type: {Space}NoShowAIEnemy, aiEnemyItemInfo: {{aiEnemyId: {e.kind}}}, moveBool: {(e.lives ? "true" : "false")}}}]" : null;

    /// <summary>Wherever one can stand.</summary>
    static string Point(char c) => obstacles.ContainsKey(c) || Trap(c) is not null ? null : "";

    static string Trap(char c)
    {
        string What(string kind, string rest = "", string children = "") => $", components: [{{type: {Space}ItemObsNoShow, itemObsType: {kind}{rest}}}]{children}";
        if (pads.TryGetValue(c, out int turn)) return $", turn: [0, {turn}, 0]" + What("ItemObs2");
        return c switch
        {
            'x' => What("ItemObs1"),
            'X' => What("ItemObs1", ", itemObs1: {upDownBool: true, speed: 6, topStopTime: 1.2, downStopTime: 1.4}"),
            // Two cells to the right and back.
            'w' => What("ItemObs0", $", itemObs0: {{endObj: $end{++saws}}}", $", children: [{{id: end{saws}, name: end, at: [2, 0, 0]}}]"),
            _ => null,
        };
    }
}
