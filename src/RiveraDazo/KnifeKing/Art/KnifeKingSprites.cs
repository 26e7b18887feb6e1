/*
 * Draws the game's images with Skia: small sprites for the cake and the combo bar, two flat blade
 * colours, and a backdrop for every pairing of scene and hour. A backdrop is painted from far to
 * near, first air, then sun and clouds, then land, and the hour's tint goes over the finished
 * scene. Shapes use coordinates from 0 to 100 whatever the image's size. Random numbers come from
 * fixed seeds, so the same run of calls gives the same picture.
 */
using SkiaSharp;
using static Art.Brush;

namespace Art;

/// <summary>The bar of the combo in four colours, the looks of the blade, and what lies behind the levels.</summary>
sealed class KnifeKingSprites : GameSprites
{
    /// <summary>
    /// The position here becomes the number in the file names, so "green" gives bar0, barbg0 and
    /// light0. Hue is asked for each name plain, with "-light" and with "-dark".
    /// </summary>
    static readonly string[] steps = ["green", "blue", "purple", "orange"];

    protected override string Game => "knifeking";

    protected override IEnumerable<Drawn> Sprites => [new("cake", 120, 120, Cake), .. Steps];

    IEnumerable<Drawn> Steps => steps.Index().SelectMany(step => new Drawn[]
    {
        new("bar" + step.Index, 460, 44, c => Pill(c, Filled(Hue(step.Item + "-light"), Hue(step.Item)))),
        new("barbg" + step.Index, 460, 44, c => Pill(c, Plain(Hue(step.Item + "-dark", 0.55f)))),
        new("light" + step.Index, 90, 90, c => Glow(c, Hue(step.Item + "-light"))),
    });

    protected override IEnumerable<Drawn> Pictures =>
    [
        new("art/steel", 8, 8, c => c.Clear(SKColors.White)),
        new("art/hot", 8, 8, c => c.Clear(new SKColor(0xff, 0xd2, 0x5e))),
        .. from scene in new (string name, Action<SKCanvas> draw)[] { ("desert", Desert), ("sky", Sky), ("mist", Mist) }
           from hour in Enumerable.Range(0, hours.Length)
           select new Drawn("art/" + scene.name + hour, 720, 1280, c =>
           {
               // The scene must come first: the hour lays translucent colour over it and may add
               // stars. The hour's index ends the name, as in art/desert2 for the desert at night.
               scene.draw(c);
               hours[hour](c);
           }),
    ];

    /// <summary>What day, evening, night and dawn make of a scene.</summary>
    static readonly Action<SKCanvas>[] hours =
    [
        _ => { },
        c => Tint(c, 0.62f, new(0xff, 0x98, 0x98), new(0xff, 0xc4, 0x8e), new(0xb0, 0x70, 0xb4)),
        c =>
        {
            // Tint before stars and moon, or they would be dimmed with the scene. The moon follows
            // the stars and covers those behind it.
            Tint(c, 0.74f, new(0x86, 0x98, 0xee), new(0x40, 0x50, 0xb4), new(0x28, 0x34, 0x84));
            Stars(c, 70);
            c.DrawOval(76, 17, 9, 9 * 0.5625f, Plain(new SKColor(0xff, 0xf6, 0xd8)));
        },
        c =>
        {
            Tint(c, 0.64f, new(0x98, 0x84, 0xf0), new(0xff, 0x9c, 0xca), new(0x80, 0xb0, 0xe0));
            Stars(c, 22);
        },
    ];

    /// <summary>The top stays light: the level's name lies there.</summary>
    static void Tint(SKCanvas c, float strength, params SKColor[] colors) => Air(c, [.. colors.Select(color => color.WithAlpha((byte)(255 * strength)))]);

    static void Stars(SKCanvas c, int count)
    {
        // The count is also the seed, so another number of stars scatters them all anew.
        var random = new Random(count);
        for (int i = 0; i < count; i++)
        {
            float size = 0.2f + random.NextSingle() * 0.4f;
            // The height is 9/16 of the width because the picture is 720 by 1280: a radius of 0.4
            // is 2.88 pixels across and 0.225 is 2.88 down. Stars keep to the upper 42 of 100.
            c.DrawOval(random.NextSingle() * 100, random.NextSingle() * 42, size, size * 0.5625f, Plain(SKColors.White.WithAlpha((byte)random.Next(120, 255))));
        }
    }

