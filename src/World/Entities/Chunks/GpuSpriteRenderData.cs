namespace Entities;

/// <summary>A sprite as jobs need it. Sizes and places in its texture are pixels.</summary>
public struct GpuSpriteRenderData
{
    public Color color;

    /// <summary>1 where it is mirrored.</summary>
    public Vector2Int flip;

    /// <summary>0 simple, 1 tiled.</summary>
    public int drawMode;
    public int sortingLayerID, orderInLayer;
    public int spriteTextureWidth, spriteTextureHeight;
    public float spriteRectWidth, spriteRectHeight, spriteRectxMin, spriteRectyMin, spritePixelsPerUnit;
    public Vector2 spritePivot, tileSize;
    public Rect spriteTextureRect;
    public Vector4 animationSpeed;
}
