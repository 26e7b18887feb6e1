/*
 * Draws the sprites of the game: heads, faces, bodies, legs and tails of three animals, the house,
 * and the things in a level. Sprites and Pictures only list names, sizes and painters; Piece wraps
 * each painter so that it can work in the pixels of its own picture. Heads and faces are separate
 * pictures of one size with the same places for the eyes, so that any face fits on any head, and
 * Portrait joins the two for the hints. Most shapes get their outline by painting a wide line
 * first and the filling over it, so the order of calls matters throughout.
 */
using SkiaSharp;
using static Art.Brush;

namespace Art;

/// <summary>Animals in harness, seen from the side, their faces, their home, and a star with a good mood.</summary>
sealed class DrawLinesToEscapeSprites : GameSprites
{
    protected override string Game => "drawlinestoescape";

    /// <summary>
    /// Names of animal parts are put together from the name of the coat, as in "dog-body". The four
    /// faces must keep the 180 by 170 of the heads, since they share their coordinates.
    /// </summary>
    protected override IEnumerable<Drawn> Sprites =>
    [
        Piece("dog-head", 180, 170, DogHead), Piece("cat-head", 180, 170, CatHead), Piece("mouse-head", 180, 170, MouseHead),
        .. Coats.SelectMany(coat => new[]
        {
            Piece(coat.Name + "-body", 220, 140, c => Body(c, coat)), Piece(coat.Name + "-leg", 50, 92, c => Leg(c, coat)), Piece(coat.Name + "-tail", 100, 90, c => Tail(c, coat)),
        }),
        Piece("worried", 180, 170, Worried), Piece("glad", 180, 170, Glad), Piece("dazed", 180, 170, Dazed), Piece("full", 180, 170, Full),
        Piece("house", 420, 760, House), Piece("doorway", 130, 300, Doorway),
        Piece("star", 130, 130, Star), Piece("cloud", 330, 200, Cloud), Piece("branch", 300, 100, Branch) with { Border = 45 },
        Piece("thorns", 200, 160, Thorns), Piece("bulb", 100, 110, Bulb), Piece("wing", 120, 90, Wing), Piece("halo", 120, 48, Halo), Piece("puff", 90, 90, c => c.DrawCircle(45, 45, 40, Filled(SKColors.White, Mix("cream", "grey", 0.3f), 10, 90))),
    ];

    /// <summary>
    /// The scenes are numbered from 1 in the order of the moods, and the level prefabs refer to
    /// them as "scene1.png" and so on.
    /// </summary>
    protected override IEnumerable<Drawn> Pictures =>
    [
        .. DrawLinesToEscapeScene.Moods.Select((mood, i) => Piece("scene" + (i + 1), DrawLinesToEscapeScene.Width, DrawLinesToEscapeScene.Height, c => DrawLinesToEscapeScene.Paint(c, mood))),
        Piece("cord", 32, 32, Cord), Piece("chalk", 32, 32, c => c.DrawRect(0, 0, 32, 32, Plain(SKColors.White))),
    ];

    /// <summary>
    /// Belt is the name of a hue, because Body also asks for its "-dark" one. Name also selects the
    /// markings in Body and the shape in Tail.
    /// </summary>
    sealed record Coat(string Name, SKColor Fur, SKColor Shade, SKColor Belly, SKColor Edge, string Belt);

    /// <summary>
    /// The three properties below pick a coat by its place, so the order dog, cat, mouse has to
    /// stay.
    /// </summary>
    static readonly Coat[] Coats =
    [
        new("dog", Hue("white"), Mix("cream", "brown-light", 0.35f), Hue("white"), Mix("brown", "brown-dark", 0.5f), "red"),
        new("cat", Mix("orange", "orange-light", 0.3f), Hue("orange"), Hue("cream"), Mix("orange-dark", "brown-dark", 0.5f), "teal"),
        new("mouse", Mix("grey", "violet-light", 0.35f), Mix("slate", "violet-light", 0.5f), Mix("white", "pink-light", 0.3f), Mix("slate", "ink", 0.35f), "yellow"),
    ];

