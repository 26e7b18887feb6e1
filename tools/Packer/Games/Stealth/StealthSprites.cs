/*
 * Draws the signs and ground marks of the stealth game, which the inherited Make puts into one
 * atlas. Coordinates run from 0 to 100 whatever the size of the sprite, and Bubble gives the
 * question and the warning their common shape.
 */
using SkiaSharp;
using static Packer.Kit.Brush;

namespace Packer.Kit;

/// <summary>Signs over the guards, and spots on the ground.</summary>
sealed class StealthSprites : GameSprites
{
    protected override string Game => "ririzidoriduv";

    protected override IEnumerable<Drawn> Sprites =>
    [
        new("bar", 100, 100, c => c.DrawRect(0, 0, 100, 100, Plain(SKColors.White))),
        new("question", 200, 200, c => Bubble(c, "yellow", "M36 40 A14 14 0 1 1 56 52 Q50 56 50 64 M50 77 V78")),
        new("warn", 200, 200, c => Bubble(c, "red", "M50 26 V58 M50 76 V77")),
        new("crown", 200, 200, c =>
        {
            // The outline comes first; the same path filled on top hides its inner half and leaves
            // 5 outside.
            c.Path("M14 78 L10 30 L32 50 L50 20 L68 50 L90 30 L86 78 Z", Plain(Hue("orange-dark")).Pen(10));
            c.Path("M14 78 L10 30 L32 50 L50 20 L68 50 L90 30 L86 78 Z", Plain(Hue("yellow")));
        }),
        new("spot", 400, 400, c =>
        {
            c.DrawCircle(50, 50, 48, Plain(SKColors.White.WithAlpha(110)));
            // This ring covers radius 43 to 47, just inside the fainter disc of 48.
            c.DrawCircle(50, 50, 45, Plain(SKColors.White.WithAlpha(230)).Pen(4));
            c.DrawCircle(50, 50, 10, Plain(SKColors.White.WithAlpha(230)).Pen(4));
        }),
        new("out", 300, 300, c => c.Path("M50 12 L86 52 H64 V88 H36 V52 H14 Z", Plain(SKColors.White))),
    ];

    static void Bubble(SKCanvas canvas, string hue, string sign)
    {
        // The tail goes under the white disc, which shows as a rim of 6 around the coloured one.
        canvas.Path("M40 84 L50 98 L60 84 Z", Plain(SKColors.White));
        canvas.DrawCircle(50, 48, 42, Plain(SKColors.White));
        canvas.DrawCircle(50, 48, 36, Plain(Hue(hue)));
        canvas.Path(sign, Plain(SKColors.White).Pen(11));
    }
}
