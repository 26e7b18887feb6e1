/*
 * Paints the figures, signs and obstacles of the game and lists them by name. Sprites and Pictures
 * wrap each painter in Piece, which scales the canvas so that the painter can count in pixels of
 * its own picture. Heads have no eyes, and the faces are pictures of their own on a smaller field,
 * so an expression is chosen apart from the animal. Rims come from painting a larger dark shape
 * first and the lighter one over it, so the order of calls matters throughout. The measures of
 * arcs and hedges come from SeparateAnimalsThings, turned into pixels by Metre.
 */
using SkiaSharp;
using static Art.Brush;

namespace Art;

/// <summary>Hungry hunters and worried prey with big heads, on a meadow between hedges.</summary>
sealed class SeparateAnimalsSprites : GameSprites
{
    /// <summary>Pixels of a metre, for what is measured in metres.</summary>
    public const float Metre = 135;

    protected override string Game => "separateanimals";

    /// <summary>
    /// Bodies and feet follow the list in SeparateAnimalsThings: an animal named Bear gives
    /// bear-body and bear-foot. A new animal there gets these two without a change here, but its
    /// head has to be added by hand. Its Fur must be a hue that Dark can darken.
    /// </summary>
    protected override IEnumerable<Drawn> Sprites =>
    [
        Piece("bear", 200, 200, Bear), Piece("cat", 200, 200, Cat), Piece("lion", 200, 200, Lion),
        Piece("snake", 200, 200, Snake), Piece("tiger", 200, 200, Tiger), Piece("wolf", 200, 200, Wolf),
        Piece("monkey", 200, 200, Monkey), Piece("mouse", 200, 200, Mouse), Piece("penguin", 200, 200, Penguin),
        Piece("pig", 200, 200, Pig), Piece("rhinoceros", 200, 200, Rhinoceros), Piece("sheep", 200, 200, Sheep),
        Piece("farmer", 200, 200, Farmer),
        .. SeparateAnimalsThings.Animals.Select(a => Piece(a.Name.ToLowerInvariant() + "-body", 140, 110, c => Body(c, a.Fur, a.Belly))),
        .. SeparateAnimalsThings.Animals.Select(a => Piece(a.Name.ToLowerInvariant() + "-foot", 50, 34, c => Foot(c, a.Fur))),
        Piece("hungry", 160, 120, Hungry), Piece("fooled", 160, 120, Fooled), Piece("full", 160, 120, Full),
        Piece("worried", 160, 120, Worried), Piece("glad", 160, 120, Glad), Piece("calm", 160, 120, Calm),
        Piece("hunter-ring", 160, 80, c => Ring(c, "red")), Piece("prey-ring", 160, 80, c => Ring(c, "sky")), Piece("farmer-ring", 160, 80, c => c.DrawOval(80, 40, 64, 28, Plain(Hue("green-dark", 0.4f)))),
        Piece("strand", 24, 36, Strand), Piece("post", 150, 150, Post), Piece("eye", 60, 84, Eye), Piece("tip", 120, 120, Tip),
        Piece("puff", 120, 120, Puff), Piece("bone", 124, 60, Bone), Piece("win", 300, 300, Win), Piece("lose", 300, 300, Lose),
        Piece("line", 360, 90, c => Hedge(c, "M45 45 L315 45")),
        .. SeparateAnimalsThings.Arcs.Select(a => Piece(a.Name, SeparateAnimalsThings.ArcSize, SeparateAnimalsThings.ArcSize, c => Hedge(c, Arc(a.Degrees)))),
        Piece("circle", 200, 200, Boulder), Piece("triangles", 220, 200, Bush),
    ];

    /// <summary>
    /// The meadow's size must equal Width and Height in SeparateAnimalsMeadow, whose painter counts
    /// in those pixels.
    /// </summary>
    protected override IEnumerable<Drawn> Pictures => [Piece("meadow", 1080, 1944, SeparateAnimalsMeadow.Paint), Piece("cord", 32, 32, Cord)];

    /// <summary>Painted in its own pixels.</summary>
    static Drawn Piece(string name, int width, int height, Action<SKCanvas> paint) => new(name, width, height, c =>
    {
        // The factors bring each picture onto a field of 100 by 100 units, whatever its shape. For
        // a face of 160 by 120 they are 0.625 and 0.833, so its middle (80, 60) lands on (50, 50).
        // The size given in the list must therefore fit the coordinates in the painter, or the
        // drawing is stretched or cut.
        c.Scale(100f / width, 100f / height);
        paint(c);
    });

    static SKPaint Ink(float width) => Plain(Hue("ink")).Pen(width);

