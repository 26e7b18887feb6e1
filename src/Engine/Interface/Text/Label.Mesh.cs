namespace Engine;

public partial class Label
{
    static float sharpness = 1;

    readonly TextLayout measuring = new();
    Texture shownTexture;

    /// <summary>How the text was laid out last; mesh effects find here which character a quad belongs to.</summary>
    public TextLayout layout { get; } = new();

    public override Texture mainTexture => font is { } f ? f.texture : null;

    /// <summary>What a <see cref="TextGenerator"/> needs to lay out a text like this label, in a rectangle of another size.</summary>
    public virtual TextSettings GetSettings(Vector2 extents) => new(font, _fontSize)
    {
        style = _style, color = color, lineSpacing = _lineSpacing, alignment = _alignment, wrap = _wrap, cut = _cut, marks = _marks,
        area = new Rect(-rectangle.pivot * extents, extents),
        sharpness = MathF.Max(0.01f, sharpness * (canvas is null || canvas.mode == CanvasMode.World ? 1 : canvas.scaleFactor)),
    };

    private protected override bool showsWithoutSize => true;

    public override void OnPopulateMesh(MeshBuffer mesh)
    {
        Vector2 size = rectangle.rect.size;
        TextSettings settings = GetSettings(size);
        // Who gave no width or height means as much as the text needs.
        settings.wrap &= size.x != 0;
        settings.cut &= size.y != 0;
        layout.Lay(shownText, settings);
        if (mainTexture != shownTexture)
        {
            shownTexture = mainTexture;
            SetMaterialDirty();
        }
        mesh.Clear();
        FillMesh(mesh);
    }

    /// <summary>Adds the quads of the <see cref="layout"/>.</summary>
    protected virtual void FillMesh(MeshBuffer mesh)
    {
        Span<MeshVertex> corners = stackalloc MeshVertex[4];
        foreach (TextQuad quad in layout.quads)
        {
            quad.Corners(corners);
            mesh.AddQuad(corners);
        }
    }

    /// <summary>When the window shows the picture larger or smaller, characters are drawn at the new size.</summary>
    internal static void FollowWindow()
    {
        float share = Drawing.device?.screenShare ?? 1;
        if (share == sharpness) return;
        sharpness = share;
        RebuildAll(null);
    }

    public virtual void CalculateLayoutInputHorizontal() { }
    public virtual void CalculateLayoutInputVertical() { }
    public virtual float minWidth => 0;
    public virtual float flexibleWidth => -1;
    public virtual float minHeight => 0;
    public virtual float flexibleHeight => -1;
    public virtual int layoutPriority => 0;

    /// <summary>The width of the widest line when only the text itself ends lines.</summary>
    public virtual float preferredWidth
    {
        get
        {
            TextSettings settings = GetSettings(Vector2.zero);
            settings.wrap = false;
            return measuring.Measure(shownText, settings).x;
        }
    }

    /// <summary>The height of all lines at the present width.</summary>
    public virtual float preferredHeight => measuring.Measure(shownText, GetSettings(new Vector2(rectangle.rect.width, 0))).y;
}
