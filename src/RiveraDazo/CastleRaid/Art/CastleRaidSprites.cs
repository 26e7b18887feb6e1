/*
 * Draws the game's pictures with paths, circles and boxes. Sprites and Pictures list each piece
 * with its size and its painter; Make takes the files from the base class and gives some of them a
 * description. Piece scales the canvas, so that a painter can work in the pixels of its own piece.
 * Fighter serves both armies and the sleeper, with hue, step, face and headgear as the choices.
 * Painters work from back to front, so the order of their calls decides what is hidden.
 */
using System.IO;
using SkiaSharp;
using static Art.Brush;

namespace Art;

/// <summary>A summer meadow from above, an army in blue below it, and a castle full of red helmets.</summary>
sealed class CastleRaidSprites : GameSprites
{
    protected override string Game => "castleraid";

    /// <summary>Tiles of surfaces, and what grows between its borders: these count in the pixels of a level.</summary>
    static readonly Dictionary<string, string> descriptions = new()
    {
        ["blades"] = "repeated: true", ["earth"] = "repeated: true",
        ["rock"] = Grows("rock", 76), ["slot"] = Grows("slot", 28), ["rail"] = Grows("rail", 20),
    };

    /// <summary>
    /// The border is the same on all four sides. A painter has to keep corners and marks inside it,
    /// since the part between is what grows.
    /// </summary>
    static string Grows(string name, int border) => $"pixelsPerUnit: 1.6\nsprites: [{{name: {name}, border: [{border}, {border}, {border}, {border}]}}]";

    /// <summary>
    /// Matches by file name without the extension, and passes other files on unchanged. Whoever
    /// renames such a piece must rename its key in descriptions too.
    /// </summary>
    public override IEnumerable<GeneratedFile> Make() =>
        base.Make().Select(file => descriptions.TryGetValue(Path.GetFileNameWithoutExtension(file.path), out string said) ? file with { description = said } : file);

    /// <summary>
    /// A level finds these inside one sheet, as in sprites.png$banner. The pieces ending in -left
    /// and -right differ from the plain one only in their step.
    /// </summary>
    protected override IEnumerable<Drawn> Sprites =>
    [
        Piece("soldier", 120, 140, c => Fighter(c, "blue", 0, Brave)), Piece("soldier-left", 120, 140, c => Fighter(c, "blue", -1, Brave)), Piece("soldier-right", 120, 140, c => Fighter(c, "blue", 1, Brave)),
        Piece("soldier-hit", 120, 140, c => Fighter(c, "blue", 1, Shouting)), Piece("soldier-cheer", 120, 140, c => Fighter(c, "blue", 0, Cheering, armsUp: true)), Piece("sleeper", 120, 140, c => Fighter(c, "teal", 0, Asleep)),
        Piece("foe", 120, 140, c => Fighter(c, "red", 0, Grim, horns: true)), Piece("foe-left", 120, 140, c => Fighter(c, "red", -1, Grim, horns: true)), Piece("foe-right", 120, 140, c => Fighter(c, "red", 1, Grim, horns: true)),
        Piece("foe-hit", 120, 140, c => Fighter(c, "red", 1, Shouting, horns: true)), Piece("foe-cheer", 120, 140, c => Fighter(c, "red", 0, Cheering, horns: true, armsUp: true)),
        Piece("blot-blue", 160, 120, c => Blot(c, "blue")), Piece("blot-red", 160, 120, c => Blot(c, "red")),
        Piece("tuft", 120, 100, Tuft), Piece("blade", 30, 60, c => c.Path("M15 58 Q0 30 15 2 Q30 30 15 58 Z", Filled(Hue("lime"), Hue("green"), 0, 60))),
        Piece("gate", 240, 100, c => Gate(c, "yellow", "orange")), Piece("gate-flash", 240, 100, c => Gate(c, "white", "yellow")), Piece("toll", 240, 100, c => Gate(c, "pink", "red")), Piece("toll-flash", 240, 100, c => Gate(c, "white", "red")),
        Piece("thorns", 160, 160, Thorns), Piece("saw", 200, 200, Saw), Piece("stick", 480, 70, Stick),
        Piece("tent", 260, 230, Tent), Piece("flag", 120, 220, c => Flag(c, "blue")), Piece("banner", 90, 170, Banner), Piece("fire", 110, 120, Fire),
    ];

