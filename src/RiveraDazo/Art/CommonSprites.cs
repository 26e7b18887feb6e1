using SkiaSharp;
using static Art.Brush;

namespace Art;

/// <summary>What several games show: digits for counters that are pictures, and the red edge after a hit.</summary>
sealed class CommonSprites : GameSprites
{
    protected override string Game => "common";

    protected override IEnumerable<Drawn> Sprites =>
        [.. Enumerable.Range(0, 10).Select(digit => new Drawn("digit" + digit, 64, 88, c => Digit(c, digit))), new("edge", 200, 200, Edge, 90)];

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
}