    static Coat DogCoat => Coats[0];
    static Coat CatCoat => Coats[1];
    static Coat MouseCoat => Coats[2];

    /// <summary>Painted in its own pixels.</summary>
    static Drawn Piece(string name, int width, int height, Action<SKCanvas> paint) => new(name, width, height, c =>
    {
        // Stretches the painter's pixels onto a canvas of 100 by 100 units: x = 90 in a head 180
        // wide lands on 50.
        c.Scale(100f / width, 100f / height);
        paint(c);
    });

    static SKPaint Ink(float width) => Plain(Hue("ink")).Pen(width);

    /// <summary>
    /// The line is painted first and the filling covers its inner half, so a width of 9 shows as a
    /// rim of 4.5 around the shape. Paths need that much room to the edge of the picture. The
    /// filling blends from above to below, between 10 and bottom, which should suit the height of
    /// the shape.
    /// </summary>
    static void Form(SKCanvas c, string path, SKColor above, SKColor below, SKColor edge, float width = 9, float bottom = 170)
    {
        c.Path(path, Plain(edge).Pen(width));
        c.Path(path, Filled(above, below, 10, bottom));
    }

    static void Form(SKCanvas c, string path, Coat coat, float bottom = 170) => Form(c, path, coat.Fur, coat.Shade, coat.Edge, bottom: bottom);

    /// <summary>
    /// Shared by dog and cat. The eyes, at x 72 and 130, have to fit inside it, and inside the
    /// mouse's own outline too.
    /// </summary>
    const string RoundHead = "M92 18 Q160 18 164 92 Q162 160 92 162 Q22 160 20 92 Q24 18 92 18 Z";

    /// <summary>
    /// Centred on x = 106, to the right of the middle at 90, because the animals look to the right.
    /// Callers paint it after the muzzle, which would hide it.
    /// </summary>
    static void Nose(SKCanvas c, SKColor color)
    {
        c.Path("M92 98 Q106 92 120 98 Q118 110 106 113 Q94 110 92 98 Z", Plain(color));
        c.DrawOval(101, 99, 5, 2.5f, Plain(SKColors.White.WithAlpha(170)));
    }

    static void DogHead(SKCanvas c)
    {
        Form(c, RoundHead, DogCoat);
        SKColor ear = Mix("brown", "orange", 0.15f);
        // The patch lies under the left eye, which the face puts at (72, 78). The ears follow it,
        // and the muzzle comes after them.
        c.Path("M40 50 Q62 22 96 24 Q96 80 74 100 Q44 104 26 84 Q26 64 40 50 Z", Plain(Mix("brown-light", "orange-light", 0.3f)));
        Form(c, "M44 30 Q6 32 6 96 Q8 134 30 132 Q52 108 52 66 Z", Mix("brown", "orange", 0.3f), ear, DogCoat.Edge);
        Form(c, "M142 28 Q176 34 176 92 Q172 128 154 124 Q138 100 136 62 Z", Mix("brown", "orange", 0.3f), ear, DogCoat.Edge);
        c.DrawOval(108, 122, 40, 30, Plain(Mix("cream", "white", 0.4f)));
        Nose(c, Hue("ink"));
    }

