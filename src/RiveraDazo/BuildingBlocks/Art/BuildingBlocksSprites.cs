/*
 * Draws the pictures of the game with paths and ovals, in hundredths of the picture's width and
 * height, whatever its size in pixels. Sprites and Pictures pair a name and a size with a paint
 * method; shared parts such as Fur and Head build up the bear in its several states. Later strokes
 * cover earlier ones, so the order of the calls decides what lies in front. Hint leaves these
 * units: it lays a whole level out in hundredths of a metre, and At and Picture place the single
 * things in it.
 */
using System.Globalization;
using System.Text;
using SkiaSharp;
using static Art.Brush;

namespace Art;

/// <summary>A small bear, honey, lavender hills at sunrise, wooden toys, and for each level a picture of its finished way.</summary>
sealed class BuildingBlocksSprites : GameSprites
{
    /// <summary>
    /// The part of a level that a hint shows, in metres with y up: from -2.8 to 2.8 across, and
    /// from 3.5 down to -2.
    /// </summary>
    const float Left = -2.8f, Top = 3.5f, Wide = 5.6f, High = 5.5f;
    /// <summary>
    /// Pixels for a metre, which makes a hint 728 by 715 pixels.
    /// </summary>
    const int HintScale = 130;

    protected override string Game => "buildingblocks";

    /// <summary>
    /// Reads the map anew at each use. The order is that of the level prefabs, on which the hint
    /// numbers rest.
    /// </summary>
    ToyLevel[] Levels => BuildingBlocksLevels.Read(LevelMap("riveradazo/buildingblocks/"));

    /// <summary>
    /// Blocks that share a sprite name are drawn once, with the look of the first, so one name must
    /// stand for one look.
    /// </summary>
    protected override IEnumerable<Drawn> Sprites =>
    [
        .. Levels.SelectMany(level => level.blocks).DistinctBy(block => block.Sprite).Select(block => block.Drawn()),
        new("ground", 240, 240, Ground, 60),
        new("shelf", 160, 40, c => { c.DrawRoundRect(1, 4, 98, 92, 9, 36, Plain(Hue("brown-dark"))); c.DrawRoundRect(3, 12, 94, 64, 7, 28, Filled(Hue("brown-light"), Hue("brown"))); }, 18),
        new("lavender", 70, 90, Lavender),
        new("stone", 200, 200, Stone),
        new("bearbody", 150, 140, c => { Fur(c, 50, 50, 47, 47); c.DrawOval(58, 58, 28, 32, Plain(Hue("brown-light"))); }),
        new("bearhead", 180, 160, c => Head(c, "M56 40 m-5 0 a5 6.5 0 1 0 10 0 a5 6.5 0 1 0 -10 0 M80 40 m-4.5 0 a4.5 6.5 0 1 0 9 0 a4.5 6.5 0 1 0 -9 0", isOpen: false)),
        new("bearleg", 60, 80, c => { Fur(c, 48, 44, 34, 42); Fur(c, 58, 78, 40, 20); }),
        new("beararm", 56, 90, c => Fur(c, 50, 50, 38, 45)),
        new("bearfat", 300, 290, Fat),
        new("beardead", 220, 250, Dead),
        new("soul", 240, 250, Soul),
        new("honey", 170, 180, Honey),
        new("bee", 90, 80, Bee),
        new("balloonred", 110, 240, c => Balloon(c, "red")), new("balloonyellow", 110, 240, c => Balloon(c, "yellow")), new("balloonteal", 110, 240, c => Balloon(c, "teal")),
        new("cloud", 400, 180, c => c.Path("M14 88 A18 28 0 0 1 16 44 A20 36 0 0 1 46 24 A18 30 0 0 1 74 42 A15 24 0 0 1 86 88 Z", Plain(SKColors.White.WithAlpha(190)))),
        new("tree", 260, 360, Tree),
        new("glad", 400, 400, c => { Badge(c, "yellow"); c.Translate(17, 20); c.Scale(0.66f, 0.62f); Head(c, GladEyes, isOpen: true); }),
        new("sad", 400, 400, c => { Badge(c, "teal"); c.Translate(17, 20); c.Scale(0.66f, 0.62f); Head(c, DeadEyes, isOpen: false); }),
    ];

