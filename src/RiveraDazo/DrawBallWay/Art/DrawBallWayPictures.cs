/*
 * Paints the game's pictures in code, as lists of named entries, each with a size in pixels and a
 * function that draws on a canvas. Coordinates run from 0 to 100 both across and down, whatever
 * the size, so a wide picture stretches its shapes sideways. What is drawn later covers what came
 * before, so the order of the calls is the order of depth. The pictures of a place share its
 * number, 0 to 3, at the end of their names: far, near, boat, high and sky.
 */
using SkiaSharp;
using static Art.Brush;

namespace Art;

/// <summary>A beach ball, things that burst it, and a calm sea with islands.</summary>
sealed class DrawBallWayPictures : GameSprites
{
    protected override string Game => "drawballway";

    /// <summary>
    /// The wave is 16 humps of 6.25, which fill the width of 100. A curve of this kind goes only
    /// halfway to its control point, so from 100 towards -60 each hump peaks at 20.
    /// </summary>
    protected override IEnumerable<Drawn> Sprites =>
    [
        new("wave", 1000, 64, c => { for (int i = 0; i < 16; i++) c.Path($"M{i * 6.25f} 100 Q{i * 6.25f + 3.125f} -60 {i * 6.25f + 6.25f} 100 Z", Plain(Hue("blue"))); }),
        new("roof", 1000, 400, c => c.Path("M0 0 H100 V80 A9 14 0 0 1 84 82 A8 12 0 0 1 70 86 A10 16 0 0 1 52 82 A8 11 0 0 1 38 84 A9 14 0 0 1 22 82 A12 16 0 0 1 0 80 Z", Filled(Mix("white", "sky-light", 0.4f), SKColors.White, 10, 70))),
        .. Places,
        new("cloud", 400, 200, c => c.Path("M14 88 A18 28 0 0 1 16 44 A20 36 0 0 1 46 24 A18 30 0 0 1 74 42 A15 24 0 0 1 86 88 Z", Plain(SKColors.White.WithAlpha(225)))),
    ];

    /// <summary>For each place what stands far away, what is near, what floats by, and what is in the sky.</summary>
    static IEnumerable<Drawn> Places =>
    [
        new("far0", 1000, 400, c => Island(c, Mix("teal-light", "sky-light", 0.45f), Mix("teal-light", "white", 0.2f))),
        new("near0", 1000, 400, Palms),
        new("boat0", 200, 200, c => Boat(c, "red", "white", "yellow")),
        new("high0", 200, 200, c => Balloon(c, "red", "yellow")),
        new("far1", 1000, 400, c => c.Path("M0 100 L4 66 L16 62 L20 30 L38 28 L43 64 L54 68 L58 44 L82 42 L88 76 L96 80 L100 100 Z", Filled(Mix("purple-light", "pink", 0.4f), Mix("pink", "orange", 0.5f), 30))),
        new("near1", 1000, 400, Lighthouse),
        new("boat1", 200, 200, c => Boat(c, "purple", "orange", "pink")),
        new("high1", 200, 200, Gulls),
        new("far2", 1000, 400, Peaks),
        new("near2", 1000, 400, Icebergs),
        new("boat2", 200, 200, Penguin),
        new("high2", 200, 200, c => Balloon(c, "blue", "white")),
        new("far3", 1000, 400, City),
        new("near3", 1000, 400, c => Island(c, Mix("purple-dark", "blue-dark", 0.5f), Mix("purple", "blue", 0.5f))),
        new("boat3", 200, 200, Lantern),
        new("high3", 200, 200, Moon),
    ];

    /// <summary>Strips, tiles, what the spot shader shows whole, and what is shown so small that its neighbours in the atlas would show beside it.</summary>
    protected override IEnumerable<Drawn> Pictures =>
    [
        new("ball", 200, 200, Ball),
        new("warn", 200, 200, Warn),
        new("flag", 200, 200, Flag),
        new("mine", 256, 256, Mine),
        new("storm", 256, 256, Storm),
        new("saw", 256, 256, Saw),
        new("finish", 200, 200, Checks),
        new("road", 1440, 220, Road),
        Sky(0, Hue("sky"), Mix("sky-light", "cream", 0.6f)),
        Sky(1, Mix("pink", "purple", 0.35f), Mix("orange", "yellow", 0.6f)),
        Sky(2, Mix("sky", "white", 0.25f), SKColors.White),
        Sky(3, Mix("blue-dark", "purple", 0.3f), Mix("purple", "pink", 0.5f)),
        new("haze", 16, 256, c => c.DrawRect(0, 0, 100, 100, Filled(Hue("cream", 0), Hue("cream", 0.8f)))),
        new("sea", 16, 256, c => c.DrawRect(0, 0, 100, 100, Filled(Hue("blue"), Hue("blue-dark"), 0, 45))),
        new("spot1", 128, 128, c => Splash(c, 7)),
        new("spot2", 128, 128, c => Splash(c, 9)),
        new("spot3", 128, 128, c => Splash(c, 11)),
    ];