    /// <summary>Neutral colours have no darker ones of their own.</summary>
    static SKColor Dark(string hue) => hue is "grey" or "slate" ? Mix(hue, "ink", 0.5f) : Hue(hue + "-dark");

    /// <summary>
    /// Derives the three colours of the overload below from one hue: mixed with white above, the
    /// hue itself below, and Dark for the edge.
    /// </summary>
    static void Form(SKCanvas c, string hue, string path, float edge = 11) => Form(c, Mix(hue, "white", 0.2f), Hue(hue), Dark(hue), path, edge);

    static void Form(SKCanvas c, SKColor above, SKColor below, SKColor edge, string path, float width = 11)
    {
        // The stroke lies half inside the path, where the filling then covers it: a width of 11
        // leaves a rim of 5.5 outside.
        c.Path(path, Plain(edge).Pen(width));
        // The gradient runs from y 20 to 180, which suits heads of 200 pixels. A body ends at y
        // 102, so it shows about the upper half of the change.
        c.Path(path, Filled(above, below, 20, 180));
    }

    /// <summary>
    /// Seven heads share this outline: bear, cat, lion, tiger, monkey, penguin and pig. It is even
    /// about x = 100 and spans 26 to 174 by 36 to 176; ears, noses and stripes are placed to match,
    /// so a change here moves the ground under all of them.
    /// </summary>
    const string RoundHead = "M100 36 Q172 36 174 108 Q172 176 100 176 Q28 176 26 108 Q28 36 100 36 Z";

    /// <summary>
    /// Here x is the distance from the middle line, not a coordinate: the bear's 54 puts the ears
    /// at 46 and 154. Callers draw the ears before the head, which then covers their inner part.
    /// The size must be over 5, as the fur is that much smaller than the rim.
    /// </summary>
    static void Ears(SKCanvas c, SKColor fur, SKColor edge, SKColor inside, float x, float y, float size)
    {
        foreach (float side in new[] { -1f, 1f })
        {
            c.DrawCircle(100 + side * x, y, size, Plain(edge));
            c.DrawCircle(100 + side * x, y, size - 5, Plain(fur));
            c.DrawCircle(100 + side * x, y + 3, size * 0.5f, Plain(inside));
        }
    }

    static void PointedEars(SKCanvas c, SKColor fur, SKColor edge, SKColor inside)
    {
        const string ears = "M40 84 L36 20 L88 46 Z M160 84 L164 20 L112 46 Z";
        c.Path(ears, Plain(edge).Pen(13));
        // This thin stroke in the fur's colour takes 1.5 from the dark rim of 6.5, which leaves 5;
        // the next call fills the inside.
        c.Path(ears, Plain(fur).Pen(3));
        c.Path(ears, Plain(fur));
        c.Path("M48 66 L46 36 L72 50 Z M152 66 L154 36 L128 50 Z", Plain(inside));
    }

    /// <summary>
    /// Belongs after the head and before the nose, which lies across its upper edge: with the usual
    /// height it begins at y 106.
    /// </summary>
    static void Muzzle(SKCanvas c, SKColor color, float width = 42, float height = 31) => c.DrawOval(100, 137, width, height, Plain(color));

    static void Nose(SKCanvas c, string hue = "ink")
    {
        c.Path("M86 112 Q100 106 114 112 Q112 124 100 127 Q88 124 86 112 Z", Plain(Hue(hue)));
        c.DrawOval(95, 113, 5, 2.5f, Plain(SKColors.White.WithAlpha(170)));
    }

    static void Bear(SKCanvas c)
    {
        SKColor fur = Mix("brown", "orange", 0.15f), edge = Hue("brown-dark");
        Ears(c, fur, edge, Hue("brown-light"), 54, 52, 26);
        Form(c, Mix("brown", "brown-light", 0.35f), fur, edge, RoundHead);
        Muzzle(c, Mix("cream", "brown-light", 0.3f));
        Nose(c);
    }

    static void Cat(SKCanvas c)
    {
        SKColor fur = Mix("purple-light", "purple", 0.45f), edge = Hue("purple-dark");
        PointedEars(c, fur, edge, Hue("pink-light"));
        Form(c, Hue("purple-light"), fur, edge, RoundHead);
        c.Path("M100 40 V62 M80 44 L84 62 M120 44 L116 62", Plain(Hue("purple")).Pen(8));
        Muzzle(c, SKColors.White, 36, 27);
        Nose(c, "pink-dark");
        // Painted last, so that the whiskers lie over the head where they begin; they end at 4 and
        // 196, well outside its edges at 26 and 174.
        c.Path("M34 128 L4 122 M34 140 L6 146 M166 128 L196 122 M166 140 L194 146", Plain(edge).Pen(4));
    }

