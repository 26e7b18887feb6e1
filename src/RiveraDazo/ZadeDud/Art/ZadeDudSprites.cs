/*
 * Draws the game's sprites and backgrounds by code. Each entry gives a name, a size in pixels and
 * what paints it, on a canvas that measures 100 by 100 whatever its pixels are. Helpers that would
 * rather count in pixels scale the canvas first, and At does so for the plants, stars and pebbles
 * of the wide pictures. Ground gives the hills and the sand their outline.
 */
using SkiaSharp;
using static Art.Brush;

namespace Art;

/// <summary>The sea and what drifts in it.</summary>
sealed class ZadeDudSprites : GameSprites
{
    protected override string Game => "zadedud";

    /// <summary>
    /// Keep the sizes of plus, times and hero in step with Letter and Portrait, which have 64 by 88
    /// and 220 by 160 written into their scales; otherwise the drawing is stretched.
    /// </summary>
    protected override IEnumerable<Drawn> Sprites =>
    [
        new("bubble", 120, 120, Bubble),
        new("pickup", 300, 300, c => { c.DrawCircle(50, 50, 47, Plain(Toon.Ink)); c.DrawCircle(50, 50, 43, Soft()); c.Shine(33, 26, 15, 7); }),
        new("plus", 64, 88, c => Letter(c, "+")),
        new("times", 64, 88, c => Letter(c, "×")),
        new("magnet", 260, 260, Magnet),
        new("hero", 220, 160, c => Portrait(c, Fish.Small)),
        new("crown", 160, 130, c => c.Shape("M10 88 L4 26 L30 52 L50 10 L70 52 L96 26 L90 88 Z", Hue("yellow"), 7)),
        new("splash", 64, 64, c => c.DrawCircle(50, 50, 46, Plain(SKColors.White))),
        new("ray", 128, 512, c => c.Path("M36 0 H64 L100 100 H0 Z", Filled(SKColors.White.WithAlpha(120), SKColors.White.WithAlpha(0)))),
    ];

    /// <summary>Wide ones repeat to the side: what leaves at one edge comes in at the other.</summary>
    protected override IEnumerable<Drawn> Pictures =>
    [
        new("water", 16, 512, c => c.DrawRect(0, 0, 100, 100, new SKPaint { Shader = SKShader.CreateLinearGradient(new(0, 0), new(0, 100),
            [Mix("teal-light", "sky-light", 0.4f), Mix("sky", "teal", 0.3f), Mix("blue", "sky-dark", 0.35f), Mix("blue-dark", "violet-dark", 0.3f)], [0, 0.3f, 0.72f, 1], SKShaderTileMode.Clamp) })),
        new("air", 16, 256, c => c.DrawRect(0, 0, 100, 100, Filled(Mix("yellow-light", "orange-light", 0.3f), Hue("cream")))),
        new("waves", 1024, 128, Waves),
        new("farhills", 1024, 1024, c => Hills(c, Mix("blue", "sky", 0.35f).WithAlpha(150), 0.2f, 44, 16)),
        new("nearhills", 1024, 1024, c => Hills(c, Mix("blue-dark", "teal-dark", 0.35f).WithAlpha(190), 0.7f, 62, 11)),
        new("reef", 1024, 512, Reef),
        new("sand", 1024, 512, Sand),
    ];

    static void Bubble(SKCanvas c)
    {
        c.DrawCircle(50, 50, 46, Plain(SKColors.White.WithAlpha(90)));
        // A pen of 7 on radius 43 reaches 46.5, so the rim covers the edge of the disc and stays
        // inside the picture.
        c.DrawCircle(50, 50, 43, Plain(Hue("white")).Pen(7));
        c.Path("M24 50 A27 27 0 0 1 44 25", Plain(SKColors.White).Pen(10));
        c.DrawCircle(67, 68, 6, Plain(SKColors.White.WithAlpha(200)));
    }