    /// <summary>
    /// The number joins the name, so place 2 gives "sky2". A strip 16 pixels wide is enough, as the
    /// colour changes only from top to bottom.
    /// </summary>
    static Drawn Sky(int place, SKColor above, SKColor below) => new("sky" + place, 16, 256, c => c.DrawRect(0, 0, 100, 100, Filled(above, below)));

    static void Ball(SKCanvas canvas)
    {
        canvas.DrawCircle(50, 50, 49, Plain(Hue("red-dark")));
        // Six wedges of 60 degrees, the even ones white and 1, 3 and 5 red, yellow and orange.
        // Their radius of 45 leaves a rim of 4 from the dark disc below.
        for (int i = 0; i < 6; i++)
            canvas.DrawArc(new SKRect(5, 5, 95, 95), i * 60, 60, true, Plain(i % 2 == 0 ? Hue("white") : i == 1 ? Hue("red") : i == 3 ? Hue("yellow") : Hue("orange")));
        canvas.DrawCircle(50, 50, 11, Plain(Hue("white")));
        canvas.DrawCircle(50, 50, 11, Plain(Hue("red-dark")).Pen(3));
    }

    /// <summary>
    /// The face shared by the things that burst the ball. With side at -1 and 1 the whites lie at
    /// 39 and 61 and the pupils at 41 and 59, nearer the middle; the brows sink towards the middle,
    /// which makes it look angry.
    /// </summary>
    static void Eyes(SKCanvas canvas, float y)
    {
        foreach (int side in new[] { -1, 1 })
        {
            canvas.DrawCircle(50 + side * 11, y, 8, Plain(SKColors.White));
            canvas.DrawCircle(50 + side * 9, y + 1, 4, Plain(Hue("ink")));
            canvas.DrawLine(50 + side * 3, y - 5, 50 + side * 20, y - 13, Plain(Hue("ink")).Pen(5));
        }
    }

    /// <summary>
    /// Draws the same path count times in a ring about the centre. The path is given as it stands
    /// at the top; 10 copies are 36 degrees apart.
    /// </summary>
    static void Around(SKCanvas canvas, int count, string path, SKPaint paint)
    {
        for (int i = 0; i < count; i++)
        {
            // Each turn starts from the saved canvas; without the restore the angles would add up
            // and later drawings would be turned too.
            canvas.Save();
            canvas.RotateDegrees(i * 360f / count, 50, 50);
            canvas.Path(path, paint);
            canvas.Restore();
        }
    }

    static void Mine(SKCanvas canvas)
    {
        // The pen goes round the spikes in their own colour and makes them a little fatter. Their
        // feet lie within 30 of the centre, so the disc of 36 drawn next hides them.
        Around(canvas, 10, "M40 22 L50 2 L60 22 Z", Plain(Hue("purple-dark")).Pen(2));
        Around(canvas, 10, "M40 22 L50 2 L60 22 Z", Plain(Hue("purple-dark")));
        canvas.DrawCircle(50, 50, 36, Plain(Hue("purple-dark")));
        // Its centre is 1 higher than the dark disc's, so the rim is 3 thick at the top and 5 at
        // the bottom, like a shadow.
        canvas.DrawCircle(50, 49, 32, Filled(Hue("purple"), Mix("purple", "purple-dark", 0.6f)));
        Eyes(canvas, 46);
        canvas.Path("M38 66 Q50 56 62 66", Plain(Hue("ink")).Pen(4));
    }

    static void Storm(SKCanvas canvas)
    {
        // The cloud's cheeks reach beyond its corners.
        canvas.Scale(0.92f, 0.92f, 48, 52);
        // The lightning comes first, so that the cloud, which reaches down to 68, hides its upper
        // end at 60.
        canvas.Path("M46 60 L34 82 L46 80 L40 98 L64 74 L52 75 L60 60 Z", Plain(Hue("yellow")));
        const string cloud = "M18 68 A18 18 0 0 1 18 34 A22 22 0 0 1 50 14 A20 20 0 0 1 80 32 A18 18 0 0 1 82 68 Z";
        // The outline goes before the filling, which covers its inner half and leaves 3.5 to be
        // seen outside.
        canvas.Path(cloud, Plain(Hue("ink")).Pen(7));
        canvas.Path(cloud, Filled(Hue("slate"), Mix("slate", "ink", 0.6f)));
        Eyes(canvas, 45);
    }

