/*
 * Keeps the table of enabled renderers and turns it into the sorted draw list of a view. Collect
 * tidies the table, walks it, adds single draws and instances, hangs sorting groups into one
 * another and lets the view arrange the result. The static "at" and "usedGroups" carry state
 * between these steps. Walk stamps what it sees with the frame number, and TellVisible compares
 * that stamp once all cameras are done.
 */
namespace Engine;

public static partial class Drawing
{
    // In the order of first enabling, with holes where one left.
    static Renderer[] renderers = new Renderer[256];
    /// <summary>
    /// rendererCount counts slots, holes included. "at" is the slot Walk is working on, so that
    /// Collect can go on behind a renderer that threw.
    /// </summary>
    static int rendererCount, holes, at;
    static bool unordered;

    static readonly List<Component> listeners = new();

    internal static void Enter(Renderer renderer)
    {
        if (rendererCount == renderers.Length) Array.Resize(ref renderers, rendererCount * 2);
        // A renderer enabled again can be older than the last one in the table; Tidy then sorts by
        // sequence before the next walk.
        unordered |= rendererCount > 0 && renderers[rendererCount - 1] is { } last && last.sequence > renderer.sequence;
        renderer.place = rendererCount;
        renderers[rendererCount++] = renderer;
    }

    internal static void Leave(Renderer renderer)
    {
        // The slot is emptied, not closed, so a walk that is under way keeps its indices when a
        // callback switches a renderer off.
        renderers[renderer.place] = null;
        holes++;
    }

    /// <summary>What is switched on and reaches into a box.</summary>
    internal static IEnumerable<Renderer> Within(Bounds box)
    {
        // Runs lazily: the table is read as the caller steps, so a renderer that has left by then
        // is passed over.
        for (int i = 0; i < rendererCount; i++)
            if (renderers[i] is { } r && r.bounds.Intersects(box)) yield return r;
    }

    /// <summary>Components that want to know of every drawn camera.</summary>
    internal static void Listen(Component component, bool on)
    {
        if (on) listeners.Add(component);
        else listeners.Remove(component);
    }

    static void Tidy()
    {
        // Holes are cheap to skip, so up to a quarter is left alone: of 100 slots, 25 holes stay
        // and the 26th starts a clean-up.
        if (!unordered && holes <= rendererCount / 4) return;
        int kept = 0;
        for (int i = 0; i < rendererCount; i++)
            if (renderers[i] is { } r) renderers[kept++] = r;
        Array.Clear(renderers, kept, rendererCount - kept);
        rendererCount = kept;
        holes = 0;
        // Holes must be gone by now, since the comparison reads both renderers.
        if (unordered) Array.Sort(renderers, 0, kept, Comparer<Renderer>.Create(static (a, b) => a.sequence.CompareTo(b.sequence)));
        unordered = false;
        // Comes after closing and sorting, because both move renderers, and Leave empties whatever
        // slot "place" names.
        for (int i = 0; i < kept; i++) renderers[i].place = i;
    }

    /// <summary>Makes the list of a view that was not drawn, from the renderers that were seen in its frame.</summary>
    static void ListLate(DrawView view)
    {
        // Clear also resets isUnlisted; without that Walk would again skip the visible renderers.
        // Camera, planes and matrices stay as they were.
        view.Clear();
        Collect(view, late: true);
        // Overlays that show nothing have no view.
        if (view.camera is null && view.count == 0) Drop(view);
    }

    static void Collect(DrawView view, bool late = false)
    {
        Tidy();
        // Fixed before the walk: renderers that callbacks switch on are appended behind it and
        // wait for the next collection.
        int end = rendererCount;
        at = -1;
        // One try covers a whole walk. If slot 3 of 10 throws, it is logged and a new walk starts
        // at 4; a walk that ends normally leaves "at" on 9, which ends the loop.
        while (at + 1 < end)
        {
            try { Walk(view, at + 1, end, late); }
            catch (Exception e) { Log.Exception(e, renderers[at]); }
        }
        // Frame empties the single draws at its end, and Look leaves a camera's view unlisted only
        // when there are none.
        if (!late) CollectBrief(view);
        AddGroups(view);
        view.Arrange();
        // Groups own their unit lists and every view uses the same ones, so they are emptied as
        // soon as Arrange has read them.
        foreach (SortingGroup group in usedGroups)
        {
            group.opaque.Clear();
            group.rest.Clear();
        }
        usedGroups.Clear();
    }

    /// <summary>What is no renderer, and mostly gone after the frame.</summary>
    static void CollectBrief(DrawView view)
    {
        foreach (SingleDraw single in singles)
        {
            if ((single.camera is not null && single.camera != view.camera) || view.camera is null || (view.layers & 1 << single.layer) == 0) continue;
            Bounds box = single.item.mesh.bounds.Transformed(single.item.placement);
            if (!view.Sees(box)) continue;
            view.collector.Add(single.item);
            AddUnits(view, null, null, view.collector.count - 1, Distance(view, box.center));
        }
        CollectInstances(view);
    }

