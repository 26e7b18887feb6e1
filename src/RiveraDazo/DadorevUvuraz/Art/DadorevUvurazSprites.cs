/*
 * Draws the sprites and the large pictures of the game in code, with SkiaSharp and the helpers of
 * Brush. Sprites pairs names and sizes with painting methods, and Piece wraps each of them so that
 * the method can count in the pixels of its own picture. Pictures does without Piece, so Tile and
 * Glade set their scale themselves. Painters work from back to front: a dark shape first, a
 * smaller or unstroked light one over it, which leaves a rim, and details last. Bubble, CubFace,
 * Eye, Ball and Shine are shared, so a change in one of them shows in several pictures.
 */
using SkiaSharp;
using static Art.Brush;

namespace Art;

/// <summary>Bubbles like fruit drops, little bears in them, their mother, and a glade in the morning.</summary>
sealed class DadorevUvurazSprites : GameSprites
{
    /// <summary>
    /// The round pieces count on 134: their middle is written as 67 in the painters, so a new value
    /// for Round means new numbers there too.
    /// </summary>
    const int Round = 134, Small = 80;

    /// <summary>Each colour has a form of its own, too, for those who cannot tell the colours apart.</summary>
    static readonly (string name, string hue, string sign)[] colours =
    [
        ("blue", "sky", "M67 34 C80 52 92 64 92 78 A25 25 0 0 1 42 78 C42 64 54 52 67 34 Z"),
        ("green", "green", "M38 92 Q34 44 96 40 Q100 96 38 92 Z"),
        ("red", "red", "M67 98 C42 80 36 68 36 56 A16 16 0 0 1 67 50 A16 16 0 0 1 98 56 C98 68 92 80 67 98 Z"),
        ("violet", "violet", "M67 36 L76 57 L98 59 L81 74 L87 96 L67 84 L47 96 L53 74 L36 59 L58 57 Z"),
        ("yellow", "yellow", "M67 40 A27 27 0 1 0 67.1 40 Z"),
        ("orange", "orange", "M67 38 L96 67 L67 96 L38 67 Z"),
    ];

    protected override string Game => "dadorevuvuraz";

    /// <summary>
    /// The colours give two sprites each, the bubble and its sign with "mark" after the name.
    /// "nest" and "wheel" come from the same painter, and "filling" is the bare shape of the lamp's
    /// bottle in white.
    /// </summary>
    protected override IEnumerable<Drawn> Sprites =>
    [
        .. colours.Select(one => Piece(one.name, Round, Round, c => Bubble(c, one.hue, one.sign))),
        .. colours.Select(one => Piece(one.name + "mark", Small, Small, c => Mark(c, one.hue, one.sign))),
        Piece("glass", Round, Round, c => Bubble(c, "purple", null)),
        Piece("stone", Round, Round, Stone), Piece("ice", Round, Round, c => Ice(c, false)), Piece("thickice", Round, Round, c => Ice(c, true)), Piece("nut", Round, Round, Nut),
        Piece("rainbow", Round, Round, Rainbow), Piece("leaf", Round, Round, Leaf), Piece("three", Round, Round, Three),
        Piece("cub", 112, 112, c => CubFace(c, Calm)), Piece("cubcalls", 112, 112, c => CubFace(c, Calls)), Piece("cubfree", 200, 220, FreeCub),
        Piece("bear", 320, 360, c => Bear(c, Mood.Calm)), Piece("bearthrows", 320, 360, c => Bear(c, Mood.Throws)), Piece("bearsad", 320, 360, c => Bear(c, Mood.Sad)),
        Piece("pot", 240, 190, Pot), Piece("nest", 200, 110, Nest), Piece("wheel", 200, 110, Nest),
        Piece("branch", 1012, 150, Branch), Piece("swap", 160, 100, Swap), Piece("dot", 48, 48, Dot),
        Piece("lamp", 130, 170, Lamp), Piece("filling", 130, 170, c => c.Path(Bottle, Plain(SKColors.White))),
        Piece("aim", Round, Round, Aim), Piece("more", Round, Round, More), Piece("tuft", 120, 70, Tuft),
    ];

