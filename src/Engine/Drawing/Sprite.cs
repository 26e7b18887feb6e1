namespace Engine;

/// <summary>A part of a picture, with the point it is placed by.</summary>
public sealed class Sprite : EngineObject
{
    public Sprite(Texture texture, Rect rect, Vector2 pivot, float pixelsPerUnit = 100, Vector4 border = default)
    {
        this.texture = texture;
        this.rect = rect;
        this.pivot = pivot;
        this.pixelsPerUnit = pixelsPerUnit;
        this.border = border;
    }

    public Texture texture { get; }

    /// <summary>Pixels of the texture, from its lower left corner.</summary>
    public Rect rect { get; }

    /// <summary>The same in shares of the texture.</summary>
    public Rect uv => new(rect.x / texture.width, rect.y / texture.height, rect.width / texture.width, rect.height / texture.height);

    /// <summary>In metres.</summary>
    public Vector2 size => rect.size / pixelsPerUnit;

    /// <summary>A share of the rectangle: (0.5, 0.5) is its middle.</summary>
    public Vector2 pivot { get; }
    public float pixelsPerUnit { get; }

    /// <summary>Pixels that do not stretch: left, bottom, right, top.</summary>
    public Vector4 border { get; }

    Mesh _mesh;

    /// <summary>What shows its picture when a renderer has no material of its own; see <see cref="SpriteMaterials"/>.</summary>
    internal Material material => _material ??= SpriteMaterials.Material(this);
    Material _material;

    /// <summary>Two triangles in its own size, placed by the pivot.</summary>
    public Mesh mesh
    {
        get
        {
            if (_mesh is not null) return _mesh;
            Vector2 low = Vector2.zero - size * pivot, high = low + size;
            Rect part = uv;
            return _mesh = new Mesh
            {
                name = name,
                vertices = [low, new(low.x, high.y), high, new(high.x, low.y)],
                uv = [part.min, new(part.xMin, part.yMax), part.max, new(part.xMax, part.yMin)],
                triangles = [0, 1, 2, 0, 2, 3],
            };
        }
    }
}
