namespace Engine;

/// <summary>
/// All colliders of the 3D or of the 2D world in one tree, apart from the solvers. It answers every query and finds every
/// trigger pair. Before each look it takes in what was written since the last one.
/// </summary>
sealed partial class ColliderWorld(bool flat)
{
    /// <summary>Apart, because solid colliders need not look at each other.</summary>
    readonly BoxTree<EntryItem> solids = new(0.1f), triggers = new(0.1f);
    readonly List<ColliderEntry> all = new(), meshes = new();
    List<ColliderEntry> stale = new(), renewed = new();

    public readonly bool flat = flat;
    public readonly LayerPairs layers = new();

    public IReadOnlyList<ColliderEntry> entries => all;

    public void Enter(ColliderEntry entry)
    {
        entry.live = true;
        entry.layer = entry.part.holder.layer;
        all.Add(entry);
        entry.part.transform.Watch(entry);
        FindBody(entry);
        MarkStale(entry);
    }

    public void Leave(ColliderEntry entry)
    {
        if (!entry.live) return;
        rays.Complete();
        entry.live = false;
        all.Remove(entry);
        meshes.Remove(entry);
        entry.part.transform.Unwatch(entry);
        TakeOut(entry);
        entry.bodyRules?.ShapesChanged();
        entry.bodyRules?.carried.Remove(entry);
        entry.body = null;
        entry.bodyRules = null;
        solver.Left(entry);
    }

    public ISolver solver;

    /// <summary>Whether there may be colliders that do not touch each other. Without any, solvers need not ask.</summary>
    public bool hasRules => asksRules || layers.version > 0;
    public bool asksRules;

    public void MarkStale(ColliderEntry entry)
    {
        if (entry.stale || !entry.live) return;
        entry.stale = true;
        stale.Add(entry);
    }

    /// <summary>Looks for the body that a collider belongs to.</summary>
    public void FindBody(ColliderEntry entry)
    {
        Component body = flat ? entry.part.GetComponentInParent<Body2D>() : entry.part.GetComponentInParent<Body>();
        if (body is { isActiveAndEnabled: false }) body = null;
        if (ReferenceEquals(body, entry.body)) return;
        entry.bodyRules?.carried.Remove(entry);
        entry.bodyRules?.ShapesChanged();
        entry.body = body;
        entry.bodyRules = (IBody)body;
        entry.bodyRules?.carried.Add(entry);
        entry.bodyRules?.ShapesChanged();
        MarkStale(entry);
    }

    /// <summary>A body came or went: all colliders from its object down look for theirs.</summary>
    public void FindBodies(GameObject top)
    {
        foreach (Component part in top.parts)
            if (part is IShaped && EntryOf(part) is { live: true } entry) FindBody(entry);
        for (int i = 0; i < top.transform.childCount; i++) FindBodies(top.transform.GetChild(i).gameObject);
    }

    ColliderEntry EntryOf(Component part) => flat ? (part as Collider2D)?.entry : (part as Collider)?.entry;

    /// <summary>Takes in everything that was written.</summary>
    public void Refresh()
    {
        for (int i = 0; i < meshes.Count; i++)
            if (meshes[i].mesh is { } shape && shape.isOld) MarkStale(meshes[i]);
        if (stale.Count == 0) return;
        rays.Complete();
        (stale, renewed) = (renewed, stale);
        foreach (ColliderEntry entry in renewed)
        {
            entry.stale = false;
            if (!entry.live) continue;
            entry.Rebuild();
            Place(entry);
            MarkChanged(entry);
            solver.Rebuilt(entry);
            entry.shapeWritten = false;
        }
        renewed.Clear();
    }

    void Place(ColliderEntry entry)
    {
        BoxTree<EntryItem> tree = entry.isTrigger ? triggers : solids;
        if (entry.tree == tree)
        {
            tree.Move(entry.leaf, entry.bounds);
            return;
        }
        TakeOut(entry);
        entry.tree = tree;
        entry.leaf = tree.Add(new EntryItem(entry), entry.bounds);
    }

    static void TakeOut(ColliderEntry entry)
    {
        entry.tree?.Remove(entry.leaf);
        entry.tree = null;
    }

    public void WatchMesh(ColliderEntry entry)
    {
        if (!meshes.Contains(entry)) meshes.Add(entry);
    }
}
