/*
 * Draws the sprites of the mine and lists the background beside them. Sprites and Pictures tie a
 * name and a size in pixels to a drawing method, which works in a field of 100 by 100 units
 * whatever that size is. Squirrel, claw and miner come in separate pieces, and the miner's head
 * comes once for each mood. Later strokes cover earlier ones, so the order inside a method is part
 * of the drawing.
 */
using SkiaSharp;
using static Art.Toon;

namespace Art;

/// <summary>What lies in the ground, who walks there, and the miner with his claw.</summary>
sealed class GoodMinerSprites : GameSprites
{
    protected override string Game => "goodminer";
    protected override int AtlasWidth => 2048;

    /// <summary>
    /// These golds are shared by the nuggets, the big lump and the coin, and fur by all four pieces
    /// of the squirrel, so a new shade changes them together.
    /// </summary>
    static readonly SKColor gold = new(0xff, 0xc8, 0x2e), goldLight = new(0xff, 0xe9, 0x8a), goldDark = new(0xee, 0x95, 0x1c), fur = new(0xe0, 0x7a, 0x3c), belly = new(0xff, 0xdf, 0xb8);
    /// <summary>
    /// stoneLight is also the metal of the claw, in Jaw and HookSign; whoever recolours the stones
    /// recolours the claw too.
    /// </summary>
    static readonly SKColor stone = new(0x9f, 0xab, 0xc4), stoneLight = new(0xc9, 0xd2, 0xe4), stoneDark = new(0x79, 0x85, 0xa4), iron = new(0x6c, 0x78, 0x94), wood = Hue("brown");

    /// <summary>
    /// Line widths are in units, so a bigger sprite needs a smaller number for an equal outline: 7
    /// on 130 pixels is 9.1, 5 on 200 is 10, and 3.2 on 340 is 10.9. When a size changes here, the
    /// width passed or written in its method should follow.
    /// </summary>
    protected override IEnumerable<Drawn> Sprites =>
    [
        new("diamond", 130, 130, Diamond),
        new("smallgold", 130, 130, c => Nugget(c, gold, goldLight, goldDark, 7)), new("midgold", 200, 200, c => Nugget(c, gold, goldLight, goldDark, 5)), new("biggold", 340, 340, BigGold),
        new("smallstone", 130, 130, c => Rock(c, 7)), new("midstone", 200, 200, c => Rock(c, 5)), new("bigstone", 340, 340, BigStone),
        new("smallbone", 130, 130, c => Bone(c, 7)), new("midbone", 190, 190, c => Bone(c, 5)), new("largebone", 180, 180, Skull),
        new("tnt", 220, 220, Barrel),
        new("squirreltail", 150, 170, SquirrelTail), new("squirrelbody", 130, 130, SquirrelBody), new("squirrelhead", 130, 130, SquirrelHead), new("squirrelleg", 60, 50, SquirrelLeg),
        new("handle", 90, 110, Handle), new("jaw_left", 100, 130, c => Jaw(c, 1)), new("jaw_right", 100, 130, c => Jaw(c, -1)),
        new("rope", 28, 56, Rope), new("drum", 150, 150, Drum), new("frame", 420, 250, Frame), new("crank", 120, 40, Crank),
        new("miner", 190, 190, MinerBody), new("arm", 120, 50, MinerArm), new("boot", 90, 60, Boot),
        new("calm", 220, 230, c => MinerHead(c, Calm)), new("strain", 220, 230, c => MinerHead(c, Strain)), new("glad", 220, 230, c => MinerHead(c, Glad)), new("sad", 220, 230, c => MinerHead(c, Sad)),
        new("coin", 90, 90, Coin), new("hooksign", 90, 90, HookSign), new("cloud", 260, 140, Cloud), new("drop", 30, 46, c => c.Path("M50 6 Q92 60 78 80 Q50 106 22 80 Q8 60 50 6 Z", Brush.Plain(Hue("sky")))),
        new("spark", 60, 60, c => c.Path("M50 2 Q54 46 98 50 Q54 54 50 98 Q46 54 2 50 Q46 46 50 2 Z", Brush.Plain(SKColors.White))),
        new("puff", 120, 120, c => { foreach ((float x, float y, float r) in new[] { (34f, 58f, 26f), (66f, 60f, 25f), (50f, 36f, 27f) }) c.DrawCircle(x, y, r, Brush.Plain(SKColors.White)); }),
        new("chip", 50, 50, c => c.Shape("M14 30 L60 10 L88 62 L40 90 Z", White, 0)),
        new("post", 170, 190, Post),
        new("dot", 40, 88, c => c.DrawRoundRect(20, 10, 60, 80, 30, 16, Brush.Plain(SKColors.White))),
    ];

