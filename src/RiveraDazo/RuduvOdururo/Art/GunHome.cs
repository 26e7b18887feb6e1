/*
 * Draws one tall background and a set of button signs on Skia canvases, each through a callback
 * that its list pairs with a name and a pixel size. The signs are laid out in a square of 100
 * units whatever their pixel size; Hideout and GunOf rescale it first, because their drawings use
 * other units. Guns come from GunPlan.Draw, which leaves the canvas moved and turned, so whoever
 * draws on after it must save and restore around it. What is drawn later covers what came before,
 * so the order of calls is part of each picture.
 */
using SkiaSharp;
using static Art.Brush;

namespace Art;

/// <summary>The hideout where guns are merged, and the signs on its buttons.</summary>
sealed class GunHome : GameSprites
{
    protected override string Game => "ruduvodururo/board";

    /// <summary>
    /// Half of 1080 by 1920, so one unit of Hideout is half a pixel both ways and nothing is
    /// squashed.
    /// </summary>
    protected override IEnumerable<Drawn> Pictures => [new("hideout", 540, 960, Hideout)];

    protected override IEnumerable<Drawn> Sprites =>
    [
        new("gift", 200, 200, c => Gift(c, "#f06a94", "#ffe07a")),
        new("crate", 200, 200, Crate),
        new("bin", 200, 200, Bin),
        new("pistol", 200, 200, c => GunOf(c, 1)),
        new("rifle", 200, 200, c => GunOf(c, 13)),
        new("shirt", 200, 200, c =>
        {
            c.Shape("M36 14 L18 22 L6 46 L22 54 L26 46 V88 H74 V46 L78 54 L94 46 L82 22 L64 14 Q50 28 36 14 Z", SKColor.Parse("#3d86e0"));
            c.Shape("M50 30 L42 40 L50 70 L58 40 Z", SKColor.Parse("#e2403c"), 4);
        }),
        new("wheel", 200, 200, Wheel),
        new("shop", 200, 200, c =>
        {
            c.Box(18, 44, 64, 44, 4, SKColor.Parse("#ffe9c4"));
            c.Box(42, 56, 20, 32, 2, SKColor.Parse("#8a4f2c"), 4);
            c.Shape("M16 14 H84 L94 42 Q86 54 78 42 Q70 54 62 42 Q50 54 40 42 Q30 54 22 42 Q14 54 6 42 Z", SKColor.Parse("#e2403c"));
            c.Stroke("M38 16 L34 42 M62 16 L66 42", 4);
        }),
        new("skull", 120, 120, c =>
        {
            c.Shape("M50 8 C82 8 94 34 88 56 Q84 66 72 68 V86 H28 V68 Q16 66 12 56 C6 34 18 8 50 8 Z", SKColors.White, 8);
            c.DrawCircle(34, 46, 11, Plain(Toon.Ink));
            c.DrawCircle(66, 46, 11, Plain(Toon.Ink));
            c.Stroke("M44 72 V84 M56 72 V84", 6);
        }),
    ];

    static void GunOf(SKCanvas c, int gun)
    {
        // GunPlan draws in a square of 200, a sign has only 100.
        c.Scale(0.5f);
        GunPlan.Of(gun).Draw(c);
    }

    static void Gift(SKCanvas c, string paper, string ribbon)
    {
        c.Box(14, 40, 72, 50, 6, SKColor.Parse(paper));
        c.Box(8, 28, 84, 20, 6, SKColor.Parse(paper));
        c.Box(41, 28, 18, 62, 1, SKColor.Parse(ribbon), 4);
        c.Shape("M50 28 C30 6 16 12 22 22 Q28 30 50 28 C72 30 78 22 78 18 C78 8 64 10 50 28 Z", SKColor.Parse(ribbon), 5);
    }

    static void Crate(SKCanvas c)
    {
        c.Box(10, 24, 80, 66, 5, SKColor.Parse("#5d7a3c"));
        c.Box(6, 18, 88, 20, 5, SKColor.Parse("#7da24e"));
        c.Box(38, 30, 24, 20, 4, SKColor.Parse("#ffe07a"), 5);
        c.Stroke("M20 52 V80 M80 52 V80", 5, SKColor.Parse("#3f5528"));
        c.Path(StarPath(50, 69, 12), Plain(SKColors.White));
    }

    /// <summary>
    /// Ten corners, 36 degrees apart from the top, even ones at the full radius and odd ones at
    /// 0.45 of it: for 50, 69, 12 the path begins "M50 57 L53.2 64.6". The invariant format keeps a
    /// decimal comma out of the path on machines with other cultures.
    /// </summary>
    static string StarPath(float x, float y, float r) => "M" + string.Join(" L", Enumerable.Range(0, 10).Select(i =>
        FormattableString.Invariant($"{x + MathF.Sin(i * MathF.PI / 5) * (i % 2 == 0 ? r : r * 0.45f):0.#} {y - MathF.Cos(i * MathF.PI / 5) * (i % 2 == 0 ? r : r * 0.45f):0.#}"))) + " Z";

