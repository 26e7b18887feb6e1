/*
 * Draws a bubble, four sea backdrops, a plain white tile and the frames of a light shimmer, on a
 * canvas of 100 by 100 units whatever the size in pixels. Sea paints from back to front: water,
 * hills with the landmarks among them, sand, stones and weeds. Its Tones set the colours, and the
 * method passed in adds what is special to that sea. Light draws one frame of the rays for a given
 * phase.
 */
using SkiaSharp;
using static Art.Brush;

namespace Art;

/// <summary>Four seas, and the light in them.</summary>
sealed class TinyFishSprites : GameSprites
{
    /// <summary>
    /// Frame i has the phase i / 10 of a full turn, so light9 leads back to light0 without a jump.
    /// </summary>
    const int Frames = 10;

    protected override string Game => "tinyfish";

    protected override IEnumerable<Drawn> Sprites =>
    [
        new("bubble", 120, 120, c =>
        {
            c.DrawCircle(50, 50, 46, Plain(SKColors.White.WithAlpha(60)));
            // A pen of 6 on radius 43 covers 40 to 46, so the rim ends just where the disc does.
            c.DrawCircle(50, 50, 43, Plain(SKColors.White.WithAlpha(220)).Pen(6));
            c.Path("M25 50 A26 26 0 0 1 44 26", Plain(SKColors.White).Pen(9));
        }),
    ];

    protected override IEnumerable<Drawn> Pictures =>
    [
        new("lagoon", 1200, 1300, c => Sea(c, new("teal-light", "sky", "blue", "yellow-light", "orange-light"), Corals)),
        new("wreck", 1200, 1300, c => Sea(c, new("sky-light", "blue", "violet-dark", "brown", "orange-dark"), Wreck)),
        new("temple", 1200, 1300, c => Sea(c, new("orange-light", "pink", "violet-dark", "purple", "pink-dark"), Temple)),
        new("abyss", 1200, 1300, c => Sea(c, new("violet", "violet-dark", "ink", "blue-dark", "violet-dark"), Abyss)),
        // A surface for the rings of a tap.
        new("drop", 16, 16, c => c.DrawRect(0, 0, 100, 100, Plain(SKColors.White))),
        .. Enumerable.Range(0, Frames).Select(i => new Drawn("light" + i, 128, 256, c => Light(c, i * MathF.Tau / Frames))),
    ];

    /// <summary>
    /// Names of hues, not colours. Sea also uses the lengths of Top and Middle, so another name can
    /// move hills, stones and weeds.
    /// </summary>
    sealed record Tones(string Top, string Middle, string Deep, string Sand, string Shade);

    /// <summary>The square is as wide and as high as the picture: 24 metres by 26. The ground begins at 80.</summary>
    static void Sea(SKCanvas c, Tones tones, Action<SKCanvas, Tones> landmarks)
    {
        SKColor top = Mix(tones.Top, tones.Middle, 0.25f), middle = Hue(tones.Middle), deep = Mix(tones.Middle, tones.Deep, 0.62f);
        c.DrawRect(0, 0, 100, 100, new SKPaint { Shader = SKShader.CreateLinearGradient(new(0, 0), new(0, 100), [top, middle, deep], [0, 0.45f, 1], SKShaderTileMode.Clamp) });
        // A fixed seed gives the same picture on each run: "sky" and "teal-light" make 3 * 7 + 10
        // = 31. Stones and weeds draw from it in turn, so one more draw shifts whatever comes
        // after.
        var random = new Random(tones.Middle.Length * 7 + tones.Top.Length);
        // Hills behind hills, each darker.
        for (int row = 0; row < 3; row++)
        {
            SKColor hill = Mix(tones.Middle, tones.Deep, 0.22f + row * 0.2f).WithAlpha((byte)(120 + row * 50));
            var path = new System.Text.StringBuilder("M-2 102 ");
            // y grows downward, so the rows at 46, 59 and 72 come nearer to the viewer; the two
            // waves move a ridge by at most 11 either way.
            float base0 = 46 + row * 13;
            for (float x = -2; x <= 102; x += 2)
            {
                float y = base0 + 7 * MathF.Sin(x * 0.09f + row * 2.1f) + 4 * MathF.Sin(x * 0.23f + row * 4 + tones.Top.Length);
                // Invariant formatting keeps a decimal comma of the local culture out of the path
                // data.
                path.Append(FormattableString.Invariant($"L{x} {y:0.##} "));
            }
            c.Path(path + "L102 102 Z", Plain(hill));
            // Landmarks stand behind the last hill and the sand, which hide their feet; that is
            // why pillars and rocks can simply run down to about 90.
            if (row == 1) landmarks(c, tones);
        }
        c.Path("M-2 102 V82 Q10 78 24 81 T52 80 T80 82 T102 79 V102 Z", Plain(Mix(tones.Sand, tones.Middle, 0.25f)));
        c.Path("M-2 102 V88 Q14 84 30 88 T62 86 T102 87 V102 Z", Plain(Mix(tones.Sand, tones.Shade, 0.3f)));
        for (int i = 0; i < 60; i++)
        {
            float x = random.NextSingle() * 100, y = 84 + random.NextSingle() * 15;
            c.DrawOval(x, y, 0.3f + random.NextSingle() * 0.7f, 0.25f, Plain(Hue(tones.Shade).WithAlpha(110)));
        }
        // Spacing plus chance keeps the nine weeds apart and within the picture: the last starts
        // at 95 to 100. The first of each three takes the Shade tone.
        for (int i = 0; i < 9; i++) Weed(c, 3 + i * 11.5f + random.NextSingle() * 5, 84 + random.NextSingle() * 6, 8 + random.NextSingle() * 10, Mix(i % 3 == 0 ? tones.Shade : tones.Top, tones.Deep, 0.3f));
    }

