/*
 * Paints the balls, glasses, obstacles and scenery of the bar in code. Sprites and Pictures list
 * what is made, each entry with a name, a size and the method that paints it. Most sprites go
 * through Piece, which lets a painter count in the sprite's own pixels, while board, wall and
 * counter are painted in hundredths of their width and height. Form, Shard and Eyes hold what
 * several painters share. No state passes between painters, so what matters is the order of
 * strokes within one: the later covers the earlier.
 */
using SkiaSharp;
using static Art.Brush;

namespace Art;

/// <summary>A juice bar with glasses that think they are safe.</summary>
sealed class UlvikRezurErSprites : GameSprites
{
    /// <summary>
    /// Both Glass and Juice use this outline, so the juice fits the glass exactly. It counts in
    /// pixels of a 260 by 400 sprite, so those two entries must keep the same size.
    /// </summary>
    const string Bowl = "M32 24 L228 24 Q226 176 178 214 Q154 232 130 232 Q106 232 82 214 Q34 176 32 24 Z";

    protected override string Game => "ulvikrezurer";

    /// <summary>
    /// The size given to Piece must be the one its painter counts in, or the drawing is cut off or
    /// leaves a gap. Board is no Piece, since it paints in hundredths.
    /// </summary>
    protected override IEnumerable<Drawn> Sprites =>
    [
        Piece("ball", 200, 200, Ball), Piece("ballface", 200, 200, BallFace),
        Piece("glass", 260, 400, Glass), Piece("juice", 260, 400, Juice), Piece("bail", 260, 120, c => c.Path("M26 114 Q60 20 130 20 Q200 20 234 114", Plain(Hue("slate")).Pen(9))),
        Piece("calm", 200, 140, Calm), Piece("scared", 200, 140, Scared), Piece("laugh", 200, 140, Laugh),
        Piece("shard1", 120, 140, c => Shard(c, "M12 20 L100 8 L76 128 L40 96 Z")), Piece("shard2", 120, 100, c => Shard(c, "M10 14 L108 30 L60 90 Z")),
        Piece("shard3", 140, 120, c => Shard(c, "M10 60 L64 10 L128 40 L104 108 L36 104 Z")), Piece("base", 200, 90, c => Shard(c, "M86 8 L114 8 L116 48 Q158 56 164 78 L36 78 Q42 56 84 48 Z")),
        new("board", 200, 80, Board, 30), Piece("nail", 80, 80, Nail), Piece("hook", 60, 60, c => c.DrawCircle(30, 30, 19, Plain(Hue("slate")).Pen(10))),
        Piece("knife", 440, 110, Knife), Piece("balloon", 420, 480, Balloon), Piece("weight", 160, 120, Weight), Piece("hub", 100, 100, Hub),
        Piece("aim", 24, 60, c => c.DrawRoundRect(5, 8, 14, 40, 7, 7, Plain(SKColors.White))),
        Piece("window", 700, 760, Window), Piece("bunting", 800, 190, Bunting), Piece("plant", 240, 320, Plant), Piece("lemon", 150, 130, Lemon),
    ];

    protected override IEnumerable<Drawn> Pictures =>
    [
        new("wall", 256, 256, Wall),
        new("counter", 512, 512, Counter),
    ];

    /// <summary>Painted in its own pixels.</summary>
    static Drawn Piece(string name, int width, int height, Action<SKCanvas> paint) => new(name, width, height, c =>
    {
        // A painter's canvas measures 100 by 100 whatever the size of the sprite. For the knife,
        // 440 by 110, x = 440 and y = 110 both land on 100, so its corner meets the corner of the
        // sprite.
        c.Scale(100f / width, 100f / height);
        paint(c);
    });

    /// <summary>
    /// The hue needs a "-dark" and a "-light" companion. The edge is stroked first and lies half
    /// outside the path, so the fill hides its inner half: an edge of 12 shows as 6. Paths must
    /// leave that much room to the border of the sprite. The fill runs from the lighter tone at
    /// "above" to the plain hue at "below".
    /// </summary>
    static void Form(SKCanvas c, string hue, string path, float edge = 12, float above = 0, float below = 200)
    {
        c.Path(path, Plain(Hue(hue + "-dark")).Pen(edge));
        c.Path(path, Filled(Mix(hue, hue + "-light", 0.35f), Hue(hue), above, below));
    }

