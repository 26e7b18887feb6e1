using SkiaSharp;

namespace Packer.Kit;

/// <summary>What gets dirty, in its bright colours. Each lies in a square of 512 and has no gaps from left to right, since dirt is stretched over each row.</summary>
sealed class ChoresThings : GameSprites
{
    const int Side = 512;
    const float Edge = 9, Thin = 6;

    protected override string Game => "chores";

    protected override IEnumerable<Drawn> Pictures => [Thing("sneaker", Sneaker)];

    static Drawn Thing(string name, Action<SKCanvas> paint) => new(name, Side, Side, c =>
    {
        c.Scale(100f / Side);
        paint(c);
    });

    static SKColor Hue(string name) => Toon.Hue(name);

    static void Sneaker(SKCanvas c)
    {
        // Sole, body, toe cap, stripe, laces.
        c.Shape("M36 96 Q60 60 130 62 Q210 66 262 84 Q276 170 350 222 Q470 262 488 350 L488 400 L30 400 Q18 240 36 96 Z", Hue("red"), Edge);
        c.Path("M36 100 Q60 66 130 68 Q206 72 258 88 L262 116 Q150 92 34 128 Z", Brush.Plain(Hue("sky")));
        c.Shape("M352 400 Q338 300 392 252 Q478 282 488 352 L488 400 Z", Hue("white"), Thin);
        c.Shape("M22 380 L494 380 Q504 452 470 454 L48 454 Q14 450 22 380 Z", Hue("white"), Edge);
        c.Stroke("M26 416 L498 416", 9, Hue("sky"));
        foreach ((float x, float y) in new[] { (262f, 130f), (284f, 176f), (318f, 212f), (356f, 240f) })
        {
            c.Stroke(FormattableString.Invariant($"M{x - 62} {y + 34} L{x} {y}"), 19, Toon.Ink);
            c.Stroke(FormattableString.Invariant($"M{x - 62} {y + 34} L{x} {y}"), 11, SKColors.White);
        }
        c.Shape("M120 190 l16 34 38 5 -28 26 7 38 -33 -19 -33 19 7 -38 -28 -26 38 -5 Z", Hue("yellow"), Thin);
    }
}
