/*
 * Turns a level written as text into places, and those into a rope puzzle. The constructor parts
 * the rows into map and signs, walks the map cell by cell, and has Read make a fish or a pickup of
 * each sign explained there. Then it joins pegs to ropes and checks the distances; a level that
 * breaks a rule throws a FormatException. Puzzle and Begin only work on the filled lists, and
 * Begin needs pegs and ropes in the order in which the constructor left them.
 */
using System.Globalization;
using Engine;
using RiveraDazo.ZadeDud;

namespace Art;

/// <summary>What a map of a level with ropes says.</summary>
public sealed class RopeBoard
{
    const float Step = 0.5f;

    /// <summary>What is nearer to each other cannot be told apart, by fingers or by mouths.</summary>
    const float Apart = 1;

    /// <param name="goals">Where a patrol turns, or how far a lunging fish looks.</param>
    public sealed record Thing(Vector2 place, string kind, int fight, FishType type, Vector2[] goals, RopePuzzle.Pickup pickup);

    public readonly List<Vector2> points = [], pegs = [], bossPlaces = [];
    public readonly List<(Vector2 from, Vector2 to)> ropes = [];
    public readonly List<Thing> things = [];
    public readonly Vector2 start;
    /// <summary>
    /// Null where the map has no E; Puzzle then puts the exit at infinity.
    /// </summary>
    public readonly Vector2? exit;

    /// <summary>Straight pieces of water, for the walls.</summary>
    public readonly List<(Vector2 first, Vector2 last)> channels = [];

    public RopeBoard(string[] level)
    {
        // A space decides: rows without one are the map, rows with one explain a sign, as in "B
        // shark 40 patrol 3,0". So a map row must not hold a space.
        string[] map = [.. level.Where(row => !row.Contains(' '))];
        Dictionary<char, string[]> signs = level.Where(row => row.Contains(' ')).ToDictionary(row => row[0], row => row[2..].Split(' '));
        if (map.FirstOrDefault(row => row.Length != map[0].Length) is { } odd) throw new FormatException($"'{odd}' is not as long as the first row");
        // With an odd width the middle column lies at x = 0: of 9 cells, column 4 gives (4 - 4) *
        // 0.5.
        if (map[0].Length % 2 == 0) throw new FormatException($"'{map[0]}' has an even number of cells; he swims on whole ones, so write an odd one");
        // Sorted, so that ropes come in the order of their letters, wherever they stand on the
        // map; Begin numbers the ends by that order.
        var ends = new SortedDictionary<char, List<Vector2>>();
        // Rows count downwards but y grows upwards: of 10 rows, row 0 lies at (5 - 0) * 0.5 - 0.5
        // = 2.
        Vector2 Place(int row, int column) => new((column - map[0].Length / 2) * Step, (map.Length / 2 - row) * Step - Step);
        // Outside the map is no water, so a run also ends at the edge.
        bool IsWater(int row, int column) => row >= 0 && row < map.Length && column >= 0 && column < map[0].Length && map[row][column] is var sign && sign != '#' && sign != 'o' && !char.IsAsciiLetterLower(sign);
        for (int row = 0; row < map.Length; row++)
            for (int column = 0; column < map[row].Length; column++)
            {
                char sign = map[row][column];
                Vector2 place = Place(row, column);
                if (sign == '#') continue;
                if (sign == 'o') pegs.Add(place);
                else if (char.IsAsciiLetterLower(sign))
                {
                    pegs.Add(place);
                    if (!ends.TryGetValue(sign, out List<Vector2> rope)) ends[sign] = rope = [];
                    rope.Add(place);
                }
                else
                {
                    // Only the leftmost cell of a run starts a channel, so each run is added once;
                    // a single cell gives none.
                    if (!IsWater(row, column - 1) && IsWater(row, column + 1))
                    {
                        int last = column;
                        while (IsWater(row, last + 1)) last++;
                        channels.Add((place, Place(row, last)));
                    }
                    // The same for upright runs, from the lowest cell up.
                    if (!IsWater(row + 1, column) && IsWater(row - 1, column))
                    {
                        int last = row;
                        while (IsWater(last - 1, column)) last--;
                        channels.Add((place, Place(last, column)));
                    }
                    bool isBoss = signs.TryGetValue(sign, out string[] words) && words[^1] == "boss";
                    // Fish, pickups, start and exit are also points to swim to; '~' is water
                    // without a point, and the boss's own cell is none either.
                    if (sign != '~' && !isBoss) points.Add(place);
                    if (sign == 'S') start = place;
                    else if (sign == 'E') exit = place;
                    else if (sign == '!') bossPlaces.Add(place);
                    else if (words is not null) things.Add(Read(place, words));
                    else if (sign is not ('.' or '~')) throw new FormatException($"'{sign}' is told nowhere above the map");
                }
            }
        foreach ((char name, List<Vector2> rope) in ends) ropes.Add(rope.Count == 2 ? (rope[0], rope[1]) : throw new FormatException($"'{name}' names {rope.Count} pegs, but a rope has two"));
        // Pegs and things are checked apart, so a fish may be near a peg. Neighbours are 0.5 apart
        // and diagonal ones 0.71, both too near; with one cell between it is exactly 1, which
        // passes. The message counts from 1, and only map rows.
        foreach (Vector2[] all in new[] { [.. pegs], things.ConvertAll(one => one.place).ToArray() })
            foreach (Vector2 one in all)
                if (all.Any(other => other != one && Vector2.Distance(one, other) < Apart)) throw new FormatException($"something stands too near to another one at column {one.x / Step + map[0].Length / 2 + 1}, row {map.Length / 2 - one.y / Step}; leave a cell between them");
    }