    /// <summary>For the panels: the whole fish in one picture.</summary>
    static void Portrait(SKCanvas c, Fish fish)
    {
        // From here on a unit is a pixel, and the fish's own zero point lies at (118, 82).
        c.Scale(100 / 220f, 100 / 160f);
        c.Translate(118, 82);
        // Tail and fins come first, so that the body covers their roots; mouth and eye lie on top.
        c.Shape(fish.Tail.shape, Toon.Hue(fish.FinHue));
        c.Shape(fish.Fins, Toon.Hue(fish.FinHue));
        c.Shape(fish.Body, Toon.Hue(fish.Coat));
        // Invariant, because a decimal comma would break the path. The mouth stops 10 short of the
        // lip's end.
        c.Stroke(FormattableString.Invariant($"M {fish.Hinge.X} {fish.Hinge.Y} Q {fish.Lip.bend.X} {fish.Lip.bend.Y} {fish.Lip.end.X - 10} {fish.Lip.end.Y}"));
        c.Oval(fish.Eye.x, fish.Eye.y, fish.Eye.size, fish.Eye.size, Toon.White, 5);
        c.DrawCircle(fish.Eye.x + 4, fish.Eye.y, fish.Eye.size * 0.6f, Plain(Toon.Ink));
    }

    static void Letter(SKCanvas c, string sign)
    {
        // Makes a unit a pixel of the 64 by 88 picture; 32 below is its middle.
        c.Scale(100 / 64f, 100 / 88f);
        using var font = new SKFont(Letters(), 84);
        // The ink goes under the white: half of the 12 wide pen stays visible around the sign as
        // its outline.
        c.DrawText(sign, 32, 73, SKTextAlign.Center, font, Plain(Hue("ink")).Pen(12));
        c.DrawText(sign, 32, 73, SKTextAlign.Center, font, Plain(Hue("white")));
    }

    static void Magnet(SKCanvas c)
    {
        const string horseshoe = "M26 84 V46 A24 24 0 0 1 74 46 V84";
        // The same line twice: 30 wide in ink, then 20 in red, leaves an edge of 5 on both sides.
        c.Stroke(horseshoe, 30, Toon.Ink);
        c.Stroke(horseshoe, 20, Hue("red"));
        // The white tips are centred on the legs at 26 and 74 and cover their ends at 84.
        foreach (int x in new[] { 26, 74 }) c.Box(x - 12, 72, 24, 20, 3, Toon.White, 5);
    }

    /// <summary>A line over the whole width that ends as it begins.</summary>
    static string Ground(float shift, float middle, float height)
    {
        // Begins and closes at 101, just below the picture, so that no gap shows at the bottom.
        var path = new System.Text.StringBuilder("M0 101 ");
        for (int x = 0; x <= 100; x += 2)
        {
            // The waves make 1, 2 and 5 whole turns over the width, which is why both ends meet; a
            // broken number of turns would show a seam. Their shares add up to 1, so the line
            // stays within height of middle: 44 and 16 keep it between 28 and 60. A shift moves it
            // sideways, 1 being a whole width.
            float turn = (x / 100f + shift) * MathF.Tau, y = middle - height * (0.55f * MathF.Sin(turn) + 0.3f * MathF.Sin(2 * turn + 1) + 0.15f * MathF.Sin(5 * turn + 2));
            path.Append(FormattableString.Invariant($"L{x} {y:0.##} "));
        }
        return path.Append("L100 101 Z").ToString();
    }

    static void Hills(SKCanvas c, SKColor color, float shift, float middle, float height) => c.Path(Ground(shift, middle, height), Plain(color));

    static void Waves(SKCanvas c)
    {
        // Starts at -1 so that the end of the white line lies outside the picture.
        var crests = new System.Text.StringBuilder("M-1 12 L0 12 ");
        // Eight arcs of 12.5 fill the width. Each hangs from 12 towards 62 and gets down to 37 in
        // its middle, which leaves the pointed crests between them.
        for (int i = 0; i < 8; i++) crests.Append(FormattableString.Invariant($"Q{i * 12.5f + 6.25f} 62 {(i + 1) * 12.5f} 12 "));
        SKColor water = Mix("teal-light", "sky-light", 0.4f);
        c.Path(crests + "V100 H0 Z", Filled(water, water.WithAlpha(0), 50, 100));
        // The picture is 8 times as wide as high, so a pen would draw uneven lines. This makes
        // units square, and the heights are divided by 8 to match: 62 becomes 7.75 and 12 becomes
        // 1.5. The spaces in the pattern keep it off widths such as 12.5.
        c.Scale(1, 8);
        c.Path(System.Text.RegularExpressions.Regex.Replace(crests.ToString(), " (62|12) ", m => m.Value == " 62 " ? " 7.75 " : " 1.5 "), Plain(Hue("white")).Pen(1.6f));
    }