    /// <summary>
    /// The size must be the one by which GoodMinerGround.Paint divides, or its pixels no longer fit
    /// the picture.
    /// </summary>
    protected override IEnumerable<Drawn> Pictures => [new("ground", 1080, 1920, GoodMinerGround.Paint)];

    static void Facet(SKCanvas c, string path, SKColor color) => c.Path(path, Brush.Plain(color));

    /// <summary>
    /// The body is filled without an outline, facets go over it, and the outline comes last to
    /// cover their outer borders. Neighbouring facets share their corners, such as 38 44; if only
    /// one of them is moved, the body shows through the gap. No facet covers the centre, which
    /// keeps the middle colour.
    /// </summary>
    static void Nugget(SKCanvas c, SKColor middle, SKColor light, SKColor dark, float line)
    {
        const string edge = "M16 44 L32 16 L62 9 L86 28 L93 60 L74 88 L40 92 L12 72 Z";
        c.Shape(edge, middle, 0);
        Facet(c, "M32 16 L62 9 L60 36 L38 44 Z", light);
        Facet(c, "M16 44 L32 16 L38 44 L28 62 Z", SKColors.White.WithAlpha(70));
        Facet(c, "M60 36 L86 28 L93 60 L68 62 Z", middle);
        Facet(c, "M68 62 L93 60 L74 88 L40 92 L46 70 Z", dark);
        Facet(c, "M28 62 L46 70 L40 92 L12 72 Z", dark.WithAlpha(150));
        c.Path(edge, Brush.Plain(Ink).Pen(line));
        c.Shine(44, 27, 9, 4);
    }

    /// <summary>
    /// The same order as in Nugget, with an edge of its own. The six-cornered face from 46 36 over
    /// 74 58 to 26 46 is not drawn: it is the gold of the body left free between the facets.
    /// </summary>
    static void BigGold(SKCanvas c)
    {
        const string edge = "M8 48 L18 24 L40 18 L52 6 L76 12 L92 34 L95 62 L82 84 L58 94 L30 91 L10 74 Z";
        c.Shape(edge, gold, 0);
        Facet(c, "M18 24 L40 18 L46 36 L26 46 Z", goldLight);
        Facet(c, "M40 18 L52 6 L76 12 L70 30 L46 36 Z", new(0xff, 0xf4, 0xbb));
        Facet(c, "M70 30 L92 34 L95 62 L74 58 Z", new(0xff, 0xb9, 0x28));
        Facet(c, "M74 58 L95 62 L82 84 L58 94 L56 74 Z", goldDark);
        Facet(c, "M30 72 L56 74 L58 94 L30 91 L10 74 Z", new(0xf4, 0xa2, 0x22));
        Facet(c, "M8 48 L26 46 L30 72 L10 74 Z", goldLight.WithAlpha(130));
        c.Path(edge, Brush.Plain(Ink).Pen(3.2f));
        c.Shine(56, 17, 8, 3.4f);
        c.Shine(30, 30, 4, 2);
    }

    /// <summary>
    /// The edge is written twice, first to fill and at the end to outline, and both must stay
    /// alike. The crack scales with the outline: 4.2 for a line of 7, 3 for a line of 5.
    /// </summary>
    static void Rock(SKCanvas c, float line)
    {
        c.Shape("M10 62 Q8 34 30 20 Q54 4 78 22 Q98 42 91 70 Q82 92 48 92 Q16 92 10 62 Z", stone, 0);
        Facet(c, "M22 40 Q32 20 54 18 Q66 18 70 26 Q44 26 32 50 Q20 54 22 40 Z", stoneLight);
        Facet(c, "M58 88 Q84 84 90 58 Q94 84 72 92 Z", stoneDark);
        c.Stroke("M56 46 L66 58 L60 70 M66 58 L78 56", line * 0.6f, stoneDark);
        c.Path("M10 62 Q8 34 30 20 Q54 4 78 22 Q98 42 91 70 Q82 92 48 92 Q16 92 10 62 Z", Brush.Plain(Ink).Pen(line));
    }

