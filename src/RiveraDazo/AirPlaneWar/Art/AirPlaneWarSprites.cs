/*
 * Draws the planes, shots, power-ups and mist of the plane game, and passes on the grounds as its
 * pictures. Each entry pairs a name and a size in pixels with a painter, which works in a box of
 * 100 by 100 units whatever that size is. Painters lay shapes from back to front, so the order of
 * their lines decides what stays visible. Eyes, Propeller, Round and Bubble are shared parts, and
 * Foe turns a finished painter upside down. Hues are palette names, and some painters add "-light"
 * or "-dark" to them.
 */
using SkiaSharp;
using static Art.Brush;
using static Art.Toon;

namespace Art;

/// <summary>Toy planes seen from above, and what they shoot and lose.</summary>
sealed class AirPlaneWarSprites : GameSprites
{
    protected override string Game => "airplanewar";

    /// <summary>
    /// The plane has five pictures because AirForceCharacter picks its sprite by shot group, and
    /// its groups go up to 4.
    /// </summary>
    protected override IEnumerable<Drawn> Sprites =>
    [
        .. Enumerable.Range(0, 5).Select(level => new Drawn("plane" + level, 220, 220, c => Plane(c, level))),
        Foe("beetle", 200, c => Beetle(c, "violet", isArmed: true)), Foe("ladybird", 200, c => Beetle(c, "red", isArmed: false)), Foe("buoy", 200, Buoy), Foe("arrow", 200, Arrow), Foe("gunner", 230, Gunner), Foe("balloon", 240, Balloon), Foe("hornet", 210, Hornet),
        Foe("bomber", 480, Bomber), Foe("whale", 480, Whale),
        new("pilot", 170, 230, Pilot), new("dart", 40, 80, Dart), new("ball", 72, 72, Ball), new("seed", 72, 72, Seed),
        new("heal", 130, 130, c => Bubble(c, "pink", "M50 74 Q20 54 28 38 Q38 26 50 40 Q62 26 72 38 Q80 54 50 74 Z")),
        new("power", 130, 130, c => Bubble(c, "yellow", "M56 22 L32 54 H48 L42 78 L70 44 H54 Z")),
        new("mist", 1000, 120, Mist),
    ];

    protected override IEnumerable<Drawn> Pictures => AirPlaneWarGrounds.All;

    /// <summary>Drawn with its nose up, shown with its nose down.</summary>
    static Drawn Foe(string name, int size, Action<SKCanvas> paint) => new(name, size, size, c =>
    {
        // Must come before the painting, since it turns only what is drawn after it. Enemy counts
        // on the nose being down: for a dive it points the picture's up axis away from the flight.
        c.RotateDegrees(180, 50, 50);
        paint(c);
    });

    /// <summary>
    /// Width of outlines in units of the box, so it grows with the picture: 3.4 is about 7 pixels
    /// at a size of 200.
    /// </summary>
    const float Thin = 3.4f;

    /// <summary>
    /// Apart is the distance of each eye from the middle line at 50. Look shifts the pupils up (-1)
    /// or down (1) by 0.3 of the size, and they always stand a little inward. An angry brow slopes
    /// down toward the middle: its inner end lies one whole size lower than its outer end.
    /// </summary>
    static void Eyes(SKCanvas c, float y, float apart, float size, float look, bool isAngry)
    {
        foreach (int side in new[] { -1, 1 })
        {
            float x = 50 + side * apart;
            c.Oval(x, y, size, size * 1.1f, White, size * 0.35f);
            c.DrawCircle(x - side * size * 0.15f, y + look * size * 0.3f, size * 0.5f, Plain(Ink));
            if (isAngry) c.Stroke(FormattableString.Invariant($"M{x - side * size * 1.1f} {y - size * 0.5f} L{x + side * size} {y - size * 1.5f}"), size * 0.6f);
        }
    }

    /// <summary>
    /// Wide is a radius: 19 at x 50 covers 31 to 69. The see-through disc stands for turning
    /// blades, so what lies below still shows.
    /// </summary>
    static void Propeller(SKCanvas c, float x, float y, float wide)
    {
        c.DrawOval(x, y, wide, 3, Plain(White.WithAlpha(150)));
        c.DrawOval(x, y, wide, 3, Plain(Ink.WithAlpha(120)).Pen(1.2f));
        c.Oval(x, y, 3.4f, 3.4f, Hue("red"), 2);
    }