    /// <summary>
    /// A level names these as files of their own, such as wall.png. Wall, yard and fence are as
    /// large here as the level shows them: 1080 wide, and 200, 290 and 90 high.
    /// </summary>
    protected override IEnumerable<Drawn> Pictures =>
    [
        Piece("rock", 240, 240, Rock), Piece("slot", 60, 200, Slot), Piece("rail", 44, 200, Rail),
        Piece("blades", 512, 512, Blades), Piece("earth", 256, 256, Earth), Piece("meadow", 8, 8, c => c.DrawRect(0, 0, 8, 8, Plain(SKColors.White))),
        Piece("wall", 1080, 200, Wall), Piece("fence", 1080, 90, Fence), Piece("yard", 1080, 290, Yard),
    ];

    static Drawn Piece(string name, int width, int height, Action<SKCanvas> paint) => new(name, width, height, c =>
    {
        // Fits the piece's own pixels into 100 by 100: for a soldier of 120 by 140, the point 60,
        // 70 lands on 50, 50.
        c.Scale(100f / width, 100f / height);
        paint(c);
    });

    static SKPaint Ink(float width) => Plain(Hue("ink")).Pen(width);

    /// <param name="step">Which foot is in front.</param>
    static void Fighter(SKCanvas c, string hue, int step, Action<SKCanvas> face, bool horns = false, bool armsUp = false)
    {
        // The names of the shades are put together from hue, so a hue needs a -dark colour, and a
        // -light one for the helmet.
        SKPaint edge = Plain(Mix(hue + "-dark", "ink", 0.45f)).Pen(9), cloth = Filled(Hue(hue), Hue(hue + "-dark"), 70, 130);
        void Part(string path, SKPaint fill)
        {
            // The outline goes first and the fill covers its inner half, which leaves 4.5 of the 9
            // to be seen.
            c.Path(path, edge);
            c.Path(path, fill);
        }

        c.DrawOval(60, 130, 40, 8, Plain(Hue("ink", 0.22f)));
        SKPaint boot = Plain(Hue("brown-dark"));
        (float left, float right) = (120 - Math.Max(0, -step) * 12, 120 - Math.Max(0, step) * 12);
        // As y grows downwards, a smaller number raises a foot: step -1 puts the left one at 108
        // and the right one at 120, and step 0 leaves both at 120.
        c.DrawOval(45, left, 13, 11, boot);
        c.DrawOval(75, right, 13, 11, boot);
        // The arm opposite the raised foot swings up. Step 0 shares the arms of step 1, so a
        // standing fighter has one hand up at 72 as well.
        string arms = armsUp ? "M30 92 Q8 70 12 48 M90 92 Q112 70 108 48" : step < 0 ? "M32 86 Q14 92 16 106 M88 86 Q108 84 110 72" : "M32 86 Q12 84 10 72 M88 86 Q106 92 104 106";
        c.Path(arms, Plain(Mix(hue + "-dark", "ink", 0.45f)).Pen(21));
        c.Path(arms, Plain(Hue(hue)).Pen(12));
        Part("M36 76 Q26 118 40 118 H80 Q94 118 84 76 Z", cloth);
        c.Path("M34 100 H86", Plain(Hue("yellow")).Pen(7));

        Part("M60 18 Q100 18 100 58 Q100 92 60 92 Q20 92 20 58 Q20 18 60 18 Z", Plain(Mix("orange-light", "cream", 0.35f)));
        // Horns or plume come before the helmet, which then hides their roots.
        if (horns) Part("M24 36 Q4 30 6 4 Q20 20 38 22 Z M96 36 Q116 30 114 4 Q100 20 82 22 Z", Plain(Hue("cream")));
        else Part("M52 14 Q58 -2 84 4 Q74 8 70 18 Z", Plain(Hue("yellow")));
        Part("M18 54 Q16 12 60 12 Q104 12 102 54 Q60 40 18 54 Z", Filled(Mix(hue, hue + "-light", 0.45f), Hue(hue), 10, 54));
        c.Path("M34 30 Q44 21 58 21", Plain(SKColors.White.WithAlpha(170)).Pen(6));
        // The face comes last, because angry brows begin at y 50, on the helmet's rim, and the
        // sleeper's sign lies across the helmet at 22 to 40.
        face(c);
    }

