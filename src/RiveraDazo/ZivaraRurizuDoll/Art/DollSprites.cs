/*
 * Draws a sad and a smiling face, both symmetrical about x = 50. Later strokes cover earlier ones,
 * so the order of the calls decides what is seen.
 */
using SkiaSharp;

namespace Art;

/// <summary>The two faces of the dolls that hang on ropes.</summary>
sealed class DollSprites : GameSprites
{
    protected override string Game => "zivararurizudoll/game/art/parts";

    protected override IEnumerable<Drawn> Pictures =>
    [
        new("bad", 256, 256, c =>
        {
            Eyes(c, 46);
            c.Stroke("M20 22 Q30 18 40 28 M80 22 Q70 18 60 28", 5);
            c.Stroke("M34 80 Q50 62 66 80", 6);
            // A tear. The cheeks come after it and are partly transparent, so it shows through the
            // right one.
            c.Shape("M80 52 C88 64 90 68 90 72 A9 9 0 0 1 72 72 C72 68 74 64 80 52 Z", Toon.Hue("sky"), 2);
            Cheeks(c);
        }),
        new("smile", 256, 256, c =>
        {
            c.Stroke("M18 44 Q28 28 38 44 M62 44 Q72 28 82 44", 6);
            c.Path("M26 58 L74 58 Q70 88 50 88 Q30 88 26 58 Z", Brush.Plain(Toon.Ink));
            // Teeth, then tongue, both over the dark mouth. The tongue's lowest point, 82 + 6 =
            // 88, just meets the mouth's lower edge.
            c.Path("M31 59 L69 59 L67 66 L33 66 Z", Brush.Plain(SKColors.White));
            c.DrawOval(50, 82, 12, 6, Brush.Plain(Toon.Hue("red")));
            Cheeks(c);
        }),
    ];

    static void Eyes(SKCanvas c, float y)
    {
        foreach (int x in new[] { 30, 70 })
        {
            c.DrawOval(x, y, 9, 12, Brush.Plain(Toon.Ink));
            c.DrawCircle(x + 3, y - 4, 3.5f, Brush.Plain(SKColors.White));
        }
    }

    static void Cheeks(SKCanvas c)
    {
        foreach (int x in new[] { 14, 86 }) c.DrawOval(x, 62, 9, 6, Brush.Plain(Toon.Hue("pink").WithAlpha(150)));
    }
}
