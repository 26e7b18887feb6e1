/*
 * Paints the game's pictures in code: small sprites, cats for each length and look, the bits that
 * fly off them, and the backgrounds. Sprites and Pictures pair a name and a pixel size with a
 * paint method. The methods start from a canvas 100 units wide and high whatever its pixels, so
 * those for oblong pictures rescale it or choose uneven radii to keep shapes round. Look numbers
 * follow Furs, with Rainbow after them, and tie together colour, pose and file name.
 */
using SkiaSharp;
using static Art.Brush;

namespace Art;

/// <summary>Cats of one to five cells in seven looks, what is left of them when they leave, and the room that they live in.</summary>
sealed class FallingUnblockCats : GameSprites
{
    /// <summary>Pixels of a cell. A cat is painted in hundredths of a cell.</summary>
    const int Cell = 144;

    /// <summary>
    /// The index is the look number used in file names. A new fur needs a hue of its name and one
    /// with -dark, and Rainbow has to stay equal to the length of this list.
    /// </summary>
    public static readonly string[] Furs = ["orange", "pink", "yellow", "sky", "lime", "violet"];

    /// <summary>Comes after the furs.</summary>
    public const int Rainbow = 6;

    protected override string Game => "fallingunblock";

    protected override IEnumerable<Drawn> Sprites =>
    [
        new("frame", 120, 120, c => c.DrawRoundRect(8, 8, 84, 84, 30, 30, Plain(SKColors.White).Pen(10)), 50),
        new("place", 120, 120, c => c.DrawRoundRect(4, 4, 92, 92, 30, 30, Plain(SKColors.White)), 50),
        new("cell", 200, 200, c => c.DrawRoundRect(4, 4, 92, 92, 16, 16, Plain(SKColors.White))),
        new("plank", 160, 80, Plank, 38),
        new("bar", 760, 60, c => c.DrawRoundRect(0, 0, 100, 100, 4, 50, Plain(SKColors.White))),
        new("paper", 40, 40, c => c.DrawRect(8, 8, 84, 84, Plain(SKColors.White))),
        new("glad", 400, 400, c => Glad(c)), new("bark", 440, 440, FallingUnblockDog.Bark),
        new("asleep", 520, 140, c => FallingUnblockDog.Lying(c, isAsleep: true)), new("awake", 520, 140, c => FallingUnblockDog.Lying(c, isAsleep: false)),
        new("peeks", 520, 140, c => FallingUnblockDog.Lying(c, isAsleep: true, peeks: true)),
        new("z", 60, 60, c => c.Path("M24 24 H76 L24 76 H76", Plain(Hue("slate")).Pen(15))),
        new("praise1", 320, 120, c => Stars(c, 1)), new("praise2", 320, 120, c => Stars(c, 2)), new("praise3", 320, 120, c => Stars(c, 3)),
    ];

    /// <summary>
    /// Five lengths by seven looks make 35 cats, named like cats/3-6 for a rainbow of three cells.
    /// FallingUnblockBlocks builds the same names.
    /// </summary>
    protected override IEnumerable<Drawn> Pictures =>
    [
        .. from cells in Enumerable.Range(1, 5) from look in Enumerable.Range(0, Rainbow + 1) select Piece($"cats/{cells}-{look}", cells * 100, c => Cat(c, cells * 100, look)),
        .. Furs.Select((fur, i) => Piece("bits/paw" + i, 100, c => Paw(c, Hue(fur)))),
        .. Furs.Select((fur, i) => Piece("bits/fluff" + i, 100, c => Fluff(c, Mix(fur, "white", 0.35f)))),
        Piece("bits/star", 100, c => c.Path("M50 8 L62 37 L93 40 L69 60 L77 91 L50 74 L23 91 L31 60 L7 40 L38 37 Z", Plain(Hue("yellow")))),
        Piece("bits/heart", 100, c => c.Path("M50 88 C14 62 8 46 8 32 A21 21 0 0 1 50 26 A21 21 0 0 1 92 32 C92 46 86 62 50 88 Z", Plain(Hue("red")))),
        Piece("bits/dust", 100, c => Fluff(c, Hue("grey"))),
        .. Enumerable.Range(1, 3).Select(i => Piece("bits/glee" + i, 100, c => Glee(c, i))),
        new("room", 640, 1120, Room), new("basket", 512, 320, Basket),
    ];

