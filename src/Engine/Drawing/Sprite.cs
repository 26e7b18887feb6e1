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

    /// <summary>A share of the rectangle: (0.5, 0.5) is its middle.</summary>
    public Vector2 pivot { get; }
    public float pixelsPerUnit { get; }

    /// <summary>Pixels that do not stretch: left, bottom, right, top.</summary>
    public Vector4 border { get; }
}
