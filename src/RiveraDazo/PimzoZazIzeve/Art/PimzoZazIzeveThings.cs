/*
 * Draws the things around the blocks: cells and edges of the board, obstacles, boosts, the acorn,
 * and a squirrel in three moods. All names each drawing, except the acorn, and binds it to its
 * size and paint method through Piece; one method serves several names where a flag or a mood
 * makes the difference. The methods keep no state but the canvas, and what turns or scales it for
 * a part of a drawing restores it afterwards. Shapes are laid from back to front, mostly as a dark
 * outline and then a filling on the same path.
 */
using SkiaSharp;
using static Art.Brush;
using static Art.PimzoZazIzeveSprites;

namespace Art;

/// <summary>Obstacles, the board's edge, boosts, and the squirrel that watches.</summary>
static class PimzoZazIzeveThings
{
    /// <summary>
    /// Each read builds the list anew, but painting waits until a drawing's action is called. What
    /// is made with Width and Height has the size of a block, so it can take a block's place or lie
    /// over it.
    /// </summary>
    public static IEnumerable<Drawn> All =>
    [
        Piece("cell", 264, 264, c => c.DrawRect(0, 0, 264, 264, Plain(new SKColor(0x4a, 0x2c, 0x7a)))),
        Piece("cellmark", 264, 264, c => c.DrawRoundRect(14, 14, 236, 236, 56, 56, Plain(new SKColor(0x63, 0x3f, 0x9a)))),
        // Edges are drawn out along their length.
        Piece("side", 80, 80, c => { c.DrawRect(22, 0, 36, 80, Plain(Edge)); c.DrawRect(29, 0, 22, 80, Plain(Light)); }),
        Piece("corner", 80, 80, Corner),
        Piece("crate", Width, Height, Crate), Piece("band", Width, Height, Band),
        Piece("ice", Width, Height, Ice), Piece("slime", Width, Height, Slime),
        Piece("snail", Width, Height, c => Snail(c, false)), Piece("snailawake", Width, Height, c => Snail(c, true)),
        Piece("tank", Width, Height, Tank), Piece("fish", 200, 150, Fish),
        Piece("arrow", 120, 80, c => { c.Path("M20 16 L60 60 L100 16", Plain(Mix("orange-dark", "ink", 0.2f)).Pen(28)); c.Path("M20 16 L60 60 L100 16", Plain(Hue("yellow")).Pen(15)); }),
        Piece("hammer", 260, 260, Hammer), Piece("torpedo", 260, 260, Torpedo), Piece("pot", 260, 260, Pot), Piece("dice", 260, 260, Dice),
        Piece("squirrel", 300, 320, c => Squirrel(c, 0)), Piece("squirrelhappy", 300, 320, c => Squirrel(c, 1)), Piece("squirrelsad", 300, 320, c => Squirrel(c, -1)),
    ];

    /// <summary>
    /// Shared by the straight edge and the corner, so that both show the same dark band with a
    /// light core.
    /// </summary>
    static readonly SKColor Edge = new(0xb8, 0x6a, 0x2c), Light = new(0xff, 0xd8, 0x7a);

    /// <summary>From below to the right.</summary>
    static void Corner(SKCanvas c)
    {
        // The ends run to 90 on a canvas of 80, so they are cut off at its border and the band
        // leaves at full width.
        const string Bend = "M27 90 V62 Q27 27 62 27 H90";
        // Strokes of 36 and 22 equal the widths of the two rectangles in "side"; change them
        // together, or the edge will jump in width at the corners.
        c.Path(Bend, Flat(Edge, 36));
        c.Path(Bend, Flat(Light, 22));
    }

    /// <summary>
    /// The paint keeps Skia's default cap, which ends a stroke squarely at its last point.
    /// </summary>
    static SKPaint Flat(SKColor color, float width) => new() { IsAntialias = true, Color = color, Style = SKPaintStyle.Stroke, StrokeWidth = width };

