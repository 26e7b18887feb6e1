namespace Engine;

/// <summary>
/// Transforms that jobs move and read, row by row. The array holds poses of its own: jobs work on those, and before somebody
/// on the main thread reads or draws one of the transforms, the engine waits for the jobs and takes over what they wrote.
/// </summary>
public sealed class TransformArray : IDisposable
{
    /// <summary>Keeps a row's place, and hears when its transform moves or ends.</summary>
    sealed class Row(TransformArray array, int index) : IMoveWatcher
    {
        public int index = index;
        public bool isStale;

        public void Moved(Transform moved)
        {
            if (index >= 0) array.transforms[index] = moved;
            if (isStale) return;
            isStale = true;
            array.stale.Add(this);
        }

        public void Ended()
        {
            if (index < 0) return;
            array.transforms[index] = null;
            array.poses[index].isThere = false;
        }
    }

    static readonly List<TransformArray> moving = new();

    readonly List<Row> stale = new();
    Row[] rows;

    /// <summary>Apart from the rows: jobs look at these alone, and each object more would be another wait for memory.</summary>
    Transform[] transforms;
    TransformPose[] poses;
    bool[] written;
    JobHandle last;

    // A transform of this array also stands in another one, or below a listed one: its pose is known only once all have settled.
    bool isEntangled;

    public TransformArray(int capacity = 0)
    {
        rows = new Row[capacity];
        transforms = new Transform[capacity];
        poses = new TransformPose[capacity];
        written = new bool[capacity];
    }

    public int length { get; private set; }
    public int capacity => rows.Length;

    public Transform Get(int index) => transforms[Checked(index)];

    int Checked(int index) => (uint)index < (uint)length ? index
        : throw new ArgumentOutOfRangeException(nameof(index), index, "The array has " + length + " rows");

    /// <param name="transform">May be null: a row that jobs leave out.</param>
    /// <returns>Its row.</returns>
    public int Add(Transform transform)
    {
        Finish();
        if (length == rows.Length)
        {
            int more = Math.Max(length * 2, 16);
            Array.Resize(ref rows, more);
            Array.Resize(ref transforms, more);
            Array.Resize(ref poses, more);
            Array.Resize(ref written, more);
        }
        Put(length++, transform);
        return length - 1;
    }

    public void Set(int index, Transform transform)
    {
        Checked(index);
        Finish();
        Drop(index);
        Put(index, transform);
    }

    /// <summary>The last row takes the place of the one that leaves.</summary>
    public void RemoveAtSwapBack(int index)
    {
        Checked(index);
        Finish();
        Drop(index);
        length--;
        if (index < length)
        {
            (rows[index], transforms[index], poses[index]) = (rows[length], transforms[length], poses[length]);
            if (rows[index] is { } row) row.index = index;
        }
        (rows[length], transforms[length]) = (null, null);
    }

    void Put(int index, Transform transform)
    {
        poses[index] = default;
        (rows[index], transforms[index]) = (null, null);
        if (transform == null) return;
        var row = new Row(this, index);
        rows[index] = row;
        transform.Watch(row);
        row.Moved(transform);
    }

    void Drop(int index)
    {
        if (rows[index] is not { } row) return;
        if (transforms[index] != null) transforms[index].Unwatch(row);
        row.index = -1;
    }

    /// <summary>Runs the job on every row whose transform lives. Jobs of one array see what those before them wrote.</summary>
    public JobHandle Schedule<T>(T job, JobHandle after = default, int batchSize = 64) where T : ITransformJob
    {
        MainThread.Check();
        if (isEntangled) Settle();
        if (stale.Count > 0)
        {
            Finish();
            foreach (Row row in stale) Refresh(row);
            stale.Clear();
        }
        last = Jobs.Begin(new Pass<T>(this, job) { count = length, batchSize = batchSize }, after, last);
        if (!moving.Contains(this)) moving.Add(this);
        return last;
    }

    void Refresh(Row row)
    {
        row.isStale = false;
        Transform transform = row.index < 0 ? null : transforms[row.index];
        if (transform == null) return;
        ref TransformPose pose = ref poses[row.index];
        pose.Read(transform);
        pose.isThere = true;
        // Reading the world pose also asks to hear of the next move.
        _ = transform.localToWorld;
        if (isEntangled) return;
        isEntangled = transform.CountWatchers<Row>() > 1;
        for (Transform above = transform.parent; above != null && !isEntangled; above = above.parent) isEntangled = above.CountWatchers<Row>() > 0;
    }

    sealed class Pass<T>(TransformArray array, T job) : ScheduledJob where T : ITransformJob
    {
        T job = job;

        protected override void Run(int from, int to)
        {
            T own = job;
            for (int i = from; i < to; i++)
            {
                ref TransformPose pose = ref array.poses[i];
                if (!pose.isThere) continue;
                own.Run(i, ref pose);
                if (!pose.isWritten) continue;
                pose.isWritten = false;
                array.written[i] = array.transforms[i] is not { } moved || !moved.TryTakeAlone(pose.localPosition, pose.localRotation, pose.localScale);
            }
        }

        public override void Release() => Free(ref job);
    }

    /// <summary>Waits for all jobs that move transforms, and moves these.</summary>
    internal static void Settle()
    {
        while (moving.Count > 0) moving[^1].Finish();
    }

    void Finish()
    {
        MainThread.Check();
        moving.Remove(this);
        last.Complete();
        last = default;
        for (int i = 0; i < length; i++)
        {
            int next = written.AsSpan(i, length - i).IndexOf(true);
            if (next < 0) break;
            i += next;
            written[i] = false;
            (Row row, Transform transform) = (rows[i], transforms[i]);
            if (transform == null) continue;
            // What was written here is known here.
            bool wasStale = row.isStale;
            row.isStale = true;
            ref readonly TransformPose pose = ref poses[i];
            transform.Take(pose.localPosition, pose.localRotation, pose.localScale);
            row.isStale = wasStale;
        }
    }

    public void Dispose()
    {
        Finish();
        for (int i = 0; i < length; i++) Drop(i);
        length = 0;
        stale.Clear();
        (rows, transforms, poses, written) = ([], [], [], []);
    }
}
