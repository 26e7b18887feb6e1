using System.Text;

namespace Art;

/// <summary>
/// The levels of the tile stack, from "levels.map". The first line of each says how many animals there are, the background, and "fixed" where the
/// tiles stay as they are drawn; all others are dealt anew in play. Layers follow, the lowest first, parted by a line with a "+", after which the next
/// one may be moved by half tiles: "+ 1 0". Each is centred, so one with a row less lies on the gaps of the one below. # is a tile, a letter one with a
/// certain animal, a dot a gap.
/// </summary>
sealed class DadUderuLevels : Generator
{
    internal const string Folder = "riveradazo/daduderu/";

    internal static readonly string[] Animals = ["frog", "pig", "chick", "whale", "fox", "octopus", "panda", "ladybird", "dino", "bear", "mouse", "rabbit"];

    public override IEnumerable<GeneratedFile> Make() =>
        LevelMaps(Folder).Select((rows, i) => new GeneratedFile(Folder + "level" + (i + 1) + ".txt", Level(i + 1, rows)));

    static string Level(int number, string[] rows)
    {
        string[] head = rows[0].Split(' ');
        int kinds = int.Parse(head[0]);
        bool isFixed = head.Contains("fixed");
        var tiles = new SortedDictionary<(int y, int x, int z), int>();
        int layer = 0, dealt = 0;
        for (int from = 1; from < rows.Length; layer++)
        {
            int to = Array.FindIndex(rows, from, row => row[0] == '+');
            if (to < 0) to = rows.Length;
            int[] moved = from > 1 && rows[from - 1].Length > 1 ? [.. rows[from - 1][2..].Split(' ').Select(int.Parse)] : [0, 0];
            for (int r = from; r < to; r++)
                for (int c = 0; c < rows[r].Length; c++)
                    if (rows[r][c] is not '.' and char sign)
                        tiles.Add((layer, 2 * c + 1 - rows[r].Length + moved[0], to + from - 1 - 2 * r + moved[1]), sign == '#' ? dealt++ / 3 % kinds : sign - 'a');
            from = to + 1;
        }
        if (tiles.Values.CountBy(kind => kind).Any(kind => kind.Value % 3 != 0)) throw new FormatException($"{Folder}levels.map: level {number} has {tiles.Count} tiles; each animal must come 3, 6, 9 ... times");

        (int left, int right) = (tiles.Keys.Min(place => place.x), tiles.Keys.Max(place => place.x));
        (int near, int far) = (tiles.Keys.Min(place => place.z), tiles.Keys.Max(place => place.z));
        // Each level begins with other animals, so that neighbours look different.
        int first = isFixed ? 0 : number * 5;
        var text = new StringBuilder($"{layer - 1},{left},{right},{near},{far},{!isFixed},False,{head[1]}@");
        text.AppendJoin(',', Animals.Select((_, i) => Animals[(first + i) % Animals.Length]));
        for (int y = 0; y < layer; y++)
        {
            text.Append('@').Append(y);
            for (int z = near; z <= far; z++)
                text.Append('\n').AppendJoin(',', Enumerable.Range(left, right - left + 1).Select(x => tiles.TryGetValue((y, x, z), out int kind) ? kind.ToString() : ""));
        }
        return text.ToString();
    }
}
