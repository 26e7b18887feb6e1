namespace Engine;

/// <summary>
/// Arranges rectangles: sizes are asked from the children upward, then set from the parents downward, first all widths,
/// then all heights. It runs once a frame after the late phase.
/// </summary>
public static class Layout
{
    static readonly List<Rectangle> asked = new();

    internal static bool isAsked => asked.Count > 0;

    /// <summary>Something that counts for layout changed here. The outermost group it matters to is arranged anew.</summary>
    public static void MarkDirty(Rectangle at)
    {
        Rectangle top = at;
        while (top._parent is Rectangle above && Has<ILayoutGroup>(above)) top = above;
        if (!asked.Contains(top) && Has<ILayoutController>(top)) asked.Add(top);
    }

    /// <summary>Arranges a rectangle and all below before the call returns.</summary>
    public static void Rebuild(Rectangle top)
    {
        if (top == null) return;
        Measure(top, 0);
        Set(top, 0);
        Measure(top, 1);
        Set(top, 1);
    }

    internal static void RebuildAsked()
    {
        if (asked.Count == 0) return;
        Rectangle[] now = asked.ToArray();
        asked.Clear();
        var depths = new int[now.Length];
        for (int i = 0; i < now.Length; i++)
            for (Transform t = now[i]; t is not null; t = t._parent) depths[i]++;
        Array.Sort(depths, now);
        foreach (Rectangle top in now) Rebuild(top);
    }

    static bool Has<T>(Rectangle at)
    {
        foreach (Component part in at.holder.parts)
            if (part is T && part.live) return true;
        return false;
    }

    static void Measure(Transform t, int axis)
    {
        if (!t.holder.activeTree) return;
        List<Component> parts = t.holder.parts;
        bool counts = false;
        foreach (Component part in parts) counts |= part.live && part is ILayoutElement or ILayoutGroup;
        if (!counts) return;
        for (int i = 0; i < t.childCount; i++) Measure(t.children[i], axis);
        for (int i = 0; i < parts.Count; i++)
            if (parts[i].live && parts[i] is ILayoutElement element)
                Call(parts[i], element, axis, static (e, a) => { if (a == 0) e.CalculateLayoutInputHorizontal(); else e.CalculateLayoutInputVertical(); });
    }

    static void Set(Transform t, int axis)
    {
        if (!t.holder.activeTree) return;
        List<Component> parts = t.holder.parts;
        bool any = false;
        // Those that set their own size come before those that place children in it.
        for (int round = 0; round < 2; round++)
            for (int i = 0; i < parts.Count; i++)
                if (parts[i].live && parts[i] is ILayoutController controller && controller is ILayoutSelfController == (round == 0))
                {
                    any = true;
                    Call(parts[i], controller, axis, static (c, a) => { if (a == 0) c.SetLayoutHorizontal(); else c.SetLayoutVertical(); });
                }
        if (!any) return;
        for (int i = 0; i < t.childCount; i++) Set(t.children[i], axis);
    }

    static void Call<T>(Component about, T target, int axis, Action<T, int> call)
    {
        try { call(target, axis); }
        catch (Exception e) { Log.Exception(e, about); }
    }

    // Sizes that an object's layout elements ask for, along an axis (0 width, 1 height).
    public static float MinSize(Rectangle of, int axis) => Ask(of, axis, static (e, a) => a == 0 ? e.minWidth : e.minHeight);
    public static float PreferredSize(Rectangle of, int axis) =>
        MathF.Max(MinSize(of, axis), Ask(of, axis, static (e, a) => a == 0 ? e.preferredWidth : e.preferredHeight));
    public static float FlexibleSize(Rectangle of, int axis) => Ask(of, axis, static (e, a) => a == 0 ? e.flexibleWidth : e.flexibleHeight);

    static float Ask(Rectangle of, int axis, Func<ILayoutElement, int, float> size)
    {
        float best = 0;
        int priority = int.MinValue;
        foreach (Component part in of.holder.parts)
        {
            if (!part.live || part is not ILayoutElement element || element.layoutPriority < priority) continue;
            float wanted = size(element, axis);
            if (wanted < 0) continue;
            best = element.layoutPriority > priority ? wanted : MathF.Max(best, wanted);
            priority = element.layoutPriority;
        }
        return best;
    }

    internal static void Reset()
    {
        asked.Clear();
        LayoutGroup.Reset();
    }
}
