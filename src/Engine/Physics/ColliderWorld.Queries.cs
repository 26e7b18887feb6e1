namespace Engine;

partial class ColliderWorld
{
    readonly List<EntryItem> boxes = new();
    readonly List<ColliderEntry> near = new();
    readonly List<Found> hits = new();
    readonly List<Solid> pieces = new();

    static bool Fits(ColliderEntry entry, int layers, bool triggers) =>
        (layers & 1 << entry.layer) != 0 && (triggers || !entry.isTrigger) && entry.bodyRules is not { isFound: false };

    /// <summary>
    /// A ray, or a shape moved along it. In 3D a start inside a collider counts only where overlaps are asked for, in 2D
    /// always, as a hit at distance 0.
    /// </summary>
    struct Caster : IRayVisitor<EntryItem>
    {
        public Vector3 origin, direction;
        public Solid moving;
        public bool sweeps, insideCounts, triggers;
        public int layers;
        public Found best;
        /// <summary>Null when only the nearest hit is wanted.</summary>
        public List<Found> all;

        public float Visit(EntryItem item, float length)
        {
            ColliderEntry entry = item.entry;
            if (!Fits(entry, layers, triggers)) return length;
            Found found = default;
            Meeting meeting = sweeps ? entry.Sweep(moving, direction, length, ref found) : entry.Raycast(origin, direction, length, ref found);
            if (meeting == Meeting.None || (meeting == Meeting.Inside && !insideCounts)) return length;
            if (all is not null) { all.Add(found); return length; }
            // Of several at the same distance the oldest, so that the answer does not hang on the tree.
            if (best.entry is null || found.distance < best.distance || found.entry.id < best.entry.id) best = found;
            return found.distance;
        }
    }

    void Run(ref Caster caster, float length)
    {
        Refresh();
        Cast(ref caster, length);
    }

    void Cast(ref Caster caster, float length)
    {
        Vector3 half = default;
        if (caster.sweeps)
        {
            Bounds box = caster.moving.bounds;
            caster.origin = box.center;
            half = box.extents;
        }
        solids.Cast(caster.origin, caster.direction, length, half, ref caster);
        if (caster.triggers) triggers.Cast(caster.origin, caster.direction, caster.best.entry is null ? length : caster.best.distance, half, ref caster);
    }

    public bool Raycast(Vector3 origin, Vector3 direction, float length, int layers, bool triggers, out Found found)
    {
        var caster = new Caster { origin = origin, direction = direction, layers = layers, triggers = triggers, insideCounts = flat };
        Run(ref caster, length);
        found = caster.best;
        return found.entry is not null;
    }

    public bool Sweep(in Solid moving, Vector3 direction, float length, int layers, bool triggers, out Found found)
    {
        var caster = new Caster { moving = moving, sweeps = true, direction = direction, layers = layers, triggers = triggers, insideCounts = flat };
        Run(ref caster, length);
        found = caster.best;
        return found.entry is not null;
    }

    /// <summary>Nearest first. The list is good until the next query.</summary>
    public List<Found> RaycastAll(Vector3 origin, Vector3 direction, float length, int layers, bool triggers) =>
        All(new Caster { origin = origin, direction = direction, layers = layers, triggers = triggers, insideCounts = flat }, length);

    /// <summary>Nearest first, what overlaps at the start with distance 0. The list is good until the next query.</summary>
    public List<Found> SweepAll(in Solid moving, Vector3 direction, float length, int layers, bool triggers) =>
        All(new Caster { moving = moving, sweeps = true, direction = direction, layers = layers, triggers = triggers, insideCounts = true }, length);

    List<Found> All(Caster caster, float length)
    {
        hits.Clear();
        caster.all = hits;
        Run(ref caster, length);
        hits.Sort(static (a, b) => a.distance != b.distance ? a.distance.CompareTo(b.distance) : a.entry.id.CompareTo(b.entry.id));
        return hits;
    }

    /// <summary>The colliders that a shape overlaps, oldest first. The list is good until the next query.</summary>
    public List<ColliderEntry> Overlap(in Solid shape, int layers, bool withTriggers, bool firstOnly = false)
    {
        Refresh();
        near.Clear();
        boxes.Clear();
        solids.Find(shape.bounds, boxes);
        if (withTriggers) triggers.Find(shape.bounds, boxes);
        foreach (EntryItem item in boxes)
        {
            ColliderEntry entry = item.entry;
            if (!Fits(entry, layers, withTriggers) || !entry.Overlaps(shape)) continue;
            near.Add(entry);
            if (firstOnly) break;
        }
        near.Sort(static (a, b) => a.id.CompareTo(b.id));
        return near;
    }

    /// <summary>The pieces in a box of all solid colliders that this one may meet.</summary>
    public void FindObstacles(ColliderEntry mover, Bounds box, List<SolidPiece> into)
    {
        into.Clear();
        boxes.Clear();
        solids.Find(box, boxes);
        foreach (EntryItem item in boxes)
        {
            if (item.entry == mover || !MayMeet(mover, item.entry)) continue;
            pieces.Clear();
            item.entry.PiecesIn(box, pieces, seenFrom: mover.bounds.center);
            foreach (Solid piece in pieces) into.Add(new SolidPiece(item.entry, piece));
        }
    }
}
