namespace vuskDaroRavuve.Scripts.Framework.Tools.UI;

/// <summary>Shows the image on its object as a circle, or as a piece of one.</summary>
public class CircleEffect : MeshEffect
{
    /// <summary>Which side of the rectangle the circle fills.</summary>
    public enum RadiusMode { min, max, width, height }

    /// <summary>The share of the circle that shows.</summary>
    public float fillPercent = 1;

    /// <summary>Of a whole circle.</summary>
    public int segements = 10;
    public RadiusMode radiusMode;

    public override void ModifyMesh(MeshBuffer mesh)
    {
        if (!IsActive() || graphic is not Image image) return;
        Vector2 size = image.rectangle.rect.size;
        float side = radiusMode switch
        {
            RadiusMode.min => Math.Min(size.x, size.y), RadiusMode.max => Math.Max(size.x, size.y),
            RadiusMode.width => size.x, RadiusMode.height => size.y, _ => 0,
        };
        float radius = side * image.rectangle.pivot.x;
        Rect uv = image.overrideSprite != null ? image.overrideSprite.uv : default;
        var scale = new Vector2(uv.width / size.x, uv.height / size.y);
        mesh.Clear();
        void Add(Vector2 at) => mesh.AddVertex(at, image.color, new Vector4(uv.center.x + at.x * scale.x, uv.center.y + at.y * scale.y, 0, 0));

        Add(Vector2.zero);
        int count = (int)(fillPercent * segements);
        float step = 2 * MathF.PI / segements;
        for (int i = 0; i < count; i++) Add(new Vector2(radius * MathF.Cos(i * step), radius * MathF.Sin(i * step)));
        for (int i = 1; i < count; i++) mesh.AddTriangle(i, 0, i + 1);
        if (fillPercent == 1) mesh.AddTriangle(count, 0, 1);
    }
}
