/*
 * Draws the game's art from vector shapes: the glass with its faces and coin heaps, a few small
 * signs, and the layers of the bay. Sprites and Pictures list each image with its name, size and
 * drawing method. The methods work in a field of 100 by 100 whatever the size in pixels, and later
 * strokes cover earlier ones, so their order matters. Glass, Face and Heap share the same
 * measures, so a change to one must be followed in the others.
 */
using SkiaSharp;
using static Art.Brush;

namespace Art;

/// <summary>A bay in the evening, and the glasses that float in it.</summary>
sealed class KelbrinSprites : GameSprites
{
    /// <summary>
    /// Left open at the top: stroked as it is, it draws no line across the mouth, while fills add Z
    /// to close it.
    /// </summary>
    const string Glass = "M4 2 L12 74 Q16 97 34 98 L66 98 Q84 97 88 74 L96 2";

    protected override string Game => "kelbrin";

    /// <summary>
    /// Faces and heaps both have half the cup's size, but a face is the middle of the glass at full
    /// scale and a heap the whole glass at half scale.
    /// </summary>
    protected override IEnumerable<Drawn> Sprites =>
    [
        new("cup", 960, 800, Front), new("glad", 480, 400, c => Face(c, Glad)), new("sad", 480, 400, c => Face(c, Sad)), new("proud", 480, 400, c => Face(c, Proud)), new("cupback", 960, 800, c => c.Path(Glass + " Z", Plain(new SKColor(58, 42, 120, 100)))),
        .. Enumerable.Range(1, Heaps).Select(i => new Drawn("heap" + i, 480, 400, c => Heap(c, i))),
        new("toppled", 240, 240, Toppled),
        new("paper", 60, 40, c => c.DrawRect(4, 4, 92, 92, Plain(SKColors.White))),
        new("arrows", 180, 120, c => c.Path("M38 22 L12 50 L38 78 M62 22 L88 50 L62 78", Plain(SKColors.White).Pen(13))),
        new("kick", 180, 120, c => c.Path("M24 18 L46 50 L24 82 M60 18 L82 50 L60 82", Plain(SKColors.White).Pen(13))),
    ];

    /// <summary>
    /// Deep and water have one size and begin with the same Wave, so their surfaces match when laid
    /// over each other.
    /// </summary>
    protected override IEnumerable<Drawn> Pictures => [new("sky", 540, 736, Sky), new("deep", 512, 1024, Deep), new("water", 512, 1024, Water), new("shade", 16, 300, Shade), new("ground", 1024, 256, Ground)];

    /// <summary>Clear glass with a rim and a shine.</summary>
    static void Front(SKCanvas canvas)
    {
        canvas.Path(Glass + " Z", Plain(new SKColor(255, 255, 255, 20)));
        canvas.Path(Glass, Plain(new SKColor(255, 255, 255, 225)).Pen(3.4f));
        canvas.Path("M15 16 L20 66", Plain(new SKColor(255, 255, 255, 150)).Pen(3.4f));
    }

    /// <summary>Lying on its side.</summary>
    static void Toppled(SKCanvas canvas)
    {
        // The call made last acts first on the points: they shrink, move, then turn. As 50 * 0.7 +
        // 15 = 50, the middle stays put and the glass turns about it.
        canvas.RotateDegrees(68, 50, 50);
        canvas.Translate(15, 15);
        canvas.Scale(0.7f);
        canvas.Path(Glass + " Z", Plain(new SKColor(190, 240, 255, 90)));
        canvas.Path(Glass, Plain(SKColors.White).Pen(6));
        // Called without Face, whose doubling would make the features too large for this whole
        // glass.
        Sad(canvas);
    }

    /// <summary>
    /// Both the number of heap sprites and the divisor of their height, so a larger value gives
    /// more and finer steps.
    /// </summary>
    const int Heaps = 6;

