namespace RiveraDazo.ZadeDud;

/// <summary>
/// The rules of the way: fish swim from point to point of a grid, and ropes that cross their way hold them. It needs no scene, so makers of levels
/// and tests ask it alone. Its searches try every way that never turns back: channels should branch like a tree.
/// </summary>
public sealed class RopeGrid(IReadOnlyList<Vector2> points)
{
    public const float Step = 0.5f;

    /// <summary>A move is so much longer at both ends: a rope across its last point holds it, too.</summary>
    const float Overhang = 1e-5f;

    /// <summary>What the search for a goal tries first, and what that for an open neighbour does.</summary>
    public static readonly Vector2[] searched = [Vector2.down, Vector2.left, Vector2.up, Vector2.right], neighbours = [Vector2.up, Vector2.down, Vector2.right, Vector2.left];

    readonly HashSet<Vector2> known = [.. points];

    /// <summary>Each from peg to peg.</summary>
    public IReadOnlyList<(Vector2 from, Vector2 to)> ropes = [];

    public bool Has(Vector2 point) => known.Contains(point);

    /// <summary>No rope lies across the straight line between two points. Walls do not count.</summary>
    public bool CanPass(Vector2 from, Vector2 to)
    {
        Vector2 more = (to - from).normalized * Overhang, a = from - more, b = to + more;
        foreach ((Vector2 c, Vector2 d) in ropes)
            if (GetIntersection(a, b, c, d, out _) == 1) return false;
        return true;
    }

    /// <returns>1 where two stretches cross or touch, -1 where only their lines do, 0 for parallel ones.</returns>
    public static int GetIntersection(Vector2 a, Vector2 b, Vector2 c, Vector2 d, out Vector2 p)
    {
        p = Vector2.zero;
        if (MathF.Abs(b.y - a.y) + MathF.Abs(b.x - a.x) == 0) return 0;
        float den = (b.y - a.y) * (c.x - d.x) - (b.x - a.x) * (c.y - d.y);
        if (den == 0) return 0;
        p.x = ((b.x - a.x) * (c.x - d.x) * (c.y - a.y) - c.x * (b.x - a.x) * (c.y - d.y) + a.x * (b.y - a.y) * (c.x - d.x)) / den;
        p.y = ((b.y - a.y) * (c.y - d.y) * (c.x - a.x) - c.y * (b.y - a.y) * (c.x - d.x) + a.y * (b.x - a.x) * (c.y - d.y)) / -den;
        return (p.x - a.x) * (p.x - b.x) <= 0 && (p.x - c.x) * (p.x - d.x) <= 0 && (p.y - a.y) * (p.y - b.y) <= 0 && (p.y - c.y) * (p.y - d.y) <= 0 ? 1 : -1;
    }

    /// <summary>The longest way that begins with this step, which no rope holds.</summary>
    public List<Vector2> Longest(Vector2 from, Vector2 step) => Has(from + step) ? Longest(from + step, step, [from]) : [from];

    List<Vector2> Longest(Vector2 node, Vector2 way, List<Vector2> route)
    {
        if (route.Contains(node)) return route;
        route.Add(node);
        List<Vector2> best = null;
        foreach (Vector2 next in Ahead(way))
        {
            List<Vector2> found = Has(node + next) && CanPass(node, node + next) ? Longest(node + next, next, [.. route]) : route;
            if (best is null || found.Count > best.Count) best = found;
        }
        return best;
    }

    /// <summary>Straight on, then to both sides.</summary>
    static Vector2[] Ahead(Vector2 way) => [way, new(way.y, way.x), new(-way.y, -way.x)];

    /// <summary>The shortest way to a goal, or the longest one where none leads there.</summary>
    public (List<Vector2> route, bool reached) Towards(Vector2 from, Vector2 to)
    {
        if (!Has(from) || !Has(to)) return (null, false);
        (List<Vector2> route, bool reached) best = default;
        foreach (Vector2 direction in searched)
        {
            Vector2 step = direction * Step;
            (List<Vector2> route, bool reached) found = Has(from + step) ? Towards(from + step, to, step, [from]) : ([from], false);
            if (best.route is null || Key(found) > Key(best)) best = found;
        }
        return best;

        static int Key((List<Vector2> route, bool reached) way) => way.reached ? 10000 - way.route.Count : way.route.Count;
    }

    (List<Vector2> route, bool reached) Towards(Vector2 node, Vector2 goal, Vector2 way, List<Vector2> route)
    {
        if (node == goal)
        {
            route.Add(node);
            return (route, true);
        }
        if (route.Contains(node)) return (route, false);
        route.Add(node);
        (List<Vector2> route, bool reached) best = default;
        foreach (Vector2 next in Ahead(way))
        {
            (List<Vector2> route, bool reached) found = Has(node + next) && CanPass(node, node + next) ? Towards(node + next, goal, next, [.. route]) : (route, false);
            // Of ways to the goal a later one of the same length wins, of all others the earlier one.
            if (best.route is null || found.reached && (!best.reached || found.route.Count <= best.route.Count) || !found.reached && !best.reached && found.route.Count > best.route.Count) best = found;
        }
        return best;
    }

    /// <summary>How far an enemy comes on its way there. A rope right before it holds it, too.</summary>
    public List<Vector2> Reach(Vector2 from, Vector2 to) => Towards(from, to).route is { Count: > 1 } route && CanPass(from, route[1]) ? route : [from];

    /// <summary>The first step from here that is open.</summary>
    /// <param name="before">Not back to this point.</param>
    /// <param name="here">Where he is.</param>
    /// <param name="step">To the neighbour.</param>
    /// <param name="isFirst">He comes from nowhere.</param>
    public bool OpenStep(Vector2 before, Vector2 here, out Vector2 step, bool isFirst)
    {
        foreach (Vector2 direction in neighbours)
        {
            Vector2 next = here + direction * Step;
            if (!Has(next) || !CanPass(here, next) || !isFirst && next == before) continue;
            step = next - here;
            return true;
        }
        step = Vector2.zero;
        return false;
    }

    /// <summary>The nearest point that has come into view. One to which no way leads does not draw him: he would swim there through the walls.</summary>
    /// <param name="here">Where he is.</param>
    /// <param name="wasHidden">At the end of his last swim.</param>
    /// <param name="found">His own point without one.</param>
    public bool NewInView(Vector2 here, Predicate<Vector2> wasHidden, out Vector2 found)
    {
        foreach (Vector2 point in points.Where(p => !p.Equals(here) && wasHidden(p) && CanPass(here, p)).OrderBy(p => Vector2.Distance(p, here)))
            if (Towards(here, point).reached)
            {
                found = point;
                return true;
            }
        found = here;
        return false;
    }

    /// <summary>Empty when all is closed.</summary>
    public List<Vector2> FirstSwim(Vector2 here) => OpenStep(Vector2.zero, here, out Vector2 step, true) ? Longest(here, step) : [];

    /// <summary>Out, where the way is open; else to what has come into view, and on along the longest way. Null when nothing draws him.</summary>
    public List<Vector2> NextSwim(Vector2 here, Predicate<Vector2> wasHidden, Vector2? exit = null)
    {
        if (exit is { } end && Reach(here, end) is var way && way[^1] == end) return way;
        if (!Has(here) || !NewInView(here, wasHidden, out Vector2 goal)) return null;
        List<Vector2> route = Towards(here, goal).route;
        if (route.Count < 2) return null;
        OpenStep(route[^2], route[^1], out Vector2 step, false);
        return [.. route, .. Longest(goal, step)];
    }
}