    static SKPaint Ink(float width) => Plain(Hue("ink")).Pen(width);

    // White, since each ball has a colour of its own.
    static void Ball(SKCanvas c)
    {
        // The grey disc shows as a rim 8 wide around the white one, and stays darker than the rest
        // whatever colour the ball is given.
        c.DrawCircle(100, 100, 94, Plain(new SKColor(150, 150, 160)));
        c.DrawCircle(100, 100, 86, Filled(SKColors.White, new SKColor(205, 205, 215), 20, 190));
    }

    /// <summary>The light on it softens the ball's own colour, which is as pure as can be.</summary>
    static void BallFace(SKCanvas c)
    {
        c.DrawCircle(100, 100, 88, Filled(SKColors.White.WithAlpha(120), SKColors.White.WithAlpha(40), 14, 186));
        c.DrawOval(70, 46, 26, 14, Plain(SKColors.White.WithAlpha(170)));
        foreach (float x in new[] { 72f, 128f })
        {
            c.DrawOval(x, 96, 19, 24, Plain(SKColors.White));
            c.DrawCircle(x, 106, 11, Plain(Hue("ink")));
        }
        c.Path("M52 70 L88 80 M148 70 L112 80", Ink(9));
        // The white stroke is 16 wide and the ink on it 8, which leaves 4 of white on either side,
        // so that the mouth stands out from a ball of any colour.
        c.Path("M74 138 Q100 158 126 138", Plain(SKColors.White).Pen(16));
        c.Path("M74 138 Q100 158 126 138", Ink(8));
    }

    static void Glass(SKCanvas c)
    {
        // Only the colour of this paint is read; each stroke below makes a paint of its own with
        // its own width.
        SKPaint edge = Plain(Mix("teal-dark", "slate", 0.3f));
        const string stem = "M118 228 L142 228 L140 330 Q186 342 194 380 L66 380 Q74 342 120 330 Z";
        c.Path(stem, Plain(edge.Color).Pen(9));
        c.Path(stem, Filled(new SKColor(255, 255, 255, 240), Mix("teal-light", "white", 0.4f), 230, 380));
        // The bowl is filled before its edge is drawn, unlike the stem. This fill is nearly clear
        // and could not hide the inner half of the stroke, so the edge shows at its full 9. The
        // bowl reaches down to 232 and the stem begins at 228, so no gap opens between them.
        c.Path(Bowl, Plain(SKColors.White.WithAlpha(50)));
        c.Path(Bowl, Plain(edge.Color).Pen(9));
        c.Path("M54 46 Q58 130 84 178", Plain(SKColors.White.WithAlpha(215)).Pen(13));
        c.Path("M206 50 L204 78", Plain(SKColors.White.WithAlpha(190)).Pen(10));
    }

    // White, since each glass has a colour of its own.
    static void Juice(SKCanvas c)
    {
        // The clip holds until Restore, and keeps the juice inside the bowl.
        c.Save();
        using SKPath bowl = SKPath.ParseSvgPathData(Bowl);
        c.ClipPath(bowl, antialias: true);
        // The surface is a wave: it rises to 58 in the left half and sinks to 74 in the right. The
        // shape is wider and deeper than the bowl on purpose, since the clip cuts it to fit.
        c.Path("M0 66 Q66 50 130 66 Q194 82 260 66 L260 240 L0 240 Z", Filled(SKColors.White, new SKColor(225, 215, 225), 60, 230));
        c.Restore();
    }

    /// <summary>
    /// The pupil has 0.45 of the eye's radius and is moved by the look, where a negative lookY is
    /// upwards. It must not leave the eye: for Scared 13.5 + 11 = 24.5, inside the ring, which
    /// begins at 27.5.
    /// </summary>
    static void Eyes(SKCanvas c, float size, float lookX, float lookY)
    {
        foreach (float x in new[] { 62f, 138f })
        {
            c.DrawCircle(x, 52, size, Plain(SKColors.White));
            c.DrawCircle(x, 52, size, Ink(5));
            c.DrawCircle(x + lookX, 52 + lookY, size * 0.45f, Plain(Hue("ink")));
        }
    }