    static void CatHead(SKCanvas c)
    {
        const string ears = "M28 78 L24 10 L78 36 Z M154 74 L156 10 L108 34 Z";
        // The ears copy the rim of Form by hand: the dark line reaches 6 pixels out and the fur
        // 1.5, which leaves 4.5. They are painted before the head, which then hides their lower
        // ends.
        c.Path(ears, Plain(CatCoat.Edge).Pen(12));
        c.Path(ears, Plain(CatCoat.Fur).Pen(3));
        c.Path(ears, Plain(CatCoat.Fur));
        c.Path("M36 58 L34 26 L60 40 Z M146 56 L146 26 L124 38 Z", Plain(Hue("pink-light")));
        Form(c, RoundHead, CatCoat);
        c.Path("M96 24 V48 M76 28 L82 46 M118 28 L112 46 M26 100 L44 104 M28 122 L46 120 M160 100 L146 104", Plain(Mix("orange-dark", "orange", 0.3f)).Pen(8));
        c.DrawOval(106, 122, 36, 26, Plain(Hue("cream")));
        Nose(c, Hue("pink-dark"));
        c.Path("M58 116 L22 108 M58 126 L24 132 M154 116 L178 108 M154 126 L178 132", Plain(CatCoat.Edge).Pen(3.5f));
    }

    static void MouseHead(SKCanvas c)
    {
        // The ears come first so that the head overlaps them. A circle that is 5 smaller leaves
        // the dark rim, and the pink inside takes 0.58 of the size, about 21 for the left ear of
        // 36.
        foreach ((float x, float size) in new[] { (40f, 36f), (140f, 34f) })
        {
            c.DrawCircle(x, 42, size, Plain(MouseCoat.Edge));
            c.DrawCircle(x, 42, size - 5, Plain(MouseCoat.Fur));
            c.DrawCircle(x, 44, size * 0.58f, Plain(Hue("pink-light")));
        }
        Form(c, "M92 34 Q154 38 168 104 Q160 156 96 160 Q32 158 26 100 Q34 36 92 34 Z", MouseCoat);
        c.DrawCircle(108, 104, 12, Plain(Hue("pink")));
        c.Path("M62 118 L28 112 M62 128 L30 134 M150 116 L176 108 M150 126 L176 130", Plain(MouseCoat.Edge).Pen(3.5f));
    }

    /// <summary>
    /// Paints the trunk, then the belly and the markings, and the harness over these. The mouse has
    /// no markings, so it passes both checks by name.
    /// </summary>
    static void Body(SKCanvas c, Coat coat)
    {
        Form(c, "M60 22 Q110 10 166 20 Q212 34 210 78 Q204 126 150 128 Q80 134 44 122 Q8 108 12 66 Q20 30 60 22 Z", coat, 140);
        c.Path("M60 108 Q110 92 180 104 Q174 122 146 124 Q86 130 60 120 Z", Plain(coat.Belly));
        if (coat.Name == "dog") c.Path("M26 44 Q54 18 84 24 Q90 62 62 78 Q30 84 18 68 Z", Plain(Mix("brown-light", "orange-light", 0.3f)));
        if (coat.Name == "cat") c.Path("M40 32 V62 M64 24 V56 M168 26 V54 M190 40 V64", Plain(Mix("orange-dark", "orange", 0.3f)).Pen(9));
        // The harness that it hangs in.
        c.Path("M110 16 Q120 70 110 128", Plain(Hue(coat.Belt + "-dark")).Pen(30));
        c.Path("M110 18 Q120 70 110 126", Plain(Hue(coat.Belt)).Pen(20));
        // The ring sits at x = 110, the middle of the 220 pixels and the upper end of the belt.
        c.DrawCircle(110, 14, 10, Plain(Hue("slate")).Pen(6));
    }

    static void Leg(SKCanvas c, Coat coat)
    {
        Form(c, "M12 8 H38 V66 Q46 70 46 84 H10 Q8 70 12 62 Z", coat, 92);
        // The paw must follow the form, whose filling would cover it.
        c.Path("M12 74 H44 V84 H10 Z", Plain(coat.Belly));
    }

