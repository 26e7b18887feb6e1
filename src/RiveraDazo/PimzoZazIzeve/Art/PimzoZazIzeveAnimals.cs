/*
 * Paints one block of the puzzle onto a canvas. Block lays the body down in layers, lets Face add
 * the animal that belongs to the hue, and puts a badge on top if there is a sign. Coordinates are
 * fixed, with the middle of the block at x = 136, and later shapes cover earlier ones, so the
 * order of the calls is part of the picture.
 */
using SkiaSharp;
using static Art.Brush;

namespace Art;

/// <summary>The blocks: an animal for each colour, so that nobody has to tell them by colour alone. In a large group they carry a sign.</summary>
static class PimzoZazIzeveAnimals
{
    /// <summary>
    /// The hue is a palette name whose "-dark" and "-light" shades are asked for as well. An empty
    /// sign gives the plain block.
    /// </summary>
    public static void Block(SKCanvas c, string hue, string sign)
    {
        SKColor edge = Mix(hue + "-dark", "ink", 0.3f), foot = Mix(hue + "-dark", hue, 0.25f);
        c.DrawRoundRect(5, 5, 262, 274, 66, 66, Plain(edge));
        // It starts 8 inside the edge on each side, which leaves the edge visible as a rim.
        c.DrawRoundRect(13, 13, 246, 258, 58, 58, Plain(foot));
        // As wide as the foot but 26 lower in height (232 against 258), so the foot shows below it
        // and gives the block thickness.
        c.DrawRoundRect(13, 13, 246, 232, 58, 58, Filled(Mix(hue, hue + "-light", 0.55f), Hue(hue), 10, 240));
        Face(c, hue);
        // The gloss comes after the face, so it lies over ears that reach into the upper left
        // corner.
        c.Path("M40 78 Q44 42 82 36", Plain(SKColors.White.WithAlpha(205)).Pen(15));
        c.DrawCircle(106, 35, 7, Plain(SKColors.White.WithAlpha(205)));
        if (sign != "") Badge(c, hue, sign);
    }

    /// <summary>The animal stays in sight beside it: orders ask for bears, not for rockets.</summary>
    static void Badge(SKCanvas c, string hue, string sign)
    {
        c.DrawRoundRect(19, 19, 234, 242, 52, 52, Plain(SKColors.White).Pen(12));
        c.Save();
        // Moves and shrinks the sign's own coordinates: its middle (136, 130) lands at about (204,
        // 209), in the lower right, and the radius of 92 becomes about 72.
        c.Translate(98, 108);
        c.Scale(0.78f);
        c.DrawCircle(136, 130, 92, Plain(SKColors.White));
        c.DrawCircle(136, 130, 80, Plain(Mix(hue + "-dark", "ink", 0.35f)));
        Sign(c, sign);
        c.Restore();
    }

    /// <summary>
    /// Draws around (136, 130), the middle of the disc in Badge, and relies on the transform set
    /// there.
    /// </summary>
    static void Sign(SKCanvas c, string sign)
    {
        SKPaint white = Plain(SKColors.White);
        switch (sign)
        {
            case "-rocket":
                // The stroke makes the double arrow 5 larger all round; the fill below closes its
                // inside.
                c.Path("M70 130 L104 94 V114 H168 V94 L202 130 L168 166 V146 H104 V166 Z", Plain(SKColors.White).Pen(10));
                c.Path("M70 130 L104 94 V114 H168 V94 L202 130 L168 166 V146 H104 V166 Z", white);
                break;
            case "-bomb":
                c.DrawCircle(130, 142, 44, white);
                c.Path("M156 108 Q166 78 188 90", Plain(SKColors.White).Pen(11));
                c.DrawCircle(193, 92, 11, Plain(Hue("yellow-light")));
                break;
            // Any other sign that is not empty becomes a pinwheel.
            default:
                for (int i = 0; i < 4; i++)
                {
                    // Each blade turns from the upright canvas, by 0, 90, 180 and 270 degrees.
                    // Without the restore the turns would add up.
                    c.Save();
                    c.RotateDegrees(i * 90, 136, 130);
                    c.Path("M136 130 V68 Q178 66 182 100 Q168 124 136 130 Z", i % 2 == 0 ? white : Plain(Hue("yellow-light")));
                    c.Restore();
                }
                break;
        }
    }

    /// <summary>
    /// Places a pair around x, each eye "apart" away from it; all parts scale with size. With x 136
    /// and apart 48 the whites stand at 88 and 184.
    /// </summary>
    public static void Eyes(SKCanvas c, float x, float y, float apart, float size)
    {
        foreach (int side in new[] { -1, 1 })
        {
            c.DrawOval(x + side * apart, y, size, size * 1.15f, Plain(SKColors.White));
            // The factor 0.94 draws the pupils towards the middle: at apart 48 they sit about 45
            // from it.
            c.DrawOval(x + side * apart * 0.94f, y + size * 0.12f, size * 0.62f, size * 0.78f, Plain(Hue("ink")));
            // The shift to the left is not multiplied by side, so both eyes catch the light from
            // the same direction.
            c.DrawCircle(x + side * apart * 0.94f - size * 0.2f, y - size * 0.28f, size * 0.25f, Plain(SKColors.White));
        }
    }

    static void Cheeks(SKCanvas c, string hue, float y, float apart = 84)
    {
        foreach (int side in new[] { -1, 1 }) c.DrawOval(136 + side * apart, y, 19, 13, Plain(Hue(hue, 0.75f)));
    }

