namespace Engine;

/// <summary>
/// Who gets <c>Start</c>, <c>FixedUpdate</c>, <c>Update</c> and <c>LateUpdate</c>: one list a callback, in class order
/// and then in the order of first enabling. Components that override none of them stand in no list.
/// </summary>
static class Phases
{
    interface IStep { static abstract void Call(Component c); static abstract ref int Slot(Component c); }
    struct Fixed : IStep { public static void Call(Component c) => c.FixedUpdate(); public static ref int Slot(Component c) => ref c.slotFixed; }
    struct Normal : IStep { public static void Call(Component c) => c.Update(); public static ref int Slot(Component c) => ref c.slotUpdate; }
    struct Late : IStep { public static void Call(Component c) => c.LateUpdate(); public static ref int Slot(Component c) => ref c.slotLate; }

    /// <summary>The components of one class order. Leaving leaves a hole; coming back or joining waits for the next run.</summary>
    sealed class Bucket<TStep> where TStep : struct, IStep
    {
        public int order;
        Component[] items = new Component[16];
        // Neighbours mostly belong to one game: where each stretch ends, and whose it is.
        readonly List<(int end, PlayScope owner)> stretches = new();
        int count, holes, at;
        readonly List<Component> waiting = new();

        public void Add(Component c) => waiting.Add(c);

        public void Remove(Component c)
        {
            ref int slot = ref TStep.Slot(c);
            if (slot >= 0) { items[slot] = null; holes++; slot = -1; }
            else waiting.Remove(c);
        }

        public void Merge()
        {
            if (holes > count / 2 + 16 || (waiting.Count > 0 && holes > 0)) Close();
            if (waiting.Count == 0) return;
            waiting.Sort(static (a, b) => a.sequence.CompareTo(b.sequence));
            int total = count + waiting.Count;
            if (total > items.Length) Array.Resize(ref items, Math.Max(total, items.Length * 2));
            // From the back, so that mostly new components are simply appended.
            int from = count - 1, add = waiting.Count - 1, to = total - 1;
            while (add >= 0)
            {
                Component next = from >= 0 && items[from].sequence > waiting[add].sequence ? items[from--] : waiting[add--];
                items[to] = next;
                TStep.Slot(next) = to--;
            }
            count = total;
            waiting.Clear();
            Divide(to + 1);
        }

        void Divide(int changedFrom)
        {
            while (stretches.Count > 0 && stretches[^1].end > changedFrom) stretches.RemoveAt(stretches.Count - 1);
            for (int i = stretches.Count > 0 ? stretches[^1].end : 0; i < count; i++)
            {
                if (items[i] is not { } c) continue;
                if (stretches.Count > 0 && stretches[^1].owner == c.owner) stretches[^1] = (i + 1, c.owner);
                else stretches.Add((i + 1, c.owner));
            }
        }

        void Close()
        {
            int kept = 0;
            for (int i = 0; i < count; i++)
                if (items[i] is { } c) { items[kept] = c; TStep.Slot(c) = kept++; }
            Array.Clear(items, kept, count - kept);
            count = kept;
            holes = 0;
            Divide(0);
        }

        public void Run()
        {
            PlayScope before = PlayScope.current;
            at = -1;
            for (int i = 0; i < stretches.Count; i++)
            {
                (int end, PlayScope owner) = stretches[i];
                if (owner is not null && Application.isPaused)
                {
                    at = end - 1;
                    continue;
                }
                PlayScope.current = owner;
                while (at + 1 < end)
                {
                    try { Walk(at + 1, end); }
                    catch (Exception e) { Log.Exception(e, items[at]); }
                }
            }
            PlayScope.current = before;
        }

        // Without a catch of its own, so that the loop's variables stay in registers.
        void Walk(int from, int end)
        {
            ReadOnlySpan<Component> part = items.AsSpan(from, end - from);
            for (int i = 0; i < part.Length; i++)
            {
                Component c = part[i];
                at = from + i;
                if (c is not null) TStep.Call(c);
            }
        }
    }