    /// <summary>The prize, as it stands at the end.</summary>
    static void Cake(SKCanvas c)
    {
        // From the bottom up, since each tier overlaps the one below: the second ends at 44 + 27 =
        // 71, past the first one's top at 66. All three are centred on x = 50, like the cherry.
        foreach ((float x, float y, float wide, SKColor color) in new[] { (6f, 66f, 88f, new SKColor(0xc9, 0x71, 0x3f)), (16f, 44f, 68f, new SKColor(0xff, 0x8f, 0xb4)), (27f, 24f, 46f, new SKColor(0xff, 0xe2, 0xa0)) })
        {
            c.DrawRoundRect(x, y, wide, 27, 6, 6, Plain(color));
            c.DrawRoundRect(x, y, wide, 9, 4.5f, 4.5f, Plain(new SKColor(0xff, 0xf8, 0xea)));
        }
        c.DrawCircle(50, 16, 10, Plain(new SKColor(0xe5, 0x2f, 0x48)));
    }

    /// <summary>
    /// The radius of 46 is half the height of 92, so the ends are fully round. On 460 by 44 pixels,
    /// 5 across is 23 pixels and 46 down about 20.
    /// </summary>
    static void Pill(SKCanvas c, SKPaint paint) => c.DrawRoundRect(0, 4, 100, 92, 5, 46, paint);

    static void Glow(SKCanvas c, SKColor color)
    {
        // The colour is full at 0.4 of the radius and has faded to nothing at 48, just where the
        // circle ends, so no rim shows.
        c.DrawCircle(50, 50, 48, new SKPaint { Shader = SKShader.CreateRadialGradient(new SKPoint(50, 50), 48, [SKColors.White, color, color.WithAlpha(0)], [0, 0.4f, 1], SKShaderTileMode.Clamp) });
    }

    // All on a square of 100, which is drawn out to 9 : 16.

    static void Air(SKCanvas c, params SKColor[] colors) =>
        c.DrawRect(0, 0, 100, 100, new SKPaint { Shader = SKShader.CreateLinearGradient(new SKPoint(0, 0), new SKPoint(0, 100), colors, SKShaderTileMode.Clamp) });

    static void Hills(SKCanvas c, int seed, float top, float rough, SKColor above, SKColor below)
    {
        var random = new Random(seed);
        float phase = random.NextSingle() * 6, other = random.NextSingle() * 6;
        using var path = new SKPathBuilder();
        path.MoveTo(0, 100);
        // The two waves add up to at most 1.45, so the crest stays within top plus or minus 1.45
        // times rough: for 62 and 2.2, between about 58.8 and 65.2. The seed only shifts the waves
        // sideways.
        for (float x = 0; x <= 100; x += 1) path.LineTo(x, top - rough * (MathF.Sin(x * 0.07f + phase) + 0.45f * MathF.Sin(x * 0.17f + other)));
        path.LineTo(100, 100);
        c.DrawPath(path.Detach(), Filled(above, below, top - rough, 100));
    }

    static void Cloud(SKCanvas c, float x, float y, float size, float opacity)
    {
        SKPaint white = Plain(SKColors.White.WithAlpha((byte)(255 * opacity)));
        using var path = new SKPathBuilder();
        // Offsets and radii are in units of size. All four ovals go into one path that is painted
        // once; painted singly, the translucent white would thicken where they overlap.
        foreach ((float dx, float dy, float r) in new[] { (-1.25f, 0.1f, 0.55f), (-0.5f, -0.25f, 0.85f), (0.45f, -0.1f, 0.75f), (1.2f, 0.15f, 0.5f) })
            path.AddOval(SKRect.Create(x + (dx - r) * size, y + (dy - r) * size * 0.5625f, 2 * r * size, 2 * r * size * 0.5625f));
        using SKPath whole = path.Detach().Simplify();
        c.DrawPath(whole, white);
    }

