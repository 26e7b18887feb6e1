using System.Text;

namespace Art;

/// <summary>
/// The laser maze's levels, from "levels.map" in its folder, each harder than the one before. b is a battery and x a block; s a source,
/// l one with two beams, k with three, c a corner, d a double corner and t a divider, each with its quarter turns to the left, first in
/// the answer, then at the start. A capital shows the hand. They become templates, and sets of them, when content is packed.
/// </summary>
public sealed class LasterOverloadLevels : Generator
{
    const string Folder = "riveradazo/lasteroverload/";

    static readonly (string name, int first, int last)[] sets = [("levels1for24", 1, 24), ("levels25for36", 25, 36), ("levels37for48", 37, 48)];

    static readonly Dictionary<char, string> pieces = new()
    {
        ['b'] = "battery", ['x'] = "block", ['s'] = "source", ['l'] = "doublesource", ['k'] = "triplesource", ['c'] = "corner", ['d'] = "doublecorner", ['t'] = "divider",
        ['S'] = "firstsource", ['C'] = "firstcorner", ['T'] = "firstdivider",
    };

    /// <summary>Every so many levels the board changes its colour.</summary>
    const int Chapter = 12;
    static readonly string[] grounds = ["#20264a", "#123f45", "#3d2352", "#4a2632"];

    static string File(int level) => Folder + "prefabs/level" + level + ".prefab";
    public override IEnumerable<GeneratedFile> Make() =>
    [
        .. LevelMaps(Folder).Select((map, i) => new GeneratedFile(File(i + 1), Template(map, grounds[i / Chapter]))),
        .. sets.Select(set => new GeneratedFile(Folder + "prefabs/" + set.name + ".asset",
            "type: RiveraDazo.LasterOverload.Levels\nlevels:\n" + string.Concat(Enumerable.Range(set.first, set.last - set.first + 1).Select(level => "  - " + File(level) + "\n")))),
    ];

    static string Template(string[] map, string ground)
    {
        string[][] rows = [.. map.Select(row => row.Split(' ', StringSplitOptions.RemoveEmptyEntries))];
        int width = rows.Max(row => row.Length), height = rows.Length;
        // Half a cell of air at the sides, and room for the title and the help above and below.
        float camera = Math.Max((width + 0.5f) / 1.125f, (height + 2.6f) / 2);
        var text = new StringBuilder("from: " + Folder + "game.prefab\nset:\n");
        foreach (string board in new[] { "", "solved" })
        {
            text.Append(FormattableString.Invariant($"  ${board}camera.Camera: {{orthographicSize: {camera}, backgroundColor: '{ground}'}}\n"));
            text.Append($"  ${board}floor.SpriteRenderer: {{size: [{width}, {height}]}}\n");
            text.Append(FormattableString.Invariant($"  ${board}wall.SpriteRenderer: {{size: [{width + 0.28f}, {height + 0.28f}]}}\n"));
            text.Append(FormattableString.Invariant($"  ${board}roof:\n    at: [0, {height / 2f + 0.62f}, 0]\n  ${board}roof.SpriteRenderer: {{size: [{width + 0.6f}, 1.1]}}\n"));
            text.Append(FormattableString.Invariant($"  ${board}ground:\n    at: [0, {-height / 2f - 0.78f * camera}, 0]\n  ${board}ground.SpriteRenderer: {{size: [{4 * camera}, {2 * camera}]}}\n"));
            text.Append(FormattableString.Invariant($"  ${board}night.SpriteRenderer: {{size: [{3 * camera}, {3 * camera}]}}\n"));
            if (board == "") text.Append($"  $lights.SpriteRenderer: {{size: [{width}, {height}]}}\n");
            text.Append(FormattableString.Invariant($"  ${board}nodes:\n    at: [{(1 - width) / 2f}, {(1 - height) / 2f}, 0]\n    children:\n"));
            for (int row = 0; row < height; row++)
                for (int x = 0; x < rows[row].Length; x++)
                    if (rows[row][x] != ".") text.Append(Node(rows[row][x], x, height - 1 - row, isAnswer: board != ""));
        }
        return text.ToString();
    }

    static string Node(string cell, int x, int y, bool isAnswer)
    {
        char piece = isAnswer ? char.ToLowerInvariant(cell[0]) : cell[0];
        int turn = cell.Length == 1 ? 0 : 90 * (cell[isAnswer ? 1 : 2] - '0');
        // The hand stays upright on a turned piece.
        string hand = char.IsUpper(piece) ? $", set: {{$tip: {{turn: [0, 0, {-turn}]}}}}" : "";
        return $"      - {{from: {Folder}nodes/{pieces[piece]}.prefab, at: [{x}, {y}, 0], turn: [0, 0, {turn}]{hand}}}\n";
    }
}
