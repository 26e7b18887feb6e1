namespace BrickRunnerEnter;

/// <summary>A drawn course as the runner meets it, without a scene: proves that it can be won, and how. Rows run from far to near.</summary>
public sealed class Way
{
    public const int Wide = 7, Exit = 3;
    const string Arrows = "<>^v";

    /// <summary>To the side and along the course, by direction: left, right, up, down.</summary>
    static readonly (int x, int z)[] steps = [(-1, 0), (1, 0), (0, 1), (0, -1)];

    readonly string[] rows;

    /// <summary>Where one may stand, and how one first came there.</summary>
    readonly Dictionary<Place, (Place from, int way)> first = new();
    readonly List<(Place from, Place to)> reached = new();
    readonly List<(Place from, int way, int boards)> wins = new();

    readonly record struct Place(int x, int z, int boards, string touched);

    public enum End { None, Stands, Lost, Won }

    public Way(string[] rows) => this.rows = rows;

    public int high => rows.Length;

    /// <summary>A sign of the map; beyond the sides of a room are walls, and nothing beside the water.</summary>
    public char At(int x, int z) => z < 0 || z >= high ? '~' : x is < 0 or >= Wide ? IsBridge(rows[^(z + 1)]) ? '~' : '#' : rows[^(z + 1)][x];

    public static bool IsBridge(string row) => row.All(c => c is '~' or '=');

    /// <summary>The fewest swipes that reach the bonus lanes, or null.</summary>
    /// <param name="boards">What he carries into them.</param>
    public List<int> Solve(out int boards)
    {
        Explore();
        boards = wins.Count == 0 ? 0 : wins[0].boards;
        return wins.Count == 0 ? null : [.. SwipesTo(wins[0].from), wins[0].way];
    }

    /// <summary>The most boards that anybody can carry into the bonus lanes.</summary>
    public int Most()
    {
        Explore();
        return wins.Max(w => w.boards);
    }

    /// <summary>Swipes after which he stands somewhere and can never win, or null where there is no such trap.</summary>
    public List<int> Trap()
    {
        Explore();
        var before = reached.ToLookup(r => r.to, r => r.from);
        var good = new HashSet<Place>(wins.Select(w => w.from));
        var open = new Queue<Place>(good);
        while (open.TryDequeue(out Place at))
            foreach (Place earlier in before[at])
                if (good.Add(earlier)) open.Enqueue(earlier);
        return first.Keys.Where(p => !good.Contains(p)).Select(SwipesTo).FirstOrDefault();
    }

    List<int> SwipesTo(Place place)
    {
        var swipes = new List<int>();
        for (; first[place] is { way: >= 0 } step; place = step.from) swipes.Insert(0, step.way);
        return swipes;
    }

    Place Begin()
    {
        int start = string.Concat(rows).IndexOf('S');
        return new Place(start % Wide, high - 1 - start / Wide, 0, "");
    }

    /// <summary>Tries each swipe from each place.</summary>
    void Explore()
    {
        if (first.Count > 0) return;
        Place begin = Begin();
        first[begin] = (begin, -1);
        var open = new Queue<Place>([begin]);
        while (open.TryDequeue(out Place at))
            for (int way = 0; way < 4; way++)
            {
                (End end, Place next) = Slide(at, way);
                if (end == End.Won) wins.Add((at, way, next.boards));
                if (end != End.Stands) continue;
                reached.Add((at, next));
                if (first.TryAdd(next, (at, way))) open.Enqueue(next);
            }
    }

    /// <summary>Whether swipes in this order win.</summary>
    public End Try(IEnumerable<int> swipes)
    {
        Place at = Begin();
        foreach (int way in swipes)
        {
            (End end, Place next) = Slide(at, way);
            if (end is End.Lost or End.Won) return end;
            if (end == End.Stands) at = next;
        }
        return End.Stands;
    }

    (End, Place) Slide(Place at, int way)
    {
        (int x, int z, int boards, string touched) = at;
        var used = new SortedSet<string>(touched.Split(' ', StringSplitOptions.RemoveEmptyEntries), StringComparer.Ordinal);
        (int x, int z)? safe = null;
        bool moved = false;
        Place Here() => new(x, z, boards, string.Join(' ', used));
        for (int turns = 0; turns < 200; turns++)
        {
            (int x, int z) next = (x + steps[way].x, z + steps[way].z);
            char sign = At(next.x, next.z);
            if (next.z >= high && next.x == Exit) return (End.Won, Here());
            if (sign == '~') return moved ? throw new FormatException($"one slides into the water at column {x + 1}, {z + 1} rows from the near end") : (End.None, at);
            if (sign == 'x') return moved ? (End.Lost, at) : (End.None, at);
            if (sign is '#' or 'w') return (moved ? End.Stands : End.None, Here());
            (x, z, moved) = (next.x, next.z, true);
            string key = x + "," + z;
            switch (sign)
            {
                case 'o':
                    if (used.Add(key)) boards++;
                    break;
                case '=' when used.Contains(key):
                    safe = (x, z);
                    break;
                case '=' when boards > 0:
                    used.Add(key);
                    boards--;
                    safe = (x, z);
                    break;
                case '=':
                    // Back over the boards that he has laid; without any he has gained nothing.
                    if (safe is not { } back) return (End.None, at);
                    (x, z) = back;
                    return (End.Stands, Here());
                case 's':
                    return (End.Stands, Here());
                case >= '0' and <= '3':
                    way = PlayerControl.Turn(sign - '0', way);
                    break;
                case 'T':
                    int to = string.Concat(rows).IndexOf('t');
                    (x, z) = (to % Wide, high - 1 - to / Wide);
                    return (End.Stands, Here());
                default:
                    if (Arrows.Contains(sign)) way = Arrows.IndexOf(sign);
                    break;
            }
        }
        throw new FormatException("one slides in a circle");
    }
}
