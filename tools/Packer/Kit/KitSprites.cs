/*
 * Gathers the sprites of the kit from three groups, Forms, Signs and Things, into All. An entry
 * holds a name, a pixel size and a routine that Atlas.Paint runs later, on a canvas clipped to the
 * sprite and scaled to 100 by 100 units. Signs and Things get their common size from Sign, and
 * Things bring their own colours. The routines build a picture from the back to the front, so the
 * order of their calls decides what stays in sight.
 */
using SkiaSharp;
using static Art.Brush;

namespace Packer.Kit;

/// <summary>Every sprite of the kit. Plain forms and signs are white and take the colour of whoever shows them.</summary>
static class KitSprites
{
    /// <summary>
    /// In pixels, so one unit of a path is two pixels. The paths need no change when this does.
    /// </summary>
    const int Icon = 200;

    /// <summary>
    /// Atlas sorts by height and keeps this order among sprites of equal height.
    /// </summary>
    public static IEnumerable<Drawn> All => Forms.Concat(Signs).Concat(Things);

    /// <summary>For panels, buttons and effects.</summary>
    static IEnumerable<Drawn> Forms =>
    [
        Panel("panel-small", 16), Panel("panel", 32), Panel("panel-large", 48),
        new("button", 144, 144, Button, 64),
        Panel("pill", 50),
        new("circle", Icon, Icon, c => c.DrawCircle(50, 50, 49, Plain(SKColors.White))),
        new("ring", Icon, Icon, c => c.DrawCircle(50, 50, 43, Plain(SKColors.White).Pen(12))),
        new("glow", Icon, Icon, c => c.DrawCircle(50, 50, 50, Fading(SKColors.White, 0.5f))),
        new("shadow", Icon, Icon, c => c.DrawCircle(50, 50, 50, Fading(SKColors.Black, 0.85f))),
        new("gradient", 16, 128, c => c.DrawRect(0, 0, 100, 100, Filled(SKColors.White, SKColors.White.WithAlpha(0)))),
        new("stripes", 128, 128, Stripes),
    ];

    /// <summary>
    /// The corners get a radius of twice the given one in pixels, and the border is just as wide,
    /// so a stretched panel keeps them round.
    /// </summary>
    static Drawn Panel(string name, int radius)
    {
        // Two borders and 8 pixels between them that can stretch: a radius of 32 gives 64 + 8 + 64
        // = 136.
        int size = radius * 4 + 8;
        // From pixels to units: 64 of 136 pixels are 47.06 units.
        float round = 100f * radius * 2 / size;
        return new Drawn(name, size, size, c => c.DrawRoundRect(0, 0, 100, 100, round, round, Plain(SKColors.White)), radius * 2);
    }

    /// <summary>Stands a little off the screen: a lighter face over a darker foot.</summary>
    static void Button(SKCanvas canvas)
    {
        // The face ends at 91, so 9 units of this foot stay visible, about 13 of the 144 pixels.
        // The corners of 36 units are 51.84 pixels and fit into the border of 64.
        canvas.DrawRoundRect(0, 0, 100, 100, 36, 36, Plain(new SKColor(196, 198, 212)));
        canvas.DrawRoundRect(0, 0, 100, 91, 36, 36, Plain(SKColors.White));
    }

    /// <summary>
    /// Nine evenly spaced steps from the centre to a clear edge. Below a firm of 0.6 a bright core
    /// is added: at 0.5 the centre gets 127.5 + 127.5 = 255 and the step halfway 63.75 + 1.99, cut
    /// to 65. With the core, firm must not pass 0.5, or the sum no longer fits a byte.
    /// </summary>
    static SKPaint Fading(SKColor color, float firm) => new()
    {
        IsAntialias = true,
        Shader = SKShader.CreateRadialGradient(new SKPoint(50, 50), 50,
            Enumerable.Range(0, 9).Select(i => color.WithAlpha((byte)(255 * firm * Soften(1 - i / 8f) + (firm < 0.6f ? 255 * 0.5f * MathF.Pow(1 - i / 8f, 6) : 0)))).ToArray(),
            SKShaderTileMode.Clamp),
    };

    /// <summary>
    /// Maps 0 to 0, 0.5 to 0.5 and 1 to 1, and is flat at both ends, so the fading shows no edge.
    /// It expects x from 0 to 1.
    /// </summary>
    static float Soften(float x) => x * x * (3 - 2 * x);

