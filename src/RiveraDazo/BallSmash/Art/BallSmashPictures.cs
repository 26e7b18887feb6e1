/*
 * Draws the game's blot, bar and wall as vector shapes, on a canvas that counts 0 to 100 along
 * both sides whatever its size in pixels.
 */
using SkiaSharp;
using static Art.Brush;

namespace Art;

/// <summary>A blot of ink, and the bar that fills on the way down.</summary>
sealed class BallSmashPictures : GameSprites
{
    protected override string Game => "ballsmash";
    protected override IEnumerable<Drawn> Pictures => [new("blot", 128, 128, Blot)];

    /// <summary>
    /// The bar's radii differ because its sides do: 3.4% of 440 and 50% of 30 are both about 15
    /// pixels, which gives round ends.
    /// </summary>
    protected override IEnumerable<Drawn> Sprites =>
    [
        new("bar", 440, 30, c => c.DrawRoundRect(0, 0, 100, 100, 3.4f, 50, Plain(SKColors.White))),
        new("wall", 260, 130, Wall),
    ];

    /// <summary>A piece of wall with its spikes.</summary>
    static void Wall(SKCanvas canvas)
    {
        SKPaint steel = Filled(SKColors.White, new SKColor(196, 204, 220), 0, 50);
        for (int i = 0; i < 5; i++) canvas.Path(FormattableString.Invariant($"M{8 + i * 17.5f} 52 L{15.5f + i * 17.5f} 4 L{23 + i * 17.5f} 52 Z"), steel);
        // Drawn after the spikes, from 48 down, so that it covers their feet at 52.
        canvas.DrawRoundRect(2, 48, 96, 48, 5, 10, Filled(new SKColor(70, 78, 124), new SKColor(43, 51, 88), 48, 96));
    }

    static void Blot(SKCanvas canvas)
    {
        SKPaint ink = Plain(SKColors.White);
        canvas.DrawCircle(50, 50, 26, ink);
        // Nine drops 40 degrees apart (0.698), the odd ones shifted; the farthest reaches 35 + 9 =
        // 44 of the 50 to the edge.
        for (int i = 0; i < 9; i++)
        {
            (float sin, float cos) = MathF.SinCos(i * 0.698f + i % 2 * 0.2f);
            float far = 27 + i * 5 % 9;
            canvas.DrawCircle(50 + cos * far, 50 + sin * far, 5 + i * 7 % 5, ink);
        }
    }
}
