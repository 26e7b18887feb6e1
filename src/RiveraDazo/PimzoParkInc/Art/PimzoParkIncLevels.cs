using System.Text;

namespace Art;

/// <summary>
/// The yards of the parking jam, from "levels.map". Equal letters but O and V are one car, its capital lies under the left end of its nose. # is a
/// tub of flowers, o a heap of tyres, ^ and v are bollards that rise and sink, up or down at first. A line such as "> A Top" is a move that the first hint shows.
/// </summary>
sealed class PimzoParkIncLevels : Generator
{
    const string Folder = "riveradazo/pimzoparkinc/", Obstacles = "#o^v";

    /// <summary>In the order of the database; a level takes the next one that fits.</summary>
    static readonly (string name, int wide, int length)[] cars = [("mini", 1, 2), ("beetle", 1, 2), ("pickup", 1, 3), ("bus", 1, 4), ("icecream", 2, 3)];
    static readonly string[] obstacles = ["tub", "tyres", "bollard", "lowbollard"];

    public override IEnumerable<GeneratedFile> Make()
    {
        MapLevels maps = LevelMaps(Folder);
        var tutorials = new StringBuilder("type: PimzoParkInc.TutorialDatabase\ntutorials:\n");
        foreach ((int i, string[] lines) in maps.Index())
        {
            string path = Folder + "levels/level" + (i + 1) + ".asset";
            string[] rows = [.. lines.Where(line => line[0] != '>')], steps = [.. lines.Where(line => line[0] == '>')];
            yield return new(path, Level(rows));
            if (steps.Length == 0) continue;
            tutorials.Append($"  - level: {path}\n    steps:\n");
            foreach (string[] step in steps.Select(line => line.Split(' '))) tutorials.Append($"      - {{carId: {step[1][0] - 'A'}, direction: {step[2]}}}\n");
        }
        yield return new(Folder + "tutorials.asset", tutorials.ToString());
        yield return new(Folder + "levels.asset", "type: PimzoParkInc.LevelDatabase\n"
            + List("levels", Enumerable.Range(1, maps.Length).Select(n => "levels/level" + n))
            + List("movableObjects", cars.Select(car => "cars/" + car.name))
            + List("obstacles", obstacles.Select(name => "obstacles/" + name)));
        foreach ((int i, (string name, int wide, int length)) in cars.Index())
            yield return new(Folder + "cars/" + name + ".asset", $"type: PimzoParkInc.MovableObject\nindex: {i}\nsize: {Pair(wide, length)}\n");
        foreach (string name in obstacles) yield return new(Folder + "obstacles/" + name + ".asset", $"type: PimzoParkInc.Obstacle\nsize: {Pair(1, 1)}\n");
    }

    static string Pair(int first, int second) => $"{{firstValue: {first}, secondValue: {second}}}";
    static string List(string field, IEnumerable<string> names) => field + ": [" + string.Join(", ", names.Select(name => Folder + name + ".asset")) + "]\n";

    static string Level(string[] rows)
    {
        (int row, int column, char sign)[] cells = [.. rows.SelectMany((row, r) => row.Select((sign, c) => (r, c, sign)))];
        var text = new StringBuilder($"type: PimzoParkInc.Level\nsize: {Pair(rows[0].Length, rows.Length)}\nobstacles:\n");
        foreach ((int row, int column, char sign) in cells.Where(cell => Obstacles.Contains(cell.sign)))
            text.Append($"  - {{obstacle: {Folder}obstacles/{obstacles[Obstacles.IndexOf(sign)]}.asset, position: {Pair(column, row)}}}\n");
        text.Append("movableObjects:\n");
        foreach (var car in cells.Where(cell => char.IsLetter(cell.sign) && cell.sign != 'o' && cell.sign != 'v').GroupBy(cell => char.ToUpperInvariant(cell.sign)).OrderBy(car => car.Key))
        {
            (int row, int column, _) = car.Single(cell => char.IsUpper(cell.sign));
            int high = car.Max(c => c.row) - car.Min(c => c.row) + 1, wide = car.Max(c => c.column) - car.Min(c => c.column) + 1;
            int angle = high > wide ? row == car.Min(c => c.row) ? 0 : 180 : column == car.Max(c => c.column) ? 90 : 270;
            (string name, int wide, int length)[] fitting = [.. cars.Where(kind => kind.wide == Math.Min(high, wide) && kind.length == Math.Max(high, wide))];
            text.Append($"  - {{movableObject: {Folder}cars/{fitting[car.Key % fitting.Length].name}.asset, position: {Pair(column, row)}, angle: {angle}}}\n");
        }
        return text.ToString();
    }
}