    static void BigStone(SKCanvas c)
    {
        const string edge = "M7 58 Q6 38 20 28 Q28 10 50 8 Q76 4 86 26 Q98 42 94 66 Q88 90 60 93 Q28 98 14 82 Q6 74 7 58 Z";
        c.Shape(edge, stone, 0);
        Facet(c, "M18 46 Q24 20 52 16 Q68 14 74 24 Q50 26 38 38 Q28 50 24 60 Q15 60 18 46 Z", stoneLight);
        Facet(c, "M40 90 Q84 86 92 52 Q98 84 66 92 Z", stoneDark);
        c.Stroke("M52 40 L62 52 L56 66 L64 76 M62 52 L76 50 M30 66 L40 72", 2.4f, stoneDark);
        foreach ((float x, float y) in new[] { (46f, 56f), (76f, 66f), (34f, 80f) }) c.DrawCircle(x, y, 2.6f, Brush.Plain(stoneDark));
        c.Path(edge, Brush.Plain(Ink).Pen(3.2f));
    }

    /// <summary>
    /// Four facets are drawn, but six are seen: the upper right corner and the lower left flank are
    /// the sky blue of the body left bare.
    /// </summary>
    static void Diamond(SKCanvas c)
    {
        const string edge = "M24 16 L76 16 L96 42 L50 94 L4 42 Z";
        c.Shape(edge, Hue("sky"), 0);
        Facet(c, "M24 16 L50 16 L34 42 L4 42 Z", new(0xd8, 0xf6, 0xff));
        Facet(c, "M50 16 L76 16 L66 42 L34 42 Z", SKColors.White);
        Facet(c, "M34 42 L66 42 L50 94 Z", new(0x9c, 0xe6, 0xff));
        Facet(c, "M66 42 L96 42 L50 94 Z", Hue("blue"));
        c.Path(edge, Brush.Plain(Ink).Pen(7));
        c.Shine(28, 27, 8, 3);
    }

    /// <summary>
    /// The outline is a fat bone in ink under a thin one in ivory. With a line of 7 the knobs have
    /// radii of 15.5 and 8.5, and the shaft is 25 and 11 high. All ink must come before all ivory,
    /// or lines would cross the joints. The line must stay below 18, or no ivory is left in the
    /// shaft.
    /// </summary>
    static void Bone(SKCanvas c, float line)
    {
        SKColor ivory = new(0xff, 0xf6, 0xe2);
        c.Save();
        // The bone is laid out level and turned about the centre; Restore takes the turn off the
        // canvas again.
        c.RotateDegrees(-38, 50, 50);
        (float x, float y)[] knobs = [(15, 40), (15, 60), (85, 40), (85, 60)];
        foreach ((float x, float y) in knobs) c.DrawCircle(x, y, 12 + line / 2, Brush.Plain(Ink));
        c.DrawRect(14, 41 - line / 2, 72, 18 + line, Brush.Plain(Ink));
        foreach ((float x, float y) in knobs) c.DrawCircle(x, y, 12 - line / 2, Brush.Plain(ivory));
        c.DrawRect(14, 41 + line / 2, 72, 18 - line, Brush.Plain(ivory));
        c.Stroke("M28 55 H74", line * 0.5f, new(0xdd, 0xc9, 0xa4));
        c.Restore();
    }

    static void Skull(SKCanvas c)
    {
        SKColor ivory = new(0xff, 0xf6, 0xe2);
        c.Shape("M10 44 Q10 10 50 9 Q90 10 90 44 Q90 62 76 66 L74 88 Q50 96 26 88 L24 66 Q10 62 10 44 Z", ivory, 5.5f);
        foreach (float x in new[] { 33f, 67f }) c.DrawOval(x, 46, 11, 13, Brush.Plain(Ink));
        c.Path("M50 56 L56 68 L44 68 Z", Brush.Plain(Ink));
        c.Stroke("M40 78 V90 M50 78 V92 M60 78 V90", 4, new(0xc9, 0xb4, 0x90));
    }

