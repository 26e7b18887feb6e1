/*
 * Describes the parts for falling puzzles by name, size and painting action. Many are built from
 * parts of other sheets, which Put takes by name, and then partly covered by what is painted next.
 * Hat serves both Santas, and Ufo draws the saucer with either pilot; so a change in one of them
 * shows in two parts.
 */
using SkiaSharp;

namespace Art;

/// <summary>What hangs, flies and tips over in the puzzles in which things fall.</summary>
sealed class DropParts : PartSheet
{
    protected override string Name => "drop";

    protected override IEnumerable<Drawn> Parts =>
    [
        Part("drop-crown", 130, 90, c =>
        {
            c.Shape("M10 84 L4 16 L36 46 L65 4 L94 46 L126 16 L120 84 Z", Toon.Hue("yellow"));
            c.Oval(65, 62, 9, 9, Toon.Hue("red"), 4);
            c.Oval(30, 64, 6, 6, Toon.Hue("sky"), 4);
            c.Oval(100, 64, 6, 6, Toon.Hue("sky"), 4);
        }),
        Part("drop-ufo", 260, 150, c => Ufo(c, null)),
        Part("drop-ufo-cow", 260, 150, c => Ufo(c, "cow")),
        Part("drop-beam", 200, 420, c => c.Shape("M70 0 H130 L196 416 H4 Z", Toon.Hue("yellow-light").WithAlpha(120), 0)),
        Part("drop-pivot", 120, 110, c => c.Shape("M60 6 L114 104 H6 Z", Toon.Hue("orange"))),
        Part("drop-shelf", 200, 60, c =>
        {
            c.Shape("M20 24 L34 56 L60 24 Z M180 24 L166 56 L140 24 Z", Toon.Hue("brown-dark"), 5);
            // The board comes after the brackets and covers their upper edges at 24.
            c.Box(4, 4, 192, 24, 6, Toon.Hue("brown"));
        }),
        Part("drop-hook", 120, 300, c =>
        {
            // The rope starts above the picture at -10, so that no end of it shows at the top.
            c.Stroke("M60 -10 V180", 8);
            c.Box(38, 160, 44, 34, 8, Toon.Hue("yellow"));
            c.Stroke("M60 196 V222 Q92 236 80 262 Q62 284 40 262", 12);
            // The grey line on the same path leaves (12 - 4) / 2 = 4 of the wider stroke on each
            // side.
            c.Stroke("M60 196 V222 Q92 236 80 262 Q62 284 40 262", 4, Toon.Hue("grey"));
        }),
        Part("drop-claw", 160, 230, c =>
        {
            c.Limb("M80 0 V110", 18, Toon.Hue("grey"));
            c.Limb("M60 130 Q10 150 20 208 M100 130 Q150 150 140 208", 20, Toon.Hue("slate"));
            c.Box(44, 98, 72, 44, 14, Toon.Hue("red"));
        }),
        Part("drop-santa", 190, 230, c =>
        {
            c.Put("grandpa", 95, 126);
            c.Box(52, 142, 86, 48, 12, Toon.Hue("red"));
            c.Box(54, 176, 82, 12, 4, Toon.Ink, 0);
            // The hat goes on last, over the head.
            Hat(c);
        }),
        Part("drop-santa-fat", 250, 236, c =>
        {
            c.Put("grandpa", 125, 126);
            c.Oval(125, 176, 118, 56, Toon.Hue("red"));
            c.Box(8, 180, 234, 18, 6, Toon.Ink, 0);
            c.Box(106, 174, 38, 30, 6, Toon.Hue("yellow"), 5);
            c.Save();
            // Hat is drawn for a middle at 95. This picture has its middle at 125, so the canvas
            // is shifted by 30, and the restore ends the shift.
            c.Translate(30, 0);
            Hat(c);
            c.Restore();
        }),
        Part("drop-smoke", 260, 180, c =>
        {
            foreach ((int x, int y, int r) in new[] { (60, 120, 46), (200, 116, 50), (100, 66, 50), (168, 62, 44) }) c.Oval(x, y, r, r, Toon.Hue("grey"));
            // One more oval in the same grey covers the places where the four puffs meet, so that
            // they become one cloud.
            c.Oval(130, 110, 60, 54, Toon.Hue("grey"), 0);
        }),
        Part("drop-cookies", 170, 110, c =>
        {
            c.Put("cookie", 52, 50, 0.6f);
            c.Put("cookie", 118, 50, 0.6f);
            c.Put("cookie", 85, 30, 0.6f);
            // The bowl is painted after the cookies and hides their lower parts, so they seem to
            // lie in it.
            c.Shape("M4 66 H166 Q150 104 120 104 H50 Q20 104 4 66 Z", Toon.White);
        }),
        Part("drop-pan", 240, 100, c =>
        {
            c.Limb("M150 40 L232 22", 22, Toon.Hue("brown"));
            // The pan covers the near end of the handle, which starts inside it at 150.
            c.Shape("M6 30 H166 Q160 92 120 94 H52 Q12 92 6 30 Z", Toon.Hue("slate"));
        }),
        Part("drop-trapdoor", 200, 46, c =>
        {
            c.Box(4, 6, 192, 32, 6, Toon.Hue("brown"));
            foreach (int x in new[] { 22, 178 }) c.Oval(x, 22, 8, 8, Toon.Hue("grey"), 4);
            c.Stroke("M50 16 H110 M80 28 H150", 4, Toon.Hue("brown-dark"));
        }),
        Part("drop-tray", 240, 80, c => c.Shape("M4 10 H28 L44 52 H196 L212 10 H236 L214 76 H26 Z", Toon.Hue("yellow"))),
        Part("drop-pond", 330, 110, c =>
        {
            c.Oval(165, 55, 160, 50, Toon.Hue("sky"));
            c.Shape("M70 60 L20 40 Q40 20 80 24 Q130 30 126 56 Q110 84 66 82 Q30 80 24 66 Z", Toon.Hue("green"), 5);
            c.Stroke("M210 44 q14 -8 28 0 M230 76 q14 -8 28 0", 5, Toon.White);
        }),
        Part("drop-button", 130, 80, c =>
        {
            c.Box(4, 40, 122, 36, 12, Toon.Hue("slate"));
            // The cap reaches down to 44, over the base that begins at 40, so no gap opens between
            // them.
            c.Shape("M20 44 Q24 6 65 6 Q106 6 110 44 Z", Toon.Hue("red"));
            c.Shine(48, 22, 12, 5);
        }),
    ];

