namespace Ostrel.UI;

/// <summary>Shows a part of its sprite's width, which goes on at the left where the right edge ends.</summary>
[ScriptSlots]
public class CompassImage : Image
{
    static readonly Vector3[] s_Xy = new Vector3[4], s_Uv = new Vector3[4];

    public float m_Offset, m_Range;

    /// <summary>The middle of what shows, as a share of the sprite's width.</summary>
    public float offset { get => m_Offset; set { m_Offset = value; SetVerticesDirty(); } }

    /// <summary>How much shows, as a share of the sprite's width.</summary>
    public float range { get => m_Range; set { m_Range = value; SetVerticesDirty(); } }

    public override void OnPopulateMesh(MeshBuffer mesh)
    {
        if (shownSprite == null) base.OnPopulateMesh(mesh);
        else GenerateFilledSprite(mesh, true);
    }

    public void GenerateFilledSprite(MeshBuffer mesh, bool preserveAspect)
    {
        mesh.Clear();
        Rect place = DrawnPlace(), uv = shownSprite.uv;
        float s = Maths.Repeat(m_Offset - m_Range / 2, 1), t = Maths.Repeat(m_Offset + m_Range / 2, 1);
        float from = Maths.Lerp(uv.xMin, uv.xMax, s), to = Maths.Lerp(uv.xMin, uv.xMax, t);
        // The whole width begins and ends at one place of the sprite.
        if (s <= t && m_Range < 1)
        {
            AddPart(mesh, place, Rect.MinMax(from, uv.yMin, to, uv.yMax));
            return;
        }
        float edge = Maths.Lerp(place.xMin, place.xMax, (1 - s) / m_Range);
        AddPart(mesh, Rect.MinMax(place.xMin, place.yMin, edge, place.yMax), Rect.MinMax(from, uv.yMin, uv.xMax, uv.yMax));
        AddPart(mesh, Rect.MinMax(edge, place.yMin, place.xMax, place.yMax), Rect.MinMax(uv.xMin, uv.yMin, to, uv.yMax));
    }

    /// <summary>The rectangle on whole pixels, without the sprite's empty margins.</summary>
    Rect DrawnPlace()
    {
        Vector4 margin = shownSprite.border;
        Vector2 size = Round(shownSprite.rect.size);
        float pixels = canvas != null ? canvas.scaleFactor : 1;
        Rect whole = rectangle.rect;
        Vector2 min = Round(whole.min * pixels) / pixels, length = Round(whole.size * pixels) / pixels;
        return Rect.MinMax(min.x + length.x * margin.x / size.x, min.y + length.y * margin.y / size.y,
            min.x + length.x * (size.x - margin.z) / size.x, min.y + length.y * (size.y - margin.w) / size.y);
    }

    static Vector2 Round(Vector2 v) => new(MathF.Round(v.x), MathF.Round(v.y));

    static void AddPart(MeshBuffer mesh, Rect place, Rect uv)
    {
        Fill(s_Xy, place);
        Fill(s_Uv, uv);
        AddQuad(mesh, s_Xy, Color.white, s_Uv);
    }

    static void Fill(Vector3[] corners, Rect r)
    {
        corners[0] = new Vector3(r.xMin, r.yMin);
        corners[1] = new Vector3(r.xMin, r.yMax);
        corners[2] = new Vector3(r.xMax, r.yMax);
        corners[3] = new Vector3(r.xMax, r.yMin);
    }

    public static void AddQuad(MeshBuffer mesh, Vector3[] quadPositions, Color32 color, Vector3[] quadUVs)
    {
        int first = mesh.vertexCount;
        for (int i = 0; i < 4; i++) mesh.AddVertex(quadPositions[i], color, new Vector4(quadUVs[i].x, quadUVs[i].y, 0, 0));
        mesh.AddTriangle(first, first + 3, first + 2);
        mesh.AddTriangle(first + 2, first + 1, first);
    }
}
