/*
 * Paints the sprites and the far backgrounds of a game with SkiaSharp. Sprites and Pictures pair a
 * name and a size in pixels with a painter, and Make passes on what the base class makes of them.
 * Painters work from 0 to 100 both across and down, whatever the size in pixels, so a shape is
 * stretched wherever an image is not square. What is painted later covers what came before, so
 * each scene goes from the sky to the nearest hills, and that order must be kept.
 */
using System.Globalization;
using System.Text;
using SkiaSharp;
using static Art.Brush;

namespace Art;

/// <summary>Three places far away: a canyon in the evening, a jungle with a temple, a valley of crystals by night; and small things before them.</summary>
sealed class LaserBeam3DSprites : GameSprites
{
    protected override string Game => "laserbeam3d";

    // The belt runs without end.
    public override IEnumerable<GeneratedFile> Make() => base.Make().Select(file => file.path.EndsWith("/belt.png") ? file with { description = "repeated: true" } : file);

    /// <summary>
    /// The dashes are 13 high in steps of 20, from 3 to 16 up to 83 to 96. The 4 left at the bottom
    /// and the 3 at the top make the same gap of 7 as between them, so copies laid end to end stay
    /// even.
    /// </summary>
    protected override IEnumerable<Drawn> Sprites =>
    [
        new("help", 200, 200, Help),
        new("dashes", 24, 200, c => { for (int i = 0; i < 5; i++) c.DrawRoundRect(15, i * 20 + 3, 70, 13, 30, 4, Plain(SKColors.White)); }),
        new("plant1", 260, 420, Cactus),
        new("plant2", 300, 440, Fern),
        new("plant3", 260, 340, Crystals),
    ];

    /// <summary>
    /// The arrows of the belt stand 25 apart, which goes into 100 four times, so the pattern meets
    /// itself when it repeats. Make finds this picture by its name: under another one it would lose
    /// its repeated setting.
    /// </summary>
    protected override IEnumerable<Drawn> Pictures =>
    [
        new("far1", 540, 960, Canyon), new("far2", 540, 960, Jungle), new("far3", 540, 960, Night),
        new("belt", 128, 32, c => { c.DrawRect(0, 0, 100, 100, Plain(Hue("slate"))); for (int i = 0; i < 4; i++) c.Path(FormattableString.Invariant($"M{i * 25 + 5} 20 L{i * 25 + 15} 50 L{i * 25 + 5} 80"), Plain(Hue("yellow")).Pen(6)); }),
    ];

    static void Help(SKCanvas canvas)
    {
        const string bubble = "M50 6 C80 6 96 22 96 44 C96 66 80 80 52 80 C46 80 40 79 36 78 L12 96 L20 70 C9 64 4 56 4 44 C4 22 20 6 50 6 Z";
        // The outline goes first; the white on top covers its inner half, and about 3.5 stays
        // visible.
        canvas.Path(bubble, Plain(Hue("ink")).Pen(7));
        canvas.Path(bubble, Plain(SKColors.White));
        canvas.DrawRoundRect(43, 17, 14, 34, 7, 7, Plain(Hue("red")));
        canvas.DrawCircle(50, 64, 7.5f, Plain(Hue("red")));
    }

    /// <summary>
    /// The blend is complete at 80. Below that the front hills of all three scenes cover the sky.
    /// </summary>
    static void Sky(SKCanvas canvas, SKColor above, SKColor below) => canvas.DrawRect(0, 0, 100, 100, Filled(above, below, 0, 80));

    /// <summary>Flat mountains with steep sides, as wind and water leave them.</summary>
    static void Mesa(SKCanvas canvas, float x, float top, float wide, SKColor light, SKColor dark)
    {
        // Across, px is a share of the width from the middle; py is a plain height. With x 22 and
        // wide 38 the left foot comes to -6.5, outside the picture. A decimal comma would break
        // the path, hence the invariant format.
        string at(float px, float py) => FormattableString.Invariant($"{x + px * wide} {py}");
        canvas.Path("M" + at(-0.75f, 100) + " L" + at(-0.52f, top + 14) + " L" + at(-0.42f, top + 12) + " L" + at(-0.38f, top) + " L" + at(0.36f, top) + " L" + at(0.42f, top + 10) + " L" + at(0.55f, top + 13) + " L" + at(0.78f, 100) + " Z", Filled(light, dark, top, top + 40));
        canvas.DrawRect(x - 0.385f * wide, top + 3.4f, wide * 0.775f, 1.1f, Plain(dark.WithAlpha(110)));
        canvas.DrawRect(x - 0.4f * wide, top + 7.5f, wide * 0.8f, 0.7f, Plain(dark.WithAlpha(90)));
    }