    static void Lion(SKCanvas c)
    {
        // Fourteen circles of radius 25 have their centres about 32 apart, so they overlap and
        // close the ring. They reach x = 197 at most and so stay within the 200 pixels.
        for (int i = 0; i < 14; i++)
        {
            (float sin, float cos) = MathF.SinCos(i * MathF.Tau / 14);
            c.DrawCircle(100 + cos * 72, 104 + sin * 70, 25, Plain(Hue("red-dark")));
        }
        // Needs a loop of its own after the whole dark ring: in one loop each dark circle would
        // cover part of the light one before it.
        for (int i = 0; i < 14; i++)
        {
            (float sin, float cos) = MathF.SinCos(i * MathF.Tau / 14);
            c.DrawCircle(100 + cos * 71, 104 + sin * 69, 20, Plain(Mix("red", "orange", 0.45f)));
        }
        c.Save();
        // Shrinks the ears and the head about the point (100, 110), so that the mane shows around
        // them: the left edge of the head moves from 26 to about 36. Restore ends the scaling.
        c.Scale(0.86f, 0.86f, 100, 110);
        Ears(c, Hue("yellow"), Hue("orange-dark"), Hue("orange-light"), 56, 52, 20);
        Form(c, Hue("yellow-light"), Hue("yellow"), Hue("orange-dark"), RoundHead);
        Muzzle(c, Hue("cream"));
        Nose(c);
        c.Restore();
    }

    static void Snake(SKCanvas c)
    {
        // Painted before the head, whose rim then covers the upper ends of the two red lines.
        c.Path("M92 176 Q92 190 80 196 M108 176 Q108 190 120 196", Plain(Hue("red")).Pen(5));
        Form(c, Mix("lime", "lime-light", 0.4f), Hue("green"), Hue("green-dark"), "M100 30 Q166 34 178 104 Q178 176 100 176 Q22 176 22 104 Q34 34 100 30 Z");
        c.Path("M100 40 L116 54 L100 68 L84 54 Z M66 52 L76 62 L66 72 L56 62 Z M134 52 L144 62 L134 72 L124 62 Z", Plain(Hue("green-dark", 0.55f)));
        c.DrawOval(100, 144, 56, 27, Plain(Hue("lime-light")));
        c.Path("M88 120 V126 M112 120 V126", Plain(Hue("green-dark")).Pen(6));
    }

    static void Tiger(SKCanvas c)
    {
        SKColor edge = Mix("orange-dark", "ink", 0.2f);
        Ears(c, Hue("orange"), edge, Hue("cream"), 56, 50, 24);
        Form(c, Mix("orange", "orange-light", 0.25f), Hue("orange"), edge, RoundHead);
        // The stripes come before the muzzle and the nose, which therefore stay on top. Those at
        // the sides start near the edge of RoundHead.
        c.Path("M100 38 V66 M78 41 L84 62 M122 41 L116 62 M28 96 L50 102 M30 122 L50 122 M172 96 L150 102 M170 122 L150 122", Ink(9));
        Muzzle(c, Hue("cream"));
        Nose(c, "red-dark");
    }

    static void Wolf(SKCanvas c)
    {
        SKColor fur = Mix("slate", "blue", 0.2f), edge = Hue("ink");
        PointedEars(c, fur, edge, Hue("grey"));
        // An outline of its own, because the cheeks run out to points at 10 and 190, beyond
        // RoundHead.
        Form(c, Mix("grey", "slate", 0.45f), fur, edge, "M100 36 Q170 38 172 104 L190 126 L168 134 Q156 176 100 178 Q44 176 32 134 L10 126 L28 104 Q30 38 100 36 Z");
        c.Path("M100 92 Q150 96 156 138 Q140 172 100 172 Q60 172 44 138 Q50 96 100 92 Z", Plain(Mix("grey", "white", 0.6f)));
        Nose(c);
    }

    static void Monkey(SKCanvas c)
    {
        SKColor fur = Mix("brown", "red", 0.15f), skin = Mix("orange-light", "cream", 0.45f);
        // At 76 from the middle and y 104 the ears sit at the sides of the head, not on top as
        // with the bear.
        Ears(c, fur, Hue("brown-dark"), skin, 76, 104, 25);
        Form(c, Hue("brown"), fur, Hue("brown-dark"), RoundHead);
        c.Path("M100 80 Q112 56 138 62 Q160 76 148 112 Q160 140 140 158 Q100 176 60 158 Q40 140 52 112 Q40 76 62 62 Q88 56 100 80 Z", Plain(skin));
        c.Path("M93 124 V128 M107 124 V128", Plain(Hue("brown-dark")).Pen(5));
        c.Path("M78 142 Q100 158 122 142", Plain(Hue("brown-dark")).Pen(6));
        c.Path("M92 36 Q90 16 108 12 M104 36 Q110 22 122 22", Plain(Hue("brown-dark")).Pen(8));
    }

