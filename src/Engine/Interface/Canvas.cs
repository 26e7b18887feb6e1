namespace Engine;

/// <summary>
/// The sheet that interface elements are drawn on: over the screen, before a camera, or in the world. A canvas below
/// another one belongs to it, unless it sorts on its own.
/// </summary>
[Requires(typeof(Rectangle))]
public sealed partial class Canvas : Renderer
{
    /// <summary>All enabled canvases, in the order in which they were enabled.</summary>
    static readonly List<Canvas> all = new();

    [Stored("mode")] CanvasMode _mode;
    [Stored("camera")] Camera _camera;
    [Stored("distance")] float _planeDistance = 100;
    [Stored("overrideSorting")] bool _overrideSorting;
    [Stored("channels")] ShaderChannels _channels;
    [Stored("scaleFactor")] float _scaleFactor = 1;

    /// <summary>Pixels of a sprite with 100 pixels per unit that are one canvas unit.</summary>
    public float referencePixelsPerUnit = 100;

    internal readonly List<Graphic> registered = new();
    internal CanvasScaler scaler;
    Canvas above;

    /// <summary>The enabled graphics that belong to it, in the order in which they came; ray casts look them through.</summary>
    public IReadOnlyList<Graphic> graphics => registered;

    public Rectangle rectangle => (Rectangle)transform;

    /// <summary>The mode of the outermost canvas; nested ones follow it.</summary>
    public CanvasMode mode
    {
        get => isRoot ? _mode : rootCanvas._mode;
        set { _mode = value; Place(); }
    }

    /// <summary>The camera that a camera canvas stands before, or through which a world canvas takes the pointer.</summary>
    public Camera worldCamera
    {
        get => isRoot ? _camera : rootCanvas._camera;
        set { _camera = value; Place(); }
    }

    public float planeDistance { get => _planeDistance; set { _planeDistance = value; Place(); } }

    /// <summary>Pixels a canvas unit, for overlay and camera canvases. A scaler sets it.</summary>
    public float scaleFactor { get => isRoot ? _scaleFactor : rootCanvas._scaleFactor; set { _scaleFactor = value; Place(); } }

    /// <summary>A nested canvas with a sorting layer and order of its own, no matter where it stands in the tree.</summary>
    public bool overrideSorting
    {
        get => _overrideSorting;
        set
        {
            if (_overrideSorting == value) return;
            _overrideSorting = value;
            Rebuilt(this);
        }
    }

    public ShaderChannels additionalShaderChannels
    {
        get => _channels;
        set
        {
            if (_channels == value) return;
            _channels = value;
            foreach (Graphic graphic in registered) graphic.SetVerticesDirty();
        }
    }

    public bool isRoot => above is null;

    public Canvas rootCanvas
    {
        get
        {
            Canvas c = this;
            while (c.above is not null) c = c.above;
            return c;
        }
    }

    /// <summary>Drawn over everything, in pixels.</summary>
    public bool isOverlay => mode == CanvasMode.Overlay || (mode == CanvasMode.Camera && worldCamera == null);

    /// <summary>Whether it has its own place in the sorting of renderers; the others are drawn as a part of the canvas above.</summary>
    internal bool sortsAlone => isRoot || _overrideSorting;

    /// <summary>The canvas whose drawing order holds this one's graphics.</summary>
    internal Canvas sortingCanvas
    {
        get
        {
            Canvas c = this;
            while (!c.sortsAlone) c = c.above;
            return c;
        }
    }

    /// <summary>The place among overlay canvases of one sorting order.</summary>
    public int renderOrder => all.IndexOf(rootCanvas);

    public override void OnEnable()
    {
        all.Add(this);
        above = Nearest(transform.parent);
        Rebuilt(this);
        Place();
    }

    public override void OnDisable()
    {
        all.Remove(this);
        Rebuilt(this);
        above = null;
    }

    public override void OnTransformParentChanged()
    {
        if (!live) return;
        above?.OrderChanged();
        above = Nearest(transform.parent);
        OrderChanged();
        Place();
    }

    /// <summary>The nearest working canvas here or above.</summary>
    internal static Canvas Nearest(Transform t)
    {
        for (; t is not null; t = t._parent)
            foreach (Component part in t.holder.parts)
                if (part is Canvas { live: true } canvas) return canvas;
        return null;
    }

    /// <summary>After a canvas appeared, vanished or sorts another way: canvases and graphics below look for their place anew.</summary>
    static void Rebuilt(Canvas changed)
    {
        changed.OrderChanged();
        Tell(changed.transform);
    }

    static void Tell(Transform t)
    {
        t.holder.Send(Callback.OnCanvasChanged, 0, static (c, _) => c.OnCanvasChanged());
        for (int i = 0; i < t.childCount; i++) Tell(t.children[i]);
    }

    public override void OnCanvasChanged()
    {
        if (live) above = Nearest(transform.parent);
    }

    internal static void Reset()
    {
        all.Clear();
    }
}
