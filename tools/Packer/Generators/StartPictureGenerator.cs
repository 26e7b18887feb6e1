/*
 * Paints a sea with an island and a boat as one PNG and yields it under two paths. Paint calls the
 * parts from back to front on one canvas, in pixels of the full picture; only Cloud and Tree move
 * and scale the canvas, and they put it back.
 */
using SkiaSharp;
using static Art.Brush;

namespace Packer;

/// <summary>The island behind the update screen. It lies in the package as a plain file too, which a channel may replace.</summary>
sealed class StartPictureGenerator : Generator
{
    const int Width = 1080, Height = 1920;
    const float Horizon = 1120;

    public override IEnumerable<GeneratedFile> Make()
    {
        // Painted once, so that both files hold the same bytes.
        byte[] picture = Paint();
        yield return new GeneratedFile("scenes/start.png", picture);
        yield return new GeneratedFile("package/updatehero1.png", picture);
    }

    static byte[] Paint()
    {
        using var surface = SKSurface.Create(new SKImageInfo(Width, Height));
        SKCanvas canvas = surface.Canvas;
        Sky(canvas);
        Sea(canvas);
        Island(canvas);
        Boat(canvas);
        using SKImage image = surface.Snapshot();
        using SKData data = image.Encode(SKEncodedImageFormat.Png, 100);
        // Copies the bytes out before the image data is disposed.
        return data.ToArray();
    }

    static void Sky(SKCanvas canvas)
    {
        canvas.DrawRect(0, 0, Width, Horizon, Filled(Hue("sky"), Mix("sky-light", "white", 0.5f), 0, Horizon));
        // The two wide, faint circles make a glow round the full one, which must come last.
        foreach ((float size, float opacity) in new[] { (330f, 0.18f), (230f, 0.3f), (140f, 1f) }) canvas.DrawCircle(800, 470, size, Plain(Hue("yellow-light", opacity)));
        Cloud(canvas, 250, 640, 1.25f);
        Cloud(canvas, 900, 830, 0.9f);
        Cloud(canvas, 130, 950, 0.6f);
    }

    static void Cloud(SKCanvas canvas, float x, float y, float size)
    {
        // The shift comes before the scale, so x and y stay in pixels of the picture. The gradient
        // is scaled too, and one paint for the three shapes hides their joints.
        canvas.Save();
        canvas.Translate(x, y);
        canvas.Scale(size);
        SKPaint paint = Filled(SKColors.White, Mix("sky-light", "white", 0.6f), -130, 50);
        canvas.DrawRoundRect(-150, -30, 300, 75, 37, 37, paint);
        canvas.DrawCircle(-55, -35, 62, paint);
        canvas.DrawCircle(40, -55, 80, paint);
        canvas.Restore();
    }

    static void Sea(SKCanvas canvas)
    {
        canvas.DrawRect(0, Horizon, Width, Height - Horizon, Filled(Mix("teal-light", "teal", 0.35f), Hue("teal-dark"), Horizon, Height));
        // The fixed seed gives the same waves on each run. Another order of the draws below would
        // change them all.
        var random = new Random(4);
        for (int i = 0; i < 46; i++)
        {
            // Nearer waves are longer and further apart.
            float near = random.NextSingle(), y = Horizon + 30 + near * near * 740, x = random.Next(Width), length = 30 + near * 90;
            // For a near of 0.5 the wave lies at y 1335, is 75 long and 6.5 thick. Invariant keeps
            // the decimal point, since path data reads a comma as a separator.
            canvas.Path(FormattableString.Invariant($"M{x} {y} q{length / 2} {-10 - near * 12} {length} 0"), Plain(SKColors.White.WithAlpha((byte)(60 + near * 50))).Pen(4 + near * 5));
        }
    }

    static void Island(SKCanvas canvas)
    {
        // Foam, 30 wider than the sand on either side, so it has to lie below it.
        canvas.DrawOval(540, 1278, 470, 78, Plain(SKColors.White.WithAlpha(90)));
        canvas.DrawOval(540, 1262, 440, 74, Filled(Hue("yellow-light"), Hue("orange-light"), 1190, 1340));
        canvas.Path("M150 1250 C210 1090 400 1010 560 1010 C760 1010 880 1120 930 1250 C800 1300 280 1300 150 1250 Z", Filled(Mix("lime", "lime-light", 0.4f), Hue("green"), 1010, 1290));
        Tree(canvas, 290, 1130, 1);
        Tree(canvas, 395, 1075, 1.25f);
        Tree(canvas, 790, 1130, 1.15f);
        House(canvas);
        // Begins at the foot of the door and ends on the sand, so it comes after both.
        canvas.Path("M560 1190 C570 1225 520 1235 545 1275", Plain(Hue("cream")).Pen(34));
    }

    /// <summary>
    /// The point given is on the trunk: at size 1 the foot is 50 below it and the crown's centre 75
    /// above.
    /// </summary>
    static void Tree(SKCanvas canvas, float x, float y, float size)
    {
        canvas.Save();
        canvas.Translate(x, y);
        canvas.Scale(size);
        canvas.DrawRoundRect(-10, -30, 20, 80, 8, 8, Plain(Hue("brown")));
        canvas.DrawCircle(0, -75, 66, Filled(Mix("green", "lime", 0.35f), Hue("green-dark"), -140, 0));
        canvas.DrawCircle(-20, -98, 20, Plain(SKColors.White.WithAlpha(60)));
        canvas.Restore();
    }

    static void House(SKCanvas canvas)
    {
        canvas.DrawRoundRect(478, 1025, 170, 165, 10, 10, Filled(Hue("white"), Hue("cream"), 1025, 1190));
        // The outline widens the roof by 13 all round. Both calls take the same gradient range, so
        // no edge shows between them.
        canvas.Path("M452 1040 L563 925 L674 1040 Z", Filled(Hue("red"), Hue("red-dark"), 900, 1090).Pen(26));
        canvas.Path("M452 1040 L563 925 L674 1040 Z", Filled(Hue("red"), Hue("red-dark"), 900, 1090));
        canvas.DrawRoundRect(533, 1100, 56, 92, 26, 26, Plain(Hue("brown")));
        canvas.DrawCircle(563, 1000, 20, Plain(Hue("sky-light")));
    }

    static void Boat(SKCanvas canvas)
    {
        canvas.DrawOval(770, 1530, 150, 20, Plain(SKColors.Black.WithAlpha(30)));
        canvas.Path("M765 1270 L765 1475 L645 1475 Z", Filled(Hue("white"), Hue("cream"), 1270, 1475));
        canvas.Path("M785 1310 L785 1475 L865 1475 Z", Filled(Hue("orange-light"), Hue("orange"), 1310, 1475));
        canvas.DrawRoundRect(770, 1262, 10, 230, 5, 5, Plain(Hue("brown-dark")));
        // The hull comes last and covers the foot of the mast, which reaches down to 1492.
        canvas.Path("M625 1488 L895 1488 C880 1540 850 1550 815 1550 L700 1550 C665 1550 640 1535 625 1488 Z", Filled(Hue("red"), Hue("red-dark"), 1480, 1560));
    }
}
