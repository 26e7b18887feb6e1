/*
 * Paints the large pictures for the falling puzzles and hands each out as a PNG file of its own.
 * The pictures table holds a name, a size and a painter for each file; nothing is painted until
 * Make walks it, gives the painter a fresh surface and yields the result. Moon, Egg and River each
 * paint one stage of a series, with the stage number at the end of the file name. Painters lay
 * shapes from back to front, so the order of their calls decides what covers what.
 */
using SkiaSharp;

namespace Art;

/// <summary>Large scenery for the puzzles in which things fall, and what is eaten there, bite by bite: each bite needs a file of its own.</summary>
sealed class DropPictures : Generator
{
    /// <summary>Pixels for a hundredth of a metre, as in the sheets.</summary>
    const int Scale = 2;

    /// <summary>
    /// Sizes are in drawing units, before Scale. In the three series i is the parameter of the
    /// Select lambda, so each painter keeps its own number. The counts must fit the branches below:
    /// the last egg is 3, the last river 4.
    /// </summary>
    static readonly (string name, int width, int height, Action<SKCanvas> paint)[] pictures =
    [
        ("drop-tree", 560, 600, c =>
        {
            c.Shape("M150 250 H250 Q246 480 290 594 H110 Q154 480 150 250 Z", Toon.Hue("brown"));
            c.Limb("M220 330 Q360 330 470 262", 40, Toon.Hue("brown"));
            c.Shape("M60 320 Q-10 300 14 220 Q-6 140 80 120 Q100 10 210 16 Q310 6 340 100 Q420 110 410 200 Q420 300 330 310 Q260 350 200 320 Q120 350 60 320 Z", Toon.Hue("green"));
            c.Shape("M430 270 Q400 220 450 206 Q480 170 520 206 Q560 230 534 272 Q480 300 430 270 Z", Toon.Hue("green"));
            foreach ((int x, int y) in new[] { (110, 190), (210, 100), (300, 210), (190, 250) }) c.Stroke($"M{x} {y} q16 14 34 0", 5, Toon.Hue("green-dark"));
        }),
        ("drop-house", 640, 780, c =>
        {
            c.Box(60, 330, 570, 440, 8, Toon.Hue("orange-light"));
            for (int x = 250; x < 620; x += 60) c.DrawRect(x, 360, 24, 360, Brush.Plain(Toon.White.WithAlpha(80)));
            c.Box(60, 716, 570, 54, 4, Toon.Hue("brown"));
            c.Shape("M20 350 L330 130 L634 350 L600 366 H60 Z", Toon.Hue("red"));
            c.Shape("M10 356 L330 122 L636 356 Q600 330 560 326 Q520 290 470 280 Q420 220 330 168 Q250 220 190 270 Q130 290 100 318 Q50 330 10 356 Z", Toon.White);
            // The chimney is cut open, so that one sees the whole way down.
            c.Box(40, 20, 190, 750, 6, Toon.Hue("brown"));
            // Painted over the chimney from 66 to 204, which leaves a wall of 26 on both sides.
            // The line that follows has no stroke across the top, so the shaft stays open above.
            c.DrawRect(66, 6, 138, 730, Brush.Plain(new SKColor(0x4a, 0x34, 0x3c)));
            c.Stroke("M66 20 V736 H204 V20", 5);
            for (int y = 60; y < 700; y += 44) c.Stroke($"M46 {y} H62 M208 {y + 20} H224", 4, Toon.Hue("brown-dark"));
            c.Box(26, 4, 48, 40, 8, Toon.White);
            c.Box(196, 4, 48, 40, 8, Toon.White);
        }),
        ("drop-machine", 470, 780, c =>
        {
            c.Box(6, 60, 458, 714, 30, Toon.Hue("pink"));
            c.Box(36, 112, 398, 366, 10, Toon.Hue("sky-light"));
            c.Stroke("M70 250 L190 130 M70 310 L130 250", 10, Toon.White.WithAlpha(170));
            c.Box(36, 470, 398, 30, 6, Toon.Hue("purple"));
            c.Box(130, 560, 210, 190, 16, Toon.Hue("purple-dark"));
        }),
        // It hides where the claw hangs.
        ("drop-machine-sign", 470, 120, c =>
        {
            c.Box(6, 40, 458, 74, 20, Toon.Hue("pink"));
            c.Box(30, 4, 410, 90, 26, Toon.Hue("yellow"));
            for (int i = 0; i < 7; i++) c.Oval(73 + i * 54, 49, 13, 13, i % 2 == 0 ? Toon.White : Toon.Hue("red"), 4);
        }),
        // The banks of a river, cut open.
        ("drop-banks", 760, 520, c =>
        {
            c.Shape("M-20 10 H190 Q214 330 300 350 H460 Q546 330 570 10 H780 V540 H-20 Z", Toon.Hue("brown"));
            c.Shape("M-20 10 H190 Q196 60 190 76 Q150 60 120 80 Q80 60 40 82 Q10 64 -20 80 Z M570 10 H780 V78 Q740 60 710 82 Q670 62 640 80 Q600 60 572 76 Z", Toon.Hue("lime"));
            foreach ((int x, int y) in new[] { (80, 180), (130, 320), (60, 440), (680, 200), (620, 360), (380, 450), (240, 440) }) c.Oval(x, y, 22, 14, Toon.Hue("brown-light"), 5);
        }),
        .. Enumerable.Range(0, 5).Select(i => ("drop-moon" + i, 220, 220, (Action<SKCanvas>)(c => Moon(c, i)))),
        .. Enumerable.Range(0, 4).Select(i => ("drop-egg" + i, 200, 220, (Action<SKCanvas>)(c => Egg(c, i)))),
        .. Enumerable.Range(0, 5).Select(i => ("drop-river" + i, 400, 350, (Action<SKCanvas>)(c => River(c, i)))),
        ("drop-landed", 310, 260, c =>
        {
            c.Put("drop-santa", 155, 130);
            c.Put("gift", 256, 190, 0.8f);
        }),
    ];