    /// <summary>
    /// The brim spans 24 to 166, with its middle at 95; a caller with another middle must shift the
    /// canvas first.
    /// </summary>
    static void Hat(SKCanvas c)
    {
        c.Shape("M36 66 Q60 4 128 12 Q168 22 176 70 L150 40 L154 66 Z", Toon.Hue("red"));
        c.Box(24, 54, 142, 26, 13, Toon.White);
        c.Oval(176, 74, 13, 13, Toon.White, 5);
    }

    static void Ufo(SKCanvas c, string pilot)
    {
        c.Oval(130, 62, 66, 56, Toon.Hue("sky-light"));
        // The cow's head is far to the left in her picture, at 52 of 170, so she is set 14 right
        // of the dome's middle. Without a pilot the frog flies.
        if (pilot is not null) c.Put(pilot, 144, 66, 0.56f);
        else c.Put("frog", 130, 64, 0.5f);
        c.Shine(94, 36, 8, 16, 35);
        // The hull is painted after the pilot and hides the lower part, so that the pilot sits
        // inside.
        c.Oval(130, 104, 126, 40, Toon.Hue("violet"));
        // The lamps follow the curve of the hull: for i from 0 to 4 the height is 106, 113, 120,
        // 113, 106, lowest in the middle at x = 130.
        for (int i = 0; i < 5; i++) c.Oval(38 + i * 46, 106 + (2 - Math.Abs(i - 2)) * 7, 10, 9, Toon.Hue(i % 2 == 0 ? "yellow" : "pink"), 4);
    }
}
