namespace Engine;

/// <summary>
/// The picture that games draw into: upright, 1080 × 1920 pixels, however big the window is. Pointer positions, safe area
/// and screen points count in these pixels, from the lower left corner.
/// </summary>
public static class Screen
{
    /// <summary>After the picture's size changed.</summary>
    public static event Action resized;

    public static int width { get; private set; } = 1080;
    public static int height { get; private set; } = 1920;
    public static Rect safeArea => new(0, 0, width, height);

    /// <summary>A picture that is wider than high counts as a phone turned to the left.</summary>
    public static ScreenOrientation orientation => width > height ? ScreenOrientation.LandscapeLeft : ScreenOrientation.Portrait;

    /// <summary>Dots per inch; 96 when the display does not say.</summary>
    public static float dpi { get; internal set; } = 96;

    /// <summary>Whether the window covers the whole display.</summary>
    public static bool fullScreen { get; set; }

    /// <summary>Somebody saves work: however big the window is, the picture is drawn with no more pixels than it has.</summary>
    internal static bool isReduced => width * height < 1080 * 1920;

    /// <summary>Changes the picture, not the window. A smaller one than usual costs less and looks coarser.</summary>
    public static void SetResolution(int width, int height)
    {
        if (!PlayScope.MayWrite || (width == Screen.width && height == Screen.height)) return;
        if (width < 1 || height < 1 || width > 16384 || height > 16384)
            throw new ArgumentOutOfRangeException(nameof(width), width + " × " + height + " is no picture size; each side may have 1 to 16384 pixels");
        Screen.width = width;
        Screen.height = height;
        Guard.Each(resized);
    }

    internal static void Reset()
    {
        resized = null;
        width = 1080;
        height = 1920;
        dpi = 96;
        fullScreen = false;
        PlayScope.Setting("screen size", () => new Vector2Int(Screen.width, Screen.height), v => SetResolution(v.x, v.y));
    }
}
