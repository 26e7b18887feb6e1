using System.Globalization;

namespace Art;

/// <summary>
/// A course as a person writes it. First its rivals, "Kiki green 4 6 2.6": name, colour, how few and how many bars each fetches at a time, and
/// metres a second. Then each floor, the first one first: "floor 12", the steps of its stairs, with "open" where no kerb keeps one from falling off,
/// and "right 2" where it lies so many cells aside. Its rows are seen from above, the stairs at the far end.
/// </summary>
/// <remarks>SS a stairway, . a place for bars, , none, # a block, ~ water, P the player, 1 to 4 the rivals.</remarks>
sealed class BridgeCourse
{
    /// <summary>Numbers of <see cref="RiveraDazo.RovoviZuze.Game.Script.BarColorType"/>. The player is blue.</summary>
    static readonly Dictionary<string, int> colors = new() { ["green"] = 2, ["pink"] = 3, ["mint"] = 4, ["yellow"] = 6 };

    /// <summary>Kept: the places of a colour that has left stay taken.</summary>
    const int FewestPlaces = 40;

    public sealed record Rival(string name, int color, int least, int most, float speed);

    public sealed record Floor(int steps, bool isOpen, int aside, string[] rows)
    {
        public int columns => rows[0].Length;

        /// <summary>The left column of each; a stairway is two wide.</summary>
        public IEnumerable<int> stairs => Enumerable.Range(0, columns).Where(column => rows[0][column] == 'S' && (column == 0 || rows[0][column - 1] != 'S'));
        public bool IsGround(int column, int row) => row >= 0 && row < rows.Length && column >= 0 && column < columns && rows[row][column] != '~';

        public (int column, int row) Find(char sign)
        {
            int row = Array.FindIndex(rows, r => r.Contains(sign));
            return row < 0 ? throw new FormatException("there is no '" + sign + "' on the first floor") : (rows[row].IndexOf(sign), row);
        }
    }

    public readonly List<Rival> rivals = [];
    public readonly List<Floor> floors = [];

    public BridgeCourse(string[] lines)
    {
        for (int i = 0; i < lines.Length;)
        {
            string[] words = lines[i++].Split(' ');
            if (words[0] != "floor")
            {
                if (!colors.TryGetValue(words[1], out int color)) throw new FormatException("'" + words[1] + "' is no colour of a rival; there are: " + string.Join(", ", colors.Keys));
                rivals.Add(new Rival(words[0], color, int.Parse(words[2]), int.Parse(words[3]), float.Parse(words[4], CultureInfo.InvariantCulture)));
                continue;
            }
            int end = i;
            while (end < lines.Length && !lines[end].StartsWith("floor ", StringComparison.Ordinal)) end++;
            int aside = Array.IndexOf(words, "right");
            floors.Add(new Floor(int.Parse(words[1]), words.Contains("open"), aside < 0 ? 0 : int.Parse(words[aside + 1]), lines[i..end]));
            i = end;
        }
        foreach ((int i, Floor floor) in floors.Index())
        {
            string where = "floor " + (i + 1);
            if (floor.rows.Any(row => row.Length != floor.columns)) throw new FormatException(where + " has rows of different lengths");
            if (!floor.stairs.Any()) throw new FormatException(where + " has no stairs; write SS into its first row");
            if (floor.rows.Sum(row => row.Count(c => c == '.')) < FewestPlaces) throw new FormatException(where + " has fewer than " + FewestPlaces + " places for bars");
            if (i == 0) continue;
            foreach (int column in Arrivals(i))
                if (!floor.IsGround(column, floor.rows.Length - 1)) throw new FormatException("the stairs to " + where + " end in the water");
        }
    }

    /// <summary>The columns of a floor at which one comes up.</summary>
    public IEnumerable<int> Arrivals(int number) =>
        number == 0 ? [] : floors[number - 1].stairs.SelectMany(column => new[] { column, column + 1 }).Select(column => column + floors[number - 1].aside - floors[number].aside);
}
