using SkiaSharp;

namespace Engine;

/// <summary>
/// The texture of a font. Characters are drawn into it when a text first shows them, in rows of equal height. When it is
/// full it starts anew, larger if possible, and all texts fetch their characters again.
/// </summary>
sealed class GlyphAtlas
{
    const int FirstSide = 1024, LargestSide = 4096;

    // In pixels of the font size. Larger characters are drawn at the largest size and shown enlarged.
    const float LargestDrawn = 512, SmallestLimit = 32;
    const int QuietFrames = 300;

    // Smooth reading takes in neighbours, so each character keeps an empty edge.
    const int Edge = 1;

    readonly record struct Key(FontGlyph glyph, int quarterPixels, int quarterStroke);

    sealed class Row
    {
        public int y, height, used;
    }

    readonly Dictionary<Key, GlyphPicture> pictures = new();
    readonly List<Row> rows = new();
    int top;
    AlphaPicture before;
    float largestDrawn = LargestDrawn;
    int restartFrame = -QuietFrames;

    /// <summary>Counts the times it started anew: what was fetched earlier is void then.</summary>
    public int generation { get; private set; }

    public AlphaPicture texture { get; private set; }

    public GlyphAtlas() => Begin(FirstSide);

    void Begin(int side)
    {
        // Texts go on showing the last texture until they are built again.
        if (before is not null) Life.EndNow(before);
        before = texture;
        texture = new AlphaPicture(side, side) { name = "characters" };
        pictures.Clear();
        rows.Clear();
        // The first pixel stays empty, for corners that shall show nothing.
        top = 1;
    }

    /// <param name="size">Of the font, in pixels of the texture.</param>
    /// <param name="stroke">How many pixels the lines are drawn thicker, for an outline behind the character.</param>
    /// <param name="restarted">Whether the atlas had to start anew.</param>
    public GlyphPicture Get(in FontGlyph glyph, float size, float stroke, out bool restarted)
    {
        restarted = false;
        if (size >= LargestSide) return default;
        float scale = MathF.Max(1, size / largestDrawn);
        var key = new Key(glyph, Math.Max(4, (int)MathF.Round(size / scale * 4)), (int)MathF.Round(stroke / scale * 4));
        if (!pictures.TryGetValue(key, out GlyphPicture found)) pictures[key] = found = Draw(key, ref restarted);
        if (scale == 1) return found;
        Rect place = found.place;
        return found with { place = new Rect(place.x * scale, place.y * scale, place.width * scale, place.height * scale) };
    }

    /// <summary>
    /// How much thicker the lines of a bold character are drawn: by less where many stand close together, as in most Chinese
    /// characters, or they would run into one block.
    /// </summary>
    static float Thickening(SKPath outline, float size)
    {
        using var measure = new SKPathMeasure(outline, false);
        float length = 0;
        do length += measure.Length;
        while (measure.NextContour());
        return MathF.Min(size / 18, size * size * 0.35f / length);
    }

    GlyphPicture Draw(in Key key, ref bool restarted)
    {
        float size = key.quarterPixels / 4f, stroke = key.quarterStroke / 4f;
        SKPath outline = key.glyph.file.Outline(key.glyph.number, size);
        if (outline is null) return default;
        if (key.glyph.thickened) stroke += Thickening(outline, size);
        SKRect around = outline.TightBounds;
        around.Inflate(stroke / 2, stroke / 2);
        int left = (int)MathF.Floor(around.Left) - Edge, upper = (int)MathF.Floor(around.Top) - Edge;
        int width = (int)MathF.Ceiling(around.Right) + Edge - left, height = (int)MathF.Ceiling(around.Bottom) + Edge - upper;
        if (width >= LargestSide || height >= LargestSide)
        {
            outline.Dispose();
            return default;
        }

        (int x, int y) = FindRoom(width, height, ref restarted);
        int side = texture.width;
        texture.PaintLater(y, height, pixels =>
        {
            using (outline) Paint(outline, stroke, left, upper, width, height, pixels.AsSpan(y * side + x), side);
        });
        return new GlyphPicture(new Rect(left, -upper - height, width, height), new Rect((float)x / side, (float)y / side, (float)width / side, (float)height / side));
    }

    (int x, int y) FindRoom(int width, int height, ref bool restarted)
    {
        int rowHeight = (height + 3) / 4 * 4;
        while (true)
        {
            Row row = rows.Find(r => r.height == rowHeight && r.used + width <= texture.width);
            if (row is null && top + rowHeight <= texture.height && width < texture.width)
            {
                rows.Add(row = new Row { y = top, height = rowHeight, used = 1 });
                top += rowHeight;
            }
            if (row is not null)
            {
                row.used += width;
                return (row.used - width, row.y);
            }
            if (texture.width == LargestSide) LimitSizes();
            Begin(Math.Min(texture.width * 2, LargestSide));
            generation++;
            restarted = true;
        }
    }

    /// <summary>
    /// What shows needs more than the largest texture when that is full again so soon: it would be drawn anew in each frame.
    /// </summary>
    void LimitSizes()
    {
        bool soon = Clock.frameCount - restartFrame < QuietFrames;
        largestDrawn = soon ? MathF.Max(SmallestLimit, largestDrawn / 2) : LargestDrawn;
        restartFrame = Clock.frameCount;
    }

    static unsafe void Paint(SKPath outline, float stroke, int left, int upper, int width, int height, Span<byte> into, int side)
    {
        var pixels = new byte[width * height];
        fixed (byte* at = pixels)
        {
            using SKSurface surface = SKSurface.Create(new SKImageInfo(width, height, SKColorType.Alpha8, SKAlphaType.Premul), (IntPtr)at, width);
            using var paint = new SKPaint { IsAntialias = true, Color = SKColors.White };
            if (stroke > 0)
            {
                paint.Style = SKPaintStyle.StrokeAndFill;
                paint.StrokeWidth = stroke;
                paint.StrokeJoin = SKStrokeJoin.Round;
            }
            surface.Canvas.Translate(-left, -upper);
            surface.Canvas.DrawPath(outline, paint);
            surface.Flush();
        }
        // The texture begins with its bottom row.
        for (int row = 0; row < height; row++) pixels.AsSpan((height - 1 - row) * width, width).CopyTo(into[(row * side)..]);
    }

    public void Free()
    {
        Life.EndNow(texture);
        if (before is not null) Life.EndNow(before);
    }
}