    static void Plane(SKCanvas c, int level)
    {
        // Level runs from 0 to 4. The wings turn red at 2 and the body white at 4.
        SKColor body = Hue(level < 4 ? "yellow" : "white"), wing = Hue(level switch { 0 => "orange", 1 => "orange", 2 => "red", 3 => "red", _ => "red" });
        // More and more guns on the wings.
        foreach (float x in new[] { 22f, 33, 12 }.Take(Math.Min(level, 3)))
            foreach (float at in new[] { x, 100 - x }) c.Box(at - 3, 34, 6, 22, 2, Hue("slate"), Thin);
        // Painted over the guns, so only their muzzles show: a barrel begins at y 34, and at x 78
        // the wing's front edge is at 44, which leaves 10 units in sight.
        c.Shape("M50 36 L92 48 Q99 54 94 62 L50 66 L6 62 Q1 54 8 48 Z", wing, Thin);
        if (level > 1) c.Path("M84 48 L78 63 L72 63 L77 46 Z M16 48 L22 63 L28 63 L23 46 Z", Plain(White));
        c.Shape("M50 78 L70 84 Q74 90 69 94 L50 93 L31 94 Q26 90 30 84 Z", wing, Thin);
        c.Shape("M50 9 Q65 12 64 38 L58 84 Q50 95 42 84 L36 38 Q35 12 50 9 Z", body, Thin);
        c.Shape("M50 78 Q53 82 52 95 H48 Q47 82 50 78 Z", wing, 2);
        c.Shape("M50 46 Q60 46 58 58 Q50 66 42 58 Q40 46 50 46 Z", Hue("sky-light"), 2.6f);
        c.Shine(47, 52, 2, 4);
        Eyes(c, 29, 6.5f, 6, -1, isAngry: false);
        Propeller(c, 50, 8, 19);
        // Level 4 has no more guns than level 3, so these two propellers and the white body tell
        // them apart.
        if (level > 3) foreach (float x in new[] { 33f, 67 }) Propeller(c, x, 38, 9);
    }

    /// <summary>Who had to get out.</summary>
    static void Pilot(SKCanvas c)
    {
        // The picture is higher than wide, and this makes the units square again. The box is then
        // about 135 units high (100 * 230 / 170), which is why the figure may reach down to 130.
        c.Scale(1, 170 / 230f);
        c.Stroke("M8 52 L44 92 M92 52 L56 92 M36 54 L48 92 M64 54 L52 92", 2);
        c.Shape("M4 54 Q6 6 50 6 Q94 6 96 54 Q88 44 80 54 Q72 44 65 54 Q58 44 50 54 Q42 44 35 54 Q28 44 20 54 Q12 44 4 54 Z", Hue("red"), Thin);
        c.Path("M36 10 Q24 26 20 50 Q28 42 35 50 Q38 24 46 8 Z M64 10 Q76 26 80 50 Q72 42 65 50 Q62 24 54 8 Z", Plain(White));
        c.Shape("M36 112 Q50 104 64 112 L66 130 H34 Z", Hue("orange"), Thin);
        c.Oval(50, 100, 15, 14, Skin, Thin);
        c.Shape("M35 98 Q34 82 50 82 Q66 82 65 98 Q50 90 35 98 Z", Hue("brown"), Thin);
        Eyes(c, 101, 6, 5, 1, isAngry: false);
    }

    /// <param name="isArmed">Who has no gun looks kind.</param>
    static void Beetle(SKCanvas c, string hue, bool isArmed)
    {
        // Needs the hue in three shades: plain, "-light" and "-dark". A new colour must have them
        // all in the palette.
        c.Shape("M50 42 L90 40 Q98 50 90 60 L50 62 L10 60 Q2 50 10 40 Z", Hue(hue + "-light"), Thin);
        c.Shape("M50 76 L66 86 Q66 92 60 92 H40 Q34 92 34 86 Z", Hue(hue + "-light"), Thin);
        c.Oval(50, 50, 23, 36, Hue(hue), Thin);
        c.Stroke("M31 62 Q50 70 69 62", 3, Hue(hue + "-dark"));
        c.Stroke("M34 74 Q50 81 66 74", 3, Hue(hue + "-dark"));
        if (!isArmed) foreach ((float x, float y) in new[] { (40f, 56f), (60, 56), (50, 70) }) c.DrawCircle(x, y, 4.5f, Plain(Ink));
        Eyes(c, 36, 9, 8, -1, isArmed);
        Propeller(c, 50, 12, 17);
    }