    static void Tail(SKCanvas c, Coat coat)
    {
        (string way, float width) = coat.Name switch { "dog" => ("M88 74 Q50 70 34 26", 24f), "cat" => ("M92 76 Q30 84 38 44 Q44 16 18 14", 18), _ => ("M94 78 Q40 86 46 50 Q50 20 10 30", 8) };
        // A tail is a thick line and not a filled shape. The extra 9 gives the same rim of 4.5 as
        // Form does, so the mouse's tail of 8 lies on a line of 17.
        c.Path(way, Plain(coat.Edge).Pen(width + 9));
        c.Path(way, Plain(coat.Name == "mouse" ? Hue("pink") : coat.Shade).Pen(width));
    }

    /// <summary>A head with a face, in the middle of a square of 2.</summary>
    public static void Portrait(SKCanvas c, string kind)
    {
        c.Save();
        // The translation below acts on the points first: it moves the middle of the 180 by 170
        // picture to the origin, and this scale then takes x from -90..90 to -1..1. The height
        // ends up slightly below 2.
        c.Scale(2 / 180f);
        c.Translate(-90, -85);
        // Any kind other than dog or cat gets the head of the mouse.
        Action<SKCanvas> head = kind switch { "dog" => DogHead, "cat" => CatHead, _ => MouseHead };
        head(c);
        // The face goes on after the head, which would cover it.
        Worried(c);
        c.Restore();
    }

    /// <summary>
    /// Size is the radius of the white, and the look moves the pupil from its middle. The pupil
    /// stays inside while the look is no longer than 0.44 of the size: Worried looks about 6.3
    /// away, and 18 allows 7.9. The glint moves along, a little up and to the left.
    /// </summary>
    static void Eyes(SKCanvas c, float size, float lookX, float lookY)
    {
        foreach (float x in new[] { 72f, 130f })
        {
            c.DrawCircle(x, 78, size, Plain(SKColors.White));
            c.DrawCircle(x, 78, size, Ink(4));
            c.DrawCircle(x + lookX, 78 + lookY, size * 0.56f, Plain(Hue("ink")));
            c.DrawCircle(x + lookX - 3, 74 + lookY, size * 0.2f, Plain(SKColors.White));
        }
    }

    static void Worried(SKCanvas c)
    {
        Eyes(c, 18, 2, 6);
        // The inner ends of the brows are the higher ones, at 46 against 58 and 56, which makes
        // the face look anxious.
        c.Path("M50 58 L76 46 M150 56 L124 46", Ink(6));
        c.Path("M90 136 Q98 126 106 134 Q114 142 122 132", Ink(5));
    }

    static void Glad(SKCanvas c)
    {
        Eyes(c, 17, 5, 0);
        c.Path("M84 124 Q108 134 132 122 Q130 152 108 152 Q88 150 84 124 Z", Plain(Hue("red-dark")));
        // The tongue keeps to the lower part of the mouth painted before it, and shares its lowest
        // point at 152.
        c.Path("M96 144 Q108 134 122 142 Q118 152 108 152 Q100 152 96 144 Z", Plain(Hue("pink")));
        c.DrawOval(48, 106, 11, 7, Plain(Hue("pink", 0.5f)));
    }

    static void Dazed(SKCanvas c)
    {
        // The crosses are centred on (72, 78) and (130, 78), the same places that Eyes uses, so
        // they have to move together with it.
        c.Path("M60 66 L84 90 M84 66 L60 90 M118 66 L142 90 M142 66 L118 90", Ink(7));
        c.Path("M86 132 Q108 122 130 132", Ink(6));
        c.Path("M110 128 H126 Q130 154 118 156 Q108 154 110 128 Z", Plain(Hue("pink")));
    }

