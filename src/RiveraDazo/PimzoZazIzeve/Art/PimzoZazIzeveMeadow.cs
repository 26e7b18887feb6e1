/*
 * Paints a landscape from back to front: a graded sky, a sun with a pale halo and clouds, then
 * three hills with trees on the farthest, and flowers at the foot. Each layer covers part of the
 * earlier ones, so the order of the calls is the depth of the picture. Paint sets the scale once,
 * and Hill, Cloud and Tree draw on the same canvas in those coordinates.
 */
using SkiaSharp;
using static Art.Brush;

namespace Art;

/// <summary>Behind the board: hills with trees under a morning sky, and grass at the foot.</summary>
static class PimzoZazIzeveMeadow
{
    public static void Paint(SKCanvas canvas)
    {
        // Makes 540 by 960 units fill a canvas of 100 by 100: x 540 lands at 100, and so does y
        // 960.
        canvas.Scale(100f / 540, 100f / 960);
        canvas.DrawRect(0, 0, 540, 960, Filled(Mix("sky", "sky-light", 0.25f), Mix("sky-light", "white", 0.55f), 0, 560));
        canvas.DrawCircle(430, 300, 120, Plain(SKColors.White.WithAlpha(60)));
        canvas.DrawCircle(430, 300, 78, Plain(Hue("yellow-light", 0.8f)));
        foreach ((float x, float y, float size) in new[] { (90f, 250f, 1f), (330f, 190f, 0.7f), (500f, 420f, 0.9f), (150f, 420f, 0.6f) }) Cloud(canvas, x, y, size);

        // The path closes along y 960, so the hill reaches the foot of the picture and the nearer
        // hills must come later to cover it.
        Hill(canvas, "M0 600 Q110 470 260 560 Q400 460 540 570 V960 H0 Z", Mix("teal-light", "lime-light", 0.4f), Mix("green-light", "lime", 0.3f), 470);
        foreach ((float x, float y, float size) in new[] { (50f, 590f, 0.8f), (120f, 540f, 0.6f), (420f, 540f, 0.7f), (492f, 575f, 0.9f) }) Tree(canvas, x, y, size);
        Hill(canvas, "M0 700 Q150 600 320 690 Q440 740 540 660 V960 H0 Z", Mix("lime-light", "lime", 0.5f), Hue("lime"), 610);
        Hill(canvas, "M0 800 Q140 750 270 790 Q420 830 540 770 V960 H0 Z", Hue("green-light"), Hue("green"), 760);

        // The fixed seed puts the flowers in the same places at each painting.
        var flowers = new Random(3);
        string[] hues = ["white", "pink", "yellow", "red-light"];
        for (int i = 0; i < 46; i++)
        {
            // Lower means nearer, so larger: y runs from 812 to 951, and the radius from about 3.3
            // to 6.4.
            float x = flowers.Next(540), y = 812 + flowers.Next(140), r = 3 + (y - 800) / 45;
            for (int leaf = 0; leaf < 5; leaf++)
            {
                (float sin, float cos) = MathF.SinCos(leaf * MathF.Tau / 5);
                canvas.DrawCircle(x + cos * r, y + sin * r, r * 0.75f, Plain(Hue(hues[i % hues.Length])));
            }
            canvas.DrawCircle(x, y, r * 0.7f, Plain(Hue("orange")));
        }
    }

    static void Hill(SKCanvas canvas, string path, SKColor above, SKColor below, float top) => canvas.Path(path, Filled(above, below, top, top + 220));

    static void Cloud(SKCanvas canvas, float x, float y, float size)
    {
        foreach ((float dx, float dy, float r) in new[] { (-46f, 6f, 24f), (-16f, -10f, 34f), (22f, -4f, 29f), (52f, 8f, 20f) })
            canvas.DrawCircle(x + dx * size, y + dy * size, r * size, Plain(SKColors.White.WithAlpha(215)));
        canvas.DrawRoundRect(x - 66 * size, y + 2 * size, 136 * size, 26 * size, 13 * size, 13 * size, Plain(SKColors.White.WithAlpha(215)));
    }

    static void Tree(SKCanvas canvas, float x, float y, float size)
    {
        canvas.DrawRoundRect(x - 6 * size, y - 30 * size, 12 * size, 46 * size, 4, 4, Plain(Hue("brown")));
        // The three circles share one range of shading, taken from the tree and not from the
        // circle, so the crown looks like one piece.
        foreach ((float dx, float dy, float r) in new[] { (-20f, -44f, 25f), (20f, -46f, 26f), (0f, -72f, 30f) })
            canvas.DrawCircle(x + dx * size, y + dy * size, r * size, Filled(Hue("green-light"), Mix("green", "teal", 0.25f), y - 110 * size, y - 20 * size));
    }
}
