/*
 * Draws the sprites and the tall background pictures of the game. Each entry pairs a name and a
 * size in pixels with a drawing, and the drawings share one scale: 0 to 100 across and down,
 * whatever the size. A background is painted from back to front, sky first and nearest ground
 * last, so the order of calls decides what hides what. Sky, Clouds and Hills are the shared steps;
 * Bay, Marsh and Volcano choose colours and heights and add their own shapes.
 */
using System.Globalization;
using System.Text;
using SkiaSharp;
using static Art.Brush;

namespace Art;

/// <summary>Three places to dangle in: a bay, a marsh of mushrooms, and a volcano.</summary>
sealed class YebEscapeAscensionSprites : GameSprites
{
    protected override string Game => "yebescapeascension";

    /// <summary>
    /// The wave is ten humps, each 10 wide, that meet at height 60. Their control point at -40
    /// lifts the crest only to 10, as a quadratic curve goes halfway to it: (60 + 60) / 4 - 40 / 2.
    /// </summary>
    protected override IEnumerable<Drawn> Sprites =>
    [
        new("wave", 1000, 120, c => { for (int i = 0; i < 10; i++) c.Path($"M{i * 10} 100 V60 Q{i * 10 + 5} -40 {i * 10 + 10} 60 V100 Z", Plain(SKColors.White)); }),
        new("arrow", 120, 130, c =>
        {
            const string arrow = "M34 8 H66 V50 H90 L50 94 L10 50 H34 Z";
            // The outline goes first, so that the filling covers its inner half and only the outer
            // rim stays.
            c.Path(arrow, Plain(Hue("green-dark")).Pen(10));
            c.Path(arrow, Filled(Hue("lime"), Hue("green")));
        }),
        new("block", 32, 32, c => c.DrawRect(0, 0, 100, 100, Plain(SKColors.White))),
        new("stripes", 128, 128, c =>
        {
            c.DrawRect(0, 0, 100, 100, Plain(Hue("red", 0.35f)));
            // Each band is 50 wide and the next begins 100 further on, the width of the tile, so
            // copies side by side join without a seam. The band at -1 fills the upper left corner.
            for (int i = -1; i < 2; i++) c.Path($"M{i * 100} 100 L{i * 100 + 100} 0 L{i * 100 + 150} 0 L{i * 100 + 50} 100 Z", Plain(Hue("red", 0.45f)));
        }),
    ];

    /// <summary>
    /// The level generator asks for these pictures by the same names, so a new name has to change
    /// there too.
    /// </summary>
    protected override IEnumerable<Drawn> Pictures =>
    [
        new("bay", 720, 1280, Bay), new("marsh", 720, 1280, Marsh), new("volcano", 720, 1280, Volcano),
    ];

    static void Sky(SKCanvas canvas, SKColor above, SKColor below) => canvas.DrawRect(0, 0, 100, 100, Filled(above, below, 0, 75));

    static void Clouds(SKCanvas canvas, SKColor color)
    {
        // Size scales the offsets as well as the radii, so a cloud keeps its shape: at size 0.8
        // the left puff of the one at 84 lies at 76.8 and reaches 4.8 to each side.
        foreach ((float x, float y, float size) in new[] { (16f, 15f, 1f), (84f, 24f, 0.8f), (30f, 40f, 0.6f), (76f, 50f, 0.5f) })
            foreach ((float dx, float dy, float r) in new[] { (-9f, 0f, 6f), (0f, -1.6f, 8f), (9f, 0f, 6.4f), (0f, 1.2f, 10f) })
                canvas.DrawOval(x + dx * size, y + dy * size, r * size, r * size * 0.4f, Plain(color));
    }

    /// <summary>
    /// Smaller y is higher. The edge swings around top by at most 1.5 times high, and top also
    /// shifts both waves, so ranges at different heights get different outlines.
    /// </summary>
    static void Hills(SKCanvas canvas, float top, float high, SKColor above, SKColor below)
    {
        var path = new StringBuilder("M0 100 ");
        // Invariant numbers keep a decimal comma out of the path.
        for (int x = 0; x <= 100; x += 2) path.Append(CultureInfo.InvariantCulture, $"L{x} {top + high * MathF.Sin(x * 0.09f + top) + high * 0.5f * MathF.Sin(x * 0.21f + top * 2)} ");
        canvas.Path(path + "L100 100 Z", Filled(above, below, top - high, top + 22));
    }