    /// <summary>
    /// The curve sinks only half as far as its control point: y 178 with deep 26 is lowest at 191.
    /// </summary>
    static void Smile(SKCanvas c, float y, float width, float deep, SKColor color)
    {
        // Invariant keeps the decimal point whatever the machine's language; a decimal comma would
        // be read as a separator in the path.
        string mouth = FormattableString.Invariant($"M{136 - width} {y} Q136 {y + deep} {136 + width} {y}");
        c.Path(mouth, Plain(color).Pen(9));
    }

    static void Face(SKCanvas c, string hue)
    {
        SKColor dark = Mix(hue + "-dark", "ink", 0.55f);
        switch (hue)
        {
            case "red": // a bear
                foreach (int side in new[] { -1, 1 })
                {
                    c.DrawCircle(136 + side * 78, 60, 27, Plain(Hue("red-dark")));
                    c.DrawCircle(136 + side * 78, 62, 15, Plain(Hue("pink-light")));
                }
                Eyes(c, 136, 116, 48, 23);
                c.DrawOval(136, 174, 52, 38, Plain(Mix("pink-light", "white", 0.35f)));
                c.DrawOval(136, 157, 18, 13, Plain(dark));
                Smile(c, 178, 20, 26, dark);
                break;
            case "yellow": // a chick
                // Both feathers of the tuft grow from the same point at the top.
                c.Path("M136 44 Q118 14 100 26 M136 44 Q138 8 160 18", Plain(Hue("orange")).Pen(13));
                Eyes(c, 136, 122, 54, 25);
                c.Path("M102 166 Q136 140 170 166 Q136 208 102 166 Z", Plain(Hue("orange-dark")).Pen(7));
                c.Path("M102 166 Q136 140 170 166 Q136 208 102 166 Z", Plain(Hue("orange")));
                // Parts the beak into an upper and a lower half, so it has to follow the fill.
                c.Path("M104 167 Q136 178 168 167", Plain(Hue("orange-dark")).Pen(6));
                Cheeks(c, "orange", 170, 88);
                break;
            case "blue": // a penguin
                c.Path("M136 82 Q100 48 66 82 Q34 124 62 184 Q96 232 136 232 Q176 232 210 184 Q238 124 206 82 Q172 48 136 82 Z", Filled(SKColors.White, Mix("sky-light", "white", 0.4f), 60, 232));
                Eyes(c, 136, 126, 42, 22);
                // Rings around the eyes, whose whites would otherwise be lost on the pale belly.
                foreach (int side in new[] { -1, 1 }) c.DrawOval(136 + side * 42, 126, 22, 25, Plain(Hue("blue-dark", 0.35f)).Pen(4));
                c.Path("M112 164 H160 L136 192 Z", Plain(Hue("orange")).Pen(10));
                c.Path("M112 164 H160 L136 192 Z", Plain(Hue("orange")));
                Cheeks(c, "pink", 172, 66);
                break;
            case "green": // a frog
                // The bulges come before the eyes, which sit on the same centres and leave a green
                // border of 43 against 31.
                foreach (int side in new[] { -1, 1 }) c.DrawCircle(136 + side * 58, 84, 43, Plain(Mix("green-dark", "green", 0.3f)));
                Eyes(c, 136, 84, 58, 31);
                c.Path("M58 158 Q136 226 214 158 Q136 186 58 158 Z", Plain(Hue("red")));
                // Runs between the same corners as the red mouth, 58 and 214, and outlines its
                // lower edge.
                Smile(c, 158, 78, 66, dark);
                c.DrawCircle(122, 142, 5, Plain(dark));
                c.DrawCircle(150, 142, 5, Plain(dark));
                Cheeks(c, "lime-light", 186, 92);
                break;
            case "purple": // a cat
                foreach (int side in new[] { -1, 1 })
                {
                    c.Save();
                    // Mirrors about x = 136 when side is -1: the ear's corner at 34 goes to 238.
                    // The restore keeps the mirror from the second pass and from the eyes.
                    c.Scale(side, 1, 136, 0);
                    c.Path("M34 86 L40 26 L94 42 Z", Plain(Hue("purple-dark")).Pen(10));
                    c.Path("M34 86 L40 26 L94 42 Z", Plain(Hue("purple-dark")));
                    c.Path("M46 70 L50 42 L78 48 Z", Plain(Hue("pink")));
                    c.Path("M42 156 L76 162 M40 184 L76 178", Plain(SKColors.White.WithAlpha(220)).Pen(7));
                    c.Restore();
                }
                Eyes(c, 136, 126, 48, 25);
                c.Path("M124 160 H148 L136 173 Z", Plain(Hue("pink-light")).Pen(8));
                c.Path("M110 184 Q124 200 136 182 Q148 200 162 184", Plain(dark).Pen(9));
                break;
            // Takes each hue that has no case of its own.
            default: // a tiger
                c.Path("M136 30 V64 M106 34 L112 58 M166 34 L160 58 M26 128 H56 M28 158 L54 152 M246 128 H216 M244 158 L218 152", Plain(Mix("brown-dark", "ink", 0.3f)).Pen(13));
                Eyes(c, 136, 114, 48, 23);
                c.DrawOval(110, 178, 34, 28, Plain(SKColors.White));
                c.DrawOval(162, 178, 34, 28, Plain(SKColors.White));
                c.Path("M118 154 H154 L136 172 Z", Plain(dark).Pen(8));
                c.Path("M118 154 H154 L136 172 Z", Plain(dark));
                // Two strokes that share the short line below the nose and part at y = 186 into
                // the halves of the mouth.
                c.Path("M136 176 V186 Q124 202 108 190 M136 186 Q148 202 164 190", Plain(dark).Pen(7));
                break;
        }
    }
}
