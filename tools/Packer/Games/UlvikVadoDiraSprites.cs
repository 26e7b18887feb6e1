/*
 * Paints the sprites of one game as vector drawings: a dog and a cat in pieces, shared props and
 * ground, and the backdrop pictures. Sprites runs both coats through Pieces, so the animals share
 * one set of shapes and differ in colours and a few isDog branches, then adds the common things.
 * An entry holds a name, a size in pixels and a callback that does the painting. The callbacks
 * count 0 to 100 on both axes whatever the pixel size, and later shapes cover earlier ones, so the
 * order of calls matters.
 */
using System.Collections.Generic;
using System.Linq;
using SkiaSharp;
using static Packer.Kit.Brush;

namespace Packer.Kit;

/// <summary>A dog and a cat as long as worms, seen from above, and the garden they crawl through. Heads look to the right.</summary>
sealed class UlvikVadoDiraSprites : GameSprites
{
    /// <summary>
    /// Drawings are 100 units wide, so a unit is two pixels here.
    /// </summary>
    const int Cell = 200;

    /// <summary>
    /// The light colour makes the stripe and the muzzle, the dark one the rim, the tail, the ear
    /// and the whiskers.
    /// </summary>
    sealed record Coat(string name, SKColor fur, SKColor light, SKColor dark, bool isDog);

    static readonly Coat[] coats =
    [
        new("dog", Mix("orange", "yellow", 0.2f), Mix("orange-light", "cream", 0.4f), Mix("orange-dark", "brown", 0.4f), true),
        new("cat", Mix("violet", "sky", 0.25f), Mix("violet-light", "white", 0.3f), Hue("violet-dark"), false),
    ];

    protected override string Game => "ulvikvadodira";

    /// <summary>
    /// Pieces are named after their coat, such as dog_face and cat_bend, so a further coat needs a
    /// name of its own.
    /// </summary>
    protected override IEnumerable<Drawn> Sprites => coats.SelectMany(Pieces).Concat(
    [
        new("eye", 60, 60, c => { c.DrawCircle(50, 50, 44, Plain(SKColors.White)); c.DrawCircle(60, 50, 25, Plain(Hue("ink"))); c.DrawCircle(68, 40, 9, Plain(SKColors.White)); }),
        new("tongue", 70, 50, c => { c.DrawOval(46, 50, 40, 38, Plain(Hue("red-dark"))); c.DrawOval(56, 50, 28, 22, Plain(Hue("pink"))); }),
        new("earth", Cell, Cell, Earth),
        new("grass", Cell, 90, Grass),
        new("roots", Cell, 120, Roots),
        new("tuft", 160, 120, c => { foreach ((int x, int h) in new[] { (20, 50), (38, 16), (56, 34), (76, 58) }) c.Path($"M{x} 100 Q{x + (x - 50) / 6} 70 {x + (x - 50) / 3} {h}", Plain(Hue("green-dark")).Pen(11)); }),
        new("flower", 120, 200, Flower),
        new("spikes", Cell, Cell, c =>
        {
            // Spikes stand 25 units apart and are 23 wide: the last runs from 76 to 99 with its
            // tip at 87.5.
            for (int i = 0; i < 4; i++) c.Path($"M{i * 25 + 1} 100 L{i * 25 + 12.5f} 44 L{i * 25 + 24} 100 Z", Filled(SKColors.White, Hue("slate"), 44, 100));
            c.DrawRoundRect(0, 90, 100, 12, 4, 4, Plain(Hue("ink")));
        }),
        new("gear", Cell, Cell, Gear),
        new("meat", Cell, Cell, Meat),
        new("fish", Cell, Cell, Fish),
        new("port", Cell, Cell, Port),
        new("round", Cell, Cell, c => { c.DrawCircle(50, 53, 46, Plain(Hue("violet-dark"))); c.DrawCircle(50, 47, 46, Filled(Hue("violet-light"), Hue("violet"))); }),
        new("go", 120, 120, c => c.Path("M38 18 L70 50 L38 82", Plain(SKColors.White).Pen(17))),
        new("undo", 120, 120, c =>
        {
            c.Path("M28 36 H60 A21 21 0 0 1 60 80 H40", Plain(SKColors.White).Pen(13));
            c.Path("M42 16 L20 36 L42 56", Plain(SKColors.White).Pen(13));
        }),
    ]);

