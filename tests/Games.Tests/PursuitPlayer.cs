/*
 * Picks moves for the police by searching the board ahead, with points turned into indices and the
 * police held as one bit each in a long. Choose tries depth after depth and asks IsGood about each
 * move. IsGood lets the thief give each of his Answers and hands what is left to Wins, which makes
 * the next police move and comes back to IsGood. The table of results lives as long as the object,
 * so the board must stay the same meanwhile.
 */
using RiveraDazo.Kits.Pursuit;

namespace Games.Tests;

/// <summary>Looks ahead on the board of a pursuit game: a move is good when the thief is caught whatever he does.</summary>
sealed class PursuitPlayer
{
    readonly List<MovePoint> points = PointManager.Instance.allPoint;
    readonly int[][] links;
    readonly bool[] isExit, isClosed;
    /// <summary>
    /// The least depth known to win and the greatest known to fail: a win in 3 also answers for 4
    /// and 5, a failure in 3 for 2 and 1.
    /// </summary>
    readonly Dictionary<(long police, int thief), (int wins, int fails)> known = new();

    /// <param name="closed">Points that the police do without.</param>
    public PursuitPlayer(IEnumerable<MovePoint> closed)
    {
        links = points.Select(p => p.connectPointList.Select(next => points.IndexOf(next)).ToArray()).ToArray();
        isExit = points.Select(p => p.pointType == E_PointType.Exit).ToArray();
        isClosed = points.Select(closed.Contains).ToArray();
    }

    /// <summary>Where the thief may go: towards a nearest exit, or anywhere. Empty when he is caught.</summary>
    int[] Answers(long police, int thief)
    {
        int[] free = links[thief].Where(p => (police >> p & 1) == 0).ToArray();
        var found = new HashSet<int>();
        int best = int.MaxValue;
        foreach (int first in free)
        {
            // The thief's own point counts as visited, so no path leads back through it.
            var steps = new Dictionary<int, int> { [thief] = 0, [first] = 1 };
            var ahead = new Queue<int>([first]);
            while (ahead.TryDequeue(out int p))
            {
                if (isExit[p])
                {
                    // An exit in 2 steps drops the first steps that need 3; equals stay together.
                    if (steps[p] < best) found.Clear();
                    if (steps[p] <= best) found.Add(first);
                    best = Math.Min(best, steps[p]);
                    break;
                }
                foreach (int next in links[p])
                    if ((police >> next & 1) == 0 && steps.TryAdd(next, steps[p] + 1)) ahead.Enqueue(next);
            }
        }
        return found.Count > 0 ? found.ToArray() : free;
    }

    bool Wins(long police, int thief, int depth)
    {
        (int wins, int fails) = known.GetValueOrDefault((police, thief), (99, 0));
        if (wins <= depth) return true;
        if (fails >= depth) return false;
        bool found = Moves(police, thief).Any(move => IsGood(police ^ 1L << move.from ^ 1L << move.to, thief, depth - 1));
        known[(police, thief)] = found ? (depth, fails) : (wins, depth);
        return found;
    }

    /// <summary>
    /// With no answers All is true, so a caught thief makes the move good. One with police on all
    /// sides is won without a deeper search.
    /// </summary>
    bool IsGood(long police, int thief, int depth) =>
        Answers(police, thief).All(to => !isExit[to] && (links[to].All(p => (police >> p & 1) != 0) || Wins(police, to, depth)));

    IEnumerable<(int from, int to)> Moves(long police, int thief) =>
        from p in Enumerable.Range(0, points.Count)
        where (police >> p & 1) != 0
        from to in links[p]
        where to != thief && (police >> to & 1) == 0 && !isClosed[to]
        select (p, to);

    /// <summary>The shortest way to win, or any move when there is none for sure.</summary>
    public (MovePoint from, MovePoint to) Choose(IEnumerable<MovePoint> police, MovePoint thief)
    {
        long places = police.Aggregate(0L, (all, p) => all | 1L << points.IndexOf(p));
        int at = points.IndexOf(thief);
        for (int depth = 0; depth < 7; depth++)
            foreach ((int from, int to) in Moves(places, at))
                if (IsGood(places ^ 1L << from ^ 1L << to, at, depth)) return (points[from], points[to]);
        // Gives a pair of nulls when the police cannot move at all.
        return Moves(places, at).Select(m => (points[m.from], points[m.to])).FirstOrDefault();
    }
}