    /// <summary>
    /// Both hold a capital Q or L, by which Head knows that it must draw lines instead of filling
    /// shapes.
    /// </summary>
    const string GladEyes = "M50 43 Q56 32 62 43 M74 43 Q80 32 86 43", DeadEyes = "M50 34 L62 46 M62 34 L50 46 M74 34 L86 46 M86 34 L74 46";

    protected override IEnumerable<Drawn> Pictures =>
    [
        new("sky", 16, 256, c => c.DrawRect(0, 0, 100, 100, Filled(Mix("orange-light", "pink-light", 0.45f), Hue("cream"), 0, 75))),
        new("farhills", 1024, 512, c => Hills(c, Mix("purple-light", "pink-light", 0.35f), 0)),
        new("nearhills", 1024, 512, c => Hills(c, Mix("lime-light", "green-light", 0.4f), 0.4f)),
        new("river", 256, 128, River),
        new("box", 512, 512, Box),
        .. Levels.Select((level, i) => new Drawn("hint" + (i + 1), (int)(Wide * HintScale), (int)(High * HintScale), c => Hint(c, level))),
    ];

    /// <summary>
    /// The dark oval shows as a rim of 4 around the lighter one, so both radii must be larger than
    /// 4. The shading runs over the height of this one part.
    /// </summary>
    static void Fur(SKCanvas canvas, float x, float y, float wide, float high)
    {
        canvas.DrawOval(x, y, wide, high, Plain(Hue("brown-dark")));
        canvas.DrawOval(x, y, wide - 4, high - 4, Filled(Mix("brown", "orange", 0.28f), Hue("brown"), y - high, y + high));
    }

    /// <summary>It looks to the right, where the honey is.</summary>
    static void Head(SKCanvas canvas, string eyes, bool isOpen)
    {
        // Ears come first, so that the head covers their lower halves.
        foreach (int x in new[] { 22, 72 })
        {
            Fur(canvas, x, 20, 15, 17);
            canvas.DrawOval(x + 1, 22, 7, 8, Plain(Hue("brown-light")));
        }
        Fur(canvas, 49, 55, 45, 43);
        canvas.DrawOval(70, 68, 25, 20, Plain(Hue("brown-light")));
        canvas.DrawOval(74, 57, 9, 6.5f, Plain(Hue("ink")));
        canvas.DrawOval(72, 55, 3, 2, Plain(SKColors.White.WithAlpha(180)));
        foreach (int x in new[] { 34, 91 }) canvas.DrawOval(x, 62, 6, 5, Plain(Hue("pink", 0.65f)));
        // Round eyes are made of arcs alone, without Q or L. They are filled and get a white
        // glint, while eyes of lines are drawn with a pen.
        bool areLines = eyes.Contains('Q') || eyes.Contains('L');
        canvas.Path(eyes, areLines ? Plain(Hue("ink")).Pen(4.5f) : Plain(Hue("ink")));
        if (!areLines) foreach (int x in new[] { 59, 82 }) canvas.DrawCircle(x, 37.5f, 2.2f, Plain(SKColors.White));
        if (isOpen)
        {
            canvas.DrawOval(70, 76, 11, 9, Plain(Hue("ink")));
            canvas.DrawOval(70, 80, 7, 4, Plain(Hue("red")));
        }
        else canvas.Path("M60 73 Q68 81 78 73", Plain(Hue("ink")).Pen(3.5f));
    }

    /// <summary>
    /// Moves before it scales, so x and y count in the units of the caller. In Fat, the middle of
    /// the face at (49, 55) lands at about (50, 31).
    /// </summary>
    static void HeadAt(SKCanvas canvas, float x, float y, float scale, string eyes, bool isOpen)
    {
        canvas.Save();
        canvas.Translate(x, y);
        canvas.Scale(scale);
        Head(canvas, eyes, isOpen);
        canvas.Restore();
    }

