/*
 * Draws an animal's head by name on a square of about 100 units, with x = 50 as the middle line.
 * Paint picks plate colour and head, lays the plate and then runs the head's method over it. Each
 * head is painted from back to front, so the order of calls decides what hides what: ears and
 * other parts behind come first, the face covers their feet, and features follow. Sides, Eyes,
 * Cheeks and Smile place the parts that heads have in common, measured from the middle line.
 */
using SkiaSharp;

namespace Art;

/// <summary>Twelve heads that tell themselves apart by colour and by outline, each on a plate of its own.</summary>
static class DadUderuAnimals
{
    /// <summary>
    /// In canvas units, so it grows with the plate when the canvas is scaled.
    /// </summary>
    const float Line = 3.4f;

    /// <summary>
    /// A name that is not listed gets the rabbit on purple instead of an error. Each plate colour
    /// needs a "-light" partner, as "lime" needs "lime-light", because the plate is mixed from
    /// both.
    /// </summary>
    internal static void Paint(SKCanvas c, string animal)
    {
        (string plate, Action<SKCanvas> head) = animal switch
        {
            "frog" => ("lime", (Action<SKCanvas>)Frog),
            "pig" => ("pink", Pig),
            "chick" => ("yellow", Chick),
            "whale" => ("sky", Whale),
            "fox" => ("orange", Fox),
            "octopus" => ("violet", Octopus),
            "panda" => ("green", Panda),
            "ladybird" => ("red", Ladybird),
            "dino" => ("teal", Dino),
            "bear" => ("brown", Bear),
            "mouse" => ("blue", Mouse),
            _ => ("purple", Rabbit),
        };
        c.DrawRoundRect(1, 1, 98, 98, 20, 20, Brush.Filled(Brush.Mix("white", plate + "-light", 0.55f), Brush.Mix(plate + "-light", plate, 0.12f), 0, 100));
        head(c);
    }

    static SKColor Hue(string name) => Toon.Hue(name);

    /// <summary>Runs for the left and the right side: -1 and 1.</summary>
    static void Sides(Action<int> paint)
    {
        // Left goes first, so where the two overlap the right one lies on top. An offset of side *
        // 20 gives x = 30, then 70.
        paint(-1);
        paint(1);
    }

    /// <summary>
    /// The distance apart counts from the middle line, so 17 puts the eyes at 33 and 67. The
    /// glint's shift is not multiplied by side: it sits up and to the right in both eyes, as if lit
    /// from one place.
    /// </summary>
    static void Eyes(SKCanvas c, float y, float apart, float size = 5.4f) => Sides(side =>
    {
        c.DrawOval(50 + side * apart, y, size, size * 1.2f, Brush.Plain(Toon.Ink));
        c.DrawCircle(50 + side * apart + size * 0.3f, y - size * 0.45f, size * 0.42f, Brush.Plain(SKColors.White));
    });

    /// <summary>
    /// Partly transparent, so the face must be there already to shine through.
    /// </summary>
    static void Cheeks(SKCanvas c, float y, float apart, string hue = "pink") => Sides(side => c.DrawOval(50 + side * apart, y, 6, 4, Brush.Plain(Hue(hue).WithAlpha(170))));
    /// <summary>
    /// The curve sinks only half as far as its control point: with a half of 7 the lowest point is
    /// 3.5 below y.
    /// </summary>
    static void Smile(SKCanvas c, float y, float half = 7) => c.Stroke($"M{50 - half} {y} Q50 {y + half} {50 + half} {y}", Line);

    static void Frog(SKCanvas c)
    {
        Sides(side => c.Oval(50 + side * 20, 30, 14, 14, Hue("green"), Line));
        c.Oval(50, 58, 38, 28, Hue("green"), Line);
        // Pupils stand one unit nearer the middle than the whites, at 31 and 69 against 30 and 70,
        // so the eyes turn inward.
        Sides(side =>
        {
            c.DrawCircle(50 + side * 20, 30, 9.5f, Brush.Plain(SKColors.White));
            c.DrawCircle(50 + side * 19, 31, 5.4f, Brush.Plain(Toon.Ink));
        });
        Cheeks(c, 60, 27);
        c.Path("M30 60 Q50 68 70 60 Q64 78 50 78 Q36 78 30 60 Z", Brush.Plain(Hue("red-dark")));
        // Reaches from 69 to 77 and so stays within the mouth, which ends at 78.
        c.DrawOval(50, 73, 9, 4, Brush.Plain(Hue("pink")));
    }

    static void Pig(SKCanvas c)
    {
        // The inner feet of the ears run in under the head, which is drawn next.
        Sides(side => c.Shape($"M{50 + side * 14} 30 L{50 + side * 34} 12 L{50 + side * 36} 42 Z", Hue("pink-dark"), Line));
        c.Oval(50, 55, 36, 33, Hue("pink"), Line);
        Eyes(c, 45, 17);
        c.Oval(50, 62, 15, 11, Brush.Mix("pink", "pink-dark", 0.4f), Line);
        Sides(side => c.DrawOval(50 + side * 5.5f, 62, 2.6f, 4, Brush.Plain(Toon.Ink)));
        Smile(c, 77, 5);
    }

