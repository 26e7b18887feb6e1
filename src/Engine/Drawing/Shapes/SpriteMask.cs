namespace Engine;

/// <summary>Cuts sprites: those that say so show only inside or outside its picture. Its own is not seen.</summary>
public sealed class SpriteMask : Renderer
{
    public Sprite sprite;

    /// <summary>What is not more opaque than this does not count.</summary>
    public float alphaCutoff = 0.2f;

    public override Bounds bounds => sprite == null ? new Bounds(transform.position, Vector3.zero) : sprite.mesh.bounds.Transformed(transform.localToWorld);

    protected override Material defaultMaterial => SpriteMaterials.Mask(sprite);

    protected internal override void Draw(DrawCollector into)
    {
        if (sprite == null) return;
        into.Add(new DrawItem { renderer = this, mesh = sprite.mesh, material = drawnMaterial, placement = transform.localToWorld, tint = new Color(alphaCutoff, 0, 0, 1) });
    }
}