    static void Eyes(SKCanvas c, float size)
    {
        foreach (int x in new[] { 44, 76 })
        {
            // The size is the radius of the white. The pupil takes 0.62 of it and the glint 0.22,
            // so size 10 gives 6.2 and 2.2.
            c.DrawCircle(x, 62, size, Plain(SKColors.White));
            c.DrawCircle(x, 61, size * 0.62f, Plain(Hue("ink")));
            c.DrawCircle(x - 2, 58, size * 0.22f, Plain(SKColors.White));
        }
    }

    static void Brave(SKCanvas c)
    {
        Eyes(c, 10);
        // The curve is pulled to 86, below its ends at 79, which makes a smile. Grim pulls it up
        // to 75 for the opposite.
        c.Path("M50 79 Q60 86 70 79", Ink(4.5f));
    }

    static void Grim(SKCanvas c)
    {
        Eyes(c, 10);
        c.Path("M32 50 L54 58 M88 50 L66 58", Ink(6));
        c.Path("M48 83 Q60 75 72 83", Ink(4.5f));
    }

    static void Shouting(SKCanvas c)
    {
        Eyes(c, 8);
        c.Path("M32 50 L54 57 M88 50 L66 57", Ink(6));
        c.DrawOval(60, 80, 13, 9, Plain(Hue("red-dark")));
        c.DrawOval(60, 84, 8, 4, Plain(Hue("pink")));
    }

    static void Cheering(SKCanvas c)
    {
        // Eyes shut with joy: the arcs are pulled up, to 52 from 64. Asleep pulls them down
        // instead, to 70.
        c.Path("M34 64 Q43 52 52 64 M68 64 Q77 52 86 64", Ink(5.5f));
        c.Path("M42 72 H78 Q76 90 60 90 Q44 90 42 72 Z", Plain(Hue("red-dark")));
        c.Path("M50 84 Q60 78 70 84 Q66 90 60 90 Q54 90 50 84 Z", Plain(Hue("pink")));
    }

    static void Asleep(SKCanvas c)
    {
        c.Path("M34 62 Q43 70 52 62 M68 62 Q77 70 86 62", Ink(5));
        c.DrawOval(60, 81, 6, 5, Plain(Hue("ink")));
        c.Path("M92 22 H108 L94 40 H110", Plain(SKColors.White).Pen(11));
        c.Path("M92 22 H108 L94 40 H110", Plain(Hue("blue-dark")).Pen(5));
    }

    /// <summary>Paint, not blood.</summary>
    static void Blot(SKCanvas c, string hue)
    {
        // The paint is not quite opaque, so it looks denser where a splash overlaps the big oval.
        SKPaint paint = Plain(Mix(hue, hue + "-light", 0.25f).WithAlpha(205));
        c.DrawOval(80, 62, 42, 26, paint);
        foreach ((float x, float y, float r) in new[] { (34f, 50f, 13f), (30f, 84f, 8f), (126f, 48f, 12f), (134f, 80f, 9f), (64f, 96f, 10f), (100f, 26f, 9f), (58f, 28f, 7f), (112f, 98f, 7f) }) c.DrawOval(x, y, r, r * 0.7f, paint);
        c.DrawOval(68, 52, 14, 6, Plain(SKColors.White.WithAlpha(90)));
    }

    static void Tuft(SKCanvas c)
    {
        for (int i = -3; i <= 3; i++)
        {
            // Feet stand 11 apart and tips 17, so the tuft fans out. The middle blade is 96 high
            // and its neighbours 75: 13 less for each step, and 8 less for an odd one. With i & 1
            // that holds for -1 and -3 too, where i % 2 would be -1.
            float foot = 60 + i * 11, tip = 60 + i * 17, height = 96 - Math.Abs(i) * 13 - (i & 1) * 8;
            // Invariant, because a height of 75 gives 58.5, and a decimal comma would split that
            // into two numbers of the path.
            c.Path(FormattableString.Invariant($"M{foot - 9} 96 Q{foot - 6} {96 - height * 0.5f} {tip} {98 - height} Q{foot + 9} {96 - height * 0.4f} {foot + 9} 96 Z"), Filled(i % 2 == 0 ? Mix("lime", "green", 0.25f) : Mix("lime", "lime-light", 0.3f), Mix("green", "green-dark", 0.35f), 98 - height, 98));
        }
    }