    /// <summary>
    /// The three glades differ only in what they hand to Glade: three colours for the sky, two for
    /// the trees, four for the ground and the name of one for the flowers. The arrays are read by
    /// position, so their order counts.
    /// </summary>
    protected override IEnumerable<Drawn> Pictures => 
    [
        new("tile", 464, 372, Tile),
        new("morning", 540, 960, c => Glade(c, [Mix("teal-light", "sky-light", 0.4f), Mix("lime-light", "white", 0.35f), Mix("yellow-light", "cream", 0.4f)],
            [Mix("lime-light", "green", 0.25f), Mix("lime", "green", 0.5f)], [Mix("lime", "lime-light", 0.4f), Hue("lime"), Mix("lime", "green", 0.35f), Mix("green", "green-dark", 0.25f)], "pink-light")),
        new("autumn", 540, 960, c => Glade(c, [Mix("pink-light", "orange-light", 0.4f), Mix("yellow-light", "orange-light", 0.3f), Mix("yellow-light", "cream", 0.5f)],
            [Mix("yellow-light", "orange-light", 0.5f), Mix("orange-light", "orange", 0.12f)], [Mix("yellow", "lime-light", 0.6f), Mix("yellow", "lime", 0.6f), Mix("lime", "orange-light", 0.35f), Mix("green", "brown-light", 0.45f)], "orange")),
        new("winter", 540, 960, c => Glade(c, [Mix("sky-light", "blue-light", 0.4f), Mix("sky-light", "white", 0.55f), Mix("pink-light", "white", 0.7f)],
            [Mix("teal-light", "sky-light", 0.4f), Mix("teal-light", "teal", 0.35f)], [SKColors.White, Mix("sky-light", "white", 0.75f), Mix("sky-light", "white", 0.6f), Mix("sky-light", "blue-light", 0.5f)], "sky-light")),
    ];

    /// <summary>Painted in its own pixels.</summary>
    static Drawn Piece(string name, int width, int height, Action<SKCanvas> paint) => new(name, width, height, c =>
    {
        // The canvas is taken as 100 by 100 whatever the size of the picture, so the scale undoes
        // that: in a piece 134 wide, x = 67 lands at 50, the middle. It has to be set before paint
        // runs.
        c.Scale(100f / width, 100f / height);
        paint(c);
    });

    /// <summary>
    /// A dark brown line for mouths, brows and the edge of eyes.
    /// </summary>
    static SKPaint Ink(float width) => Plain(Mix("brown-dark", "ink", 0.5f)).Pen(width);
    static SKColor White(byte opacity) => SKColors.White.WithAlpha(opacity);

    /// <summary>
    /// The light sits up and to the left of the middle of a bubble. From (54, 46) to the far rim of
    /// a circle of 61 round (67, 66) it is about 24 + 61 = 85, so a radius of 84 lets the edge
    /// colour arrive just there, and Clamp holds it beyond. The middle colour lies at 0.55 * 84,
    /// about 46 pixels out.
    /// </summary>
    static SKPaint Ball(SKColor light, SKColor middle, SKColor edge, float x = 54, float y = 46, float radius = 84) => new()
    {
        IsAntialias = true, Shader = SKShader.CreateRadialGradient(new SKPoint(x, y), radius, [light, middle, edge], [0, 0.55f, 1], SKShaderTileMode.Clamp),
    };

    /// <summary>
    /// Made for a round piece and painted last, so that the gleam lies over whatever is inside the
    /// bubble.
    /// </summary>
    static void Shine(SKCanvas c)
    {
        c.Save();
        // Turns about the centre of the oval itself, so it tilts without moving; Restore then
        // keeps the tilt away from the dot and the arc.
        c.RotateDegrees(-38, 42, 34);
        c.DrawOval(42, 34, 19, 10, Plain(White(225)));
        c.Restore();
        c.DrawCircle(27, 54, 5, Plain(White(190)));
        // Both ends of this arc lie about 50 pixels from the middle (67, 67), so with its pen of 6
        // it stays inside the coloured disc.
        c.Path("M84 114 A52 52 0 0 0 114 84", Plain(White(110)).Pen(6));
    }

    /// <summary>
    /// The hue must have a "-light" and a "-dark" partner in the palette, for their names are put
    /// together here. A sign of null leaves the bubble plain, as for "glass" and in Tile.
    /// </summary>
    static void Bubble(SKCanvas c, string hue, string sign)
    {
        c.DrawCircle(67, 67, 66, Plain(Mix(hue, hue + "-dark", 0.75f)));
        // One pixel higher than the dark disc and 5 smaller, so the rim is 4 thick at the top and
        // 6 at the bottom, which gives the bubble weight. Stone, Ice and Nut do the same with a
        // disc of 60.
        c.DrawCircle(67, 66, 61, Ball(Mix(hue + "-light", "white", 0.15f), Hue(hue), Mix(hue, hue + "-dark", 0.45f)));
        if (sign is not null) c.Path(sign, Plain(Mix(hue + "-dark", "ink", 0.35f).WithAlpha(170)));
        Shine(c);
    }

