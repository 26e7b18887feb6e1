/*
 * Paints the full-screen background of a level in one of several moods, from back to front: sky,
 * sun, clouds, hills, the soil with what is buried in it, and last the tree. Paint is the way in,
 * and each helper covers what was painted before it, so the order of calls decides what stays
 * visible. Coordinates are pixels with y downwards. The mood brings the colours, while shapes and
 * places are the same in all of them. Nothing is random, so a mood gives the same picture each
 * time.
 */
using SkiaSharp;
using static Art.Brush;

namespace Art;

/// <summary>The clearing below the big tree, and what lives under it: at noon, in the evening, in winter. Its pixels are those of the screen.</summary>
static class DrawLinesToEscapeScene
{
    public const int Width = 1080, Height = 1920;

    /// <summary>The top of the ground, and the middle of the branch.</summary>
    const float Ground = 1488, Branch = 324;

    /// <summary>
    /// Leaves is the name of a hue and not a colour, because the painters also ask for its "-dark"
    /// and "-light" neighbours.
    /// </summary>
    public sealed record Mood(SKColor Sky, SKColor Horizon, SKColor Sun, SKColor FarHill, SKColor NearHill, string Leaves, SKColor Grass, SKColor Soil, SKColor Deep);

    /// <summary>
    /// The order counts: DrawLinesToEscapeLevels picks a mood by its index, and the pictures are
    /// numbered by it from 1. A fourth mood at the end would start with level 22.
    /// </summary>
    public static readonly Mood[] Moods =
    [
        new(Mix("sky", "sky-light", 0.55f), Mix("cream", "yellow-light", 0.35f), Hue("yellow-light"), Mix("lime-light", "teal-light", 0.4f), Mix("lime", "lime-light", 0.45f), "green", Mix("green", "lime", 0.55f), Mix("orange", "brown-light", 0.6f), Mix("brown", "orange-dark", 0.3f)),
        new(Mix("violet-light", "pink-light", 0.45f), Mix("orange-light", "yellow-light", 0.5f), Hue("orange"), Mix("pink", "purple-light", 0.45f), Mix("orange", "pink", 0.35f), "orange", Mix("lime", "orange", 0.35f), Mix("orange-dark", "brown-light", 0.5f), Mix("brown", "purple-dark", 0.25f)),
        new(Mix("teal", "teal-light", 0.5f), Mix("cream", "pink-light", 0.3f), Hue("white"), Mix("teal-light", "white", 0.6f), Mix("white", "sky-light", 0.3f), "teal", Hue("white"), Mix("violet-light", "brown-light", 0.5f), Mix("violet", "brown", 0.5f)),
    ];

    public static void Paint(SKCanvas c, Mood mood)
    {
        c.DrawRect(0, 0, Width, Height, Filled(mood.Sky, mood.Horizon, 250, 1330));
        // From the widest and faintest circle to the small opaque one, so that the glow stays
        // around the sun.
        foreach ((float size, byte opacity) in new (float, byte)[] { (250, 50), (170, 90), (96, 255) }) c.DrawCircle(250, 800, size, Plain(mood.Sun.WithAlpha(opacity)));
        Cloud(c, 760, 640, 1.2f);
        Cloud(c, 420, 1010, 0.8f);
        Cloud(c, 960, 930, 0.7f);
        // Both hills reach down to 1500, 12 pixels below the top of the ground, so no gap shows
        // where the soil begins.
        c.Path("M0 1290 Q180 1130 400 1250 Q620 1110 840 1230 Q980 1170 1080 1220 V1500 H0 Z", Plain(mood.FarHill));
        foreach ((float x, float y, float size) in new[] { (110f, 1196f, 34f), (180f, 1184f, 26f), (640f, 1172f, 32f), (706f, 1180f, 24f) }) Bush(c, x, y, size, mood);
        c.Path("M0 1380 Q260 1250 520 1360 Q800 1440 1080 1320 V1500 H0 Z", Plain(mood.NearHill));
        Underground(c, mood);
        Tree(c, mood);
    }

    static void Cloud(SKCanvas c, float x, float y, float size)
    {
        c.Save();
        c.Translate(x, y);
        c.Scale(size);
        c.Path("M-110 30 A36 40 0 0 1 -84 -40 A62 58 0 0 1 20 -62 A50 46 0 0 1 88 -26 A34 30 0 0 1 104 30 Z", Plain(SKColors.White.WithAlpha(170)));
        c.Restore();
    }

