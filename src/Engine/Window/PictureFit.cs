namespace Engine;

/// <summary>
/// How the upright picture stands in a window: whole, in the middle, with bars where the shapes differ. Windows count in
/// points, which on dense displays are several pixels each.
/// </summary>
public readonly struct PictureFit
{
    readonly int windowWidth, windowHeight, pictureWidth, pictureHeight;
    readonly float density;

    /// <param name="windowWidth">In real pixels, as the height.</param>
    /// <param name="density">Pixels a point.</param>
    /// <param name="pictureWidth">In the picture's own pixels, as the height.</param>
    public PictureFit(int windowWidth, int windowHeight, float density, int pictureWidth, int pictureHeight)
    {
        this.windowWidth = Math.Max(1, windowWidth);
        this.windowHeight = Math.Max(1, windowHeight);
        this.pictureWidth = pictureWidth;
        this.pictureHeight = pictureHeight;
        this.density = density > 0 ? density : 1;
    }

    /// <summary>Real pixels for one of the picture's.</summary>
    public float share => MathF.Min((float)windowWidth / pictureWidth, (float)windowHeight / pictureHeight);

    /// <summary>Where the picture stands, in real pixels from the window's lower left corner.</summary>
    public Rect shown
    {
        get
        {
            float width = MathF.Max(1, MathF.Round(pictureWidth * share)), height = MathF.Max(1, MathF.Round(pictureHeight * share));
            return new Rect(MathF.Floor((windowWidth - width) / 2), MathF.Floor((windowHeight - height) / 2), width, height);
        }
    }

    /// <summary>From points of the window, counted from its upper left corner, to pixels of the picture, from its lower left one.</summary>
    public Vector2 ToPicture(float x, float y)
    {
        Rect at = shown;
        return new Vector2((x * density - at.x) * pictureWidth / at.width, (windowHeight - y * density - at.y) * pictureHeight / at.height);
    }

    /// <summary>The way back.</summary>
    public Vector2 ToWindow(Vector2 point)
    {
        Rect at = shown;
        return new Vector2((at.x + point.x * at.width / pictureWidth) / density, (windowHeight - at.y - point.y * at.height / pictureHeight) / density);
    }

    /// <summary>A window in the picture's shape, as high as the room allows.</summary>
    public static Vector2Int Largest(int roomWidth, int roomHeight, int pictureWidth, int pictureHeight)
    {
        var fit = new PictureFit(roomWidth, roomHeight, 1, pictureWidth, pictureHeight);
        return new Vector2Int((int)fit.shown.width, (int)fit.shown.height);
    }
}
