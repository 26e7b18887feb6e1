namespace Engine;

/// <summary>A text in the world, in the plane of its object.</summary>
public sealed class TextMesh : Renderer
{
    static readonly int mainTexture = PropertyName.Id("_MainTex");

    [Stored("text")] string _text = "";
    [Stored("font")] Font _font;

    /// <summary>0 takes the font's own size.</summary>
    public float fontSize;
    public FontStyle style;

    /// <summary>Which point of the text lies at the object's origin.</summary>
    public Alignment anchor;
    public Color color = Color.white;
    public float lineSpacing = 1;

    /// <summary>Metres for a pixel of the font size.</summary>
    public float characterSize = 0.02f;

    public bool marks = true;

    readonly TextLayout layout = new();
    readonly LiveMesh shape = new();
    readonly MaterialBlock values = new();
    (string, Font, int, TextSettings, float) laid;

    public string text { get => _text; set => _text = value ?? ""; }

    /// <summary>Null takes <see cref="Font.standard"/>.</summary>
    public Font font { get => _font != null ? _font : Font.standard; set => _font = value; }

    public override Bounds bounds => localBounds.Transformed(transform.localToWorld);

    /// <summary>Around the text as it lies in the object's own space.</summary>
    public Bounds localBounds
    {
        get
        {
            Build();
            return shape.mesh.bounds;
        }
    }

    protected override Material defaultMaterial => SpriteMaterials.Material(null);

    void Build()
    {
        Font used = font;
        var settings = new TextSettings(used, fontSize > 0 || used == null ? fontSize : used.fontSize)
        {
            style = style, color = color, lineSpacing = lineSpacing, alignment = anchor, marks = marks,
        };
        // A font's texture can start anew between two frames, and then all its characters have moved.
        var wanted = (_text, used, used == null ? 0 : used.generation, settings, characterSize);
        if (wanted.Equals(laid)) return;
        layout.Lay(_text, settings);
        laid = wanted with { Item3 = used == null ? 0 : used.generation };
        Fill();
    }

    void Fill()
    {
        shape.Begin(layout.quads.Count * 4, layout.quads.Count * 2);
        Span<MeshVertex> corners = stackalloc MeshVertex[4];
        Vector3 min = default, max = default;
        bool any = false;
        foreach (TextQuad quad in layout.quads)
        {
            quad.Corners(corners);
            int first = 0;
            for (int i = 0; i < 4; i++)
            {
                Vector3 at = corners[i].position * characterSize;
                int point = shape.Point(at, corners[i].uv0.x, corners[i].uv0.y, corners[i].color);
                if (i == 0) first = point;
                (min, max, any) = any ? (Vector3.Min(min, at), Vector3.Max(max, at), true) : (at, at, true);
            }
            shape.Quad(first, first + 1, first + 2, first + 3);
        }
        shape.End(Bounds.MinMax(min, max));
    }

    protected internal override void Draw(DrawCollector into)
    {
        Build();
        if (layout.quads.Count == 0) return;
        GetBlock(values);
        values.SetTexture(mainTexture, font.texture);
        into.Add(this, shape.mesh, 0, drawnMaterial, transform.localToWorld, values);
    }
}