    static void Canyon(SKCanvas canvas)
    {
        Sky(canvas, Mix("sky", "teal-light", 0.5f), Mix("yellow-light", "orange-light", 0.45f));
        // A unit is 5.4 pixels across and 9.6 down in a picture of 540 by 960, so a circle needs a
        // height of 0.5625 times its width: 22 and 12.4 both give about 119 pixels. The moon, its
        // spots and the stars in Night follow the same rule.
        canvas.DrawOval(66, 38, 22, 12.4f, Plain(Hue("yellow-light", 0.5f)));
        canvas.DrawOval(66, 38, 13, 7.3f, Plain(Mix("yellow-light", "white", 0.5f)));
        Clouds(canvas, SKColors.White.WithAlpha(200));
        Mesa(canvas, 22, 46, 38, Mix("orange-light", "pink-light", 0.5f), Mix("orange-light", "orange", 0.3f));
        Mesa(canvas, 88, 52, 40, Mix("orange-light", "pink-light", 0.3f), Mix("orange-light", "orange", 0.45f));
        Mesa(canvas, 52, 60, 34, Mix("orange", "orange-light", 0.45f), Mix("orange", "red", 0.2f));
        Hills(canvas, 71, 3, Mix("yellow", "orange-light", 0.45f));
    }

    static void Jungle(SKCanvas canvas)
    {
        Sky(canvas, Mix("sky", "sky-light", 0.4f), Mix("lime-light", "yellow-light", 0.5f));
        Clouds(canvas, SKColors.White.WithAlpha(220));
        Hills(canvas, 52, 4, Mix("teal-light", "green-light", 0.4f));
        // Each step is 4.4 further in on both sides and 3.6 higher. It is 3.8 high, so it overlaps
        // the next by 0.2 and no sky shows between them.
        for (int i = 0; i < 6; i++) canvas.DrawRect(24 + i * 4.4f, 58 - i * 3.6f, 52 - i * 8.8f, 3.8f, Filled(Mix("yellow-light", "brown-light", 0.35f), Mix("brown-light", "orange-light", 0.4f), 58 - i * 3.6f, 62 - i * 3.6f));
        canvas.DrawRect(24, 61, 52, 16, Plain(Mix("brown-light", "orange-light", 0.4f)));
        canvas.DrawRoundRect(45, 42, 10, 20, 4, 3, Plain(Hue("brown-dark", 0.75f)));
        canvas.DrawRect(47.5f, 44, 5, 30, Plain(Mix("yellow-light", "white", 0.3f).WithAlpha(150)));
        Hills(canvas, 66, 2, Mix("green-light", "lime", 0.5f));
        // The trunks are 22 long and end at 82 or lower; the last hills, whose edge is never below
        // 78, hide their feet.
        foreach ((float x, float y, float size) in new[] { (4f, 62f, 15f), (20f, 68f, 11f), (95f, 60f, 17f), (80f, 68f, 11f) })
        {
            canvas.DrawRect(x - 1, y, 2, 22, Plain(Hue("brown")));
            canvas.DrawOval(x, y, size, size * 0.5f, Filled(Mix("green", "lime", 0.4f), Mix("green", "teal", 0.4f), y - size * 0.5f, y + size * 0.5f));
        }
        Hills(canvas, 75, 2, Mix("green", "lime", 0.35f));
    }

    static void Night(SKCanvas canvas)
    {
        Sky(canvas, Mix("violet-dark", "blue-dark", 0.4f), Mix("pink", "orange-light", 0.3f));
        // A fixed seed gives the same stars on each run. One more call to random inside the loop
        // would move the stars that follow.
        var random = new Random(5);
        for (int i = 0; i < 60; i++)
        {
            float size = 0.25f + random.NextSingle() * 0.45f;
            // Stars stay above 46, and the hills behind the crystals reach no higher than 47, so
            // none is cut off.
            canvas.DrawOval(random.NextSingle() * 100, random.NextSingle() * 46, size, size * 0.56f, Plain(SKColors.White.WithAlpha((byte)random.Next(120, 255))));
        }
        canvas.DrawOval(28, 24, 15, 8.4f, Plain(Hue("yellow-light", 0.2f)));
        canvas.DrawOval(28, 24, 10.5f, 5.9f, Plain(Mix("yellow-light", "white", 0.4f)));
        foreach ((float x, float y, float size) in new[] { (24f, 23f, 2f), (31f, 26f, 1.4f), (30f, 21f, 1f) }) canvas.DrawOval(x, y, size, size * 0.56f, Plain(Hue("yellow", 0.35f)));
        Hills(canvas, 56, 6, Mix("purple", "pink", 0.3f));
        foreach ((float x, float y, float high, string hue) in new[] { (12f, 74f, 24f, "sky"), (22f, 76f, 14f, "teal"), (84f, 74f, 28f, "pink"), (73f, 77f, 15f, "violet"), (94f, 77f, 16f, "sky") })
        {
            string f(float a, float b) => FormattableString.Invariant($"{x + a} {y + b}");
            canvas.Path("M" + f(-5, 0) + " L" + f(-4, -high * 0.7f) + " L" + f(0, -high) + " L" + f(4.6f, -high * 0.66f) + " L" + f(5, 0) + " Z", Filled(Mix(hue, "white", 0.35f), Hue(hue), y - high, y));
            // The darker right side runs along the same tip, shoulder and foot as the crystal
            // above; change both together. A hue used here needs a "-dark" partner.
            canvas.Path("M" + f(0, -high) + " L" + f(1, -high * 0.6f) + " L" + f(0, 0) + " L" + f(5, 0) + " L" + f(4.6f, -high * 0.66f) + " Z", Plain(Hue(hue + "-dark", 0.35f)));
        }
        Hills(canvas, 72, 3, Mix("purple-dark", "violet", 0.4f));
    }

