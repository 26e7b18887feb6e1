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
    const string Catalogue = ".bgrvyo?BGRVYO@#*%nFPWT";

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
            if (round > 0) rows = Harder(rows, round, new Random(i));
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

    /// <summary>One more row above in the second round, two in the third; here and there something that does not match.</summary>
    static string[] Harder(string[] rows, int round, Random random)
    {
        string colours = string.Concat(string.Concat(rows).Where("bgrvyo".Contains).Distinct());
        // An even number, or the cells would lose their neighbours.
        string[] above = [Row(), Row()];
        string changes = round == 1 ? "#n" : "*%#";
        var harder = above.Concat(rows).Select(row => row.ToCharArray()).ToArray();
        for (int i = 0; i < 2 + round * 2; i++)
        {
            int row = random.Next(1, harder.Length), column = random.Next(BubbleField.Columns);
            if (colours.Contains(harder[row][column])) harder[row][column] = changes[random.Next(changes.Length)];
        }
        return harder.Select(row => new string(row)).ToArray();

        string Row()
        {
            var row = new StringBuilder();
            while (row.Length < BubbleField.Columns) row.Append(colours[random.Next(colours.Length)], random.Next(2, 4));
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
        int moves = (int)MathF.Ceiling(tries[1].shots * spare) + 3, best = tries[1].score + 60;
        // A lamp whose colour does not occur could never fill.
        int Switch(int from, char colour) => number >= from && field.colours.Contains(colour) ? 1 : 0;
        var text = new StringBuilder($"MODE 2\nSIZE 11/70\nLIMIT 0/{moves}\nCOLOR LIMIT {field.colours.Length}\nSTARS 10/{best * 6 / 10}/{best}\n");
        text.Append($"POWERUPS {Switch(8, 'r')}/{Switch(16, 'g')}/{Switch(12, 'b')}/{Switch(20, 'y')}\n");
        foreach (string row in rows) text.AppendJoin(' ', row.Select(sign => Catalogue.IndexOf(sign))).Append('\n');
        return text.ToString();
    }
}