    protected override IEnumerable<Drawn> Pictures =>
    [
        new("cloud", 500, 240, c => c.Path("M14 88 A18 28 0 0 1 16 44 A20 36 0 0 1 46 24 A18 30 0 0 1 74 42 A15 24 0 0 1 86 88 Z", Plain(SKColors.White.WithAlpha(190)))),
        new("hills", 2600, 1300, c =>
        {
            // The far ridge goes first, so that the near one, which begins lower, covers its foot.
            c.Path("M0 100 V34 Q18 10 38 30 Q60 0 82 26 Q92 16 100 30 V100 Z", Plain(Mix("green-light", "sky-light", 0.45f)));
            c.Path("M0 100 V56 Q20 34 46 54 Q72 30 100 58 V100 Z", Plain(Mix("green-light", "sky-light", 0.2f)));
        }),
        new("sky", 16, 512, c => c.DrawRect(0, 0, 100, 100, Filled(Hue("sky"), Mix("sky-light", "cream", 0.75f)))),
    ];

    /// <summary>
    /// The plain face has no eyes, as the eye is a sprite of its own; the other three heads bring
    /// shut or crossed ones. Body, bend and tail meet the cell's edge at its middle, so that they
    /// join in a row. The bend enters at the left and leaves at the bottom, a quarter circle of
    /// radius 50 round the lower left corner.
    /// </summary>
    static IEnumerable<Drawn> Pieces(Coat coat) =>
    [
        new(coat.name + "_face", Cell, Cell, c => Head(c, coat)),
        new(coat.name + "_eat", Cell, Cell, c => { Head(c, coat); Closed(c, 6); c.DrawOval(90, 50, 9, 16, Plain(Hue("red-dark"))); }),
        new(coat.name + "_win", Cell, Cell, c => { Head(c, coat); Closed(c, 9); Blush(c); }),
        new(coat.name + "_lose", Cell, Cell, c => { Head(c, coat); Crossed(c); }),
        new(coat.name + "_body", Cell, Cell, c => { Tube(c, coat, "M-4 50 H104"); Ring(c, coat, "M50 20 V80"); }),
        new(coat.name + "_bend", Cell, Cell, c => { Tube(c, coat, "M-4 50 H0 A50 50 0 0 1 50 100 V104"); Ring(c, coat, "M14 86 L56 44"); }),
        new(coat.name + "_tail", Cell, Cell, c =>
        {
            // Drawn before the tube, which then covers its root.
            c.Path("M34 50 Q18 50 8 34", Plain(coat.dark).Pen(coat.isDog ? 14 : 9));
            Tube(c, coat, "M46 50 H104");
            Ring(c, coat, "M64 22 V78");
        }),
        new(coat.name + "_ear", 100, 100, c => Ear(c, coat)),
    ];

    static void Tube(SKCanvas canvas, Coat coat, string way)
    {
        // Three strokes on one path, widest first: 78 against 70 leaves a dark rim of 4 on either
        // side. Callers let the path run to -4 or 104, past the cell's edge, so that no stroke
        // ends at a joint.
        canvas.Path(way, Plain(coat.dark).Pen(78));
        canvas.Path(way, Plain(coat.fur).Pen(70));
        canvas.Path(way, Plain(coat.light).Pen(16));
    }

    /// <summary>
    /// Mostly transparent, so the coat's colours show through. The way must cross the tube: on the
    /// bend it follows the diagonal from the lower left corner and is about as long as the 60 units
    /// on the straight body.
    /// </summary>
    static void Ring(SKCanvas canvas, Coat coat, string way) => canvas.Path(way, Plain(coat.dark.WithAlpha(70)).Pen(7));