    static void Mouse(SKCanvas c)
    {
        SKColor fur = Mix("grey", "slate", 0.12f), edge = Hue("slate");
        // The largest ears of all: they reach from 4 to 196 across, so a greater size or distance
        // would soon be cut off by the picture's edge.
        Ears(c, fur, edge, Hue("pink-light"), 58, 50, 38);
        Form(c, Mix("grey", "white", 0.4f), fur, edge, "M100 46 Q168 50 168 112 Q162 174 100 178 Q38 174 32 112 Q32 50 100 46 Z");
        c.DrawCircle(100, 134, 11, Plain(Hue("pink")));
        c.Path("M100 146 V152 M86 154 Q93 162 100 153 Q107 162 114 154", Plain(edge).Pen(5));
        c.Path("M56 140 L24 134 M56 150 L26 158 M144 140 L176 134 M144 150 L174 158", Plain(edge).Pen(4));
    }

    static void Penguin(SKCanvas c)
    {
        Form(c, Mix("blue-dark", "blue", 0.4f), Hue("blue-dark"), Hue("ink"), RoundHead);
        c.Path("M100 84 Q112 58 136 64 Q160 78 152 116 Q146 164 100 168 Q54 164 48 116 Q40 78 64 64 Q88 58 100 84 Z", Plain(SKColors.White));
        // The beak is painted twice with the same path, so both copies must be changed together:
        // the stroke here gives the rim, the next call the filling.
        c.Path("M78 126 Q100 112 122 126 Q112 148 100 150 Q88 148 78 126 Z", Plain(Hue("orange-dark")).Pen(5));
        c.Path("M78 126 Q100 112 122 126 Q112 148 100 150 Q88 148 78 126 Z", Plain(Hue("orange")));
        c.Path("M82 128 Q100 136 118 128", Plain(Hue("orange-dark")).Pen(4));
    }

    static void Pig(SKCanvas c)
    {
        const string ears = "M38 78 L30 26 Q64 26 80 46 Z M162 78 L170 26 Q136 26 120 46 Z";
        SKColor edge = Hue("pink-dark");
        c.Path(ears, Plain(edge).Pen(12));
        c.Path(ears, Plain(Hue("pink")));
        Form(c, Hue("pink-light"), Mix("pink-light", "pink", 0.5f), edge, RoundHead);
        c.DrawOval(100, 132, 33, 24, Plain(edge));
        c.DrawOval(100, 131, 28, 19, Plain(Hue("pink")));
        c.Path("M90 126 V136 M110 126 V136", Plain(edge).Pen(8));
        c.Path("M86 162 Q100 170 114 162", Plain(edge).Pen(5));
    }

    static void Rhinoceros(SKCanvas c)
    {
        SKColor fur = Mix("teal-light", "slate", 0.42f), edge = Mix("slate", "teal-dark", 0.5f);
        Ears(c, fur, edge, Hue("pink-light"), 60, 46, 20);
        Form(c, Mix("teal-light", "grey", 0.5f), fur, edge, "M100 38 Q164 40 166 100 Q184 130 168 158 Q140 182 100 182 Q60 182 32 158 Q16 130 34 100 Q36 40 100 38 Z");
        c.Path("M76 152 V156 M124 152 V156", Plain(edge).Pen(9));
        const string horn = "M78 136 Q96 116 100 78 Q108 116 122 136 Q100 148 78 136 Z";
        c.Path(horn, Plain(edge).Pen(8));
        // The horn has its own gradient range, 78 to 140, close to its own height; the range in
        // Form would show just a part of the change on it.
        c.Path(horn, Filled(SKColors.White, Hue("yellow-light"), 78, 140));
        c.Path("M84 168 Q100 175 116 168", Plain(edge).Pen(5));
    }

