namespace Engine;

/// <summary>
/// Something that cameras show. It says where it is and how it sorts, and hands its meshes over when a camera sees it.
/// </summary>
public abstract partial class Renderer : Component
{
    [Stored("sortingLayer")] internal string _sortingLayer = "Default";

    /// <summary>Back to front inside one sorting layer.</summary>
    public int sortingOrder;

    public ShadowCasting shadowCasting = ShadowCasting.On;

    /// <summary>Whether the sun's shadows fall on it.</summary>
    public bool receivesShadows = true;

    /// <summary>Which of <see cref="Surroundings.lightmaps"/> lights it in place of sky and ground; -1: none.</summary>
    public int lightmapIndex = -1;

    /// <summary>The part of the light map that is its own, by which the mesh's second coordinates are scaled and moved.</summary>
    public Vector4 lightmapScaleOffset = new(1, 1, 0, 0);

    public string sortingLayerName { get => _sortingLayer; set => _sortingLayer = value; }
    public int sortingLayerID { get => SortingLayers.Number(_sortingLayer); set => _sortingLayer = SortingLayers.Name(value); }

    /// <summary>The box that culling and sorting use, in the world.</summary>
    public abstract Bounds bounds { get; }

    /// <summary>Whether any camera saw it in the last frame.</summary>
    public bool isVisible { get; internal set; }

    /// <summary>Everything it adds keeps its own order and is sorted as one thing, as canvases are.</summary>
    protected internal virtual bool drawnAsOne => false;

    /// <summary>Whether it belongs into this camera's picture; null asks for overlays, which are drawn over all cameras.</summary>
    protected internal virtual bool ShownBy(Camera camera) => camera is not null;

    // Its place in the engine's list, and the last frame in which a camera saw it.
    internal int place = -1, seenIn = -1;
    string numberedName;
    int _layerNumber;

    internal int layerNumber
    {
        get
        {
            if (!ReferenceEquals(numberedName, _sortingLayer))
            {
                _layerNumber = SortingLayers.Number(_sortingLayer);
                numberedName = _sortingLayer;
            }
            return _layerNumber;
        }
    }

    internal override void LiveChanged()
    {
        base.LiveChanged();
        if (live) Drawing.Enter(this);
        else
        {
            Drawing.Leave(this);
            if (isVisible) BecomeVisible(false);
        }
    }

    internal void BecomeVisible(bool visible)
    {
        isVisible = visible;
        if (visible) holder.Send(Callback.OnBecameVisible, 0, static (c, _) => c.OnBecameVisible());
        else holder.Send(Callback.OnBecameInvisible, 0, static (c, _) => c.OnBecameInvisible());
    }

    /// <summary>Adds what this camera shall draw; called once for each camera that sees the bounds.</summary>
    protected internal abstract void Draw(DrawCollector into);
}