    /// <summary>Coins side by side up to a height, the last time over the rim.</summary>
    static void Heap(SKCanvas canvas, int height)
    {
        using SKPath glass = SKPath.ParseSvgPathData("M6 -20 L6 2 L14 73 Q18 95 35 96 L65 96 Q82 95 86 73 L94 2 L94 -20 Z");
        // The outer columns reach past the walls of the glass; the clip cuts them off there.
        canvas.ClipPath(glass, antialias: true);
        // Heap 1 gives 100 - 94 / 6 = 84.3 and heap 6 gives 6; y grows downwards. For heap 1 only
        // four coins of the lowest row pass the test below, at x 36, 45, 54 and 63.
        float top = 100 - 94f * height / Heaps;
        for (int row = 0; row < 14; row++)
            for (int column = 0; column < 12; column++)
            {
                // Odd rows shift by half a column. Rows go upwards, so each overlaps the one below
                // it.
                float x = column * 9 + row % 2 * 4.5f, y = 92 - row * 7.6f;
                // The middle of a heap is its highest place.
                if (y < top + 5 + 0.006f * (x - 50) * (x - 50)) continue;
                canvas.DrawOval(x, y, 6.2f, 7.4f, Plain(new SKColor(0xb8, 0x6a, 0x10)));
                canvas.DrawOval(x, y - 0.5f, 5.2f, 6.2f, Plain(new SKColor(0xf2, 0xa0, 0x1c)));
                canvas.DrawOval(x - 1, y - 1.6f, 2.4f, 2.8f, Plain(new SKColor(0xff, 0xc8, 0x4a)));
            }
    }

    /// <summary>In the measures of the glass, of which it covers the middle.</summary>
    static void Face(SKCanvas canvas, Action<SKCanvas> features)
    {
        // Together these map x to 2 * (x - 25), so 25 to 75 of the glass fills the picture and
        // features keep the glass's own coordinates.
        canvas.Scale(2);
        canvas.Translate(-25, -25);
        foreach (int side in new[] { -1, 1 }) canvas.DrawOval(50 + side * 20, 51, 4.6f, 3.6f, Plain(Hue("pink", 0.85f)));
        features(canvas);
    }

    static void Eyes(SKCanvas canvas, float lookX, float lookY)
    {
        foreach (int side in new[] { -1, 1 })
        {
            // Whites stand at 37 and 63, pupils and glints each one unit nearer the nose. With a
            // lookY of 2 the pupil reaches 7.4 from the middle, still inside the white's 8.
            canvas.DrawOval(50 + side * 13, 40, 5.2f, 8, Plain(SKColors.White));
            canvas.DrawOval(50 + side * 12 + lookX, 40 + lookY, 3.2f, 5.4f, Plain(Hue("ink")));
            canvas.DrawOval(50 + side * 11 + lookX, 38 + lookY, 1.1f, 1.8f, Plain(SKColors.White));
        }
    }

    static void Glad(SKCanvas canvas)
    {
        Eyes(canvas, 0, -2);
        canvas.Path("M41 49 Q50 64 59 49 Z", Plain(Hue("red-dark")));
        canvas.Path("M41 49 Q50 64 59 49 Z", Plain(SKColors.White).Pen(1.2f));
    }

    static void Sad(SKCanvas canvas)
    {
        Eyes(canvas, 0, 2);
        canvas.Path("M31 31 L42 27 M69 31 L58 27", Plain(SKColors.White).Pen(2.6f));
        canvas.Path("M42 56 Q50 46 58 56", Plain(SKColors.White).Pen(4.4f));
        // Thinner than the white stroke beneath, it leaves a white edge one unit wide on both
        // sides.
        canvas.Path("M42 56 Q50 46 58 56", Plain(Hue("red-dark")).Pen(2.4f));
        canvas.Path("M66 48 Q61 57 66 59 Q71 57 66 48 Z", Plain(new SKColor(120, 215, 255)));
    }

    static void Proud(SKCanvas canvas)
    {
        // Closed eyes replace Eyes here: arcs 12 wide, centred at 37 and 63 like the whites there.
        foreach (int side in new[] { -1, 1 }) canvas.Path($"M{50 + side * 13 - 6} 43 q6 -10 12 0", Plain(SKColors.White).Pen(3.4f));
        canvas.Path("M38 47 Q50 70 62 47 Z", Plain(Hue("red-dark")));
        canvas.Path("M38 47 Q50 70 62 47 Z", Plain(SKColors.White).Pen(1.2f));
    }