    /// <summary>Round as a ball, and full of honey.</summary>
    static void Fat(SKCanvas canvas)
    {
        // Feet lie behind the body, paws and head in front of it.
        foreach (int x in new[] { 30, 70 }) Fur(canvas, x, 92, 15, 8);
        Fur(canvas, 50, 64, 46, 33);
        canvas.DrawOval(52, 68, 31, 23, Plain(Hue("brown-light")));
        foreach (int x in new[] { 10, 90 }) Fur(canvas, x, 58, 9, 14);
        HeadAt(canvas, 23, 0, 0.56f, GladEyes, isOpen: true);
        // Closed for the filling only. The outline below leaves out the Z, so no line runs across
        // the top of the honey.
        canvas.Path("M50 47 Q54 58 57 49 Q61 62 65 49 Q68 56 70 47 Z", Plain(Hue("yellow")));
        canvas.Path("M50 47 Q54 58 57 49 Q61 62 65 49 Q68 56 70 47", Plain(Hue("yellow-dark")).Pen(1.6f));
    }

    static void Dead(SKCanvas canvas)
    {
        foreach (int x in new[] { 14, 86 }) Fur(canvas, x, 46, 12, 12);
        foreach (int x in new[] { 34, 66 }) Fur(canvas, x, 90, 13, 9);
        Fur(canvas, 50, 72, 30, 21);
        canvas.DrawOval(52, 74, 18, 14, Plain(Hue("brown-light")));
        HeadAt(canvas, 14, 2, 0.7f, DeadEyes, isOpen: false);
        // After the head, as it hangs from the mouth: the middle of the mouth's line, near (68,
        // 77) in the head, comes to about (62, 56) here.
        canvas.DrawRoundRect(62, 54, 8, 14, 4, 4, Plain(Hue("red")));
    }

    static void Soul(SKCanvas canvas)
    {
        SKColor edge = Mix("sky", "violet", 0.3f);
        // The side mirrors the wing about the middle: its first point is at 28 for -1 and at 72
        // for 1.
        foreach (int side in new[] { -1, 1 })
        {
            string wing = FormattableString.Invariant($"M{50 + side * 22} 58 Q{50 + side * 52} 24 {50 + side * 47} 52 Q{50 + side * 50} 66 {50 + side * 36} 66 Q{50 + side * 32} 74 {50 + side * 20} 70 Z");
            // Half of the pen's width falls inside the shape, where the white covers it, so a rim
            // of 2 is left. The body and the halo get their edges in the same way.
            canvas.Path(wing, Plain(edge).Pen(4));
            canvas.Path(wing, Plain(SKColors.White));
        }
        const string body = "M26 50 Q26 20 50 20 Q74 20 74 50 L76 94 Q68 84 62 93 Q56 100 50 92 Q44 100 38 93 Q32 84 24 94 Z";
        foreach (int x in new[] { 32, 68 }) { canvas.DrawCircle(x, 26, 10, Plain(edge)); canvas.DrawCircle(x, 26, 8, Plain(SKColors.White)); }
        canvas.Path(body, Plain(edge).Pen(4));
        canvas.Path(body, Filled(SKColors.White, Mix("sky-light", "white", 0.5f)));
        canvas.Path("M38 44 Q42 50 46 44 M56 44 Q60 50 64 44", Plain(Hue("ink")).Pen(3));
        canvas.DrawOval(51, 54, 5, 3.5f, Plain(Hue("ink")));
        canvas.Path("M45 61 Q51 67 57 61", Plain(Hue("ink")).Pen(2.6f));
        canvas.DrawOval(50, 7, 20, 5, Plain(Hue("yellow-dark")).Pen(6));
        canvas.DrawOval(50, 7, 20, 5, Plain(Hue("yellow")).Pen(3));
    }