    static void Bay(SKCanvas canvas)
    {
        Sky(canvas, Mix("sky", "sky-light", 0.35f), Mix("yellow-light", "white", 0.45f));
        // Radii of 13 and 7.3 look round, because the picture is 720 by 1280: both come to about
        // 93 pixels.
        canvas.DrawOval(76, 15, 13, 7.3f, Plain(Hue("yellow-light", 0.5f)));
        canvas.DrawOval(76, 15, 9, 5, Plain(Mix("yellow", "white", 0.35f)));
        Clouds(canvas, SKColors.White.WithAlpha(215));
        Hills(canvas, 64, 4, Mix("teal-light", "sky-light", 0.5f), Mix("teal-light", "white", 0.3f));
        Hills(canvas, 74, 3, Mix("green-light", "teal-light", 0.4f), Mix("lime-light", "green-light", 0.4f));
        // The hills before it dip to 78.5 at most, so a strip of them stays above the water at 84.
        canvas.DrawRect(0, 84, 100, 16, Filled(Mix("sky-light", "teal-light", 0.5f), Mix("sky", "teal", 0.5f), 84, 100));
    }

    static void Marsh(SKCanvas canvas)
    {
        Sky(canvas, Mix("purple-light", "violet-light", 0.5f), Mix("pink-light", "yellow-light", 0.5f));
        Clouds(canvas, Hue("white", 0.55f));
        Hills(canvas, 58, 4, Mix("violet-light", "pink-light", 0.5f), Mix("pink-light", "white", 0.3f));
        foreach ((float x, float foot, float size, string hue) in new[] { (14f, 82f, 1.5f, "pink"), (84f, 80f, 1.9f, "orange"), (52f, 79f, 1f, "teal"), (34f, 84f, 0.8f, "yellow"), (67f, 86f, 0.8f, "pink") })
        {
            // The stem is 20 sizes long but starts only 17 above the foot, so it runs on 3 below
            // it: for foot 82 and size 1.5 from 56.5 to 86.5.
            float top = foot - 17 * size;
            canvas.DrawRoundRect(x - 2.4f * size, top, 4.8f * size, 20 * size, 2, 1, Filled(Mix("cream", "white", 0.4f), Mix(hue + "-light", "cream", 0.5f), top, foot));
            canvas.Path(FormattableString.Invariant($"M{x - 11 * size} {top + 3 * size} Q{x - 9 * size} {top - 6 * size} {x} {top - 6 * size} Q{x + 9 * size} {top - 6 * size} {x + 11 * size} {top + 3 * size} Q{x} {top + 5 * size} {x - 11 * size} {top + 3 * size} Z"), Filled(Mix(hue, "white", 0.45f), Mix(hue, "white", 0.25f), top - 6 * size, top + 4 * size));
            foreach ((float dx, float dy, float r) in new[] { (-5f, 0f, 1.6f), (1f, -3f, 2f), (6f, 0.5f, 1.3f) }) canvas.DrawOval(x + dx * size, top + dy * size, r * size, r * size * 0.56f, Plain(SKColors.White.WithAlpha(190)));
        }
        Hills(canvas, 84, 2, Mix("lime-light", "teal-light", 0.4f), Mix("teal-light", "green-light", 0.4f));
    }

    static void Volcano(SKCanvas canvas)
    {
        Sky(canvas, Mix("orange-light", "red-light", 0.4f), Mix("yellow-light", "white", 0.2f));
        canvas.Path("M46 48 Q30 40 40 30 Q28 20 44 14 Q48 4 60 12 Q76 12 70 24 Q78 34 62 38 Q60 46 54 48 Z", Plain(Hue("white", 0.5f)));
        Hills(canvas, 68, 4, Mix("red-light", "orange-light", 0.5f), Mix("orange-light", "yellow-light", 0.5f));
        canvas.Path("M2 90 C26 82 36 60 42 47 Q50 50 58 47 C64 60 74 82 98 90 Z", Filled(Mix("purple", "red-light", 0.5f), Mix("pink", "orange-light", 0.5f), 47, 90));
        // Starts with the same rim curve as the mountain; move both together, or the lava leaves
        // the crater.
        canvas.Path("M42 47 Q50 50 58 47 L60 52 Q57 60 55 54 Q53 72 50 56 Q47 64 45 54 Q42 58 40.4 51 Z", Filled(Hue("yellow"), Hue("orange"), 47, 70));
        // Its edge never sinks below 87, so it hides the flat base of the mountain at 90.
        Hills(canvas, 84, 2, Mix("purple", "red-light", 0.45f), Mix("red", "orange-light", 0.5f));
    }
}