    static void Chick(SKCanvas c)
    {
        // All three strands start at y = 20, the top of the head (55 - 35), which then covers
        // their roots.
        c.Stroke("M50 20 Q44 8 36 12 M50 20 Q50 6 56 7 M50 20 Q58 10 65 14", 4.6f, Hue("orange"));
        c.Oval(50, 55, 36, 35, Hue("yellow"), Line);
        Eyes(c, 48, 19);
        Cheeks(c, 61, 25, "orange");
        c.Shape("M38 57 Q50 48 62 57 Q50 74 38 57 Z", Hue("orange"), Line);
        c.Stroke("M39 58 Q50 62 61 58", 2.6f);
    }

    static void Whale(SKCanvas c)
    {
        c.Stroke("M50 26 V16 M50 17 Q44 7 36 13 M50 17 Q56 7 64 13", 5, Hue("sky"));
        c.Shape("M50 26 C78 26 92 44 90 62 C88 80 70 88 50 88 C30 88 12 80 10 62 C8 44 22 26 50 26 Z", Hue("blue"), Line);
        c.Path("M15 66 Q50 56 85 66 Q78 85 50 85 Q22 85 15 66 Z", Brush.Plain(Hue("white")));
        // The grooves end short of the belly's lower edge; a lower belly line or longer strokes
        // must keep to that.
        c.Stroke("M36 70 V82 M50 69 V84 M64 70 V82", 2.2f, Hue("sky"));
        Eyes(c, 51, 27);
    }

    static void Fox(SKCanvas c)
    {
        Sides(side =>
        {
            c.Shape($"M{50 + side * 10} 34 L{50 + side * 35} 8 L{50 + side * 39} 48 Z", Hue("orange"), Line);
            c.Path($"M{50 + side * 22} 30 L{50 + side * 32} 18 L{50 + side * 34} 36 Z", Brush.Plain(Hue("ink")));
        });
        c.Shape("M50 24 C72 24 88 42 92 58 Q72 68 50 90 Q28 68 8 58 C12 42 28 24 50 24 Z", Hue("orange"), Line);
        // Only x = 50 is free of side, so the two patches meet there from 66 to 86 and read as one
        // white muzzle.
        Sides(side => c.Path($"M{50 + side * 38} 58 Q{50 + side * 20} 52 50 66 L50 86 Q{50 + side * 18} 68 {50 + side * 38} 58 Z", Brush.Plain(Hue("white"))));
        Eyes(c, 50, 17);
        c.DrawOval(50, 83, 7, 5.4f, Brush.Plain(Toon.Ink));
    }

    static void Octopus(SKCanvas c)
    {
        foreach (int x in new[] { 20, 40, 60, 80 }) c.Oval(x, 78, 11, 11, Hue("violet"), Line);
        c.Shape("M50 10 C78 10 86 32 82 54 Q80 70 86 76 L14 76 Q20 70 18 54 C14 32 22 10 50 10 Z", Hue("violet"), Line);
        // Paints out the body's straight lower line at y = 76 where an arm goes on. The radius of
        // 8.8 stays within the arm's 11, so the arm keeps its own outline.
        foreach (int x in new[] { 20, 40, 60, 80 }) c.DrawCircle(x, 76, 8.8f, Brush.Plain(Hue("violet")));
        Sides(side =>
        {
            c.Oval(50 + side * 15, 44, 11, 12, SKColors.White, 2.6f);
            c.DrawCircle(50 + side * 13, 46, 5.6f, Brush.Plain(Toon.Ink));
        });
        Cheeks(c, 60, 24);
        c.DrawOval(50, 63, 5, 5.6f, Brush.Plain(Toon.Ink));
        c.Shine(36, 22, 7, 4);
    }

    static void Panda(SKCanvas c)
    {
        Sides(side => c.Oval(50 + side * 28, 23, 12, 12, Hue("ink"), Line));
        c.Oval(50, 54, 38, 34, SKColors.White, Line);
        Sides(side =>
        {
            c.Save();
            // Turns each patch about its own centre, so it leans outward without moving. Restore
            // must come before the white dot and the other side, or the turns would add up.
            c.RotateDegrees(side * 28, 50 + side * 17, 50);
            c.DrawOval(50 + side * 17, 50, 9.5f, 13, Brush.Plain(Hue("ink")));
            c.Restore();
            c.DrawCircle(50 + side * 16, 48, 3.6f, Brush.Plain(SKColors.White));
        });
        c.DrawOval(50, 63, 6, 4.4f, Brush.Plain(Toon.Ink));
        Smile(c, 71, 6);
    }