    static void Bush(SKCanvas c, float x, float y, float size, Mood mood)
    {
        // The stem begins inside the crown, which is painted over it, and sticks out by 0.6 of the
        // size below.
        c.DrawRoundRect(x - 4, y + size * 0.6f, 8, size, 4, 4, Plain(Hue("brown", 0.6f)));
        c.DrawCircle(x, y, size, Plain(Hue(mood.Leaves, 0.55f)));
    }

    static void Underground(SKCanvas c, Mood mood)
    {
        c.DrawRect(0, Ground, Width, Height - Ground, Filled(mood.Soil, mood.Deep, Ground, Height));
        c.Path("M0 1660 Q270 1620 540 1668 Q820 1712 1080 1650 V1920 H0 Z", Plain(mood.Deep.WithAlpha(90)));
        SKColor stone = Mix("cream", "brown-light", 0.45f);
        for (int i = 0; i < 26; i++)
        {
            // Remainders scatter the stones the same way each time, with x from 30 to 1069, y from
            // 1590 to 1899 and size from 7 to 17. Stone 3 gets x = 30 + 1191 % 1040 = 181, y =
            // 1590 + 687 % 310 = 1657 and size 7 + 15 % 11 = 11.
            float x = 30 + i * 397 % 1040, y = 1590 + i * 229 % 310, size = 7 + i * 5 % 11;
            c.DrawOval(x, y, size * 1.3f, size, Plain(stone.WithAlpha(120)));
        }
        // Comes after the stones, to hide those that would lie in the hole.
        Burrow(c, mood);
        Bone(c, 790, 1640, -24);
        Bone(c, 120, 1850, 18);
        Carrot(c, 560, 1520);
        Carrot(c, 640, 1520);
        Carrot(c, 930, 1520);

        // The grass hangs over the edge of the ground.
        SKColor dark = Mix(mood.Leaves + "-dark", "green", 0.35f);
        // Under snow the rim is a pale blue. The third mood gets it through its teal leaves.
        if (mood.Grass == SKColors.White || mood.Leaves == "teal") dark = Mix("sky", "white", 0.45f);
        // The dark edge hangs 14 pixels lower than the grass painted over it, and that strip
        // remains as its shadow.
        c.Path(Edge(Ground + 40), Plain(dark));
        c.Path(Edge(Ground + 26), Plain(mood.Grass));
        for (int i = 0; i < 24; i++)
        {
            // Tufts stand 45 pixels apart, shifted by 0, 6 or 12 so that the row looks less even:
            // tuft 4 is at 24 + 180 + 6 = 210.
            float x = 24 + i * 45 + i % 3 * 6;
            c.Path(FormattableString.Invariant($"M{x - 9} {Ground + 2} q-2 -9 -8 -14 M{x} {Ground + 2} v-20 M{x + 9} {Ground + 2} q2 -9 8 -14"), Plain(mood.Grass).Pen(7));
        }
    }

    /// <summary>
    /// Outlines a band from the top of the ground down to y, with a wavy lower side drawn from
    /// right to left. Twelve waves of 90 pixels end exactly at x = 0, so the step has to divide
    /// 1080. The remainder of 4 alternates between 0 and 2 here, which pulls the waves down by 30
    /// and 42 in turn.
    /// </summary>
    static string Edge(float y)
    {
        var path = new System.Text.StringBuilder(FormattableString.Invariant($"M0 {Ground} H1080 V{y}"));
        for (int x = 1080; x > 0; x -= 90) path.Append(FormattableString.Invariant($" Q{x - 22} {y + 30 + x % 4 * 6} {x - 45} {y} Q{x - 67} {y - 12} {x - 90} {y}"));
        return path.Append(" Z").ToString();
    }

    /// <summary>A mole asleep below it all.</summary>
    static void Burrow(SKCanvas c, Mood mood)
    {
        SKColor hole = Mix("brown-dark", "ink", 0.25f), fur = Mix("slate", "brown", 0.45f);
        c.Path("M250 1800 Q250 1690 390 1690 Q540 1690 540 1800 Q540 1830 500 1832 H290 Q250 1830 250 1800 Z M500 1770 Q640 1790 690 1900", Plain(hole));
        c.Path("M510 1790 Q620 1790 690 1940", Plain(hole).Pen(62));
        c.Path("M300 1820 Q296 1734 384 1730 Q474 1732 480 1820 Z", Plain(fur));
        c.Path("M318 1782 Q330 1792 342 1782 M366 1782 Q378 1792 390 1782", Plain(Hue("ink")).Pen(6));
        c.DrawOval(354, 1796, 16, 11, Plain(Hue("pink")));
        c.DrawOval(424, 1812, 26, 13, Plain(Hue("pink-light")));
        c.Path("M470 1744 h22 l-22 22 h22 M506 1710 h30 l-30 30 h30", Plain(Hue("cream")).Pen(6));
        // The blanket comes last: from 1812 to 1836 it covers the straight lower side of the mole
        // at 1820 and the floor of the hole at 1832.
        c.DrawRoundRect(276, 1812, 236, 24, 12, 12, Plain(Mix("red", "orange", 0.3f)));
    }