    /// <summary>The sign alone, for bubbles whose middle is taken.</summary>
    static void Mark(SKCanvas c, string hue, string sign)
    {
        // The signs are drawn for a field of 134, and this piece has 80: (80 - 134) / 2 = -27
        // brings their middle from 67 to 40 without making them smaller.
        c.Translate((Small - Round) / 2f, (Small - Round) / 2f);
        c.Path(sign, Plain(Mix(hue + "-dark", "ink", 0.5f)).Pen(16));
        // The white covers the inner half of the stroke, so 8 of its 16 pixels stay as a dark
        // edge.
        c.Path(sign, Plain(SKColors.White));
    }

    static void Stone(SKCanvas c)
    {
        c.DrawCircle(67, 67, 66, Plain(Mix("brown-dark", "ink", 0.5f)));
        c.DrawCircle(67, 66, 60, Ball(Mix("grey", "cream", 0.6f), Mix("grey", "brown-light", 0.4f), Mix("slate", "brown", 0.5f)));
        c.Path("M48 14 L60 40 L44 58 L56 82 M60 40 L88 46 L104 36 M56 82 L40 104 M88 46 L92 76 L112 88", Plain(Mix("slate", "brown-dark", 0.6f)).Pen(5));
        // One dim gleam in place of Shine, so that stone looks dull beside the bubbles.
        c.DrawOval(44, 30, 13, 7, Plain(White(120)));
    }

    /// <summary>
    /// Thick and thin ice share their form; isThick only takes deeper shades of blue.
    /// </summary>
    static void Ice(SKCanvas c, bool isThick)
    {
        c.DrawCircle(67, 67, 66, Plain(Mix("sky", "blue", isThick ? 0.5f : 0.1f)));
        c.DrawCircle(67, 66, 60, Ball(SKColors.White, Mix("sky-light", "white", isThick ? 0.1f : 0.5f), Mix("sky-light", "sky", isThick ? 0.8f : 0.4f)));
        SKPaint flake = Plain(isThick ? Hue("blue") : Hue("sky")).Pen(7);
        // Each stroke runs right through the middle with a fork at both ends, so three of them,
        // turned by 0, 60 and 120 degrees, make a flake of six arms.
        for (int i = 0; i < 3; i++)
        {
            c.Save();
            c.RotateDegrees(i * 60, 67, 67);
            c.Path("M67 32 V102 M55 40 L67 52 L79 40 M55 94 L67 82 L79 94", flake);
            c.Restore();
        }
        Shine(c);
    }

    static void Nut(SKCanvas c)
    {
        c.DrawCircle(67, 67, 66, Plain(Hue("brown-dark")));
        c.DrawCircle(67, 66, 60, Ball(Mix("brown-light", "orange-light", 0.5f), Mix("brown-light", "brown", 0.6f), Hue("brown")));
        // The cap is a crescent: its upper edge touches the top of the nut at y = 6, and its lower
        // edge, bent towards y = 8, passes the middle at y = 34. It goes over the ball and before
        // the grooves and the gleam.
        c.Path("M12 60 Q67 8 122 60 Q108 30 67 6 Q26 30 12 60 Z", Plain(Mix("brown", "brown-dark", 0.4f)));
        c.Path("M36 74 Q42 100 58 116 M67 70 V118 M98 74 Q92 100 76 116", Plain(Hue("brown-dark", 0.5f)).Pen(5));
        c.DrawOval(40, 66, 8, 12, Plain(White(110)));
    }

    static void Rainbow(SKCanvas c)
    {
        string[] hues = ["red", "orange", "yellow", "green", "sky", "violet"];
        c.DrawCircle(67, 67, 66, Plain(Hue("purple-dark")));
        // Reaches 2 pixels beyond the wedges, which leaves a thin white ring between them and the
        // dark rim.
        c.DrawCircle(67, 67, 62, Plain(SKColors.White));
        // Six hues at 60 degrees fill the circle. Another number of hues needs another angle here
        // and another wedge below.
        for (int i = 0; i < hues.Length; i++)
        {
            c.Save();
            c.RotateDegrees(i * 60, 67, 67);
            // From the middle the corners lie 30 to the side and 52 up: that is 60 long and 30
            // degrees off the vertical, so the wedge is 60 degrees wide and meets its neighbours.
            c.Path("M67 67 L37 15 A60 60 0 0 1 97 15 Z", Plain(Mix(hues[i], hues[i] + "-light", 0.2f)));
            c.Restore();
        }
        // Hides the point where the six tips meet.
        c.DrawCircle(67, 67, 17, Plain(SKColors.White));
        Shine(c);
    }

