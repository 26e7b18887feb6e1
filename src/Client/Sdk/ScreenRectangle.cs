namespace Ostrel.Sdk;

/// <summary>A rectangle in pixels, from the upper left corner.</summary>
[PhoneClass("android.graphics.Rect")]
public sealed class ScreenRectangle
{
    public int left, top, right, bottom;

    public int width() => right - left;
    public int height() => bottom - top;
}
