using System.Globalization;
using System.Text;

namespace Art;

/// <summary>
/// Writes the towers that "levels.map" tells of. A level begins with the shape of its layers; then each row says how many layers, and
/// where their walls are: <c>8 x...x....</c>. As each layer is turned against the one above, walls go back by three places from one
/// to the next, and stand in a gentle spiral. A row may say after how many layers it goes on by one place more: <c>12 x........ 4</c>.
/// </summary>
sealed class BallSmashLevels : Generator
{
    const int Segments = 9, Back = 3;

    public override IEnumerable<GeneratedFile> Make() => LevelMaps(BallSmashSegments.Folder).Select((rows, i) =>
        new GeneratedFile(BallSmashSegments.Folder + "tablecsv/level" + (i + 1) + ".csv", Tower(i + 1, rows)));

    static string Tower(int level, string[] rows)
    {
        var text = new StringBuilder("id,shape,walls\n");
        rows = [.. rows.Where(row => !row.StartsWith('#'))];
        int layer = 0;
        foreach (string row in rows.Skip(1))
        {
            string[] words = row.Split(' ');
            if (words.Length < 2 || words[1].Length != Segments) throw new InvalidOperationException($"level {level} of the tower: a row has a number and {Segments} places, not '{row}'");
            int every = words.Length > 2 ? int.Parse(words[2], CultureInfo.InvariantCulture) : 0;
            for (int i = 0; i < int.Parse(words[0], CultureInfo.InvariantCulture); i++, layer++)
            {
                int moved = Back * layer + (every != 0 ? i / every : 0);
                IEnumerable<int> walls = Enumerable.Range(0, Segments).Select(place => words[1][((place + moved) % Segments + Segments) % Segments] == 'x' ? 1 : 0);
                text.Append(layer + 1).Append(',').Append(rows[0]).Append(",\"").AppendJoin(',', walls).Append("\"\n");
            }
        }
        return text.ToString();
    }
}
