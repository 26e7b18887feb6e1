using System.Text;
using DedoDaDazu;

namespace Art;

/// <summary>
/// The tables of the game. Each level of "levels.map" has a name, a line for the duel, the board, and the hero's way to win:
/// "12 Enemy_3 1.8 Player_1 near" is the giant's number, who he is, his size, the hero, and whether they fight hand to hand.
/// On the board "@" is the hero, "." a hole and "#" a stone.
/// </summary>
sealed class DedoDaDazuLevels : Generator
{
    internal const string Folder = "riveradazo/dedodadazu/";
    const string Hole = ".", Stone = "#", Hero = "@";

    /// <summary>Of the tables, which hold more than any board needs.</summary>
    const int Rows = 9, Columns = 9;

    public override IEnumerable<GeneratedFile> Make()
    {
        var levels = new StringBuilder("levels,,,,,\n,,,,,\n,LevelID,EnemyScale,PlayerName,EnemyName,IsMelee\n");
        var boards = new List<string>();
        var hints = new List<string>();
        foreach ((int i, string[] rows) in LevelMaps(Folder).Index())
        {
            string[] duel = rows[1].Split(' ');
            string[][] board = [.. rows[2..^1].Select(row => row.Split(' ', StringSplitOptions.RemoveEmptyEntries))];
            levels.Append($",{i + 1},{duel[2]},{duel[3]},{duel[1]},{duel[4] == "near"}\n");
            yield return Table($"tables/board{i + 1}.csv", Cells(board.Select(row => row.Select(Code)), ",," + int.Parse(duel[0])));
            yield return Table($"tables/hint{i + 1}.csv", Cells(Steps(board, rows[^1]), ""));
            boards.Add($"{Folder}tables/board{i + 1}.csv");
            hints.Add($"{Folder}tables/hint{i + 1}.csv");
        }
        yield return Table("tables/levels.csv", levels.ToString());
        yield return Table("tables/numbers.csv", "codes,,\n,,\n,Number,PropName\n" + string.Concat(DedoDaDazuProps.all.Select(prop => $",{prop.code},{prop.name}\n")) + $",{Hole},{PropName.Null}\n,{Stone},{PropName.Stone}\n");
        yield return Table("tables/models.csv", "models,,\n,,\n,CharacterName,ModelName\n" + string.Concat(DedoDaDazuModels.all.SelectMany(model => model.units.Select(unit => $",{unit},{model.name}\n"))));
        yield return Table("tables/tables.prefab", $$"""
            name: tables
            components:
              - type: DedoDaDazu.CSVManager
                levelConfigCSV: {{Folder}}tables/levels.csv
                levelDrawAreaCSV: [{{string.Join(", ", boards)}}]
                levelHintCSV: [{{string.Join(", ", hints)}}]
                NumericalItemsComparisonCSV: {{Folder}}tables/numbers.csv
                CharacterNameModelComparisonCSV: {{Folder}}tables/models.csv
                GameConfigCSV: {{Folder}}config.csv
                langCSV: {{Folder}}lang.csv

            """);
    }

    static GeneratedFile Table(string name, string text) => new(Folder + name, text);

    static string Code(string cell) => cell == Hero ? "0"
        : cell is Hole or Stone || DedoDaDazuProps.all.Any(prop => prop.code == cell) ? cell
        : throw new FormatException("'" + cell + "' is no number of the game; write it like +5, -3, x2 or /2");

    /// <summary>A heading and nine rows, each with its label and nine cells. The first one goes on behind them.</summary>
    static string Cells(IEnumerable<IEnumerable<string>> board, string behindFirst)
    {
        string[][] rows = [.. board.Select(row => row.ToArray())];
        var text = new StringBuilder("board\n");
        for (int i = 0; i < Rows; i++)
        {
            string[] row = i < rows.Length ? rows[i] : [];
            text.Append(i + 1).Append(',').AppendJoin(',', row.Concat(Enumerable.Repeat("", Columns - row.Length))).Append(i == 0 ? behindFirst : "").Append('\n');
        }
        return text.ToString();
    }

    /// <summary>The number of each box on the way, written as R, L, D and U.</summary>
    static string[][] Steps(string[][] board, string way)
    {
        string[][] steps = [.. board.Select(row => row.Select(_ => "-1").ToArray())];
        int y = Array.FindIndex(board, row => row.Contains(Hero)), x = Array.IndexOf(board[y], Hero);
        steps[y][x] = "0";
        foreach ((int i, char move) in way.Index())
        {
            (x, y) = move switch { 'R' => (x + 1, y), 'L' => (x - 1, y), 'D' => (x, y + 1), 'U' => (x, y - 1), _ => throw new FormatException("'" + way + "' should tell the way by R, L, D and U") };
            steps[y][x] = (i + 1).ToString();
        }
        return steps;
    }
}