    static void Saw(SKCanvas canvas)
    {
        // The tips are at 52, not 50, so all teeth lean the same way round. Their feet are wider
        // than the 30 degrees between them and overlap, but lie under the disc.
        Around(canvas, 12, "M38 20 L52 3 L62 20 Z", Plain(Hue("red-dark")));
        canvas.DrawCircle(50, 50, 37, Plain(Hue("red-dark")));
        canvas.DrawCircle(50, 50, 32, Filled(Hue("red"), Mix("red", "red-dark", 0.5f)));
        Eyes(canvas, 47);
        canvas.Path("M40 64 L60 64", Plain(Hue("ink")).Pen(5));
    }

    static void Warn(SKCanvas canvas)
    {
        const string sign = "M50 14 L90 84 L10 84 Z";
        // The wide red pen reaches 9 beyond the triangle and the yellow one 3, which leaves a red
        // border of 6.
        canvas.Path(sign, Plain(Hue("red-dark")).Pen(18));
        canvas.Path(sign, Plain(Hue("yellow")).Pen(6));
        canvas.Path(sign, Plain(Hue("yellow")));
        canvas.Path("M50 38 L50 58", Plain(Hue("ink")).Pen(10));
        canvas.DrawCircle(50, 74, 5.5f, Plain(Hue("ink")));
    }

    /// <summary>With the finish line's pattern.</summary>
    static void Flag(SKCanvas canvas)
    {
        canvas.DrawLine(18, 8, 18, 96, Plain(Hue("ink")).Pen(9));
        canvas.DrawRect(22, 10, 72, 54, Plain(Hue("white")));
        // Four columns and three rows of 18 fill the cloth of 72 by 54. Square 5 is column 1, row
        // 1; the sum is even, so it is dark, at 40, 28.
        for (int i = 0; i < 12; i++)
            if ((i % 4 + i / 4) % 2 == 0) canvas.DrawRect(22 + i % 4 * 18, 10 + i / 4 * 18, 18, 18, Plain(Hue("ink")));
        canvas.DrawRect(22, 10, 72, 54, Plain(Hue("ink")).Pen(4));
    }

    static void Checks(SKCanvas canvas)
    {
        // Two dark squares on a diagonal are the smallest piece that can be laid side by side and
        // still alternate across the seams.
        canvas.DrawRect(0, 0, 100, 100, Plain(Hue("white")));
        canvas.DrawRect(0, 0, 50, 50, Plain(Hue("ink")));
        canvas.DrawRect(50, 50, 50, 50, Plain(Hue("ink")));
    }

    /// <summary>
    /// The colours come in as below, then above, but go to the brush the other way round.
    /// </summary>
    static void Island(SKCanvas canvas, SKColor below, SKColor above)
    {
        canvas.Path("M0 100 C10 96 12 40 26 38 C36 36 38 62 46 62 C56 62 58 8 70 8 C84 8 88 96 100 100 Z", Filled(above, below));
    }

    static void Palms(SKCanvas canvas)
    {
        canvas.Path("M0 100 C10 98 14 72 30 70 C42 70 46 84 54 84 C62 84 64 62 76 62 C88 62 92 98 100 100 Z", Filled(Mix("green-light", "teal-light", 0.3f), Mix("green", "teal-light", 0.3f), 60));
        foreach ((float x, float y) in new[] { (26f, 71f), (33f, 71f), (78f, 63f) })
        {
            // The picture is 2.5 times as wide as high.
            canvas.Path($"M{x} {y} Q{x + 1} {y - 20} {x + 2.4f} {y - 38}", Plain(Mix("brown", "cream", 0.2f)).Pen(1.6f));
            // The small q counts from the current point, so all five leaves spring from the
            // trunk's top: for the tree at 26, 71 that is 28.4, 33.
            foreach (string leaf in new[] { "q-4 -12 -8 2", "q-3 -4 -6 14", "q4 -12 8 2", "q3 -4 6 14", "q0 -14 4 -12" })
                canvas.Path($"M{x + 2.4f} {y - 38} {leaf}", Plain(Hue("green-dark")).Pen(2));
        }
    }