    static void Sheep(SKCanvas c)
    {
        (float x, float y, float size)[] wool = [(50, 62, 28), (78, 40, 28), (116, 36, 28), (148, 56, 28), (168, 92, 24), (166, 128, 22), (32, 96, 24), (34, 130, 22), (100, 70, 44)];
        // All dark circles first and all white ones afterwards: the white covers the rims where
        // circles overlap, and one dark line is left around the whole fleece. Rim and filling
        // circle by circle would leave lines inside it.
        foreach ((float x, float y, float size) in wool) c.DrawCircle(x, y, size, Plain(Mix("grey", "slate", 0.35f)));
        foreach ((float x, float y, float size) in wool) c.DrawCircle(x, y, size - 5, Plain(SKColors.White));
        Form(c, Mix("brown-light", "cream", 0.65f), Mix("brown-light", "cream", 0.4f), Hue("brown"), "M100 66 Q150 66 150 112 Q148 176 100 178 Q52 176 50 112 Q50 66 100 66 Z", 8);
        Form(c, Hue("brown-light"), Hue("brown-light"), Hue("brown"), "M46 100 Q14 96 12 118 Q28 132 50 118 Z M154 100 Q186 96 188 118 Q172 132 150 118 Z", 7);
        // Three circles without a rim, painted after the face, hide the upper part of its outline
        // so that the wool hangs over the forehead.
        c.DrawCircle(82, 62, 17, Plain(SKColors.White));
        c.DrawCircle(108, 58, 19, Plain(SKColors.White));
        c.DrawCircle(128, 68, 13, Plain(SKColors.White));
        c.Path("M90 138 L100 146 L110 138 M100 146 V154 M86 156 Q100 166 114 156", Plain(Hue("brown-dark")).Pen(5));
    }

    static void Farmer(SKCanvas c)
    {
        SKColor skin = Mix("orange-light", "cream", 0.4f);
        Ears(c, skin, Hue("brown"), Hue("orange-light"), 66, 122, 15);
        Form(c, skin, skin, Hue("brown"), "M100 60 Q158 60 158 120 Q152 176 100 176 Q48 176 42 120 Q42 60 100 60 Z", 8);
        // The hat goes on after the head: first the brim, then the crown, then the red band, which
        // lies over the seam between the two.
        Form(c, "yellow", "M14 84 Q100 46 186 84 Q196 100 180 102 Q100 74 20 102 Q4 100 14 84 Z");
        Form(c, "yellow", "M54 70 Q56 14 100 14 Q144 14 146 70 Q100 52 54 70 Z");
        c.Path("M54 68 Q100 50 146 68", Plain(Hue("red")).Pen(11));
        c.Path("M84 148 Q100 162 116 148", Plain(Hue("brown-dark")).Pen(6));
    }

    static void Body(SKCanvas c, string fur, string belly)
    {
        Form(c, fur, "M70 8 Q126 8 128 64 Q128 100 70 102 Q12 100 12 64 Q14 8 70 8 Z", 10);
        c.DrawOval(70, 66, 32, 30, Plain(Mix(belly, "white", 0.15f)));
    }

    static void Foot(SKCanvas c, string fur)
    {
        // The lighter oval is smaller by 4 and raised by 2, so the dark one shows by 2 above and
        // by 6 below.
        c.DrawOval(25, 17, 22, 14, Plain(Dark(fur)));
        c.DrawOval(25, 15, 18, 10, Plain(Hue(fur)));
    }

    /// <summary>
    /// Faces are centred on x = 80, and apart is the distance of each eye from there: 28 puts them
    /// at 52 and 108. The pair x and y moves both pupils the same way and sets the gaze; moved that
    /// far, a pupil should still fit into the white, as with the hungry face, where 4 + 8.5 is less
    /// than 16.
    /// </summary>
    static void Eyes(SKCanvas c, float size, float pupil, float x, float y, float apart = 28)
    {
        foreach (float side in new[] { -1f, 1f })
        {
            c.DrawCircle(80 + side * apart, 44, size, Plain(SKColors.White));
            c.DrawCircle(80 + side * apart, 44, size, Ink(4));
            c.DrawCircle(80 + side * apart + x, 44 + y, pupil, Plain(Hue("ink")));
            // The glint sits half a pupil's radius from its centre and is 0.35 of it large, so it
            // stays inside. It is on the upper left in both eyes, not mirrored.
            c.DrawCircle(80 + side * apart + x - pupil * 0.3f, 44 + y - pupil * 0.4f, pupil * 0.35f, Plain(SKColors.White));
        }
    }

    /// <summary>Eyebrows down, and teeth.</summary>
    static void Hungry(SKCanvas c)
    {
        Eyes(c, 16, 8.5f, 0, 4);
        // The brows fall towards the middle, from y 20 to 36, which makes the look angry; they
        // come after the eyes so as to lie over them.
        c.Path("M30 20 L66 36 M130 20 L94 36", Ink(10));
        c.Path("M54 92 Q80 100 106 92 Q104 116 80 117 Q56 116 54 92 Z", Plain(Hue("red-dark")));
        c.Path("M54 92 Q80 100 106 92", Ink(5));
        // The teeth hang from the line of the upper lip and must come after the dark mouth.
        c.Path("M60 95 L66 107 L73 97 Z M100 95 L94 107 L87 97 Z", Plain(SKColors.White));
    }