    static void Honey(SKCanvas canvas)
    {
        // The pot is drawn before the drip, which hides its open top.
        const string pot = "M20 34 Q2 62 22 92 Q50 102 78 92 Q98 62 80 34 Z";
        canvas.Path(pot, Plain(Hue("orange-dark")).Pen(6));
        canvas.Path(pot, Filled(Mix("orange", "red", 0.2f), Hue("orange-dark"), 30, 110));
        canvas.DrawRoundRect(20, 52, 60, 30, 12, 12, Plain(Hue("cream")));
        canvas.Path("M50 77 C32 64 40 52 50 60 C60 52 68 64 50 77 Z", Plain(Hue("red")));
        const string drip = "M12 30 Q12 16 50 16 Q88 16 88 30 Q88 40 80 40 Q76 54 70 42 L58 42 Q54 50 49 42 L36 42 Q32 62 25 42 Q12 42 12 30 Z";
        canvas.Path(drip, Plain(Hue("yellow-dark")).Pen(5));
        canvas.Path(drip, Filled(Hue("yellow-light"), Hue("yellow"), 12, 44));
        canvas.DrawOval(36, 24, 12, 3, Plain(SKColors.White.WithAlpha(200)));
    }

    static void Bee(SKCanvas canvas)
    {
        // Wings first, so that the body covers their lower ends.
        foreach (int x in new[] { 38, 58 }) canvas.DrawOval(x, 26, 14, 22, Plain(SKColors.White.WithAlpha(210)));
        canvas.DrawOval(48, 62, 38, 28, Plain(Hue("ink")));
        canvas.DrawOval(48, 62, 34, 24, Plain(Hue("yellow")));
        // The stripes run from 40 to 84 and so keep within the dark oval, which spans 34 to 90.
        foreach (int x in new[] { 36, 54 }) canvas.DrawRoundRect(x, 40, 9, 44, 4, 4, Plain(Hue("ink")));
        canvas.DrawCircle(74, 58, 4, Plain(Hue("ink")));
    }

    /// <summary>
    /// The hue needs a -dark and a -light partner in the palette. String and knot go first, so the
    /// balloon, which ends at 51, covers the tip of the knot at 48.
    /// </summary>
    static void Balloon(SKCanvas canvas, string hue)
    {
        canvas.Path("M50 52 Q40 70 52 82 Q58 92 50 100", Plain(Hue("slate")).Pen(2.5f));
        canvas.Path("M42 54 L58 54 L50 48 Z", Plain(Hue(hue + "-dark")));
        canvas.DrawOval(50, 26, 46, 25, Plain(Hue(hue + "-dark")));
        canvas.DrawOval(50, 26, 42, 23, Filled(Mix(hue, hue + "-light", 0.4f), Hue(hue), 0, 50));
        canvas.DrawOval(34, 16, 10, 5, Plain(SKColors.White.WithAlpha(190)));
    }

    /// <summary>Heavy, and in a bad mood.</summary>
    static void Stone(SKCanvas canvas)
    {
        canvas.DrawCircle(50, 50, 49, Plain(Hue("ink")));
        canvas.DrawCircle(50, 50, 45, Filled(Mix("violet", "slate", 0.5f), Mix("slate", "ink", 0.35f)));
        canvas.DrawOval(32, 24, 13, 7, Plain(SKColors.White.WithAlpha(90)));
        canvas.Path("M22 36 L42 46 M78 36 L58 46", Plain(Hue("ink")).Pen(6));
        // The pupils sit 2 below the middle of the eyes, which makes the stone look down.
        foreach (int x in new[] { 34, 66 }) { canvas.DrawOval(x, 53, 8, 9, Plain(SKColors.White)); canvas.DrawCircle(x, 55, 4, Plain(Hue("ink"))); }
        canvas.Path("M36 78 Q50 66 64 78", Plain(Hue("ink")).Pen(5));
    }

    static void Ground(SKCanvas canvas)
    {
        // Both shapes run past the lower edge, so their round corners are cut off there and the
        // sides go straight down.
        canvas.DrawRoundRect(0, 0, 100, 112, 14, 14, Plain(Mix("purple-dark", "brown-dark", 0.6f)));
        canvas.DrawRoundRect(3, 3, 94, 112, 12, 12, Plain(Mix("orange-light", "brown", 0.42f)));
        // The tufts keep within 17 of either side and the edge between them is straight, because
        // levels draw this picture sliced, at many widths.
        canvas.Path("M0 15 Q0 0 15 0 H85 Q100 0 100 15 V16 Q96 24 91.7 16 Q87 24 83 16 H17 Q13 24 8.3 16 Q4 24 0 16 Z", Plain(Hue("green-dark")));
        canvas.Path("M2 13 Q2 2 14 2 H86 Q98 2 98 13 H2 Z", Plain(Mix("lime", "green", 0.45f)));
    }