    static void Crate(SKCanvas c)
    {
        // Three boards lie on each other. The second reaches down to y 269 and the third to 245,
        // so a strip of 24 stays dark at the foot, as the front edge of the crate.
        c.DrawRoundRect(6, 6, 260, 272, 26, 26, Plain(Mix("brown-dark", "ink", 0.35f)));
        c.DrawRoundRect(15, 15, 242, 254, 18, 18, Plain(Hue("brown-dark")));
        c.DrawRoundRect(15, 15, 242, 230, 18, 18, Filled(Mix("brown-light", "orange-light", 0.4f), Mix("brown-light", "brown", 0.4f), 15, 240));
        // Seams between four planks, at x 75, 135 and 195.
        for (int i = 1; i < 4; i++) c.DrawRect(15 + i * 60, 20, 5, 220, Plain(Hue("brown", 0.6f)));
        c.Path("M44 220 L228 42", Plain(Hue("brown-dark")).Pen(40));
        c.Path("M44 220 L228 42", Plain(Hue("brown")).Pen(27));
        // The frame comes after the diagonal plank, to cover its ends.
        c.DrawRoundRect(24, 24, 224, 212, 14, 14, Plain(Hue("brown-dark")).Pen(20));
        c.DrawRoundRect(24, 24, 224, 212, 14, 14, Plain(Mix("brown", "orange", 0.2f)).Pen(11));
        foreach ((int x, int y) in new[] { (26, 26), (246, 26), (26, 234), (246, 234) }) c.DrawCircle(x, y, 8, Plain(Hue("yellow-light")));
    }

    static void Band(SKCanvas c)
    {
        // Two straps, with nothing painted between or beside them, so whatever lies beneath stays
        // visible. With their borders they cover x 51 to 99 and 173 to 221, which mirror each
        // other in the width of 272.
        foreach (int x in new[] { 56, 178 })
        {
            c.DrawRect(x - 5, 6, 48, 272, Plain(Hue("ink")));
            c.DrawRect(x, 10, 38, 264, Filled(Mix("grey", "white", 0.3f), Hue("slate"), 10, 274));
            // Gives four rivets, at y 40, 104, 168 and 232.
            for (int y = 40; y < 270; y += 64) c.DrawCircle(x + 19, y, 8, Plain(Hue("ink", 0.6f)));
        }
    }

    /// <summary>Clear enough to see who sits in it.</summary>
    static void Ice(SKCanvas c)
    {
        // This pale sheet must stay thin, as it covers the whole block; the rim and the glints
        // over it are much denser.
        c.DrawRoundRect(4, 4, 264, 276, 40, 40, Plain(Hue("sky-light", 0.42f)));
        c.DrawRoundRect(9, 9, 254, 266, 36, 36, Plain(SKColors.White.WithAlpha(235)).Pen(13));
        c.Path("M34 112 L112 34 M34 152 L152 34 M238 172 L172 238", Plain(SKColors.White.WithAlpha(190)).Pen(13));
        c.Path("M196 14 L178 62 L206 88 M262 202 L214 190 L196 214", Plain(Hue("sky", 0.9f)).Pen(6));
    }

    static void Slime(SKCanvas c)
    {
        // One closed outline, whose lower side hangs in drops. It serves for the dark rim and for
        // the filling, so both must keep the same path.
        const string Blob = "M30 90 Q34 20 136 20 Q238 20 242 90 Q262 150 246 216 Q250 268 216 268 Q196 268 192 246 Q176 276 146 270 Q120 280 104 248 Q90 274 60 268 Q24 264 28 214 Q8 150 30 90 Z";
        c.Path(Blob, Plain(Mix("pink-dark", "ink", 0.35f)).Pen(14));
        c.Path(Blob, Filled(Mix("pink-light", "pink", 0.4f), Hue("pink"), 20, 270));
        c.Path("M58 96 Q66 52 116 46", Plain(SKColors.White.WithAlpha(200)).Pen(14));
        PimzoZazIzeveAnimals.Eyes(c, 136, 126, 38, 26);
        c.DrawOval(136, 190, 24, 18, Plain(Mix("pink-dark", "ink", 0.5f)));
        foreach ((int x, int y, int r) in new[] { (206, 150, 11), (62, 190, 9), (214, 196, 7) }) c.DrawCircle(x, y, r, Plain(Hue("pink-light")));
    }