    /// <summary>One eyebrow up, and no idea.</summary>
    static void Fooled(SKCanvas c)
    {
        Eyes(c, 19, 6, 0, 0);
        c.Path("M34 16 Q52 4 68 14 M94 24 L128 20", Ink(8));
        c.Path("M64 104 Q72 96 80 104 Q88 112 96 104", Ink(6));
    }

    static void Full(SKCanvas c)
    {
        // Shut eyes: two arcs bent upwards take the place of Eyes, here as in Glad.
        c.Path("M36 48 Q52 30 68 48 M92 48 Q108 30 124 48", Ink(8));
        c.Path("M52 92 Q80 122 108 92 Z", Plain(Hue("red-dark")));
        c.Path("M64 103 Q80 94 96 103 Q80 118 64 103 Z", Plain(Hue("pink")));
    }

    static void Worried(SKCanvas c)
    {
        Eyes(c, 18, 10, 0, -3, 27);
        // The reverse of the hungry brows: these rise towards the middle, from y 22 to 12.
        c.Path("M34 22 L58 12 M126 22 L102 12", Ink(7));
        c.Path("M140 40 Q130 58 140 62 Q150 58 140 40 Z", Plain(Hue("sky")));
    }

    static void Glad(SKCanvas c)
    {
        c.Path("M36 48 Q53 28 70 48 M90 48 Q107 28 124 48", Ink(8));
        c.DrawOval(32, 66, 13, 8, Plain(Hue("pink", 0.75f)));
        c.DrawOval(128, 66, 13, 8, Plain(Hue("pink", 0.75f)));
    }

    static void Calm(SKCanvas c) => Eyes(c, 13, 8, 0, 0, 24);

    /// <summary>
    /// The hue needs a darker one named with "-dark". The stroke reaches 73.5 by 34.5 from the
    /// middle and so stays inside the 80 by 40 that are free.
    /// </summary>
    static void Ring(SKCanvas c, string hue)
    {
        c.DrawOval(80, 40, 70, 31, Plain(Hue(hue + "-dark", 0.35f)));
        c.DrawOval(80, 40, 70, 31, Plain(Hue(hue)).Pen(7));
    }

    static void Strand(SKCanvas c)
    {
        // Both bars run the whole height, with a rim at the sides and none at the ends, so pieces
        // set end to end show no dark line between them.
        c.DrawRect(2, 0, 20, 36, Plain(Hue("brown-dark")));
        c.DrawRect(5, 0, 14, 36, Plain(Mix("yellow-light", "orange-light", 0.5f)));
        c.Path("M5 24 L19 12", Plain(Hue("brown")).Pen(4));
    }

    /// <summary>A piece of the rope's length, which is repeated.</summary>
    static void Cord(SKCanvas c)
    {
        // The rim is above and below, and both bars run from 0 to 32: a rim at the ends would show
        // up as a bar at each repeat.
        c.DrawRect(0, 3, 32, 26, Plain(Hue("brown-dark")));
        c.DrawRect(0, 7, 32, 18, Plain(Mix("yellow-light", "orange-light", 0.35f)));
        c.Path("M2 25 Q8 16 16 16 Q24 16 30 7 M-14 25 Q-8 16 0 16 M32 16 Q40 16 46 7", Plain(Mix("orange", "brown", 0.5f)).Pen(4));
    }

    static void Post(SKCanvas c)
    {
        c.DrawCircle(75, 75, 70, Plain(Hue("brown-dark")));
        c.DrawCircle(75, 75, 63, Filled(Mix("orange-light", "brown-light", 0.5f), Mix("orange", "brown", 0.4f), 10, 140));
        c.DrawCircle(75, 75, 46, Plain(Mix("brown", "brown-dark", 0.3f)).Pen(6));
        for (int i = 0; i < 6; i++)
        {
            (float sin, float cos) = MathF.SinCos(i * MathF.Tau / 6);
            // A spoke every 60 degrees, from 18 to 56 away from the middle: they start just
            // outside the hub of 17, cross the ring at 46 and end inside the light disc of 63.
            c.DrawLine(75 + cos * 18, 75 + sin * 18, 75 + cos * 56, 75 + sin * 56, Plain(Mix("brown", "brown-dark", 0.3f)).Pen(8));
        }
        c.DrawCircle(75, 75, 17, Plain(Hue("red-dark")));
        c.DrawCircle(75, 73, 12, Plain(Hue("red")));
    }

