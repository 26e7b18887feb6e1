using SkiaSharp;
using static Art.Brush;

namespace Art;

/// <summary>What stands on the laser board: round plates can be turned, all else cannot. A cell has 200 pixels.</summary>
sealed class LasterOverloadSprites : GameSprites
{
    protected override string Game => "lasteroverload";

    protected override IEnumerable<Drawn> Sprites =>
    [
        new("cell", 200, 200, c => c.DrawRoundRect(3, 3, 94, 94, 16, 16, Plain(Hue("sky", 0.2f)))),
        new("plate", 184, 184, Plate),
        new("laser", 184, 184, Laser),
        new("nozzle", 184, 184, Nozzle),
        new("mirror", 184, 184, c => Mirror(c, false)),
        new("mirror2", 184, 184, c => Mirror(c, true)),
        new("tubes", 184, 184, Tubes),
        new("prism", 184, 184, Prism),
        new("battery", 184, 184, Battery),
        new("charge", 88, 120, c => c.DrawRoundRect(0, 0, 100, 100, 14, 10, Filled(Mix("lime", "white", 0.3f), Hue("lime")))),
        new("block", 184, 184, Block),
    ];

    static void Plate(SKCanvas canvas)
    {
        canvas.DrawCircle(50, 53, 46, Plain(Hue("blue-dark")));
        canvas.DrawCircle(50, 48, 46, Filled(Mix("sky", "blue", 0.35f), Hue("blue")));
        canvas.DrawCircle(50, 48, 40, Plain(Hue("white", 0.28f)).Pen(2.5f));
    }

    static void Nozzle(SKCanvas canvas)
    {
        canvas.DrawRoundRect(36, 5, 28, 40, 7, 7, Plain(Hue("red-dark")));
        canvas.DrawRoundRect(36, 5, 28, 12, 6, 6, Plain(Hue("yellow")));
    }

    static void Laser(SKCanvas canvas)
    {
        canvas.DrawCircle(50, 52, 28, Plain(Hue("red-dark")));
        canvas.DrawCircle(50, 49, 28, Filled(Mix("red", "orange", 0.4f), Hue("red"), 20, 80));
        canvas.DrawCircle(50, 49, 13, Plain(Hue("yellow")));
        canvas.DrawCircle(46, 45, 4, Plain(SKColors.White));
    }

    /// <summary>Red stops the light, here as on the prism.</summary>
    static void Mirror(SKCanvas canvas, bool twoSided)
    {
        if (!twoSided) canvas.Path("M19 31 L69 81", Plain(Hue("red")).Pen(13));
        else canvas.Path("M20 30 L70 80", Plain(Hue("white")).Pen(9));
        canvas.Path("M25 25 L75 75", Plain(Hue("slate")).Pen(10));
        canvas.Path("M30 20 L80 70", Plain(Hue("white")).Pen(9));
    }

    /// <summary>Three ways in and out, and one that is shut.</summary>
    static void Tubes(SKCanvas canvas)
    {
        canvas.Path("M50 50 V6 M50 50 H94 M50 50 V94", Plain(Hue("white", 0.85f)).Pen(20));
        canvas.DrawRoundRect(7, 24, 17, 52, 7, 7, Plain(Hue("red-dark")));
        canvas.DrawRoundRect(7, 24, 17, 47, 7, 7, Plain(Hue("red")));
    }

    static void Prism(SKCanvas canvas)
    {
        canvas.Path("M50 22 L78 50 L50 78 L22 50 Z", Plain(Hue("teal-dark")).Pen(8));
        canvas.Path("M50 22 L78 50 L50 78 L22 50 Z", Filled(Hue("teal-light"), Hue("teal"), 20, 80));
        canvas.Path("M50 32 L66 48", Plain(SKColors.White).Pen(5));
    }

    static void Battery(SKCanvas canvas)
    {
        canvas.DrawRoundRect(38, 3, 24, 14, 5, 5, Plain(Hue("grey")));
        canvas.DrawRoundRect(18, 11, 64, 86, 14, 14, Plain(Hue("white")));
        canvas.DrawRoundRect(25, 18, 50, 72, 8, 8, Plain(Hue("ink")));
    }

    static void Block(SKCanvas canvas)
    {
        canvas.DrawRoundRect(6, 9, 88, 86, 16, 16, Plain(Hue("brown-dark")));
        canvas.DrawRoundRect(6, 5, 88, 82, 16, 16, Filled(Hue("brown-light"), Hue("brown")));
        foreach ((float x, float y) in new[] { (20f, 18f), (80f, 18f), (20f, 74f), (80f, 74f) }) canvas.DrawCircle(x, y, 4, Plain(Hue("brown-dark")));
    }
}