    static void Leaf(SKCanvas c)
    {
        // The stroke comes first and the same path is filled over it, so 4.5 of its 9 pixels show
        // outside. Both paths must stay alike, or the edge comes loose from the leaf.
        c.Path("M34 96 Q26 36 100 32 Q108 104 34 96 Z", Plain(Hue("green-dark")).Pen(9));
        c.Path("M34 96 Q26 36 100 32 Q108 104 34 96 Z", Filled(Hue("lime"), Hue("green"), 30, 100));
        c.Path("M30 102 L82 50 M54 78 L56 56 M64 68 L84 70", Plain(Hue("green-dark")).Pen(5));
    }

    static void Three(SKCanvas c)
    {
        // The centres are about 44 apart and the discs 46 wide, so they overlap by some 2 pixels
        // and the order decides who is in front: red is last and lies on top.
        foreach ((float x, float y, string hue) in new[] { (67f, 44f, "yellow"), (45f, 82f, "sky"), (89f, 82f, "red") })
        {
            c.DrawCircle(x, y, 23, Plain(Hue(hue + "-dark")));
            c.DrawCircle(x, y - 1, 19, Filled(Hue(hue + "-light"), Hue(hue), y - 20, y + 16));
        }
    }

    /// <summary>
    /// Draws in a square of 112; callers with another size scale the canvas first. The face arrives
    /// as a method that adds eyes and mouth, so one head serves Calm, Calls and Happy.
    /// </summary>
    static void CubFace(SKCanvas c, Action<SKCanvas> face)
    {
        SKPaint edge = Plain(Mix("brown", "brown-dark", 0.75f)), fur = Filled(Mix("orange-light", "brown-light", 0.55f), Mix("orange", "brown-light", 0.75f), 10, 100);
        // Ears come before the head, which then covers their lower part.
        foreach (float x in new[] { 24f, 88f })
        {
            c.DrawCircle(x, 26, 19, edge);
            c.DrawCircle(x, 26, 14, fur);
            c.DrawCircle(x, 27, 8, Plain(Mix("pink-light", "cream", 0.4f)));
        }
        c.DrawOval(56, 60, 50, 45, edge);
        c.DrawOval(56, 60, 45, 40, fur);
        c.DrawOval(56, 76, 24, 18, Plain(Mix("cream", "white", 0.5f)));
        // After the pale muzzle, which would hide the mouth, and before the nose, which stays in
        // front.
        face(c);
        c.DrawOval(56, 67, 9, 6.5f, Plain(Hue("ink")));
    }

    static void Calm(SKCanvas c)
    {
        // The last number shifts the pupil. Since y grows downwards, -3 looks up, and the 3 in
        // Calls looks down.
        foreach (float x in new[] { 35f, 77f }) Eye(c, x, 52, 11, 0, -3);
        c.Path("M47 84 Q56 76 65 84", Ink(5));
        c.Path("M24 38 Q32 32 42 37 M70 37 Q80 32 88 38", Ink(4));
    }

    static void Calls(SKCanvas c)
    {
        foreach (float x in new[] { 35f, 77f }) Eye(c, x, 51, 13, 0, 3);
        c.DrawOval(56, 85, 10, 9, Plain(Hue("red-dark")));
        c.DrawOval(56, 89, 6, 4, Plain(Hue("pink")));
    }

    /// <summary>
    /// The parts grow with size, only the outline keeps its 2.5 pixels. The look moves the pupil
    /// and its gleam together and has no limit here: the widest in use, 8 up at size 16, gives 8 +
    /// 9.6 = 17.6, just inside the half height of 17.92.
    /// </summary>
    static void Eye(SKCanvas c, float x, float y, float size, float lookX, float lookY)
    {
        c.DrawOval(x, y, size, size * 1.12f, Plain(SKColors.White));
        c.DrawOval(x, y, size, size * 1.12f, Ink(2.5f));
        c.DrawCircle(x + lookX, y + lookY, size * 0.6f, Plain(Hue("ink")));
        c.DrawCircle(x + lookX - size * 0.2f, y + lookY - size * 0.25f, size * 0.22f, Plain(SKColors.White));
    }

