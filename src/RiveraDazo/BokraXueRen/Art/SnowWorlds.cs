/*
 * Paints five snowy scenes as layers of flat vector shapes, each offered through All as a named
 * picture of 900 by 1280 pixels. World wraps a scene's painter so that it runs on a canvas already
 * scaled to square units, with heights counted downwards from the top edge. A painter begins with
 * Sky and goes from far to near, since only the order of drawing decides what hides what. The
 * shape methods keep no state between calls, and random places come from fixed seeds, so a scene
 * looks the same at each drawing.
 */
using SkiaSharp;
using static System.FormattableString;
using static Art.Brush;
using static Art.Toon;

namespace Art;

/// <summary>What lies behind the levels. The pictures are wider than the screen, for the camera goes along. The ground hides their lowest sixth.</summary>
static class SnowWorlds
{
    /// <summary>Units of 7.2 pixels.</summary>
    const float Wide = 125, High = 1280 / 7.2f;

    public static readonly IEnumerable<Drawn> All = [World("valley", Valley), World("woods", Woods), World("evening", Evening), World("cave", Cave), World("night", Night)];

    static Drawn World(string name, Action<SKCanvas> paint) => new(name, 900, 1280, c =>
    {
        // The canvas is taken as 100 units each way, whatever its pixels, so this stretches it to
        // 125 by about 177.8. A unit is then 7.2 pixels both across (900 / 125) and down (1280 /
        // 177.8), and circles stay round.
        c.Scale(100 / Wide, 100 / High);
        paint(c);
    });

    static void Sky(SKCanvas c, SKColor above, SKColor below) => c.DrawRect(0, 0, Wide, High, Filled(above, below, 0, High * 0.8f));

    /// <summary>The snow on it keeps between its slopes.</summary>
    static void Mountain(SKCanvas c, float x, float top, float half, SKColor rock, SKColor snow)
    {
        // Three tenths of the way down, the slope is three tenths of its half width from the
        // middle, so the cap's right corner falls on the rock's edge. With top 92 and half 44, cap
        // is 25.7 and side 13.2. The left corner takes 0.86 of both for the same reason; change
        // such shares together.
        float high = High - top, cap = high * 0.3f, side = half * 0.3f;
        c.Path(Invariant($"M{x - half} {High} L{x} {top} L{x + half} {High} Z"), Plain(rock));
        c.Path(Invariant($"M{x} {top} L{x + half} {High} H{x + half * 0.2f} Z"), Plain(Ink.WithAlpha(18)));
        c.Path(Invariant($"M{x} {top} L{x + side} {top + cap} L{x + side * 0.5f} {top + cap * 0.74f} L{x + side * 0.12f} {top + cap * 1.08f} L{x - side * 0.36f} {top + cap * 0.72f} L{x - side * 0.86f} {top + cap * 0.86f} Z"), Plain(snow));
    }

    /// <summary>Rolling ground. It goes through the given heights, evenly from edge to edge.</summary>
    static void Hills(SKCanvas c, SKColor color, params float[] heights)
    {
        // Needs two heights or more, for one leaves no gap to divide by. Five heights lie 31.25
        // apart.
        float step = Wide / (heights.Length - 1);
        string path = Invariant($"M0 {High} V{heights[0]}");
        // Both control points lie halfway across, one at the old height and one at the new, so the
        // curve is level at each given height and goes on without a kink.
        for (int i = 1; i < heights.Length; i++) path += Invariant($" C{(i - 0.5f) * step} {heights[i - 1]} {(i - 0.5f) * step} {heights[i]} {i * step} {heights[i]}");
        c.Path(path + Invariant($" V{High} Z"), Plain(color));
    }

    static void Tree(SKCanvas c, float x, float foot, float high, SKColor green, SKColor snow)
    {
        c.DrawRect(x - high * 0.04f, foot - high * 0.12f, high * 0.08f, high * 0.14f, Plain(Ink.WithAlpha(120)));
        for (int i = 0; i < 3; i++)
        {
            // Tiers go from the lowest and widest to the one whose tip is at foot - high. Each is
            // 0.42 of the height tall but begins only 0.25 above the last, so they overlap without
            // gaps.
            float top = foot - high * (0.5f + i * 0.25f), half = high * (0.27f - i * 0.06f), tall = high * 0.42f;
            c.Path(Invariant($"M{x} {top} L{x + half} {top + tall} Q{x} {top + tall * 1.14f} {x - half} {top + tall} Z"), Plain(green));
            if (i == 2) c.Path(Invariant($"M{x} {top} L{x + half * 0.45f} {top + tall * 0.45f} L{x + half * 0.1f} {top + tall * 0.36f} L{x - half * 0.3f} {top + tall * 0.5f} L{x - half * 0.4f} {top + tall * 0.4f} Z"), Plain(snow));
        }
    }

