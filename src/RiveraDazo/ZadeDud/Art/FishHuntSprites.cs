/*
 * Draws three sprites on a canvas taken as 100 by 100; each drawing first scales to the
 * proportions of its picture, 120 by 84 for the fry of 220 by 154, so that circles stay round.
 */
using SkiaSharp;
using static Art.Brush;

namespace Art;

/// <summary>Little fish, and what warns of large ones.</summary>
sealed class FishHuntSprites : GameSprites
{
    protected override string Game => "zadedud/fishhunt";

    protected override IEnumerable<Drawn> Sprites =>
    [
        new("fry", 220, 154, Fry),
        new("mark", 120, 200, Mark),
        new("beads", 40, 100, c => { c.Scale(1, 0.4f); c.DrawCircle(50, 125, 30, Plain(Hue("white").WithAlpha(170))); }),
    ];

    static void Fry(SKCanvas c)
    {
        c.Scale(100 / 120f, 100 / 84f);
        c.Shape("M38 42 L10 18 Q18 42 10 66 Z", Hue("pink"), 6);
        c.Shape("M30 42 C40 14 84 10 110 42 C84 74 40 70 30 42 Z", Hue("pink-light"), 6);
        c.Oval(86, 36, 9, 9, Toon.White, 4);
        c.DrawCircle(89, 36, 5, Plain(Toon.Ink));
    }

    static void Mark(SKCanvas c)
    {
        c.Scale(100 / 120f, 0.5f);
        const string stroke = "M60 30 L60 118", dot = "M60 164 L60 166";
        // Each pass is narrower than the one below it, which leaves rims of ink and white, 8 and 7
        // units wide.
        c.Stroke(stroke + dot, 62, Toon.Ink);
        c.Stroke(stroke + dot, 46, Toon.White);
        c.Stroke(stroke + dot, 32, Hue("red"));
    }
}
