/*
 * Paints the whole background from back to front: the ground, the tufts outside the pasture, the
 * mown pasture with its flowers, then trees, pond, barn and, last, the fence. Paint is the way in,
 * and its helpers draw straight onto the same canvas, so the order of the calls decides what
 * covers what. Nothing is random: scattered things get their places from the loop index by a
 * remainder, so each run gives the same picture. Coordinates are absolute pixels, except in Duck,
 * which moves the origin.
 */
using SkiaSharp;
using static Art.Brush;

namespace Art;

/// <summary>The pasture behind its fence, between a wood and the farm. Its pixels are those of the screen.</summary>
static class SeparateAnimalsMeadow
{
    /// <summary>
    /// SeparateAnimalsSprites.Pictures repeats these two numbers, and its Piece scales by them, so
    /// both places must change together.
    /// </summary>
    const int Width = 1080, Height = 1944;

    /// <summary>The fence, around all that may be drawn on.</summary>
    static readonly SKRect pasture = new(92, 372, 988, 1490);

    public static void Paint(SKCanvas c)
    {
        c.DrawRect(0, 0, Width, Height, Filled(Mix("green", "lime", 0.35f), Mix("green", "lime", 0.5f), 0, Height));
        Patches(c);
        c.DrawRoundRect(pasture, 46, 46, Plain(Mix("lime", "green", 0.25f)));
        c.Save();
        // The stripes are plain rectangles; this clip keeps them inside the rounded corners and
        // cuts the last one, which runs from 1332 to 1492, at the pasture's end at 1490. Restore
        // has to follow, or all that is painted later would be cut too.
        using (var round = new SKRoundRect(pasture, 46)) c.ClipRoundRect(round, SKClipOperation.Intersect, true);
        // Mown in stripes.
        for (int i = 0; i < 7; i += 2) c.DrawRect(pasture.Left, pasture.Top + i * 160, pasture.Width, 160, Plain(Mix("lime", "lime-light", 0.3f)));
        c.Restore();
        for (int i = 0; i < 46; i++)
        {
            // The product is taken before the remainder, so x stays within 142 to 941 and y within
            // 422 to 1441, clear of the fence. For i = 3, 1137 % 800 = 337 gives x = 479, and 1851
            // % 1020 = 831 gives y = 1253.
            float x = pasture.Left + 50 + i * 379 % 800, y = pasture.Top + 50 + i * 617 % 1020;
            if (i % 4 == 0) Flower(c, x, y, i % 8 == 0 ? "white" : "yellow-light");
            else Tuft(c, x, y, Mix("green", "lime", 0.5f));
        }
        Wood(c);
        Pond(c);
        Barn(c);
        Fence(c);
    }

    static void Patches(SKCanvas c)
    {
        for (int i = 0; i < 60; i++) Tuft(c, 20 + i * 457 % 1050, 1560 + i * 173 % 370, Mix("green", "green-dark", 0.35f));
        // Left and right in turn, in the strips outside the pasture, from y 420 down to 1570.
        for (int i = 0; i < 26; i++) Tuft(c, i % 2 == 0 ? 30 : 1048, 420 + i * 46, Mix("green", "green-dark", 0.35f));
    }

    static void Tuft(SKCanvas c, float x, float y, SKColor color)
    {
        // The point given is the foot of the tuft. Invariant formatting keeps a dot in fractions;
        // a decimal comma would split one number of the path into two.
        c.Path(FormattableString.Invariant($"M{x - 9} {y} Q{x - 10} {y - 9} {x - 15} {y - 14} M{x} {y} V{y - 19} M{x + 9} {y} Q{x + 10} {y - 9} {x + 15} {y - 14}"), Plain(color).Pen(6));
    }

    static void Flower(SKCanvas c, float x, float y, string hue)
    {
        for (int i = 0; i < 5; i++)
        {
            (float sin, float cos) = MathF.SinCos(i * MathF.Tau / 5);
            c.DrawCircle(x + cos * 7, y + sin * 7, 5.5f, Plain(Hue(hue)));
        }
        c.DrawCircle(x, y, 4.5f, Plain(Hue("orange")));
    }

    static void Tree(SKCanvas c, float x, float y, float size, string hue)
    {
        c.DrawOval(x, y + size * 0.95f, size * 0.85f, size * 0.25f, Plain(Hue("green-dark", 0.45f)));
        c.DrawRoundRect(x - size * 0.14f, y + size * 0.4f, size * 0.28f, size * 0.6f, 8, 8, Plain(Hue("brown")));
        c.DrawCircle(x, y, size, Plain(Hue(hue + "-dark")));
        // Smaller by 8 and raised by 3, so the dark circle shows as a rim of 5 above and 11 below,
        // like a shadow. The size must therefore be well over 8.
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
        // Later trees cover earlier ones: the one at (26, 196) lies over the lower edge of the one
        // at (60, 30).
        foreach ((float x, float y, float size, string hue) in trees) Tree(c, x, y, size, hue);
    }