    /// <summary>A row of them, each a little different.</summary>
    static void Trees(SKCanvas c, int seed, int count, float foot, float high, SKColor green, SKColor snow)
    {
        var random = new Random(seed);
        // A tree keeps to the middle three fifths of its own slot: with 9 trees a slot is 13.9
        // wide, and the first stands between 2.8 and 11.1.
        for (int i = 0; i < count; i++) Tree(c, (i + 0.2f + random.NextSingle() * 0.6f) * Wide / count, foot + random.NextSingle() * 3, high * (0.75f + random.NextSingle() * 0.45f), green, snow);
    }

    static void Light(SKCanvas c, float x, float y, float radius, SKColor color)
    {
        // The rings overlap, so the glow grows from about 11% at the rim to 28% near the disc.
        foreach ((float share, byte opacity) in new (float, byte)[] { (2.1f, 28), (1.5f, 50), (1, 255) }) c.DrawCircle(x, y, radius * share, Plain(color.WithAlpha(opacity)));
    }

    static void Cloud(SKCanvas c, float x, float y, float size)
    {
        using SKPaint white = Plain(White.WithAlpha(170));
        c.DrawRoundRect(x - size * 1.5f, y, size * 3, size * 0.8f, size * 0.4f, size * 0.4f, white);
        c.DrawCircle(x - size * 0.4f, y, size * 0.7f, white);
        c.DrawCircle(x + size * 0.5f, y + size * 0.1f, size * 0.5f, white);
    }

    static void Valley(SKCanvas c)
    {
        Sky(c, Mix("blue", "sky", 0.55f), Mix("sky-light", "white", 0.5f));
        Light(c, 74, 40, 9, Mix("yellow-light", "white", 0.4f));
        Cloud(c, 24, 44, 8);
        Cloud(c, 60, 66, 6);
        Cloud(c, 112, 72, 7);
        foreach ((float x, float top, float half) in new[] { (6f, 92f, 44f), (98f, 84f, 52f), (48f, 72f, 52f) }) Mountain(c, x, top, half, Mix("blue", "sky-light", 0.6f), White);
        Hills(c, Mix("sky-light", "white", 0.35f), 132, 122, 136, 126, 134);
        Trees(c, 4, 9, 134, 13, Mix("green", "sky", 0.5f), White);
        Hills(c, Mix("sky-light", "white", 0.7f), 140, 146, 136, 144, 138);
    }

    static void Woods(SKCanvas c)
    {
        Sky(c, Mix("green", "blue", 0.55f), Mix("green-light", "white", 0.7f));
        Light(c, 34, 38, 8, Mix("yellow-light", "white", 0.6f));
        Trees(c, 1, 8, 128, 62, Mix("green", "white", 0.62f), White.WithAlpha(90));
        Trees(c, 2, 7, 140, 66, Mix("green", "sky", 0.45f), White.WithAlpha(170));
        Hills(c, Mix("green", "sky", 0.4f), 138, 130, 140, 132, 138);
        Trees(c, 7, 5, 150, 54, Mix("green", "blue", 0.5f), White);
        Hills(c, Mix("sky-light", "white", 0.85f), 150, 144, 152, 146, 150);
    }

    static void Evening(SKCanvas c)
    {
        Sky(c, Mix("violet", "pink", 0.35f), Mix("orange-light", "yellow-light", 0.5f));
        // The sun stands in the gap that the mountains leave: at its lower edge, 113, their slopes
        // are near 29 and 93, while it spans 43 to 77.
        Light(c, 60, 96, 17, Mix("yellow-light", "orange-light", 0.3f));
        foreach ((float x, float top, float half) in new[] { (14f, 82f, 46f), (112f, 74f, 50f) }) Mountain(c, x, top, half, Mix("violet", "pink", 0.5f), Mix("pink-light", "white", 0.5f));
        Hills(c, Mix("violet", "pink-light", 0.45f), 126, 118, 130, 122, 116);
        Trees(c, 5, 10, 132, 15, Mix("violet", "ink", 0.35f), Mix("pink-light", "white", 0.3f));
        Hills(c, Mix("pink-light", "white", 0.45f), 134, 142, 136, 144, 136);
        // The front hill's curve passes x 84 at about 142.6, and the walls reach down to 143.
        // Elsewhere the hut needs another foot.
        Hut(c, 84, 142);
    }