    static void Ladybird(SKCanvas c)
    {
        c.Stroke("M42 18 Q38 6 30 8 M58 18 Q62 6 70 8", 4);
        c.Oval(50, 32, 23, 19, Hue("ink"), Line);
        // Hides the lower half of the head, whose centre is also at y = 32; the eyes at 23 fit
        // into what stays in sight.
        c.Shape("M50 32 C76 32 89 46 88 62 C86 82 70 92 50 92 C30 92 14 82 12 62 C11 46 24 32 50 32 Z", Hue("red"), Line);
        c.Stroke("M50 34 V90", Line);
        foreach ((int x, int y, int r) in new[] { (30, 56, 8), (70, 56, 8), (35, 77, 6), (65, 77, 6) }) c.DrawCircle(x, y, r, Brush.Plain(Toon.Ink));
        Sides(side =>
        {
            c.DrawCircle(50 + side * 10, 23, 6.4f, Brush.Plain(SKColors.White));
            c.DrawCircle(50 + side * 9, 24, 3.4f, Brush.Plain(Toon.Ink));
        });
    }

    static void Dino(SKCanvas c)
    {
        // Each spike runs from y - 9 to y + 16: the middle one from 7 to 32, with its foot behind
        // the head that begins at 24.
        foreach ((int x, int y) in new[] { (28, 24), (50, 16), (72, 24) }) c.Shape($"M{x - 11} {y + 16} L{x} {y - 9} L{x + 11} {y + 16} Z", Hue("yellow"), Line);
        c.Shape("M50 24 C74 24 84 36 84 50 C92 56 92 82 74 86 Q50 91 26 86 C8 82 8 56 16 50 C16 36 26 24 50 24 Z", Hue("teal"), Line);
        Eyes(c, 44, 18, 6);
        Sides(side => c.DrawOval(50 + side * 8, 60, 2.4f, 3, Brush.Plain(Toon.Ink)));
        c.Stroke("M24 70 Q50 82 76 70", Line);
        // The 5 to either side is not multiplied by side, as each tooth is even in itself: the
        // left one spans 31 to 41 with its tip at 36.
        Sides(side => c.Path($"M{50 + side * 14 - 5} 75 L{50 + side * 14} 84 L{50 + side * 14 + 5} 75 Z", Brush.Plain(SKColors.White)));
    }

    static void Bear(SKCanvas c)
    {
        Sides(side =>
        {
            c.Oval(50 + side * 28, 25, 13, 13, Hue("brown"), Line);
            c.DrawCircle(50 + side * 28, 26, 6.6f, Brush.Plain(Hue("brown-light")));
        });
        c.Oval(50, 55, 37, 34, Hue("brown"), Line);
        // Comes before nose and smile, which both lie on it.
        c.DrawOval(50, 67, 18, 14, Brush.Plain(Hue("cream")));
        Eyes(c, 48, 17);
        c.DrawOval(50, 61, 7, 5, Brush.Plain(Toon.Ink));
        c.Stroke("M50 64 V69", Line);
        Smile(c, 70, 6);
    }

    static void Mouse(SKCanvas c)
    {
        Sides(side =>
        {
            // The ears reach from x = 2 to 98, almost the plate's full width, so they cannot grow
            // or move outward.
            c.Oval(50 + side * 28, 31, 20, 20, Brush.Mix("grey", "slate", 0.35f), Line);
            c.DrawCircle(50 + side * 28, 32, 12, Brush.Plain(Hue("pink")));
        });
        c.Shape("M50 30 C72 30 80 46 78 58 Q70 78 50 90 Q30 78 22 58 C20 46 28 30 50 30 Z", Brush.Mix("grey", "slate", 0.35f), Line);
        Eyes(c, 54, 12);
        // Whiskers are written out for both sides, mirrored as 100 - x (34 and 66, 14 and 86);
        // change them in pairs.
        c.Stroke("M34 74 L14 70 M35 78 L17 82 M66 74 L86 70 M65 78 L83 82", 2.2f);
        c.DrawOval(50, 84, 7, 6, Brush.Plain(Hue("pink-dark")));
    }

    static void Rabbit(SKCanvas c)
    {
        Sides(side =>
        {
            c.Save();
            // The pivot at y = 40 lies near the ear's foot and behind the head, so the tips swing
            // outward while the feet stay covered.
            c.RotateDegrees(side * 14, 50 + side * 14, 40);
            c.Oval(50 + side * 15, 24, 10, 22, Hue("white"), Line);
            c.DrawOval(50 + side * 15, 25, 4.8f, 15, Brush.Plain(Hue("pink")));
            c.Restore();
        });
        c.Oval(50, 64, 33, 27, Hue("white"), Line);
        Eyes(c, 59, 15);
        Cheeks(c, 70, 22);
        c.Path("M44 66 H56 L50 72 Z", Brush.Plain(Hue("pink-dark")).Pen(2));
        c.Path("M44 66 H56 L50 72 Z", Brush.Plain(Hue("pink-dark")));
        c.Box(45, 77, 10, 8, 2, SKColors.White, 2.2f);
        // Drawn after the tooth, so that the mouth's line, lowest at 78, runs over its upper edge
        // at 77.
        Smile(c, 75, 6);
    }
}
