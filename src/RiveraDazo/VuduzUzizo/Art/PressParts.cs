/*
 * Paints the mirror, frames, paper, stand and darkness for the pressing puzzles, each as one
 * closure that the inherited Make collects into a single picture.
 */
using SkiaSharp;

namespace Art;

/// <summary>Frames and furniture for the puzzles in which one presses and finds. All but the mirror take any colour.</summary>
sealed class PressParts : PartSheet
{
    protected override string Name => "press";

    protected override IEnumerable<Drawn> Parts =>
    [
        Part("press-mirror", 340, 640, c =>
        {
            c.Box(4, 4, 332, 632, 90, Toon.Hue("yellow"));
            c.Box(32, 32, 276, 576, 66, new SKColor(0xd5, 0xf3, 0xff));
            c.Stroke("M60 190 L150 90 M60 250 L200 96", 12, Toon.White.WithAlpha(200));
        }),
        Part("press-frame", 690, 330, c => c.Box(4, 4, 682, 322, 16, Toon.White)),
        Part("press-paper", 620, 130, c =>
        {
            c.Shape("M6 10 L614 4 L606 60 L616 122 L10 126 L16 70 Z", Toon.White);
            c.Stroke("M40 104 H580", 3, Toon.Hue("sky").WithAlpha(120));
        }),
        Part("press-stand", 520, 280, c =>
        {
            c.Shape("M50 40 H470 L500 274 H20 Z", Toon.White);
            c.Box(6, 6, 508, 56, 20, Toon.White);
        }),
        // Night that begins softly below the title.
        Part("press-dark", 800, 1140, c =>
        {
            const int steps = 24, strip = 5;
            // Alpha rises from strip to strip: 0, then 127 at i = 12 and 244 at i = 23, before the
            // full white below. Dividing before the cast keeps it within a byte. The 24 strips end
            // at 120, where the solid part takes over.
            for (int i = 0; i < steps; i++) c.DrawRect(-12, i * strip, 824, strip, Brush.Plain(Toon.White.WithAlpha((byte)(255 * i / steps))));
            c.DrawRect(-12, steps * strip, 824, 1152 - steps * strip, Brush.Plain(Toon.White));
        }),
    ];
}