    static void Snail(SKCanvas c, bool awake)
    {
        // The stalks and eyes come before the body, so that it hides the feet of the stalks. A
        // sleeping snail has none.
        if (awake)
        {
            c.Path("M204 176 L214 92 M232 180 L250 104", Plain(Hue("lime-dark")).Pen(15));
            foreach ((int x, int y) in new[] { (212, 84), (250, 98) })
            {
                c.DrawCircle(x, y, 20, Plain(SKColors.White));
                c.DrawCircle(x + 2, y + 2, 11, Plain(Hue("ink")));
            }
        }
        const string Body = "M16 252 Q20 222 70 220 H190 Q196 160 226 160 Q262 164 258 214 Q252 262 206 262 H30 Q16 262 16 252 Z";
        c.Path(Body, Plain(Hue("lime-dark")).Pen(12));
        c.Path(Body, Filled(Hue("lime-light"), Hue("lime"), 160, 262));
        // The shell lies over the body. The larger dark disc leaves a rim of 10 around the
        // coloured one.
        c.DrawCircle(118, 136, 102, Plain(Mix("purple-dark", "ink", 0.35f)));
        c.DrawCircle(118, 136, 92, Filled(Hue("violet-light"), Hue("purple"), 44, 228));
        c.Path("M118 136 Q118 112 140 116 Q168 124 158 156 Q140 190 100 178 Q58 156 74 104 Q104 56 160 76", Plain(Hue("purple-dark")).Pen(15));
        // The face differs as well: a short curve for a sleeping snail, a wider and lower one for
        // a snail that is awake.
        if (!awake) c.Path("M214 202 Q224 212 236 202", Plain(Hue("ink")).Pen(8));
        else c.Path("M212 214 Q226 230 242 212", Plain(Hue("ink")).Pen(8));
        c.Path("M44 112 Q54 70 92 58", Plain(SKColors.White.WithAlpha(190)).Pen(13));
    }

    static void Tank(SKCanvas c)
    {
        c.DrawRoundRect(6, 6, 260, 272, 46, 46, Plain(Mix("teal-dark", "ink", 0.3f)));
        c.DrawRoundRect(16, 16, 240, 252, 38, 38, Filled(Mix("sky-light", "white", 0.4f), Hue("sky"), 16, 268));
        c.Path("M16 74 Q56 54 96 74 T176 74 T256 74", Plain(SKColors.White).Pen(9));
        c.Path("M16 228 Q70 200 136 224 Q200 206 256 230 V240 Q250 268 220 268 H52 Q20 268 16 240 Z", Plain(Hue("yellow-light")));
        // Weeds are drawn before the fish, so it swims in front of them.
        c.Path("M58 226 Q44 190 62 166 Q76 146 60 122 M214 226 Q230 200 214 178", Plain(Hue("green")).Pen(13));
        c.Save();
        // The move must come before the scale, so that 66 and 96 count in the tank's pixels; the
        // other way round, the fish would start at about (49, 71). A point of the fish at x 192
        // lands at 66 + 192 * 0.74, about 208, still within the glass, which ends at 256.
        c.Translate(66, 96);
        c.Scale(0.74f);
        Fish(c);
        // Brings back the tank's own coordinates for the glint on the glass.
        c.Restore();
        c.Path("M38 118 V68 Q40 40 66 38", Plain(SKColors.White.WithAlpha(210)).Pen(12));
    }