    static void Calm(SKCanvas c)
    {
        Eyes(c, 25, 0, 5);
        c.Path("M32 26 L92 26 L92 46 L32 46 Z M108 26 L168 26 L168 46 L108 46 Z", Plain(SKColors.White.WithAlpha(0)));
        // The lids must come after Eyes, since they cross the upper part of the eyeballs, which
        // reach from 27 to 77.
        c.Path("M36 42 L88 42 M112 42 L164 42", Ink(8));
        c.Path("M78 106 Q104 120 130 100", Ink(8));
    }

    static void Scared(SKCanvas c)
    {
        Eyes(c, 30, 0, -11);
        c.DrawOval(100, 110, 19, 22, Plain(Hue("ink")));
        c.DrawOval(100, 119, 11, 9, Plain(Hue("red")));
    }

    /// <summary>
    /// The eyes are squeezed shut to two arcs, so Eyes is not used. The dark mouth comes first, for
    /// tongue and teeth lie on it.
    /// </summary>
    static void Laugh(SKCanvas c)
    {
        c.Path("M34 62 Q60 28 88 62 M112 62 Q140 28 166 62", Ink(10));
        c.Path("M58 84 L142 84 Q138 134 100 134 Q62 134 58 84 Z", Plain(Hue("ink")));
        c.Path("M76 120 Q100 100 124 120 Q112 132 100 132 Q88 132 76 120 Z", Plain(Hue("red")));
        c.Path("M68 88 L132 88 L130 98 L70 98 Z", Plain(SKColors.White));
    }

    /// <summary>
    /// The path counts in the pixels of its own sprite and must stay at least 4.5 from the border,
    /// half the edge. The shading always runs from 0 to 120, so a splinter of height 90 does not
    /// reach the last tone.
    /// </summary>
    static void Shard(SKCanvas c, string path)
    {
        c.Path(path, Plain(Mix("teal-dark", "slate", 0.3f)).Pen(9));
        c.Path(path, Filled(new SKColor(255, 255, 255, 235), Mix("teal-light", "white", 0.3f), 0, 120));
    }

    static void Board(SKCanvas c)
    {
        // The corner radii differ because the sprite is 200 by 80: 8 hundredths of the width and
        // 20 of the height are both 16 pixels, which makes the corner round.
        c.DrawRoundRect(3, 5, 94, 90, 8, 20, Plain(Mix("brown", "brown-dark", 0.6f)));
        c.DrawRoundRect(6, 12, 88, 74, 6, 16, Filled(Mix("orange-light", "brown-light", 0.4f), Mix("orange", "brown", 0.55f), 10, 90));
        c.DrawRoundRect(12, 18, 76, 10, 3, 5, Plain(SKColors.White.WithAlpha(90)));
        c.DrawRoundRect(16, 54, 68, 6, 2, 3, Plain(Mix("brown", "brown-dark", 0.2f).WithAlpha(120)));
    }

    static void Nail(SKCanvas c)
    {
        c.DrawCircle(40, 40, 32, Plain(Mix("brown", "brown-dark", 0.6f)));
        c.DrawCircle(40, 40, 25, Filled(Hue("yellow-light"), Hue("yellow"), 10, 70));
        c.DrawOval(33, 31, 9, 6, Plain(SKColors.White.WithAlpha(210)));
    }

    static void Knife(SKCanvas c)
    {
        const string blade = "M150 18 L420 18 Q436 20 426 40 Q380 92 270 94 L150 94 Z";
        c.Path(blade, Plain(Hue("slate")).Pen(11));
        c.Path(blade, Filled(SKColors.White, Mix("sky-light", "grey", 0.5f), 10, 95));
        c.Path("M168 78 L272 78 Q360 74 406 36", Plain(SKColors.White).Pen(9));
        // The handle comes after the blade, so that its edge covers the blade's outline where the
        // two meet at x = 150.
        Form(c, "red", "M22 16 L150 12 L150 62 L30 62 Q10 58 10 38 Q10 20 22 16 Z", 11, 0, 70);
        c.DrawCircle(52, 38, 8, Plain(Hue("yellow")));
        c.DrawCircle(112, 37, 8, Plain(Hue("yellow")));
    }