    static void Happy(SKCanvas c)
    {
        // Eyes closed with laughter are two arcs, so Eye is not needed.
        c.Path("M24 54 Q35 38 46 54 M66 54 Q77 38 88 54", Ink(6));
        c.Path("M38 78 Q56 84 74 78 Q72 102 56 102 Q40 102 38 78 Z", Plain(Hue("red-dark")));
        c.DrawOval(56, 95, 9, 6, Plain(Hue("pink")));
    }

    static void FreeCub(SKCanvas c)
    {
        SKPaint edge = Plain(Mix("brown", "brown-dark", 0.75f)), fur = Plain(Mix("orange", "brown-light", 0.65f));
        void Part(string path, float width)
        {
            // The path is stroked twice, first 10 wider in the dark colour, so a limb gets an edge
            // of 5 pixels on each side.
            c.Path(path, Plain(edge.Color).Pen(width + 10));
            c.Path(path, Plain(fur.Color).Pen(width));
        }
        // Arms and legs are laid down before the body, whose ovals cover the places where they
        // begin.
        Part("M62 138 L24 92 M138 138 L176 92", 24);
        Part("M78 182 L66 200 M122 182 L134 200", 26);
        c.DrawOval(100, 158, 49, 46, edge);
        c.DrawOval(100, 158, 43, 40, fur);
        c.DrawOval(100, 164, 27, 27, Plain(Mix("cream", "white", 0.4f)));
        c.Save();
        // Moved first and scaled after, so 32 and 6 count in pixels of this piece. The middle of
        // the face, 56, comes to 32 + 56 * 1.22, about 100, half of the width of 200, and the chin
        // overlaps the body.
        c.Translate(32, 6);
        c.Scale(1.22f);
        CubFace(c, Happy);
        c.Restore();
    }

    enum Mood { Calm, Throws, Sad }

    /// <summary>She holds the next bubble over her head.</summary>
    static void Bear(SKCanvas c, Mood mood)
    {
        bool isThrowing = mood == Mood.Throws;
        SKColor dark = Mix("brown-dark", "ink", 0.15f), fur = Mix("brown", "brown-light", 0.35f);
        void Part(string path, float width)
        {
            // Like the limbs of the cub, but with 14 more in width, so the dark edge is 7 pixels.
            c.Path(path, Plain(dark).Pen(width + 14));
            c.Path(path, Plain(fur).Pen(width));
        }
        // The arms tell the mood: when sad they hang down to y = 300, when calm the hands are at
        // 96, and when throwing they shoot up to 62. They come first, so that the body covers the
        // shoulders.
        if (mood == Mood.Sad) Part("M84 232 Q20 262 74 300 M236 232 Q300 262 246 300", 40);
        else Part(isThrowing ? "M92 216 Q40 160 78 62 M228 216 Q280 160 242 62" : "M92 226 Q34 190 62 96 M228 226 Q286 190 258 96", 40);
        c.DrawOval(160, 280, 106, 92, Plain(dark));
        c.DrawOval(160, 280, 99, 85, Filled(fur, Mix("brown", "brown-dark", 0.3f), 200, 360));
        c.DrawOval(160, 296, 62, 62, Plain(Mix("brown-light", "cream", 0.6f)));
        foreach (float x in new[] { 96f, 224f })
        {
            c.DrawCircle(x, 110, 31, Plain(dark));
            c.DrawCircle(x, 110, 24, Plain(fur));
            c.DrawCircle(x, 112, 13, Plain(Mix("pink-light", "brown-light", 0.4f)));
        }
        c.DrawOval(160, 166, 88, 76, Plain(dark));
        c.DrawOval(160, 166, 81, 69, Filled(Mix("brown-light", "brown", 0.4f), fur, 100, 240));
        c.DrawOval(160, 194, 42, 32, Plain(Mix("cream", "white", 0.4f)));
        // Pupils go 8 up after the shot when throwing, 6 down when sad and 5 up when calm.
        foreach (float x in new[] { 124f, 196f }) Eye(c, x, 154, 16, 0, isThrowing ? -8 : mood == Mood.Sad ? 6 : -5);
        c.DrawOval(160, 180, 15, 10, Plain(Hue("ink")));
        if (isThrowing)
        {
            c.DrawOval(160, 208, 15, 13, Plain(Hue("red-dark")));
            c.DrawOval(160, 214, 9, 6, Plain(Hue("pink")));
        }
        else c.Path(mood == Mood.Sad ? "M142 212 Q160 198 178 212" : "M142 202 Q160 216 178 202", Ink(7));
        // Brows appear only when she is sad; their inner ends, at y = 126, stand higher than the
        // outer ones at 132.
        if (mood == Mood.Sad) c.Path("M100 132 Q116 118 136 126 M184 126 Q204 118 220 132", Ink(7));
        // A flower behind the ear.
        for (int i = 0; i < 5; i++)
        {
            (float sin, float cos) = MathF.SinCos(i * MathF.PI * 0.4f);
            // Five petals, 72 degrees apart, on a ring of 15. The minus before cos puts the first
            // one on top, at (226, 77), because y grows downwards; the second lands near (240,
            // 87).
            c.DrawCircle(226 + sin * 15, 92 - cos * 15, 11, Plain(Hue("pink")));
        }
        // Last, so that it covers the inner ends of the petals.
        c.DrawCircle(226, 92, 9, Plain(Hue("yellow")));
    }

