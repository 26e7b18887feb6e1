namespace RiveraDazo.Kits.ZivaraRurizu;

public static class Finger
{
    /// <summary>Shows a finger of the screen over something on the board.</summary>
    public static void PointAt(this Rectangle finger, Vector3 thing, Camera shows, Canvas canvas)
    {
        finger.gameObject.SetActive(true);
        Vector3 screen = shows.WorldToScreenPoint(thing);
        if (((Rectangle)canvas.transform).ScreenToLocal(new Vector2(screen.x, screen.y), canvas.mode == CanvasMode.Overlay ? null : shows, out Vector2 local)) finger.anchoredPosition = local;
    }
}
