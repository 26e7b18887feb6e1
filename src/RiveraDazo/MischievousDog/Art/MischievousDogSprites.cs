/*
 * Paints the sprites and backgrounds of the game from paths and simple shapes. Sprites and
 * Pictures pair each name and size with a painter; Piece lets a painter work in the pixels of its
 * own image, while the backgrounds and beams start from the plain canvas of 100 by 100 units.
 * Within a painter the order of calls is the depth, as later shapes cover earlier ones, and
 * outlines come from a dark shape laid under a smaller or filled one. Form, Ink, Eye and Face hold
 * what several figures share.
 */
using SkiaSharp;
using static Art.Brush;

namespace Art;

/// <summary>Cheeky dogs, round birds, and an archipelago in the morning sun.</summary>
sealed class MischievousDogSprites : GameSprites
{
    protected override string Game => "mischievousdog";

    /// <summary>
    /// The four dogs have the same size and body and differ in face and raised arms, so the dog
    /// keeps its place when one picture replaces another. Plank and post go without Piece, because
    /// Beam does the scaling itself.
    /// </summary>
    protected override IEnumerable<Drawn> Sprites =>
    [
        Piece("dog-idle", 260, 400, c => Dog(c, Idle)), Piece("dog-hurt", 260, 400, c => Dog(c, Hurt)),
        Piece("dog-fall", 260, 400, c => Dog(c, Fall, isUp: true)), Piece("dog-laugh", 260, 400, c => Dog(c, Laugh)),
        Piece("bird1", 200, 200, c => Bird(c, "yellow", "M94 40 Q78 22 82 8 M102 38 Q100 18 106 4 M110 40 Q118 24 130 14")),
        Piece("bird2", 200, 200, c => Bird(c, "violet", "M92 42 Q66 30 58 10 M100 38 Q84 20 84 4 M108 38 Q108 18 114 6")),
        Piece("bird3", 200, 200, Bomber),
        Piece("used1", 200, 200, Used), Piece("used2", 200, 200, Used), Piece("used3", 200, 200, Used),
        Piece("crate", 200, 200, Crate),
        new("plank", 200, 60, c => Beam(c, 200, 60), 22), new("post", 80, 200, c => Beam(c, 80, 200), 22),
        Piece("stone", 200, 200, Stone), Piece("barrel", 200, 200, Barrel), Piece("bomb", 200, 200, SceneBomb),
        Piece("coil", 240, 120, Coil), Piece("blower", 280, 130, Blower), Piece("needles", 200, 110, Needles),
        Piece("land", 320, 320, Land) with { Border = 90 }, Piece("isle", 320, 320, Isle) with { Border = 90 }, Piece("balloon", 240, 340, Balloon), Piece("tuft", 120, 70, c => Grass(c, 60, 70, 60)), Piece("flower", 90, 120, Flower),
        Piece("fork", 180, 460, Fork), Piece("prong", 90, 230, Prong), Piece("pouch", 70, 90, c => Form(c, "brown", "M20 12 Q60 45 20 78 Q6 45 20 12 Z", 10)),
        Piece("cloud", 400, 200, c => c.Path("M56 176 A36 56 0 0 1 64 88 A80 72 0 0 1 184 48 A72 60 0 0 1 296 84 A60 48 0 0 1 344 176 Z", Plain(SKColors.White.WithAlpha(225)))),
        Piece("hills", 800, 300, Hills), Piece("wave", 640, 60, Wave), Piece("ban", 200, 200, Ban),
        Piece("hand", 200, 200, Hand), Piece("pebbles", 260, 160, Pebbles),
        Piece("feather", 60, 100, c => Form(c, "yellow", "M30 92 Q2 50 30 8 Q58 50 30 92 Z", 6)),
    ];

