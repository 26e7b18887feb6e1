namespace Games.Tests;

/// <summary>
/// A house as its map tells it, with the man on his way from one thing that he meets to the next. It finds the fewest swaps that
/// bring him to the toilet, before he starts or while he walks.
/// </summary>
public sealed class FindToiletHouse
{
    /// <summary>Half a walker, half a house, and how far stairs carry him sideways.</summary>
    const float Body = 18, Side = 330, Across = 133;

    /// <summary>Swaps one can still think of, and things he may meet on one way.</summary>
    const int MostSwaps = 6, MostMeetings = 60;

    public enum End { None, Won, Caught }

    /// <summary>A room: what stands where in it, and whether it may be dragged.</summary>
    public sealed record Room(string Things, bool IsFixed)
    {
        public bool IsBig => Things.Length > Places.Length;
    }

    /// <summary>Where he is, and what he has changed. Shut are the ladders and stairs that he has just left, Done the keys he took.</summary>
    sealed record Walker(int Row, float X, int Dir, string Shut, string Done, bool RedOff, bool GreenOff);

    sealed record Thing(char Kind, float X, string Id, bool IsBelow);

    /// <summary>One swap of two rooms, in the order of the map, and where he is at that moment: his row, his place in it, and his direction.</summary>
    public sealed record Swap(int Dragged, int Target, int Row, float X, int Dir, bool IsStanding);

    public static readonly int[] Places = [58, 165, 272];

    /// <summary>Half as wide as each thing is for him.</summary>
    static readonly Dictionary<char, float> halves = new()
    {
        ['o'] = 2, ['p'] = 2, ['f'] = 2, ['u'] = 2, ['L'] = 2, ['|'] = 15, ['s'] = 18, ['x'] = 4, ['c'] = 26, ['r'] = 4, ['g'] = 4, ['R'] = 4, ['G'] = 4, ['1'] = 5, ['2'] = 5, ['k'] = 10, ['T'] = 10,
    };

    public readonly List<Room> Rooms = new();

    /// <summary>By their numbers, from above.</summary>
    readonly int[][] start;
    readonly Walker first;
    readonly int keys;

    public FindToiletHouse(IEnumerable<string> rows)
    {
        var all = new List<int[]>();
        foreach (string row in rows)
        {
            var numbers = new List<int>();
            foreach (string token in row.Split(' ', StringSplitOptions.RemoveEmptyEntries))
            {
                numbers.Add(Rooms.Count);
                string things = token.TrimStart('!');
                int man = things.IndexOfAny(['<', '>']);
                if (man >= 0) first = new Walker(all.Count, Place(numbers.Count - 1, man), things[man] == '>' ? 1 : -1, "", "", false, false);
                Rooms.Add(new Room(things, token[0] == '!'));
            }
            all.Add([.. numbers]);
        }
        start = [.. all];
        keys = Rooms.Sum(r => r.Things.Count(c => c == 'k'));
    }

    static float Place(int column, int place) => -Side + (column + place / 3) * Side + Places[place % 3];

    IEnumerable<Thing> Things(int[][] house, int row, bool isBelow)
    {
        if (row < 0 || row >= house.Length) yield break;
        for (int column = 0; column < house[row].Length; column++)
        {
            string things = Rooms[house[row][column]].Things;
            for (int i = 0; i < things.Length; i++)
                if (things[i] is not ('.' or '<' or '>') && (!isBelow || things[i] is 'L' or '/' or '\\'))
                    yield return new Thing(things[i], Place(column, i), house[row][column] + "" + i + " ", isBelow);
        }
    }

    /// <summary>Where his middle is when he meets a thing, or nothing if he does not.</summary>
    static float? Meets(Thing thing, Walker w)
    {
        if (thing.Kind is '/' or '\\')
        {
            int leads = thing.Kind == '/' ? 1 : -1;
            // Their shape lies around a point beside their middle, and he takes them one way only.
            float foot = thing.X - leads * 23;
            return thing.IsBelow ? w.Dir == -leads ? foot + leads * 93.5f : null : w.Dir == leads ? foot - leads * 43 : null;
        }
        return thing.X - w.Dir * (halves[thing.Kind] + Body);
    }

    /// <summary>To the next thing or room.</summary>
    Walker Walk(int[][] house, Walker w, out End end)
    {
        end = End.None;
        Thing met = null;
        float at = w.Dir * (Side - Body);
        foreach (Thing thing in Things(house, w.Row, false).Concat(Things(house, w.Row + 1, true)))
            if (!w.Shut.Contains(thing.Id) && !w.Done.Contains(thing.Id) && Meets(thing, w) is { } x && (x - w.X) * w.Dir > 0.5f && (at - x) * w.Dir > 0) (met, at) = (thing, x);
        // Between two rooms is a moment at which a swap matters.
        if (w.X * w.Dir < -0.1f && at * w.Dir > 12) return w with { X = w.Dir * 12 };
        w = w with { X = at };
        switch (met?.Kind)
        {
            case null or '|': return w with { Dir = -w.Dir, Shut = "" };
            case 'o' or 'p' or 'f': return Fall(house, w, out end);
            // Only who comes from the right slides, and that far.
            case 'u': return w.Dir > 0 ? w : Fall(house, w with { X = w.X - Across }, out end);
            case 'L' or '/' or '\\':
                float side = met.Kind == 'L' ? 0 : w.Dir * Across;
                return Arrive(house, w with { Row = w.Row + (met.IsBelow ? 1 : -1), X = w.X + side, Shut = w.Shut + met.Id }, out end);
            case '1' or '2':
                for (int row = 0; row < house.Length; row++)
                    if (Things(house, row, false).FirstOrDefault(t => t.Kind == met.Kind && t.Id != met.Id) is { } other) return Arrive(house, w with { Row = row, X = other.X, Shut = "" }, out end);
                return w;
            default: return Touch(met, w, out end);
        }
    }