    /// <summary>
    /// "+5" or "x2" becomes a pickup without a kind; other signs are a fish with its number, then
    /// perhaps what it does and its goals.
    /// </summary>
    static Thing Read(Vector2 place, string[] words)
    {
        int Whole(string word) => int.Parse(word, CultureInfo.InvariantCulture);
        if (words[0][0] is '+' or 'x') return new(place, null, 0, FishType.Enemy, [], new(place, words[0][0] == '+' ? AddItemType.Add : AddItemType.Multiply, Whole(words[0][1..])));
        FishType type = words.Length < 3 ? FishType.Enemy : words[2] switch
        {
            "patrol" => FishType.Patrol, "lunge" => FishType.Hurting, "boss" => FishType.Boss,
            _ => throw new FormatException($"'{words[2]}' is nothing that a fish does; write patrol, lunge or boss"),
        };
        // Goals are written in cells from the fish's own place, with y upwards: "3,0" lies 1.5 to
        // the right.
        return new(place, words[0], Whole(words[1]), type, [.. words.Skip(3).Select(pair => place + new Vector2(Whole(pair.Split(',')[0]), Whole(pair.Split(',')[1])) * Step)], null);
    }

    public RopePuzzle Puzzle() => new()
    {
        points = [.. points], pegs = [.. pegs], start = start, exit = exit ?? Vector2.one * float.PositiveInfinity, bossPlaces = [.. bossPlaces],
        boss = things.Find(one => one.type == FishType.Boss)?.fight ?? 0,
        fish = [.. things.Where(one => one.pickup is null && one.type != FishType.Boss).Select(one => new RopePuzzle.Fish(one.place, one.fight, one.goals))],
        pickups = [.. things.Where(one => one.pickup is not null).Select(one => one.pickup)],
    };

    /// <summary>
    /// For each peg, the numbers of the rope ends on it: rope i has 2 * i and 2 * i + 1. Pegs a, o,
    /// a in map order give [0], [], [1]. Places are compared as they are, which works because ropes
    /// hold the very values of pegs.
    /// </summary>
    public RopePuzzle.State Begin(int fight) => Puzzle().Begin(fight, [.. pegs.Select(peg => ropes.Index().SelectMany(rope => new[] { (rope.Item.from, 2 * rope.Index), (rope.Item.to, 2 * rope.Index + 1) }).Where(end => end.Item1 == peg).Select(end => end.Item2).ToArray())]);
}