    /// <summary>
    /// A stripe is 50 wide and moves 100 to the right on its way up. Hence the tile's top edge is
    /// filled from 0 to 50 by the stripe of i = -1, and its bottom edge from 0 to 50 by that of i =
    /// 0, and the two meet.
    /// </summary>
    static void Stripes(SKCanvas canvas)
    {
        // Two whole stripes a tile, so that tiles join.
        for (int i = -1; i < 2; i++)
            canvas.Path(FormattableString.Invariant($"M{i * 100} 100 L{i * 100 + 100} 0 L{i * 100 + 150} 0 L{i * 100 + 50} 100 Z"), Plain(SKColors.White));
    }

    static IEnumerable<Drawn> Signs =>
    [
        Sign("play", Brush.Sign("M32 22 L78 50 L32 78 Z", 14)),
        Sign("pause", Lines("M34 24 V76 M66 24 V76", 18)),
        Sign("restart", c =>
        {
            // The arc starts inside the arrowhead, which hides its blunt end.
            c.Path("M74 33 A31 31 0 1 0 81 54", Soft().Pen(13));
            // The pen widens the shape by half its width, here 3.5 units, and the fill closes the
            // middle. Other signs pair the two in the same way.
            c.Path("M80 16 L80 39 L57 39 Z", Soft().Pen(7));
            c.Path("M80 16 L80 39 L57 39 Z", Soft());
        }),
        Sign("home", c =>
        {
            // About two units stay free between this roof and the body. In a single colour that
            // gap is all that parts them.
            c.Path("M14 50 L50 18 L86 50", Soft().Pen(13));
            c.Path("M27 54 L50 34 L73 54 L73 80 L59 80 L59 62 L41 62 L41 80 L27 80 Z", Soft());
            // The pen also narrows the door by 3 units on each side, from 18 to 12.
            c.Path("M27 54 L50 34 L73 54 L73 80 L59 80 L59 62 L41 62 L41 80 L27 80 Z", Soft().Pen(6));
        }),
        Sign("flag", c =>
        {
            c.Path("M30 18 V86", Soft().Pen(11));
            c.Path("M34 22 H78 L67 38 L78 54 H34 Z", Soft().Pen(7));
            c.Path("M34 22 H78 L67 38 L78 54 H34 Z", Soft());
        }),
        Sign("close", Lines("M26 26 L74 74 M74 26 L26 74", 16)),
        Sign("back", Lines("M60 20 L30 50 L60 80", 16)),
        Sign("next", Lines("M40 20 L70 50 L40 80", 16)),
        Sign("tick", Lines("M20 52 L42 74 L80 28", 16)),
        Sign("plus", Lines("M50 20 V80 M20 50 H80", 17)),
        Sign("minus", Lines("M20 50 H80", 17)),
        Sign("lock", c =>
        {
            // The ends at 48 vanish behind the body, which starts at 44.
            c.Path("M32 48 V34 A18 18 0 0 1 68 34 V48", Soft().Pen(11));
            c.DrawRoundRect(19, 44, 62, 44, 12, 12, Soft());
            // Clears pixels instead of painting them, so it must follow the body. The clip that
            // Atlas sets keeps it within this sprite.
            Cut(c, p => { c.DrawCircle(50, 61, 7, p); c.DrawRoundRect(46.5f, 61, 7, 15, 3.5f, 3.5f, p); });
        }),
        Sign("gear", c =>
        {
            for (int i = 0; i < 8; i++)
            {
                // Without saving and restoring, the turns would add up and the teeth would not
                // stand 45 degrees apart.
                c.Save();
                c.RotateDegrees(i * 45, 50, 50);
                c.Path("M43 12 H57 L61 30 H39 Z", Soft().Pen(5));
                c.Path("M43 12 H57 L61 30 H39 Z", Soft());
                c.Restore();
            }
            c.DrawCircle(50, 50, 29, Soft());
            // Comes after the disc, which would fill the hole again.
            Cut(c, p => c.DrawCircle(50, 50, 13, p));
        }),
        Sign("sound", c =>
        {
            c.Path("M18 40 H32 L50 24 V76 L32 60 H18 Z", Soft());
            c.Path("M18 40 H32 L50 24 V76 L32 60 H18 Z", Soft().Pen(8));
            c.Path("M64 38 A16 16 0 0 1 64 62 M74 25 A33 33 0 0 1 74 75", Soft().Pen(9));
        }),
        Sign("music", c =>
        {
            c.Path("M37 72 V26 L77 18 V64", Soft().Pen(10));
            // Overlaps the line above it by about a unit, so the two make one thick beam.
            c.Path("M37 36 L77 28", Soft().Pen(12));
            // The head ends flush with its stem: 27 + 15 = 37 + 5.
            c.DrawOval(27, 73, 15, 12, Soft());
            c.DrawOval(67, 65, 15, 12, Soft());
        }),
        Sign("question", c =>
        {
            c.Path("M32 36 A18.5 18.5 0 1 1 58 52 Q50 56 50 65", Soft().Pen(14));
            c.DrawCircle(50, 85, 8.5f, Soft());
        }),
        Sign("hand", c =>
        {
            // The fingers stand 11 to 13 units apart and the pen is 13 wide, so they touch and
            // just their heights tell them apart.
            c.Path("M43 52 V19 M56 48 V40 M68 50 V45 M79 56 V52", Soft().Pen(13));
            c.Path("M37 50 H85 V66 Q85 90 62 90 Q46 90 38 78 L24 60", Soft());
            // Runs about half a pen inside the palm's outline, so that it rounds the palm without
            // making it much larger.
            c.Path("M43 62 L43 52 L79 56 V66 Q79 84 62 84 Q50 84 43 74 L25 58", Soft().Pen(13));
        }),
    ];