    /// <summary>Ribbons that lean with the water.</summary>
    static void Weed(SKCanvas c, float x, float y, float high, SKColor color)
    {
        foreach ((float aside, float share) in new[] { (-1.1f, 0.7f), (0, 1f), (1.2f, 0.8f) })
        {
            float h = high * share, a = x + aside;
            // T mirrors the control point of Q at the joint, so the ribbon bends left below and
            // right above.
            c.Path(FormattableString.Invariant($"M{a} {y} Q{a - 1.6f} {y - h * 0.3f} {a + 0.2f} {y - h * 0.55f} T{a + 0.4f} {y - h}"), Plain(color).Pen(0.9f));
        }
    }

    static void Corals(SKCanvas c, Tones tones)
    {
        // The angle of -90 points up. Four forks of three give 1 + 3 + 9 + 27 + 81 = 121 strokes
        // for one coral.
        foreach ((float x, float y, float size, string hue) in new[] { (12f, 80f, 7f, "pink"), (37, 84, 8.5f, "violet"), (63, 81, 6.5f, "pink"), (86, 82, 8f, "purple") })
            Branch(c, x, y, size, -90, 4, Mix(hue, tones.Middle, 0.38f));
    }

    /// <summary>Forks again and again, up to round tips.</summary>
    static void Branch(SKCanvas c, float x, float y, float length, float angle, int forks, SKColor color)
    {
        (float sin, float cos) = MathF.SinCos(angle * MathF.PI / 180);
        float toX = x + cos * length, toY = y + sin * length;
        // The pen thins from 2.7 at the trunk to 0.5 at the tips.
        c.DrawLine(x, y, toX, toY, Plain(color).Pen(0.5f + forks * 0.55f));
        // Checked after drawing, so that the tips appear too. Only 0 ends the recursion, so forks
        // must not start below it.
        if (forks == 0) return;
        foreach (float turn in new[] { -34f, 4, 31 }) Branch(c, toX, toY, length * (turn == 4 ? 0.8f : 0.68f), angle + turn, forks - 1, color);
    }

    static void Wreck(SKCanvas c, Tones tones)
    {
        SKColor hull = Mix("brown", tones.Middle, 0.5f), dark = Mix("brown-dark", tones.Deep, 0.4f);
        c.Save();
        // Tilts the ship about a point in its hull, raising the right end. Restore has to follow,
        // or the hill and sand painted next would lean too.
        c.RotateDegrees(-12, 56, 66);
        c.Path("M28 62 L34 63 L78 63 L88 56 Q86 74 74 80 H40 Q30 76 28 62 Z", Plain(hull));
        c.Path("M32 67 H84 M35 72 H81", Plain(dark).Pen(0.6f));
        foreach (float x in new[] { 42f, 51, 60, 69 }) c.DrawCircle(x, 69.5f, 1.4f, Plain(dark));
        c.Path("M48 63 V34 M64 63 V42 M40 42 H56 M58 48 H70", Plain(dark).Pen(1.1f));
        c.Path("M41 43 H55 Q52 50 54 57 L49 54 L42 58 Q44 50 41 43 Z", Plain(Mix("cream", tones.Middle, 0.55f)));
        c.Restore();
    }