    Walker Touch(Thing thing, Walker w, out End end)
    {
        end = End.None;
        switch (thing.Kind)
        {
            case 's' or 'x' or 'c': end = End.Caught; break;
            case 'r' or 'g': if (!(thing.Kind == 'r' ? w.RedOff : w.GreenOff)) end = End.Caught; break;
            case 'R': return w with { RedOff = !w.RedOff };
            case 'G': return w with { GreenOff = !w.GreenOff };
            case 'k': return w with { Done = w.Done + thing.Id };
            case 'T': if (w.Done.Count(c => c == ' ') == keys) end = End.Won; break;
        }
        return w;
    }

    /// <summary>He touches what stands where he comes out.</summary>
    Walker Arrive(int[][] house, Walker w, out End end)
    {
        end = End.None;
        foreach (Thing thing in Things(house, w.Row, false))
            if (end == End.None && !w.Done.Contains(thing.Id) && halves.TryGetValue(thing.Kind, out float half) && MathF.Abs(thing.X - w.X) < half + Body) w = Touch(thing, w, out end);
        return w;
    }

    Walker Fall(int[][] house, Walker w, out End end)
    {
        w = w with { Row = w.Row + 1 };
        end = End.Caught;
        if (w.Row == house.Length) return w;
        if (Things(house, w.Row, false).Any(t => t.Kind is 'o' or 'p' or 'f' && MathF.Abs(t.X - w.X) < 21)) return Fall(house, w, out end);
        return Arrive(house, w, out end);
    }

    /// <summary>The fewest swaps that win, or null.</summary>
    /// <param name="isStanding">All of them before he starts.</param>
    public List<Swap> Solve(bool isStanding)
    {
        var seen = new HashSet<string>();
        var level = new List<(int[][] house, Walker man, int meetings, List<Swap> swaps)> { (start, first, 0, []) };
        for (int depth = 0; depth <= MostSwaps && level.Count > 0; depth++)
        {
            var next = new List<(int[][], Walker, int, List<Swap>)>();
            foreach ((int[][] house, Walker man, int began, List<Swap> swaps) in level)
            {
                Walker w = man;
                for (int meetings = began; meetings < MostMeetings; meetings++)
                {
                    if (!seen.Add(string.Join("/", house.Select(r => string.Join(",", r))) + w)) break;
                    if (!isStanding || meetings == 0)
                        foreach ((int dragged, int target, int[][] changed, Walker carried) in Swaps(house, w)) next.Add((changed, carried, meetings, [.. swaps, new Swap(dragged, target, w.Row, w.X, w.Dir, meetings == 0)]));
                    w = Walk(house, w, out End end);
                    if (end == End.Won) return swaps;
                    if (end == End.Caught) break;
                }
            }
            level = next;
        }
        return null;
    }

    IEnumerable<(int, int, int[][], Walker)> Swaps(int[][] house, Walker w)
    {
        var places = from row in Enumerable.Range(0, house.Length) from column in Enumerable.Range(0, house[row].Length) select (row, column);
        foreach ((int row, int column) a in places)
            foreach ((int row, int column) b in places)
            {
                int one = house[a.row][a.column], two = house[b.row][b.column];
                bool isBig = Rooms[one].IsBig;
                if (one == two || Rooms[one].IsFixed || Rooms[two].IsFixed || (!isBig && Rooms[two].IsBig) || (isBig == Rooms[two].IsBig && one > two)) continue;
                if (isBig && house[b.row].Any(r => Rooms[r].IsFixed)) continue;
                int[][] changed = [.. house.Select(r => (int[])r.Clone())];
                if (isBig) (changed[a.row], changed[b.row]) = (changed[b.row], changed[a.row]);
                else (changed[a.row][a.column], changed[b.row][b.column]) = (two, one);
                int column0 = w.X < 0 ? 0 : 1;
                bool isInA = w.Row == a.row && (isBig || column0 == a.column), isInB = w.Row == b.row && (isBig || column0 == b.column);
                float side = isBig ? 0 : (b.column - a.column) * Side;
                Walker carried = isInA ? w with { Row = b.row, X = w.X + side } : isInB ? w with { Row = a.row, X = w.X - side } : w;
                yield return (one, two, changed, carried);
            }
    }
}
