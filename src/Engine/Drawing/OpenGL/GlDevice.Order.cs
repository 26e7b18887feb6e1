namespace Engine;

sealed partial class GlDevice
{
    /// <summary>How many heaps back an element looks for its like; more would cost more than it saves.</summary>
    const int MostHeaps = 24;

    static readonly int stencilOperation = PropertyName.Id("_StencilOp");

    /// <summary>Elements of a canvas that can be drawn together, and where they lie in the picture.</summary>
    struct Heap
    {
        public int item, count, last;
        public Area area;
    }

    /// <summary>The upright box around an element in the picture, and the element of the same heap before it.</summary>
    struct Area
    {
        public Vector2 min, max;
        public int before;

        public readonly bool Touches(in Area other) => min.x < other.max.x && max.x > other.min.x && min.y < other.max.y && max.y > other.min.y;
    }

    Heap[] heaps = new Heap[64];
    Area[] areas = new Area[64];
    int[] heapOf = new int[64], order = new int[64];

    /// <summary>
    /// Texts and pictures of an interface take turns, which would make each a draw call of its own. Here an element moves
    /// forward to its like, past others that it does not touch.
    /// </summary>
    void Gather(DrawView view, int from, int to)
    {
        while (from < to)
        {
            int end = from;
            while (end < to && IsMovable(view[end]) && ReferenceEquals(view[end].renderer, view[from].renderer)) end++;
            if (end - from > 2) GatherStretch(view, from, end);
            from = Math.Max(end, from + 1);
        }
    }

    /// <summary>What marks the stencil must stay between what comes before and after it.</summary>
    static bool IsMovable(in DrawItem item) =>
        item.renderer is Canvas && !(item.material.values.TryGet(stencilOperation, out ShaderValue operation) && operation.vector.x != 0);

    void GatherStretch(DrawView view, int from, int to)
    {
        int count = to - from, used = 0;
        if (heapOf.Length < count) (heapOf, order, heaps, areas) = (new int[count * 2], new int[count * 2], new Heap[count * 2], new Area[count * 2]);
        Matrix toPicture = view.projection * view.worldToCamera;
        for (int i = 0; i < count; i++)
        {
            ref readonly DrawItem item = ref view[from + i];
            Area area = AreaOf(toPicture * item.placement, item.mesh.bounds);
            int found = -1;
            for (int h = used - 1; h >= Math.Max(0, used - MostHeaps); h--)
            {
                ref Heap heap = ref heaps[h];
                if (GoesWith(view[heap.item], item, IsMirrored(item.placement), true)) { found = h; break; }
                if (Touches(heap, area)) break;
            }
            if (found < 0) heaps[found = used++] = new Heap { item = from + i, last = -1, area = area };
            ref Heap mine = ref heaps[found];
            (mine.area.min, mine.area.max) = (Vector2.Min(mine.area.min, area.min), Vector2.Max(mine.area.max, area.max));
            area.before = mine.last;
            areas[i] = area;
            mine.last = i;
            mine.count++;
            heapOf[i] = found;
            order[i] = view.order[from + i];
        }
        if (used == count) return;
        int next = from;
        for (int h = 0; h < used; h++) (heaps[h].count, next) = (next, next + heaps[h].count);
        for (int i = 0; i < count; i++) view.order[heaps[heapOf[i]].count++] = order[i];
    }

    bool Touches(in Heap heap, in Area area)
    {
        if (!heap.area.Touches(area)) return false;
        for (int i = heap.last; i >= 0; i = areas[i].before)
            if (areas[i].Touches(area)) return true;
        return false;
    }

    static Area AreaOf(in Matrix m, in Bounds box)
    {
        Vector2 min = new(float.MaxValue, float.MaxValue), max = -min;
        Vector3 low = box.min, high = box.max;
        for (int i = 0; i < 4; i++)
        {
            float x = (i & 1) == 0 ? low.x : high.x, y = (i & 2) == 0 ? low.y : high.y, w = m.m30 * x + m.m31 * y + m.m33;
            // Behind the viewer: it may lie anywhere.
            if (w <= 0) return new Area { min = new(float.MinValue, float.MinValue), max = new(float.MaxValue, float.MaxValue) };
            var p = new Vector2((m.m00 * x + m.m01 * y + m.m03) / w, (m.m10 * x + m.m11 * y + m.m13) / w);
            min = Vector2.Min(min, p);
            max = Vector2.Max(max, p);
        }
        return new Area { min = min, max = max };
    }
}