    static void Barrel(SKCanvas c)
    {
        // Fuse and spark come first, so that the barrel hides the lower end of the fuse.
        c.Stroke("M50 16 Q56 2 72 8", 6, wood);
        c.Path("M76 0 L80 7 L88 5 L83 12 L88 19 L80 17 L74 23 L73 14 L66 10 L74 8 Z", Brush.Plain(Hue("yellow")));
        c.Shape("M20 18 Q50 10 80 18 Q92 52 80 90 Q50 98 20 90 Q8 52 20 18 Z", Hue("red"), 5);
        c.Path("M15 30 Q50 22 85 30 L87 38 Q50 30 13 38 Z M13 70 Q50 78 87 70 L85 78 Q50 86 15 78 Z", Brush.Plain(iron));
        c.DrawRoundRect(16, 41, 68, 26, 5, 5, Brush.Plain(new(0xff, 0xf6, 0xe2)));
        // The letters TNT as plain strokes, so no font is needed.
        c.Stroke("M22 47 H38 M30 47 V62 M42 62 V47 L57 62 V47 M62 47 H78 M70 47 V62", 4.6f);
        // The outline once more, since the hoops stick out over the sides: at height 30 a hoop
        // ends at 85 and the side is near 83.5, and a pen of 5 reaches to about 86.
        c.Path("M20 18 Q50 10 80 18 Q92 52 80 90 Q50 98 20 90 Q8 52 20 18 Z", Brush.Plain(Ink).Pen(5));
    }

    // Squirrels look to the left.
    static void SquirrelTail(SKCanvas c)
    {
        c.Shape("M14 92 Q40 98 62 84 Q96 62 90 30 Q82 2 56 8 Q36 14 40 34 Q56 30 56 44 Q54 58 30 64 Q10 70 14 92 Z", fur, 5.5f);
        c.Stroke("M30 82 Q66 76 74 46 Q76 28 64 22", 7, belly);
    }

    static void SquirrelBody(SKCanvas c)
    {
        c.Shape("M50 8 Q86 16 90 54 Q92 90 54 92 Q14 94 12 62 Q14 18 50 8 Z", fur, 6);
        c.DrawOval(36, 64, 17, 21, Brush.Plain(belly));
    }

    static void SquirrelLeg(SKCanvas c) => c.Shape("M14 40 Q30 12 66 18 Q92 26 88 56 Q84 86 46 84 Q8 84 14 40 Z", fur, 10);

    static void SquirrelHead(SKCanvas c)
    {
        c.Shape("M58 34 Q54 6 70 4 Q88 12 80 40 Z", fur, 6);
        c.Shape("M34 34 Q26 8 40 4 Q58 10 58 34 Z", fur, 6);
        // The head goes over the feet of both ears, so it must follow them.
        c.Shape("M50 24 Q88 24 90 58 Q86 92 48 92 Q12 92 8 64 Q10 26 50 24 Z", fur, 6);
        c.DrawOval(32, 74, 23, 14, Brush.Plain(belly));
        // The teeth start at 78, and the mouth drawn after them hides their upper edge.
        c.Path("M24 78 H36 V90 H24 Z", Brush.Plain(White));
        c.Stroke("M24 78 V89 M30 78 V89 M36 78 V89", 2.4f);
        c.Stroke("M14 76 Q30 84 46 74", 4);
        c.DrawOval(12, 64, 7, 5.5f, Brush.Plain(Ink));
        foreach (float x in new[] { 26f, 54f })
        {
            c.DrawOval(x, 50, 8, 10.5f, Brush.Plain(Ink));
            c.DrawCircle(x - 3, 46, 3.4f, Brush.Plain(White));
        }
        c.DrawOval(66, 68, 8, 5.5f, Brush.Plain(Hue("pink").WithAlpha(170)));
    }

    static void Handle(SKCanvas c)
    {
        c.Oval(50, 20, 18, 15, iron, 7);
        c.DrawOval(50, 20, 7, 5, Brush.Plain(Ink));
        c.Box(16, 34, 68, 50, 18, Hue("red"), 7);
        c.DrawCircle(50, 59, 10, Brush.Plain(Hue("yellow")));
        c.DrawCircle(50, 59, 10, Brush.Plain(Ink).Pen(5));
    }

    /// <summary>A curved tooth that hangs from its upper, inner corner.</summary>
    static void Jaw(SKCanvas c, int side)
    {
        // Mirrored about the middle, x becomes 100 - x: the upper corner at 66 lies at 34 in the
        // right jaw. The white gleam is mirrored too, and so stays on the outer side of both.
        if (side < 0) c.Scale(-1, 1, 50, 50);
        c.Shape("M66 6 Q90 10 88 28 Q46 34 40 58 Q42 76 78 86 Q70 98 50 94 Q10 84 12 52 Q18 14 66 6 Z", stoneLight, 6);
        c.Stroke("M62 17 Q28 26 24 54", 5, SKColors.White);
    }

