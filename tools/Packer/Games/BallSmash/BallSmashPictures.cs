/*
 * Draws one white blot on a canvas of 100 by 100 units: a disc with nine dots around it, about 40
 * degrees apart.
 */
using SkiaSharp;
using static Packer.Kit.Brush;

namespace Packer.Kit;

/// <summary>A blot of ink.</summary>
sealed class BallSmashPictures : GameSprites
{
    protected override string Game => "ballsmash";
    protected override IEnumerable<Drawn> Pictures => [new("blot", 128, 128, Blot)];

    static void Blot(SKCanvas canvas)
    {
        SKPaint ink = Plain(SKColors.White);
        canvas.DrawCircle(50, 50, 26, ink);
        for (int i = 0; i < 9; i++)
        {
            (float sin, float cos) = MathF.SinCos(i * 0.698f + i % 2 * 0.2f);
            // The remainders scatter without chance: far takes each value from 27 to 35 once,
            // radii go from 5 to 9, so nothing reaches beyond 44 from the middle.
            float far = 27 + i * 5 % 9;
            canvas.DrawCircle(50 + cos * far, 50 + sin * far, 5 + i * 7 % 5, ink);
        }
    }
}
