namespace Ostrel.UI;

/// <summary>A picture that takes the pointer only inside the polygon on its object.</summary>
[ScriptSlots]
public class IrregularImage : Image, IRaycastFilter
{
    [NotStored] public PolygonCollider2D polygon;

    /// <summary>The size that the canvas was drawn for.</summary>
    [NotStored] public Vector2 referenceRes;

    /// <summary>Polygon units in a canvas unit.</summary>
    [NotStored] public float invScale = 1;

    public override void Start()
    {
        polygon = GetComponent<PolygonCollider2D>();
        GameObject root = GameObject.Find("UIRoot/Canvas");
        CanvasScaler scaler = root != null ? root.GetComponent<CanvasScaler>() : null;
        referenceRes = scaler != null ? scaler.referenceSize : new Vector2(Screen.width, Screen.height);
        if (scaler != null) invScale = 1 / scaler.referencePixelsPerUnit;
    }

    public bool IsRaycastLocationValid(Vector2 sp, Camera eventCamera)
    {
        if (polygon == null) return false;
        // As if the anchors stood at the pivot's share of the screen.
        Vector2 onCanvas = referenceRes * new Vector2(sp.x / Screen.width, sp.y / Screen.height);
        return IsPointInPolygon((onCanvas - referenceRes * rectangle.pivot - rectangle.anchoredPosition) * invScale, polygon.points);
    }

    public bool IsPointInPolygon(Vector2 point, IReadOnlyList<Vector2> points)
    {
        bool inside = false;
        for (int i = 0; i < points.Count; i++)
        {
            Vector2 p = points[i], q = points[(i + 1) % points.Count];
            if (MathF.Min(p.y, q.y) <= point.y && point.y < MathF.Max(p.y, q.y) && point.x < p.x + (point.y - p.y) * (q.x - p.x) / (q.y - p.y)) inside = !inside;
        }
        return inside;
    }
}
