namespace Engine;

/// <summary>Cuts everything below it to its upright rectangle. Cheaper than a <see cref="Mask"/>, and made for long lists.</summary>
[Requires(typeof(Rectangle))]
public sealed class RectangleMask : Component, IRaycastFilter
{
    internal RectangleMask above;

    /// <summary>In the space of the canvas, cut by the masks above.</summary>
    Rect area;

    /// <summary>In pixels of the screen.</summary>
    internal Rect screen { get; private set; }

    /// <summary>Where it stands turned in the picture: its sides, looking inwards. Null where <see cref="screen"/> says it all.</summary>
    internal Vector4[] sides { get; private set; }

    public override void OnEnable() => Canvas.OrderChanged(transform);
    public override void OnDisable()
    {
        Canvas.OrderChanged(transform);
        foreach (Graphic graphic in GetComponentsInChildren<Graphic>()) graphic.culled = false;
    }

    public bool IsRaycastLocationValid(Vector2 sp, Camera eventCamera) => ((Rectangle)transform).Contains(sp, eventCamera);

    internal void Measure(Matrix toCanvas)
    {
        area = Around(((Rectangle)transform).rect, toCanvas * transform.localToWorld);
        if (above is not null) area = Common(area, above.area);
    }

    /// <summary>Whether any of the graphic lies inside.</summary>
    internal bool Shows(Graphic graphic, Matrix toCanvas) =>
        area.width > 0 && area.height > 0 && Around(graphic.drawnArea, toCanvas * graphic.transform.localToWorld).Overlaps(area);

    internal void Project(Canvas canvas, Camera camera)
    {
        Matrix toWorld = canvas.transform.localToWorld;
        Span<Vector2> corners = [area.min, new(area.xMin, area.yMax), area.max, new(area.xMax, area.yMin)];
        Vector2 min = new(float.MaxValue, float.MaxValue), max = -min;
        foreach (Vector2 corner in corners)
        {
            Vector2 p = CanvasView.ToScreen(toWorld.MultiplyPoint3x4(corner), camera);
            min = Vector2.Min(min, p);
            max = Vector2.Max(max, p);
        }
        screen = Rect.MinMax(min.x, min.y, max.x, max.y);
        // Of two turned ones the inner one cuts exactly, the outer one by the box around it.
        sides = IsTurned(camera) ? Sides() : above?.sides;
    }

    bool IsTurned(Camera camera)
    {
        Span<Vector3> corners = stackalloc Vector3[4];
        ((Rectangle)transform).GetWorldCorners(corners);
        for (int i = 0; i < 4; i++)
        {
            Vector2 way = CanvasView.ToScreen(corners[(i + 1) % 4], camera) - CanvasView.ToScreen(corners[i], camera);
            if (MathF.Min(MathF.Abs(way.x), MathF.Abs(way.y)) > 0.5f) return true;
        }
        return false;
    }

    Vector4[] Sides()
    {
        Span<Vector3> corners = stackalloc Vector3[4];
        ((Rectangle)transform).GetWorldCorners(corners);
        Vector3 middle = (corners[0] + corners[2]) / 2;
        var found = new Vector4[4];
        for (int i = 0; i < 4; i++)
        {
            Vector3 a = corners[i], side = corners[(i + 1) % 4] - a, inwards = middle - a;
            inwards -= side * (Vector3.Dot(inwards, side) / MathF.Max(side.sqrMagnitude, 1e-12f));
            found[i] = new Vector4(inwards.x, inwards.y, inwards.z, -Vector3.Dot(inwards, a));
        }
        return found;
    }

    static Rect Around(Rect r, Matrix m)
    {
        Vector2 min = new(float.MaxValue, float.MaxValue), max = -min;
        for (int i = 0; i < 4; i++)
        {
            Vector2 p = m.MultiplyPoint3x4(new Vector3((i & 1) == 0 ? r.xMin : r.xMax, (i & 2) == 0 ? r.yMin : r.yMax));
            min = Vector2.Min(min, p);
            max = Vector2.Max(max, p);
        }
        return Rect.MinMax(min.x, min.y, max.x, max.y);
    }

    static Rect Common(Rect a, Rect b)
    {
        Vector2 min = Vector2.Max(a.min, b.min), max = Vector2.Max(min, Vector2.Min(a.max, b.max));
        return Rect.MinMax(min.x, min.y, max.x, max.y);
    }
}