    static void Head(SKCanvas canvas, Coat coat)
    {
        // The neck comes from the left, and the head's disc hides where it stops.
        Tube(canvas, coat, "M-4 50 H40");
        canvas.DrawCircle(52, 50, 46, Plain(coat.dark));
        canvas.DrawCircle(52, 50, 42, Plain(coat.fur));
        canvas.DrawOval(78, 50, coat.isDog ? 21 : 16, coat.isDog ? 25 : 21, Plain(coat.light));
        canvas.DrawOval(93, 50, 6, coat.isDog ? 10 : 6, Plain(Hue("ink")));
        if (coat.isDog) return;
        // Two whiskers on either side of the cat's nose. A lean of 12 ends at x 94 and 34 from the
        // middle line, one of 24 at x 90 and 46 from it, still inside the cell.
        foreach (int side in new[] { -1, 1 })
            foreach (int lean in new[] { 12, 24 })
                canvas.Path($"M80 {50 + side * 14} L{98 - lean / 3} {50 + side * (22 + lean)}", Plain(coat.dark).Pen(2.5f));
    }

    static void Closed(SKCanvas canvas, int height)
    {
        // The curve reaches half as far as its control point, so a height of 6 spans 12 units and
        // bulges to x 66.
        foreach (int y in new[] { 30, 70 }) canvas.Path($"M60 {y - height} Q{60 + height * 2} {y} 60 {y + height}", Plain(Hue("ink")).Pen(6));
    }

    static void Blush(SKCanvas canvas) { foreach (int y in new[] { 20, 80 }) canvas.DrawOval(74, y, 7, 5, Plain(Hue("pink", 0.8f))); }

    static void Crossed(SKCanvas canvas)
    {
        foreach (int y in new[] { 30, 70 }) canvas.Path($"M54 {y - 8} L70 {y + 8} M70 {y - 8} L54 {y + 8}", Plain(Hue("ink")).Pen(6));
    }

    static void Ear(SKCanvas canvas, Coat coat)
    {
        if (coat.isDog)
        {
            canvas.DrawOval(50, 50, 42, 26, Plain(coat.dark));
            return;
        }
        // The pen paints only the outline, which makes the triangle 5 units larger all round; the
        // next call fills it.
        canvas.Path("M18 88 L40 8 L86 82 Z", Plain(coat.dark).Pen(10));
        canvas.Path("M18 88 L40 8 L86 82 Z", Plain(coat.dark));
        canvas.Path("M34 76 L44 32 L68 74 Z", Plain(Hue("pink")));
    }

    static void Earth(SKCanvas canvas)
    {
        // Reaches 2 units past the cell, so that its own edge is not seen. The spots all stay
        // inside, so none is cut where two cells meet.
        canvas.DrawRect(-2, -2, 104, 104, Plain(Mix("brown", "orange-light", 0.35f)));
        foreach ((float x, float y, float size) in new[] { (22f, 26f, 7f), (70f, 18f, 4f), (54f, 58f, 9f), (18f, 76f, 5f), (84f, 78f, 7f) })
            canvas.DrawRoundRect(x - size, y - size * 0.7f, size * 2, size * 1.4f, size, size, Plain(Hue("brown-dark", 0.28f)));
    }

    static void Grass(SKCanvas canvas)
    {
        canvas.DrawRect(-2, 30, 104, 34, Plain(Hue("green")));
        // The remainder is taken before the sum, which gives uneven blades without chance: 50, 59,
        // 54, 63 and 58 high.
        for (int i = 0; i < 5; i++) canvas.DrawRoundRect(i * 20 + 1, 40, 18, 50 + i * 37 % 14, 9, 18, Plain(Hue("green")));
        canvas.DrawRect(-2, 22, 104, 16, Plain(Hue("green-light")));
    }