    static void Sky(SKCanvas canvas)
    {
        // The colours end at 88; Clamp carries the last one on to the bottom. Each colour needs
        // its own stop.
        using var shade = new SKPaint { Shader = SKShader.CreateLinearGradient(new SKPoint(0, 0), new SKPoint(0, 88),
            [new SKColor(0x5b, 0x43, 0xb8), new SKColor(0x9a, 0x5f, 0xd0), new SKColor(0xf0, 0x86, 0xb6), new SKColor(0xff, 0xcf, 0x9c)], [0, 0.35f, 0.72f, 1], SKShaderTileMode.Clamp) };
        canvas.DrawRect(0, 0, 100, 100, shade);
        canvas.DrawOval(72, 68, 15, 11, Plain(new SKColor(255, 240, 190, 70)));
        canvas.DrawOval(72, 68, 10, 7.3f, Plain(new SKColor(255, 240, 190, 230)));
        // Each cloud is four flat puffs scaled by its size: the last puff of the first one lies at
        // 28 + 1.1 * 7 = 35.7. They are translucent, so overlaps look denser.
        foreach ((float x, float y, float size) in new[] { (28f, 22f, 7f), (74f, 33f, 9f), (30f, 50f, 8f), (62f, 13f, 5f) })
            foreach ((float dx, float r) in new[] { (-1f, 0.5f), (-0.3f, 0.75f), (0.5f, 0.6f), (1.1f, 0.4f) })
                canvas.DrawOval(x + dx * size, y - r * size * 0.2f, r * size, r * size * 0.55f, Plain(new SKColor(255, 225, 245, 70)));
        // Islands before the sun.
        canvas.Path("M14 84 Q28 70 46 84 Z", Plain(new SKColor(0x8d, 0x4f, 0xa8)));
        // The curve rises only halfway to its control point, so this island peaks at 79, not 74.
        canvas.Path("M52 84 Q74 74 100 84 Z", Plain(new SKColor(0xa9, 0x5c, 0xae)));
    }

    /// <summary>Twice, so that pictures of it can be laid side by side.</summary>
    const string Wave = "M0 7 Q12.5 1 25 7 T50 7 T75 7 T100 7 ";

    /// <summary>Behind the cups it has its colour; before them it is clear, or gold would turn green in it.</summary>
    static void Deep(SKCanvas canvas) => canvas.Path(Wave + "L100 100 L0 100 Z", Filled(new SKColor(64, 196, 214), new SKColor(30, 92, 176), 0, 60));

    static void Water(SKCanvas canvas)
    {
        canvas.Path(Wave + "L100 100 L0 100 Z", Filled(new SKColor(170, 220, 255, 14), new SKColor(50, 120, 200, 90), 25, 90));
        // Only the surface is stroked; a line round the closed shape would show as a seam between
        // neighbours.
        canvas.Path(Wave, Plain(new SKColor(255, 255, 255, 220)).Pen(1.4f));
        // The ripples keep clear of the side edges, so none is cut where two pictures meet.
        canvas.Path("M10 22 q8 -3 16 0 M58 30 q8 -3 16 0 M28 42 q8 -3 16 0", Plain(new SKColor(255, 255, 255, 90)).Pen(1.2f));
    }

    /// <summary>
    /// Both ends have the same colour and differ only in alpha, so it fades out without changing
    /// hue.
    /// </summary>
    static void Shade(SKCanvas canvas) => canvas.DrawRect(0, 0, 100, 100, Filled(new SKColor(0x5b, 0x43, 0xb8), new SKColor(0x5b, 0x43, 0xb8, 0), 45, 100));

    /// <summary>
    /// Both colours are opaque, so nothing behind the ground shows through.
    /// </summary>
    static void Ground(SKCanvas canvas) => canvas.DrawRect(0, 0, 100, 100, Filled(new SKColor(0x37, 0xa8, 0xb8), new SKColor(0xe8, 0xc9, 0x90)));
}
