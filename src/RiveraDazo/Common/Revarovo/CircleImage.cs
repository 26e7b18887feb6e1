using System;
using System.Collections.Generic;

namespace Revarovo;

/// <summary>A sprite cut to a circle, whole or as a pie that grows. The pointer hits only what is shown.</summary>
public class CircleImage : Graphic, IRaycastFilter
{
    public enum RenderType { Simple, Filled }
    public enum FilledType { Radial360 }
    public enum Origin360 { Right, Top, Left, Bottom }

    public Sprite m_Sprite;
    public RenderType m_RenderType;
    public FilledType m_FilledType;

    /// <summary>Where the pie begins.</summary>
    public Origin360 m_Origin360;
    public bool m_Clockwise;

    /// <summary>The share of the circle that is shown.</summary>
    public float m_FillAmount;

    /// <summary>Corners of the whole circle. (The name is fixed: templates use it.)</summary>
    public int segements = 100;

    /// <summary>The outline as it was last built.</summary>
    readonly List<Vector2> vertexCache = new();

    /// <summary>A new one shows when the graphic is built again.</summary>
    public Sprite Sprite { get => m_Sprite; set => m_Sprite = value; }

    public override Texture mainTexture => m_Sprite == null ? null : m_Sprite.texture;

    public override void OnPopulateMesh(MeshBuffer mesh)
    {
        mesh.Clear();
        vertexCache.Clear();
        if (m_RenderType == RenderType.Filled && m_FilledType != FilledType.Radial360) return;

        bool whole = m_RenderType == RenderType.Simple || m_FillAmount == 1;
        int corners = whole ? segements : (int)MathF.Round(m_FillAmount * segements) + 1;
        float step = 2 * MathF.PI / segements, start = 0;
        if (m_RenderType == RenderType.Filled)
        {
            start = (int)m_Origin360 * MathF.PI / 2;
            if (m_Clockwise) step = -step;
        }
        AddOutline(mesh, corners, start, step);
        for (int i = 1; i < corners; i++) mesh.AddTriangle(0, i, i + 1);
        if (whole) mesh.AddTriangle(0, segements, 1);
    }

    void AddOutline(MeshBuffer mesh, int corners, float start, float step)
    {
        Rect place = rectangle.rect, uv = m_Sprite == null ? default : m_Sprite.uv;
        float radius = Math.Max(place.width, place.height) / 2;
        mesh.AddVertex(place.center, color, new Vector4(uv.center.x, uv.center.y, 0, 0));
        for (int i = 0; i < corners; i++)
        {
            var way = radius * new Vector2(MathF.Cos(start + i * step), MathF.Sin(start + i * step));
            vertexCache.Add(place.center + way);
            var at = new Vector4(uv.center.x + way.x * uv.width / place.width, uv.center.y + way.y * uv.height / place.height, 0, 0);
            mesh.AddVertex(place.center + way, color, at);
        }
    }

    public bool IsRaycastLocationValid(Vector2 sp, Camera eventCamera)
    {
        if (!rectangle.ScreenToLocal(sp, eventCamera, out Vector2 local)) return false;
        RayCrossing(local, out int crossPointCount);
        return crossPointCount % 2 == 1;
    }

    /// <summary>Counts the edges to the right of a point. Inside it is an odd number.</summary>
    public void RayCrossing(Vector2 localPos, out int crossPointCount)
    {
        crossPointCount = 0;
        for (int i = 0; i < vertexCache.Count; i++)
        {
            Vector2 a = vertexCache[i], b = vertexCache[(i + 1) % vertexCache.Count];
            if (localPos.y <= Math.Min(a.y, b.y) || localPos.y >= Math.Max(a.y, b.y)) continue;
            if (localPos.x <= a.x + (localPos.y - a.y) * (b.x - a.x) / (b.y - a.y)) crossPointCount++;
        }
    }
}