    static void Lavender(SKCanvas canvas)
    {
        canvas.Path("M50 100 V40 M50 96 Q30 80 26 52 M50 96 Q72 80 76 50", Plain(Hue("green-dark")).Pen(5));
        foreach ((float x, float y) in new[] { (50f, 8f), (50f, 22f), (50f, 36f), (25f, 28f), (26f, 42f), (77f, 24f), (76f, 38f) })
        {
            canvas.DrawOval(x, y, 10, 9, Plain(Hue("violet-dark")));
            // Smaller and 1 higher than the dark oval, so the rim is 1 above and 3 below, like a
            // shadow.
            canvas.DrawOval(x, y - 1, 8, 7, Plain(Mix("violet", "purple", 0.5f)));
        }
    }

    static void Tree(SKCanvas canvas)
    {
        canvas.DrawRoundRect(44, 55, 12, 45, 4, 4, Plain(Mix("brown", "brown-light", 0.4f)));
        // The factor makes up for the tall picture of 260 by 360: a size of 30 becomes 78 by about
        // 82 pixels, nearly round.
        foreach ((float x, float y, float size) in new[] { (30f, 44f, 26f), (70f, 42f, 27f), (50f, 24f, 30f), (50f, 48f, 26f) }) canvas.DrawOval(x, y, size, size * 0.76f, Plain(Mix("green-light", "lime", 0.35f)));
        canvas.DrawOval(42, 18, 13, 7, Plain(Hue("lime-light", 0.7f)));
    }

    static void Badge(SKCanvas canvas, string hue)
    {
        // Twelve petals, 30 degrees apart. They reach from 1 to 31 and the disc begins at 7, so 6
        // of each stands out.
        for (int i = 0; i < 12; i++)
        {
            canvas.Save();
            canvas.RotateDegrees(i * 30, 50, 50);
            canvas.DrawRoundRect(40, 1, 20, 30, 9, 9, Plain(Hue(hue)));
            canvas.Restore();
        }
        canvas.DrawCircle(50, 50, 43, Plain(Hue(hue + "-dark")));
        canvas.DrawCircle(50, 50, 40, Plain(Hue("cream")));
    }

    static void River(SKCanvas canvas)
    {
        // One wave is 50 long, so two fit and both sides end at the same height, which lets the
        // picture repeat. The water below is the same curve 7 lower, and the strip between them is
        // the foam.
        canvas.Path("M0 12 Q12.5 0 25 12 T50 12 T75 12 T100 12 V100 H0 Z", Plain(Hue("white", 0.8f)));
        canvas.Path("M0 19 Q12.5 7 25 19 T50 19 T75 19 T100 19 V100 H0 Z", Plain(Mix("teal", "sky", 0.5f).WithAlpha(225)));
        canvas.Path("M12 52 H30 M60 68 H84", Plain(SKColors.White.WithAlpha(110)).Pen(5));
    }

    /// <summary>The toy box: planks side by side.</summary>
    static void Box(SKCanvas canvas)
    {
        canvas.DrawRect(0, 0, 100, 100, Plain(Mix("brown-light", "orange-light", 0.5f)));
        // Planks are 25 high. The grain moves to the right with each, and its last line ends at
        // 95, still inside the picture.
        for (int i = 0; i < 4; i++)
        {
            canvas.DrawRect(0, i * 25, 100, 1.4f, Plain(Hue("brown", 0.5f)));
            canvas.Path(FormattableString.Invariant($"M{8 + i * 17} {i * 25 + 9} h26 M{50 + i * 9} {i * 25 + 17} h18"), Plain(Hue("brown", 0.3f)).Pen(0.9f));
        }
    }

