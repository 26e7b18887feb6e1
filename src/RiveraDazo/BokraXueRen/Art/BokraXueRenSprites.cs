/*
 * Draws a game's pictures in code, from a list of names, pixel sizes and drawing methods. Each
 * method works in 100 by 100 units with y downwards, whatever the pixel size, so a picture that
 * isn't square is stretched unless its method scales against that. What is drawn later covers what
 * came before, so the order of the calls matters. The imps are put together from Feet, Horns and
 * Angry, and Runner and Tile reuse the whole Imp.
 */
using SkiaSharp;
using static Art.Brush;
using static Art.Toon;

namespace Art;

/// <summary>A snowman, imps who hate winter, and the ice that they fight on.</summary>
sealed class BokraXueRenSprites : GameSprites
{
    const float Thin = 3.4f;

    protected override string Game => "bokraxueren";

    protected override IEnumerable<Drawn> Sprites =>
    [
        new("hero", 240, 240, Snowman),
        new("imp1", 200, 200, c => Imp(c, "red")), new("imp2", 200, 200, Runner), new("imp3", 220, 220, Knight), new("imp4", 200, 200, Leaper), new("imp5", 300, 300, Chief),
        new("ball", 180, 180, Ball), new("lump", 64, 64, c => c.Oval(50, 50, 38, 38, White, 12)),
        new("throw", 200, 200, Thrown), new("ground", 128, 128, Ground), new("ledge", 128, 64, Ledge), new("ice", 128, 128, Ice), new("cliff", 128, 512, Cliff), new("plain", 16, 16, c => c.DrawRect(0, 0, 100, 100, Plain(White))),
    ];

    protected override IEnumerable<Drawn> Pictures => [.. SnowWorlds.All, new("tile", 464, 372, Tile)];

    /// <summary>
    /// The size is half the white's width. The look moves the pupil by 0.4 of it: 0.8 at size 9 is
    /// 2.9 to the right. From -1 to 1 the pupil, with a radius of 0.45, stays within the white.
    /// </summary>
    static void Eye(SKCanvas c, float x, float y, float size, float look = 0)
    {
        c.Oval(x, y, size, size * 1.1f, White, size * 0.3f);
        c.DrawCircle(x + look * size * 0.4f, y, size * 0.45f, Plain(Ink));
    }

    /// <summary>All look to the right.</summary>
    static void Snowman(SKCanvas c)
    {
        // Arms first, so that the body's edge lies over their inner ends.
        c.Limb("M24 62 L8 50", 5, Hue("brown"));
        c.Limb("M74 62 L92 54", 5, Hue("brown"));
        c.Oval(50, 72, 28, 25, White, Thin);
        c.Oval(52, 38, 20, 19, White, Thin);
        // The scarf hides the seam where the head, down to 57, overlaps the body, which begins at
        // 47.
        c.Box(30, 50, 42, 10, 5, Hue("red"), Thin);
        c.Box(30, 54, 11, 24, 4, Hue("red"), Thin);
        c.DrawCircle(54, 72, 3, Plain(Ink));
        c.DrawCircle(54, 84, 3, Plain(Ink));
        c.Shape("M64 38 L90 42 L64 47 Z", Hue("orange"), Thin);
        c.DrawCircle(52, 34, 3.4f, Plain(Ink));
        c.DrawCircle(65, 33, 3.4f, Plain(Ink));
        // A bucket.
        c.Shape("M36 24 L40 4 H66 L70 24 Z", Hue("blue"), Thin);
        c.Stroke("M32 24 H74", 5);
    }

    /// <summary>
    /// Each horn's outer foot is at y and its tip 20 above; the pair mirrors about x 50. Call it
    /// before the body, so that they grow from behind it. Invariant keeps a point in fractions,
    /// which the path needs in every culture.
    /// </summary>
    static void Horns(SKCanvas c, float y) => c.Shape(FormattableString.Invariant($"M24 {y} L20 {y - 20} L40 {y - 8} Z M76 {y} L80 {y - 20} L60 {y - 8} Z"), Hue("yellow"), Thin);

    /// <summary>
    /// The middle between the eyes is x 58, not 50, so the face looks right. The brows drop by 7
    /// towards it and come after the eyes, to cut across their tops.
    /// </summary>
    static void Angry(SKCanvas c, float y)
    {
        Eye(c, 46, y, 9, 0.8f);
        Eye(c, 70, y, 9, 0.8f);
        c.Stroke(FormattableString.Invariant($"M34 {y - 14} L54 {y - 7} M82 {y - 14} L64 {y - 7}"), 5);
    }

