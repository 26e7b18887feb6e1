using System.Text;

namespace Packer.Kit;

/// <summary>
/// The levels of the bubble shooter. "levels.map" has the fields with colours from a to e; a capital holds a cub, @ is a cub in
/// stone. Three rounds are made of them: as they are, in other colours with stones that must fall, and with more rows and ice. The
/// moves follow from what a player needs who tries each level out.
/// </summary>
sealed class DadorevUvurazLevels : Generator
{
    const string Folder = "riveradazo/dadorevuvuraz/";

    /// <summary>All signs of a field, each at its place in the catalogue.</summary>
    public const string Catalogue = ".bgrvyo?BGRVYO@#*%nFPWT";

    /// <summary>The first levels stay as they are written.</summary>
    const int Lessons = 5;

    /// <summary>For each level the first number of its chance. Forty were tried, and these give fields that last as long as their place asks.</summary>
    static readonly int[] seeds =
    [
        0, 0, 0, 0, 0, 0, 4, 3, 22, 5, 30, 3, 5, 21, 3, 1, 24, 13, 30, 2, 3, 33, 30, 3, 25, 10, 28, 10, 20, 14, 22, 34, 0, 23, 5, 36, 4, 19, 7, 11, 0,
        22, 22, 4, 1, 3, 12, 4, 4, 13, 9, 10, 30, 7, 22, 34, 2, 1, 26, 29, 14, 33, 18, 1, 4, 37, 3, 23, 22, 9, 22, 2, 29, 20, 15, 2, 7, 24, 30, 15,
        34, 17, 0, 28, 19, 25, 38, 2, 10, 2, 18, 23, 3, 9, 34, 13, 15, 7, 11, 2, 2, 15, 25, 24, 16,
    ];

    static readonly string[] palettes = ["yrbgv", "rbygo", "gvyrb", "boryg", "vygrb", "oygbr"];

    public override IEnumerable<GeneratedFile> Make()
    {
        string[][] maps = LevelMaps(Folder);
        var wrong = new List<int>();
        for (int i = 0; i < maps.Length * 3; i++)
        {
            (int round, int map) = (i / maps.Length, i % maps.Length);
            string palette = palettes[(map + round * 2) % palettes.Length];
            string[] rows = maps[map].Select(row => string.Concat(row.Select(sign => Painted(sign, palette)))).ToArray();
            if (i >= Lessons) rows = Harder(rows, i + 1, round, new Random(i * 100 + seeds[i]));
            string level = Level(i + 1, rows);
            if (level is null) wrong.Add(i + 1);
            else yield return new GeneratedFile(Folder + "csv/" + (i + 1) + ".txt", Encoding.UTF8.GetBytes(level));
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
        (int shots, int score)[] tries = Enumerable.Range(0, 3).Select(seed => new BubblePlayer(number * 10 + seed).Play(field)).OfType<(int, int)>().Order().ToArray();
        if (tries.Length < 3) return null;
        // Generous at first; in the end there is little more than one needs.
        float spare = 1.7f - 0.4f * Math.Min(number, 70) / 70;
        int moves = (int)MathF.Ceiling(MathF.Max(tries[1].shots * spare, tries[2].shots * 1.15f)) + 2, best = tries[1].score + 60;
        // A lamp whose colour does not occur could never fill.
        int Switch(int from, char colour) => number >= from && field.colours.Contains(colour) ? 1 : 0;
        var text = new StringBuilder($"MODE 2\nSIZE 11/70\nLIMIT 0/{moves}\nCOLOR LIMIT {field.colours.Length}\nSTARS 10/{best * 6 / 10}/{best}\n");
        text.Append($"POWERUPS {Switch(8, 'r')}/{Switch(16, 'g')}/{Switch(12, 'b')}/{Switch(20, 'y')}\n");
        foreach (string row in rows) text.AppendJoin(' ', row.Select(sign => Catalogue.IndexOf(sign))).Append('\n');
        return text.ToString();
    }
}
