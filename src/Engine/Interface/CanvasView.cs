namespace Engine;

/// <summary>Between screen points and the world, through a camera or, for overlay canvases, without one.</summary>
static class CanvasView
{
    public static Vector2 ToScreen(Vector3 world, Camera camera) => camera == null ? world : camera.WorldToScreenPoint(world);

    /// <summary>The way of sight through a screen point.</summary>
    public static Ray Ray(Vector2 screen, Camera camera) => camera == null ? new Ray(screen, Vector3.forward) : camera.ScreenPointToRay(screen);

    /// <summary>Whether a screen point lies in the picture, its edges included.</summary>
    public static bool Shows(Vector2 screen, Camera camera)
    {
        Vector2 share = camera == null ? new Vector2(screen.x / Screen.width, screen.y / Screen.height) : (Vector2)camera.ScreenToViewportPoint(screen);
        return share.x >= 0 && share.y >= 0 && share.x <= 1 && share.y <= 1;
    }

    public static bool InReach(Vector3 world, Camera camera) => camera == null || camera.WorldToScreenPoint(world).z <= camera.farClipPlane;
    public static float Depth(Camera camera) => camera == null ? 0 : camera.depth;
}