    static void Fish(SKCanvas c)
    {
        // Looks to the left, with the tail on the right. The same drawing is a sprite of its own
        // and the inhabitant of the tank, so a change here shows in both.
        const string Body = "M14 76 Q50 16 118 24 Q144 30 156 62 L192 30 Q184 76 192 122 L156 92 Q140 126 104 128 Q48 130 14 76 Z";
        c.Path(Body, Plain(Mix("orange-dark", "ink", 0.3f)).Pen(14));
        c.Path(Body, Filled(Hue("orange-light"), Hue("orange"), 20, 130));
        c.Path("M84 28 Q70 76 88 126 M120 28 Q108 76 122 122", Plain(SKColors.White).Pen(13));
        c.DrawCircle(52, 66, 15, Plain(SKColors.White));
        c.DrawCircle(50, 68, 9, Plain(Hue("ink")));
    }

    /// <summary>Wants to fall to the ground.</summary>
    public static void Acorn(SKCanvas c)
    {
        c.Path("M130 44 Q126 20 148 12", Plain(Mix("brown-dark", "ink", 0.35f)).Pen(20));
        // The hat reaches down to y 142 and the nut begins at 122, so the nut goes first and its
        // upper edge disappears under the hat.
        const string Nut = "M42 122 Q44 232 130 276 Q216 232 218 122 Z", Hat = "M22 118 Q24 42 130 42 Q236 42 238 118 Q236 142 210 142 H50 Q24 142 22 118 Z";
        c.Path(Nut, Plain(Mix("brown-dark", "ink", 0.35f)).Pen(16));
        c.Path(Nut, Filled(Hue("yellow-light"), Hue("orange"), 120, 276));
        c.Path(Hat, Plain(Mix("brown-dark", "ink", 0.35f)).Pen(14));
        c.Path(Hat, Filled(Hue("brown-light"), Hue("brown"), 42, 142));
        // Five grooves that draw together towards the top: they start 38 apart, from x 52 to 204,
        // and end 28 apart, from 74 to 186.
        for (int i = 0; i < 5; i++) c.Path(FormattableString.Invariant($"M{52 + i * 38} 124 Q{60 + i * 36} 84 {74 + i * 28} 58"), Plain(Hue("brown-dark", 0.7f)).Pen(7));
        PimzoZazIzeveAnimals.Eyes(c, 130, 176, 34, 18);
        c.Path("M112 210 Q130 228 148 210", Plain(Mix("brown-dark", "ink", 0.4f)).Pen(8));
    }

    static void Hammer(SKCanvas c)
    {
        // The handle is drawn aslant by its own coordinates, before the canvas turns, and its
        // upper end vanishes under the head.
        c.Path("M54 226 L150 112", Plain(Mix("brown-dark", "ink", 0.35f)).Pen(46));
        c.Path("M54 226 L150 112", Plain(Hue("orange-light")).Pen(28));
        c.Save();
        // The head is drawn level and then turned by 40 degrees, which sets it square to the
        // handle. If the handle's slope changes, this angle must follow.
        c.RotateDegrees(40, 160, 92);
        c.DrawRoundRect(76, 40, 168, 100, 30, 30, Plain(Mix("red-dark", "ink", 0.35f)));
        c.DrawRoundRect(86, 50, 148, 80, 22, 22, Filled(Hue("red-light"), Hue("red"), 50, 130));
        c.DrawRect(118, 50, 14, 80, Plain(Hue("yellow")));
        c.DrawRect(188, 50, 14, 80, Plain(Hue("yellow")));
        c.Restore();
    }

