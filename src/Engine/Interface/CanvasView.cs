namespace Engine;

/// <summary>Between screen points and the world, through a camera or, for overlay canvases, without one.</summary>
static class CanvasView
{
    public static Vector2 ToScreen(Vector3 world, Camera camera) => world;

    /// <summary>The way of sight through a screen point.</summary>
    public static Ray Ray(Vector2 screen, Camera camera) => new(screen, Vector3.forward);

    /// <summary>Whether a screen point lies in the picture, its edges included.</summary>
    public static bool Shows(Vector2 screen, Camera camera) => screen.x >= 0 && screen.y >= 0 && screen.x <= Screen.width && screen.y <= Screen.height;

    public static bool InReach(Vector3 world, Camera camera) => true;
    public static float Depth(Camera camera) => 0;
}
