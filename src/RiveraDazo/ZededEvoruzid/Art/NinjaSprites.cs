/*
 * Draws the battle's small pictures with Skia, each given by a name, a size in pixels and a
 * drawing function. All coordinates lie on a field of 100 by 100 with its middle at 50, whatever
 * the size in pixels. Later strokes cover earlier ones, so the order within a function matters.
 */
using SkiaSharp;
using static Art.Brush;

namespace Art;

/// <summary>The sight, and the marks of a level.</summary>
sealed class NinjaSprites : GameSprites
{
    protected override string Game => "zededevoruzid";

    protected override IEnumerable<Drawn> Sprites =>
    [
        new("sight", 472, 472, static c =>
        {
            c.DrawCircle(50, 50, 43, Plain(SKColors.White).Pen(1.6f));
            // Four marks across the circle, from 33 to 48 out from the middle, while the circle
            // lies at 43. The right one runs from 83 to 98.
            foreach ((float x, float y) in new[] { (1f, 0f), (-1f, 0f), (0f, 1f), (0f, -1f) })
                c.DrawLine(50 + x * 33, 50 + y * 33, 50 + x * 48, 50 + y * 48, Plain(SKColors.White).Pen(3.4f));
        }),
        new("arc", 472, 472, static c => c.DrawCircle(50, 50, 43, Plain(SKColors.White).Pen(7))),
        new("star", 128, 128, static c =>
        {
            // Same path twice: the thick outline comes first and the filling hides its inner half,
            // which leaves a dark border outside.
            c.Path("M50 4 L60 38 L96 50 L60 62 L50 96 L40 62 L4 50 L40 38 Z", Plain(Hue("ink")).Pen(8));
            c.Path("M50 4 L60 38 L96 50 L60 62 L50 96 L40 62 L4 50 L40 38 Z", Filled(SKColors.White, Hue("grey")));
            c.DrawCircle(50, 50, 9, Plain(Hue("red")));
        }),
        new("leaf", 96, 96, static c => c.Path("M50 6 L60 28 L78 20 L74 40 L96 46 L78 58 L82 76 L62 70 L53 78 L55 96 L47 96 L47 78 L38 70 L18 76 L22 58 L4 46 L26 40 L22 20 L40 28 Z", Plain(SKColors.White))),
        new("petal", 64, 64, static c => c.Path("M50 4 C84 30 84 72 58 96 L50 84 L42 96 C16 72 16 30 50 4 Z", Plain(SKColors.White))),
        new("face", 160, 160, static c =>
        {
            c.DrawCircle(50, 50, 42, Plain(Hue("ink")).Pen(10));
            c.DrawCircle(50, 50, 42, Filled(new SKColor(0x6d, 0x55, 0x96), new SKColor(0x3a, 0x2c, 0x52)));
            // The strip spans y 42 to 68, so its middle is 55, where the eyes sit.
            c.DrawRoundRect(14, 42, 72, 26, 13, 13, Plain(new SKColor(0xff, 0xcf, 0x9f)));
            c.DrawRoundRect(9, 25, 82, 13, 5, 5, Plain(new SKColor(0xff, 0x52, 0x45)));
            foreach (int x in new[] { 34, 66 })
            {
                c.DrawOval(x, 55, 10, 11, Plain(SKColors.White));
                c.DrawCircle(x, 56, 5, Plain(Hue("ink")));
            }
        }),
    ];
}