    static void Pot(SKCanvas c)
    {
        // The edge of the pot is a larger shape of its own and not a stroke, so a change to the
        // body below has to be made in both paths.
        c.Path("M22 44 Q-4 110 52 182 H188 Q244 110 218 44 Z", Plain(Mix("orange-dark", "brown-dark", 0.5f)));
        c.Path("M32 46 Q8 110 60 174 H180 Q232 110 208 46 Z", Filled(Mix("orange", "orange-light", 0.3f), Mix("orange", "brown", 0.35f), 40, 180));
        c.Path("M20 92 Q120 124 220 92 L218 116 Q120 148 22 116 Z", Plain(Mix("yellow-light", "cream", 0.3f)));
        // Three ovals inside each other make the opening: the dark edge, the bright lip and the
        // dark inside. They follow the body and the band, so that the lip closes the pot at the
        // top.
        c.DrawOval(120, 42, 108, 30, Plain(Mix("orange-dark", "brown-dark", 0.5f)));
        c.DrawOval(120, 40, 99, 23, Plain(Mix("orange-light", "orange", 0.3f)));
        c.DrawOval(120, 44, 82, 16, Plain(Mix("brown-dark", "ink", 0.4f)));
        c.DrawOval(50, 72, 8, 14, Plain(White(120)));
    }

    static void Nest(SKCanvas c)
    {
        c.Path("M12 40 Q20 104 100 104 Q180 104 188 40 Q100 78 12 40 Z", Plain(Hue("brown-dark")).Pen(10));
        c.Path("M12 40 Q20 104 100 104 Q180 104 188 40 Q100 78 12 40 Z", Filled(Mix("yellow", "brown-light", 0.6f), Mix("brown-light", "brown", 0.5f), 40, 104));
        // The straws cross each other over the filled bowl, so they come after it.
        c.Path("M24 58 L70 92 M50 66 L104 98 M84 72 L136 92 M120 70 L160 80 M176 56 L130 94 M146 66 L92 96 M112 74 L58 88", Plain(Mix("brown", "brown-dark", 0.3f)).Pen(5));
    }

    static void Branch(SKCanvas c)
    {
        c.Path("M0 84 Q260 58 512 88 T1012 80 V34 Q760 52 512 36 T0 38 Z", Plain(Hue("brown-dark")).Pen(12));
        c.Path("M0 84 Q260 58 512 88 T1012 80 V34 Q760 52 512 36 T0 38 Z", Filled(Mix("brown-light", "brown", 0.4f), Mix("brown", "brown-dark", 0.4f), 30, 90));
        c.Path("M40 58 Q180 46 300 60 M420 60 Q560 72 680 60 M760 62 Q880 54 980 60", Plain(Hue("brown-dark", 0.6f)).Pen(6));
        // The fixed seed gives the same branch on each run. The draws are taken in a set order, so
        // one more or one fewer call to random changes the leaves that follow.
        var random = new Random(4);
        for (int i = 0; i < 44; i++)
        {
            // Leaves stand 24 apart and stray by up to 8, from the left end to just past the right
            // one at 1012. A toss puts each on the upper edge, 14 to 39, or on the lower one, 80
            // to 107, and leaves the wood between them free.
            float x = i * 24 + random.Next(-8, 9), y = random.Next(2) == 0 ? random.Next(14, 40) : random.Next(80, 108);
            c.Save();
            c.Translate(x, y);
            // Up to 50 degrees of slant; below y = 60 half a turn is added, so that the lower
            // leaves hang down.
            c.RotateDegrees(random.Next(-50, 50) + (y > 60 ? 180 : 0));
            c.Path("M0 22 Q-20 0 0 -26 Q20 0 0 22 Z", Plain(Mix("green", "green-dark", 0.8f)).Pen(7));
            c.Path("M0 22 Q-20 0 0 -26 Q20 0 0 22 Z", Plain(Mix("lime", "green", random.NextSingle())));
            c.Restore();
        }
    }

