/*
 * Paints the whole background of the animal game onto a canvas it is given. Paint is the only way
 * in and works from back to front: ground, tufts around the pasture, the striped pasture with its
 * flowers, then wood, pond and fence. Each step covers what lies below it, so the order of the
 * calls matters. Nothing is random: scattered things get their places from remainders, and the
 * picture comes out the same each time.
 */
using SkiaSharp;
using static Packer.Kit.Brush;

namespace Packer.Kit;

/// <summary>The pasture behind its fence, between a wood and a pond. Its pixels are those of the screen.</summary>
static class SeparateAnimalsMeadow
{
    const int Width = 1080, Height = 1944;

    /// <summary>The fence, around all that may be drawn on.</summary>
    static readonly SKRect pasture = new(92, 372, 988, 1604);

    /// <summary>
    /// The pasture is 1232 high, which is seven stripes of 176; the four even ones are painted
    /// lighter, and the last ends exactly at its lower edge.
    /// </summary>
    public static void Paint(SKCanvas c)
    {
        c.DrawRect(0, 0, Width, Height, Filled(Mix("green", "lime", 0.35f), Mix("green", "lime", 0.5f), 0, Height));
        Patches(c);
        c.DrawRoundRect(pasture, 46, 46, Plain(Mix("lime", "green", 0.25f)));
        // The first and last stripe would stick out of the round corners, so they are clipped.
        // Restore must follow before the wood, the pond and the fence, which lie outside the
        // pasture.
        c.Save();
        using (var round = new SKRoundRect(pasture, 46)) c.ClipRoundRect(round, SKClipOperation.Intersect, true);
        // Mown in stripes.
        for (int i = 0; i < 7; i += 2) c.DrawRect(pasture.Left, pasture.Top + i * 176, pasture.Width, 176, Plain(Mix("lime", "lime-light", 0.3f)));
        c.Restore();
        for (int i = 0; i < 46; i++)
        {
            // The remainder is taken before the sum, so x runs from 142 to at most 941 and y from
            // 422 to at most 1561, clear of the fence. For i = 3, 1137 % 800 = 337 gives x 479,
            // and 1851 % 1140 = 711 gives y 1133.
            float x = pasture.Left + 50 + i * 379 % 800, y = pasture.Top + 50 + i * 617 % 1140;
            if (i % 4 == 0) Flower(c, x, y, i % 8 == 0 ? "white" : "yellow-light");
            else Tuft(c, x, y, Mix("green", "lime", 0.5f));
        }
        Wood(c);
        Pond(c);
        Fence(c);
    }

    static void Patches(SKCanvas c)
    {
        // The strip below the fence, y 1640 to 1929; the pond later covers some of these.
        for (int i = 0; i < 60; i++) Tuft(c, 20 + i * 457 % 1050, 1640 + i * 173 % 290, Mix("green", "green-dark", 0.35f));
        // The narrow margins left and right of the pasture in turn, down to y 1570.
        for (int i = 0; i < 26; i++) Tuft(c, i % 2 == 0 ? 30 : 1048, 420 + i * 46, Mix("green", "green-dark", 0.35f));
    }

    static void Tuft(SKCanvas c, float x, float y, SKColor color)
    {
        // Three blades that rise from the foot at x, y. The invariant format keeps a decimal comma
        // out of the path data.
        c.Path(FormattableString.Invariant($"M{x - 9} {y} Q{x - 10} {y - 9} {x - 15} {y - 14} M{x} {y} V{y - 19} M{x + 9} {y} Q{x + 10} {y - 9} {x + 15} {y - 14}"), Plain(color).Pen(6));
    }

    static void Flower(SKCanvas c, float x, float y, string hue)
    {
        // Petals of radius 5.5 sit 7 from the middle and overlap; the orange circle must come last
        // to cover where they meet.
        for (int i = 0; i < 5; i++)
        {
            (float sin, float cos) = MathF.SinCos(i * MathF.Tau / 5);
            c.DrawCircle(x + cos * 7, y + sin * 7, 5.5f, Plain(Hue(hue)));
        }
        c.DrawCircle(x, y, 4.5f, Plain(Hue("orange")));
    }