    /// <summary>
    /// Call it before the body, which hides the feet's upper edge.
    /// </summary>
    static void Feet(SKCanvas c)
    {
        c.Oval(34, 92, 11, 6, Ink, 0);
        c.Oval(66, 92, 11, 6, Ink, 0);
    }

    static void Imp(SKCanvas c, string hue)
    {
        Feet(c);
        Horns(c, 30);
        c.Oval(50, 56, 36, 35, Hue(hue), Thin);
        Angry(c, 50);
        // The control point lies above both ends, so the corners of the mouth hang down.
        c.Stroke("M44 72 Q58 64 72 72", 4);
    }

    static void Runner(SKCanvas c)
    {
        Imp(c, "orange");
        // From 26 to 35, just above the brows, which begin at 36.
        c.Box(15, 26, 70, 9, 4, Hue("sky"), Thin);
        c.Stroke("M4 48 H16 M0 62 H14 M4 76 H16", 4, White);
    }

    static void Leaper(SKCanvas c)
    {
        // Springs for feet.
        c.Stroke("M30 80 L42 84 L28 89 L42 94 M58 80 L70 84 L56 89 L70 94", 4);
        Horns(c, 26);
        // Ends at 82 instead of Imp's 91, which leaves room for the springs down to 94.
        c.Oval(50, 50, 34, 32, Hue("green"), Thin);
        Angry(c, 44);
        c.Stroke("M44 66 Q58 58 72 66", 4);
    }

    static void Knight(SKCanvas c)
    {
        Feet(c);
        c.Oval(50, 58, 38, 34, Hue("violet"), Thin);
        c.Shape("M10 52 Q12 10 50 10 Q88 10 90 52 Z", Hue("grey"), Thin);
        // A dark slit around x 58, where Angry would have put the eyes; the helmet takes the place
        // of Horns too.
        c.Box(32, 34, 52, 16, 6, Ink, 0);
        c.DrawCircle(50, 42, 5, Plain(Hue("yellow")));
        c.DrawCircle(70, 42, 5, Plain(Hue("yellow")));
        // Last, as the shield is held in front of the body.
        c.Shape("M64 56 H94 V74 Q92 88 79 92 Q66 88 64 74 Z", Hue("grey"), Thin);
        c.Stroke("M79 62 V84 M70 71 H88", 4);
    }

    static void Chief(SKCanvas c)
    {
        Feet(c);
        Horns(c, 32);
        c.Oval(50, 58, 42, 36, Hue("violet"), Thin);
        // After the body, so that the crown's lower edge at 26 covers the top of the head at 22.
        c.Shape("M28 26 L26 4 L40 16 L50 2 L60 16 L74 4 L72 26 Z", Hue("yellow"), Thin);
        Angry(c, 50);
        c.Shape("M38 70 H80 L74 80 L66 72 L58 80 L50 72 L44 80 Z", White, Thin);
    }

    /// <summary>Whoever is in it did not see that coming.</summary>
    static void Ball(SKCanvas c)
    {
        c.Oval(50, 50, 45, 45, White, 4);
        c.DrawOval(34, 74, 12, 6, Plain(Hue("sky", 0.35f)));
        // No look is given, so the pupils stay in the middle and stare, unlike those of Angry.
        Eye(c, 38, 42, 10);
        Eye(c, 64, 42, 10);
        c.DrawOval(51, 66, 7, 9, Plain(Ink));
        // The feet lie about 44 from the middle, just inside the ball's 45, so the horns stick out
        // of the snow.
        c.Shape("M20 18 L12 4 L32 10 Z M80 18 L88 4 L68 10 Z", Hue("red"), Thin);
    }

    /// <summary>The sign of the button.</summary>
    static void Thrown(SKCanvas c)
    {
        c.Stroke("M8 34 H36 M2 52 H30 M8 70 H36", 7, White);
        c.Oval(64, 52, 27, 27, White, 6);
        c.DrawOval(56, 62, 8, 4, Plain(Hue("sky", 0.5f)));
    }