    /// <summary>The lower edge of an island.</summary>
    static void Roots(SKCanvas canvas)
    {
        // The three roots overlap by 5 units, from -2 to 36, 31 to 69 and 64 to 102, and the
        // remainder puts their lower corners at 60, 69 and 78. The strip drawn next closes the
        // top.
        for (int i = 0; i < 3; i++) canvas.Path($"M{i * 33 - 2} -2 H{i * 33 + 36} L{i * 33 + 22} {60 + i * 47 % 38} Q{i * 33 + 16} {70 + i * 47 % 38} {i * 33 + 10} {58 + i * 47 % 38} Z", Plain(Mix("brown", "brown-dark", 0.45f)));
        canvas.DrawRect(-2, -2, 104, 16, Plain(Mix("brown", "brown-dark", 0.45f)));
    }

    static void Flower(SKCanvas canvas)
    {
        canvas.Path("M50 100 Q44 70 50 40", Plain(Hue("green-dark")).Pen(9));
        for (int i = 0; i < 5; i++)
        {
            // Each petal must turn from the upright canvas. Without the restore the angles would
            // add up to 0, 72, 216, 72 and 0, and only three petals would show.
            canvas.Save();
            canvas.RotateDegrees(i * 72, 50, 32);
            canvas.DrawOval(50, 17, 14, 12, Plain(SKColors.White));
            canvas.Restore();
        }
        canvas.DrawOval(50, 32, 13, 8, Plain(Hue("yellow")));
    }

    static void Gear(SKCanvas canvas)
    {
        for (int i = 0; i < 8; i++)
        {
            canvas.Save();
            canvas.RotateDegrees(i * 45, 50, 50);
            canvas.Path("M41 4 H59 L64 30 H36 Z", Plain(Hue("slate")));
            canvas.Restore();
        }
        // Covers the broad feet of the teeth, whose tops at y 4 stand 10 units out of the disc.
        canvas.DrawCircle(50, 50, 36, Filled(Hue("grey"), Hue("slate")));
        canvas.DrawCircle(50, 50, 13, Plain(Hue("ink")));
    }

    static void Meat(SKCanvas canvas)
    {
        // The bone comes before the flesh, which covers its lower end.
        canvas.Path("M70 30 L88 12", Plain(SKColors.White).Pen(12));
        canvas.DrawCircle(84, 8, 8, Plain(SKColors.White));
        canvas.DrawCircle(92, 16, 8, Plain(SKColors.White));
        canvas.Path("M24 84 Q6 64 28 42 Q50 18 74 28 Q84 52 60 74 Q42 92 24 84 Z", Filled(Hue("red-light"), Hue("red-dark"), 20, 90));
        canvas.Path("M32 58 Q42 40 58 38", Plain(SKColors.White.WithAlpha(150)).Pen(7));
    }

    static void Fish(SKCanvas canvas)
    {
        // The fin's point lies under the body, which reaches to x 82. Unlike the heads, the fish
        // looks to the left.
        canvas.Path("M70 50 L96 28 V72 Z", Plain(Hue("sky-dark")));
        canvas.DrawOval(44, 50, 38, 25, Filled(Hue("sky-light"), Hue("sky-dark"), 25, 75));
        canvas.DrawCircle(22, 44, 5, Plain(Hue("ink")));
        canvas.Path("M40 34 Q50 50 40 66", Plain(Hue("sky-dark")).Pen(4));
    }

    static void Port(SKCanvas canvas)
    {
        // The darker disc on top leaves a yellow rim of 9 units.
        canvas.DrawCircle(50, 50, 47, Plain(Hue("yellow")));
        canvas.DrawCircle(50, 50, 38, Plain(Hue("violet-dark")));
        for (int i = 0; i < 3; i++)
        {
            canvas.Save();
            canvas.RotateDegrees(i * 120, 50, 50);
            canvas.Path("M50 50 Q58 26 80 34", Plain(Hue("violet-light")).Pen(9));
            canvas.Restore();
        }
        // Last, to hide where the three arms meet.
        canvas.DrawCircle(50, 50, 9, Plain(Hue("ink")));
    }
}