    static void Gate(SKCanvas c, string hue, string rim)
    {
        // The dark plate reaches down to 98 and the bright one only to 90, so 8 remain as the
        // gate's thickness.
        c.DrawRoundRect(3, 6, 234, 92, 26, 26, Plain(Hue(rim + "-dark")));
        c.DrawRoundRect(3, 2, 234, 88, 26, 26, Plain(Hue(rim)));
        // White is taken plain; another hue is mixed halfway with its -light shade, which it must
        // have.
        c.DrawRoundRect(13, 11, 214, 70, 18, 18, Filled(hue == "white" ? SKColors.White : Mix(hue, hue + "-light", 0.5f), Hue(hue), 10, 82));
        c.Path("M30 24 H92", Plain(SKColors.White.WithAlpha(170)).Pen(8));
        foreach (int x in new[] { 10, 230 })
        {
            c.DrawCircle(x, 48, 10, Plain(Hue(rim + "-dark")));
            c.DrawCircle(x, 46, 7, Plain(Hue("cream")));
        }
    }

    static void Thorns(SKCanvas c)
    {
        // All outlines come first and then all fills, so that no outline crosses a neighbouring
        // spike.
        for (int pass = 0; pass < 2; pass++)
            for (int i = 0; i < 12; i++)
            {
                c.Save();
                c.RotateDegrees(i * 30, 80, 80);
                c.Path(i % 2 == 0 ? "M66 40 L80 4 L94 40 Z" : "M68 40 L80 14 L92 40 Z", pass == 0 ? Plain(Hue("purple-dark")).Pen(8) : Plain(Mix("pink-light", "white", 0.5f)));
                c.Restore();
            }
        c.DrawCircle(80, 80, 50, Plain(Hue("purple-dark")));
        c.DrawCircle(80, 78, 44, Filled(Mix("purple", "violet", 0.3f), Hue("purple-dark"), 30, 126));
        foreach (int x in new[] { 62, 98 })
        {
            c.DrawCircle(x, 74, 12, Plain(SKColors.White));
            c.DrawCircle(x, 76, 6, Plain(Hue("ink")));
        }
        c.Path("M46 56 L74 66 M114 56 L86 66", Ink(8));
        c.Path("M58 100 L66 94 L74 100 L82 94 L90 100 L98 94 L104 100", Plain(SKColors.White).Pen(6));
    }

    static void Saw(SKCanvas c)
    {
        for (int i = 0; i < 12; i++)
        {
            c.Save();
            c.RotateDegrees(i * 30, 100, 100);
            // The tip at 108 is to the right of the middle between 76 and 122, so the teeth lean
            // one way. Their feet end beneath the disc of radius 72.
            c.Path("M76 34 L108 4 L122 36 Z", Plain(Hue("ink")).Pen(7));
            c.Path("M76 34 L108 4 L122 36 Z", Plain(Mix("grey", "white", 0.5f)));
            c.Restore();
        }
        c.DrawCircle(100, 100, 72, Plain(Hue("ink")));
        c.DrawCircle(100, 100, 67, Filled(Mix("grey", "white", 0.6f), Mix("slate", "grey", 0.4f), 30, 170));
        c.DrawCircle(100, 100, 40, Plain(Hue("red")).Pen(11));
        c.DrawCircle(100, 100, 14, Plain(Hue("ink")));
    }

    static void Slot(SKCanvas c)
    {
        c.DrawRoundRect(2, 2, 56, 196, 28, 28, Plain(Hue("slate")));
        c.DrawRoundRect(11, 11, 38, 178, 19, 19, Plain(Hue("ink")));
    }