    static void Lighthouse(SKCanvas canvas)
    {
        canvas.Path("M0 100 C14 98 18 76 34 74 C56 72 62 96 72 90 C82 84 92 98 100 100 Z", Filled(Mix("purple", "brown", 0.5f), Mix("purple-dark", "brown-dark", 0.5f), 70));
        // A height of 2.5 times the width makes the glow round in this wide picture. Where the two
        // overlap, the yellow covers 1 - 0.7 * 0.7, about half.
        foreach (float size in new[] { 5f, 8f }) canvas.DrawOval(33, 22, size, size * 2.5f, Plain(Hue("yellow", 0.3f)));
        canvas.Path("M28 76 L30.4 28 L35.6 28 L38 76 Z", Plain(Hue("white")));
        canvas.Path("M28.5 66 L29 54 L37 54 L37.5 66 Z M29.6 44 L30 34 L36 34 L36.4 44 Z", Plain(Hue("red")));
        canvas.DrawRect(30.8f, 17, 4.4f, 11, Plain(Hue("yellow")));
        canvas.Path("M29.5 18 L33 8 L36.5 18 Z", Plain(Hue("red-dark")));
    }

    static void Peaks(SKCanvas canvas)
    {
        // The highest peak comes last and so stands in front of the other two.
        foreach ((float x, float top) in new[] { (20f, 24f), (78f, 34f), (48f, 6f) })
        {
            // All slopes are equally steep. The peak at 6 gets a half width of 28.2; its snow is 8
            // to each side at 27 below the top, where the slope is 8.1 out, so it stays on the
            // mountain.
            float foot = (100 - top) * 0.3f;
            canvas.Path($"M{x - foot} 100 L{x} {top} L{x + foot} 100 Z", Filled(Mix("sky-light", "blue", 0.25f), Mix("sky-light", "white", 0.4f), top));
            canvas.Path($"M{x} {top} L{x - 8} {top + 27} L{x - 4} {top + 21} L{x - 1} {top + 31} L{x + 3} {top + 20} L{x + 8} {top + 27} Z", Plain(SKColors.White));
        }
    }

    static void Icebergs(SKCanvas canvas)
    {
        canvas.Path("M6 100 L12 66 L20 58 L26 34 L34 48 L42 52 L50 100 Z M62 100 L66 78 L76 64 L84 72 L92 100 Z", Filled(SKColors.White, Mix("sky-light", "white", 0.2f), 30));
        // The shaded sides reuse corners of the outline above, such as 26 34 and 76 64; move them
        // together or the shade leaves the ice.
        canvas.Path("M26 34 L34 48 L42 52 L50 100 L34 100 L30 62 Z M76 64 L84 72 L92 100 L80 100 Z", Plain(Mix("sky", "white", 0.45f)));
    }

    static void City(SKCanvas canvas)
    {
        // The remainder scatters the roofs without chance, so the town is the same each time: the
        // first four tops are at 30, 67, 54 and 41. Towers start 7.2 apart and are 6.6 wide, which
        // leaves a narrow gap.
        for (int i = 0; i < 14; i++)
        {
            (float left, float top) = (i * 7.2f, 30 + i * 37 % 50);
            canvas.DrawRect(left, top, 6.6f, 100 - top, Plain(Mix("purple-dark", "blue", 0.35f)));
            // Two columns, six rows. In tower 1 window 3 is lit, since 18 % 4 is 2, and sits at
            // 11, 85; window 1 is dark, since 8 % 4 is 0. Rows that would start at 92 or lower are
            // left out.
            for (int window = 0; window < 12; window++)
                if ((window * 5 + i * 3) % 4 != 0 && top + 6 + window / 2 * 12 < 92) canvas.DrawRect(left + 1.3f + window % 2 * 2.5f, top + 6 + window / 2 * 12, 1.5f, 5, Plain(Hue("yellow")));
        }
    }

    /// <summary>
    /// The hull's name must also have a "-dark" hue, as it is put together for the shading; sail
    /// and flag need only their own.
    /// </summary>
    static void Boat(SKCanvas canvas, string hull, string sail, string flag)
    {
        canvas.Path("M46 74 V8", Plain(Hue("brown-dark")).Pen(5));
        canvas.Path("M51 14 Q86 40 82 68 L51 68 Z M41 24 Q20 46 16 68 L41 68 Z", Plain(Hue(sail)));
        canvas.Path("M46 4 L66 10 L46 16 Z", Plain(Hue(flag)));
        canvas.Path("M8 74 H92 Q86 98 72 98 H28 Q14 98 8 74 Z", Filled(Hue(hull), Hue(hull + "-dark"), 74));
    }