    static void Pond(SKCanvas c)
    {
        const string shore = "M70 1730 Q110 1620 320 1636 Q540 1610 560 1730 Q580 1850 330 1850 Q60 1860 70 1730 Z";
        // Half of this stroke lies inside the shore and is covered by the water painted next,
        // which leaves a band of 15.
        c.Path(shore, Plain(Mix("yellow-light", "orange-light", 0.4f)).Pen(30));
        c.Path(shore, Filled(Hue("sky-light"), Hue("sky"), 1630, 1850));
        c.Path("M150 1706 Q180 1694 210 1706 M390 1780 Q430 1766 470 1780 M230 1800 Q260 1790 290 1800", Plain(SKColors.White.WithAlpha(190)).Pen(8));
        foreach ((float x, float y) in new[] { (400f, 1694f), (456f, 1722f), (140f, 1768f) })
        {
            c.DrawOval(x, y, 32, 17, Plain(Hue("green-dark")));
            c.DrawOval(x, y - 2, 27, 13, Plain(Hue("green")));
        }
        Flower(c, 404, 1684, "pink-light");
        Duck(c, 290, 1728);
        foreach ((float x, float size, string hue) in new[] { (20f, 60f, "teal"), (604f, 44f, "green"), (1050f, 70f, "teal") }) Tree(c, x, 1850, size, hue);
    }

    static void Duck(SKCanvas c, float x, float y)
    {
        // The duck's path is drawn around its own origin; Restore takes the shift back for what
        // follows.
        c.Save();
        c.Translate(x, y);
        const string duck = "M-34 -6 Q-30 22 4 22 Q36 22 34 -4 Q50 -34 26 -42 Q2 -44 6 -14 Q-12 -6 -34 -6 Z";
        c.Path(duck, Plain(Hue("yellow-dark")).Pen(8));
        c.Path(duck, Plain(Hue("yellow")));
        c.Path("M42 -28 L60 -22 L43 -16 Z", Plain(Hue("orange")).Pen(4));
        c.DrawCircle(28, -26, 4.5f, Plain(Hue("ink")));
        c.Restore();
    }

    static void Barn(SKCanvas c)
    {
        c.DrawOval(820, 1842, 190, 26, Plain(Hue("green-dark", 0.4f)));
        const string front = "M660 1840 V1680 L720 1590 L820 1540 L920 1590 L980 1680 V1840 Z";
        c.Path(front, Plain(Hue("red-dark")).Pen(14));
        c.Path(front, Filled(Mix("red", "orange", 0.25f), Hue("red"), 1540, 1840));
        c.Path("M720 1700 V1840 M920 1700 V1840", Plain(Hue("red-dark", 0.45f)).Pen(5));
        SKPaint trim = Plain(Hue("cream")).Pen(15);
        // The same line twice, 36 and then 24 wide, leaves a dark rim of 6 on either side of the
        // roof.
        c.Path("M646 1690 L714 1586 L820 1532 L926 1586 L994 1690", Plain(Hue("brown-dark")).Pen(36));
        c.Path("M646 1690 L714 1586 L820 1532 L926 1586 L994 1690", Plain(Mix("brown", "orange", 0.25f)).Pen(24));
        c.DrawRect(752, 1716, 136, 124, Plain(Hue("brown-dark")));
        c.Path("M752 1840 V1716 H888 V1840 M756 1720 L884 1836 M884 1720 L756 1836", trim);
        c.DrawCircle(820, 1640, 28, Plain(Hue("brown-dark")));
        c.DrawCircle(820, 1640, 28, trim);
    }

    static void Fence(SKCanvas c)
    {
        SKPaint edge = Plain(Mix("brown", "brown-dark", 0.5f)), wood = Plain(Mix("orange-light", "cream", 0.35f));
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
                // These short boards are 28 wide against 18, so they stand out by 5 on both sides.
                // In the upper stretch, 372 to 752, they come at 382, 486, 590 and 694.
                for (float y = from + 10; y < to - 20; y += 104) Board(x - 5, y, 28, 30);
            }
        foreach (float y in new[] { pasture.Top, pasture.Bottom })
        {
            Board(pasture.Left, y - 6, pasture.Width, 13);
            Board(pasture.Left, y + 18, pasture.Width, 13);
            // Eleven posts at steps of 89.8. The added 2 makes the row even: the first begins at
            // 78 and the last ends at 1002, both 14 outside the pasture.
            for (int i = 0; i <= 10; i++) Board(pasture.Left - 14 + i * (pasture.Width + 2) / 10, y - 26, 26, 70);
        }
    }
}
