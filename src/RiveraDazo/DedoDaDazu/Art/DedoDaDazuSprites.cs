/*
 * Lists the sprites of the game, each with its name, its size in pixels and the painter that fills
 * it. Painters work on a canvas of 100 by 100 whatever the pixel size, and later strokes cover
 * earlier ones. The names are a contract with DedoDaDazuModels, which puts the same strings
 * together for its templates, so a sprite renamed here must be renamed there.
 */
using SkiaSharp;
using static Art.Fighters;

namespace Art;

/// <summary>Fighters in parts, looking left, with head and body for both sides; what lies on the boards; the ground of the boxes.</summary>
sealed class DedoDaDazuSprites : GameSprites
{
    protected override string Game => "dedodadazu";
    protected override int AtlasWidth => 2048;

    /// <summary>
    /// Heads and torsos come once for each side, feet and arms once for each model. The ten weapons
    /// of a kind match the ten sums in DedoDaDazuProps: weaponArcher0 belongs to "+1",
    /// weaponArcher9 to "+20".
    /// </summary>
    protected override IEnumerable<Drawn> Sprites =>
    [
        .. DedoDaDazuModels.all.SelectMany(model => sides.SelectMany(side => (Drawn[])
        [
            new("head" + model.name + side.name, 220, 220, c => Head(c, model.name, side.color)),
            new("torso" + model.name + side.name, 160, 160, c => Torso(c, model.name, side.color)),
        ])),
        .. DedoDaDazuModels.all.SelectMany(model => (Drawn[])
        [
            new("foot" + model.name, 80, 80, c => Foot(c, model.name)), new("arm" + model.name, 300, 300, c => Arm(c, model.name)),
        ]),
        .. Enumerable.Range(0, 10).SelectMany(i => (Drawn[])
        [
            new("weaponInfantry" + i, 130, 130, c => Tilted(c, () => Sword(c, i))),
            new("weaponArcher" + i, 130, 130, c => Tilted(c, () => Bow(c, i))),
            new("weaponMage" + i, 130, 130, c => Tilted(c, () => Staff(c, i))),
        ]),
        new("barrier0", 150, 150, Spikes), new("barrier1", 150, 150, Bomb), new("barrier2", 150, 150, Skull),
        new("times", 200, 200, c => Circle(c, SKColor.Parse("#35e0ff"), SKColor.Parse("#e9fdff"))),
        new("division", 200, 200, c => Circle(c, SKColor.Parse("#7b3fd1"), SKColor.Parse("#3b1d5e"))),
        new("stone", 200, 200, Boulder),
        new("box1", 160, 160, c => Box(c, "#dff2a8", "#c3e07e", "#8bb84a")), new("box2", 160, 160, c => Box(c, "#fbe9bd", "#f0d595", "#c79a54")),
        new("box3", 160, 160, c => Box(c, "#ffe0cf", "#f7c3a8", "#c9795c")), new("box4", 160, 160, c => Box(c, "#dcdcff", "#bfbdf0", "#7673bd")),
        new("bomb", 100, 100, c => { c.Oval(50, 56, 34, 34, Toon.Ink); c.Shine(38, 44, 9, 5); c.Stroke("M62 28 Q70 10 84 14", 6, wood); }),
        new("cross", 200, 200, c => { c.Limb("M22 22 L78 78", 22, red); c.Limb("M78 22 L22 78", 22, red); }),
        new("bulb", 160, 160, c => Bulb(c, gold, SKColors.White)), new("dimbulb", 160, 160, c => Bulb(c, SKColor.Parse("#cfc9dc"), SKColor.Parse("#f4f1fa"))),
    ];

    /// <summary>
    /// Turns the canvas clockwise around its middle and does not turn it back, so nothing else may
    /// be painted on it afterwards.
    /// </summary>
    static void Tilted(SKCanvas c, Action paint)
    {
        c.RotateDegrees(38, 50, 50);
        paint();
    }

    /// <summary>
    /// The picture for -1, -2 and -3: Picture divides the place in the list by 3.
    /// </summary>
    static void Spikes(SKCanvas c)
    {
        c.Shape("M12 74 L22 34 L34 66 L50 18 L66 66 L78 34 L88 74 Z", SKColor.Parse("#dfe4f2"), 6);
        // The bar comes last and covers the feet of the spikes at 74.
        c.Box(6, 70, 88, 18, 8, red, 6);
    }

