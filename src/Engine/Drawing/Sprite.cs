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

    /// <summary>
    /// Its mesh follows what is to be seen in the picture, as that was when somebody first asked, for games that measure or
    /// cut it.
    /// </summary>
    public bool outlined { get; init; }

    /// <summary>In its own size, placed by the pivot: two triangles, or more when it is outlined.</summary>
    public Mesh mesh => _mesh ??= (outlined && texture is Picture picture ? Outline(picture) : null) ?? Rectangle();

    Mesh Rectangle()
    {
        Vector2 low = Vector2.zero - size * pivot, high = low + size;
        Rect part = uv;
        return new Mesh
        {
            name = name,
            vertices = [low, new(low.x, high.y), high, new(high.x, low.y)],
            uv = [part.min, new(part.xMin, part.yMax), part.max, new(part.xMax, part.yMin)],
            triangles = [0, 1, 2, 0, 2, 3],
        };
    }

    /// <summary>Null when nothing is to be seen.</summary>
    Mesh Outline(Picture picture)
    {
        List<Vector2> points = SpriteOutline.Cover(picture, rect, out List<int> triangles);
        if (triangles.Count == 0) return null;
        return new Mesh
        {
            name = name,
            vertices = [.. points.Select(p => (Vector3)((p - rect.size * pivot) / pixelsPerUnit))],
            uv = [.. points.Select(p => new Vector2((rect.x + p.x) / texture.width, (rect.y + p.y) / texture.height))],
            triangles = [.. triangles],
        };
    }
}