    static void Stick(SKCanvas c)
    {
        c.DrawRoundRect(4, 10, 472, 54, 26, 26, Plain(Hue("brown-dark")));
        c.DrawRoundRect(11, 14, 458, 42, 20, 20, Filled(Mix("orange-light", "brown-light", 0.5f), Mix("brown", "orange", 0.35f), 10, 60));
        foreach (int x in new[] { 60, 130, 350, 420 }) c.DrawRect(x - 9, 14, 18, 42, Plain(Hue("red")));
        c.DrawCircle(240, 35, 30, Plain(Hue("ink")));
        c.DrawCircle(240, 34, 23, Plain(Hue("yellow")));
        c.DrawCircle(240, 34, 8, Plain(Hue("ink")));
    }

    /// <summary>A stone wall that grows: only its border stays as it is drawn.</summary>
    static void Rock(SKCanvas c)
    {
        // The dark base reaches down to 238 and the rim above it to 217, which makes the stone
        // stand up from the ground.
        c.DrawRoundRect(3, 12, 234, 226, 54, 54, Plain(Mix("slate", "ink", 0.75f)));
        c.DrawRoundRect(3, 3, 234, 214, 54, 54, Plain(Mix("slate", "ink", 0.45f)));
        c.DrawRoundRect(13, 12, 214, 194, 46, 46, Filled(Mix("grey", "white", 0.25f), Mix("grey", "slate", 0.45f), 10, 210));
        // The shine and the cracks lie in the four corners, within 76 of the edges, so they are
        // not stretched when the rock grows.
        c.Path("M34 66 Q38 36 68 32", Plain(SKColors.White.WithAlpha(190)).Pen(11));
        c.Path("M190 50 L204 66 M38 176 L56 188 M178 186 L200 172", Plain(Mix("slate", "grey", 0.2f)).Pen(8));
    }

    static void Rail(SKCanvas c)
    {
        c.DrawRoundRect(2, 2, 40, 196, 16, 16, Plain(Hue("brown-dark")));
        c.DrawRoundRect(9, 9, 26, 180, 12, 12, Plain(Mix("orange", "brown-light", 0.5f)));
        c.DrawRoundRect(12, 12, 8, 170, 4, 4, Plain(Mix("orange-light", "cream", 0.3f)));
    }

    static void Tent(SKCanvas c)
    {
        c.DrawOval(130, 208, 124, 18, Plain(Hue("ink", 0.2f)));
        c.Path("M130 30 L14 206 H246 Z", Plain(Hue("blue-dark")).Pen(14));
        c.Path("M130 30 L14 206 H246 Z", Plain(Hue("cream")));
        // The two blue panels leave the cream cloth visible between them, from 66 to 194 at the
        // foot, and the doorway then covers its middle.
        c.Path("M130 30 L14 206 H66 Z M130 30 L194 206 H246 Z", Plain(Hue("blue")));
        c.Path("M130 70 L96 206 H164 Z", Plain(Hue("blue-dark")));
        c.Path("M130 30 V6", Plain(Hue("brown-dark")).Pen(7));
        c.Path("M130 4 L166 14 L130 24 Z", Plain(Hue("yellow")));
    }

    static void Flag(SKCanvas c, string hue)
    {
        c.Path("M22 214 V12", Plain(Hue("brown-dark")).Pen(10));
        c.Path("M26 14 Q60 0 72 16 Q90 30 114 18 V84 Q90 98 72 84 Q56 70 26 84 Z", Plain(Hue(hue + "-dark")).Pen(6));
        c.Path("M26 14 Q60 0 72 16 Q90 30 114 18 V84 Q90 98 72 84 Q56 70 26 84 Z", Plain(Hue(hue)));
        c.DrawCircle(68, 50, 16, Plain(Hue("yellow")));
    }

    static void Banner(SKCanvas c)
    {
        c.Path("M6 8 H84 V150 L45 122 L6 150 Z", Plain(Hue("red-dark")).Pen(8));
        c.Path("M6 8 H84 V150 L45 122 L6 150 Z", Filled(Hue("red"), Mix("red", "red-dark", 0.5f), 0, 150));
        // Strokes the helmet and both horns; the next call repeats only the helmet's path, to fill
        // it.
        c.Path("M22 82 Q22 44 45 44 Q68 44 68 82 Z M14 40 Q20 52 30 54 M76 40 Q70 52 60 54", Plain(Hue("yellow")).Pen(6));
        c.Path("M22 82 Q22 44 45 44 Q68 44 68 82 Z", Plain(Hue("yellow")));
    }