    /// <summary>
    /// The size is the radius of the crown, and y its middle, not the foot. The trunk is drawn
    /// first so that the crown hides its top.
    /// </summary>
    static void Tree(SKCanvas c, float x, float y, float size, string hue)
    {
        c.DrawOval(x, y + size * 0.95f, size * 0.85f, size * 0.25f, Plain(Hue("green-dark", 0.45f)));
        c.DrawRoundRect(x - size * 0.14f, y + size * 0.4f, size * 0.28f, size * 0.6f, 8, 8, Plain(Hue("brown")));
        c.DrawCircle(x, y, size, Plain(Hue(hue + "-dark")));
        // Smaller by 8 and raised by 3, it leaves a dark rim of 5 above and 11 below.
        c.DrawCircle(x, y - 3, size - 8, Plain(Hue(hue)));
        c.DrawCircle(x - size * 0.24f, y - size * 0.28f, size * 0.52f, Plain(Mix(hue, "lime-light", 0.35f)));
    }

    static void Wood(SKCanvas c)
    {
        (float x, float y, float size, string hue)[] trees =
        [
            (60, 30, 104, "green"), (236, 10, 84, "teal"), (850, 8, 84, "teal"), (1030, 30, 104, "green"),
            (26, 196, 78, "teal"), (148, 232, 58, "green"), (1054, 200, 80, "green"), (930, 236, 58, "teal"),
        ];
        foreach ((float x, float y, float size, string hue) in trees) Tree(c, x, y, size, hue);
    }

    static void Pond(SKCanvas c)
    {
        const string shore = "M250 1790 Q300 1706 520 1716 Q760 1690 830 1790 Q860 1890 560 1896 Q240 1900 250 1790 Z";
        c.Path(shore, Plain(Mix("yellow-light", "orange-light", 0.4f)).Pen(30));
        c.Path(shore, Filled(Hue("sky-light"), Hue("sky"), 1700, 1900));
        c.Path("M360 1776 Q390 1764 420 1776 M600 1836 Q640 1822 680 1836 M470 1852 Q500 1842 530 1852", Plain(SKColors.White.WithAlpha(190)).Pen(8));
        foreach ((float x, float y) in new[] { (660f, 1764f), (716f, 1790f), (340f, 1822f) })
        {
            c.DrawOval(x, y, 32, 17, Plain(Hue("green-dark")));
            c.DrawOval(x, y - 2, 27, 13, Plain(Hue("green")));
        }
        Flower(c, 664, 1754, "pink-light");
        foreach ((float x, float size, string hue) in new[] { (70f, 74f, "green"), (178f, 46f, "teal"), (1010f, 78f, "teal"), (900f, 48f, "green") }) Tree(c, x, 1800, size, hue);
    }

    static void Fence(SKCanvas c)
    {
        SKPaint edge = Plain(Mix("brown", "brown-dark", 0.5f)), wood = Plain(Mix("orange-light", "cream", 0.35f));
        // The edge shows 4 on each side, and a later board lies over an earlier one.
        void Board(float x, float y, float width, float height)
        {
            c.DrawRoundRect(x - 4, y - 4, width + 8, height + 8, 9, 9, edge);
            c.DrawRoundRect(x, y, width, height, 6, 6, wood);
        }

        // It leaves room for the posts of the rope, whose height is 0.
        foreach (float x in new[] { pasture.Left - 10, pasture.Right - 8 })
            foreach ((float from, float to) in new[] { (pasture.Top, 752f), (960f, pasture.Bottom) })
            {
                Board(x, from, 18, to - from);
                // Posts stand at 382 to 694 on the upper piece and at 970 to 1490 on the lower;
                // the limit keeps one from starting at the very end.
                for (float y = from + 10; y < to - 20; y += 104) Board(x - 5, y, 28, 30);
            }
        foreach (float y in new[] { pasture.Top, pasture.Bottom })
        {
            Board(pasture.Left, y - 6, pasture.Width, 13);
            Board(pasture.Left, y + 18, pasture.Width, 13);
            // Eleven posts, 26 wide: the first begins at 78 and the last ends at 1002, both 14
            // outside the pasture.
            for (int i = 0; i <= 10; i++) Board(pasture.Left - 14 + i * (pasture.Width + 2) / 10, y - 26, 26, 70);
        }
    }
}