    /// <summary>
    /// The width is in hundredths of a cell, so a cat of 3 cells passes 300 and gets 432 by 144
    /// pixels.
    /// </summary>
    static Drawn Piece(string name, int width, Action<SKCanvas> paint) => new(name, width * Cell / 100, Cell, c =>
    {
        // Squeezes those units into the 100 of the canvas: at 300 the factor is a third, and x
        // runs from 0 to 300 while painting.
        c.Scale(100f / width, 1);
        paint(c);
    });

    static SKColor[] Rainbows => [Hue("red"), Hue("orange"), Hue("yellow"), Hue("green"), Hue("sky"), Hue("violet")];

    static SKPaint Fur(int width, int look)
    {
        if (look < Rainbow) return Filled(Mix(Furs[look], "white", 0.3f), Hue(Furs[look]), 15, 95);
        // The gradient runs slantwise from end to end, so the six hues fit a cat of any length;
        // without given positions they are evenly spaced.
        return new SKPaint
        {
            IsAntialias = true,
            Shader = SKShader.CreateLinearGradient(new SKPoint(5, 20), new SKPoint(width - 5, 80), Rainbows, null, SKShaderTileMode.Clamp),
        };
    }

    static void Cat(SKCanvas c, int width, int look)
    {
        SKColor edge = look == Rainbow ? Hue("purple-dark") : Hue(Furs[look] + "-dark"), light = SKColors.White.WithAlpha(150);
        // One cell has the head in its middle. Longer cats have it on the left for even looks and
        // on the right for odd ones: look 3 at width 300 gives 250.
        float head = width == 100 ? 50 : look % 2 == 0 ? 50 : width - 50;
        bool looksRight = head > 50;
        // The ears and the body have one edge.
        string ears = $"M{head - 36} 40 L{head - 33} 7 L{head - 8} 24 L{head + 8} 24 L{head + 33} 7 L{head + 36} 40 Z";
        SKPaint line = Plain(edge).Pen(7), fur = Fur(width, look);
        // Both outlines come before both fills. Finishing the ears first would leave the body's
        // line running across them.
        c.Path(ears, line);
        c.DrawRoundRect(6, 22, width - 12, 72, 32, 32, line);
        c.Path(ears, fur);
        c.DrawRoundRect(6, 22, width - 12, 72, 32, 32, fur);
        c.Path($"M{head - 28} 27 L{head - 28} 16 L{head - 18} 25 Z M{head + 28} 27 L{head + 28} 16 L{head + 18} 25 Z", Plain(Hue("pink-light")));

        if (width > 100)
        {
            // Stripes on the back, and a tail that lies along the side.
            float tail = looksRight ? 8 : width - 8, way = looksRight ? 1 : -1;
            SKPaint stripe = Plain(edge.WithAlpha(look == Rainbow ? (byte)60 : (byte)110)).Pen(8);
            // Starts beyond the head's cell and stops short of the far end: width 200 gives
            // stripes at 100, 126 and 152. A head on the right mirrors them to 100, 74 and 48.
            for (float x = 100; x < width - 30; x += 26)
            {
                float at = looksRight ? width - x : x;
                c.Path($"M{at} 27 Q{at + 4 * way} 38 {at} 47", stripe);
            }
            c.Path($"M{tail + 8 * way} 74 q{14 * way} 14 {46 * way} 4", Plain(edge).Pen(17));
            c.Path($"M{tail + 8 * way} 74 q{14 * way} 14 {46 * way} 4", Plain(look == Rainbow ? Hue("pink") : Mix(Furs[look], "white", 0.35f)).Pen(10));
        }
        Face(c, head, look % 3);
        // Paws hang over the edge of the shelf.
        foreach (int side in new[] { -1, 1 })
        {
            c.DrawOval(head + side * 15, 91, 10, 7, Plain(edge));
            c.DrawOval(head + side * 15, 90, 8, 5.5f, Plain(SKColors.White));
        }
        c.Path(width == 100 ? "M24 32 Q50 25 76 32" : $"M30 28 L{width - 30} 28", Plain(light.WithAlpha(90)).Pen(4));
    }