    /// <summary>A mine that hangs from nothing: many of them close the sky but for a gap.</summary>
    static void Buoy(SKCanvas c)
    {
        for (int i = 0; i < 8; i++)
        {
            (float sin, float cos) = MathF.SinCos(i * MathF.PI / 4);
            // The knobs lie 45 degrees apart and go below the body, whose radius of 36 leaves 11
            // units of each in sight. They reach 47 from the centre, so 3 units remain for the
            // outline.
            c.Oval(50 + 40 * sin, 50 + 40 * cos, 7, 7, Hue("slate"), Thin);
        }
        c.Oval(50, 50, 36, 36, Hue("orange"), Thin);
        c.Path("M16 42 H84 V58 H16 Z", Plain(White));
        // The corners of the white band, 34.9 from the centre, cut into the outline, so the ring
        // is drawn again on top.
        c.DrawCircle(50, 50, 36, Plain(Ink).Pen(Thin));
        Eyes(c, 44, 11, 8, -1, isAngry: true);
        c.Shine(30, 68, 4, 7, 30);
    }

    static void Arrow(SKCanvas c)
    {
        c.Path("M42 88 L50 99 L58 88 Z", Plain(Hue("yellow")));
        c.Shape("M50 4 L62 44 L94 82 Q95 90 88 88 L60 82 H40 L12 88 Q5 90 6 82 L38 44 Z", Hue("red"), Thin);
        c.Path("M74 66 L86 80 L78 78 L68 68 Z M26 66 L14 80 L22 78 L32 68 Z", Plain(White));
        c.Shape("M50 62 L56 90 H44 Z", Hue("red-dark"), 2.6f);
        Eyes(c, 42, 7, 6.5f, -1, isAngry: true);
    }

    static void Gunner(SKCanvas c)
    {
        c.Shape("M50 38 L94 44 Q99 52 94 62 L50 68 L6 62 Q1 52 6 44 Z", Hue("teal"), Thin);
        foreach (float x in new[] { 24f, 76 })
        {
            c.Box(x - 7, 28, 14, 32, 6, Hue("teal-dark"), Thin);
            Propeller(c, x, 27, 13);
        }
        c.Shape("M50 78 L74 84 Q78 92 72 95 H28 Q22 92 26 84 Z", Hue("teal"), Thin);
        c.Shape("M50 14 Q68 16 66 46 L60 88 Q50 96 40 88 L34 46 Q32 16 50 14 Z", Hue("teal-light"), Thin);
        // The barrel goes over the body and sticks out 12 units ahead of the nose, which begins at
        // y 14.
        c.Box(46, 2, 8, 22, 3, Hue("ink"), 2);
        c.Oval(50, 62, 9, 9, Hue("slate"), 2.6f);
        Eyes(c, 36, 7.5f, 7, -1, isAngry: true);
    }

    static void Hornet(SKCanvas c)
    {
        // Each path holds a left and a right wing. The body comes later and hides their roots.
        foreach (string wings in new[] { "M46 50 Q10 20 4 44 Q4 62 46 58 Z M54 50 Q90 20 96 44 Q96 62 54 58 Z", "M46 58 Q16 62 16 78 Q24 88 48 66 Z M54 58 Q84 62 84 78 Q76 88 52 66 Z" }) c.Shape(wings, Hue("sky-light"), Thin);
        c.Shape("M50 30 Q70 40 66 66 Q62 86 50 99 Q38 86 34 66 Q30 40 50 30 Z", Hue("yellow"), Thin);
        c.Stroke("M37 58 Q50 64 63 58 M36 70 Q50 77 64 70 M41 83 Q50 88 59 83", 6);
        c.Oval(50, 28, 20, 19, Hue("orange"), Thin);
        Eyes(c, 25, 9, 8, -1, isAngry: true);
    }

    static void Balloon(SKCanvas c)
    {
        c.Shape("M28 74 L10 92 Q24 98 40 88 Z M72 74 L90 92 Q76 98 60 88 Z", Hue("orange"), Thin);
        c.Oval(50, 49, 32, 44, Hue("pink"), Thin);
        c.Path("M50 6 Q30 50 50 92 Q70 50 50 6 Z", Plain(Hue("pink-light")));
        c.Shape("M46 70 H54 L56 97 H44 Z", Hue("orange"), 2.6f);
        Eyes(c, 32, 11, 9, -1, isAngry: true);
        c.Shine(30, 40, 4, 10, 15);
    }

    static void Bomber(SKCanvas c)
    {
        // Thinner than Thin, because at 480 pixels 3.4 units would be a line of 16 pixels; this
        // makes about 11. Whale does the same.
        const float line = 2.2f;
        c.Shape("M50 34 L96 44 Q99 52 95 60 L50 72 L5 60 Q1 52 4 44 Z", Hue("slate"), line);
        c.Path("M88 43 L84 62 L78 64 L81 41 Z M12 43 L16 62 L22 64 L19 41 Z", Plain(Hue("red")));
        foreach (float x in new[] { 12f, 28, 72, 88 })
        {
            c.Box(x - 4.5f, 32, 9, 22, 4, Hue("violet-dark"), line);
            Propeller(c, x, 31, 9);
        }
        c.Shape("M50 80 L76 86 Q80 92 74 96 H26 Q20 92 24 86 Z", Hue("slate"), line);
        c.Shape("M50 6 Q70 10 67 44 L60 90 Q50 97 40 90 L33 44 Q30 10 50 6 Z", Hue("violet"), line);
        Eyes(c, 28, 8, 7.5f, -1, isAngry: true);
        c.Shape("M38 14 Q50 6 62 14 Q58 19 50 18 Q42 19 38 14 Z", White, 1.6f);
        c.Stroke("M44 12 V18 M50 11 V18 M56 12 V18", 1.4f);
        c.Oval(50, 58, 8, 8, Hue("sky-light"), line);
    }