    static void Torpedo(SKCanvas c)
    {
        c.Save();
        // The torpedo is drawn level, pointing right, and the turn about the middle of the canvas
        // lifts its nose from (240, 130) to about (220, 67).
        c.RotateDegrees(-35, 130, 130);
        const string Body = "M40 92 H150 Q216 92 240 130 Q216 168 150 168 H40 Z";
        // The outlines of the fins are open where they meet the body, which covers that place
        // afterwards.
        c.Path("M40 92 L12 58 H70 L92 92 M40 168 L12 202 H70 L92 168", Plain(Mix("teal-dark", "ink", 0.35f)).Pen(16));
        c.Path("M40 92 L12 58 H70 L92 92 Z M40 168 L12 202 H70 L92 168 Z", Plain(Hue("yellow")));
        c.Path(Body, Plain(Mix("teal-dark", "ink", 0.35f)).Pen(16));
        c.Path(Body, Filled(Hue("teal-light"), Hue("teal"), 92, 168));
        c.Path("M174 96 Q220 102 240 130 Q220 158 174 164 Z", Plain(Hue("yellow")));
        c.DrawCircle(122, 130, 20, Plain(SKColors.White));
        c.DrawCircle(124, 130, 11, Plain(Hue("ink")));
        c.Restore();
    }

    static void Pot(SKCanvas c)
    {
        const string Body = "M46 104 H214 L192 226 Q190 242 172 242 H88 Q70 242 68 226 Z";
        // The plant comes first: its stem ends at y 96, behind the rim of the pot, which covers y
        // 82 to 130.
        c.Path("M130 96 Q128 56 130 34", Plain(Hue("green-dark")).Pen(14));
        c.Path("M130 74 Q88 70 78 34 Q126 34 130 74 Z M130 66 Q172 60 186 24 Q136 24 130 66 Z", Plain(Hue("green-dark")).Pen(10));
        c.Path("M130 74 Q88 70 78 34 Q126 34 130 74 Z M130 66 Q172 60 186 24 Q136 24 130 66 Z", Plain(Hue("lime")));
        c.Path(Body, Plain(Mix("orange-dark", "ink", 0.35f)).Pen(16));
        c.Path(Body, Filled(Hue("orange-light"), Hue("orange-dark"), 100, 250));
        // The rim is wider than the body and lies over its upper edge at y 104, so the joint stays
        // hidden.
        c.DrawRoundRect(26, 82, 208, 48, 16, 16, Plain(Mix("orange-dark", "ink", 0.35f)));
        c.DrawRoundRect(36, 92, 188, 28, 10, 10, Plain(Hue("orange")));
        PimzoZazIzeveAnimals.Eyes(c, 130, 168, 30, 16);
        c.Path("M112 204 Q130 218 148 204", Plain(Mix("brown-dark", "ink", 0.4f)).Pen(8));
    }

    static void Dice(SKCanvas c)
    {
        c.Save();
        // Turns the die and its pips together, so the pips can be placed on a straight grid around
        // (130, 130).
        c.RotateDegrees(-12, 130, 130);
        c.DrawRoundRect(30, 30, 200, 200, 46, 46, Plain(Mix("purple-dark", "ink", 0.35f)));
        c.DrawRoundRect(40, 40, 180, 180, 38, 38, Filled(SKColors.White, Mix("violet-light", "white", 0.5f), 40, 220));
        (int x, int y, string hue)[] pips = [(80, 80, "red"), (180, 80, "blue"), (130, 130, "yellow"), (80, 180, "green"), (180, 180, "purple")];
        foreach ((int x, int y, string hue) in pips) c.DrawCircle(x, y, 20, Plain(Hue(hue)));
        c.Restore();
    }

