using System.Text;

namespace Art;

/// <summary>
/// The levels of the bubble shooter. "levels.map" has the fields with colours from a to e; a capital holds a cub, @ is a cub in
/// stone. Three rounds are made of them: as they are, in other colours with stones that must fall, and with more rows and ice. The
/// moves follow from what a player needs who tries each level out.
/// </summary>
public sealed class DadorevUvurazLevels : Generator
{
    const string Folder = "riveradazo/dadorevuvuraz/";

    /// <summary>All signs of a field, each at its place in the catalogue.</summary>
    public const string Catalogue = ".bgrvyo?BGRVYO@#*%nFPWT";

    /// <summary>How often each level is tried out.</summary>
    const int Tries = 5;

    /// <summary>The first levels stay as they are written.</summary>
    const int Lessons = 5;

    /// <summary>
    /// For each level the first number of its chance. Forty were tried, and these give fields that last as long as their place asks
    /// and that nobody clears with the same shot again and again.
    /// </summary>
    static readonly int[] seeds =
    [
        0, 0, 0, 0, 0, 0, 0, 2, 26, 2, 34, 16, 13, 31, 3, 3, 12, 5, 25, 2, 1, 14, 5, 6, 17, 3, 15, 17, 2, 23, 26, 38, 5, 23, 6, 24, 17, 27, 26, 3, 0,
        3, 7, 2, 4, 5, 0, 11, 4, 4, 0, 11, 6, 18, 21, 28, 3, 12, 10, 27, 6, 36, 13, 0, 29, 1, 6, 14, 38, 10, 30, 35, 19, 15, 15, 8, 5, 34, 30, 1, 12,
        34, 20, 5, 0, 9, 3, 16, 31, 28, 16, 11, 3, 8, 3, 8, 13, 31, 21, 14, 13, 27, 28, 10, 7,
    ];

    static readonly string[] palettes = ["yrbgv", "rbygo", "gvyrb", "boryg", "vygrb", "oygbr"];

    public override IEnumerable<GeneratedFile> Make()
    {
        MapLevels maps = LevelMaps(Folder);
        var wrong = new List<int>();
        for (int i = 0; i < maps.Length * 3; i++)
        {
            (int round, int map) = (i / maps.Length, i % maps.Length);
            string palette = palettes[(map + round * 2) % palettes.Length];
            string[] rows = maps[map].Select(row => string.Concat(row.Select(sign => Painted(sign, palette)))).ToArray();
            if (i >= Lessons) rows = Harder(rows, i + 1, round, new Random(i * 100 + seeds[i]));
            string level = Level(i + 1, rows);
            if (level is null) wrong.Add(i + 1);
            else yield return new GeneratedFile(Folder + "csv/" + (i + 1) + ".txt", level);
        }
        if (wrong.Count > 0) throw new InvalidOperationException("levels of the bubble shooter that nobody can win, or where something does not hang from the top: " + string.Join(", ", wrong));
    }

    static char Painted(char sign, string palette) => sign switch
    {
        >= 'a' and <= 'e' => palette[sign - 'a'], >= 'A' and <= 'E' => char.ToUpperInvariant(palette[sign - 'A']), _ => sign,
    };

    /// <summary>
    /// Later levels are fuller: strange colours break up their groups, more cubs wait, and from the second round on rows hang above
    /// and something lies between that does not match.
    /// </summary>
    static string[] Harder(string[] rows, int number, int round, Random random)
    {
        string colours = string.Concat(string.Concat(rows).Where("bgrvyo".Contains).Distinct());
        // An even number, or the cells would lose their neighbours.
        IEnumerable<string> above = Enumerable.Range(0, round * 2).Select(_ => Row()).ToArray();
        char[][] harder = above.Concat(rows).Select(row => row.ToCharArray()).ToArray();
        float mixed = Math.Min(0.1f + number * 0.005f, 0.4f);
        foreach (char[] row in harder)
            for (int i = 0; i < row.Length; i++)
                if (colours.Contains(row[i]) && random.NextSingle() < mixed) row[i] = colours[random.Next(colours.Length)];
        string between = round == 1 ? "#n*" : "*%#";
        for (int i = 0; i < round * 3; i++) Change(_ => between[random.Next(between.Length)]);
        for (int i = 0; i < Math.Min(number / 12, 4); i++) Change(char.ToUpperInvariant);
        return harder.Select(row => new string(row)).ToArray();

        void Change(Func<char, char> change)
        {
            int row = random.Next(1, harder.Length), column = random.Next(BubbleField.Columns);
            if (colours.Contains(harder[row][column])) harder[row][column] = change(harder[row][column]);
        }

        string Row()
        {
            var row = new StringBuilder();
            while (row.Length < BubbleField.Columns) row.Append(colours[random.Next(colours.Length)], random.Next(1, 4));
            return row.ToString(0, BubbleField.Columns);
        }
    }

    /// <returns>Null for a field with a fault.</returns>
    static string Level(int number, string[] rows)
    {
        var field = new BubbleField(rows);
        if (!field.hangs) return null;
        (int shots, int score)[] tries = Enumerable.Range(0, Tries).Select(seed => new BubblePlayer(number * 10 + seed).Play(field)).OfType<(int, int)>().Order().ToArray();
        if (tries.Length < Tries / 2 + 1) return null;
        // Twice what one needs on a good day, and room for a bad one.
        int moves = Math.Max(8, (int)MathF.Ceiling(MathF.Max(tries[tries.Length / 2].shots * 1.9f, tries[^1].shots * 1.5f)) + 3);
        // Whoever frees the cubs quickly has popped little: that must be enough for the third star.
        int best = tries.Min(one => one.score) / 10 * 9;
        // A lamp whose colour does not occur could never fill.
        int Switch(int from, char colour) => number >= from && field.colours.Contains(colour) ? 1 : 0;
        var text = new StringBuilder($"MODE 2\nSIZE 11/70\nLIMIT 0/{moves}\nCOLOR LIMIT {field.colours.Length}\nSTARS 10/{best * 6 / 10}/{best}\n");
        text.Append($"POWERUPS {Switch(8, 'r')}/{Switch(16, 'g')}/{Switch(12, 'b')}/{Switch(20, 'y')}\n");
        foreach (string row in rows) text.AppendJoin(' ', row.Select(sign => Catalogue.IndexOf(sign))).Append('\n');
        return text.ToString();
    }
}
