using Engine;

namespace Art;

/// <summary>
/// The rules of the worm on a drawn map, without a scene: enough to find a way through a level before anybody plays it.
/// A "#" is a wall, "^" spikes, "*" a gear, "o" food, "b" a crate, "e" the exit; the worm's parts are digits, its head 0.
/// </summary>
public sealed class WormBoard
{
    const int Deep = 20;

    public static readonly Vector2Int Up = new(0, 1), Down = new(0, -1), Left = new(-1, 0), Right = new(1, 0);

    /// <summary>What never moves. All positions of a level share it.</summary>
    readonly Dictionary<Vector2Int, char> ground;
    readonly HashSet<Vector2Int> food, boxes;

    /// <summary>Head first.</summary>
    public Vector2Int[] Worm { get; private set; }
    public bool IsWon { get; private set; }

    public WormBoard(string map)
    {
        string[] rows = map.Split('\n');
        var all = rows.SelectMany((row, i) => row.Select((sign, x) => (sign, at: new Vector2Int(x, rows.Length - 1 - i)))).ToList();
        HashSet<Vector2Int> Where(char sign) => all.Where(c => c.sign == sign).Select(c => c.at).ToHashSet();
        ground = all.Where(c => "#^*e".Contains(c.sign)).ToDictionary(c => c.at, c => c.sign);
        (food, boxes) = (Where('o'), Where('b'));
        Worm = all.Where(c => char.IsDigit(c.sign)).OrderBy(c => c.sign).Select(c => c.at).ToArray();
    }

    WormBoard(WormBoard before)
    {
        ground = before.ground;
        (food, boxes, Worm) = ([.. before.food], [.. before.boxes], [.. before.Worm]);
    }

    /// <summary>Equal for equal positions.</summary>
    public string Key => string.Join(" ", Worm) + "|" + string.Join(" ", boxes.OrderBy(b => b.x).ThenBy(b => b.y)) + "|" + food.Count;

    char At(Vector2Int place) => boxes.Contains(place) ? 'b' : food.Contains(place) ? 'o' : Worm.Contains(place) ? 'w' : ground.GetValueOrDefault(place, '.');

    static bool IsHazard(char sign) => sign is '^' or '*';

    /// <summary>The position after a move and all that falls; null when it is refused or deadly.</summary>
    public WormBoard After(Vector2Int way)
    {
        var next = new WormBoard(this);
        return next.Move(way) ? next : null;
    }

    bool Move(Vector2Int way)
    {
        Vector2Int ahead = Worm[0] + way;
        switch (At(ahead))
        {
            case 'e':
                return IsWon = true;
            case 'o':
                food.Remove(ahead);
                Worm = [ahead, .. Worm];
                return Fall();
            case 'b' when Push(ahead, way):
                break;
            case '.' when way != Up || !IsColumn():
                break;
            default:
                return false;
        }
        Worm = [ahead, .. Worm[..^1]];
        Settle();
        if (!Fall()) return false;
        Settle();
        return true;
    }

    bool IsColumn() => !Worm.Skip(1).Where((part, i) => part != Worm[i] + Down).Any();

    bool Push(Vector2Int box, Vector2Int way)
    {
        Vector2Int end = box;
        while (boxes.Contains(end)) end += way;
        if (At(end) != '.') return false;
        boxes.Remove(box);
        boxes.Add(end);
        return true;
    }

    bool Fall()
    {
        int distance = Worm.Min(part => Enumerable.Range(1, Deep).FirstOrDefault(d => At(part + Down * d) is '#' or 'b' or 'o' or 'e', Deep + 1) - 1);
        bool isDeadly = distance == Deep || Worm.Any(part => Enumerable.Range(1, distance).Any(d => IsHazard(At(part + Down * d))));
        Worm = Worm.Select(part => part + Down * distance).ToArray();
        return !isDeadly;
    }

    /// <summary>Crates fall, lowest first, until something holds them.</summary>
    void Settle()
    {
        foreach (Vector2Int box in boxes.OrderBy(b => b.y).ToArray())
        {
            boxes.Remove(box);
            int distance = 0;
            while (distance < Deep && (At(box + Down * (distance + 1)) is '.' or '^')) distance++;
            if (distance < Deep) boxes.Add(box + Down * distance);
        }
    }

    /// <summary>The positions on the shortest way to the exit, with the moves that lead there; null when there is none.</summary>
    public List<(Vector2Int way, WormBoard board)> Solve()
    {
        var from = new Dictionary<string, (Vector2Int way, WormBoard board, string before)> { [Key] = default };
        var open = new Queue<WormBoard>([this]);
        while (open.TryDequeue(out WormBoard board))
        {
            string key = board.Key;
            foreach (Vector2Int way in new[] { Right, Left, Up, Down })
            {
                if (board.After(way) is not { } next) continue;
                if (next.IsWon) return [.. Back(key), (way, next)];
                if (from.TryAdd(next.Key, (way, next, key))) open.Enqueue(next);
            }
        }
        return null;

        List<(Vector2Int, WormBoard)> Back(string key)
        {
            var steps = new List<(Vector2Int, WormBoard)>();
            for (; from[key].board is { } board; key = from[key].before) steps.Insert(0, (from[key].way, board));
            return steps;
        }
    }
}