    static void Rope(SKCanvas c)
    {
        c.DrawRect(0, 0, 100, 100, Brush.Plain(new(0x8a, 0x5a, 0x33)));
        c.DrawRect(18, 0, 64, 100, Brush.Plain(new(0xf0, 0xcf, 0x93)));
        // The strands are 50 apart, so that pieces set end to end go on without a break: after 40
        // and 90 the next piece brings 140. Both stay clear of the upper and lower edge, where
        // they would be cut.
        c.Stroke("M14 40 L86 10 M14 90 L86 60", 11, new(0xb9, 0x84, 0x4d));
    }

    static void Drum(SKCanvas c)
    {
        c.Oval(50, 50, 45, 45, wood, 6);
        c.Oval(50, 50, 30, 30, new(0xf0, 0xcf, 0x93), 4);
        // Apart from this cross all is round, so it alone shows when the drum is turned. Its arms
        // end at the rim of the coil, at radius 30, and the hub covers their crossing.
        c.Stroke("M50 20 V80 M20 50 H80", 6, new(0xb9, 0x84, 0x4d));
        c.Oval(50, 50, 9, 9, iron, 5);
    }

    static void Crank(SKCanvas c)
    {
        c.Box(6, 30, 84, 40, 18, iron, 10);
        c.DrawCircle(86, 50, 12, Brush.Plain(Ink));
    }

    /// <summary>Two trestles and the plank on which all stands.</summary>
    static void Frame(SKCanvas c)
    {
        // The sprite is wider than high, so a unit would be 4.2 pixels across but 2.5 down. After
        // this it is 4.2 both ways, circles and lines keep their shape, and the visible height
        // ends near 59.5.
        c.Scale(1, 420f / 250);
        foreach (int side in new[] { -1, 1 })
        {
            string leg = $"M{50 + side * 8} 12 L{50 + side * 21} 46";
            // Ink of 8 under orange of 5 leaves a rim of 1.5 on each side. The plank comes later
            // and covers the feet.
            c.Stroke(leg, 8);
            c.Stroke(leg, 5, Hue("orange"));
        }
        c.Box(2, 44, 96, 11, 3, wood, 2);
        c.Stroke("M22 46 V53 M44 46 V53 M63 46 V53 M82 46 V53", 1, Hue("brown-dark"));
    }

    static void MinerBody(SKCanvas c)
    {
        c.Shape("M14 96 L12 44 Q16 18 50 16 Q84 18 88 44 L86 96 Z", Hue("red"), 5);
        c.Shape("M20 96 L20 58 Q50 66 80 58 L80 96 Z", Hue("blue"), 5);
        c.Limb("M30 22 L30 58 M70 22 L70 58", 11, Hue("blue"));
        // The buttons sit at 60, where the straps meet the trousers, and hide the join.
        foreach (float x in new[] { 30f, 70f }) c.DrawCircle(x, 60, 5, Brush.Plain(Hue("yellow")));
    }

    static void MinerArm(SKCanvas c)
    {
        c.Box(4, 18, 66, 60, 26, Hue("red"), 8);
        // Units are not square here: on 120 by 50 pixels, radii of 16 and 34 come to about 19 and
        // 17 pixels, an almost round hand.
        c.Oval(80, 50, 16, 34, Skin, 8);
    }

    static void Boot(SKCanvas c) => c.Shape("M20 10 L66 10 L68 44 Q94 50 92 88 L16 88 Z", Hue("brown-dark"), 8);

    /// <summary>
    /// Every mood shares this head, so only the features differ between the sprites. The face is
    /// called after the beard, since the mouths lie on it, and before nose and helmet, which cover
    /// whatever a face draws in their place.
    /// </summary>
    static void MinerHead(SKCanvas c, Action<SKCanvas> face)
    {
        foreach (int side in new[] { -1, 1 }) c.Oval(50 + side * 37, 56, 8, 10, Skin, 4.5f);
        c.Shape("M16 46 Q18 28 50 28 Q82 28 84 46 L84 66 Q80 88 50 88 Q20 88 16 66 Z", Skin, 4.5f);
        // The beard, below everything that moves in the face.
        c.Shape("M14 54 Q24 62 30 62 Q40 56 50 60 Q60 56 70 62 Q76 62 86 54 Q92 84 68 92 Q60 99 50 96 Q40 99 32 92 Q8 84 14 54 Z", Hue("orange"), 4.5f);
        face(c);
        c.Oval(50, 58, 8, 7, new(0xff, 0xb8, 0x96), 4);
        c.Shape("M10 40 Q12 6 50 5 Q88 6 90 40 Q50 30 10 40 Z", Hue("yellow"), 4.5f);
        c.Oval(50, 21, 11, 10, new(0xff, 0xfb, 0xd8), 4.5f);
    }