    static void Clouds(SKCanvas canvas, SKColor color)
    {
        // Each cloud is four flat ovals, and size scales their distances as well as their radii,
        // so the shape stays the same.
        foreach ((float x, float y, float size) in new[] { (20f, 20f, 1f), (80f, 14f, 0.75f), (52f, 30f, 0.55f) })
            foreach ((float dx, float dy, float r) in new[] { (-9f, 0f, 6f), (0f, -1.6f, 8f), (9f, 0f, 6.4f), (0f, 1.2f, 10f) })
                canvas.DrawOval(x + dx * size, y + dy * size, r * size, r * size * 0.36f, Plain(color));
    }

    static void Hills(SKCanvas canvas, float top, float high, SKColor color)
    {
        var path = new StringBuilder("M0 100 ");
        // The two waves together move the edge by at most 1.5 times high: 71 with 3 stays between
        // 66.5 and 75.5. As top also shifts the waves, hills at other heights look different, and
        // moving a hill changes its form.
        for (int x = 0; x <= 100; x += 2) path.Append(CultureInfo.InvariantCulture, $"L{x} {top + high * MathF.Sin(x * 0.09f + top) + high * 0.5f * MathF.Sin(x * 0.21f + top * 2)} ");
        canvas.Path(path + "L100 100 Z", Filled(color, color, 0, 100));
    }

    static void Cactus(SKCanvas canvas)
    {
        const string form = "M50 100 V14 M50 66 H22 V36 M50 52 H80 V26";
        // One path drawn with a pen of 25 and then of 19 leaves a dark rim of 3 on both sides. The
        // light stripes lie 3 or 4 left of the middle of each stem.
        canvas.Path(form, Plain(Hue("green-dark")).Pen(25));
        canvas.Path(form, Plain(Mix("green", "lime", 0.3f)).Pen(19));
        canvas.Path("M46 96 V16 M19 58 V38 M77 44 V28", Plain(Hue("lime-light", 0.7f)).Pen(3));
        foreach ((int x, int y) in new[] { (50, 6), (22, 28), (80, 18) }) canvas.DrawOval(x, y, 9, 5, Plain(Hue("pink")));
    }

    static void Fern(SKCanvas canvas)
    {
        foreach ((float x, float y, string hue) in new[] { (8f, 40f, "green"), (92f, 44f, "green"), (22f, 14f, "lime"), (78f, 18f, "lime"), (50f, 3f, "green") })
        {
            // Both sides of a leaf bend from the foot, 44 to 56, to the tip at x and y. For the
            // tip at 8, 40 they are pulled towards 15, 48 and 45, 60.
            string leaf = FormattableString.Invariant($"M44 100 Q{(x + 50) / 2 - 14} {y + 8} {x} {y} Q{(x + 50) / 2 + 16} {y + 20} 56 100 Z");
            canvas.Path(leaf, Plain(Hue("green-dark")).Pen(4));
            canvas.Path(leaf, Plain(Mix(hue, "teal", 0.15f)));
        }
        // The red oval covers the place where the leaves meet, so it must come after them.
        canvas.DrawOval(50, 94, 16, 9, Plain(Hue("red")));
        canvas.DrawOval(44, 92, 4, 3, Plain(SKColors.White));
    }

    static void Crystals(SKCanvas canvas)
    {
        // The middle crystal comes last and stands in front. Each shade reuses corners of its own
        // crystal, so a moved corner has to be moved in both texts.
        foreach ((string path, string shade, string hue) in new[]
        {
            ("M14 100 L6 52 L22 32 L40 54 L42 100 Z", "M22 32 L40 54 L42 100 L26 100 Z", "sky"), ("M60 100 L62 58 L80 42 L96 62 L88 100 Z", "M80 42 L96 62 L88 100 L78 100 Z", "violet"),
            ("M32 100 L26 28 L48 3 L70 30 L66 100 Z", "M48 3 L70 30 L66 100 L50 100 Z", "pink"),
        })
        {
            canvas.Path(path, Plain(Hue(hue + "-dark")).Pen(5));
            canvas.Path(path, Plain(Mix(hue, "white", 0.35f)));
            canvas.Path(shade, Plain(Hue(hue)));
        }
    }
}
