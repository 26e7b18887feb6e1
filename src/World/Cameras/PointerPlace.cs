static class PointerPlace
{
    /// <summary>Kept: the right edge is outside the screen, the top edge belongs to it.</summary>
    public static bool IsOnScreen(Vector2 point) => point.x >= 0 && point.y >= 0 && point.x < Screen.width && point.y <= Screen.height;
}