    /// <summary>
    /// Not wrapped in Piece, so a rectangle of 100 by 100 fills the image whatever its pixels. The
    /// sky's last colour is reached at 78 and held from there down by the clamp.
    /// </summary>
    protected override IEnumerable<Drawn> Pictures =>
    [
        new("sky", 16, 256, c => c.DrawRect(0, 0, 100, 100, new SKPaint { Shader = SKShader.CreateLinearGradient(new SKPoint(0, 0), new SKPoint(0, 100),
            [Mix("sky", "sky-light", 0.35f), Mix("sky-light", "white", 0.35f), Mix("yellow-light", "cream", 0.4f)], [0, 0.5f, 0.78f], SKShaderTileMode.Clamp) })),
        new("sea", 16, 256, c => c.DrawRect(0, 0, 100, 100, Filled(Mix("teal", "sky", 0.45f), Mix("blue", "blue-dark", 0.6f), 0, 60))),
    ];

    /// <summary>Painted in its own pixels.</summary>
    static Drawn Piece(string name, int width, int height, Action<SKCanvas> paint) => new(name, width, height, c =>
    {
        // The canvas comes as 100 by 100 units. For an image of 260 by 400 this maps the point
        // (260, 400) to (100, 100), so it has to happen before painting.
        c.Scale(100f / width, 100f / height);
        paint(c);
    });

    /// <summary>
    /// The fill covers the inner half of the stroke, so an edge of 12 shows about 6 outside the
    /// path. The hue needs a "-dark" and a "-light" variant, since both names are built here.
    /// </summary>
    static void Form(SKCanvas c, string hue, string path, float edge = 12, float above = 0, float below = 200)
    {
        c.Path(path, Plain(Hue(hue + "-dark")).Pen(edge));
        c.Path(path, Filled(Mix(hue, hue + "-light", 0.35f), Hue(hue), above, below));
    }

    static SKPaint Ink(float width) => Plain(Hue("ink")).Pen(width);
    /// <summary>
    /// Also the upper colour of the dog's fill, so the eyelids that Idle paints with it merge into
    /// the head.
    /// </summary>
    static SKColor Fur => Mix("orange-light", "brown-light", 0.35f);
    static SKColor Muzzle => Mix("cream", "white", 0.5f);

    static void Dog(SKCanvas c, Action<SKCanvas> face, bool isUp = false)
    {
        SKPaint edge = Plain(Mix("brown", "brown-dark", 0.5f)).Pen(12), fur = Filled(Fur, Mix("orange", "brown-light", 0.5f), 20, 390);
        // Outlining and filling part by part, not all outlines first, leaves a dark line wherever
        // a later part lies over an earlier one, as the head does over the body.
        void Part(string path) { c.Path(path, edge); c.Path(path, fur); }

        // The tail comes first, so that the body hides its root.
        Part("M196 356 Q246 350 238 296 Q252 372 196 382 Z");
        Part("M74 230 Q40 300 52 384 L208 384 Q220 300 186 230 Z");
        c.Path("M96 250 Q82 330 104 384 L156 384 Q178 330 164 250 Z", Plain(Muzzle));
        // Raised arms reach out to 16 and 244, beyond the body, and so need an outline and a fill;
        // otherwise two lines within the body are enough for the forelegs.
        if (isUp) Part("M72 262 Q20 240 16 190 Q44 180 90 236 Z M188 262 Q240 240 244 190 Q216 180 170 236 Z");
        else c.Path("M94 300 L98 372 M166 300 L162 372", Plain(Mix("brown", "brown-dark", 0.3f)).Pen(6));
        c.Path("M64 388 Q66 362 88 362 Q112 362 112 388 Z M148 388 Q150 362 172 362 Q196 362 196 388 Z", Plain(Muzzle));
        c.Path("M78 234 Q130 262 182 234 L180 250 Q130 280 80 250 Z", Plain(Hue("red")));
        c.DrawCircle(130, 268, 12, Plain(Hue("yellow")));

        Part("M130 30 Q222 30 222 130 Q222 228 130 228 Q38 228 38 130 Q38 30 130 30 Z");
        SKPaint ear = Plain(Hue("brown"));
        string ears = isUp ? "M62 62 Q20 40 8 2 Q60 0 96 36 Z M198 62 Q240 40 252 2 Q200 0 164 36 Z" : "M66 44 Q14 44 10 112 Q10 168 34 170 Q60 150 62 98 Z M194 44 Q246 44 250 112 Q250 168 226 170 Q200 150 198 98 Z";
        c.Path(ears, edge);
        c.Path(ears, ear);
        // A lighter patch around the place of the right eye, which the face is painted on
        // afterwards.
        c.Path("M150 62 Q204 56 200 112 Q190 146 160 132 Q138 108 150 62 Z", Plain(Hue("brown-light")));
        c.DrawOval(130, 176, 52, 40, Plain(Muzzle));
        // Goes between muzzle and nose: the mouth would vanish under the muzzle if it came
        // earlier, and the nose stays on top of whatever the face draws.
        face(c);
        c.DrawOval(130, 150, 19, 14, Plain(Hue("ink")));
        c.DrawOval(124, 145, 6, 4, Plain(SKColors.White.WithAlpha(180)));
    }