    static void Balloon(SKCanvas c)
    {
        Form(c, "pink", "M210 84 Q392 84 392 246 Q392 376 244 434 L262 462 L158 462 L176 434 Q28 376 28 246 Q28 84 210 84 Z", 14, 60, 440);
        c.Path("M76 260 Q72 176 136 146", Plain(SKColors.White.WithAlpha(190)).Pen(22));
        // The plate spans 36 to 86 and is painted last, so it hides the top of the balloon's
        // outline, which begins at 77.
        c.DrawRoundRect(14, 36, 392, 50, 18, 18, Plain(Mix("brown", "brown-dark", 0.6f)));
        c.DrawRoundRect(22, 43, 376, 35, 13, 13, Filled(Hue("yellow-light"), Hue("yellow"), 40, 80));
    }

    static void Weight(SKCanvas c)
    {
        c.DrawCircle(80, 30, 18, Plain(Hue("slate")).Pen(11));
        // The body covers the foot of the ring, so the ring seems to be fixed in it.
        Form(c, "violet", "M40 48 L120 48 L146 110 L14 110 Z", 11, 40, 120);
    }

    static void Hub(SKCanvas c)
    {
        c.DrawCircle(50, 50, 40, Plain(Hue("red-dark")));
        c.DrawCircle(50, 50, 32, Plain(Hue("red")));
        c.DrawCircle(50, 50, 12, Plain(SKColors.White));
    }

    static void Window(SKCanvas c)
    {
        c.DrawRoundRect(20, 20, 660, 700, 40, 40, Plain(Mix("orange", "brown", 0.5f)));
        c.DrawRoundRect(32, 32, 636, 676, 32, 32, Plain(Hue("cream")));
        // Everything up to Restore is the view, cut to the round pane from 66 to 634. Sky and
        // hills reach beyond the pane, so that no gap shows at its edge.
        c.Save();
        c.ClipRoundRect(new SKRoundRect(new SKRect(66, 66, 634, 674), 18), antialias: true);
        c.DrawRect(60, 60, 580, 620, Filled(Mix("sky", "sky-light", 0.6f), Mix("sky-light", "white", 0.6f), 60, 520));
        c.DrawCircle(510, 190, 62, Plain(Hue("yellow-light")));
        foreach ((float x, float y) in new[] { (170f, 210f), (400f, 330f) })
        {
            c.DrawOval(x, y, 74, 26, Plain(SKColors.White));
            c.DrawCircle(x - 18, y - 18, 32, Plain(SKColors.White));
            c.DrawCircle(x + 26, y - 12, 25, Plain(SKColors.White));
        }
        c.Path("M60 520 Q200 400 360 500 Q480 420 640 500 L640 700 L60 700 Z", Plain(Mix("lime", "lime-light", 0.5f)));
        c.Path("M60 600 Q240 500 420 590 Q540 540 640 590 L640 700 L60 700 Z", Plain(Mix("green", "lime", 0.5f)));
        c.Restore();
        // The bars cross in the middle of the 700 by 760 sprite. They come after Restore, over the
        // view, and the sill then covers the lower end of the frame.
        c.Path("M350 66 L350 674 M66 380 L634 380", Plain(Hue("cream")).Pen(24));
        c.DrawRoundRect(0, 704, 700, 44, 18, 18, Plain(Mix("orange", "brown", 0.5f)));
        c.DrawRoundRect(8, 710, 684, 22, 11, 11, Plain(Hue("cream")));
    }