    /// <summary>Somebody is at home.</summary>
    static void Hut(SKCanvas c, float x, float foot)
    {
        c.DrawRect(x - 8, foot - 10, 16, 11, Plain(Mix("brown", "ink", 0.35f)));
        c.DrawRect(x + 3, foot - 23, 3, 9, Plain(Mix("brown", "ink", 0.5f)));
        c.Path(Invariant($"M{x - 12} {foot - 8} L{x} {foot - 20} L{x + 12} {foot - 8} Z"), Plain(White));
        c.DrawRoundRect(x - 5, foot - 7, 4.5f, 4.5f, 0.6f, 0.6f, Plain(Hue("yellow")));
        c.DrawRoundRect(x + 1, foot - 7, 4, 8, 0.6f, 0.6f, Plain(Mix("brown", "ink", 0.7f)));
        // Opacities run 150, 116, 82, 48; a sixth puff would fall below zero, outside a byte.
        for (int i = 0; i < 4; i++) c.DrawCircle(x + 4.5f + i * 1.6f, foot - 27 - i * 5, 1.6f + i * 0.7f, Plain(White.WithAlpha((byte)(150 - i * 34))));
    }

    static void Cave(SKCanvas c)
    {
        Sky(c, Mix("blue", "ink", 0.62f), Mix("blue", "violet", 0.5f));
        // Its way out.
        foreach ((float share, byte opacity) in new (float, byte)[] { (1.35f, 40), (1.16f, 80), (1, 255) }) c.DrawOval(66, 104, 27 * share, 40 * share, Plain(Mix("sky-light", "white", 0.35f).WithAlpha(opacity)));
        var random = new Random(11);
        // Icicles and what grows below them, the far ones dark.
        foreach ((SKColor ice, float length, int count) in new[] { (Mix("blue", "ink", 0.4f), 62f, 9), (Mix("sky", "blue", 0.55f), 44f, 11) })
            for (int i = 0; i < count; i++)
            {
                // Both rows draw on one random sequence, so another count in the far row also
                // reshapes the near one.
                float x = (i + random.NextSingle()) * Wide / count, reach = length * (0.45f + random.NextSingle() * 0.6f), half = 3 + random.NextSingle() * 4;
                c.Path(Invariant($"M{x - half} 0 H{x + half} L{x + half * 0.1f} {reach} Z"), Plain(ice));
                c.Path(Invariant($"M{x - half * 0.4f} 0 H{x} L{x} {reach * 0.7f} Z"), Plain(White.WithAlpha(50)));
            }
        Hills(c, Mix("blue", "ink", 0.35f), 128, 138, 146, 136, 126);
        foreach ((float x, float high) in new[] { (10f, 34f), (19f, 22f), (31f, 14f), (98f, 18f), (108f, 38f), (118f, 26f) }) Crystal(c, x, 150, high);
        // Drawn last to cover the crystals' feet at 150: at x 10 it already stands at about 145.
        Hills(c, Mix("sky", "blue", 0.5f), 144, 150, 152, 148, 143);
    }

    static void Crystal(SKCanvas c, float x, float foot, float high)
    {
        float half = high * 0.17f;
        c.Path(Invariant($"M{x - half} {foot} V{foot - high * 0.75f} L{x} {foot - high} L{x + half} {foot - high * 0.75f} V{foot} Z"), Plain(Mix("sky", "violet-light", 0.45f)));
        c.Path(Invariant($"M{x} {foot} V{foot - high} L{x - half} {foot - high * 0.75f} V{foot} Z"), Plain(Mix("sky-light", "white", 0.4f)));
    }

    static void Night(SKCanvas c)
    {
        Sky(c, Mix("blue", "ink", 0.75f), Mix("blue", "violet", 0.4f));
        var random = new Random(3);
        for (int i = 0; i < 90; i++) c.DrawCircle(random.NextSingle() * Wide, random.NextSingle() * 110, 0.2f + random.NextSingle() * 0.4f, Plain(White.WithAlpha(200)));
        // Northern lights: curtains that fade upwards.
        foreach ((float y, SKColor color) in new[] { (58f, Hue("violet")), (72f, Hue("green")), (88f, Hue("green-light")) })
        {
            using SKPaint curtain = Filled(color.WithAlpha(0), color.WithAlpha(150), y - 34, y);
            // The straight upper edge, at y - 40, lies beyond the clear end of the fade at y - 34,
            // so it does not show.
            c.Path(Invariant($"M0 {y} C30 {y - 18} 40 {y + 14} 66 {y - 4} S108 {y - 16} {Wide} {y + 4} V{y - 40} H0 Z"), curtain);
        }
        Light(c, 76, 40, 7, Mix("yellow-light", "white", 0.7f));
        foreach ((float x, float top, float half) in new[] { (30f, 88f, 50f), (102f, 96f, 46f), (70f, 106f, 36f) }) Mountain(c, x, top, half, Mix("blue", "ink", 0.5f), Mix("sky-light", "blue", 0.3f));
        Trees(c, 9, 8, 140, 20, Mix("blue", "ink", 0.7f), Mix("sky-light", "blue", 0.35f));
        Hills(c, Mix("sky", "blue", 0.6f), 138, 144, 136, 142, 138);
    }
}