    /// <summary>Something is left to swallow.</summary>
    static void Full(SKCanvas c)
    {
        c.Path("M56 82 Q72 62 88 82 M116 82 Q130 62 146 82", Ink(7));
        c.DrawOval(56, 118, 24, 20, Plain(Hue("pink", 0.55f)));
        c.DrawOval(154, 118, 22, 19, Plain(Hue("pink", 0.55f)));
        c.Path("M84 130 Q108 142 134 130", Ink(6));
        // The same curve twice, 13 wide and then 7, leaves a rim of 3 on each side. It follows the
        // mouth so that it hangs out over the lip.
        c.Path("M122 134 Q136 162 156 146 Q166 136 160 128", Plain(Mix("orange-dark", "brown-dark", 0.5f)).Pen(13));
        c.Path("M122 134 Q136 162 156 146 Q166 136 160 128", Plain(Hue("orange")).Pen(7));
    }

    /// <summary>
    /// Takes the place and size of the pane; the frame reaches 12 pixels further on each side, so
    /// neighbours need that room. The outer corners get a larger radius to stay in line with the
    /// inner ones. A round of half the width, as 52 for 104, makes a circular window.
    /// </summary>
    static void Window(SKCanvas c, float x, float y, float width, float height, float round)
    {
        c.DrawRoundRect(x - 12, y - 12, width + 24, height + 24, round + 10, round + 10, Plain(Hue("brown-dark")));
        c.DrawRoundRect(x - 7, y - 7, width + 14, height + 14, round + 6, round + 6, Plain(SKColors.White));
        c.DrawRoundRect(x, y, width, height, round, round, Filled(Mix("yellow-light", "orange-light", 0.3f), Hue("yellow"), y, y + height));
    }

    static void House(SKCanvas c)
    {
        // The chimney comes before the roof, which hides its foot. The roof follows the walls for
        // the same reason, as it reaches down to 306 and they begin at 280.
        c.DrawRoundRect(286, 70, 56, 130, 6, 6, Plain(Hue("red-dark")));
        c.DrawRoundRect(278, 60, 72, 26, 8, 8, Plain(Mix("red-dark", "ink", 0.3f)));
        Form(c, "M34 280 H386 V754 H34 Z", Mix("cream", "white", 0.3f), Mix("cream", "orange-light", 0.5f), Hue("brown-dark"), 11, 760);
        c.Path("M40 640 H380 M40 690 H380 M40 728 H380", Plain(Mix("orange-light", "brown-light", 0.5f)).Pen(5));
        Form(c, "M210 34 L408 290 Q412 306 392 306 H28 Q8 306 12 290 Z", Mix("red", "orange", 0.35f), Hue("red"), Hue("red-dark"), 13, 300);
        c.Path("M110 176 Q124 192 138 176 M92 232 Q106 248 120 232 M290 232 Q304 248 318 232 M50 280 Q64 294 78 280 M340 280 Q354 294 368 280 M282 180 Q296 194 310 180", Plain(Hue("red-dark", 0.6f)).Pen(6));
        Window(c, 158, 162, 104, 104, 52);
        Window(c, 138, 344, 144, 128, 16);
        Window(c, 112, 524, 196, 160, 18);
        // Window boxes with flowers.
        foreach ((float y, float left, float right) in new[] { (486f, 130f, 290f), (698f, 104f, 316f) })
        {
            // The step equals the divisor in the choice of colour, so the whole part grows by one
            // with each flower and the colours alternate: 144 / 27 gives 5, white, and 171 / 27
            // gives 6, pink.
            for (float x = left + 14; x < right; x += 27)
            {
                c.DrawCircle(x, y - 4, 13, Plain(Hue("green")));
                c.DrawCircle(x, y - 10, 7, Plain((int)(x / 27) % 2 == 0 ? Hue("pink") : Hue("white")));
            }
            // The box comes after its flowers, to cover the lower part of the leaves.
            c.DrawRoundRect(left, y, right - left, 22, 8, 8, Plain(Hue("brown")));
        }
    }

