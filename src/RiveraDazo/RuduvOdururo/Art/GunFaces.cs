/*
 * Paints a bust for each entry of looks, and a fan of rays, and hands them over through Sprites as
 * named drawings. Portrait works in layers: the look's back, then the body, head and mouth that
 * all share, then the look's front. Later shapes cover earlier ones, so the order within a look
 * matters, and a front has to bring its own eyes, glasses or visor. Coordinates are centred on 50,
 * 50 whatever the size of the sprite.
 */
using SkiaSharp;
using static Art.Brush;

namespace Art;

/// <summary>A portrait of the hero in each of his outfits, as the shop shows them.</summary>
sealed class GunFaces : GameSprites
{
    protected override string Game => "ruduvodururo/shop";
    protected override int AtlasWidth => 2048;

    /// <summary>Behind the head, then before it, in the order of the skins.</summary>
    static readonly (Action<SKCanvas> back, Action<SKCanvas> front)[] looks =
    [
        (c => { }, c => { Hair(c, "#8a5634"); Glasses(c, "#191327"); }),
        (c => { }, c => { Hat(c, "#2fb592", "#ffd24a", 1); Glasses(c, "#191327"); }),
        (c => { }, c =>
        {
            // The cap leaves the face open between 32 and 68, so the eyes at 40 and 60 stay clear
            // of its flaps.
            c.Shape("M22 50 Q18 10 50 10 Q82 10 78 50 L68 50 Q66 34 50 34 Q34 34 32 50 Z", SKColor.Parse("#b0713e"), 5);
            c.Oval(38, 26, 10, 8, SKColor.Parse("#9fd8ff"), 5);
            c.Oval(62, 26, 10, 8, SKColor.Parse("#9fd8ff"), 5);
            Eyes(c);
        }),
        (c => { c.Box(8, 58, 18, 36, 6, SKColor.Parse("#e2503c"), 5); c.Box(74, 58, 18, 36, 6, SKColor.Parse("#e2503c"), 5); }, c => { Hair(c, "#ffc24a"); Eyes(c); }),
        (c => { }, c => { Hat(c, "#a86c3c", "#d0484e", 1.25f); Eyes(c); }),
        (c => { }, c => { c.Oval(50, 44, 36, 35, SKColors.White, 5); c.Oval(50, 46, 27, 24, SKColor.Parse("#57a3f2"), 5); c.Shine(40, 36, 8, 4); }),
        (c => { }, c => { Hair(c, "#3a3350"); c.Shape("M24 40 H76 V52 H24 Z", SKColor.Parse("#e2503c"), 5); Eyes(c); }),
        (c => c.Stroke("M40 18 Q30 2 14 4 M60 18 Q70 2 86 4", 6, SKColor.Parse("#e2503c")), c => { Hair(c, "#f0a040"); c.Stroke("M25 34 Q50 24 75 34", 8, SKColor.Parse("#ffd24a")); Eyes(c); }),
        (c => { }, c => { Hair(c, "#e9e6f2"); c.Oval(50, 52, 24, 24, SKColors.White, 5); Glasses(c, "#e2503c"); }),
        (c => { c.Shape("M20 28 L14 4 L40 16 Z", SKColor.Parse("#ffb9c6"), 5); c.Shape("M80 28 L86 4 L60 16 Z", SKColor.Parse("#ffb9c6"), 5); }, c =>
        {
            // This head goes over the shared one and its mouth, so eyes and snout have to follow
            // it.
            c.Oval(50, 46, 33, 31, SKColor.Parse("#ffb9c6"), 5);
            Eyes(c);
            c.Oval(50, 60, 13, 9, SKColor.Parse("#ff94a8"), 4);
            c.DrawCircle(45, 60, 2.6f, Plain(Toon.Ink));
            c.DrawCircle(55, 60, 2.6f, Plain(Toon.Ink));
        }),
        (c => { }, c => { Hat(c, "#4a63c9", "#ffd24a", 0.9f); Eyes(c); c.Box(44, 34, 12, 32, 1, SKColor.Parse("#fff0a0"), 3); }),
    ];

