/*
 * Flattens the tree below a canvas into the steps that Draw and Clip walk. Changes only set
 * orderStale, and OrderAll rebuilds the marked canvases after layout. Collect goes depth first and
 * hands the nearest group and rectangle mask down to the children.
 */
namespace Engine;

public sealed partial class Canvas
{
    /// <summary>One graphic in the drawing order, or the end of a mask, which takes its mark out of the stencil again.</summary>
    struct Step
    {
        public Graphic graphic;
        public bool endsMask;
        public CanvasGroup group;
        public RectangleMask clip;
    }

    readonly List<Step> steps = new();
    readonly List<RectangleMask> clips = new();
    bool orderStale = true;

    /// <summary>Something appeared, vanished or moved among its siblings.</summary>
    internal void OrderChanged()
    {
        // Canvases above are marked too, since their steps may hold this one's graphics.
        for (Canvas c = this; c is not null; c = c.above) c.orderStale = true;
    }

    internal static void OrderChanged(Transform at) => Nearest(at)?.OrderChanged();

    /// <summary>The same for something that also counts for canvases further down.</summary>
    internal static void OrderChangedBelow(Transform at)
    {
        OrderChanged(at);
        foreach (Canvas canvas in all)
            if (!canvas.orderStale && canvas.transform.IsChildOf(at)) canvas.orderStale = true;
    }

    internal static void OrderAll()
    {
        foreach (Canvas canvas in all)
        {
            if (!canvas.orderStale) continue;
            canvas.orderStale = false;
            canvas.steps.Clear();
            canvas.clips.Clear();
            // A canvas that does not sort alone keeps empty lists; its sortingCanvas collects its
            // graphics.
            if (!canvas.sortsAlone) continue;
            canvas.Collect(canvas.transform, CanvasGroup.Nearest(canvas.transform.parent), null);
        }
    }

    // Parents before children, the last sibling on top.
    void Collect(Transform t, CanvasGroup group, RectangleMask clip)
    {
        GameObject o = t.holder;
        if (!o.activeTree) return;
        Graphic graphic = null;
        Mask mask = null;
        RectangleMask ownClip = null;
        foreach (Component part in o.parts)
        {
            if (!part.live) continue;
            switch (part)
            {
                // Leaves out the whole subtree, because a canvas that overrides sorting collects
                // itself.
                case Canvas other when (object)other != this && other._overrideSorting: return;
                case CanvasGroup found:
                    found.above = found.ignoreParentGroups ? null : group;
                    group = found;
                    break;
                case Mask found: mask = found; break;
                case RectangleMask found: ownClip = found; break;
                case Graphic found: graphic = found; break;
            }
        }
        if (graphic is not null)
        {
            // The depth is the index in steps, so closing steps leave gaps: a mask with two plain
            // children takes 0 to 2, its end takes 3, and the next graphic gets 4.
            graphic.depth = steps.Count;
            steps.Add(new Step { graphic = graphic, group = group, clip = graphic.maskable ? clip : null });
        }
        if (ownClip is not null)
        {
            ownClip.above = clip;
            // Replaced only after the graphic's own step was added, so a rectangle mask cuts its
            // children but not the graphic beside it.
            clips.Add(clip = ownClip);
        }
        for (int i = 0; i < t.childCount; i++) Collect(t.children[i], group, clip);
        if (mask is not null && graphic is not null) steps.Add(new Step { graphic = graphic, endsMask = true, group = group, clip = clip });
    }
}