    sealed class Line<TStep> where TStep : struct, IStep
    {
        readonly List<Bucket<TStep>> buckets = new();

        Bucket<TStep> For(int order)
        {
            int i = 0;
            while (i < buckets.Count && buckets[i].order < order) i++;
            if (i == buckets.Count || buckets[i].order != order) buckets.Insert(i, new Bucket<TStep> { order = order });
            return buckets[i];
        }

        public void Add(Component c) => For(c.info.order).Add(c);
        public void Remove(Component c) => For(c.info.order).Remove(c);

        public void Merge()
        {
            foreach (Bucket<TStep> bucket in buckets) bucket.Merge();
        }

        public void Run(int from, int below)
        {
            // By index: a callback may bring in a component of a new class order.
            for (int i = 0; i < buckets.Count; i++)
                if (buckets[i].order >= from && buckets[i].order < below) buckets[i].Run();
        }

        public void Clear() => buckets.Clear();
    }

    static readonly Line<Fixed> fixedLine = new();
    static readonly Line<Normal> line = new();
    static readonly Line<Late> lateLine = new();
    static List<Component> toStart = new(), starting = new();

    public static void Join(Component c)
    {
        if (c.started) Enlist(c);
        else if (!c.startQueued && (c.info.hasUpdates || c.info.Has(Callback.Start)))
        {
            c.startQueued = true;
            toStart.Add(c);
        }
    }

    static void Enlist(Component c)
    {
        if (!c.info.hasUpdates) return;
        if (c.info.Has(Callback.FixedUpdate)) fixedLine.Add(c);
        if (c.info.Has(Callback.Update)) line.Add(c);
        if (c.info.Has(Callback.LateUpdate)) lateLine.Add(c);
    }

    public static void Leave(Component c)
    {
        if (!c.started || !c.info.hasUpdates) return;
        if (c.info.Has(Callback.FixedUpdate)) fixedLine.Remove(c);
        if (c.info.Has(Callback.Update)) line.Remove(c);
        if (c.info.Has(Callback.LateUpdate)) lateLine.Remove(c);
    }

    /// <summary>Starts what was enabled since the last call; what that brings in waits for the next phase.</summary>
    static void StartNew()
    {
        if (toStart.Count == 0) return;
        (starting, toStart) = (toStart, starting);
        starting.Sort(static (a, b) => a.info.order != b.info.order ? a.info.order.CompareTo(b.info.order) : a.sequence.CompareTo(b.sequence));
        foreach (Component c in starting)
        {
            // Stays queued while it starts: switching itself off and on in there must not start it twice.
            if (!c.destroyed && c.live)
            {
                if (c.info.Has(Callback.Start)) Life.RunBeginning(c, static c => c.Start());
                c.started = true;
                if (c.live && !c.destroyed) Enlist(c);
            }
            c.startQueued = false;
        }
        starting.Clear();
    }

    public static void RunFixed()
    {
        StartNew();
        fixedLine.Merge();
        fixedLine.Run(int.MinValue, int.MaxValue);
    }

    /// <summary>The early classes, then what runs between them and the game's own, then all other classes.</summary>
    public static void RunUpdate(Action between)
    {
        StartNew();
        line.Merge();
        line.Run(int.MinValue, -900);
        between();
        line.Run(-900, int.MaxValue);
    }

    /// <summary>Also starts what came in meanwhile, since the frame is drawn next and shows nobody as he was before his start.</summary>
    public static void RunLate()
    {
        StartNew();
        lateLine.Merge();
        lateLine.Run(int.MinValue, int.MaxValue);
        StartNew();
    }

    internal static void Reset()
    {
        fixedLine.Clear();
        line.Clear();
        lateLine.Clear();
        toStart.Clear();
    }
}