    static void Ground(SKCanvas c)
    {
        c.DrawRect(0, 0, 100, 100, Filled(Mix("sky", "blue", 0.45f), Mix("sky", "blue", 0.7f)));
        // The snow's edge is at 34 on both sides, so that copies side by side join.
        c.Path("M0 0 H100 V34 Q88 50 75 38 Q62 26 50 40 Q36 54 25 38 Q12 26 0 34 Z", Plain(White));
        c.DrawRect(0, 0, 100, 5, Plain(Hue("ink")));
    }

    static void Ledge(SKCanvas c)
    {
        c.DrawRect(0, 0, 100, 86, Plain(Mix("brown", "brown-light", 0.3f)));
        c.Path("M0 0 H100 V40 Q88 66 75 46 Q62 30 50 48 Q36 70 25 46 Q12 30 0 40 Z", Plain(White));
        c.DrawRect(0, 0, 100, 9, Plain(Hue("ink")));
        // Ends at 89: below that the picture stays empty.
        c.DrawRect(0, 80, 100, 9, Plain(Hue("ink")));
    }

    static void Ice(SKCanvas c)
    {
        c.Box(3, 3, 94, 94, 10, Mix("sky", "sky-light", 0.5f), 6);
        c.Stroke("M20 44 L44 20 M24 62 L40 46", 6, White);
    }

    /// <summary>A level ends at it: snow on ice. One stands on the other.</summary>
    static void Cliff(SKCanvas c)
    {
        // Used twice: closed along the left for the fill, and open for the line, so that only the
        // right side is outlined. It begins and ends at x 74, so that stacked copies meet.
        const string rim = "M74 0 C100 24 98 64 82 80 S70 136 84 160 S98 224 80 248 S66 296 80 320 S92 376 74 400";
        // The picture is four times as high as wide: now 400 units span its height, and nothing is
        // stretched.
        c.Scale(1, 0.25f);
        c.Path(rim + " H0 V0 Z", Plain(White));
        c.Path("M42 0 C66 24 62 64 50 80 S36 136 52 160 S64 224 48 248 S36 296 46 320 S60 376 42 400 H0 V0 Z", Plain(Mix("sky", "blue", 0.45f)));
        c.Stroke(rim, 5);
    }

    /// <summary>Two who stood in one another's way.</summary>
    static void Tile(SKCanvas c)
    {
        // Before the scaling, while 100 by 100 still fills the picture.
        c.DrawRect(0, 0, 100, 100, Filled(Mix("blue", "violet", 0.35f), Mix("sky-light", "pink-light", 0.4f)));
        // A unit is now as long down as across, and the lower edge lies at about 80.
        c.Scale(1, 464f / 372);
        c.Path("M-5 70 L22 22 L50 70 L80 14 L112 70 Z", Plain(Mix("blue", "sky-light", 0.55f)));
        c.Path("M22 22 L30 36 L22 32 L14 36 Z M80 14 L90 32 L80 27 L70 33 Z", Plain(White));
        c.Path("M0 64 Q50 56 100 66 V90 H0 Z", Plain(White));
        c.Stroke("M2 30 H17 M0 42 H11 M2 54 H15", 2.4f, White);
        c.Oval(46, 40, 29, 29, White, 2.4f);
        c.DrawOval(38, 62, 14, 4, Plain(Hue("sky", 0.35f)));
        Head(c, 35, 34, "red", -16);
        Head(c, 57, 45, "green", 20);
        c.Save();
        c.Translate(76, 45);
        // Imp's 100 units shrink to 23, from x 76 to 99; its feet end at about 67.5, in the snow.
        c.Scale(0.23f);
        Imp(c, "orange");
        c.Restore();
    }

    static void Head(SKCanvas c, float x, float y, string hue, float turn)
    {
        c.Save();
        c.Translate(x, y);
        // After the move, so that the head turns about its own middle and not the picture's
        // corner; positive is clockwise.
        c.RotateDegrees(turn);
        c.Shape("M-9 -7 L-12 -16 L-3 -10 Z M9 -7 L12 -16 L3 -10 Z", Hue("yellow"), 1.6f);
        c.Oval(0, 0, 12, 11, Hue(hue), 1.8f);
        Eye(c, -4.5f, -2, 3.6f);
        Eye(c, 4.5f, -2, 3.6f);
        c.DrawOval(0, 6, 2.2f, 3, Plain(Ink));
        c.Restore();
    }
}