    static void Bin(SKCanvas c)
    {
        c.Shape("M20 34 H80 L74 92 H26 Z", SKColor.Parse("#8fa3c4"));
        c.Box(12, 20, 76, 15, 6, SKColor.Parse("#b7c6de"));
        c.Box(38, 8, 24, 14, 5, SKColor.Parse("#b7c6de"));
        c.Stroke("M38 46 L40 80 M50 46 V80 M62 46 L60 80", 5);
    }

    static void Wheel(SKCanvas c)
    {
        string[] hues = ["#e2403c", "#ffcd56", "#3d86e0", "#44c166", "#f06a94", "#fc8731"];
        c.DrawCircle(50, 52, 44, Plain(Toon.Ink));
        // Each slice spans 60 degrees, so the circle closes only with six hues. The slices have a
        // radius of 40 on a disc of 44, which leaves a dark rim of 4.
        for (int i = 0; i < hues.Length; i++)
        {
            using var slice = new SKPathBuilder();
            slice.MoveTo(50, 52);
            slice.ArcTo(new SKRect(10, 12, 90, 92), i * 60, 60, false);
            slice.Close();
            using SKPath path = slice.Detach();
            c.DrawPath(path, Plain(SKColor.Parse(hues[i])));
        }
        c.Oval(50, 52, 11, 11, SKColors.White, 5);
        c.Shape("M40 2 H60 L50 24 Z", SKColors.White, 5);
    }

    /// <summary>In units of the screen, from its upper left corner: a wall full of guns, a stage in a beam of light, and the bench below.</summary>
    static void Hideout(SKCanvas c)
    {
        const float bench = 930;
        c.Scale(100 / 1080f, 100 / 1920f);
        c.DrawRect(0, 0, 1080, 1920, Filled(SKColor.Parse("#27325f"), SKColor.Parse("#4a5fa8"), 0, bench));
        // The fixed seed gives the same bricks at each drawing. A brick takes a second number only
        // if it is drawn, so a change to either loop or to the odds reshuffles those that follow.
        var chance = new Random(3);
        for (int row = 0; row < 16; row++)
            for (int i = -1; i < 8; i++)
                if (chance.Next(3) == 0) c.DrawRoundRect(i * 156 + row % 2 * 78, row * 60 + 4, 148, 52, 8, 8, Plain(SKColors.White.WithAlpha((byte)(6 + chance.Next(10)))));
        Hang(c, 19, 160, 400);
        Hang(c, 12, 930, 400);
        Hang(c, 16, 170, 610);
        Hang(c, 14, 920, 610);
        c.Path("M470 0 H610 L860 930 H220 Z", Filled(SKColor.Parse("#fff3c4").WithAlpha(120), SKColor.Parse("#fff3c4").WithAlpha(20), 0, bench));
        c.DrawRect(0, bench - 70, 1080, 80, Filled(SKColor.Parse("#1f2850").WithAlpha(0), SKColor.Parse("#1f2850").WithAlpha(160), bench - 70, bench));
        // This base reaches down to 946; the bench, drawn later from 930, cuts it off so that the
        // stage stands behind it.
        c.DrawOval(540, 884, 300, 62, Plain(SKColor.Parse("#191f42")));
        c.DrawRoundRect(240, 852, 600, 34, 17, 17, Plain(SKColor.Parse("#c9962a")));
        c.DrawOval(540, 852, 300, 56, Filled(SKColor.Parse("#ffe9a8"), SKColor.Parse("#ffc24a"), 800, 910));
        c.DrawOval(540, 850, 248, 42, Plain(SKColor.Parse("#fff6da")));
        c.DrawRect(0, bench, 1080, 1920 - bench, Filled(SKColor.Parse("#b9764a"), SKColor.Parse("#8a4f33"), bench, 1920));
        for (int i = 0; i < 5; i++) c.DrawRect(0, bench + 190 * (i + 1), 1080, 6, Plain(SKColor.Parse("#5a2f20").WithAlpha(90)));
        c.DrawRect(0, bench, 1080, 22, Plain(SKColor.Parse("#e0a06a")));
        c.DrawRect(0, bench + 22, 1080, 12, Plain(SKColor.Parse("#5a2f20").WithAlpha(110)));
    }

    /// <summary>A gun on the wall, as a pale shape.</summary>
    static void Hang(SKCanvas c, int gun, float x, float y)
    {
        c.Save();
        c.Translate(x - 110, y - 110);
        c.Scale(1.1f);
        // SrcIn keeps only the coverage of the finished layer and paints it in one colour. Without
        // the layer, overlapping parts of the gun would show through one another.
        c.SaveLayer(new SKPaint { ColorFilter = SKColorFilter.CreateBlendMode(SKColor.Parse("#8fa2e0").WithAlpha(105), SKBlendMode.SrcIn) });
        GunPlan.Of(gun).Draw(c);
        // The first call closes the layer and applies its filter, the second undoes the move and
        // the scale.
        c.Restore();
        c.Restore();
    }
}