    static void Bone(SKCanvas c, float x, float y, float degrees)
    {
        c.Save();
        c.Translate(x, y);
        c.RotateDegrees(degrees);
        // Knobs and shaft share one plain paint without an outline, so that they melt into a
        // single shape.
        SKPaint paint = Plain(Hue("cream"));
        foreach (float side in new[] { -38f, 38f }) foreach (float up in new[] { -10f, 10f }) c.DrawCircle(side, up, 13, paint);
        c.DrawRoundRect(-40, -9, 80, 18, 6, 6, paint);
        c.Restore();
    }

    static void Carrot(SKCanvas c, float x, float y)
    {
        string root = FormattableString.Invariant($"M{x - 19} {y + 12} Q{x} {y - 2} {x + 19} {y + 12} Q{x + 13} {y + 66} {x} {y + 94} Q{x - 13} {y + 66} {x - 19} {y + 12} Z");
        // The filled root covers the inner half of this line and leaves a rim of 4 pixels.
        c.Path(root, Plain(Hue("orange-dark")).Pen(8));
        c.Path(root, Plain(Hue("orange")));
        c.Path(FormattableString.Invariant($"M{x - 12} {y + 30} h14 M{x + 10} {y + 48} h-12"), Plain(Hue("orange-dark")).Pen(4));
    }

    static void Tree(SKCanvas c, Mood mood)
    {
        SKColor bark = Mix("brown", "orange-dark", 0.25f), edge = Hue("brown-dark");
        const string trunk = "M-40 1500 Q34 1200 20 760 Q10 480 -40 300 Z", limb = "M-20 300 Q300 372 620 330 Q900 300 1110 336";
        // Both outlines come before both fills, so no dark line crosses the place where the limb
        // leaves the trunk. The rims match: 14 / 2 = 7 around the trunk and (62 - 48) / 2 = 7
        // along the limb.
        c.Path(trunk, Plain(edge).Pen(14));
        c.Path(limb, Plain(edge).Pen(62));
        c.Path(trunk, Plain(bark));
        c.Path(limb, Plain(bark).Pen(48));
        c.Path("M60 318 Q300 358 480 338 M610 322 Q800 300 960 312", Plain(Mix("brown-light", "orange-light", 0.4f)).Pen(7));

        string leaves = mood.Leaves;
        // Layers go from the lowest and darkest to the highest and lightest. Each fills everything
        // above its edge, at 262, 200 and 138, so a band of the layer before it stays visible
        // below.
        for (int layer = 0; layer < 3; layer++)
        {
            SKColor color = layer switch { 0 => Mix(leaves, leaves + "-dark", 0.45f), 1 => Hue(leaves), _ => Mix(leaves, leaves + "-light", 0.45f) };
            float y = 262 - layer * 62;
            c.DrawRect(0, 0, Width, y - 3, Plain(color));
            // Circles make the lower edge bumpy, each up to 36 pixels lower than the highest:
            // circle 1 adds 37 % 5 * 9 = 18. The shift by layer keeps the bumps from lying right
            // below each other.
            for (int i = 0; i < 13; i++) c.DrawCircle(i * 92 - 20 + layer * 31, y - 24 + i * 37 % 5 * 9, 58 - layer * 4, Plain(color));
        }
        SKColor fruit = leaves == "teal" ? Hue("white") : Hue("red");
        foreach ((float x, float y) in new[] { (90f, 246f), (330f, 262f), (700f, 252f), (960f, 262f), (520f, 226f) })
        {
            c.DrawCircle(x, y, 19, Plain(Mix(leaves + "-dark", "ink", 0.2f)));
            c.DrawCircle(x, y, 15, Plain(fruit));
            c.DrawCircle(x - 5, y - 5, 4, Plain(SKColors.White.WithAlpha(190)));
        }
    }
}