    /// <param name="c">Where.</param>
    /// <param name="mood">1 cheers, 0 watches, -1 is sad.</param>
    static void Squirrel(SKCanvas c, int mood)
    {
        // One edge colour for tail, body, ears, head, brows and arms, so the figure holds together
        // in each mood.
        SKColor edge = Mix("brown-dark", "ink", 0.45f);
        // The tail is drawn first, as it stands behind the body and the head.
        const string Tail = "M214 300 Q300 280 286 188 Q280 110 222 104 Q176 112 190 156 Q236 150 232 204 Q226 246 186 262 Z";
        c.Path(Tail, Plain(edge).Pen(14));
        c.Path(Tail, Filled(Hue("orange-light"), Hue("orange-dark"), 100, 300));
        const string Body = "M70 300 Q60 214 132 210 Q206 214 196 300 Z";
        c.Path(Body, Plain(edge).Pen(14));
        c.Path(Body, Filled(Hue("orange"), Hue("orange-dark"), 210, 300));
        c.Path("M98 300 Q94 240 132 238 Q170 240 166 300 Z", Plain(Hue("cream")));
        // Chosen here but drawn at the very end. Cheering lifts the hands to about y 170, sadness
        // brings them to y 196 beside the face, and watching rests them on the belly at y 280.
        string arms = mood > 0 ? "M80 244 Q40 220 34 168 M184 244 Q218 220 226 172" : mood < 0 ? "M82 250 Q58 226 84 196 M182 250 Q206 226 180 196" : "M82 248 Q62 270 92 280 M182 248 Q202 270 172 280";
        void Ears()
        {
            foreach (int side in new[] { -1, 1 })
            {
                c.Save();
                // Mirrors about x 132, the middle of the head: with side -1, x 52 becomes 264 - 52
                // = 212. One set of paths thus gives both ears.
                c.Scale(side, 1, 132, 0);
                c.Path("M52 84 Q42 18 62 8 Q94 24 100 60 Z", Plain(edge).Pen(14));
                c.Path("M52 84 Q42 18 62 8 Q94 24 100 60 Z", Plain(Hue("orange")));
                c.Path("M62 66 Q58 36 66 28 Q82 40 84 58 Z", Plain(Hue("pink-light")));
                c.Restore();
            }
        }
        // Before the head, which covers the roots of the ears.
        Ears();
        c.DrawOval(132, 128, 98, 84, Plain(edge));
        c.DrawOval(132, 128, 90, 76, Filled(Mix("orange-light", "orange", 0.4f), Hue("orange"), 50, 206));
        c.DrawOval(132, 166, 54, 36, Plain(Hue("cream")));
        // Arches stand for eyes squeezed shut with joy; the other two moods get open eyes.
        if (mood > 0) c.Path("M74 126 Q90 100 106 126 M158 126 Q174 100 190 126", Plain(Hue("ink")).Pen(11));
        else PimzoZazIzeveAnimals.Eyes(c, 132, 118, 42, 23);
        // The outer ends lie 10 lower than the inner ones, which makes the brows look worried.
        if (mood < 0) c.Path("M68 88 L104 78 M196 88 L160 78", Plain(edge).Pen(9));
        c.DrawOval(132, 150, 13, 9, Plain(Hue("ink")));
        // One mouth for each mood: open with teeth, a small smile with a tooth, or a curve bent
        // the other way with a tear below the left eye. The teeth follow the mouth, or it would
        // cover them.
        if (mood > 0)
        {
            c.Path("M104 166 Q132 212 160 166 Z", Plain(Hue("red-dark")));
            c.DrawRect(122, 166, 20, 12, Plain(SKColors.White));
        }
        else if (mood == 0)
        {
            c.Path("M110 166 Q132 184 154 166", Plain(Hue("ink")).Pen(7));
            c.DrawRect(124, 172, 16, 13, Plain(SKColors.White));
        }
        else
        {
            c.Path("M114 186 Q132 168 150 186", Plain(Hue("ink")).Pen(7));
            c.Path("M66 140 Q52 166 66 176 Q82 166 66 140 Z", Plain(Hue("sky")));
        }
        // The arms come last, so raised hands lie over the head. The pens of 38 and 24 share one
        // path and leave a rim of 7 on each side.
        c.Path(arms, Plain(edge).Pen(38));
        c.Path(arms, Plain(Hue("orange")).Pen(24));
    }
}