    /// <summary>
    /// The clips must be set before the moon is painted, since they affect only what is drawn after
    /// them; Restore takes them off again.
    /// </summary>
    static void Moon(SKCanvas c, int bites)
    {
        c.Save();
        // Teeth leave round marks.
        for (int bite = 1; bite <= bites; bite++)
            for (int y = 0; y < 6; y++)
            {
                using var teeth = new SKPathBuilder();
                // Circles 44 apart with a radius of 30 overlap, so the edge becomes a row of
                // scallops. For 4 bites the last column stands at x = 70 and bites as far left as
                // 40.
                teeth.AddCircle(230 - bite * 40, y * 44, 30);
                using SKPath mark = teeth.Detach();
                c.ClipPath(mark, SKClipOperation.Difference, true);
            }
        // Takes away what lies right of the last column's centres, from x = 70 for 4 bites.
        if (bites > 0) c.ClipRect(new SKRect(230 - bites * 40, 0, 230, 220), SKClipOperation.Difference);
        c.Oval(110, 110, 100, 100, Toon.Hue("yellow-light"));
        foreach ((int x, int y, int r) in new[] { (70, 60, 16), (150, 80, 20), (60, 140, 22), (130, 160, 14), (104, 104, 10) }) c.Oval(x, y, r, r, Toon.Hue("yellow"), 4);
        c.Restore();
    }

    /// <summary>
    /// Cracks add up: 1 draws the left zigzag, 2 continues it to the right, 3 or more opens the
    /// egg.
    /// </summary>
    static void Egg(SKCanvas c, int cracks)
    {
        const string shell = "M100 14 Q168 70 168 138 Q164 206 100 208 Q36 206 32 138 Q32 70 100 14 Z";
        if (cracks < 3)
        {
            c.Shape(shell, Toon.Hue("cream"));
            c.Shine(66, 90, 8, 18, 25);
            if (cracks > 0) c.Stroke("M40 110 L64 126 L84 104 L104 128", 5);
            if (cracks > 1) c.Stroke("M104 128 L126 106 L144 126 L162 112 M84 104 L78 80 M126 106 L134 78", 5);
            return;
        }
        c.Put("chick", 100, 96);
        // Painted after the chick, so that it sits in the shell. The lower curve repeats that of
        // the whole shell, so the egg keeps its outline from stage to stage.
        c.Shape("M32 138 L56 156 L78 134 L100 158 L122 134 L146 156 L168 138 Q164 206 100 208 Q36 206 32 138 Z", Toon.Hue("cream"));
    }

    static void River(SKCanvas c, int gulps)
    {
        int top = 20 + gulps * 78;
        if (gulps < 4)
        {
            c.DrawRect(0, top, 400, 350 - top, Brush.Plain(Toon.Hue("sky")));
            c.Stroke($"M0 {top} q25 -14 50 0 t50 0 t50 0 t50 0 t50 0 t50 0 t50 0 t50 0", 7, Toon.White);
        }
        // One puddle is left for the one who lives there.
        else c.Oval(200, 304, 90, 34, Toon.Hue("sky"), 0);
        // The fish swims 70 below the surface until 294 stops it: 90, 168, 246, 294, 294. At the
        // last stage that lies in the puddle, which spans 270 to 338.
        c.Put("fish", 200, Math.Min(294, top + 70), 0.7f);
    }

    public override IEnumerable<GeneratedFile> Make()
    {
        foreach ((string name, int width, int height, Action<SKCanvas> paint) in pictures)
        {
            using var surface = SKSurface.Create(new SKImageInfo(width * Scale, height * Scale, SKColorType.Rgba8888, SKAlphaType.Premul));
            surface.Canvas.Scale(Scale);
            paint(surface.Canvas);
            // Pixels per unit grow with Scale, so the size in units does not depend on it: 220
            // becomes 440 pixels at 200 per unit, which is 2.2.
            yield return new GeneratedFile("riveradazo/vuduzuzizo/parts/" + name + ".png", Atlas.Png(surface, width * Scale, height * Scale), "pixelsPerUnit: " + 100 * Scale);
        }
    }
}