    static void Face(SKCanvas c, float x, int mood)
    {
        c.DrawOval(x, 68, 24, 15, Plain(SKColors.White.WithAlpha(190)));
        foreach (int side in new[] { -1, 1 })
        {
            // The mood is the look's remainder by 3. Mood 1 closes both eyes; && binds before ||,
            // so mood 2 closes the right one alone, as a wink.
            if (mood == 1 || mood == 2 && side > 0) c.Path($"M{x + side * 19 - 8} 51 q8 8 16 0", Plain(Hue("ink")).Pen(5));
            else
            {
                c.DrawOval(x + side * 19, 50, 8, 10, Plain(Hue("ink")));
                c.DrawOval(x + side * 19 - 2.5f, 46, 3, 3.6f, Plain(SKColors.White));
            }
            c.DrawOval(x + side * 32, 63, 6, 4, Plain(Hue("red", 0.45f)));
        }
        c.Path($"M{x - 5} 60 h10 l-5 6 Z", Plain(Hue("red")).Pen(2));
        c.Path($"M{x - 5} 60 h10 l-5 6 Z", Plain(Hue("red")));
        c.Path($"M{x - 12} 69 q6 8 12 0 q6 8 12 0", Plain(Hue("ink")).Pen(3.6f));
    }

    static void Paw(SKCanvas c, SKColor color)
    {
        c.DrawOval(50, 64, 26, 22, Plain(color));
        foreach ((float x, float y) in new[] { (18f, 42f), (38f, 24f), (62f, 24f), (82f, 42f) }) c.DrawOval(x, y, 10, 13, Plain(color));
    }

    static void Fluff(SKCanvas c, SKColor color)
    {
        foreach ((float x, float y, float r) in new[] { (34f, 58f, 24f), (64f, 60f, 25f), (50f, 38f, 25f) }) c.DrawCircle(x, y, r, Plain(color));
    }

    /// <summary>Lies over a cat that is about to leave: it shines.</summary>
    static void Glee(SKCanvas c, int kind)
    {
        c.DrawRoundRect(3, 18, 94, 78, 20, 20, Plain(SKColors.White.WithAlpha(110)));
        for (int i = 0; i < 5; i++)
        {
            // Remainders scatter the sparks the same way on each run, while kind shifts them: the
            // first spark of kind 1 is at 35, 45 with radius 10. x stays within 12 to 89, and the
            // radius is 7, 10 or 13.
            float x = 12 + (i * 37 + kind * 23) % 78, y = 28 + (i * 29 + kind * 17) % 58, r = 7 + (i + kind) % 3 * 3;
            c.Path(FormattableString.Invariant($"M{x} {y - r} Q{x} {y} {x + r} {y} Q{x} {y} {x} {y + r} Q{x} {y} {x - r} {y} Q{x} {y} {x} {y - r} Z"), Plain(SKColors.White));
        }
    }

    static void Glad(SKCanvas c)
    {
        // The outlines of ears and head come before their fills, so that no line parts them.
        c.Path("M18 46 L16 8 L44 24 H56 L84 8 L82 46 Z", Plain(Hue("orange-dark")).Pen(8));
        c.DrawOval(50, 56, 38, 33, Plain(Hue("orange-dark")).Pen(8));
        c.Path("M18 46 L16 8 L44 24 H56 L84 8 L82 46 Z", Plain(Mix("orange", "white", 0.25f)));
        c.DrawOval(50, 56, 38, 33, Filled(Mix("orange", "white", 0.25f), Hue("orange")));
        c.Path("M22 28 L21 16 L32 23 Z M78 28 L79 16 L68 23 Z", Plain(Hue("pink-light")));
        c.Path("M50 26 V36 M41 28 V35 M59 28 V35", Plain(Hue("orange-dark")).Pen(4));
        c.DrawOval(50, 68, 22, 15, Plain(Hue("white")));
        foreach (int side in new[] { -1, 1 })
        {
            c.Path($"M{50 + side * 19 - 8} 52 q8 -11 16 0", Plain(Hue("ink")).Pen(4.5f));
            c.DrawOval(50 + side * 32, 62, 5, 3.5f, Plain(Hue("red", 0.5f)));
        }
        c.Path("M45 60 h10 l-5 6 Z", Plain(Hue("red")).Pen(1.5f));
        c.Path("M37 68 Q50 88 63 68 Z", Plain(Hue("red-dark")));
    }