    /// <summary>
    /// The pupil has half the radius of the eye, so it stays within the white as long as the look
    /// is no longer than half the size: (-7, 3) is about 7.6, below the 10 that a size of 20
    /// allows.
    /// </summary>
    static void Eye(SKCanvas c, float x, float y, float size, float lookX, float lookY)
    {
        c.DrawCircle(x, y, size, Plain(SKColors.White));
        c.DrawCircle(x, y, size, Ink(5));
        c.DrawCircle(x + lookX, y + lookY, size * 0.5f, Plain(Hue("ink")));
    }

    /// <summary>A grin to one side, and one eyebrow up.</summary>
    static void Idle(SKCanvas c)
    {
        Eye(c, 92, 112, 20, -7, 3);
        Eye(c, 168, 112, 20, -7, 3);
        // Lids in the colour of the fur cut off the tops of the finished eyes, so they must follow
        // them. The right one ends higher on its outer side, to go with the raised eyebrow.
        c.Path("M70 100 Q92 88 114 104 L114 86 L70 86 Z M146 104 Q168 92 190 96 L190 84 L146 84 Z", Plain(Fur));
        c.Path("M68 92 L116 102 M144 98 L190 80", Ink(9));
        c.Path("M90 180 Q126 212 176 172", Ink(7));
        c.Path("M108 191 L116 208 L126 194 Z", Plain(SKColors.White));
        c.Path("M108 191 L116 208 L126 194 Z", Ink(3));
    }

    static void Hurt(SKCanvas c)
    {
        c.Path("M74 94 L108 112 L74 130 M186 94 L152 112 L186 130", Ink(9));
        c.Path("M96 196 L110 182 L124 196 L138 182 L152 196 L166 182", Ink(7));
        // Dots above the head at x = 80, 130 and 180; the remainder lifts the middle one from 24
        // to 12.
        for (int i = 0; i < 3; i++) c.DrawCircle(80 + i * 50, 24 - i % 2 * 12, 9, Plain(Hue("yellow")));
    }

    static void Fall(SKCanvas c)
    {
        Eye(c, 90, 108, 28, 0, 8);
        Eye(c, 170, 108, 28, 0, 8);
        c.DrawOval(130, 196, 22, 24, Plain(Hue("red-dark")));
        c.DrawOval(130, 208, 13, 10, Plain(Hue("pink")));
    }

