/*
 * Paints the sea, the fields and the clouds as tiles of 720 by 1280 pixels. All hands each painter
 * to Grounds.Endless with a name and a base colour. The painters work from back to front, so
 * moving a step changes what covers what. They take their numbers from the Random that they are
 * given, and one more call shifts all that follows; Blob has a seed of its own and leaves that
 * sequence alone.
 */
using SkiaSharp;
using static Art.Brush;

namespace Art;

/// <summary>Grounds far below, pale enough for what flies above.</summary>
static class AirPlaneWarGrounds
{
    const int Width = 720, Height = 1280;

    public static IEnumerable<Drawn> All =>
    [
        Grounds.Endless("sea", Width, Height, Mix("sky-light", "sky", 0.35f), Sea),
        Grounds.Endless("fields", Width, Height, Mix("lime-light", "lime", 0.25f), Fields),
        Grounds.Endless("clouds", Width, Height, Mix("violet-light", "pink-light", 0.45f), Clouds),
    ];

    /// <summary>
    /// Nine ovals in a ring make a bumpy rim, and the last one fills the middle. A rim oval sits at
    /// half of wide and high and measures 0.45 to 0.65 of them, so a blob reaches at most 1.15
    /// times wide from its centre. The same seed gives the same bumps at another size.
    /// </summary>
    static void Blob(SKCanvas c, float x, float y, float wide, float high, SKColor color, int seed)
    {
        var random = new Random(seed);
        for (int i = 0; i < 9; i++)
        {
            float angle = i * MathF.Tau / 9;
            c.DrawOval(x + wide * 0.5f * MathF.Cos(angle), y + high * 0.5f * MathF.Sin(angle), wide * (0.45f + 0.2f * random.NextSingle()), high * (0.45f + 0.2f * random.NextSingle()), Plain(color));
        }
        c.DrawOval(x, y, wide * 0.7f, high * 0.7f, Plain(color));
    }

    static void Tree(SKCanvas c, float x, float y, float size)
    {
        c.DrawCircle(x + 5, y + 7, size, Plain(Hue("ink", 0.12f)));
        c.DrawCircle(x, y, size, Plain(Mix("green", "lime-light", 0.35f)));
        c.DrawCircle(x - size * 0.25f, y - size * 0.25f, size * 0.55f, Plain(Mix("green", "lime-light", 0.6f)));
    }

    static void Sea(SKCanvas c, Random random)
    {
        for (int i = 0; i < 46; i++)
        {
            // A wave is two arcs of this width, 36 to 78 pixels together. Its height keeps 20
            // pixels from the upper and lower ends, so no wave is cut where tiles meet.
            float x = random.Next(Width), y = random.Next(20, Height - 20), wide = 18 + random.Next(22);
            c.Path(FormattableString.Invariant($"M{x} {y} q{wide / 2} {-9} {wide} 0 q{wide / 2} {-9} {wide} 0"), Plain(SKColors.White.WithAlpha(90)).Pen(4));
        }
        foreach ((float x, float y, float size, int seed) in new[] { (130f, 250f, 120f, 1), (610f, 640f, 150f, 2), (170f, 1020f, 90f, 3) })
        {
            Blob(c, x, y, size * 1.24f, size, Mix("sky-light", "white", 0.5f), seed);
            // Sharing the seed of the shallows below makes the sand follow their bumps; the grass
            // on top has another seed, so its edge runs differently.
            Blob(c, x, y, size * 1.06f, size * 0.84f, Mix("yellow-light", "cream", 0.4f), seed);
            Blob(c, x, y - 4, size * 0.72f, size * 0.54f, Mix("lime", "lime-light", 0.6f), seed + 5);
            for (int i = 0; i < 7; i++) Tree(c, x + size * (random.NextSingle() - 0.5f), y + size * 0.7f * (random.NextSingle() - 0.5f), 12 + random.Next(9));
        }
        Boat(c, 430, 330);
        Boat(c, 360, 900);
    }

    static void Boat(SKCanvas c, float x, float y)
    {
        c.Path(FormattableString.Invariant($"M{x - 8} {y + 34} L{x - 22} {y + 74} M{x + 8} {y + 34} L{x + 22} {y + 74}"), Plain(SKColors.White.WithAlpha(130)).Pen(5));
        c.Path(FormattableString.Invariant($"M{x} {y - 34} q18 16 14 60 q-14 12 -28 0 q-4 -44 14 -60 Z"), Plain(Hue("white")));
        c.Path(FormattableString.Invariant($"M{x} {y - 20} q10 10 8 38 h-16 q-2 -28 8 -38 Z"), Plain(Mix("orange-light", "orange", 0.4f)));
    }

    static void Fields(SKCanvas c, Random random)
    {
        string[] crops = ["yellow-light", "lime-light", "orange-light", "green-light", "lime"];
        for (int row = 0; row < 8; row++)
            for (int column = 0; column < 4; column++)
            {
                SKColor crop = Mix(crops[random.Next(crops.Length)], "lime-light", 0.45f);
                // Four columns of 180 and eight rows of 160 fill the tile exactly. The margin of 8
                // leaves paths of 16 between plots, also across the seam to the next tile.
                float x = column * 180 + 8, y = row * 160 + 8;
                c.DrawRoundRect(x, y, 164, 144, 16, 16, Plain(crop));
                for (int line = 1; line < 6; line++) c.DrawRect(x + 10, y + line * 24, 144, 5, Plain(SKColors.White.WithAlpha(60)));
            }
        // It ends as it begins.
        const string river = "M430 0 C430 160 250 240 270 430 S520 700 480 900 S430 1140 430 1280";
        // The wide band comes first and the water over it, which leaves a bank of (96 - 74) / 2 =
        // 11 pixels on either side.
        foreach ((SKColor color, float width) in new[] { (Mix("cream", "lime-light", 0.5f), 96f), (Mix("sky-light", "sky", 0.35f), 74) })
        {
            using SKPaint pen = Plain(color).Pen(width);
            // Flat caps end the river squarely at the tile's edges. It runs straight up and down
            // there, at x 430, so the next tile carries it on unbroken.
            pen.StrokeCap = SKStrokeCap.Butt;
            c.Path(river, pen);
        }
        for (int i = 0; i < 26; i++) Tree(c, random.Next(20, Width - 20), random.Next(20, Height - 20), 14 + random.Next(12));
        foreach ((float x, float y, string roof) in new[] { (110f, 330f, "red"), (180f, 380f, "orange"), (600f, 180f, "red"), (620f, 1010f, "orange"), (90f, 900f, "red") })
        {
            c.DrawRoundRect(x + 7, y + 9, 64, 48, 6, 6, Plain(Hue("ink", 0.15f)));
            c.DrawRoundRect(x, y, 64, 48, 6, 6, Plain(Mix(roof, roof + "-light", 0.55f)));
            c.DrawRect(x, y + 22, 64, 4, Plain(SKColors.White.WithAlpha(120)));
        }
    }

    static void Clouds(SKCanvas c, Random random)
    {
        for (int i = 0; i < 16; i++)
        {
            float x = random.Next(Width), y = random.Next(Height), size = 60 + random.Next(80);
            // The shadow has the cloud's seed and size, so it is the same shape moved by 10 and 22
            // pixels.
            Blob(c, x + 10, y + 22, size * 1.4f, size * 0.7f, Mix("violet-light", "violet", 0.28f), i);
            Blob(c, x, y, size * 1.4f, size * 0.7f, Mix("pink-light", "white", 0.35f + 0.03f * i), i);
        }
    }
}