    /// <summary>
    /// Hides the Sign of Brush within this class, which is why "play" names Brush in full.
    /// </summary>
    static Drawn Sign(string name, Action<SKCanvas> paint) => new(name, Icon, Icon, paint);

    /// <summary>Takes something out of what is painted already.</summary>
    static void Cut(SKCanvas canvas, Action<SKPaint> paint) => paint(new SKPaint { IsAntialias = true, BlendMode = SKBlendMode.Clear });

    static IEnumerable<Drawn> Things =>
    [
        Sign("star", Thing("yellow", Star(50, 53, 39, 22), "M28 46 Q36 45 41 42", 6)),
        Sign("heart", Thing("red", "M50 86 C20 64 10 50 10 34 A20 20 0 0 1 50 27 A20 20 0 0 1 90 34 C90 50 80 64 50 86 Z", "M23 37 A9 9 0 0 1 30 27")),
        Sign("coin", c =>
        {
            // The fill of radius 43 covers the inner half of this line; a rim from 43 to 47
            // remains.
            c.DrawCircle(50, 50, 43, Plain(Hue("yellow-dark")).Pen(8));
            c.DrawCircle(50, 50, 43, Filled(Mix("yellow-light", "yellow", 0.4f), Hue("yellow")));
            c.DrawCircle(50, 50, 31, Plain(Mix("yellow", "yellow-dark", 0.35f)));
            // Smaller and 1.5 lower than the disc under it, so a dark crescent of 2.5 units shows
            // at the top and the middle looks sunken.
            c.DrawCircle(50, 51.5f, 30, Plain(Mix("yellow", "orange", 0.25f)));
            c.Path(Star(50, 51, 19, 9.5f), Plain(Hue("yellow-light")).Pen(5));
            c.Path(Star(50, 51, 19, 9.5f), Plain(Hue("yellow-light")));
            c.Path("M15.5 39 A37 37 0 0 1 33 17.5", Plain(SKColors.White.WithAlpha(210)).Pen(5));
        }),
        Sign("gem", c =>
        {
            const string Whole = "M28 18 H72 L91 42 L50 88 L9 42 Z";
            c.Path(Whole, Plain(Hue("sky-dark")).Pen(14));
            // Two facets, upper right and lower left, are not painted below and show this colour.
            c.Path(Whole, Plain(Hue("sky")));
            c.Path("M28 18 H72 L66 42 H34 Z", Plain(Mix("sky-light", "white", 0.35f)));
            c.Path("M28 18 L34 42 H9 Z", Plain(Hue("sky-light")));
            c.Path("M34 42 H66 L50 88 Z", Plain(Mix("sky", "sky-light", 0.45f)));
            c.Path("M66 42 H91 L50 88 Z", Plain(Mix("sky", "sky-dark", 0.45f)));
        }),
        Sign("key", c =>
        {
            // Draws the same form with both pens, so the rim is (24 - 11) / 2 = 6.5 units wide.
            // Even the wide pen leaves a hole of radius 17 - 12 = 5.
            void Draw(SKPaint pen) { c.DrawCircle(33, 33, 17, pen); c.Path("M45 45 L82 82 M70 70 L80 60 M82 82 L89 75", pen); }
            Draw(Plain(Hue("yellow-dark")).Pen(24));
            Draw(Filled(Mix("yellow-light", "yellow", 0.5f), Hue("yellow")).Pen(11));
            c.Path("M17.5 30 A16 16 0 0 1 27 18.5", Plain(SKColors.White.WithAlpha(200)).Pen(4));
        }),
        Sign("clock", c =>
        {
            c.DrawCircle(50, 50, 38, Plain(Hue("blue-dark")).Pen(18));
            c.DrawCircle(50, 50, 38, Plain(Hue("blue")).Pen(9));
            // Covers the inner part of the blue ring, which stays visible from 34 to 42.5.
            c.DrawCircle(50, 50, 34, Filled(SKColors.White, Mix("white", "blue-light", 0.45f)));
            c.Path("M50 29 V50 L64 59", Plain(Hue("ink")).Pen(7));
            c.DrawCircle(50, 50, 4.5f, Plain(Hue("red")));
        }),
        Sign("bolt", Thing("yellow", "M57 10 L22 55 H45 L39 90 L78 42 H54 Z", "M48 29 L36 45", 5)),
        Sign("drop", Thing("blue", "M50 10 C64 32 80 46 80 62 A30 30 0 0 1 20 62 C20 46 36 32 50 10 Z", "M32 62 A18 18 0 0 0 42 77")),
        Sign("flame", c =>
        {
            // Thing gives back a routine; it is called at once, so that the inner flame lands on
            // top.
            Thing("orange", "M52 9 C56 28 80 38 80 64 A30 27 0 0 1 20 64 C20 50 28 44 31 32 C38 36 41 41 42 45 C50 36 53 24 52 9 Z")(c);
            c.Path("M51 48 C54 58 65 62 65 74 A15 14 0 0 1 35 74 C35 64 47 60 51 48 Z", Filled(Hue("yellow-light"), Hue("yellow"), 48, 88));
        }),
        Sign("fruit", c =>
        {
            Thing("green", "M8 36 H92 A42 46 0 0 1 8 36 Z")(c);
            c.Path("M17 36 H83 A33 36 0 0 1 17 36 Z", Plain(Hue("white")));
            c.Path("M22 36 H78 A28 30 0 0 1 22 36 Z", Plain(Hue("red")));
            // The middle seed sits 8 units lower than the other two.
            foreach (float x in new[] { 37f, 50f, 63f }) c.DrawOval(x, x == 50 ? 54 : 46, 3, 4.5f, Plain(Hue("ink")));
        }),
        Sign("shield", c =>
        {
            Thing("teal", "M50 10 C60 18 72 21 86 21 C88 54 76 78 50 90 C24 78 12 54 14 21 C28 21 40 18 50 10 Z")(c);
            // The right half alone, inset by 10 units at top and bottom, so it looks shaded within
            // a lighter rim.
            c.Path("M50 20 C58 26 68 29 77 30 C77 54 68 71 50 80 Z", Plain(Mix("teal", "teal-dark", 0.4f)));
            c.Path("M24 34 C24 44 26 53 30 60", Plain(SKColors.White.WithAlpha(190)).Pen(6));
        }),
        Sign("sword", c =>
        {
            const string Blade = "M88 12 L86 30 L45 71 L29 55 L70 14 Z";
            // The wide dark strokes lie under everything; the narrower ones at the end leave 5
            // units of them as a rim and cover the foot of the blade.
            c.Path("M22 50 L50 78 M34 66 L17 83", Plain(Hue("brown-dark")).Pen(20));
            c.Path(Blade, Plain(Hue("slate")).Pen(13));
            c.Path(Blade, Plain(Mix("grey", "white", 0.75f)));
            c.Path("M88 12 L86 30 L45 71 L37 63 Z", Plain(Hue("grey")));
            c.Path("M34 66 L17 83", Plain(Hue("brown")).Pen(10));
            c.Path("M22 50 L50 78", Plain(Hue("yellow")).Pen(10));
        }),
    ];

    /// <summary>A star with rounded points as a path.</summary>
    static string Star(float x, float y, float outer, float inner)
    {
        // Ten corners, 36 degrees apart, outer and inner in turn; the first points straight up, at
        // 50, 14 for the star of Things.
        var corners = Enumerable.Range(0, 10).Select(i =>
        {
            (float sin, float cos) = MathF.SinCos(i * MathF.PI / 5);
            float r = i % 2 == 0 ? outer : inner;
            return FormattableString.Invariant($"{x + sin * r} {y - cos * r}");
        });
        return "M" + string.Join(" L", corners) + " Z";
    }
}
