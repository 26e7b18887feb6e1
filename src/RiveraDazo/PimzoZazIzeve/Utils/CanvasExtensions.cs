/*
 * Helps with touches and with converting places between world and canvas. The list of hits is
 * shared and refilled at each call.
 */
namespace ZAZIzeves.Scripts.Utils;

public static class CanvasExtensions
{
    static readonly List<PointerHit> hits = new();

    /// <summary>A control lies under the finger.</summary>
    public static bool IsPointerOverUIObject()
    {
        // Without this, hits of an earlier call would count when there is no event system.
        hits.Clear();
        if (EventSystem.current != null) EventSystem.current.RaycastAll(new PointerEvent { position = Input.mousePosition }, hits);
        return hits.Count > 0;
    }

    /// <summary>From the world to a canvas, counted from its middle.</summary>
    public static Vector2 WorldToCanvas(this Canvas canvas, Vector2 worldPosition, Camera camera = null)
    {
        // The viewport runs from 0 to 1. On a canvas of 1000 by 2000, a share of (0.75, 0.25)
        // becomes (250, -500).
        Vector2 share = (camera == null ? Camera.main : camera).WorldToViewportPoint(worldPosition), size = canvas.rectangle.rect.size;
        return new Vector2((share.x - 0.5f) * size.x, (share.y - 0.5f) * size.y);
    }

    public static Rect GetWorldRect(this Rectangle rt)
    {
        Span<Vector3> corners = stackalloc Vector3[4];
        rt.GetWorldCorners(corners);
        Vector2 size = rt.rect.size, scale = rt.lossyScale;
        // The first corner is the lower left one. Scale turns the size into world units: 200 at
        // 0.01 gives 2. This holds for rectangles that are not rotated.
        return new Rect(corners[0].x, corners[0].y, size.x * scale.x, size.y * scale.y);
    }
}
