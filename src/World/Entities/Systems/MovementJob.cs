/// <summary>
/// One mover's turn. Its record: the entity's id, a header (arrival radius × 100000000 + last node × 10000 + the node it
/// heads for), then time and packed position of each node.
/// </summary>
unsafe struct MovementJob : IParallelJob
{
    const long Digits = 10000, Packed = 100000000;
    const float PerUnit = 10000;
    const double NoTime = 0.00001;

    /// <summary>From so far away marches are shown as lines, on which armies that have arrived keep their place.</summary>
    const int MapLevel = 6;

    public ScriptSlots nodes, records, positions, states, indexer;
    public NativeArray<ulong> changed;
    public double ClientTime, DeltaTime;
    public int ViewLodLevel;

    public readonly void Run(int i)
    {
        if (!records.IsNumber(i)) return;
        // Tables count from 1, slots from 0.
        long record = records.Whole(i) - 1;
        if (!nodes.AreNumbers(record, 2)) return;
        int row = LuaEntityUtil.RowOf(nodes.Whole(record), indexer) - 1;
        if (row < 0 || !states.IsNumber(row) || positions.count < 3L * row + 3) return;
        (long upper, long current) = Math.DivRem(nodes.Whole(record + 1), Digits);
        (long radius, long last) = Math.DivRem(upper, Digits);
        if (current < 1 || last < current || record + 2 + 2 * last > nodes.count) return;

        // The slots of the nodes' times; their places follow. Nothing lies before the first node: it stands for the one before it too.
        long here = record + 2 * current, before = current > 1 ? here - 2 : here, after = current < last ? here + 2 : here;
        if (!nodes.AreNumbers(before, (int)(after - before) + 2)) return;
        long from = before, to = here;
        if (nodes[here] < ClientTime)
        {
            BitSet.Mark(changed.pointer, i);
            to = after;
            if (current < last && nodes[here] > NoTime) from = here;
        }
        double start = nodes[from], share = (ClientTime - start) / (nodes[to] - start);
        share = share <= 1 ? share : 1;
        share = share >= 0 ? share : 0;
        Vector2 end = Unpack(nodes.Whole(to + 1)), place = Unpack(nodes.Whole(from + 1));
        place += (end - place) * (float)share;

        uint state = states.Bits(row);
        bool isHeld = (state & EntityState.Held) != 0;
        bool waits = ViewLodLevel == MapLevel && current == last && radius > 0 && (end - place).magnitude <= radius;
        if (waits)
        {
            ScriptSlots times = nodes;
            if (before != here) times[before] += DeltaTime;
            times[here] += DeltaTime;
        }
        if (waits != isHeld) BitSet.Mark(changed.pointer, i);
        if (isHeld) return;
        ScriptSlots places = positions, masks = states;
        (places[3L * row], places[3L * row + 1], places[3L * row + 2]) = (place.x, 0, place.y);
        masks[row] = state | EntityState.Dirty;
    }

    static Vector2 Unpack(long packed)
    {
        (long z, long x) = Math.DivRem(packed, Packed);
        return new Vector2(x / PerUnit, z / PerUnit);
    }
}
