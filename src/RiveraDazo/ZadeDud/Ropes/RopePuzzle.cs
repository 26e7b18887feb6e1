using System.Text;

namespace RiveraDazo.ZadeDud;

/// <summary>Plays a level ahead by its rules: makers of levels prove with it that theirs can be won, and the game sees when one is spoilt.</summary>
public sealed class RopePuzzle
{
    /// <summary>Who is so near meets him. Ropes and the player's side are so far apart at least.</summary>
    const float Near = 0.95f, Aside = 0.3f;

    /// <summary>On fewer points nobody can catch a fish that swims about.</summary>
    const int Catchable = 4;

    /// <param name="place">Where it is.</param>
    /// <param name="fight">Its number.</param>
    /// <param name="goals">To where it swims; none for one that rests.</param>
    public sealed record Fish(Vector2 place, int fight, Vector2[] goals);
    public sealed record Pickup(Vector2 place, AddItemType type, int count);

    /// <summary>A moment in which the player rests.</summary>
    public sealed class State
    {
        public Vector2 player;
        public int fight;

        /// <summary>By peg, the ends that hang there, the oldest first. Ends 0 and 1 are one rope, 2 and 3 the next.</summary>
        public int[][] ends;

        /// <summary>By point: he saw it when his last swim ended.</summary>
        public bool[] seen;

        /// <summary>By fish and by pickup: gone.</summary>
        public bool[] eaten, taken;

        /// <summary>By fish: a place of the stretch on which it is.</summary>
        public Vector2[] places;

        /// <summary>Null while it goes on.</summary>
        public bool? isWon;

        /// <summary>By which he came here.</summary>
        public List<Vector2> route = [];

        /// <summary>A way has opened, but he stays: it leads through the start.</summary>
        public bool isRefused;

        /// <summary>How it came to this: an end went from peg to peg.</summary>
        public State before;
        public int from, to;

        public IEnumerable<State> Course()
        {
            var all = new Stack<State>();
            for (State one = this; one.before is not null; one = one.before) all.Push(one);
            return all;
        }

        internal State Next() => new() { player = player, fight = fight, ends = [.. ends], seen = seen, eaten = [.. eaten], taken = [.. taken], places = [.. places], before = this };
    }

    public Vector2[] points = [], pegs = [], bossPlaces = [];
    public Fish[] fish = [];
    public Pickup[] pickups = [];
    public Vector2 start;

    /// <summary>Far away in a level without one.</summary>
    public Vector2 exit;
    public int boss;

    /// <summary>Takes no heed of fish that swim about, and passes equal ones.</summary>
    public bool isDaring;
    RopeGrid known;
    HashSet<Vector2>[] courses;
    RopeGrid grid => known ??= new RopeGrid(points);

    public State At(Vector2 player, int fight, int[][] ends, Predicate<Vector2> seen) => new()
    {
        player = player, fight = fight, ends = ends, seen = [.. points.Select(p => seen(p))],
        eaten = new bool[fish.Length], taken = new bool[pickups.Length], places = [.. fish.Select(one => one.place)],
    };

    /// <summary>After his first swim.</summary>
    public State Begin(int fight, int[][] ends)
    {
        State first = At(start, fight, ends, _ => false);
        Hang(first);
        Swim(first, grid.FirstSwim(start), true);
        return first;
    }

    void Hang(State s)
    {
        var at = new Vector2[s.ends.Sum(held => held.Length)];
        for (int peg = 0; peg < pegs.Length; peg++)
            foreach (int end in s.ends[peg]) at[end] = pegs[peg];
        grid.ropes = [.. at.Chunk(2).Select(rope => (rope[0], rope[1]))];
    }

    /// <summary>All that can come of it, nearest first.</summary>
    public IEnumerable<State> Explore(State from)
    {
        var open = new Queue<State>([from]);
        var met = new HashSet<string> { Key(from) };
        while (open.TryDequeue(out State state))
        {
            yield return state;
            if (state.isWon is not null) continue;
            foreach (State next in Moves(state))
                if (met.Add(Key(next))) open.Enqueue(next);
        }
    }

    static string Key(State s)
    {
        var key = new StringBuilder().Append(s.player.x).Append(' ').Append(s.player.y).Append(' ').Append(s.fight).Append(s.isWon);
        foreach (int[] held in s.ends) key.Append('|').AppendJoin(',', held);
        foreach (bool[] marks in new[] { s.seen, s.eaten, s.taken })
        {
            key.Append('/');
            foreach (bool mark in marks) key.Append(mark ? '1' : '0');
        }
        foreach (Vector2 place in s.places) key.Append(place.x).Append(' ').Append(place.y).Append(' ');
        return key.ToString();
    }

    public IEnumerable<State> Moves(State s)
    {
        int[] held = new int[s.ends.Sum(one => one.Length)];
        for (int peg = 0; peg < pegs.Length; peg++)
            foreach (int end in s.ends[peg]) held[end] = peg;
        for (int from = 0; from < pegs.Length; from++)
        {
            if (s.ends[from].Length == 0) continue;
            int end = s.ends[from][0], far = held[end ^ 1];
            for (int to = 0; to < pegs.Length; to++)
            {
                if (to == from || to == far || (pegs[far] - pegs[to]).sqrMagnitude > PRSingleHandle.Reach * PRSingleHandle.Reach) continue;
                if (s.ends[to].Any(other => held[other ^ 1] == far) || Distance(s.player, pegs[far], pegs[to]) < Aside) continue;
                State next = s.Next();
                (next.from, next.to) = (from, to);
                next.ends[from] = s.ends[from][1..];
                next.ends[to] = [.. s.ends[to], end];
                foreach (State one in Cut(next))
                {
                    Hang(one);
                    if (grid.NextSwim(one.player, p => !one.seen[Array.IndexOf(points, p)], exit) is { } route) Swim(one, route, false);
                    yield return one;
                }
            }
        }
    }

