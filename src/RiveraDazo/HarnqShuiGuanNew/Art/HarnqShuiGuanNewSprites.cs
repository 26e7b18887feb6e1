/*
 * Draws two faces and a white petal as sprites, each by a method or lambda listed with its size.
 * The coordinates are not pixels: the petal's path reaches 96 in an image of 64.
 */
using SkiaSharp;
using static Art.Brush;

namespace Art;

/// <summary>The faces of the trees, and a petal.</summary>
sealed class HarnqShuiGuanNewSprites : GameSprites
{
    protected override string Game => "harnqshuiguannew";

    protected override IEnumerable<Drawn> Sprites => 
    [
        new("asleep", 160, 120, Asleep), new("awake", 200, 144, Awake),
        new("petal", 64, 64, c => c.Path("M50 96 C10 70 8 30 34 8 C42 2 48 8 50 16 C52 8 58 2 66 8 C92 30 90 70 50 96 Z", Plain(SKColors.White))),
    ];

    static void Asleep(SKCanvas canvas)
    {
        canvas.Path("M10 34 Q24 52 38 34 M62 34 Q76 52 90 34", Plain(Hue("ink")).Pen(7));
        canvas.DrawOval(50, 70, 8, 9, Plain(Hue("ink")));
    }

    static void Awake(SKCanvas canvas)
    {
        // Both halves mirror around 50, with cheeks at 9 and 91. The glint is shifted by 3 to the
        // same side in both eyes.
        foreach (float x in new[] { 24f, 76f })
        {
            canvas.DrawOval(x, 34, 10, 17, Plain(Hue("ink")));
            canvas.DrawOval(x + 3, 27, 4, 6, Plain(SKColors.White));
            canvas.DrawOval(x < 50 ? 9 : 91, 62, 8, 7, Plain(Hue("red", 0.35f)));
        }
        canvas.Path("M32 56 Q50 64 68 56 Q66 92 50 92 Q34 92 32 56 Z", Plain(Hue("ink")));
        // Drawn after the dark mouth, which would otherwise cover it.
        canvas.DrawOval(50, 82, 10, 8, Plain(Hue("red")));
    }
}
