namespace Engine;

/// <summary>Brings canvases up to date: layout, then meshes and materials, then what is clipped.</summary>
public static class CanvasUpdate
{
    /// <summary>A layout that keeps asking for another one goes on in the next frame.</summary>
    const int MostRounds = 4;

    static List<ICanvasElement> forLayout = new(), forGraphics = new(), working = new();
    static readonly HashSet<ICanvasElement> inLayout = new(), inGraphics = new();

    public static bool isLayingOut { get; private set; }
    public static bool isRebuildingGraphics { get; private set; }

    /// <summary>Asks for the layout steps in the next update.</summary>
    public static void AddLayout(ICanvasElement element)
    {
        if (inLayout.Add(element)) forLayout.Add(element);
    }

    /// <summary>Asks for the graphic steps in the next update.</summary>
    public static void AddGraphic(ICanvasElement element)
    {
        if (inGraphics.Add(element)) forGraphics.Add(element);
    }

    public static void Remove(ICanvasElement element)
    {
        if (inLayout.Remove(element)) forLayout.Remove(element);
        if (inGraphics.Remove(element)) forGraphics.Remove(element);
    }

    /// <summary>Brings all canvases up to date now. It also happens once a frame, after the late phase.</summary>
    public static void Now()
    {
        if (isLayingOut || isRebuildingGraphics) return;
        Canvas.PlaceAll();
        RebuildLayout();
        Canvas.OrderAll();
        RebuildGraphics();
        StencilMaterials.Follow();
        Canvas.ClipAll();
    }

    static void RebuildLayout()
    {
        LayoutGroup.NoticeChildren();
        isLayingOut = true;
        for (int round = 0; (forLayout.Count > 0 || Layout.isAsked) && round < MostRounds; round++)
        {
            (working, forLayout) = (forLayout, working);
            inLayout.Clear();
            Run(CanvasStep.BeforeLayout);
            Layout.RebuildAsked();
            Run(CanvasStep.Layout);
            Run(CanvasStep.AfterLayout);
            foreach (ICanvasElement element in working) Run(element, 0, static (e, _) => e.LayoutComplete());
            working.Clear();
        }
        isLayingOut = false;
    }

    static void RebuildGraphics()
    {
        if (forGraphics.Count == 0) return;
        isRebuildingGraphics = true;
        (working, forGraphics) = (forGraphics, working);
        inGraphics.Clear();
        Run(CanvasStep.Graphics);
        Run(CanvasStep.AfterGraphics);
        foreach (ICanvasElement element in working) Run(element, 0, static (e, _) => e.GraphicUpdateComplete());
        working.Clear();
        isRebuildingGraphics = false;
    }

    static void Run(CanvasStep step)
    {
        foreach (ICanvasElement element in working) Run(element, step, static (e, s) => e.Rebuild(s));
    }

    static void Run(ICanvasElement element, CanvasStep step, Action<ICanvasElement, CanvasStep> call)
    {
        if (IsNone(element)) return;
        try { call(element, step); }
        catch (Exception e) { Log.Exception(e, element as EngineObject); }
    }

    internal static void Reset()
    {
        forLayout.Clear();
        forGraphics.Clear();
        inLayout.Clear();
        inGraphics.Clear();
        working.Clear();
        isLayingOut = isRebuildingGraphics = false;
    }
}