    /// <summary>A rope across the way of a fish leaves it on the one side or on the other: the player chooses the moment.</summary>
    IEnumerable<State> Cut(State next)
    {
        IEnumerable<State> all = [next];
        for (int i = 0; i < fish.Length && !isDaring; i++)
        {
            // One that lunges waits where it is.
            if (fish[i].goals.Length < 2 || next.eaten[i]) continue;
            int one = i;
            Hang(next.before);
            List<Vector2> could = Stretch(next.before, one);
            Hang(next);
            Vector2[] sides = [.. could.Where(place => Stretch(place, one).Count >= Catchable).Select(place => Side(place, one)).Distinct()];
            if (sides.Length == 0) continue;
            all = [.. all.SelectMany(state => sides.Select(side =>
            {
                State copy = state.Next();
                (copy.before, copy.from, copy.to, copy.places[one]) = (state.before, state.from, state.to, side);
                return copy;
            }))];
        }
        return all;
    }

    /// <summary>The same for all places of a stretch.</summary>
    Vector2 Side(Vector2 place, int one) => Stretch(place, one).OrderBy(p => p.x).ThenBy(p => p.y).First();

    List<Vector2> Stretch(State s, int one) => Stretch(s.places[one], one);

    /// <summary>Where a fish may be, with the ropes as they hang.</summary>
    List<Vector2> Stretch(Vector2 place, int one)
    {
        HashSet<Vector2> course = Courses()[one];
        List<Vector2> all = [place];
        for (int i = 0; i < all.Count; i++)
            foreach (Vector2 way in RopeGrid.neighbours)
            {
                Vector2 next = all[i] + way * RopeGrid.Step;
                if (course.Contains(next) && !all.Contains(next) && grid.CanPass(all[i], next)) all.Add(next);
            }
        return all;
    }

    /// <summary>By fish: all points on its way to its goals, were there no ropes.</summary>
    HashSet<Vector2>[] Courses()
    {
        if (courses is not null) return courses;
        var free = new RopeGrid(points);
        return courses = [.. fish.Select(one => one.goals.Where(goal => goal != one.place).SelectMany(goal => free.Towards(one.place, goal).route ?? []).ToHashSet())];
    }

    /// <summary>The fish that swim about are where this course wants them, and not in the way: they stand still while he swims.</summary>
    /// <param name="next">With the rope that is to be hung.</param>
    /// <param name="now">By fish: where it is.</param>
    public bool IsTime(State next, Vector2[] now)
    {
        Hang(next);
        return !fish.Index().Any(one => one.Item.goals.Length > 1 && !next.eaten[one.Index] &&
            (Side(now[one.Index], one.Index) != next.places[one.Index] || one.Item.fight >= next.fight && next.route.Exists(p => Vector2.Distance(p, now[one.Index]) < Near)));
    }

    static float Distance(Vector2 point, Vector2 from, Vector2 to)
    {
        Vector2 way = to - from;
        return Vector2.Distance(point, from + way * Math.Clamp(Vector2.Dot(point - from, way) / way.sqrMagnitude, 0, 1));
    }

    void Swim(State s, List<Vector2> route, bool isFirst)
    {
        // Kept: a way through the start is dropped whole.
        s.route = route;
        s.isRefused = !isFirst && route.Exists(p => p == start && p != s.player);
        if (!s.isRefused)
            foreach (Vector2 point in route)
            {
                s.player = point;
                Meet(s, route);
                if (s.isWon is not null) return;
            }
        s.seen = [.. points.Select(p => p.Equals(s.player) || grid.CanPass(s.player, p))];
    }

    void Meet(State s, List<Vector2> route)
    {
        for (int i = 0; i < pickups.Length; i++)
            if (!s.taken[i] && pickups[i].place == s.player)
            {
                s.taken[i] = true;
                s.fight = pickups[i].type == AddItemType.Add ? s.fight + pickups[i].count : s.fight * pickups[i].count;
            }
        for (int i = 0; i < fish.Length; i++)
        {
            if (s.eaten[i]) continue;
            bool isResting = fish[i].goals.Length == 0;
            if (isResting && fish[i].place == s.player && fish[i].fight < s.fight)
            {
                s.eaten[i] = true;
                s.fight += fish[i].fight;
            }
            // Small ones that swim about may be met or not: nobody counts on them.
            // Two equal ones pass each other, but nobody counts on that either.
            else if (fish[i].fight > s.fight - (isDaring ? 0 : 1) && IsCaught(s, i)) s.isWon = false;
        }
        if (s.isWon is not null) return;
        if (bossPlaces.Contains(s.player)) s.isWon = s.fight > boss;
        else if (s.player == exit) s.isWon = true;
    }

    bool IsCaught(State s, int one)
    {
        Vector2 place = fish[one].place;
        if (fish[one].goals.Length == 0) return place == s.player || !s.route.Contains(place) && Vector2.Distance(place, s.player) < Near;
        if (isDaring) return false;
        List<Vector2> stretch = Stretch(s, one);
        // Who swims to and fro stands still meanwhile: it is enough that it can be out of the way. Where he rests it comes by.
        return fish[one].goals.Length > 1 && s.player != s.route[^1]
            ? !stretch.Exists(p => !s.route.Exists(passed => Vector2.Distance(p, passed) < Near))
            : stretch.Exists(p => Vector2.Distance(p, s.player) < Near);
    }
}