    static void Laugh(SKCanvas c)
    {
        c.Path("M70 116 Q90 88 110 116 M150 116 Q170 88 190 116", Ink(9));
        c.Path("M82 172 Q130 180 178 172 Q172 224 130 226 Q88 224 82 172 Z", Plain(Hue("red-dark")));
        // The tongue lies within the outline of the mouth and has to be painted after it.
        c.Path("M102 208 Q130 186 158 208 Q144 224 130 224 Q116 224 102 208 Z", Plain(Hue("pink")));
        // One tear for each eye, symmetrical about its own x, so the same path serves both sides.
        foreach (int x in new[] { 58, 202 }) c.Path(FormattableString.Invariant($"M{x} 122 Q{x - 14} 150 {x} 152 Q{x + 14} 150 {x} 122 Z"), Plain(Hue("sky")));
    }

    /// <summary>
    /// Tail and crest come before the body, which hides their roots: the crests start near y = 40,
    /// below the body's upper edge at 30. Wing and face follow on top.
    /// </summary>
    static void Bird(SKCanvas c, string hue, string crest)
    {
        Form(c, hue, "M14 104 L0 78 L34 84 L30 62 L56 86 Z", 8);
        c.Path(crest, Plain(Hue(hue + "-dark")).Pen(11));
        Form(c, hue, "M102 30 Q178 30 178 108 Q178 184 102 184 Q26 184 26 108 Q26 30 102 30 Z");
        c.Path("M112 132 Q160 128 166 150 Q150 182 104 180 Q72 178 66 158 Q80 136 112 132 Z", Plain(Hue("cream")));
        Form(c, hue, "M40 106 Q66 96 84 118 Q78 148 50 144 Q34 128 40 106 Z", 6);
        Face(c);
    }

    /// <summary>A pilot's goggles, and a small beak.</summary>
    static void Face(SKCanvas c)
    {
        // Coordinates are fixed, so Bird and Bomber both keep a body that reaches from 26 to 178
        // across. The strap goes first and disappears under the goggles.
        c.Path("M34 84 Q70 72 108 84 L176 84", Plain(Hue("brown-dark")).Pen(13));
        // The farther glass is smaller, which turns the head slightly to the right. Pupil and
        // gleam scale with the size, but their offsets don't.
        foreach ((float x, float size) in new[] { (108f, 27f), (156f, 23f) })
        {
            c.DrawCircle(x, 88, size, Plain(Hue("brown")));
            c.DrawCircle(x, 88, size - 6, Filled(SKColors.White, Mix("sky-light", "white", 0.3f), 64, 112));
            c.DrawCircle(x + 6, 90, size * 0.36f, Plain(Hue("ink")));
            c.DrawCircle(x + 3, 85, size * 0.13f, Plain(SKColors.White));
        }
        // Outline and fill repeat the same path; change both together, or the beak gets an uneven
        // edge.
        c.Path("M128 116 Q160 108 176 126 Q156 144 130 136 Q122 126 128 116 Z", Plain(Hue("red-dark")).Pen(6));
        c.Path("M128 116 Q160 108 176 126 Q156 144 130 136 Q122 126 128 116 Z", Plain(Mix("orange", "red", 0.3f)));
        c.Path("M130 127 Q152 130 172 126", Plain(Hue("red-dark")).Pen(4));
    }

    static void Bomber(SKCanvas c)
    {
        // The fuse starts at y = 34, just inside the disc that begins at 32, so the body painted
        // next covers its foot.
        c.Path("M100 34 Q96 12 118 10", Plain(Hue("brown-light")).Pen(10));
        c.Path("M118 0 L124 8 L134 6 L128 14 L134 24 L122 20 L112 26 L114 14 L106 6 L116 8 Z", Plain(Hue("yellow")).Pen(3));
        c.DrawCircle(102, 108, 76, Plain(Hue("ink")));
        c.DrawCircle(102, 106, 70, Filled(Hue("slate"), Mix("slate", "ink", 0.6f), 30, 180));
        c.DrawOval(70, 66, 16, 9, Plain(SKColors.White.WithAlpha(150)));
        c.DrawCircle(112, 150, 24, Plain(Mix("slate", "grey", 0.5f)));
        Face(c);
    }

