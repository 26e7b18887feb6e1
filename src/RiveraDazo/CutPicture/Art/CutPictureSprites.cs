/*
 * Draws the cloth and the plate as pictures, and the guests, the knife and two small white marks
 * as sprites. Painters count from 0 to 100 along both axes whatever the size in pixels, so a
 * drawing that is not square is stretched unless it rescales first, as Knife and Cloth do. Guest
 * paints the common body and then calls the face it was given, and the faces share Eyes and
 * Cheeks.
 */
using SkiaSharp;

namespace Art;

/// <summary>The table, the plate, and who sits around it: white, as each guest gets a colour of its own.</summary>
sealed class CutPictureSprites : GameSprites
{
    protected override string Game => "cutpicture";

    protected override IEnumerable<Drawn> Sprites =>
    [
        new("hungry", 260, 260, c => Guest(c, Hungry)),
        new("served", 260, 260, c => Guest(c, Served)),
        new("fed", 260, 260, c => Guest(c, Fed)),
        new("cross", 260, 260, c => Guest(c, Cross)),
        new("knife", 110, 200, Knife),
        new("dash", 120, 44, c => c.DrawRoundRect(6, 8, 62, 84, 18, 42, Brush.Plain(SKColors.White))),
        new("paper", 60, 40, c => c.DrawRect(4, 4, 92, 92, Brush.Plain(SKColors.White))),
    ];

    protected override IEnumerable<Drawn> Pictures => [new("cloth", 540, 960, Cloth), new("plate", 1000, 1000, Plate)];

    static void Guest(SKCanvas c, Action<SKCanvas> face)
    {
        // The ears come before the body, which covers their lower parts. The side, -1 or 1,
        // mirrors them around the middle at 50.
        foreach (int side in new[] { -1, 1 })
        {
            c.Oval(50 + side * 30, 20, 14, 15, SKColors.White, 4);
            c.DrawCircle(50 + side * 30, 21, 7, Brush.Plain(Toon.Hue("pink-light")));
        }
        c.Shape("M50 13 C82 13 93 38 92 62 C91 86 74 96 50 96 C26 96 9 86 8 62 C7 38 18 13 50 13 Z", SKColors.White, 4);
        face(c);
    }

    static void Eyes(SKCanvas c, float look)
    {
        foreach (int side in new[] { -1, 1 })
        {
            c.DrawOval(50 + side * 19, 46, 8.5f, 10.5f, Brush.Plain(Toon.Ink));
            // Only the white glint moves with look: -5 puts it at 41, above the eye's middle at
            // 46, for a guest looking up, and 2 puts it at 48, for a lowered gaze.
            c.DrawCircle(50 + side * 19 + 2, 46 + look, 3.4f, Brush.Plain(SKColors.White));
        }
    }

    static void Cheeks(SKCanvas c, float size)
    {
        foreach (int side in new[] { -1, 1 }) c.DrawOval(50 + side * 29, 64, size, size * 0.75f, Brush.Plain(Toon.Hue("pink").WithAlpha(150)));
    }

    static void Hungry(SKCanvas c)
    {
        Eyes(c, -5);
        Cheeks(c, 6);
        c.Path("M39 64 Q50 60 61 64 Q61 82 50 82 Q39 82 39 64 Z", Brush.Plain(Toon.Hue("red-dark")));
        c.DrawOval(50, 77, 7, 5, Brush.Plain(Toon.Hue("pink")));
        c.Path("M63 70 Q70 82 64 85 Q57 82 63 70 Z", Brush.Plain(Toon.Hue("sky")));
    }

    /// <summary>There is a piece for him; whether it is a fair one he does not know yet.</summary>
    static void Served(SKCanvas c)
    {
        Eyes(c, -5);
        Cheeks(c, 6);
        c.Stroke("M38 67 Q50 77 62 67", 4.5f);
    }

    static void Fed(SKCanvas c)
    {
        // Closed eyes drawn as two arcs, which is why this face does not call Eyes.
        c.Stroke("M23 48 Q31 36 39 48 M61 48 Q69 36 77 48", 4.5f);
        Cheeks(c, 10);
        c.Path("M34 62 Q50 68 66 62 Q64 86 50 86 Q36 86 34 62 Z", Brush.Plain(Toon.Hue("red-dark")));
        c.DrawOval(50, 80, 9, 5, Brush.Plain(Toon.Hue("pink")));
    }

    static void Cross(SKCanvas c)
    {
        Eyes(c, 2);
        c.Stroke("M20 31 L40 39 M80 31 L60 39", 5);
        c.Stroke("M37 78 Q43 67 50 74 Q57 81 63 70", 4.5f);
        c.Path("M82 52 Q92 66 84 72 Q74 68 82 52 Z", Brush.Plain(Toon.Hue("sky")));
    }

    static void Knife(SKCanvas c)
    {
        // On 110 by 200 pixels a unit is 1.1 pixels wide but 2 high; 2 * 0.55 = 1.1 makes both
        // equal. The height then holds about 181 units, enough for the handle, which ends at 174.
        c.Scale(1, 0.55f);
        c.Shape("M34 112 L34 14 Q36 4 48 8 Q84 50 70 112 Z", Toon.Hue("white"), 7);
        c.Box(32, 112, 36, 62, 14, Toon.Hue("red"), 7);
    }

    static void Cloth(SKCanvas c)
    {
        // From here on one unit is one pixel of the 540 by 960 picture.
        c.Scale(100f / 540, 100f / 960);
        c.DrawRect(0, 0, 540, 960, Brush.Plain(Brush.Mix("teal-light", "white", 0.35f)));
        // Translucent, so the places where an upright and a level stripe cross come out darker, as
        // in woven checks. Stripes of 36 at steps of 72 leave gaps of equal width.
        SKPaint stripe = Brush.Plain(Toon.Hue("teal").WithAlpha(46));
        for (int i = 0; i < 8; i++) c.DrawRect(i * 72 - 18, 0, 36, 960, stripe);
        for (int i = 0; i < 15; i++) c.DrawRect(0, i * 72 - 42, 540, 36, stripe);
    }

    static void Plate(SKCanvas c)
    {
        // The shadow has the plate's radius and shows only where it is shifted, 0.6 to the right
        // and 1.4 down, so it has to be painted first.
        c.DrawCircle(50.6f, 51.4f, 48, Brush.Plain(Toon.Ink.WithAlpha(50)));
        c.DrawCircle(50, 50, 48, Brush.Plain(Toon.Hue("white")));
        c.DrawCircle(50, 50, 45.4f, Brush.Plain(Toon.Hue("yellow")).Pen(1.1f));
        c.DrawCircle(50, 50, 39, Brush.Filled(Brush.Mix("cream", "grey", 0.2f), Toon.Hue("white"), 10, 90));
    }
}
