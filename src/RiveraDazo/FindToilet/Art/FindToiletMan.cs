/*
 * Paints twelve pictures of one man by laying strokes and filled shapes over each other. Each
 * entry of All passes through One, which fits a grid of 180 x 220 onto the canvas and then calls a
 * pose. A pose sets the legs, body, arms and head with the shared helpers, and picks the look of
 * the face by a Face value. What is drawn later covers what came before, so the order of calls
 * within a pose decides what lies in front.
 */
using SkiaSharp;
using static Art.Brush;

namespace Art;

/// <summary>The man who has to go, moment by moment. He looks to the right, on a picture of 180 x 220.</summary>
static class FindToiletMan
{
    /// <summary>
    /// Worried has no case of its own in Head but shares the default branch with Shocked, so a new
    /// member without a case would come out worried.
    /// </summary>
    enum Face { Worried, Shocked, Ashamed, Glad, Relieved }

    const float Middle = 90, Ground = 212;

    static readonly SKColor skin = Mix("orange-light", "cream", 0.35f), shirt = Hue("yellow"), trousers = Hue("blue");

    public static IEnumerable<Drawn> All =>
    [
        // Knees together, small quick steps.
        One("walk0", c => Standing(c, Face.Worried, 66, 122, 0)), One("walk1", c => Standing(c, Face.Worried, 80, 104, -3)),
        One("walk2", c => Standing(c, Face.Worried, 118, 70, 0)), One("walk3", c => Standing(c, Face.Worried, 104, 84, -3)),
        One("climb0", c => Climbing(c, 1)), One("climb1", c => Climbing(c, -1)),
        One("cheer0", c => Cheering(c, 0)), One("cheer1", c => Cheering(c, -14)),
        One("sit", Sitting),
        One("shock", c => Standing(c, Face.Shocked, 70, 112, -8)),
        One("late0", c => Late(c, 0.45f)), One("late1", c => Late(c, 1)),
    ];

    static Drawn One(string name, Action<SKCanvas> paint) => new("man-" + name, 180, 220, c =>
    {
        // The canvas counts 100 units each way whatever the picture's size. This maps x = 180 and
        // y = 220 to 100, so the poses can count in pixels.
        c.Scale(100f / 180, 100f / 220);
        paint(c);
    });

    /// <summary>
    /// Path data needs a point as decimal sign. In a culture that writes 4,5 the comma would split
    /// one number into two.
    /// </summary>
    static string At(FormattableString path) => FormattableString.Invariant(path);

    /// <summary>A limb or a body with a darker edge, so that he stands out from any wallpaper.</summary>
    static void Limb(SKCanvas c, string path, SKColor color, float width)
    {
        // The ink goes first and is 7 wider, so 3.5 of it shows on either side of the colour.
        c.Path(path, Plain(Hue("ink")).Pen(width + 7));
        c.Path(path, Plain(color).Pen(width));
    }

    static void Shape(SKCanvas c, string path, SKColor above, SKColor below, float top, float bottom)
    {
        // The pen runs along the outline and the fill covers its inner half, which leaves the same
        // edge of 3.5 as on a limb.
        c.Path(path, Plain(Hue("ink")).Pen(7));
        c.Path(path, Filled(above, below, top, bottom));
    }

    /// <summary>
    /// Hip, knee and foot are x positions; the heights of hip and knee are fixed. A lift of 5
    /// raises leg and shoe alike: the leg ends at 193 instead of 198, the shoe lies at 200 instead
    /// of 205.
    /// </summary>
    static void Leg(SKCanvas c, float hip, float knee, float foot, float lift = 0)
    {
        Limb(c, At($"M{hip} 158 L{knee} 180 L{foot} {Ground - 14 - lift}"), trousers, 15);
        Limb(c, At($"M{foot} {Ground - 7 - lift} h9"), Hue("red"), 8);
    }

    static void Body(SKCanvas c) => Shape(c, "M66 116 Q90 102 114 116 L118 164 Q90 172 62 164 Z", Mix("yellow", "yellow-light", 0.4f), shirt, 106, 168);

