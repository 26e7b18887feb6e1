namespace RiveraDazo.Kits.Launch;

public partial class ToolMgr<TSelf, TCopy>
{
    const float ScrollTime = 0.35f;

    /// <summary>Points on a circle, clockwise from the top, or from so many degrees after it.</summary>
    public List<Vector2> GetCirclePoint(Vector2 centre, float r, int count, float startAngle = 0)
    {
        var points = new List<Vector2>();
        for (int i = 0; i < count; i++)
        {
            (float sin, float cos) = MathF.SinCos(MathF.Tau * i / count + float.DegreesToRadians(startAngle));
            points.Add(centre + new Vector2(sin, cos) * r);
        }
        return points;
    }

    /// <summary>A curve that bends towards its middle point and ends at its last.</summary>
    public List<Vector3> Bezier(Vector3 startPoint, Vector3 midPoint, Vector3 endPoint, float vertexCount)
    {
        var points = new List<Vector3>();
        for (int i = 0; i < vertexCount; i++) points.Add(GetPoint(startPoint, midPoint, endPoint, i / vertexCount));
        if (points.Count > 0) points[^1] = endPoint;
        return points;
    }

    public Vector3 GetPoint(Vector3 startPoint, Vector3 midPoint, Vector3 endPoint, float t) =>
        (1 - t) * (1 - t) * startPoint + 2 * t * (1 - t) * midPoint + t * t * endPoint;

    /// <summary>What the screen shows at a point, in one layer; none when nothing is hit.</summary>
    public Vector3? RayToPoint(Vector3 screenPos, float RAY_DIS, string layerName, Camera camera) =>
        Physics.Raycast(camera.ScreenPointToRay(screenPos), out RayHit hit, RAY_DIS, 1 << Layers.Number(layerName)) ? hit.point : null;

    /// <summary>The same with the main camera, and with what was hit.</summary>
    public (RayHit hit, bool isHit) Ray(Vector3 screenPoint, float maxDistance, string layerName)
    {
        bool isHit = Physics.Raycast(Camera.main.ScreenPointToRay(screenPoint), out RayHit hit, maxDistance, 1 << Layers.Number(layerName));
        return (hit, isHit);
    }

    public Vector3? Ray2DToPoint(Vector3 screenPos, float RAY_DIS, string layerName)
    {
        Engine.Ray ray = Camera.main.ScreenPointToRay(screenPos);
        RayHit2D hit = Physics2D.Raycast(ray.origin, ray.direction, RAY_DIS, 1 << Layers.Number(layerName));
        return hit.collider != null ? hit.point : null;
    }

    /// <summary>The middle of a rectangle in the world.</summary>
    public Vector3 GetWidgetWorldPoint(Rectangle target) => target.TransformPoint(target.rect.center);

    public Vector3 GetWorldPointInWidget(Rectangle target, Vector3 worldPoint) => target.InverseTransformPoint(worldPoint);

    /// <summary>Scrolls until something stands in the middle, as far as the contents reach.</summary>
    public void CenterOnItem(Rectangle target, ScrollView scrollView, Rectangle viewport, Rectangle content)
    {
        Vector2 way = GetWorldPointInWidget(content, GetWidgetWorldPoint(viewport)) - GetWorldPointInWidget(content, GetWidgetWorldPoint(target));
        Vector2 room = content.rect.size - viewport.rect.size, at = scrollView.normalizedPosition;
        // A list that fits in one direction can't be scrolled there.
        float Share(int axis) => room[axis] == 0 ? at[axis] : Maths.Clamp01(at[axis] - way[axis] / room[axis]);
        Tweens.To(() => scrollView.normalizedPosition, v => scrollView.normalizedPosition = v, new Vector2(Share(0), Share(1)), ScrollTime)
            .Ease(Ease.CircInOut).TiedTo(scrollView);
    }
}
