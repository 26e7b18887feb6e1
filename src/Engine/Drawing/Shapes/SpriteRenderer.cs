namespace Engine;

/// <summary>Shows a sprite in the world, in the plane of its object.</summary>
public class SpriteRenderer : Renderer
{
    public Sprite sprite;
    public Color color = Color.white;
    public bool flipX, flipY;
    public SpriteDrawing drawing;

    /// <summary>A material of its own looks after masks itself.</summary>
    public MaskInteraction maskInteraction;

    /// <summary>Metres, for sliced and tiled sprites; 0 is the sprite's own size.</summary>
    public Vector2 size;

    SpriteCells cells;

    /// <summary>The small mesh that is drawn, before flipping; null without a sprite.</summary>
    public Mesh mesh
    {
        get
        {
            if (sprite is null || sprite.destroyed) return null;
            if (drawing == SpriteDrawing.Simple) return sprite.mesh;
            cells ??= new SpriteCells();
            return cells.For(sprite, drawing, drawnSize);
        }
    }

    Vector2 drawnSize => size == Vector2.zero ? sprite.size : size;

    public override Bounds bounds => mesh is { } shown ? shown.bounds.Transformed(Placement()) : new Bounds(transform.position, Vector3.zero);

    protected override Material defaultMaterial => sprite is null ? SpriteMaterials.Material(null) : maskInteraction == MaskInteraction.None ? sprite.material : SpriteMaterials.Material(sprite, maskInteraction);

    Matrix Placement()
    {
        Matrix placement = transform.localToWorld;
        if (flipX) (placement.m00, placement.m10, placement.m20) = (-placement.m00, -placement.m10, -placement.m20);
        if (flipY) (placement.m01, placement.m11, placement.m21) = (-placement.m01, -placement.m11, -placement.m21);
        return placement;
    }

    protected internal override void Draw(DrawCollector into)
    {
        if (sprite is null || sprite.destroyed || color.a <= 0) return;
        bool own = hasMaterial;
        ref DrawItem item = ref into.Next();
        item.renderer = this;
        item.mesh = mesh;
        item.part = 0;
        item.material = own ? slots[0] : defaultMaterial;
        item.block = own ? SpriteMaterials.BlockOf(this, sprite) : block;
        item.placement = Placement();
        item.tint = color;
        item.clip = default;
        item.sides = null;
    }
}