    static void Whale(SKCanvas c)
    {
        const float line = 2.2f;
        c.Shape("M50 84 L82 88 Q88 98 72 98 L50 93 L28 98 Q12 98 18 88 Z", Hue("blue"), line);
        c.Shape("M22 42 L2 62 Q4 70 24 64 Z M78 42 L98 62 Q96 70 76 64 Z", Hue("blue"), line);
        c.Shape("M50 4 Q86 8 80 50 Q74 80 56 92 H44 Q26 80 20 50 Q14 8 50 4 Z", Hue("blue"), line);
        c.Path("M50 12 Q72 12 70 24 Q60 32 50 32 Q40 32 30 24 Q28 12 50 12 Z", Plain(Hue("blue-light")));
        c.Stroke("M30 16 Q50 8 70 16", 2);
        Eyes(c, 38, 15, 7.5f, -1, isAngry: true);
        foreach ((float x, float y) in new[] { (50f, 54f), (50, 68) }) c.Oval(x, y, 6, 5, Hue("yellow"), line);
        c.Shine(30, 56, 3, 9, 12);
    }

    static void Dart(SKCanvas c)
    {
        c.Path("M50 4 Q96 40 80 70 Q70 94 50 96 Q30 94 20 70 Q4 40 50 4 Z", Plain(Hue("orange-dark")));
        c.Path("M50 16 Q80 44 68 68 Q60 86 50 86 Q40 86 32 68 Q20 44 50 16 Z", Plain(Hue("yellow")));
        c.DrawOval(50, 44, 12, 16, Plain(White));
    }

    /// <summary>
    /// The half-clear white rim, 7 units wide, sets the shot off from the ground. The hue needs a
    /// "-dark" shade.
    /// </summary>
    static void Round(SKCanvas c, string hue)
    {
        c.DrawCircle(50, 50, 48, Plain(White.WithAlpha(210)));
        c.DrawCircle(50, 50, 41, Plain(Hue(hue + "-dark")));
        c.DrawCircle(50, 50, 34, Plain(Hue(hue)));
        c.DrawCircle(44, 42, 13, Plain(White.WithAlpha(230)));
    }

    static void Ball(SKCanvas c) => Round(c, "red");

    /// <summary>What seeks the plane has a tail.</summary>
    static void Seed(SKCanvas c)
    {
        Round(c, "purple");
        c.Path("M50 62 L64 78 H36 Z", Plain(White));
    }

    /// <summary>
    /// The sign is path data in units of the box. Any hue but pink gets an orange sign, so a third
    /// kind of bubble needs a case of its own here.
    /// </summary>
    static void Bubble(SKCanvas c, string hue, string sign)
    {
        c.DrawCircle(50, 50, 47, Plain(White));
        c.DrawCircle(50, 50, 47, Plain(Ink).Pen(4));
        c.DrawCircle(50, 50, 38, Plain(Hue(hue + "-light")));
        c.Shape(sign, Hue(hue == "pink" ? "red" : "orange"), 5);
        c.Shine(30, 28, 5, 9, 40);
    }

    /// <summary>Hides where planes leave the field.</summary>
    static void Mist(SKCanvas c)
    {
        // Turns units into pixels, 1000 by 120, so that the circles below come out round.
        c.Scale(0.1f, 100 / 120f);
        // The faint row goes first. The solid one, whose centres lie 26 pixels lower, covers its
        // foot and leaves a soft upper edge.
        foreach ((int alpha, float up, int seed) in new[] { (120, 0f, 1), (255, 26, 2) })
        {
            var random = new Random(seed);
            // Centres are 44 apart and radii at least 46, so neighbours overlap: even halfway
            // between two, the row reaches 40 pixels above its centres. Starting before 0 and
            // ending past 1000 closes the sides too.
            for (int x = -20; x < 1040; x += 44) c.DrawCircle(x, 92 + up, 46 + 22 * random.NextSingle(), Plain(White.WithAlpha((byte)alpha)));
        }
    }
}
