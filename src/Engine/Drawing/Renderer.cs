namespace Engine;

/// <summary>
/// Something that cameras show. It says where it is and how it sorts, and hands its meshes over when a camera sees it.
/// </summary>
public abstract partial class Renderer : Component
{
    [Stored("sortingLayer")] internal string _sortingLayer = "Default";

    /// <summary>Back to front inside one sorting layer.</summary>
    public int sortingOrder;

    public string sortingLayerName { get => _sortingLayer; set => _sortingLayer = value; }
    public int sortingLayerID { get => SortingLayers.Number(_sortingLayer); set => _sortingLayer = SortingLayers.Name(value); }

    /// <summary>The box that culling and sorting use.</summary>
    public abstract Bounds bounds { get; }

    /// <summary>Everything it adds keeps its own order and is sorted as one thing, as canvases are.</summary>
    protected internal virtual bool drawnAsOne => false;

    /// <summary>Adds what this camera shall draw; called once for each camera that sees the bounds.</summary>
    protected internal abstract void Draw(DrawCollector into);
}
