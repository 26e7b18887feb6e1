/// <summary>
/// One mover's turn. Its record: the entity's id, a header (arrival radius × 100000000 + last node × 10000 + the node it
/// heads for), then time and packed position of each node.
/// </summary>
unsafe struct MovementJob : IParallelJob
{
    const long RadiusDigit = 100000000, LastDigit = 10000, Packed = 100000000;
    const double PerUnit = 10000, NoTime = 0.00001;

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
        long header = nodes.Whole(record + 1), current = header % LastDigit, last = header / LastDigit % LastDigit, radius = header / RadiusDigit;
        if (current < 1 || last < current || !nodes.AreNumbers(record + 2, (int)(2 * last))) return;

        ScriptSlots all = nodes;
        double Time(long node) => all[record + 2 * node];
        Vector2 Place(long node)
        {
            long packed = all.Whole(record + 2 * node + 1);
            return new Vector2((float)(packed % Packed / PerUnit), (float)(packed / Packed / PerUnit));
        }

        // Nothing lies before the first node: it stands for the one before it too.
        long before = Math.Max(current - 1, 1), from = before, to = current;
        if (Time(current) < ClientTime)
        {
            BitSet.Mark(changed.pointer, i);
            if (current < last)
            {
                to = current + 1;
                if (Time(current) > NoTime) from = current;
            }
        }
        double share = (ClientTime - Time(from)) / (Time(to) - Time(from));
        share = share <= 1 ? share : 1;
        share = share >= 0 ? share : 0;
        Vector2 end = Place(to), place = Place(from);
        place += (end - place) * (float)share;

        uint state = states.Bits(row);
        bool isHeld = (state & EntityState.Held) != 0;
        bool waits = (end - place).magnitude <= radius && current == last && radius > 0 && ViewLodLevel == MapLevel;
        if (waits)
        {
            double time = Time(current);
            if (before != current) all[record + 2 * before] = Time(before) + DeltaTime;
            all[record + 2 * current] = time + DeltaTime;
        }
        if (waits != isHeld) BitSet.Mark(changed.pointer, i);
        if (isHeld) return;
        ScriptSlots places = positions, masks = states;
        (places[3L * row], places[3L * row + 1], places[3L * row + 2]) = (place.x, 0, place.y);
        masks[row] = state | EntityState.Dirty;
    }
}