    static void Fire(SKCanvas c)
    {
        c.Path("M18 104 L92 92 M18 92 L92 104", Plain(Hue("brown-dark")).Pen(13));
        c.Path("M55 6 Q94 48 84 78 Q78 98 55 98 Q32 98 26 78 Q22 56 40 44 Q50 30 55 6 Z", Plain(Hue("orange")));
        c.Path("M56 40 Q76 64 70 82 Q64 94 55 94 Q44 94 42 80 Q42 66 56 40 Z", Plain(Hue("yellow")));
    }

    /// <summary>
    /// The heart lies at 24, 24, so the point that a caller moves to is the upper left corner of
    /// the flower and not its middle.
    /// </summary>
    static void Flower(SKCanvas c) => Petals(c, 24, 8, 7.5f, "pink", "yellow");
    static void Daisy(SKCanvas c) => Petals(c, 18, 6, 5.5f, "white", "yellow");

    static void Petals(SKCanvas c, float middle, float away, float size, string hue, string heart)
    {
        for (int i = 0; i < 6; i++)
        {
            (float sin, float cos) = MathF.SinCos(i * MathF.Tau / 6);
            // Six petals, 60 degrees apart. For Flower they sit 8 * 1.2 = 9.6 from the heart,
            // which is drawn after them, over their inner ends.
            c.DrawCircle(middle + cos * away * 1.2f, middle + sin * away * 1.2f, size, Plain(Hue(hue)));
        }
        c.DrawCircle(middle, middle, size * 0.8f, Plain(Hue(heart)));
    }

    /// <summary>Paints something also where it leaves the tile, at the other side.</summary>
    static void Wrapped(SKCanvas c, float size, Action paint)
    {
        // Paints the tile itself and its eight neighbours: what stands at x 510 of 512 shows again
        // at -2. As paint runs nine times, random numbers must be drawn before it is passed in, or
        // the copies would not match.
        for (int x = -1; x <= 1; x++)
            for (int y = -1; y <= 1; y++)
            {
                c.Save();
                c.Translate(x * size, y * size);
                paint();
                c.Restore();
            }
    }

    static void Blades(SKCanvas c)
    {
        c.DrawRect(0, 0, 512, 512, Plain(Mix("green", "lime", 0.45f)));
        // The fixed seed gives the same meadow on each build. One more or one less Next in the
        // loop would change all the blades after it.
        var random = new Random(5);
        for (int i = 0; i < 520; i++)
        {
            (float x, float y, float lean, float height) = (random.Next(512), random.Next(512), random.Next(-9, 10), random.Next(16, 30));
            SKPaint blade = Plain(i % 3 == 0 ? Mix("green", "green-dark", 0.25f) : i % 3 == 1 ? Mix("lime", "green", 0.3f) : Mix("lime", "lime-light", 0.25f));
            string path = FormattableString.Invariant($"M{x - 4} {y} Q{x} {y - height * 0.6f} {x + lean} {y - height} Q{x + 5} {y - height * 0.5f} {x + 4} {y} Z");
            Wrapped(c, 512, () => c.Path(path, blade));
        }
        // These are not wrapped, so they must fit in the tile: the lowest, a flower at y 440, ends
        // at about 481.
        foreach ((float x, float y, bool big) in new[] { (70f, 90f, true), (116f, 122f, false), (330f, 60f, false), (420f, 300f, true), (382f, 338f, false), (180f, 330f, false), (210f, 440f, true), (60f, 420f, false) })
        {
            c.Save();
            c.Translate(x, y);
            if (big) Flower(c);
            else Daisy(c);
            c.Restore();
        }
    }

    static void Earth(SKCanvas c)
    {
        c.DrawRect(0, 0, 256, 256, Plain(Mix("orange-light", "brown-light", 0.42f)));
        var random = new Random(8);
        // The first 8 stones can have a radius of up to 13, the others up to 6, since Next leaves
        // its upper end out.
        for (int i = 0; i < 46; i++)
        {
            (float x, float y, float size) = (random.Next(256), random.Next(256), random.Next(3, i < 8 ? 14 : 7));
            SKPaint stone = Plain(i % 2 == 0 ? Mix("orange-light", "brown-light", 0.7f) : Mix("orange-light", "cream", 0.35f));
            Wrapped(c, 256, () => c.DrawOval(x, y, size, size * 0.66f, stone));
        }
    }