    static void Balloon(SKCanvas canvas, string hue, string stripe)
    {
        canvas.Path("M36 66 L44 82 M64 66 L56 82", Plain(Hue("brown-dark")).Pen(2));
        // Three ovals of equal height and shrinking width leave five stripes that meet at top and
        // bottom. They also cover the upper ends of the ropes, as the basket does the lower ones.
        canvas.DrawOval(50, 37, 33, 36, Plain(Hue(hue)));
        canvas.DrawOval(50, 37, 18, 36, Plain(Hue(stripe)));
        canvas.DrawOval(50, 37, 7, 36, Plain(Hue(hue)));
        canvas.DrawRoundRect(41, 81, 18, 15, 4, 4, Plain(Hue("brown")));
    }

    static void Gulls(SKCanvas canvas) => canvas.Path("M6 40 Q20 22 30 40 Q40 22 54 40 M50 70 Q61 56 69 70 Q77 56 90 70 M58 22 Q65 13 70 22 Q75 13 84 22", Plain(Hue("white")).Pen(5));

    static void Penguin(SKCanvas canvas)
    {
        // The ice comes first, so that the feet at 76 stand on it, just below its edge at 72.
        canvas.Path("M2 78 L16 72 L84 72 L98 78 L88 98 L14 98 Z", Filled(SKColors.White, Mix("sky-light", "white", 0.2f), 72));
        canvas.DrawOval(50, 48, 20, 28, Plain(Hue("ink")));
        canvas.DrawOval(50, 54, 13, 20, Plain(SKColors.White));
        foreach (float x in new[] { 43f, 57f }) canvas.DrawCircle(x, 34, 3.5f, Plain(SKColors.White));
        foreach (float x in new[] { 44f, 58f }) canvas.DrawCircle(x, 34, 1.8f, Plain(Hue("ink")));
        canvas.Path("M45 40 L55 40 L50 47 Z M36 76 H48 V71 Z M64 76 H52 V71 Z", Plain(Hue("orange")));
        canvas.Path("M32 42 L16 30 M68 42 L84 30", Plain(Hue("ink")).Pen(7));
    }

    static void Lantern(SKCanvas canvas)
    {
        canvas.DrawCircle(50, 54, 46, Plain(Hue("yellow", 0.2f)));
        canvas.DrawCircle(50, 54, 34, Plain(Hue("yellow", 0.25f)));
        // The shading runs from 30 to 78, just the height of the box.
        canvas.DrawRoundRect(32, 30, 36, 48, 8, 8, Filled(Hue("yellow"), Hue("orange"), 30, 78));
        canvas.Path("M32 44 H68 M32 62 H68", Plain(Hue("red")).Pen(3));
        canvas.Path("M18 78 H82 L72 94 H28 Z", Plain(Hue("brown-dark")));
    }

    static void Moon(SKCanvas canvas)
    {
        canvas.DrawCircle(50, 50, 48, Plain(Hue("yellow", 0.18f)));
        // The large arc of 36 goes round the outside, and the arc of 30 comes back inside it and
        // cuts out the crescent.
        canvas.Path("M60 16 A36 36 0 1 0 84 62 A30 30 0 0 1 60 16 Z", Plain(Mix("yellow", "cream", 0.6f)));
    }

    /// <summary>Three waves, for the hint.</summary>
    static void Road(SKCanvas canvas)
    {
        // Step 120 lands at 100 across, and 40 steps make one wave. The middle line swings between
        // 13.6 and 86.4, and side moves it up or down.
        static string Point(int i, float side) => $"{i / 1.2f} {50 - 36.4f * MathF.Cos(i * MathF.Tau / 40) + side}";
        IEnumerable<int> steps = Enumerable.Range(0, 121);
        // The upper edge runs to the right and the lower one back to the left, so the outline
        // closes without crossing itself. The band is 12 high everywhere, and so thinner across
        // where it is steep.
        canvas.Path("M" + string.Join(" L", steps.Select(i => Point(i, -6)).Concat(steps.Reverse().Select(i => Point(i, 6)))) + " Z", Plain(Hue("purple")));
    }

    static void Splash(SKCanvas canvas, int drops)
    {
        canvas.DrawCircle(50, 50, 26, Plain(Hue("orange")));
        for (int i = 0; i < drops; i++)
        {
            (float sin, float cos) = MathF.SinCos(i * MathF.Tau / drops);
            // Uneven lengths from 30 to 42, the same each time: 30, 35, 40, 32, 37 and so on. With
            // fewer than 13 drops no two are alike.
            float reach = 30 + i * 5 % 13;
            canvas.DrawLine(50, 50, 50 + cos * reach, 50 + sin * reach, Plain(Hue("orange")).Pen(9));
        }
    }
}
