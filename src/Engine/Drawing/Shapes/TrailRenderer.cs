namespace Engine;

/// <summary>A band that follows the object and fades behind it. Its start is at the object.</summary>
public sealed class TrailRenderer : RibbonRenderer, IFrameStep
{
    struct Mark
    {
        public Vector3 at;
        public float born;

        /// <summary>The trail begins anew here: no band from the mark before.</summary>
        public bool first;
    }

    /// <summary>Seconds that each piece stays.</summary>
    public float time = 1;

    /// <summary>Metres between two points of the band.</summary>
    public float spacing = 0.1f;
    public bool emitting = true;

    readonly List<Mark> marks = new();
    readonly List<Vector3> path = new();
    bool wasEmitting;

    /// <summary>How many points the trail has now.</summary>
    public int pointCount => marks.Count;

    /// <summary>Forgets the way so far and the last position too, so that an object taken from a pool draws no streak.</summary>
    public void Clear()
    {
        marks.Clear();
        wasEmitting = false;
    }

    public override void OnEnable()
    {
        base.OnEnable();
        Clear();
        FrameSteps.Add(this);
    }

    public override void OnDisable()
    {
        base.OnDisable();
        FrameSteps.Remove(this);
        Clear();
    }

    void IFrameStep.Step()
    {
        float oldest = Clock.time - time;
        // One that is too old stays as long as the band still ends between it and the next.
        int gone = 0;
        while (gone < marks.Count && marks[gone].born < oldest && (gone + 1 == marks.Count || marks[gone + 1].first || marks[gone + 1].born < oldest)) gone++;
        Vector3 here = transform.position;
        // The last one stays only for an object that moves on: one that came to rest has no trail.
        if (gone == marks.Count && emitting && wasEmitting && Vector3.Distance(marks[^1].at, here) >= spacing) gone--;
        if (gone > 0) marks.RemoveRange(0, gone);

        bool ends = wasEmitting && !emitting;
        if (ends || emitting && (!wasEmitting || marks.Count == 0 || Vector3.Distance(marks[^1].at, here) >= spacing))
            marks.Add(new Mark { at = here, born = Clock.time, first = !wasEmitting });
        wasEmitting = emitting;
    }

    public override Bounds bounds
    {
        get
        {
            var box = new Bounds(transform.position, Vector3.zero);
            foreach (Mark mark in marks) box.Encapsulate(mark.at);
            box.Expand(largestWidth);
            return box;
        }
    }

    protected internal override void Draw(DrawCollector into)
    {
        if (marks.Count == 0) return;
        Begin(into, marks.Count * 2 + 1);
        path.Clear();
        if (wasEmitting) path.Add(transform.position);
        float oldest = Clock.time - time;
        for (int i = marks.Count - 1; i >= 0; i--)
        {
            Mark mark = marks[i];
            bool old = mark.born < oldest && path.Count > 0;
            if (old)
            {
                // The band ends between two marks, where the object was just this long ago.
                float next = i + 1 < marks.Count ? marks[i + 1].born : Clock.time;
                mark.at = Vector3.Lerp(mark.at, path[^1], Maths.InverseLerp(mark.born, next, oldest));
            }
            path.Add(mark.at);
            if (!old && !mark.first && i > 0) continue;
            Band(into, path);
            path.Clear();
        }
        End(into, bounds);
    }
}