    static void Desert(SKCanvas c)
    {
        Air(c, new(0xf8, 0x9c, 0x62), new(0xff, 0xcb, 0x85), new(0xff, 0xe7, 0xb5), new(0xf3, 0xc2, 0x88));
        c.DrawOval(70, 36, 15, 15 * 0.5625f, Plain(new SKColor(0xff, 0xf3, 0xcf)));
        Cloud(c, 22, 22, 7, 0.45f);
        Cloud(c, 82, 15, 5, 0.4f);
        // Table mountains.
        foreach ((float x, float wide, float top) in new[] { (4f, 26f, 45f), (40f, 17f, 49f), (78f, 30f, 43f) })
            c.Path(FormattableString.Invariant($"M{x} 70 L{x + 3} {top} L{x + wide - 3} {top} L{x + wide} 70 Z"), Filled(new(0xe0, 0x86, 0x5c), new(0xf0, 0xaa, 0x78), top, 70));
        // These hills hide the feet of the table mountains, which stand at 70, because their crest
        // sinks no lower than about 65.2. The nearer, darker range follows and covers their lower
        // part.
        Hills(c, 4, 62, 2.2f, new(0xf2, 0xb2, 0x76), new(0xe5, 0x97, 0x63));
        Hills(c, 9, 76, 2.6f, new(0xe7, 0x9a, 0x62), new(0xd0, 0x78, 0x52));
    }

    static void Sky(SKCanvas c)
    {
        Air(c, new(0x53, 0xb9, 0xee), new(0x97, 0xdd, 0xf5), new(0xdd, 0xf7, 0xf5), new(0xb9, 0xea, 0xee));
        Cloud(c, 20, 20, 9, 0.85f);
        Cloud(c, 80, 30, 7, 0.75f);
        Cloud(c, 55, 12, 5, 0.6f);
        Cloud(c, 8, 44, 6, 0.6f);
        // Far to near: each range starts lower and is a deeper green than the one it partly
        // covers.
        Hills(c, 2, 58, 2.8f, new(0x9f, 0xdf, 0xcf), new(0x8a, 0xd2, 0xc4));
        Hills(c, 5, 67, 2.4f, new(0x86, 0xd3, 0xa6), new(0x6f, 0xc2, 0x9d));
        Hills(c, 12, 80, 2.2f, new(0x6e, 0xc5, 0x8d), new(0x4f, 0xa8, 0x83));
    }

    static void Mist(SKCanvas c)
    {
        Air(c, new(0x8f, 0xa8, 0xe8), new(0xc3, 0xcc, 0xf3), new(0xf8, 0xe4, 0xea), new(0xe3, 0xe3, 0xf4));
        c.DrawOval(28, 26, 10, 10 * 0.5625f, Plain(SKColors.White.WithAlpha(190)));
        Cloud(c, 74, 18, 8, 0.6f);
        Cloud(c, 40, 36, 6, 0.5f);
        // Mountains one behind the other, each paler.
        foreach ((int seed, float top, SKColor color) in new[] { (1, 52f, new SKColor(0xc6, 0xc4, 0xe6)), (2, 60f, new SKColor(0xaf, 0xb2, 0xdf)), (3, 70f, new SKColor(0x97, 0xa0, 0xd4)) })
        {
            var random = new Random(seed);
            using var path = new SKPathBuilder();
            path.MoveTo(-5, 100);
            // Every second point lies 5 lower, which makes peaks and valleys, and the random 1 to
            // 8 lifts each unevenly. With top at 52, peaks fall between 44 and 51 and valleys
            // between 49 and 56. Starting at -5 and ending at 110 keeps the slanting sides out of
            // the picture.
            for (float x = -5; x <= 110; x += 11) path.LineTo(x, top - random.Next(1, 9) + (int)(x / 11) % 2 * 5);
            path.LineTo(110, 100);
            // Fading towards white at the foot leaves haze between one range and the next. The
            // fade starts at top - 8, the highest a peak can reach.
            c.DrawPath(path.Detach(), Filled(color, SKColors.White.WithAlpha(220), top - 8, top + 26));
        }
    }
}
