/*
 * Draws the sprites and pictures of the echo game with Skia. Each entry pairs a name and a size in
 * pixels with a method that draws it, and the shapes use a grid of 100 by 100 whatever that size
 * is. Bodies and faces are separate sprites of equal size on the same grid, so a face laid over a
 * body fits without an offset. Within a picture, what is drawn later covers what came before, so
 * the order of the calls matters.
 */
using SkiaSharp;
using static Art.Brush;

namespace Art;

/// <summary>Birds on wires at dusk: eight bodies, and the faces that all of them have.</summary>
sealed class EchoSprites : GameSprites
{
    /// <summary>
    /// The position gives the sprite's number, from bird1 for red to bird8 for teal. Bird also asks
    /// for the -dark and -light shade of each hue.
    /// </summary>
    static readonly string[] hues = ["red", "yellow", "sky", "green", "pink", "violet", "orange", "teal"];

    protected override string Game => "echo";

    protected override IEnumerable<Drawn> Sprites =>
    [
        .. hues.Select((hue, i) => new Drawn("bird" + (i + 1), 340, 340, c => Bird(c, hue))),
        new("rest", 340, 340, c =>
        {
            Eyes(c, 5.5f);
            Beak(c, "M42 46 Q50 42 58 46 L50 56 Z");
        }),
        new("sing", 340, 340, c =>
        {
            // Closed eyes: the arcs are centred at 31 and 69, where Eyes puts the open ones.
            c.Path("M25 38 Q31 31 37 38 M63 38 Q69 31 75 38", Plain(Hue("ink")).Pen(3.4f));
            Beak(c, "M41 44 Q50 34 59 44 L50 50 Z");
            Beak(c, "M42 58 Q50 70 58 58 L50 54 Z");
            // The mouth comes last and lies over the inner edges of both halves of the beak.
            c.DrawOval(50, 52, 7, 6, Plain(Hue("red-dark")));
        }),
        new("sad", 340, 340, c =>
        {
            Eyes(c, 4.5f);
            c.Path("M23 29 L37 25 M77 29 L63 25", Plain(Hue("ink")).Pen(3.4f));
            Beak(c, "M42 54 Q50 44 58 54 L50 51 Z");
            c.Path("M72 44 Q79 54 72 57 Q65 54 72 44 Z", Plain(Hue("sky-light")));
        }),
        new("wing", 160, 160, c => c.Path("M92 84 Q60 96 34 74 Q12 54 8 18 Q22 26 30 22 Q38 34 48 30 Q54 44 66 42 Q84 56 92 84 Z", Plain(SKColors.White))),
        new("note", 120, 140, c =>
        {
            c.Path("M42 78 V18 Q66 22 78 42", Plain(SKColors.White).Pen(11));
            c.DrawOval(29, 79, 19, 14, Plain(SKColors.White));
        }),
    ];

    protected override IEnumerable<Drawn> Pictures => [new("dusk", 540, 960, Dusk), new("heart", 128, 128, Heart)];

    static void Bird(SKCanvas canvas, string hue)
    {
        SKColor dark = Hue(hue + "-dark");
        // The legs start at 90, inside the body that ends at 93, so the body painted later hides
        // their tops.
        canvas.Path("M40 90 V98 M60 90 V98", Plain(Hue("orange-dark")).Pen(5));
        canvas.Path("M46 16 Q44 7 35 9 M50 15 Q50 5 56 6 M54 16 Q60 9 66 13", Plain(dark).Pen(5));
        const string body = "M50 11 C80 11 92 38 90 62 C88 84 72 93 50 93 C28 93 12 84 10 62 C8 38 20 11 50 11 Z";
        // The outline goes first; the fill then covers its inner half and leaves a rim of 2.
        canvas.Path(body, Plain(dark).Pen(4));
        canvas.Path(body, Filled(Mix(hue + "-light", hue, 0.5f), Hue(hue), 10, 95));
        canvas.DrawOval(50, 73, 25, 18, Plain(Hue("cream", 0.85f)));
        foreach (int side in new[] { -1, 1 })
        {
            canvas.Save();
            canvas.Translate(50 + side * 39, 62);
            // Mirrors the wing about its own origin, at 11 or 89, so one path serves both sides.
            // Restore ends this before the cheek is drawn.
            canvas.Scale(side, 1);
            canvas.Path("M-6 -14 Q10 -8 9 8 Q6 22 -6 20 Q-12 4 -6 -14 Z", Plain(dark));
            canvas.Restore();
            canvas.DrawOval(50 + side * 27, 50, 6, 4, Plain(Hue("pink", 0.55f)));
        }
    }