    /// <summary>Through it the rope comes onto the meadow.</summary>
    static void Eye(SKCanvas c)
    {
        c.DrawRoundRect(6, 4, 48, 76, 20, 20, Plain(Hue("brown-dark")));
        c.DrawRoundRect(11, 9, 38, 66, 16, 16, Filled(Mix("orange-light", "cream", 0.35f), Mix("orange-light", "brown-light", 0.6f), 0, 84));
        c.DrawOval(30, 42, 11, 14, Plain(Hue("brown-dark")));
    }

    static void Tip(SKCanvas c)
    {
        // Strokes of 18 and 10 on the same circle leave a dark rim of 4 inside and outside.
        // Between this ring, which begins at 37, and the dot of 20 the picture stays clear.
        c.DrawCircle(60, 60, 46, Plain(Hue("orange-dark")).Pen(18));
        c.DrawCircle(60, 60, 46, Plain(SKColors.White).Pen(10));
        c.DrawCircle(60, 60, 20, Plain(Hue("orange")));
    }

    static void Puff(SKCanvas c)
    {
        // The gradient is fixed to the heights 20 to 110 of the picture, not to each circle, so
        // overlapping circles have the same shade at the same height and melt into one cloud.
        foreach ((float x, float y, float size) in new[] { (40f, 66f, 26f), (62f, 44f, 28f), (82f, 66f, 25f), (60f, 76f, 26f) })
            c.DrawCircle(x, y, size, Filled(SKColors.White, Mix("cream", "grey", 0.4f), 20, 110));
    }

    static void Bone(SKCanvas c)
    {
        // Grows each part by the same amount on all sides. The first call, with 4, gives the rim
        // and the second, with 0, the bone itself; stroking the parts one by one would leave lines
        // where they overlap.
        void Shape(float more, SKPaint paint)
        {
            foreach (float x in new[] { 20f, 104f })
                foreach (float y in new[] { 19f, 41f }) c.DrawCircle(x, y, 12 + more, paint);
            c.DrawRect(18, 21 - more, 88, 18 + more * 2, paint);
        }
        Shape(4, Plain(Mix("brown", "slate", 0.5f)));
        Shape(0, Plain(Hue("cream")));
    }

    static void Badge(SKCanvas c, string hue, string shape)
    {
        // Three layers of one path: the white stroke reaches 8 beyond it and the dark one 15. A
        // new shape must keep at least that distance from the edge of the 300 pixels.
        c.Path(shape, Plain(Hue(hue + "-dark")).Pen(30));
        c.Path(shape, Plain(SKColors.White).Pen(16));
        c.Path(shape, Filled(Mix(hue, hue + "-light", 0.4f), Hue(hue), 30, 270));
    }

    static void Win(SKCanvas c)
    {
        Badge(c, "yellow", "M150 30 L186 108 L272 118 L208 176 L226 260 L150 217 L74 260 L92 176 L28 118 L114 108 Z");
        c.Path("M112 142 Q124 124 136 142 M164 142 Q176 124 188 142", Ink(10));
        c.Path("M116 168 Q150 212 184 168 Z", Plain(Hue("red-dark")));
    }

    static void Lose(SKCanvas c)
    {
        // Four arcs run clockwise from the lower left, so that each bulges outwards; Z closes the
        // cloud with its flat base at y 216.
        Badge(c, "violet", "M80 216 A48 48 0 0 1 66 124 A56 56 0 0 1 150 72 A60 60 0 0 1 236 122 A48 48 0 0 1 224 216 Z");
        c.Path("M104 138 L130 148 M196 138 L170 148", Ink(10));
        c.Path("M118 190 Q150 164 182 190", Ink(10));
        c.Path("M196 160 Q184 184 196 190 Q208 184 196 160 Z", Plain(Hue("sky-light")));
    }

    /// <summary>
    /// Gives the path of an arc centred on the square and even about its top, so the opening points
    /// down. For 180 degrees it goes from the left end over the top to the right end, both at the
    /// height of the middle. The degrees must stay below 360: there both ends would meet, and an
    /// SVG arc between equal points draws nothing.
    /// </summary>
    static string Arc(float degrees)
    {
        const float Radius = SeparateAnimalsThings.ArcRadius * Metre, Middle = SeparateAnimalsThings.ArcSize / 2f;
        (float sin, float cos) = MathF.SinCos(degrees / 2 * MathF.PI / 180);
        // The two ends fit a short and a long arc, and the flag takes the long one above 180
        // degrees. Invariant formatting keeps decimal commas out of the path.
        return FormattableString.Invariant($"M{Middle - sin * Radius} {Middle - cos * Radius} A{Radius} {Radius} 0 {(degrees > 180 ? 1 : 0)} 1 {Middle + sin * Radius} {Middle - cos * Radius}");
    }

