/*
 * Draws a single picture, an arrow pointing up to the right: a brown shaft, then the head over its
 * end and three green strokes at the tail.
 */
using SkiaSharp;
using static Art.Brush;

namespace Art;

/// <summary>The sign beside the number of arrows.</summary>
sealed class WanMeiSheJiSprites : GameSprites
{
    protected override string Game => "wanmeisheji";

    protected override IEnumerable<Drawn> Sprites => [new("arrow", 160, 160, canvas =>
    {
        canvas.Path("M22 78 L74 26", Plain(Hue("brown")).Pen(9));
        canvas.Path("M92 8 L84 42 L58 16 Z", Plain(Hue("ink")));
        canvas.Path("M10 68 L26 52 M18 84 L34 68 M32 90 L48 74", Plain(Hue("green")).Pen(9));
    })];
}
