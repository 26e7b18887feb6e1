namespace Engine;

/// <summary>Finds the cheapest way between numbered places. One search object can be used again and again.</summary>
public sealed class PathSearch
{
    readonly PriorityQueue<int, float> open = new();
    float[] costs = [];
    int[] from = [], seen = [];
    int round, at, goal;
    IPlaces places;

    /// <summary>
    /// Fills the list with the places from start to goal. When the goal cannot be reached, it ends at the place that lies
    /// nearest to it, and the answer is false.
    /// </summary>
    public bool Find(IPlaces places, int start, int goal, List<int> path)
    {
        Begin(places, start, goal);
        int nearest = start;
        float least = places.LeastCost(start, goal);
        while (open.TryDequeue(out at, out float rank))
        {
            if (at == goal) { nearest = at; break; }
            float left = places.LeastCost(at, goal);
            // It was reached more cheaply after it had been put here.
            if (rank > costs[at] + left + 0.001f) continue;
            if (left < least) { least = left; nearest = at; }
            places.TellWays(at, this);
        }
        open.Clear();
        path.Clear();
        for (int place = nearest; place >= 0; place = from[place]) path.Add(place);
        path.Reverse();
        return nearest == goal;
    }

    /// <summary>
    /// Searches from a goal over everything: the next place towards it, for every place; -1 for the goal and where it
    /// cannot be reached from. For ways that cost the same in both directions.
    /// </summary>
    public int[] Spread(IPlaces places, int goal)
    {
        Begin(places, goal, -1);
        while (open.TryDequeue(out at, out float rank))
            if (rank <= costs[at]) places.TellWays(at, this);
        var next = new int[places.count];
        for (int i = 0; i < next.Length; i++) next[i] = seen[i] == round ? from[i] : -1;
        return next;
    }

    void Begin(IPlaces places, int start, int goal)
    {
        if (costs.Length < places.count)
        {
            costs = new float[places.count];
            from = new int[places.count];
            seen = new int[places.count];
            round = 0;
        }
        this.places = places;
        this.goal = goal;
        round++;
        open.Clear();
        seen[start] = round;
        costs[start] = 0;
        from[start] = -1;
        open.Enqueue(start, goal < 0 ? 0 : places.LeastCost(start, goal));
    }

    /// <summary>A way from the place that the search asks about to another one.</summary>
    public void Way(int to, float cost)
    {
        cost += costs[at];
        if (seen[to] == round && costs[to] <= cost) return;
        seen[to] = round;
        costs[to] = cost;
        from[to] = at;
        open.Enqueue(to, goal < 0 ? cost : cost + places.LeastCost(to, goal));
    }
}
