/*
 * Paints one tall background for each row of a table of looks, in which colours and a plant or
 * crystal painter make the difference. Pictures hands on a lambda for each look, and Paint works
 * from back to front: sky, stars or clouds, far hills, the duel's hill, the ground, then patches
 * and tufts. A layer hides what lies under it, so the order of the calls is part of the picture.
 * The painters of things draw around their own foot, which At moves into place.
 */
using SkiaSharp;

namespace Art;

/// <summary>Whole landscapes: the giant's hill above, the ground for the board below.</summary>
sealed class DedoDaDazuGrounds : GameSprites
{
    protected override string Game => "dedodadazu/maps";

    /// <param name="far">The hills behind, and the ground on which they fight.</param>
    sealed record Look(string name, string sky, string low, string far, string hill, string ground, string deep, Action<SKCanvas, float, float> thing);

    /// <summary>
    /// The look's name is the picture's name too, and "night" is also tested in Paint: under
    /// another name that look would get clouds.
    /// </summary>
    protected override IEnumerable<Drawn> Pictures => ((Look[])
    [
        new("meadow", "#7fd4f7", "#dff6ff", "#a9dd9a", "#7ac760", "#66b552", "#3f8f4a", Tree),
        new("forest", "#8fc9ff", "#fff2cf", "#8ccfa0", "#e2bf72", "#d9b064", "#a97c40", Bush),
        new("canyon", "#ffb26b", "#ffe9b0", "#e08a63", "#d9744f", "#c8633f", "#8f3f33", Cactus),
        new("night", "#2b2a63", "#7a5fb3", "#4b4590", "#5e58a8", "#4d478f", "#2c2760", Crystal),
    ]).Select(look => new Drawn(look.name, 1080, 1920, c => Paint(c, look)));

    /// <summary>The canvas is square, and the picture 16 by 9: x is stretched less than y.</summary>
    static void Paint(SKCanvas c, Look look)
    {
        // Still in square units: the sky's 34 is about 60 after the scaling (34 x 1.778), where
        // the hills begin.
        c.DrawRect(0, 0, 100, 100, Brush.Filled(SKColor.Parse(look.sky), SKColor.Parse(look.low), 0, 34));
        c.Save();
        // From here on all is round: 100 wide and 177.8 high.
        c.Scale(1, 100 / 177.8f);
        if (look.name == "night") foreach ((float x, float y) in new[] { (12f, 16f), (28, 34), (47, 12), (66, 30), (83, 15), (92, 42), (8, 46) }) c.DrawCircle(x, y, 0.7f, Brush.Plain(SKColors.White));
        else foreach ((float x, float y, float size) in new[] { (20f, 26f, 1f), (78, 20, 1.2f), (58, 40, 0.7f) }) Cloud(c, x, y, size);
        // Each land shape reaches well below the top of the next one, here down to 90, so that no
        // sky shows between them.
        c.Path("M0 62 C14 42 30 46 44 56 C60 40 80 38 100 54 V90 H0 Z", Brush.Plain(SKColor.Parse(look.far)));
        // Painted before the duel's hill, which hides what hangs below its edge, such as the end
        // of the bush's stem.
        look.thing(c, 9, 60);
        look.thing(c, 93, 57);
        // The hill of the duel.
        c.Path("M0 64 C20 57 70 56 100 60 V100 H0 Z", Brush.Filled(SKColor.Parse(look.hill), SKColor.Parse(look.ground), 56, 80));
        c.Path("M0 70 C30 66 70 74 100 68 V178 H0 Z", Brush.Filled(SKColor.Parse(look.ground), SKColor.Parse(look.deep), 68, 178));
        // Soft patches: under a board they hardly show, and without one the ground is not bare.
        foreach ((float x, float y, float size) in new[] { (22f, 84f, 10f), (70, 90, 13), (40, 103, 9), (84, 116, 10), (18, 122, 12), (58, 128, 14), (34, 147, 11), (80, 150, 12), (56, 166, 9) })
        {
            c.DrawOval(x, y, size, size * 0.22f, Brush.Plain(SKColor.Parse(look.hill).WithAlpha(80)));
            // A smaller, darker oval, a little to the right and lower, gives the patch a shaded
            // side.
            c.DrawOval(x + size * 0.3f, y + 2.4f, size * 0.5f, size * 0.1f, Brush.Plain(SKColor.Parse(look.deep).WithAlpha(70)));
        }
        // Tufts keep to the sides, at most 8 from the edge, or to the strip below 164.
        foreach ((float x, float y) in new[] { (6f, 88f), (94, 96), (5, 128), (95, 140), (8, 164), (28, 171), (70, 169), (92, 168), (50, 174) }) Tuft(c, x, y, SKColor.Parse(look.hill));
        look.thing(c, 10, 174);
        c.Restore();
    }