    static void Standing(SKCanvas c, Face face, float left, float right, float up)
    {
        // The knees cross, 92 for the left leg and 90 for the right. A foot at 90 or less is
        // lifted: with 66 and 122 the left one is up, with 118 and 70 the right one.
        Leg(c, 80, 92, left, left > 90 ? 0 : 5);
        Leg(c, 100, 90, right, right > 90 ? 0 : 5);
        // The legs are already drawn, so only body, arms and head move; at -3 he bobs up while his
        // feet stay where they are.
        c.Translate(0, up);
        Body(c);
        // Both hands hold on.
        Limb(c, "M67 122 Q56 146 84 156", Mix("yellow", "orange", 0.25f), 12);
        Limb(c, "M113 122 Q124 146 98 156", Mix("yellow", "orange", 0.25f), 12);
        c.DrawCircle(91, 157, 9, Plain(skin));
        Head(c, face, Middle + 4, 64);
    }

    /// <summary>
    /// Side is 1 or -1 and raises hand and foot on the same side. For 1 the left foot lifts by 14
    /// and the left hand reaches 84 - 14 = 70, while the right hand stays at 98.
    /// </summary>
    static void Climbing(SKCanvas c, int side)
    {
        Leg(c, 80, 72, 76, side > 0 ? 14 : 0);
        Leg(c, 100, 108, 104, side > 0 ? 0 : 14);
        Body(c);
        Limb(c, At($"M66 122 Q46 {104 - side * 12} 56 {84 - side * 14}"), shirt, 12);
        Limb(c, At($"M114 122 Q134 {104 + side * 12} 124 {84 + side * 14}"), shirt, 12);
        Head(c, Face.Worried, Middle, 66);
    }

    static void Cheering(SKCanvas c, float up)
    {
        // Moved before the legs are drawn, unlike in Standing, so the whole man leaves the ground.
        c.Translate(0, up);
        // A lift of -4 stretches the legs in the leap, so the feet rise by 14 - 4 = 10 only.
        Leg(c, 80, 74, 70, up < 0 ? -4 : 0);
        Leg(c, 100, 106, 106, up < 0 ? -4 : 0);
        Body(c);
        Limb(c, "M66 122 Q40 106 34 74", shirt, 12);
        Limb(c, "M114 122 Q140 106 146 74", shirt, 12);
        c.DrawCircle(33, 70, 9, Plain(skin));
        c.DrawCircle(147, 70, 9, Plain(skin));
        Head(c, Face.Glad, Middle, 66);
    }

    /// <summary>At last: on the seat, with all the time in the world.</summary>
    static void Sitting(SKCanvas c)
    {
        Limb(c, "M88 168 L126 170 L128 198", skin, 15);
        Limb(c, "M116 196 L138 196", trousers, 14);
        Limb(c, "M128 206 h10", Hue("red"), 8);
        Body(c);
        // Head puts the canvas back as it was, so what follows still counts from the picture's
        // corner.
        Head(c, Face.Relieved, Middle + 2, 66);
        // A newspaper, of course.
        Shape(c, "M104 120 L150 112 L152 152 L106 160 Z", Hue("white"), Hue("cream"), 110, 160);
        c.Path("M112 128 L144 122 M112 137 L144 131 M113 146 L134 142", Plain(Hue("slate")).Pen(3));
        Limb(c, "M72 126 Q78 146 104 142", Mix("yellow", "orange", 0.25f), 12);
        c.DrawCircle(106, 142, 8, Plain(skin));
    }

    static void Late(SKCanvas c, float size)
    {
        // The puddle comes before the man, so that he stands in it. At size 1 it spans 8 to 172,
        // at 0.45 about 53 to 127.
        c.DrawOval(Middle, Ground - 5, 82 * size, 8, Plain(Hue("yellow-dark")));
        c.DrawOval(Middle, Ground - 6, 78 * size, 6, Plain(Hue("yellow")));
        Standing(c, Face.Ashamed, 76, 100, 0);
    }