    /// <summary>
    /// See-through and without any hue of a bird, so one painter serves the three kinds. The disc
    /// lies about where the birds' bodies are.
    /// </summary>
    static void Used(SKCanvas c)
    {
        SKPaint shade = Plain(Hue("ink", 0.28f));
        c.DrawCircle(102, 106, 66, shade);
        c.Path("M72 78 L132 138 M132 78 L72 138", Plain(SKColors.White.WithAlpha(190)).Pen(16));
    }

    static void Crate(SKCanvas c)
    {
        c.DrawRoundRect(2, 2, 196, 196, 16, 16, Plain(Mix("brown", "brown-dark", 0.6f)));
        c.DrawRoundRect(12, 12, 176, 176, 10, 10, Filled(Mix("orange-light", "brown-light", 0.6f), Mix("orange", "brown-light", 0.7f), 0, 200));
        SKPaint gap = Plain(Mix("brown", "brown-light", 0.3f)).Pen(6), board = Plain(Mix("orange", "brown", 0.45f));
        c.Path("M36 72 H164 M36 128 H164", gap);
        c.Path("M44 30 L170 156 L156 170 L30 44 Z", board);
        // The frame follows the gaps and the diagonal board, to cover their ends.
        foreach ((float x, float y, float w, float h) in new[] { (12f, 12f, 176f, 28f), (12f, 160f, 176f, 28f), (12f, 12f, 28f, 176f), (160f, 12f, 28f, 176f) }) c.DrawRoundRect(x, y, w, h, 8, 8, board);
        // The nails sit where the frame boards cross: these are 28 wide and start at 12 and 160,
        // which puts their middles at 26 and 174.
        foreach (float x in new[] { 26f, 174f }) foreach (float y in new[] { 26f, 174f }) c.DrawCircle(x, y, 6, Plain(Hue("brown-dark")));
    }

    static void Beam(SKCanvas c, float width, float height)
    {
        // Scales by itself from the given size, so wrapping it in Piece would shrink it twice.
        // Width and height must be those of the image.
        c.Scale(100 / width, 100 / height);
        c.DrawRoundRect(1, 1, width - 2, height - 2, 14, 14, Plain(Mix("brown", "brown-dark", 0.6f)));
        c.DrawRoundRect(9, 9, width - 18, height - 18, 8, 8, Filled(Mix("yellow-light", "orange-light", 0.6f), Mix("orange", "brown-light", 0.5f), 0, height));
    }

    static void Stone(SKCanvas c)
    {
        c.DrawRoundRect(2, 2, 196, 196, 34, 34, Plain(Mix("purple", "ink", 0.6f)));
        c.DrawRoundRect(12, 12, 176, 176, 26, 26, Filled(Mix("grey", "purple-light", 0.4f), Mix("slate", "purple", 0.35f), 0, 200));
        c.Path("M40 60 Q60 34 100 36", Plain(SKColors.White.WithAlpha(150)).Pen(12));
        c.Path("M120 90 L140 118 L126 140 M60 130 L80 150", Plain(Mix("slate", "ink", 0.5f)).Pen(7));
    }

    static void Barrel(SKCanvas c)
    {
        c.DrawCircle(100, 100, 98, Plain(Mix("brown", "brown-dark", 0.7f)));
        c.DrawCircle(100, 100, 88, Plain(Hue("slate")));
        c.DrawCircle(100, 100, 74, Filled(Mix("orange-light", "brown-light", 0.5f), Mix("orange", "brown", 0.4f), 20, 180));
        // The lines end about 72 from the middle, just within the wooden face of radius 74, and
        // leave the hoop free.
        c.Path("M60 40 V160 M100 28 V172 M140 40 V160", Plain(Mix("brown", "brown-dark", 0.2f)).Pen(6));
        c.DrawCircle(100, 100, 14, Plain(Hue("brown-dark")));
    }