    /// <summary>Lies behind who runs in, and the house before them.</summary>
    static void Doorway(SKCanvas c)
    {
        Form(c, "M8 296 V90 Q10 20 126 10 V296 Z", Mix("brown-dark", "orange-dark", 0.4f), Mix("brown-dark", "ink", 0.3f), Hue("brown-dark"), 12, 300);
        // The canopy runs on to the right edge at 130. This darker strip is a little larger than
        // the red one painted over it, and so forms its rim.
        c.Path("M0 98 Q6 8 130 2 L130 44 Q44 46 38 104 Z", Plain(Hue("red-dark")));
        c.Path("M6 92 Q14 16 130 8 L130 36 Q42 40 32 94 Z", Plain(Mix("red", "orange", 0.2f)));
    }

    static void Star(SKCanvas c)
    {
        const string star = "M65 12 L81 46 L118 51 L91 77 L98 114 L65 96 L32 114 L39 77 L12 51 L49 46 Z";
        // Three layers of one path: the orange line reaches 10 pixels out and the yellow one 4.5,
        // which leaves an orange rim of 5.5. The tips at 12 and 118 stay within the 130 pixels.
        c.Path(star, Plain(Hue("orange-dark")).Pen(20));
        c.Path(star, Plain(Hue("yellow")).Pen(9));
        c.Path(star, Filled(Hue("yellow-light"), Hue("yellow"), 10, 116));
        c.DrawCircle(53, 62, 6, Plain(Hue("ink")));
        c.DrawCircle(78, 62, 6, Plain(Hue("ink")));
        c.Path("M54 77 Q65 90 77 77", Ink(5));
    }

    /// <summary>It swallows stars.</summary>
    static void Cloud(SKCanvas c)
    {
        const string cloud = "M70 178 A46 50 0 0 1 52 84 A62 58 0 0 1 140 42 A66 58 0 0 1 246 60 A52 50 0 0 1 282 148 A34 30 0 0 1 254 178 Z";
        Form(c, cloud, Mix("violet", "slate", 0.3f), Mix("purple-dark", "slate", 0.35f), Mix("purple-dark", "ink", 0.5f), 16, 190);
        c.Path("M92 76 Q108 58 136 60", Plain(SKColors.White.WithAlpha(110)).Pen(11));
        foreach (float x in new[] { 126f, 206f })
        {
            c.DrawCircle(x, 108, 19, Plain(SKColors.White));
            c.DrawCircle(x, 112, 9, Plain(Hue("ink")));
        }
        // The brows fall towards the middle, from 84 to 100, for an angry look. They cut across
        // the tops of the eyes, so they must be painted after them.
        c.Path("M98 84 L146 100 M234 84 L186 100", Ink(12));
        c.Path("M134 152 Q166 130 198 152 Q166 160 134 152 Z", Plain(Hue("ink")).Pen(6));
        c.Path("M150 147 L156 156 L162 145 M172 145 L178 156 L184 147", Plain(SKColors.White).Pen(3));
    }

    static void Branch(SKCanvas c)
    {
        // Three straight lines make the wood, the first two with a rim of (46 - 34) / 2 = 6
        // between them. The leaves follow, to hide both ends of the lines.
        c.Path("M26 52 H274", Plain(Hue("brown-dark")).Pen(46));
        c.Path("M26 52 H274", Plain(Mix("brown", "orange-dark", 0.25f)).Pen(34));
        c.Path("M60 45 H240", Plain(Mix("brown-light", "orange-light", 0.4f)).Pen(6));
        foreach ((float x, float y, float size) in new[] { (22f, 42f, 20f), (40f, 62f, 14f), (278f, 42f, 20f), (262f, 64f, 14f) })
        {
            c.DrawCircle(x, y, size, Plain(Hue("green-dark")));
            c.DrawCircle(x, y - 2, size - 5, Plain(Mix("green", "lime", 0.4f)));
        }
    }

