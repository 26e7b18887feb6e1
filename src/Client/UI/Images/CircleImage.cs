/// <summary>Shows a sprite in a circle, or in a sector that fills it step by step, and takes the pointer only there.</summary>
[ScriptSlots]
public class CircleImage : Graphic, IRaycastFilter
{
    public enum RenderType { Simple, Filled }
    public enum FilledType { Radial360 }
    public enum Origin360 { Right, Top, Left, Bottom }

    public Sprite m_Sprite;
    public RenderType m_RenderType;
    public FilledType m_FilledType;
    public Origin360 m_Origin360;
    public bool m_Clockwise;
    public float m_FillAmount;

    /// <summary>Segments of the whole circle. (The name is fixed: templates use it.)</summary>
    public int segements = 100;

    /// <summary>The rim as last drawn.</summary>
    [NotStored] public List<Vector3> vertexCache = new();

    public override Texture mainTexture => m_Sprite != null ? m_Sprite.texture : null;

    public override void OnPopulateMesh(MeshBuffer mesh)
    {
        mesh.Clear();
        vertexCache.Clear();
        if (segements < 1) return;
        float step = 2 * MathF.PI / segements;
        if (m_RenderType == RenderType.Simple)
        {
            AddRim(mesh, 0, step, segements);
            Close(mesh, segements);
        }
        else if (m_FilledType == FilledType.Radial360)
        {
            bool full = m_FillAmount == 1;
            int rim = full ? segements : (int)MathF.Round(m_FillAmount * segements) + 1;
            AddRim(mesh, (int)m_Origin360 * MathF.PI / 2, m_Clockwise ? -step : step, rim);
            if (full) Close(mesh, rim);
        }
    }

    /// <summary>The middle, and a fan of triangles to so many points of the rim.</summary>
    void AddRim(MeshBuffer mesh, float angle, float step, int count)
    {
        Rect uv = m_Sprite != null ? m_Sprite.uv : default, place = rectangle.rect;
        float radius = MathF.Max(place.width, place.height) / 2;
        var uvRadius = new Vector2(radius * uv.width / place.width, radius * uv.height / place.height);
        Color32 tint = color;
        mesh.AddVertex(place.center, tint, Uv(uv.center));
        for (int i = 1; i <= count; i++, angle += step)
        {
            var way = new Vector2(MathF.Cos(angle), MathF.Sin(angle));
            Vector3 at = place.center + radius * way;
            vertexCache.Add(at);
            mesh.AddVertex(at, tint, Uv(uv.center + uvRadius * way));
            if (i > 1) mesh.AddTriangle(0, i - 1, i);
        }
    }

    static Vector4 Uv(Vector2 at) => new(at.x, at.y, 0, 0);

    static void Close(MeshBuffer mesh, int rim) => mesh.AddTriangle(0, rim, 1);

    public bool IsRaycastLocationValid(Vector2 sp, Camera eventCamera) => rectangle.ScreenToLocal(sp, eventCamera, out Vector2 at) && Crossings(at) % 2 == 1;

    /// <summary>Counts the edges to the right of a point. Inside it is an odd number.</summary>
    protected int Crossings(Vector2 at)
    {
        int count = 0;
        for (int i = 0; i < vertexCache.Count; i++)
        {
            Vector3 p = vertexCache[i], q = vertexCache[(i + 1) % vertexCache.Count];
            if (MathF.Min(p.y, q.y) < at.y && at.y < MathF.Max(p.y, q.y) && at.x <= p.x + (at.y - p.y) * (q.x - p.x) / (q.y - p.y)) count++;
        }
        return count;
    }
}