    /// <summary>Draws at a place in pixels, and again where it reaches over an edge.</summary>
    static void At(SKCanvas c, float x, float y, float size, Action paint, float high = 512)
    {
        // The canvas cuts off what lies outside. Something 20 to each side of x = 1010 reaches
        // 1030; its copy at -14 shows the missing 6 pixels at the left edge. This fits only
        // pictures 1024 wide.
        foreach (int across in new[] { -1024, 0, 1024 })
        {
            // Without saving and restoring, each copy would add its scale and place to those of
            // the one before.
            c.Save();
            c.Scale(100 / 1024f, 100 / high);
            c.Translate(x + across, y);
            // Scaled last, so that size grows the thing around its own zero point and leaves its
            // place alone.
            c.Scale(size);
            paint();
            c.Restore();
        }
    }

    static void Reef(SKCanvas c)
    {
        // Everything in the reef stands at 512, the bottom edge, and grows upwards into negative
        // y.
        void Fan(float x, float size, string hue) => At(c, x, 512, size, () =>
        {
            foreach (string branch in new[] { "M0 0 Q-6 -60 -50 -120", "M0 0 Q0 -70 -12 -150", "M0 0 Q8 -70 32 -142", "M0 0 Q14 -50 66 -100", "M-14 -50 Q-50 -70 -78 -76" })
                c.Stroke(branch, 24, Hue(hue));
        });
        void Tubes(float x, float size, string hue) => At(c, x, 512, size, () =>
        {
            foreach ((int at, int high) in new[] { (-44, 90), (0, 140), (42, 110) })
            {
                // Reaches 40 below the edge, which hides the round lower corners.
                c.DrawRoundRect(at - 20, -high, 40, high + 40, 18, 18, Plain(Hue(hue)));
                // The dark mouth needs a hue that also has a "-dark" one.
                c.DrawOval(at, -high + 8, 20, 9, Plain(Hue(hue + "-dark")));
            }
        });
        void Weed(float x, float size, string hue) => At(c, x, 512, size, () =>
        {
            foreach (string leaf in new[] { "M-18 10 Q-50 -70 -20 -130 Q-4 -176 -24 -220", "M6 10 Q34 -60 8 -120 Q-12 -190 14 -270", "M28 10 Q66 -50 40 -110 Q26 -150 48 -186" }) c.Stroke(leaf, 17, Hue(hue));
        });
        Weed(90, 1, "green");
        Fan(230, 1.1f, "pink");
        Tubes(420, 1, "orange");
        Weed(560, 1.2f, "teal");
        Fan(690, 0.9f, "purple");
        Weed(800, 0.8f, "lime");
        Tubes(930, 0.8f, "yellow");
    }

    static void Sand(SKCanvas c)
    {
        // The back layer first, its top between 7 and 25 of 100; the front one, between 23 and 41,
        // covers its lower part.
        c.Path(Ground(0.4f, 16, 9), Plain(Mix("yellow", "orange-light", 0.5f)));
        c.Path(Ground(0.55f, 32, 9), Plain(Mix("yellow", "orange", 0.35f)));
        // These places are pixels. The back sand begins at 128 of 512 at the latest, so centres
        // from 150 on lie on sand.
        foreach ((int x, int y, float size) in new[] { (130, 150, 1f), (390, 250, 1.4f), (640, 170, 0.9f), (850, 300, 1.2f) })
            At(c, x, y, size, () => c.Shape("M0 -24 L7 -7 L25 -5 L11 7 L16 25 L0 15 L-16 25 L-11 7 L-25 -5 L-7 -7 Z", Hue("red"), 4));
        foreach ((int x, int y, float size) in new[] { (250, 190, 1f), (520, 300, 1.2f), (740, 240, 0.9f), (980, 200, 1f) })
            At(c, x, y, size, () => c.DrawOval(0, 0, 20, 11, Plain(Mix("orange", "brown", 0.4f))));
    }
}
