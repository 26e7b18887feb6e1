namespace Engine;

/// <summary>How a sprite fills the size of its renderer.</summary>
public enum SpriteDrawing
{
    /// <summary>In its own size.</summary>
    Simple,
    /// <summary>Its borders keep their size, the rest is stretched.</summary>
    Sliced,
    /// <summary>Its borders keep their size, the rest is repeated.</summary>
    Tiled,
}