    /// <summary>Whole waves, so that the picture can stand beside itself.</summary>
    static void Hills(SKCanvas canvas, SKColor color, float shift)
    {
        var path = new StringBuilder("M0 100 ");
        // Includes 100, so that the last point lies on the right edge, at the height of the first.
        for (int x = 0; x <= 100; x++)
        {
            // A whole turn across the picture; the second sine makes two. Any shift therefore
            // keeps the ends level and merely moves the hills along. Heights stay between 2 and
            // 34, as the waves add up to 16 at most around 18.
            float turn = (x / 100f + shift) * MathF.Tau;
            path.Append(CultureInfo.InvariantCulture, $"L{x} {18 - 11 * MathF.Sin(turn) - 5 * MathF.Sin(turn * 2 + 1)} ");
        }
        canvas.Path(path + "L100 100 Z", Plain(color));
    }

    /// <summary>The way as it should become.</summary>
    static void Hint(SKCanvas canvas, ToyLevel level)
    {
        canvas.DrawRect(0, 0, 100, 100, Plain(Hue("cream")));
        // From here on in hundredths of a metre, y down.
        canvas.Scale(1 / Wide, 1 / High);
        // Brings the level's point (-2.8, 3.5) to the upper left corner. The level's origin then
        // lies 50 hundredths across and about 64 down.
        canvas.Translate(-Left * 100, Top * 100);
        // Water from 1.7 metres below zero, wider than the picture. It comes before the grounds,
        // which stand in it.
        canvas.DrawRect(-300, 170, 600, 100, Plain(Mix("teal", "sky", 0.5f)));
        foreach ((float left, float right, float top) in level.grounds)
        {
            // Four metres deep, which passes the lower edge of the picture for tops up to 2, so
            // the lower corners don't show.
            canvas.DrawRoundRect(left * 100, -top * 100, (right - left) * 100, 400, 12, 12, Plain(Mix("orange-light", "brown", 0.42f)));
            canvas.DrawRoundRect(left * 100, -top * 100, (right - left) * 100, 18, 9, 9, Plain(Mix("lime", "green", 0.45f)));
        }
        // The angle changes its sign because y runs down here: the canvas turns clockwise, the
        // level's degrees the other way.
        foreach ((float x, float y, float width, float degrees) in level.shelves)
            At(canvas, x, y, () => { canvas.RotateDegrees(-degrees); canvas.DrawRoundRect(-width * 50, -9, width * 100, 18, 8, 8, Plain(Hue("brown"))); });
        foreach ((float x, float y, float size) in level.stones) Picture(canvas, Stone, x, y, size, size);
        // Blocks stand at their To place, the solved one; the prefab starts them at From.
        foreach (ToyBlock block in level.blocks) At(canvas, block.ToX, block.ToY, () => block.Paint(canvas));
        // Raised by about half its height of 0.85, so that the pot stands on the ground.
        Picture(canvas, Honey, level.honey, level.TopAt(level.honey) + 0.42f, 0.8f, 0.85f);
        Picture(canvas, c => HeadAt(c, 0, 0, 1, GladEyes, isOpen: true), level.bear, level.TopAt(level.bear) + 0.45f, 0.85f, 0.78f);
    }

    /// <summary>
    /// Fits a picture of 100 by 100 units into a size in metres, around its middle. A width of 0.8
    /// makes it 80 hundredths wide, from 40 left of x to 40 right. The shift must follow the
    /// scaling, as its 50 counts in the picture's own units.
    /// </summary>
    static void Picture(SKCanvas canvas, Action<SKCanvas> paint, float x, float y, float wide, float high) => At(canvas, x, y, () =>
    {
        canvas.Scale(wide, high);
        canvas.Translate(-50, -50);
        paint(canvas);
    });

    /// <summary>
    /// Takes metres with y up and paints around that point. Restoring the canvas afterwards keeps
    /// one thing's move, turn or scale from reaching the next.
    /// </summary>
    static void At(SKCanvas canvas, float x, float y, Action paint)
    {
        canvas.Save();
        canvas.Translate(x * 100, -y * 100);
        paint();
        canvas.Restore();
    }
}
