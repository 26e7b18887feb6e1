/*
 * Draws two faces for the game's atlas, one with closed eyes and one awake with an open mouth. The
 * inherited Make hands both to the atlas painter, and the coordinates stay within 0 to 100
 * although the sprites aren't square.
 */
using SkiaSharp;
using static Packer.Kit.Brush;

namespace Packer.Kit;

/// <summary>The faces of the trees.</summary>
sealed class HarnqShuiGuanNewSprites : GameSprites
{
    protected override string Game => "harnqshuiguannew";

    protected override IEnumerable<Drawn> Sprites => [new("asleep", 160, 120, Asleep), new("awake", 200, 144, Awake)];

    static void Asleep(SKCanvas canvas)
    {
        canvas.Path("M10 34 Q24 52 38 34 M62 34 Q76 52 90 34", Plain(Hue("ink")).Pen(7));
        canvas.DrawOval(50, 70, 8, 9, Plain(Hue("ink")));
    }

    static void Awake(SKCanvas canvas)
    {
        foreach (float x in new[] { 24f, 76f })
        {
            canvas.DrawOval(x, 34, 10, 17, Plain(Hue("ink")));
            canvas.DrawOval(x + 3, 27, 4, 6, Plain(SKColors.White));
            // Mirrored about x 50: the eye at 24 gets its cheek at 9, the eye at 76 at 91.
            canvas.DrawOval(x < 50 ? 9 : 91, 62, 8, 7, Plain(Hue("red", 0.35f)));
        }
        canvas.Path("M32 56 Q50 64 68 56 Q66 92 50 92 Q34 92 32 56 Z", Plain(Hue("ink")));
        canvas.DrawOval(50, 82, 10, 8, Plain(Hue("red")));
    }
}
