using SkiaSharp;
using static Art.Brush;

namespace Art;

/// <summary>What several games show: digits for counters that are pictures, the red edge after a hit, an arrow, and the trace of a blade.</summary>
sealed class CommonSprites : GameSprites
{
    protected override string Game => "common";

    protected override IEnumerable<Drawn> Sprites =>
        [.. Enumerable.Range(0, 10).Select(digit => new Drawn("digit" + digit, 64, 88, c => Digit(c, digit))), new("edge", 200, 200, Edge, 90), new("arrow", 160, 40, Arrow),
            new("slash", 200, 200, c => c.Path("M20 14 C80 10 104 60 66 94 C84 56 64 30 20 14 Z", Plain(Hue("white"))))];

    static void Digit(SKCanvas c, int digit)
    {
        // Letters must not be stretched with the square.
        c.Scale(100 / 64f, 100 / 88f);
        using var font = new SKFont(Letters(), 84);
        c.DrawText(digit.ToString(), 32, 73, SKTextAlign.Center, font, Plain(Hue("ink")).Pen(12));
        c.DrawText(digit.ToString(), 32, 73, SKTextAlign.Center, font, Plain(Hue("white")));
    }

    /// <summary>Red from all sides, open in the middle.</summary>
    static void Edge(SKCanvas c)
    {
        for (int i = 0; i < 45; i++) c.DrawRect(i + 0.5f, i + 0.5f, 99 - 2 * i, 99 - 2 * i, new SKPaint { Style = SKPaintStyle.Stroke, StrokeWidth = 1.1f, Color = Hue("red", MathF.Pow(1 - i / 45f, 2)) });
    }

    static void Arrow(SKCanvas c)
    {
        // It flies to the right; the picture is four times as wide as high.
        c.Path("M6 40 H78 V60 H6 Z", Plain(Fighters.wood));
        c.Path("M76 10 L98 50 L76 90 Z", Plain(SKColor.Parse("#5b6785")));
        c.Path("M2 6 H18 L26 50 L18 94 H2 L10 50 Z", Plain(Fighters.red));
    }
}
