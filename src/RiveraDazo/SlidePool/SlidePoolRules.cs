namespace SlidePoolEnter;

/// <summary>The rule without a scene: enough to find the shortest answer.</summary>
public sealed class SlidePoolRules
{
    /// <summary>What stands for the codes 0 to 7 in a map.</summary>
    public const string Signs = ".#~eP123";

    /// <summary>Rows and cells a step, in the order in which the game numbers its swipes: down, up, right, left.</summary>
    public static readonly (int x, int y)[] ways = [(1, 0), (-1, 0), (0, 1), (0, -1)];

    /// <summary>The player first, then everybody else in the order of the map, as rows times width plus cells.</summary>
    public int[] start { get; }
    public string[] rows { get; }
    public int wide { get; }

    public SlidePoolRules(string[] rows)
    {
        (this.rows, wide) = (rows, rows[0].Length);
        string all = string.Concat(rows);
        start = [all.IndexOf('P'), .. all.Index().Where(c => c.Item == 'e').Select(c => c.Index)];
    }

    /// <param name="cells">Codes of <see cref="Cell"/>. One that means nothing stops everybody.</param>
    public SlidePoolRules(List<List<int>> cells) : this([.. cells.Select(row => string.Concat(row.Select(code => code >= 0 && code < Signs.Length ? Signs[code] : '#')))]) { }

    public char At(int place) => rows[place / wide][place % wide] is var sign && sign is 'e' or 'P' ? '.' : sign;

    /// <summary>Where all stand after a swipe; null when the player falls.</summary>
    public int[] Swipe(int[] places, int way)
    {
        int step = ways[way].x * wide + ways[way].y, mover = 0;
        int[] next = [.. places];
        int at = places[0];
        while (true)
        {
            at += step;
            int hit = Array.IndexOf(places, at);
            char sign = At(at);
            if (hit < 0 && sign == '.') continue;
            if (hit < 0)
            {
                next[mover] = at - step;
                if (sign == '#') return next;
                return mover == 0 ? null : [.. next.Where((_, i) => i != mover)];
            }
            int behind = at;
            do behind += step;
            while (Array.IndexOf(places, behind) >= 0);
            next[mover] = At(behind) == '#' ? at - step : at;
            mover = hit;
        }
    }

    /// <summary>The shortest row of swipes that leaves the player alone on the deck; null when there is none.</summary>
    public List<int> Solve()
    {
        static string Key(int[] places) => places[0] + ":" + string.Join(",", places.Skip(1).Order());
        var before = new Dictionary<string, (string from, int way)> { [Key(start)] = default };
        var open = new Queue<int[]>([start]);
        while (open.TryDequeue(out int[] places))
        {
            string from = Key(places);
            for (int way = 0; way < ways.Length; way++)
            {
                if (Swipe(places, way) is not { } next || !before.TryAdd(Key(next), (from, way))) continue;
                if (next.Length > 1)
                {
                    open.Enqueue(next);
                    continue;
                }
                var answer = new List<int>();
                for (string at = Key(next); before[at].from is { } last; at = last) answer.Insert(0, before[at].way);
                return answer;
            }
        }
        return null;
    }
}