    static void Swap(SKCanvas c)
    {
        const string Arrows = "M34 62 Q44 20 92 24 M80 8 L98 25 L80 42 M126 40 Q116 82 68 78 M80 60 L62 77 L80 94";
        // Pen 21 under pen 11 leaves 5 dark pixels on each side of the white arrows.
        c.Path(Arrows, Plain(Hue("green-dark")).Pen(21));
        c.Path(Arrows, Plain(SKColors.White).Pen(11));
    }

    /// <summary>It takes the colour of the bubble, and its rim stays darker than that.</summary>
    static void Dot(SKCanvas c)
    {
        // Where a tint is multiplied in, white turns into the tint itself, while this grey keeps
        // 150 / 255, about 59 percent of its red and green.
        c.DrawCircle(24, 24, 22, Plain(new SKColor(150, 150, 160)));
        c.DrawCircle(24, 24, 15, Plain(SKColors.White));
    }

    /// <summary>
    /// Shared by Lamp and by the piece "filling". Both are 130 by 170, so laid on each other they
    /// match; a change here moves both.
    /// </summary>
    const string Bottle = "M50 34 H80 V54 Q120 66 120 108 Q120 158 65 158 Q10 158 10 108 Q10 66 50 54 Z";

    static void Lamp(SKCanvas c)
    {
        // Of the 13 pixels 6.5 stay visible round the glass, which reaches from 10 to 120 across
        // and so still fits into the 130 of the piece.
        c.Path(Bottle, Plain(Mix("brown-dark", "ink", 0.3f)).Pen(13));
        c.Path(Bottle, Plain(Mix("white", "sky-light", 0.3f)));
        // The cork reaches down to y = 40 and the neck begins at 34, so it is painted after the
        // glass to cover the opening.
        c.DrawRoundRect(40, 12, 50, 28, 9, 9, Plain(Hue("brown-dark")));
        c.DrawRoundRect(45, 16, 40, 20, 6, 6, Plain(Hue("brown-light")));
    }

    static void Aim(SKCanvas c)
    {
        // The dots climb 18 to the right and 18 up each time, from (28, 106) to (82, 52), which is
        // just where the shaft of the arrow ends.
        for (int i = 0; i < 4; i++) c.DrawCircle(28 + i * 18, 106 - i * 18, 9, Plain(SKColors.White));
        c.Path("M70 28 H106 V64 M106 28 L82 52", Plain(SKColors.White).Pen(14));
    }

    static void More(SKCanvas c)
    {
        c.DrawCircle(48, 80, 30, Plain(SKColors.White));
        c.Path("M92 26 V70 M70 48 H114", Plain(SKColors.White).Pen(15));
    }

    /// <summary>
    /// The blades start and end at y = 70, the lower edge of the piece, so the tuft can stand on a
    /// line without a gap.
    /// </summary>
    static void Tuft(SKCanvas c) => c.Path("M20 70 Q14 34 2 22 Q30 32 36 60 Q38 20 56 2 Q60 34 58 60 Q70 28 92 16 Q80 42 76 62 Q94 44 116 40 Q96 56 94 70 Z", Filled(Hue("lime"), Hue("green"), 0, 70));

