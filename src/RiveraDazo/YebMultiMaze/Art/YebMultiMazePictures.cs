/*
 * Paints the maze game's artwork in code. Sprites and Pictures pair a name and a size with the
 * method or lambda that draws on the canvas. Shapes are placed on a space of 100 by 100 whatever
 * the size, so a picture that isn't square stretches them. The three faces share Face and differ
 * in the mouth, and Rays and Board share Wedges.
 */
using SkiaSharp;
using static Art.Brush;

namespace Art;

/// <summary>Rays behind the maze, its round board, the meadow around the bucket, and the bucket's faces.</summary>
sealed class YebMultiMazePictures : GameSprites
{
    protected override string Game => "yebmultimaze";

    protected override IEnumerable<Drawn> Sprites =>
    [
        new("waits", 300, 150, c => Face(c, "M40 66 Q50 74 60 66")),
        new("glad", 300, 150, c => Face(c, "M34 58 Q50 104 66 58 Z", filled: true)),
        new("sad", 300, 150, c => Face(c, "M38 82 Q50 58 62 82")),
        new("paper", 60, 40, c => c.DrawRect(4, 4, 92, 92, Plain(SKColors.White))),
        new("puff", 100, 100, c => c.DrawCircle(50, 50, 46, Plain(SKColors.White))),
    ];

    protected override IEnumerable<Drawn> Pictures =>
    [
        new("rays", 540, 960, Rays),
        new("board", 512, 512, Board),
        new("meadow", 540, 667, Meadow),
    ];

    static void Face(SKCanvas canvas, string mouth, bool filled = false)
    {
        // Eyes land at 28 and 72, cheeks at 12 and 88. The glint isn't mirrored: it sits 3 to the
        // right in both eyes.
        foreach (int side in new[] { -1, 1 })
        {
            canvas.DrawOval(50 + side * 22, 40, 9, 20, Plain(Hue("ink")));
            canvas.DrawOval(50 + side * 22 + 3, 32, 3, 6, Plain(SKColors.White));
            canvas.DrawOval(50 + side * 38, 66, 7, 9, Plain(Hue("pink", 0.7f)));
        }
        canvas.Path(mouth, filled ? Plain(Hue("red-dark")) : Plain(Hue("ink")).Pen(5));
    }

    static void Wedges(SKCanvas canvas, float x, float y, float radius, int count, SKPaint paint)
    {
        // A slice is half as wide as its step, so the gaps equal the slices: 12 of them are 15
        // degrees wide, one every 30.
        for (int i = 0; i < count; i++) canvas.DrawArc(new SKRect(x - radius, y - radius, x + radius, y + radius), i * 360f / count, 180f / count, true, paint);
    }

    static void Rays(SKCanvas canvas)
    {
        canvas.DrawRect(0, 0, 100, 100, Filled(Mix("sky-light", "white", 0.2f), Mix("teal-light", "white", 0.4f)));
        // The farthest corner is about 81 from this centre, so a radius of 130 carries the rays
        // past all edges.
        Wedges(canvas, 50, 36, 130, 12, Plain(SKColors.White.WithAlpha(110)));
    }

    static void Board(SKCanvas canvas)
    {
        canvas.DrawCircle(50, 50, 50, Plain(Mix("yellow", "orange", 0.5f)));
        // Leaves a rim 2 wide of the circle below; the wedges stop at the same radius to keep it
        // free.
        canvas.DrawCircle(50, 50, 48, Plain(Hue("cream")));
        Wedges(canvas, 50, 50, 48, 8, Plain(Mix("yellow-light", "cream", 0.4f)));
    }

    /// <summary>Its lower part comes into sight when the camera sinks to the bucket at the end.</summary>
    static void Meadow(SKCanvas canvas)
    {
        canvas.Path("M0 2.4 L35 21.6 L65 21.6 L100 2.4 L100 100 L0 100 Z", Filled(Hue("lime"), Hue("green"), 0, 60));
        (float x, float y, string hue)[] flowers =
        [
            (8, 24, "white"), (22, 37.2f, "pink-light"), (12, 50.4f, "yellow"), (92, 27.6f, "yellow"), (79, 36, "white"), (88, 49.2f, "pink-light"),
            (20, 66, "white"), (46, 72, "yellow"), (70, 64, "pink-light"), (90, 74, "white"), (8, 80, "pink-light"), (60, 86, "white"),
        ];
        foreach ((float x, float y, string hue) in flowers)
        {
            // Five petals, 1.257 radians apart, make a full turn. The unequal radii cancel the
            // stretching: at 540 by 667 both come to about 5.4.
            for (int i = 0; i < 5; i++) canvas.DrawOval(x + 1.5f * MathF.Cos(i * 1.257f), y + 1.2f * MathF.Sin(i * 1.257f), 1, 0.81f, Plain(Hue(hue)));
            canvas.DrawOval(x, y, 0.8f, 0.66f, Plain(Hue("orange")));
        }
    }
}