    static void SceneBomb(SKCanvas c)
    {
        c.DrawRoundRect(4, 4, 192, 192, 26, 26, Plain(Hue("red-dark")));
        c.DrawRoundRect(14, 14, 172, 172, 18, 18, Filled(Mix("red", "orange", 0.35f), Hue("red"), 0, 200));
        c.DrawRect(14, 62, 172, 76, Plain(Hue("cream")));
        c.DrawCircle(74, 98, 13, Plain(Hue("ink")));
        c.DrawCircle(126, 98, 13, Plain(Hue("ink")));
        c.Path("M56 74 L88 84 M144 74 L112 84", Ink(8));
        c.Path("M82 124 Q100 112 118 124", Ink(7));
        // The grooves stop at 62 and go on at 138, the edges of the cream band, so that they don't
        // run through the face.
        c.Path("M60 14 V62 M100 14 V62 M140 14 V62 M60 138 V186 M100 138 V186 M140 138 V186", Plain(Hue("red-dark", 0.55f)).Pen(5));
    }

    static void Coil(SKCanvas c)
    {
        c.Path("M50 104 L190 84 L50 66 L190 46", Plain(Hue("slate")).Pen(16));
        // The same path again, but thinner: 7 over 16 leaves a dark edge of 4.5 on both sides. The
        // base and the pad come later and cover the ends of the spring.
        c.Path("M50 104 L190 84 L50 66 L190 46", Plain(Hue("grey")).Pen(7));
        c.DrawRoundRect(20, 100, 200, 18, 8, 8, Plain(Hue("slate")));
        c.DrawRoundRect(4, 10, 232, 34, 16, 16, Plain(Hue("green-dark")));
        c.DrawRoundRect(10, 14, 220, 22, 11, 11, Plain(Hue("lime")));
    }

    static void Blower(SKCanvas c)
    {
        Form(c, "purple", "M30 34 H250 L224 122 H56 Z", 12, 20, 130);
        c.DrawRoundRect(14, 10, 252, 34, 14, 14, Plain(Hue("purple-dark")));
        // Six slots, 37 apart, run from 34 to 241 and so stay within the grille, which spans 14 to
        // 266.
        for (int i = 0; i < 6; i++) c.DrawRoundRect(34 + i * 37, 18, 22, 18, 6, 6, Plain(Hue("sky-light")));
        c.DrawCircle(140, 84, 26, Plain(Hue("purple-dark")));
        for (int i = 0; i < 3; i++)
        {
            // Save and Restore keep the turns from adding up, so that the blades stand at 0, 120
            // and 240 degrees around the hub.
            c.Save();
            c.RotateDegrees(i * 120, 140, 84);
            c.DrawOval(140, 72, 7, 12, Plain(Hue("white")));
            c.Restore();
        }
    }

    static void Needles(SKCanvas c)
    {
        for (int i = 0; i < 4; i++)
        {
            // Each tooth takes 50 and keeps 4 free on both sides, so four of them fill the width
            // of 200 evenly.
            string tooth = FormattableString.Invariant($"M{i * 50 + 4} 104 L{i * 50 + 25} 8 L{i * 50 + 46} 104 Z");
            c.Path(tooth, Plain(Hue("pink-dark")).Pen(7));
            c.Path(tooth, Filled(SKColors.White, Hue("pink"), 0, 110));
        }
    }

    /// <summary>Its border stays as it is drawn, and the middle stretches.</summary>
    static void Land(SKCanvas c) => Land(c, 330);

    /// <summary>Floats in the air, so one sees its lower edge.</summary>
    static void Isle(SKCanvas c) => Land(c, 302, 80);