    /// <summary>
    /// The index makes the name: eleven looks give skin0 to skin10, and a look put in between
    /// renames all that follow.
    /// </summary>
    protected override IEnumerable<Drawn> Sprites => looks.Select((look, i) => new Drawn("skin" + i, 480, 480, c => Portrait(c, look.back, look.front))).Append(new("rays", 400, 400, Rays));

    /// <summary>Light behind a prize.</summary>
    static void Rays(SKCanvas c)
    {
        // Fades from white at the centre to nothing at radius 50, so the outer ends of the rays
        // show no hard edge.
        var paint = new SKPaint { IsAntialias = true, Shader = SKShader.CreateRadialGradient(new SKPoint(50, 50), 50, [SKColors.White, SKColors.White.WithAlpha(0)], SKShaderTileMode.Clamp) };
        for (int i = 0; i < 12; i++)
        {
            c.Save();
            // Twelve turns of 30 degrees close the circle. Save and Restore keep them from adding
            // up. A ray is 14 wide at a distance of 50, about 16 degrees, which leaves gaps of
            // about 14.
            c.RotateDegrees(i * 30, 50, 50);
            c.Path("M50 50 L43 0 H57 Z", paint);
            c.Restore();
        }
    }

    static void Portrait(SKCanvas c, Action<SKCanvas> back, Action<SKCanvas> front)
    {
        // Together with the scale this leaves a margin of 3 on each side: 0 goes to 3, and 100 to
        // 3 + 94 = 97.
        c.Translate(3, 3);
        c.Scale(0.94f);
        back(c);
        c.Shape("M14 98 Q14 74 36 72 H64 Q86 74 86 98 Z", SKColor.Parse("#3c4a86"), 5);
        c.Shape("M42 72 H58 L52 92 H48 Z", SKColor.Parse("#e2403c"), 3);
        c.Oval(50, 48, 27, 28, Toon.Skin, 5);
        c.Stroke("M44 65 Q51 69 58 64", 3.5f, SKColor.Parse("#8a2c3c"));
        front(c);
    }

    static void Hair(SKCanvas c, string hue) => c.Shape("M22 48 Q14 22 30 14 L34 20 L42 6 L50 16 L60 5 L66 18 L76 14 Q86 28 78 48 Q74 32 50 30 Q28 32 22 48 Z", SKColor.Parse(hue), 5);

    static void Hat(SKCanvas c, string hue, string band, float wide)
    {
        c.Shape("M28 32 Q28 6 50 8 Q72 6 72 32 Z", SKColor.Parse(hue), 5);
        c.Box(28, 25, 44, 8, 1, SKColor.Parse(band), 4);
        // The brim stays centred on 50: a width of 1 spans 14 to 86, and 1.25 spans 5 to 95. Drawn
        // last, it hides the lower edge of the band.
        c.Box(50 - 36 * wide, 31, 72 * wide, 9, 4, SKColor.Parse(hue), 5);
    }

    /// <summary>
    /// Stands in for Eyes: looks with glasses do not draw both.
    /// </summary>
    static void Glasses(SKCanvas c, string hue)
    {
        c.Oval(38, 50, 10, 7, SKColor.Parse(hue), 3);
        c.Oval(62, 50, 10, 7, SKColor.Parse(hue), 3);
        c.Stroke("M47 49 H53", 4);
        c.Stroke("M33 47 L38 46 M57 47 L62 46", 2.5f, SKColor.Parse("#b9c6ff"));
    }

    static void Eyes(SKCanvas c)
    {
        foreach (float x in new[] { 40f, 60f })
        {
            c.DrawOval(x, 50, 4.4f, 6, Plain(Toon.Ink));
            // The glint is shifted the same way in both eyes, not mirrored, as if from one light.
            c.DrawCircle(x + 1.4f, 47.6f, 1.7f, Plain(SKColors.White));
        }
    }
}