    /// <summary>
    /// look moves only the white glint: -2.5 lifts it for Calm, 2 lowers it for Sad. Up to about 4
    /// either way it stays inside the dark of the eye.
    /// </summary>
    static void Eyes(SKCanvas c, float look)
    {
        foreach (float x in new[] { 34f, 66f })
        {
            c.DrawOval(x, 48, 6, 7.5f, Brush.Plain(Ink));
            c.DrawCircle(x + 1.6f, 48 + look, 2.4f, Brush.Plain(White));
        }
    }

    static void Calm(SKCanvas c)
    {
        Eyes(c, -2.5f);
        c.Stroke("M41 74 Q50 80 59 74", 4);
    }

    static void Strain(SKCanvas c)
    {
        // Eyes pressed shut, as two arrowheads that point at the nose; this face and Glad draw
        // their own eyes and don't call Eyes.
        c.Stroke("M26 44 L39 49 L26 54 M74 44 L61 49 L74 54", 4);
        c.Box(36, 70, 28, 12, 5, White, 3.6f);
        c.Stroke("M45 71 V81 M55 71 V81", 2.4f);
    }

    static void Glad(SKCanvas c)
    {
        c.Stroke("M25 51 Q33 39 41 51 M59 51 Q67 39 75 51", 4.4f);
        c.Path("M34 69 Q50 74 66 69 Q64 90 50 90 Q36 90 34 69 Z", Brush.Plain(Hue("red-dark")));
        c.DrawOval(50, 84, 8, 4.5f, Brush.Plain(Hue("pink")));
    }

    static void Sad(SKCanvas c)
    {
        Eyes(c, 2);
        c.Stroke("M26 40 L38 36 M74 40 L62 36", 3.6f);
        // Heights grow downwards, so the bend at 70 pulls the middle up to 75 while the corners
        // hang at 80. In Calm the bend lies below the corners, and the mouth smiles.
        c.Stroke("M41 80 Q50 70 59 80", 4);
        c.Path("M74 54 Q82 66 76 70 Q68 68 74 54 Z", Brush.Plain(Hue("sky")));
    }

    static void Coin(SKCanvas c)
    {
        c.Oval(50, 50, 43, 43, goldDark, 7);
        // The bright disc sits 2 higher than the dark one, which leaves a rim of 6 above and 10
        // below, as if the coin were thick.
        c.DrawCircle(50, 48, 35, Brush.Plain(gold));
        c.Path("M50 24 L57 41 L75 42 L61 54 L66 72 L50 62 L34 72 L39 54 L25 42 L43 41 Z", Brush.Plain(goldLight));
    }

    static void HookSign(SKCanvas c)
    {
        c.Stroke("M50 8 V42", 15);
        c.Stroke("M50 8 V42", 7, new(0xf0, 0xcf, 0x93));
        c.Limb("M50 44 Q16 50 24 88", 13, stoneLight);
        c.Limb("M50 44 Q84 50 76 88", 13, stoneLight);
        // The red knob comes last, over the place where rope and both hooks meet.
        c.Oval(50, 40, 16, 13, Hue("red"), 6);
    }

    static void Cloud(SKCanvas c)
    {
        SKColor grey = new(0x8f, 0x97, 0xb8);
        // As in Frame, this makes units square, so the circles stay round; the visible height ends
        // near 53.8, just below the flat base at 50. The grey is opaque, so overlaps don't show.
        c.Scale(1, 260f / 140);
        foreach ((float x, float y, float r) in new[] { (24f, 34f, 16f), (48f, 24f, 20f), (74f, 32f, 17f) }) c.DrawCircle(x, y, r, Brush.Plain(grey));
        c.DrawRoundRect(10, 32, 80, 18, 9, 9, Brush.Plain(grey));
    }

    /// <summary>It tells which shaft this is.</summary>
    static void Post(SKCanvas c)
    {
        c.Box(43, 48, 14, 50, 3, wood, 4);
        // The board hides the top of the post, which reaches up to 48 behind it. It is left blank:
        // no number is part of the picture.
        c.Box(6, 10, 88, 48, 10, new(0xf0, 0xcf, 0x93), 4.5f);
    }
}
