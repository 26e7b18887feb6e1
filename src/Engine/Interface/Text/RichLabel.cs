namespace Engine;

/// <summary>A label whose characters can have an outline and a colour in each corner.</summary>
public class RichLabel : Label
{
    [Stored("outlineColor")] Color _outlineColor = Color.black;
    [Stored("outlineWidth")] float _outlineWidth;
    [Stored("cornerColors")] bool _cornerColors;
    [Stored("upperLeft")] Color _upperLeft = Color.white;
    [Stored("upperRight")] Color _upperRight = Color.white;
    [Stored("lowerLeft")] Color _lowerLeft = Color.white;
    [Stored("lowerRight")] Color _lowerRight = Color.white;

    public Color outlineColor { get => _outlineColor; set { _outlineColor = value; SetVerticesDirty(); } }

    /// <summary>From 0, none, to 1, an eighth of the font size.</summary>
    public float outlineWidth { get => _outlineWidth; set { _outlineWidth = value; SetVerticesDirty(); } }

    /// <summary>Whether the four corner colours are multiplied with each character's own.</summary>
    public bool cornerColors { get => _cornerColors; set { _cornerColors = value; SetVerticesDirty(); } }

    public Color upperLeft => _upperLeft;
    public Color upperRight => _upperRight;
    public Color lowerLeft => _lowerLeft;
    public Color lowerRight => _lowerRight;

    public void SetCornerColors(Color upperLeft, Color upperRight, Color lowerLeft, Color lowerRight)
    {
        (_upperLeft, _upperRight, _lowerLeft, _lowerRight) = (upperLeft, upperRight, lowerLeft, lowerRight);
        SetVerticesDirty();
    }

    public override TextSettings GetSettings(Vector2 extents) => base.GetSettings(extents) with { outline = _outlineWidth };

    protected override void FillMesh(MeshBuffer mesh)
    {
        Span<MeshVertex> corners = stackalloc MeshVertex[4];
        // All outlines lie behind all characters, so that none covers its neighbour.
        foreach (TextQuad quad in layout.outlines)
        {
            quad.Corners(corners);
            Color edge = _outlineColor;
            edge.a *= quad.color.a / 255f;
            for (int i = 0; i < 4; i++) corners[i].color = edge;
            mesh.AddQuad(corners);
        }
        foreach (TextQuad quad in layout.quads)
        {
            quad.Corners(corners);
            if (_cornerColors)
            {
                Color own = quad.color;
                (corners[0].color, corners[1].color) = (own * _upperLeft, own * _upperRight);
                (corners[2].color, corners[3].color) = (own * _lowerRight, own * _lowerLeft);
            }
            mesh.AddQuad(corners);
        }
    }
}