    /// <summary>Repeated from left to right.</summary>
    static void Thorns(SKCanvas c)
    {
        SKColor edge = Mix("purple-dark", "ink", 0.35f);
        SKPaint rim = Plain(edge).Pen(10), bush = Filled(Mix("purple", "pink-dark", 0.35f), Hue("purple-dark"), 40, 180), spike = Filled(SKColors.White, Mix("pink-light", "white", 0.3f), 0, 100);
        (float x, float y, float turn, float length)[] spikes = [(14, 92, -22, 62), (50, 74, -8, 70), (88, 84, 14, 66), (122, 70, -12, 64), (160, 80, 10, 72), (188, 96, 24, 56)];
        // All rims are painted before all spikes, so that no outline crosses a neighbouring spike.
        foreach (SKPaint paint in new[] { rim, spike })
            foreach ((float x, float y, float turn, float length) in spikes)
            {
                c.Save();
                c.Translate(x, y);
                c.RotateDegrees(turn);
                // The spike points upwards from its own foot, and the turn above leans it: a
                // negative one to the left, a positive one to the right.
                c.Path(FormattableString.Invariant($"M-13 10 L0 {-length} L13 10 Z"), paint);
                c.Restore();
            }
        // The bush covers the feet of the spikes. Its rims also come first, so the circles melt
        // into one shape. The first and last circle have the same height and size at x = 0 and x =
        // 200, so their halves meet where the picture repeats.
        foreach (SKPaint paint in new[] { rim, bush })
            foreach ((float x, float y, float size) in new[] { (0f, 130f, 40f), (46f, 112f, 40f), (100f, 126f, 44f), (152f, 114f, 40f), (200f, 130f, 40f) }) c.DrawCircle(x, y, size, paint);
        c.Path("M34 92 Q44 84 56 90 M140 96 Q150 88 162 94 M86 106 Q98 98 110 104", Plain(SKColors.White.WithAlpha(90)).Pen(7));
    }

    static void Bulb(SKCanvas c)
    {
        Form(c, "M50 8 Q86 10 86 44 Q84 62 68 74 V84 H32 V74 Q16 62 14 44 Q14 10 50 8 Z", Hue("yellow-light"), Hue("yellow"), Hue("orange-dark"), 9, 90);
        // The socket starts at 84, where the glass ends, and covers the lower line of its outline.
        c.DrawRoundRect(32, 84, 36, 20, 7, 7, Plain(Hue("slate")));
        c.Path("M40 48 L50 60 L60 48 M50 60 V80", Plain(Hue("orange-dark")).Pen(5));
    }

    static void Wing(SKCanvas c)
    {
        const string feathers = "M112 52 Q96 10 50 10 Q14 10 8 24 Q26 26 30 32 Q12 36 14 48 Q32 46 40 52 Q26 58 30 68 Q52 64 60 66 Q60 78 72 80 Q98 80 112 52 Z";
        c.Path(feathers, Plain(Hue("slate")).Pen(9));
        c.Path(feathers, Filled(SKColors.White, Mix("sky-light", "white", 0.5f), 10, 80));
    }

    static void Halo(SKCanvas c)
    {
        // Only lines and no filling, so the middle stays open. The darker line shows 3.5 pixels on
        // both sides of the yellow one, and at 15 wide it still fits the 48 pixels of height, from
        // 1.5 to 46.5.
        c.DrawOval(60, 24, 50, 15, Plain(Hue("orange-dark")).Pen(15));
        c.DrawOval(60, 24, 50, 15, Plain(Hue("yellow")).Pen(8));
    }

    static void Cord(SKCanvas c)
    {
        c.DrawRect(0, 0, 32, 32, Filled(Mix("brown", "orange-dark", 0.3f), Mix("brown-dark", "brown", 0.4f), 0, 32));
        // The stripes lie where x + y is 0, 32 and 64. They meet both the left and the right edge
        // at y = 0 and y = 32, so they run on without a break when the picture repeats sideways.
        c.Path("M0 32 L32 0 M-16 16 L16 -16 M16 48 L48 16", Plain(Mix("orange-light", "brown-light", 0.5f)).Pen(8));
    }
}