    static void Bunting(SKCanvas c)
    {
        string[] hues = ["red", "yellow", "teal", "pink", "orange", "sky", "lime", "violet"];
        for (int i = 0; i < hues.Length; i++)
        {
            // The flags follow the sagging cord painted below: in the middle, at x = 400, both are
            // at 44, and at the first flag, x = 50, both are near 20. Eight flags 100 apart fill
            // the width of 800, so another hue needs a wider sprite, and a new 800 here and in the
            // cord.
            float x = 50 + i * 100, top = 14 + 30 * MathF.Sin(MathF.PI * x / 800);
            // Invariant keeps the decimal point; a comma from the system's culture would be read
            // as a separator in the path.
            c.Path(FormattableString.Invariant($"M{x - 40} {top} L{x + 40} {top} L{x} {top + 96} Z"), Plain(Hue(hues[i])).Pen(6));
            c.Path(FormattableString.Invariant($"M{x - 40} {top} L{x + 40} {top} L{x} {top + 96} Z"), Plain(Hue(hues[i])));
            c.DrawCircle(x, top + 30, 10, Plain(SKColors.White.WithAlpha(200)));
        }
        c.Path("M0 12 Q400 76 800 12", Plain(Hue("white")).Pen(9));
    }

    static void Plant(SKCanvas c)
    {
        Form(c, "green", "M116 214 Q40 190 20 96 Q90 104 116 180 Q96 80 130 14 Q162 90 132 184 Q160 110 222 108 Q206 196 128 214 Z", 10, 20, 220);
        // The pot covers the foot of the leaves, which reach down to 214, and the rim then covers
        // the upper edge of the pot.
        Form(c, "orange", "M62 208 L184 208 L166 306 L80 306 Z", 11, 200, 310);
        c.Path("M54 204 L192 204", Plain(Hue("orange-dark")).Pen(26));
        c.Path("M56 204 L190 204", Plain(Hue("orange-light")).Pen(15));
    }

    static void Lemon(SKCanvas c)
    {
        Form(c, "yellow", "M10 66 Q26 60 34 44 Q56 14 84 18 Q118 22 126 54 Q132 66 142 70 Q130 78 122 92 Q104 118 74 114 Q40 110 30 84 Q24 72 10 66 Z", 9, 10, 130);
        c.Path("M52 46 Q62 34 78 34", Plain(SKColors.White.WithAlpha(200)).Pen(9));
    }

    static void Wall(SKCanvas c)
    {
        c.DrawRect(0, 0, 100, 100, Plain(Mix("teal-light", "white", 0.42f)));
        // One light and one darker stripe make up the tile, with a dot in the middle of each. No
        // dot touches the border, so tiles set side by side join without a seam.
        c.DrawRect(0, 0, 50, 100, Plain(Mix("teal-light", "white", 0.5f)));
        foreach ((float x, float y) in new[] { (25f, 25f), (75f, 75f) }) c.DrawCircle(x, y, 4.5f, Plain(SKColors.White.WithAlpha(130)));
    }

    /// <summary>A wooden top above bright tiles; repeated sideways.</summary>
    static void Counter(SKCanvas c)
    {
        c.DrawRect(0, 0, 100, 100, Plain(Hue("cream")));
        string[] hues = ["orange", "cream", "yellow", "cream"];
        // The hues move one column with each row, and four columns complete the pattern, so it
        // goes on sideways. The rows begin 25 apart from 20; the last starts at 96 and is cut off
        // at 100.
        for (int row = 0; row < 4; row++)
            for (int i = 0; i < 4; i++)
                c.DrawRoundRect(i * 25 + 1, 20 + row * 25 + 1, 23, 23, 3, 3, Plain(Mix(hues[(i + row) % 4], hues[(i + row) % 4] == "cream" ? "white" : "cream", 0.3f)));
        c.DrawRect(0, 0, 100, 20, Plain(Mix("brown", "brown-dark", 0.6f)));
        // The lighter wood ends at 17 and leaves 3 of the dark board as its lower edge.
        c.DrawRect(0, 0, 100, 17, Filled(Mix("orange-light", "brown-light", 0.3f), Mix("orange", "brown", 0.5f), 0, 17));
        c.DrawRect(0, 1.5f, 100, 2.5f, Plain(SKColors.White.WithAlpha(110)));
    }
}