    /// <summary>Towers and battlements, seen from the yard.</summary>
    static void Wall(SKCanvas c)
    {
        SKColor stone = Mix("grey", "purple-light", 0.35f), dark = Mix("slate", "purple-dark", 0.5f), light = Mix("cream", "purple-light", 0.25f);
        c.DrawRect(0, 0, 1080, 200, Plain(Mix("sky-light", "sky", 0.35f)));
        void Block(float x, float top, float width)
        {
            // The light face is set in by 6 at the top and the sides. Both run on to 210, past the
            // picture's end at 200, so there is no rim at the foot.
            c.DrawRect(x, top, width, 210 - top, Plain(dark));
            c.DrawRect(x + 6, top + 6, width - 12, 210 - top, Filled(light, stone, top, 200));
        }
        // Battlements 48 wide with 28 between them. The wall drawn next hides them from 92 down.
        for (int x = -20; x < 1100; x += 76) Block(x, 58, 48);
        c.DrawRect(0, 92, 1080, 108, Plain(dark));
        c.DrawRect(0, 98, 1080, 96, Filled(light, stone, 90, 200));
        // An odd row begins 45 further right, half of the step of 90, so that the joints are
        // staggered.
        for (int row = 0; row < 3; row++)
            for (int x = row % 2 * 45 - 20; x < 1080; x += 90) c.DrawRoundRect(x, 104 + row * 31, 82, 25, 6, 6, Plain(Mix("cream", "purple-light", 0.42f + row * 0.08f)));
        foreach (int x in new[] { 60, 330, 750, 1020 })
        {
            Block(x - 70, 46, 140);
            // Three battlements, 44 wide and 54 apart, stick out by 6 on either side of the tower.
            // They run down over its face, so the window has to come after them.
            for (int i = 0; i < 3; i++) Block(x - 76 + i * 54, 24, 44);
            c.DrawRoundRect(x - 15, 96, 30, 56, 15, 15, Plain(Hue("ink", 0.75f)));
        }
        c.DrawRect(0, 190, 1080, 10, Plain(dark));
    }

    static void Yard(SKCanvas c)
    {
        c.DrawRect(0, 0, 1080, 290, Plain(Mix("purple-light", "slate", 0.25f)));
        var random = new Random(3);
        // Rows begin at -60 or -20, left of the picture, so that the shifted ones leave no gap at
        // the edge. Next gives 0 to 4, which makes a share of cream from 0.25 to 0.53.
        for (int row = 0; row < 6; row++)
            for (int x = row % 2 * 40 - 60; x < 1080; x += 80)
                c.DrawRoundRect(x + 2, row * 49 + 2, 76, 45, 12, 12, Plain(Mix("purple-light", "cream", 0.25f + random.Next(5) * 0.07f)));
        // A shade along the upper edge, drawn over the stones: ink that fades from 0.35 to nothing
        // within 40.
        c.DrawRect(0, 0, 1080, 40, new SKPaint { Shader = SKShader.CreateLinearGradient(new SKPoint(0, 0), new SKPoint(0, 40), [Hue("ink", 0.35f), Hue("ink", 0)], SKShaderTileMode.Clamp) });
    }

    static void Fence(SKCanvas c)
    {
        c.DrawRect(0, 40, 1080, 50, Plain(Mix("green", "green-dark", 0.4f)));
        // The rails come before the posts, so that the posts stand in front of them.
        c.Path("M0 34 H1080 M0 62 H1080", Plain(Hue("brown-dark")).Pen(17));
        c.Path("M0 33 H1080 M0 61 H1080", Plain(Mix("orange", "brown-light", 0.5f)).Pen(10));
        for (int x = 22; x < 1080; x += 54)
        {
            string post = FormattableString.Invariant($"M{x - 12} 84 V18 L{x} 5 L{x + 12} 18 V84 Z");
            c.Path(post, Plain(Hue("brown-dark")).Pen(7));
            c.Path(post, Filled(Mix("orange-light", "brown-light", 0.5f), Mix("orange", "brown-light", 0.6f), 0, 90));
        }
    }
}