    static void Walk(DrawView view, int from, int end, bool late)
    {
        DrawCollector into = view.collector;
        int layers = view.layers, now = Clock.frameCount;
        bool grouped = SortingGroup.working.Count > 0;
        for (int i = from; i < end; i++)
        {
            Renderer r = renderers[i];
            at = i;
            // Things that only throw shadows are left to CollectShadows.
            if (r is null || (layers & 1 << r.holder.layer) == 0 || !r.ShownBy(view.camera) || r.shadowCasting == ShadowCasting.ShadowsOnly) continue;
            Bounds box = r.bounds;
            if (!view.Sees(box)) continue;
            // A late list takes only what the frame's own walk stamped, and sends no callback a
            // second time.
            if (late && r.seenIn != now) continue;
            r.seenIn = now;
            if (!late && r.info.Has(Callback.OnWillRenderObject)) r.holder.Send(Callback.OnWillRenderObject, 0, static (c, _) => c.OnWillRenderObject());
            // What comes into sight is asked all the same, so that its faults show without a window too.
            if (view.isUnlisted && r.isVisible) continue;
            // Draw may append any number of items; those from "first" on belong to this renderer,
            // and with none it gets no unit.
            int first = into.count;
            r.Draw(into);
            if (into.count > first) AddUnits(view, r, grouped ? SortingGroup.Above(r.transform) : null, first, Distance(view, box.center));
        }
    }

    /// <summary>
    /// For a parallel camera only the depth along its view counts, not the offset to the side. The
    /// collector's eye and view must be set before.
    /// </summary>
    static float Distance(DrawView view, Vector3 point)
    {
        DrawCollector v = view.collector;
        Vector3 way = point - v.eye;
        // Squared sorts alike, and keeps more digits.
        return v.parallel ? Vector3.Dot(way, v.view) : way.sqrMagnitude;
    }

    static void AddUnits(DrawView view, Renderer r, SortingGroup group, int first, float distance)
    {
        DrawCollector into = view.collector;
        int layer = r is null ? 0 : r.layerNumber, order = r is null ? 0 : r.sortingOrder;
        DrawUnits opaque = view.opaque, rest = view.rest;
        if (group is not null)
        {
            Use(group);
            (opaque, rest) = (group.opaque, group.rest);
        }
        if (r is not null && r.drawnAsOne)
        {
            // The items stay together as one unit among the see-through things, whatever queues
            // their materials have.
            rest.Add(DrawUnits.Key(layer, order, 3000, distance, false), new DrawUnits.Unit { first = first, count = into.count - first });
            return;
        }
        for (int i = first; i < into.count; i++)
        {
            int queue = into.items[i].material.renderQueue;
            // Opaque items go nearest first, the others farthest first, so that nearer ones blend
            // over those behind.
            bool near = queue <= Shader.LastOpaqueQueue;
            (near ? opaque : rest).Add(DrawUnits.Key(layer, order, queue, distance, near), new DrawUnits.Unit { first = i, count = 1 });
        }
    }

    static void Use(SortingGroup group)
    {
        // Once each, or AddGroups would add the group's items twice.
        if (!usedGroups.Contains(group)) usedGroups.Add(group);
    }

    /// <summary>Puts every group that has something to show into the one above it, or into the picture.</summary>
    static void AddGroups(DrawView view)
    {
        if (usedGroups.Count == 0) return;
        // The list grows while outer groups come in.
        for (int i = 0; i < usedGroups.Count; i++)
            if (SortingGroup.Above(usedGroups[i].transform._parent) is { } outer) Use(outer);
        // Deepest first: an inner group must be in its outer group's lists before the outer one's
        // counts are tested.
        usedGroups.Sort(static (a, b) => Depth(b).CompareTo(Depth(a)));
        foreach (SortingGroup group in usedGroups)
        {
            SortingGroup outer = SortingGroup.Above(group.transform._parent);
            // A group sorts by its own position, not by its items', and can give two units, one
            // before the sky and one after.
            float distance = Distance(view, group.transform.position);
            var unit = new DrawUnits.Unit { group = group };
            if (group.opaque.count > 0)
                (outer?.opaque ?? view.opaque).Add(DrawUnits.Key(group.sortingLayerID, group.sortingOrder, 2000, distance, true), unit);
            if (group.rest.count > 0)
                (outer?.rest ?? view.rest).Add(DrawUnits.Key(group.sortingLayerID, group.sortingOrder, 3000, distance, false), unit);
        }
    }

    static int Depth(SortingGroup group)
    {
        int depth = 0;
        for (Transform t = group.transform; t is not null; t = t._parent) depth++;
        return depth;
    }

    /// <summary>Tells renderers' objects when cameras begin or cease to see them, once a frame over all cameras.</summary>
    static void TellVisible()
    {
        int now = Clock.frameCount;
        for (int i = 0; i < rendererCount; i++)
            if (renderers[i] is { } r && r.isVisible != (r.seenIn == now)) r.BecomeVisible(!r.isVisible);
    }

    static void TellDrawn()
    {
        // By index, since a callback may add or remove listeners, which would make a foreach
        // throw.
        for (int i = 0; i < listeners.Count; i++) Life.Run(listeners[i], static c => c.OnRenderObject());
    }

    static void ForgetRenderers()
    {
        Array.Clear(renderers);
        rendererCount = holes = 0;
        unordered = false;
        listeners.Clear();
        usedGroups.Clear();
        SortingGroup.working.Clear();
    }
}
