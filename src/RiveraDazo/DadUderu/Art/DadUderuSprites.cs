/*
 * Paints the game's tiles, icons, bar and backgrounds in code. Sprites and Pictures pair each name
 * and pixel size with the drawing to run. Tile and Bar switch the canvas to pixels themselves,
 * while the three backgrounds do so through Ground, which must come before their other drawing.
 * Each background then scatters details from one seeded Random, which it also hands to Edge to
 * place the flowers.
 */
using SkiaSharp;

namespace Art;

/// <summary>Ivory tiles with a wooden foot, the bar they go to, and three places for a picnic.</summary>
sealed class DadUderuSprites : GameSprites
{
    protected override string Game => "daduderu";

    protected override IEnumerable<Drawn> Sprites =>
    [
        new("tile", 340, 364, Tile),
        new("shadow", 200, 200, c => c.DrawRoundRect(14, 14, 72, 72, 16, 16, new SKPaint { Color = Toon.Ink.WithAlpha(120), MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 6), IsAntialias = true })),
        .. DadUderuLevels.Animals.Select(animal => new Drawn(animal, 256, 244, c => DadUderuAnimals.Paint(c, animal))),
        new("undo", 128, 128, Brush.Lines("M30 40 H62 Q84 40 84 60 Q84 80 62 80 H36 M46 22 L28 40 L46 58", 11)),
        new("mix", 128, 128, Brush.Lines("M14 30 H28 Q40 30 50 50 Q60 70 72 70 H84 M14 70 H28 Q40 70 50 50 Q60 30 72 30 H84 M72 16 L87 30 L72 44 M72 56 L87 70 L72 84", 9)),
        new("paper", 60, 40, c => c.DrawRect(4, 4, 92, 92, Brush.Plain(SKColors.White))),
    ];

    /// <summary>
    /// The sizes here must agree with those given to Pixels in the painting methods, or the drawing
    /// no longer fills its picture.
    /// </summary>
    protected override IEnumerable<Drawn> Pictures =>
    [
        new("bar", 1880, 330, Bar), new("yellowflower", 540, 960, Meadow), new("pinkblanket", 540, 960, Blanket), new("bluelagoon", 540, 960, Lagoon),
    ];

    static SKPaint Blurred(SKColor color, float blur) => new() { IsAntialias = true, Color = color, MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, blur) };

    /// <summary>From here on in pixels of a picture.</summary>
    static void Pixels(SKCanvas c, float width, float height) => c.Scale(100 / width, 100 / height);

    /// <summary>
    /// Painted from back to front, each shape smaller than the last. The ivory ends at 315 and its
    /// rim at 323, but the orange wood runs on to 354, so 31 pixels of it show below as the foot.
    /// </summary>
    static void Tile(SKCanvas c)
    {
        Pixels(c, 340, 364);
        c.DrawRoundRect(5, 10, 330, 350, 56, 56, Brush.Plain(Brush.Mix("brown-dark", "ink", 0.35f)));
        c.DrawRoundRect(11, 16, 318, 338, 50, 50, Brush.Filled(Toon.Hue("orange"), Brush.Mix("orange", "brown", 0.6f), 280, 354));
        c.DrawRoundRect(11, 11, 318, 312, 50, 50, Brush.Plain(Brush.Mix("cream", "brown-light", 0.6f)));
        c.DrawRoundRect(15, 13, 310, 302, 46, 46, Brush.Filled(SKColors.White, Toon.Hue("cream"), 10, 320));
    }

    static void Bar(SKCanvas c)
    {
        Pixels(c, 1880, 330);
        c.DrawRoundRect(14, 30, 1852, 290, 70, 70, Blurred(Toon.Ink.WithAlpha(110), 9));
        c.DrawRoundRect(10, 8, 1860, 296, 70, 70, Brush.Plain(Brush.Mix("brown-dark", "ink", 0.3f)));
        c.DrawRoundRect(18, 16, 1844, 280, 62, 62, Brush.Filled(Brush.Mix("brown", "orange", 0.35f), Toon.Hue("brown"), 16, 296));
        // Seven places around the middle, 940: their centres run from 160 to 1720. Each is 240
        // wide at steps of 260, which leaves 20 between them and keeps them between 40 and 1840,
        // within the bar.
        for (int i = 0; i < 7; i++)
        {
            float x = 940 + (i - 3) * 260;
            c.DrawRoundRect(x - 120, 36, 240, 238, 40, 40, Brush.Plain(Brush.Mix("brown-dark", "ink", 0.25f)));
            // Both shapes end at 274, but this one begins 10 lower, so a darker strip stays along
            // the top and the place looks sunken.
            c.DrawRoundRect(x - 116, 46, 232, 228, 36, 36, Brush.Plain(Toon.Hue("brown-dark")));
        }
    }

    /// <summary>
    /// Call it once and first: it changes the scale of the canvas, and a second call would shrink
    /// all that follows.
    /// </summary>
    static void Ground(SKCanvas c, SKColor above, SKColor below)
    {
        Pixels(c, 540, 960);
        c.DrawRect(0, 0, 540, 960, Brush.Filled(above, below, 0, 960));
    }

    static void Meadow(SKCanvas c)
    {
        Ground(c, Brush.Mix("lime-light", "lime", 0.35f), Brush.Mix("green-light", "green", 0.45f));
        // A fixed seed gives the same meadow on each run. Ovals, grass and flowers draw on one
        // sequence, so one more or one fewer call to Next shifts everything after it.
        var random = new Random(7);
        for (int i = 0; i < 34; i++) c.DrawOval(random.Next(540), random.Next(960), random.Next(30, 90), random.Next(14, 34), Brush.Plain(Toon.Hue(i % 2 == 0 ? "lime-light" : "green").WithAlpha(46)));
        for (int i = 0; i < 70; i++)
        {
            int x = random.Next(540), y = random.Next(960);
            // Two blades that meet at their root, (x, y).
            c.Stroke($"M{x - 5} {y - 9} L{x} {y} L{x + 5} {y - 10}", 2.4f, Toon.Hue("green-dark").WithAlpha(90));
        }
        foreach ((float x, float y, float size) in Edge(random, 40)) Flower(c, x, y, size, "yellow", "orange");
    }

    static void Blanket(SKCanvas c)
    {
        Ground(c, Brush.Mix("white", "pink-light", 0.6f), Brush.Mix("white", "pink-light", 0.85f));
        SKPaint stripe = Brush.Plain(Toon.Hue("pink").WithAlpha(62));
        // Stripes of 54 at steps of 108 leave gaps as wide as themselves. Starting at -27 shows
        // half a stripe at both sides: up to 27, and from 513. Those across start at -33 and show
        // 21 at top and bottom. Being half clear, they look deeper where they cross.
        for (int i = 0; i < 6; i++) c.DrawRect(i * 108 - 27, 0, 54, 960, stripe);
        for (int i = 0; i < 10; i++) c.DrawRect(0, i * 108 - 33, 540, 54, stripe);
        var random = new Random(3);
        foreach ((float x, float y, float size) in Edge(random, 22)) Flower(c, x, y, size, "red", "yellow");
    }

    static void Lagoon(SKCanvas c)
    {
        Ground(c, Brush.Mix("sky-light", "sky", 0.55f), Brush.Mix("teal-light", "teal", 0.4f));
        var random = new Random(11);
        for (int i = 0; i < 46; i++)
        {
            int x = random.Next(540), y = random.Next(960), half = random.Next(14, 36);
            // One wave, first up and then down by the same amount. The halves are whole numbers:
            // 35 / 2 gives 17.
            c.Stroke($"M{x - half} {y} Q{x - half / 2} {y - 9} {x} {y} Q{x + half / 2} {y + 9} {x + half} {y}", 4, SKColors.White.WithAlpha(80));
        }
        foreach ((float x, float y, float size) in Edge(random, 22))
        {
            c.DrawOval(x + 2, y + 4, size * 1.9f, size * 1.4f, Brush.Plain(Toon.Hue("teal-dark").WithAlpha(90)));
            c.DrawOval(x, y, size * 1.9f, size * 1.4f, Brush.Filled(Toon.Hue("lime"), Toon.Hue("green"), y - size, y + size));
            // A wedge in the colour of water cuts the leaf open. It reaches 2.4 sizes to the
            // right, past the leaf's 1.9, so that the rim is cut too.
            c.Path($"M{x} {y} L{x + size * 2.4f} {y - size * 0.7f} L{x + size * 2.4f} {y + size * 0.2f} Z", Brush.Plain(Brush.Mix("sky", "teal", 0.5f)));
            Flower(c, x - size * 0.4f, y - size * 0.2f, size * 0.7f, "pink", "yellow");
        }
    }

    /// <summary>Places around the board, where nothing is played.</summary>
    static IEnumerable<(float x, float y, float size)> Edge(Random random, int count)
    {
        // Places take turns by i % 3: 0 lies along the top, 1 at the left or right side, 2 along
        // the bottom.
        for (int i = 0; i < count; i++)
        {
            // A side place draws these numbers too and then replaces them, which still moves the
            // sequence on.
            float x = random.Next(540), y = i % 3 == 0 ? random.Next(0, 90) : random.Next(800, 960);
            if (i % 3 == 1) (x, y) = (random.Next(2) == 0 ? random.Next(0, 26) : random.Next(514, 540), random.Next(90, 720));
            // The buttons below the bar stay on plain ground.
            if (x is > 140 and < 400 && y > 820) x = x < 270 ? x - 130 : x + 130;
            // By now an x from 141 to 399 low in the picture has been moved out: 200 became 70,
            // and 300 became 430. Sizes are 9 to 16, as the upper bound is left out.
            yield return (x, y, random.Next(9, 17));
        }
    }

    static void Flower(SKCanvas c, float x, float y, float size, string petals, string heart)
    {
        // The darker petals all come first, 1.5 lower; in a single loop they would fall on petals
        // already painted. Adding x to the angle turns each flower differently without drawing
        // another random number. The petals' colour also needs a hue with "-dark" after its name.
        for (int i = 0; i < 5; i++)
        {
            (float sin, float cos) = MathF.SinCos(i * MathF.Tau / 5 + x);
            c.DrawCircle(x + cos * size * 0.62f, y + sin * size * 0.62f + 1.5f, size * 0.5f, Brush.Plain(Toon.Hue(petals + "-dark").WithAlpha(130)));
        }
        for (int i = 0; i < 5; i++)
        {
            (float sin, float cos) = MathF.SinCos(i * MathF.Tau / 5 + x);
            c.DrawCircle(x + cos * size * 0.62f, y + sin * size * 0.62f, size * 0.5f, Brush.Plain(Toon.Hue(petals)));
        }
        c.DrawCircle(x, y, size * 0.42f, Brush.Plain(Toon.Hue(heart)));
    }
}