    static void Stars(SKCanvas c, int count)
    {
        // The sprite is 320 by 120, so this makes the units square and the canvas about 267 wide,
        // with 133 as its middle.
        c.Scale(0.375f, 1);
        for (int i = 0; i < count; i++)
        {
            c.Save();
            // A star's box is 84 wide after scaling, and 42 is half of it. Three stars start at 7,
            // 91 and 175, the middle one raised; a single star starts at 91.
            c.Translate(133 + (i - (count - 1) / 2f) * 84 - 42, i % 2 == 1 && count == 3 ? 2 : 10);
            c.Scale(0.84f);
            const string star = "M50 10 L62 37 L91 40 L69 60 L76 89 L50 74 L24 89 L31 60 L9 40 L38 37 Z";
            c.Path(star, Plain(Hue("orange-dark")).Pen(14));
            c.Path(star, Plain(Hue("yellow")).Pen(4));
            c.Path(star, Filled(Hue("yellow-light"), Hue("yellow")));
            c.Restore();
        }
    }

    static void Plank(SKCanvas c)
    {
        // The picture is twice as wide as it is high, so the vertical radius is doubled to keep
        // the corners round.
        c.DrawRoundRect(0, 0, 100, 100, 12, 24, Plain(Hue("brown-dark")));
        c.DrawRoundRect(2, 4, 96, 78, 11, 22, Filled(Mix("brown-light", "orange-light", 0.4f), Mix("brown", "orange", 0.35f)));
    }

    /// <summary>A fresh wall with paws on it.</summary>
    static void Room(SKCanvas c)
    {
        c.DrawRect(0, 0, 100, 100, Filled(new SKColor(0xc8, 0xf0, 0xe4), new SKColor(0x86, 0xd8, 0xc8)));
        for (int i = 0; i < 10; i += 2) c.DrawRect(i * 10, 0, 10, 100, Plain(SKColors.White.WithAlpha(50)));
        for (int row = 0; row < 15; row++)
            for (int i = 0; i < 5; i++)
            {
                c.Save();
                // Odd rows move half a column sideways. 2.6 is half the width of a scaled paw's
                // box, which centres it.
                c.Translate(i * 20 + (row % 2 == 0 ? 5 : 15) - 2.6f, row * 7 - 1);
                // Uneven factors undo the stretch of 640 by 1120 pixels: a paw's box is about 33
                // pixels both ways.
                c.Scale(0.052f, 0.0297f);
                // Addition binds before &, so the angle is from 0 to 31 degrees: row 1 in the
                // first column gives 47 & 31 = 15.
                c.RotateDegrees(row * 47 + i * 31 & 31, 50, 50);
                Paw(c, SKColors.White.WithAlpha(110));
                c.Restore();
            }
    }

    /// <summary>A cushion with dots and a soft rim; repeats sideways.</summary>
    static void Basket(SKCanvas c)
    {
        c.Scale(1, 0.5f);
        c.DrawRect(0, 6, 100, 194, Filled(Mix("red", "orange", 0.45f), Mix("red", "pink", 0.3f), 10, 100));
        // Even rows run from 0 to 100 in steps of 12.5, which cuts a dot in half at both edges;
        // the halves meet when the picture repeats.
        for (int row = 0; row < 7; row++)
            for (int i = 0; i < 9; i++) c.DrawOval(i * 12.5f + row % 2 * 6.25f, 46 + row * 22, 1.9f, 6, Plain(Hue("cream", 0.75f)));
        // The shadows come before the white puffs, so none falls on a neighbour. Puffs are 13.2
        // wide at steps of 12.5 and therefore overlap.
        for (int i = 0; i < 9; i++) c.DrawOval(i * 12.5f, 16, 6.8f, 17, Plain(Mix("red", "brown-dark", 0.4f)));
        for (int i = 0; i < 9; i++) c.DrawOval(i * 12.5f, 14, 6.6f, 14.5f, Filled(Hue("white"), Hue("cream"), 0, 28));
    }
}
