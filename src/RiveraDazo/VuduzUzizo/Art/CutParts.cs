/*
 * Describes the drawings for cutting, wiping and card puzzles as named parts, painted when their
 * actions are called. Chocolate and Card each draw a family of parts from one pattern, so a change
 * there reaches all of them.
 */
using SkiaSharp;

namespace Art;

/// <summary>What puzzles need in which one cuts, rubs, or leafs through cards.</summary>
sealed class CutParts : PartSheet
{
    protected override string Name => "cut";

    protected override IEnumerable<Drawn> Parts =>
    [
        // With its margin exactly as long as cuts are measured.
        Part("cut-line", 8, 516, c => c.Stroke("M4 -12 V528", 8, Toon.White)),
        Part("cut-knife", 50, 190, c =>
        {
            c.Shape("M10 76 H42 V150 Q38 176 12 186 Z", Toon.Hue("grey"));
            c.Box(12, 6, 28, 74, 12, Toon.Hue("red"));
        }),
        // An odd number of columns: the grooves lead astray.
        Part("cut-chocolate", 400, 240, c => Chocolate(c, 400)),
        Part("cut-chocolate-half", 200, 240, c => Chocolate(c, 200)),
        Part("cut-candle-out", 60, 150, c =>
        {
            c.Stroke("M30 52 Q34 40 28 34", 6);
            c.Stroke("M28 24 Q16 14 30 4", 5, Toon.Hue("grey"));
            c.Box(8, 52, 44, 94, 8, Toon.Hue("cream"));
        }),
        Part("cut-window", 480, 460, c =>
        {
            // The pane inside the frame measures 420 by 388, the size of the picture cut-steam,
            // which therefore fits it exactly.
            c.Box(4, 4, 472, 440, 18, Toon.Hue("brown"));
            c.Box(30, 30, 420, 388, 6, Toon.Hue("sky-light"));
        }),
        Part("cut-bars", 480, 460, c =>
        {
            // Same picture size as cut-window, so that both can be laid on each other without a
            // shift. The post covers the full height of the pane, 30 to 418.
            c.Box(232, 30, 16, 388, 0, Toon.Hue("brown"), 4);
            c.Box(0, 424, 480, 32, 10, Toon.Hue("orange"));
        }),
        Card("sun", "orange-light"),
        Card("candle", "pink-light"),
        Card("fire", "yellow-light"),
        Card("fridge", "sky-light"),
    ];

    static void Chocolate(SKCanvas c, int width)
    {
        c.Box(4, 4, width - 8, 232, 14, Toon.Hue("brown"));
        // Columns are 75 apart and 68 wide. At width 400 they start at 14, 89, 164, 239 and 314:
        // five whole ones. At 200 the third has only 186 - 164 = 22 left, so the half shows two
        // and a strip.
        for (int x = 14; x < width - 30; x += 75)
            for (int y = 14; y < 200; y += 71) c.Box(x, y, Math.Min(68, width - 14 - x), 64, 8, Toon.Hue("brown"), 4);
    }

    /// <summary>
    /// The name of the thing is both the end of the card's name and the name of the drawing put in
    /// its middle.
    /// </summary>
    static Drawn Card(string thing, string ground) => Part("cut-card-" + thing, 240, 300, c =>
    {
        c.Box(4, 4, 232, 292, 24, Toon.White);
        c.Box(22, 22, 196, 256, 14, Toon.Hue(ground), 0);
        c.Put(thing, 120, 150, thing == "fridge" ? 1 : 1.2f);
    });
}