    /// <summary>
    /// At a height of 330 the earth runs past the image's lower edge at 320, so land shows no
    /// bottom, while 302 ends at 316 and lets the isle's rounded edge be seen. Grass down to 72 and
    /// outer corners up to 88 from the side fit into the border of 90, which doesn't stretch.
    /// </summary>
    static void Land(SKCanvas c, float height, float round = 40)
    {
        c.DrawRoundRect(8, 14, 304, height, round, round, Plain(Mix("brown", "brown-dark", 0.35f)));
        c.DrawRoundRect(20, 26, 280, height - 24, round - 10, round - 10, Plain(Mix("orange", "brown-light", 0.55f)));
        c.DrawRoundRect(2, 2, 316, 70, 34, 34, Plain(Hue("green-dark")));
        c.DrawRoundRect(10, 8, 300, 50, 25, 25, Plain(Mix("green", "lime", 0.45f)));
        c.DrawRoundRect(24, 12, 272, 16, 8, 8, Plain(Mix("lime", "lime-light", 0.6f)));
    }

    /// <summary>What shows in the side of an island.</summary>
    static void Pebbles(SKCanvas c)
    {
        SKPaint shade = Plain(Mix("orange", "brown", 0.42f)), light = Plain(Mix("orange-light", "brown-light", 0.35f));
        c.DrawOval(60, 50, 42, 26, shade);
        // The lighter oval is smaller and sits a few pixels higher, so the shade shows mainly
        // below, as if lit from above.
        c.DrawOval(58, 44, 32, 16, light);
        c.DrawOval(190, 108, 50, 30, shade);
        c.DrawOval(187, 101, 38, 18, light);
        c.DrawOval(104, 132, 18, 12, shade);
        c.DrawOval(208, 34, 20, 13, shade);
    }

    static void Hand(SKCanvas c)
    {
        // The paths are drawn for 100 by 100 units, while Piece gives this image 200 by 200.
        c.Scale(2);
        void Fingers(SKPaint pen) => c.Path("M43 52 V19 M56 48 V40 M68 50 V45 M79 56 V52 M43 62 L43 52 L79 56 V66 Q79 84 62 84 Q50 84 43 74 L25 58", pen);
        // Both dark outlines go down before either white shape; otherwise the outline of the palm
        // would cut across the fingers. Ink of 20 under white of 12 leaves an edge of 4.
        Fingers(Ink(20));
        c.Path("M37 50 H85 V66 Q85 90 62 90 Q46 90 38 78 L24 60", Ink(5));
        Fingers(Plain(SKColors.White).Pen(12));
        c.Path("M37 50 H85 V66 Q85 90 62 90 Q46 90 38 78 L24 60", Plain(SKColors.White));
    }

    static void Grass(SKCanvas c, float x, float y, float size)
    {
        // Five blades lean outwards from the middle and get shorter: for a size of 60 they are 60,
        // 48 and 36 high. Even steps are green and odd ones lighter, so that neighbours stand
        // apart.
        for (int i = -2; i <= 2; i++)
            c.Path(FormattableString.Invariant($"M{x + i * size * 0.16f - 8} {y} Q{x + i * size * 0.2f} {y - size * 0.6f} {x + i * size * 0.38f} {y - size * (1 - Math.Abs(i) * 0.2f)} Q{x + i * size * 0.3f + 6} {y - size * 0.4f} {x + i * size * 0.16f + 8} {y} Z"), Plain(i % 2 == 0 ? Hue("green") : Mix("green", "lime", 0.45f)));
    }

    static void Flower(SKCanvas c)
    {
        c.Path("M45 120 Q40 80 45 44", Plain(Hue("green-dark")).Pen(8));
        for (int i = 0; i < 6; i++)
        {
            (float sin, float cos) = MathF.SinCos(i * MathF.Tau / 6);
            // Petals are 21 from the middle and, at six to a circle, also 21 from each other, so
            // with a radius of 15 they overlap without gaps.
            c.DrawCircle(45 + cos * 21, 40 + sin * 21, 15, Plain(i % 2 == 0 ? Hue("pink") : Mix("pink", "pink-light", 0.5f)));
        }
        c.DrawCircle(45, 40, 14, Plain(Hue("yellow")));
    }