    /// <summary>A hedge along a line, with leaves and a few flowers.</summary>
    static void Hedge(SKCanvas c, string line)
    {
        // The hedge's width in pixels; it must be over 9, because the lighter stroke is that much
        // narrower and leaves a rim of 4.5 on each side.
        const float Thick = SeparateAnimalsThings.Thickness * Metre;
        using SKPath path = SKPath.ParseSvgPathData(line);
        c.DrawPath(path, Plain(Hue("green-dark")).Pen(Thick));
        c.DrawPath(path, Plain(Mix("green", "green-dark", 0.35f)).Pen(Thick - 9));
        // The measure starts on the first contour and is not moved on, so the line has to be one
        // unbroken stroke for leaves to grow along all of it.
        using var measure = new SKPathMeasure(path);
        int i = 0;
        // A leaf every 11 pixels, the first at the very start. The straight hedge is 270 long and
        // gets 25 of them, the last at 264.
        for (float at = 0; at <= measure.Length; at += 11, i++)
        {
            measure.GetPositionAndTangent(at, out SKPoint point, out SKPoint way);
            // Runs through -1, 0 and 1, so the leaves lie on one side, on the line and on the
            // other side in turn.
            float side = (i % 3 - 1) * Thick * 0.24f;
            // The tangent has length 1; turned by a right angle, as (-Y, X), it points across the
            // hedge, so the shift is right on curves too.
            SKPoint leaf = new(point.X - way.Y * side, point.Y + way.X * side);
            c.DrawCircle(leaf, 8.5f, Plain(i % 2 == 0 ? Mix("green", "lime", 0.35f) : Mix("green", "lime", 0.65f)));
            // One leaf in seven carries a flower: on the straight hedge those with i = 3, 10, 17
            // and 24.
            if (i % 7 != 3) continue;
            c.DrawCircle(leaf, 6.5f, Plain(SKColors.White));
            c.DrawCircle(leaf, 2.6f, Plain(Hue("yellow")));
        }
    }

    static void Boulder(SKCanvas c)
    {
        c.DrawCircle(100, 100, 96, Plain(Mix("purple", "ink", 0.55f)));
        // Smaller by 9 than the dark disc, which remains as a rim; highlight, cracks and moss
        // follow on top.
        c.DrawCircle(100, 100, 87, Filled(Mix("grey", "purple-light", 0.4f), Mix("slate", "purple", 0.35f), 10, 190));
        c.Path("M48 76 Q64 40 104 36", Plain(SKColors.White.WithAlpha(150)).Pen(12));
        c.Path("M126 96 L146 124 L130 148 M62 128 L80 146", Plain(Mix("slate", "ink", 0.4f)).Pen(7));
        c.Path("M30 150 Q60 190 120 186 Q90 166 74 172 Q56 150 30 150 Z", Plain(Mix("green", "lime", 0.4f)));
    }

    /// <summary>A three-cornered bush, which may be turned.</summary>
    static void Bush(SKCanvas c)
    {
        const string shape = "M110 28 L194 172 L26 172 Z";
        c.Path(shape, Plain(Hue("green-dark")).Pen(42));
        c.Path(shape, Plain(Mix("green", "green-dark", 0.35f)).Pen(32));
        // The strokes cover just a band along the outline, so the inside has to be filled as well.
        c.Path(shape, Plain(Mix("green", "green-dark", 0.35f)));
        // Row 0 has one leaf and row 7 has eight, 36 in all, so that the leaves fill the triangle.
        for (int row = 0; row < 8; row++)
            for (int i = 0; i <= row; i++)
            {
                // Centres each row on x = 110. The division must be in floats: row 1 then has its
                // leaves at 98.5 and 121.5, while whole numbers would put them at 110 and 133.
                // Steps of 23 are less than a leaf's 24, so neighbours overlap.
                float x = 110 + (i - row / 2f) * 23, y = 24 + row * 21;
                c.DrawCircle(x, y, 12, Plain(Mix("green", "lime", (i + row) % 2 == 0 ? 0.35f : 0.65f)));
                // Spreads the flowers without chance. The first is on the last leaf of row 2,
                // where 2 * 3 + 2 * 2 = 10 leaves 3.
                if ((i * 3 + row * 2) % 7 != 3) continue;
                c.DrawCircle(x, y, 6.5f, Plain(SKColors.White));
                c.DrawCircle(x, y, 2.6f, Plain(Hue("yellow")));
            }
    }
}