    /// <summary>Light comes through the trees; the middle stays calm, for there hang the bubbles.</summary>
    /// <param name="sky">From above, three; <paramref name="trees"/> far and near; <paramref name="ground"/> two hills with their upper and lower colour.</param>
    static void Glade(SKCanvas c, SKColor[] sky, SKColor[] trees, SKColor[] ground, string flowers)
    {
        // The pictures do not go through Piece, so the step from 540 by 960 to 100 by 100 is made
        // here.
        c.Scale(100f / 540, 100f / 960);
        // The gradient ends at y = 700, and Clamp carries the last colour on from there; the hills
        // cover that part.
        c.DrawRect(0, 0, 540, 960, new SKPaint
        {
            Shader = SKShader.CreateLinearGradient(new SKPoint(0, 0), new SKPoint(0, 700),
                sky, [0, 0.55f, 1], SKShaderTileMode.Clamp),
        });
        // Three beams of light that slant to the left and widen by 70: the first spans 120 to 180
        // at the top and -100 to 30 at y = 720. Invariant formatting keeps a decimal comma of some
        // cultures out of the path text, where it would part two numbers.
        foreach ((float x, float width, byte firm) in new[] { (120f, 60f, (byte)46), (250f, 90f, (byte)56), (410f, 50f, (byte)40) })
            c.Path(FormattableString.Invariant($"M{x} -10 L{x + width} -10 L{x + width - 150} 720 L{x - 220} 720 Z"), Plain(White(firm)));
        // Far trees, then near ones, both to the sides.
        var random = new Random(9);
        // The far row comes first and reaches further in, the near row is painted over it close to
        // the edge and goes lower down. The seed is fixed, so the wood looks the same each time.
        foreach ((SKColor tint, float reach, float foot) in new[] { (trees[0], 118f, 640f), (trees[1], 62f, 690f) })
            foreach (bool isRight in new[] { false, true })
                for (float y = 60; y < foot; y += 54)
                {
                    // For the far trees x is at most 77 and the radius at most 65, so nothing
                    // passes 142 from the side; the near ones end at 21 + 65 = 86. The middle from
                    // 142 to 398 stays clear.
                    float x = random.Next(-20, (int)reach - 40), size = random.Next(42, 66);
                    c.DrawCircle(isRight ? 540 - x : x, y, size, Plain(tint));
                }
        c.Path("M0 650 Q130 600 280 640 T540 620 V960 H0 Z", Filled(ground[0], ground[1], 600, 760));
        // The nearer hill overlaps the foot of the first one, so it has to follow it.
        c.Path("M0 716 Q150 670 300 706 T540 694 V960 H0 Z", Filled(ground[2], ground[3], 680, 960));
        for (int i = 0; i < 60; i++)
        {
            float x = random.Next(540), y = random.Next(730, 950);
            // Two of three turns give a blade of grass, which makes 40 blades and 20 flowers.
            if (i % 3 > 0) c.Path(FormattableString.Invariant($"M{x - 6} {y - 10} L{x} {y} L{x + 6} {y - 10}"), Plain(SKColors.Black.WithAlpha(50)).Pen(3));
            else
            {
                // Only multiples of 3 come here, so even and odd take turns: 0 is white, 3 has the
                // colour of the flowers, 6 is white again.
                c.DrawCircle(x, y, 5, Plain(i % 2 == 0 ? SKColors.White : Hue(flowers)));
                c.DrawCircle(x, y, 2, Plain(Hue("yellow")));
            }
        }
    }

    /// <summary>For the wall of games: a cub looks out of its bubble, and a red one comes flying.</summary>
    static void Tile(SKCanvas c)
    {
        c.Scale(100f / 464, 100f / 372);
        c.DrawRect(0, 0, 464, 372, Filled(Mix("teal-light", "sky-light", 0.5f), Mix("yellow-light", "cream", 0.3f), 0, 372));
        foreach (float x in new[] { 90f, 250f, 400f }) c.Path(FormattableString.Invariant($"M{x} -10 L{x + 70} -10 L{x - 90} 390 L{x - 190} 390 Z"), Plain(White(70)));
        // Paints something centred on (x, y) and size wide. The number own must be the width for
        // which the painter was written, or the result is off centre and of the wrong size: a
        // bubble of 102 is scaled by 102 / 134, about 0.76.
        void At(float x, float y, float size, Action<SKCanvas> paint, float own = Round)
        {
            c.Save();
            c.Translate(x - size / 2, y - size / 2);
            c.Scale(size / own);
            paint(c);
            c.Restore();
        }
        (string hue, float x, float y)[] hanging =
        [
            ("yellow", 10, 20), ("yellow", 110, 14), ("sky", 210, 12), ("green", 312, 12), ("green", 414, 20),
            ("sky", 60, 104), ("red", 378, 106), ("violet", 470, 110), ("yellow", -36, 110),
        ];
        // No signs here. Some centres lie outside the picture, at -36 and 470 for example, so that
        // the row seems to go on past the edge.
        foreach ((string hue, float x, float y) in hanging) At(x, y, 102, canvas => Bubble(canvas, hue, null));
        // The trail grows towards the flying bubble: from radius 7 and opacity 70 in the corner to
        // 11 and 206. The highest value, 70 + 4 * 34, still fits into a byte.
        for (int i = 0; i < 5; i++) c.DrawCircle(14 + i * 17, 372 - i * 17, 7 + i, Plain(Mix("red", "red-light", 0.5f).WithAlpha((byte)(70 + i * 34))));
        At(132, 268, 112, canvas => Bubble(canvas, "red", null));
        At(280, 156, 186, canvas => Bubble(canvas, "red", null));
        // The face lies over the finished bubble, gleam included, and needs 112 as its own width
        // in place of the default 134.
        At(280, 162, 132, canvas => CubFace(canvas, Calls), 112);
    }
}