    /// <summary>The slingshot without its near prong, which is drawn in front of the bird.</summary>
    static void Fork(SKCanvas c)
    {
        const string wood = "M90 456 V250 Q90 210 128 180 Q142 160 142 60";
        c.Path(wood, Plain(Hue("brown-dark")).Pen(50));
        c.Path(wood, Plain(Mix("brown", "brown-light", 0.35f)).Pen(34));
    }

    static void Prong(SKCanvas c)
    {
        const string wood = "M74 206 Q34 170 32 50";
        c.Path(wood, Plain(Hue("brown-dark")).Pen(46));
        // Leaves an edge of 8, (46 - 30) / 2, the same as (50 - 34) / 2 in Fork, so the two halves
        // of the slingshot match.
        c.Path(wood, Plain(Mix("brown-light", "orange-light", 0.25f)).Pen(30));
    }

    static void Hills(SKCanvas c)
    {
        c.Path("M0 300 V150 Q100 40 210 130 Q300 190 400 110 Q520 10 640 120 Q720 190 800 150 V300 Z", Filled(Mix("teal-light", "sky-light", 0.4f), Mix("teal-light", "cream", 0.4f), 0, 300));
        // The nearer row covers the feet of the farther one. Both paths close along y = 300, the
        // lower edge of the image.
        c.Path("M0 300 V220 Q120 150 250 220 Q400 290 540 210 Q680 150 800 220 V300 Z", Filled(Mix("green-light", "teal-light", 0.4f), Mix("green-light", "cream", 0.2f), 120, 300));
    }

    static void Balloon(SKCanvas c)
    {
        // The ropes start at y = 236, a little inside the skin that ends at 240, and are painted
        // first so that skin and basket hide their ends.
        c.Path("M92 236 L100 286 M148 236 L140 286", Plain(Hue("brown")).Pen(5));
        c.DrawRoundRect(92, 282, 56, 42, 10, 10, Plain(Mix("brown-light", "orange-light", 0.5f)));
        const string skin = "M120 8 Q232 8 232 118 Q228 180 150 240 L90 240 Q12 180 8 118 Q8 8 120 8 Z";
        c.Path(skin, Plain(Mix("pink-light", "cream", 0.2f)));
        c.Path("M120 8 Q70 60 76 130 Q82 190 104 240 L136 240 Q158 190 164 130 Q170 60 120 8 Z", Plain(Mix("pink", "pink-light", 0.55f)));
        c.Path("M40 60 Q56 36 80 28", Plain(SKColors.White.WithAlpha(170)).Pen(10));
    }

    static void Wave(SKCanvas c)
    {
        // Eight crests of 80 make up the full width of 640, so copies set side by side join at the
        // foot of a wave. The control point at -34 brings the top of the curve to y = 14.
        for (int i = 0; i < 8; i++) c.Path(FormattableString.Invariant($"M{i * 80} 62 Q{i * 80 + 40} -34 {i * 80 + 80} 62 Z"), Plain(Mix("teal", "sky", 0.45f)));
        // A loop of its own, so that the foam lies over the finished water.
        for (int i = 0; i < 8; i++) c.Path(FormattableString.Invariant($"M{i * 80 + 22} 24 Q{i * 80 + 40} 10 {i * 80 + 58} 24"), Plain(SKColors.White.WithAlpha(200)).Pen(7));
    }

    static void Ban(SKCanvas c)
    {
        c.DrawCircle(100, 100, 82, Plain(SKColors.White));
        c.Path("M62 100 H136 M112 74 L140 100 L112 126", Ink(14));
        // Ring and bar follow the arrow, to strike it out. A radius of 80 with a pen of 24 reaches
        // 92, which stays inside the image.
        c.DrawCircle(100, 100, 80, Plain(Hue("red")).Pen(24));
        c.Path("M44 44 L156 156", Plain(Hue("red")).Pen(22));
    }
}