    /// <summary>A picture of its own: it is shown so small that the neighbours in an atlas would show.</summary>
    static void Heart(SKCanvas canvas)
    {
        const string shape = "M50 84 C22 63 13 50 13 35 A19 19 0 0 1 50 29 A19 19 0 0 1 87 35 C87 50 78 63 50 84 Z";
        // Half of the pen, 4.5, stays visible around the heart, which reaches from 13 to 87 and so
        // still fits the grid.
        canvas.Path(shape, Plain(SKColors.White).Pen(9));
        canvas.Path(shape, Filled(Hue("red"), Hue("red-dark"), 20, 95));
        canvas.Path("M25 38 A9 9 0 0 1 32 29", Plain(SKColors.White.WithAlpha(220)).Pen(6));
    }

    static void Eyes(SKCanvas canvas, float size)
    {
        foreach (int side in new[] { -1, 1 })
        {
            canvas.DrawCircle(50 + side * 19, 37, size, Plain(Hue("ink")));
            // The glint moves right by 1.6 in both eyes and is not mirrored, so the light seems to
            // come from one side.
            canvas.DrawCircle(50 + side * 19 + 1.6f, 35, size * 0.35f, Plain(SKColors.White));
        }
    }

    static void Beak(SKCanvas canvas, string path)
    {
        canvas.Path(path, Plain(Hue("orange-dark")).Pen(3));
        canvas.Path(path, Plain(Hue("orange")));
    }

    /// <summary>The wires run where the birds' feet are: see echo_board.lua.</summary>
    static void Dusk(SKCanvas canvas)
    {
        // In pixels of the game's screen, so that both can be compared.
        canvas.Scale(100 / 1080f, 100 / 1920f);
        using (var paint = new SKPaint { IsAntialias = true })
        {
            // Below 1650 the clamp carries on the last color.
            paint.Shader = SKShader.CreateLinearGradient(new SKPoint(0, 0), new SKPoint(0, 1650), [Hue("violet-dark"), Mix("violet", "pink", 0.45f), Hue("orange-light"), Hue("yellow-light")], [0, 0.4f, 0.8f, 1], SKShaderTileMode.Clamp);
            canvas.DrawRect(0, 0, 1080, 1920, paint);
        }
        // A fixed seed, so that the stars do not move from one run to the next.
        var random = new Random(4);
        // The upper bound is left out by Next, so radii are 2 to 4 and the stars stay above 520.
        for (int i = 0; i < 26; i++) canvas.DrawCircle(random.Next(1080), random.Next(520), random.Next(2, 5), Plain(Hue("cream", 0.7f)));
        canvas.DrawCircle(800, 1380, 150, Plain(Hue("white", 0.35f)));
        canvas.DrawCircle(800, 1380, 110, Plain(Hue("white", 0.75f)));
        // From here on the scene is painted from back to front: hills, houses, ground, poles and
        // wires.
        canvas.Path("M0 1480 Q260 1330 540 1450 Q820 1560 1080 1400 V1920 H0 Z", Plain(Mix("violet", "pink", 0.25f)));
        canvas.Path("M0 1600 Q300 1500 620 1590 Q880 1650 1080 1560 V1920 H0 Z", Plain(Mix("violet-dark", "purple", 0.3f)));
        foreach ((int x, int y, int wide, int high) in new[] { (60, 1570, 130, 120), (210, 1545, 100, 130), (700, 1590, 150, 110), (880, 1565, 110, 140) }) House(canvas, x, y, wide, high);
        canvas.Path("M0 1720 Q540 1640 1080 1710 V1920 H0 Z", Plain(Hue("ink")));
        foreach (int x in new[] { 44, 1036 })
        {
            // The pole ends at 480 + 1300 = 1780, below the edge of the ground, so its foot does
            // not show.
            canvas.DrawRect(x - 12, 480, 24, 1300, Plain(Hue("ink")));
            foreach (int y in wires) canvas.DrawRoundRect(x - 40, y - 14, 80, 18, 8, 8, Plain(Hue("ink")));
        }
        // The ends lie outside the picture. A quadratic curve reaches half way to its control
        // point, so the wire at 720 sags to 728 in the middle.
        foreach (int y in wires) canvas.Path($"M-20 {y} Q540 {y + 16} 1100 {y}", Plain(Hue("ink")).Pen(8));
    }

    static readonly int[] wires = [720, 1080, 1440];

    static void House(SKCanvas canvas, int x, int y, int wide, int high)
    {
        canvas.DrawRect(x, y, wide, high, Plain(Hue("ink")));
        canvas.Path($"M{x - 16} {y + 4} L{x + wide / 2} {y - 70} L{x + wide + 16} {y + 4} Z", Plain(Hue("ink")));
        // Keeps a margin of 18 on both sides: in a house 130 wide the windows start at 18 and 86,
        // and the second ends at 112.
        foreach (int side in new[] { 0, 1 }) canvas.DrawRoundRect(x + 18 + side * (wide - 62), y + 26, 26, 34, 4, 4, Plain(Hue("yellow")));
    }
}