    /// <summary>
    /// The picture for -4, -5 and -6.
    /// </summary>
    static void Bomb(SKCanvas c)
    {
        // The fuse goes first, so that the body overlaps its lower end; the spark sits on the
        // other end, near 86, 14.
        c.Stroke("M62 30 Q70 8 86 14", 7, wood);
        c.Path("M86 2 L90 10 L99 12 L91 17 L92 26 L85 20 L77 23 L80 14 L75 7 L83 8 Z", Brush.Plain(gold));
        c.Oval(48, 60, 34, 32, SKColor.Parse("#4a3f66"));
        c.Shine(36, 46, 9, 5);
        c.Oval(38, 62, 6, 8, red, 0);
        c.Oval(58, 62, 6, 8, red, 0);
    }

    /// <summary>
    /// The picture for -8 and all greater losses, as Picture stops at 2.
    /// </summary>
    static void Skull(SKCanvas c)
    {
        c.Shape("M10 46 C8 8 92 8 90 46 C90 62 82 66 76 70 L74 90 H26 L24 70 C18 66 10 62 10 46 Z", SKColor.Parse("#fff6ec"));
        c.Oval(33, 48, 11, 12, red, 5);
        c.Oval(67, 48, 11, 12, red, 5);
        c.Path("M50 58 L56 68 H44 Z", Brush.Plain(Toon.Ink));
        c.Stroke("M40 76 V88 M50 76 V88 M60 76 V88", 5);
    }

    /// <summary>A magic circle on the ground.</summary>
    static void Circle(SKCanvas c, SKColor rim, SKColor ground)
    {
        // The disc and the 6 wide ring cover this glow up to 43, so only a faint band from 43 to
        // 46 is left.
        c.DrawCircle(50, 50, 46, Brush.Plain(rim.WithAlpha(90)));
        c.DrawCircle(50, 50, 40, Brush.Plain(ground));
        c.DrawCircle(50, 50, 40, Brush.Plain(rim).Pen(6));
        for (int i = 0; i < 8; i++)
        {
            c.Save();
            // Each mark is turned from the upright canvas, since Restore undoes the turn before;
            // they straddle the ring, white and rim colour in turn.
            c.RotateDegrees(i * 45, 50, 50);
            c.Path("M50 3 L55 12 L50 17 L45 12 Z", Brush.Plain(i % 2 == 0 ? SKColors.White : rim));
            c.Restore();
        }
    }

    static void Boulder(SKCanvas c)
    {
        c.Shape("M10 78 C4 52 18 24 42 16 C68 8 92 34 93 62 C94 82 84 90 66 91 L28 91 C18 91 12 86 10 78 Z", SKColor.Parse("#a9a3b8"));
        c.Stroke("M44 22 L52 40 L42 52 M70 40 L64 56", 4, SKColor.Parse("#7c7591"));
        // The moss follows the boulder's lower edge closely and begins below the cracks, which end
        // at 56.
        c.Shape("M14 70 C28 60 34 78 50 68 C64 60 78 78 91 68 C92 82 84 90 66 91 L28 91 C18 91 14 84 14 70 Z", SKColor.Parse("#7fb356"), 4);
    }

    static void Box(SKCanvas c, string light, string dark, string edge)
    {
        // The dark plate reaches down to 98 and the face only to 91, so 7 of it show below as the
        // tile's thickness.
        c.DrawRoundRect(3, 5, 94, 93, 17, 17, Brush.Plain(SKColor.Parse(edge)));
        c.DrawRoundRect(3, 2, 94, 89, 17, 17, Brush.Filled(SKColor.Parse(light), SKColor.Parse(dark)));
        c.DrawRoundRect(9, 8, 82, 77, 12, 12, Brush.Plain(SKColors.White.WithAlpha(70)).Pen(3));
    }

    /// <summary>
    /// Lit and dim bulbs differ in these two colours alone. The ink disc of 49 under the ground of
    /// 44 leaves a rim of 5.
    /// </summary>
    static void Bulb(SKCanvas c, SKColor glass, SKColor ground)
    {
        c.DrawCircle(50, 50, 49, Brush.Plain(Toon.Ink));
        c.DrawCircle(50, 50, 44, Brush.Plain(ground));
        c.Shape("M50 18 C72 18 78 42 62 56 L60 66 H40 L38 56 C22 42 28 18 50 18 Z", glass, 4);
        c.Stroke("M42 73 H58 M45 80 H55", 5);
    }
}