    static void Head(SKCanvas c, Face face, float x, float y)
    {
        c.Save();
        // From here the face counts from the middle of the head. Eyes at -8 and 26 lie right of
        // that middle, which turns his look to the right.
        c.Translate(x, y);
        c.DrawCircle(0, 0, 50, Plain(Hue("ink")));
        c.DrawCircle(0, 0, 46.5f, Filled(Mix("cream", "orange-light", 0.3f), face == Face.Shocked ? Mix("sky-light", "cream", 0.4f) : skin, -46, 46));
        // Hair, and an ear.
        string hair = face == Face.Shocked ? "M-44 -14 L-50 -46 L-30 -40 L-24 -62 L-6 -46 L8 -62 L18 -44 L38 -52 L38 -26 Q0 -46 -44 -14 Z" : "M-46 -8 Q-48 -50 -2 -50 Q34 -50 43 -20 Q14 -38 -12 -28 Q-34 -22 -46 -8 Z";
        c.Path(hair, Plain(Hue("ink")).Pen(7));
        c.Path(hair, Plain(Hue("brown")));
        foreach (int side in new[] { -1, 1 }) c.DrawOval(8 + side * 27, 17, 9, 6, Plain(Hue("pink", face == Face.Ashamed ? 1 : 0.6f)));
        switch (face)
        {
            case Face.Glad or Face.Relieved:
                c.Path(face == Face.Glad ? "M-16 2 Q-8 -11 0 2 M18 2 Q26 -11 34 2" : "M-16 -2 Q-8 8 0 -2 M18 -2 Q26 8 34 -2", Plain(Hue("ink")).Pen(5.5f));
                c.Path(face == Face.Glad ? "M-6 16 Q10 18 26 16 Q22 38 10 38 Q-2 38 -6 16 Z" : "M0 20 Q10 30 20 20", face == Face.Glad ? Plain(Hue("red-dark")) : Plain(Hue("ink")).Pen(5));
                break;
            case Face.Ashamed:
                Eyes(c, 9, 0, 4);
                c.Path("M-18 -18 L-4 -24 M36 -18 L22 -24", Plain(Hue("ink")).Pen(5));
                c.Path("M0 30 Q10 20 20 30", Plain(Hue("ink")).Pen(5));
                break;
            default:
                bool isShocked = face == Face.Shocked;
                Eyes(c, isShocked ? 14 : 12, isShocked ? 0 : 4, isShocked ? 0 : 1);
                c.Path("M-20 -20 Q-10 -28 -2 -22 M38 -20 Q28 -28 20 -22", Plain(Hue("ink")).Pen(5));
                if (isShocked) c.DrawOval(10, 28, 9, 12, Plain(Hue("red-dark")));
                else
                {
                    // Teeth clenched.
                    c.DrawRoundRect(-4, 18, 28, 13, 6, 6, Plain(Hue("ink")));
                    c.DrawRoundRect(-1, 21, 22, 7, 3, 3, Plain(Hue("white")));
                    c.Path("M6 20 V29 M14 20 V29", Plain(Hue("ink")).Pen(2));
                    // Sweat.
                    c.Path("M-34 -16 Q-46 2 -36 6 Q-25 4 -34 -16 Z", Plain(Hue("sky")));
                }
                break;
        }
        c.Restore();
    }

    static void Eyes(SKCanvas c, float size, float lookX, float lookY)
    {
        foreach (int x in new[] { -8, 26 })
        {
            // The centres are 34 apart. Shocked eyes of 14 have rims of 16.5, together 33, so they
            // only just fit side by side.
            c.DrawCircle(x, -2, size + 2.5f, Plain(Hue("ink")));
            c.DrawCircle(x, -2, size, Plain(Hue("white")));
            // The pupil is half the eye's size, so a shift of up to half the size keeps it within
            // the white: 12 allows 6, and worried eyes shift by 4 and 1.
            c.DrawCircle(x + lookX, -2 + lookY, size * 0.5f, Plain(Hue("ink")));
        }
    }
}