    static void Temple(SKCanvas c, Tones tones)
    {
        SKColor stone = Mix("cream", tones.Middle, 0.5f), dark = Mix(tones.Middle, tones.Deep, 0.45f);
        foreach ((float x, float top) in new[] { (14f, 50f), (27, 46), (40, 46), (66, 58), (80, 49) })
        {
            // The height is 90 - top, so pillars of different heights all end at 90.
            c.DrawRect(x, top, 5, 90 - top, Plain(stone));
            c.DrawRect(x - 1, top - 1.6f, 7, 2, Plain(stone));
            c.Path(FormattableString.Invariant($"M{x + 1.6f} {top + 2} V90 M{x + 3.4f} {top + 2} V90"), Plain(dark.WithAlpha(120)).Pen(0.4f));
        }
        // The roof spans x 25 to 47, over the two pillars of equal height at 27 and 40.
        c.Path("M25 42.5 H47 V39 H25 Z M24 39 L36 32 L48 39 Z", Plain(stone));
        c.Path("M30 38 L36 34.5 L42 38 Z", Plain(dark.WithAlpha(120)));
    }

    static void Abyss(SKCanvas c, Tones tones)
    {
        foreach ((float x, float y, float size, string hue) in new[] { (18f, 40f, 1.2f, "pink"), (50, 56, 0.9f, "teal"), (82, 36, 1.4f, "violet-light"), (70, 68, 0.8f, "yellow") })
        {
            SKColor glow = Hue(hue);
            // The two faint discs overlap, so the glow is stronger in the middle without a blur.
            c.DrawCircle(x, y, 7 * size, Plain(glow.WithAlpha(14)));
            c.DrawCircle(x, y, 5 * size, Plain(glow.WithAlpha(20)));
            c.Path(FormattableString.Invariant($"M{x - 3 * size} {y} Q{x - 3 * size} {y - 4 * size} {x} {y - 4 * size} Q{x + 3 * size} {y - 4 * size} {x + 3 * size} {y} Z"), Plain(glow.WithAlpha(60)));
            // Five threads hang from the bell, the middle one longest: 4 + 3 = 7 times size,
            // against 4 + 1 = 5 for the outermost.
            for (int i = -2; i <= 2; i++)
                c.Path(FormattableString.Invariant($"M{x + i * 1.1f * size} {y} q{-size} {2 * size} 0 {4 * size} t0 {(3 - Math.Abs(i)) * size}"), Plain(glow.WithAlpha(45)).Pen(0.35f * size));
        }
        c.Path("M30 90 L35 70 L38 68 L41 71 L47 90 Z M58 92 L62 76 L65 75 L70 92 Z", Plain(Mix("ink", tones.Middle, 0.2f)));
    }

    /// <summary>Rays that swell and fade in turn.</summary>
    static void Light(SKCanvas c, float phase)
    {
        // The last number shifts a ray's phase, so the four do not brighten together.
        foreach ((float x, float wide, float lean, float own) in new[] { (26f, 9f, 10f, 0f), (44, 15, 6, 2.1f), (62, 8, 12, 4.2f), (74, 12, 8, 5.3f) })
        {
            // Runs from 8 to 60, so the cast to byte cannot wrap. Phase has to enter these sines
            // in whole multiples, or the loop of frames would jump.
            byte alpha = (byte)(34 + 26 * MathF.Sin(phase + own));
            using var ray = new SKPaint
            {
                IsAntialias = true, MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 2.4f),
                Shader = SKShader.CreateLinearGradient(new(0, 0), new(0, 100), [SKColors.White.WithAlpha(alpha), SKColors.White.WithAlpha((byte)(alpha * 0.6f)), SKColors.White.WithAlpha(0)], [0, 0.4f, 0.97f], SKShaderTileMode.Clamp),
            };
            // Only the top end sways, by 1.5 either way; the foot stays put. The first ray's foot
            // reaches from 26 + 9 - 10 = 25 back to 16, twice as wide as its top.
            float sway = 1.5f * MathF.Sin(phase + own * 2);
            c.Path(FormattableString.Invariant($"M{x + sway} -3 h{wide * 0.5f} L{x + wide - lean} 103 h{-wide} Z"), ray);
        }
    }
}