    static void Cloud(SKCanvas c, float x, float y, float size)
    {
        // The three shapes are laid on one by one, so the cloud is denser where they overlap.
        SKPaint white = Brush.Plain(SKColors.White.WithAlpha(200));
        c.DrawOval(x, y, 9 * size, 3 * size, white);
        c.DrawCircle(x - 2 * size, y - 2 * size, 3.4f * size, white);
        c.DrawCircle(x + 3 * size, y - 1.4f * size, 2.6f * size, white);
    }

    static void Tuft(SKCanvas c, float x, float y, SKColor color)
    {
        c.Save();
        c.Translate(x, y);
        c.Path("M-3 1 L-3.4 -2.4 L-1.2 0 L0 -4 L1.2 0 L3.4 -2.4 L3 1 Z", Brush.Plain(color));
        c.Restore();
    }

    /// <summary>
    /// Runs the painter at once with its origin at x and y, so that negative y is above the foot,
    /// and then puts the canvas back.
    /// </summary>
    static void At(SKCanvas c, float x, float y, Action paint)
    {
        c.Save();
        c.Translate(x, y);
        paint();
        c.Restore();
    }

    static void Tree(SKCanvas c, float x, float y) => At(c, x, y, () =>
    {
        c.Shape("M-1.4 0 V-8 H1.4 V0 Z", SKColor.Parse("#9a6a42"), 0.7f);
        c.Oval(0, -13, 7, 7.5f, SKColor.Parse("#4fa85a"), 0.8f);
        c.Oval(-2, -15.5f, 2.4f, 1.6f, SKColor.Parse("#86d486"), 0);
    });

    static void Bush(SKCanvas c, float x, float y) => At(c, x, y, () =>
    {
        c.Shape("M0 -19 L6.5 -8 H3.6 L8 0 H-8 L-3.6 -8 H-6.5 Z", SKColor.Parse("#3f9a6a"), 0.8f);
        c.Stroke("M0 0 V3", 2.4f, SKColor.Parse("#7d5534"));
    });

    static void Cactus(SKCanvas c, float x, float y) => At(c, x, y, () =>
    {
        c.Limb("M0 0 V-15", 4.6f, SKColor.Parse("#5fae5a"));
        // The arms in ink first: 3.4 under 2.2 leaves an edge of 0.6 on both sides.
        c.Stroke("M-5.5 -10 V-6 H0 M5.5 -13 V-8 H0", 3.4f, Toon.Ink);
        // The trunk's line is drawn again to cover the ink where the arms run into it.
        c.Stroke("M-5.5 -10 V-6 H0 M5.5 -13 V-8 H0 M0 0 V-15", 2.2f, SKColor.Parse("#5fae5a"));
    });

    static void Crystal(SKCanvas c, float x, float y) => At(c, x, y, () =>
    {
        c.Shape("M-3 0 L-4 -9 L0 -16 L4 -9 L3 0 Z", SKColor.Parse("#6fe6ff"), 0.8f);
        // The small crystal shares the foot point at 3, 0 with the big one and is painted over it.
        c.Shape("M3 0 L3.4 -6 L6.5 -9 L8.5 -5 L7 0 Z", SKColor.Parse("#c78bff"), 0.7f);
    });
}
