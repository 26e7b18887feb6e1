/*
 * Paints the foods that the game cuts up, one vector drawing for each name in Pictures. Food wraps
 * a painter so that it can work in coordinates from 0 to 800, and Make then gives the finished
 * files the import settings that set their size in the game. The painters work from back to front,
 * as a later shape hides what lies under it, so the order of their calls is part of the picture.
 * Around places repeated parts on a circle, and Shine and Cherry add small details.
 */
using SkiaSharp;

namespace Art;

/// <summary>What is shared out, seen from above. Each lies in a square of 800, which is 4 metres wide, and is cut along its outline.</summary>
sealed class CutPictureFoods : GameSprites
{
    const int Side = 800;
    /// <summary>
    /// Outline widths in units of the 800 square: Edge mostly for the silhouette and other large
    /// parts, Thin for details inside it.
    /// </summary>
    const float Edge = 13, Thin = 9;

    protected override string Game => "cutpicture";

    protected override IEnumerable<Drawn> Pictures =>
    [
        Food("cake", Cake), Food("waffle", Waffle), Food("bread", Bread), Food("fish", Fish), Food("pizza", Pizza), Food("pear", Pear),
        Food("melon", Melon), Food("duck", Duck), Food("carrot", Carrot), Food("chocolate", Chocolate), Food("cheese", Cheese), Food("party", Party),
        Food("berry", Berry), Food("burger", Burger), Food("ice", Ice),
    ];

    /// <summary>
    /// Replaces the description of each file that the base class makes. At 200 pixels per unit a
    /// side of 800 comes out 4 units wide, so a change of Side needs a change here as well.
    /// </summary>
    public override IEnumerable<GeneratedFile> Make() => base.Make().Select(file => file with { description = "outlined: true\npixelsPerUnit: 200\n" });

    static Drawn Food(string name, Action<SKCanvas> paint) => new(name, Side, Side, c =>
    {
        // The canvas arrives 100 units wide, so a factor of 100 / 800 = 0.125 lets the painter
        // count in pixels: its middle, 400, lands on 50.
        c.Scale(100f / Side);
        paint(c);
    });

    static SKColor Hue(string name) => Toon.Hue(name);

    /// <summary>Calls for places on a circle around the middle.</summary>
    static void Around(int count, float radius, float turn, Action<float, float> at)
    {
        for (int i = 0; i < count; i++)
        {
            // The turn is a fraction of one step, not an angle: with 16 places a step is 22.5
            // degrees, and a turn of 0.5 starts at 11.25.
            float angle = (i + turn) * MathF.Tau / count;
            // Sine for x and minus cosine for y put angle zero at the top and run clockwise, as y
            // grows downwards. With a radius of 318 and 8 places, the first is (400, 82) and the
            // third (718, 400).
            at(400 + radius * MathF.Sin(angle), 400 - radius * MathF.Cos(angle));
        }
    }

    /// <summary>
    /// Translucent white, 170 of 255, lets the colour below come through, so it must be drawn after
    /// the surface it lies on.
    /// </summary>
    static void Shine(SKCanvas c, string path, float width = 14) => c.Stroke(path, width, SKColors.White.WithAlpha(170));

    static void Cherry(SKCanvas c, float x, float y, float size = 30)
    {
        c.Oval(x, y, size, size, Hue("red"), Thin);
        // The highlight is placed and sized in proportion to the cherry: at size 36 it sits 10.8
        // to the left and 12.6 up, with a radius of 8.64.
        c.DrawCircle(x - size * 0.3f, y - size * 0.35f, size * 0.24f, Brush.Plain(SKColors.White.WithAlpha(200)));
    }

    static void Cake(SKCanvas c)
    {
        Around(16, 318, 0.5f, (x, y) => c.Oval(x, y, 68, 68, Hue("cream"), Edge));
        // Covers the inner halves of the 16 cream blobs together with their outlines, so that only
        // a scalloped rim remains. Drawn before them, it would leave whole circles visible.
        c.DrawCircle(400, 400, 318, Brush.Plain(Hue("cream")));
        c.Oval(400, 400, 262, 262, Hue("pink"), Thin);
        c.DrawCircle(400, 400, 190, Brush.Plain(Brush.Mix("pink-light", "pink", 0.35f)));
        // No turn here, against half a step for the blobs: the cherries stand at multiples of 45
        // degrees, each in the notch between two blobs.
        Around(8, 318, 0, (x, y) => Cherry(c, x, y, 36));
        Around(24, 150, 0, (x, y) => c.DrawCircle(x, y, 9, Brush.Plain(Hue("yellow-light"))));
        c.Path("M400 470 Q290 395 330 345 Q370 310 400 360 Q430 310 470 345 Q510 395 400 470 Z", Brush.Plain(Hue("red")));
        Shine(c, "M206 300 Q245 215 330 180");
    }

    static void Waffle(SKCanvas c)
    {
        c.Box(50, 50, 700, 700, 90, Hue("orange"), Edge);
        // Hollows of 136 at steps of 156 leave ribs of 20. They run from 98 to 702, which keeps
        // the same 48 to the edge of the waffle on both sides.
        for (int row = 0; row < 4; row++)
            for (int column = 0; column < 4; column++)
                c.Box(98 + column * 156, 98 + row * 156, 136, 136, 26, Brush.Mix("orange", "brown", 0.45f), 0);
        c.Shape("M250 300 Q230 210 330 230 Q420 170 500 240 Q610 230 580 330 Q640 420 560 480 L552 590 Q530 630 510 590 L500 540 Q430 590 360 550 Q230 560 250 450 Q180 370 250 300 Z", Hue("yellow"), Thin);
        c.Box(330, 320, 140, 120, 22, Hue("yellow-light"), Thin);
        Shine(c, "M290 300 Q300 265 340 268");
    }

    static void Bread(SKCanvas c)
    {
        c.Shape("M130 280 Q400 235 670 280 Q775 310 775 400 Q775 490 670 520 Q400 565 130 520 Q25 490 25 400 Q25 310 130 280 Z", Hue("orange"), Edge);
        // The four scores are one shape moved along by 140. Invariant formatting matters: a
        // decimal comma from the system's culture would be read as a separator in path data.
        foreach (float x in new[] { 150f, 290f, 430f, 570f })
            c.Shape(FormattableString.Invariant($"M{x + 20} 345 Q{x + 90} 360 {x + 72} 465 Q{x - 20} 440 {x + 20} 345 Z"), Hue("yellow-light"), Thin);
        Shine(c, "M110 330 Q200 300 300 292");
    }

    static void Fish(SKCanvas c)
    {
        // The fin comes before the body, which then hides its lower edge.
        c.Shape("M330 235 Q420 130 520 160 L545 260 Z", Hue("yellow"), Edge);
        c.Shape("M30 420 Q130 205 370 205 Q560 215 640 365 L775 250 Q725 400 775 550 L640 450 Q560 610 370 620 Q130 620 30 420 Z", Hue("sky"), Edge);
        c.Path("M120 500 Q250 610 400 590 Q540 570 610 470 Q450 530 330 530 Q220 530 120 500 Z", Brush.Plain(Brush.Mix("sky-light", "white", 0.4f)));
        // Six scales in two rows of three: the remainder gives the column and the whole division
        // the row, so i = 4 starts at (413, 392). The small q makes the curve relative to that
        // start.
        for (int i = 0; i < 6; i++)
            c.Stroke(FormattableString.Invariant($"M{325 + i % 3 * 88} {300 + i / 3 * 92} q38 38 0 78"), Thin, Hue("blue"));
        c.Stroke("M262 250 Q330 400 262 560", Thin, Hue("blue"));
        c.Oval(165, 375, 38, 42, SKColors.White, Thin);
        c.DrawCircle(158, 382, 19, Brush.Plain(Toon.Ink));
        c.Stroke("M62 470 Q110 500 150 478", Thin);
    }

    static void Pizza(SKCanvas c)
    {
        c.Oval(400, 400, 372, 372, Hue("orange"), Edge);
        c.Oval(400, 400, 308, 308, Hue("yellow"), Thin);
        Around(6, 205, 0.5f, (x, y) =>
        {
            c.Oval(x, y, 56, 56, Hue("red"), Thin);
            c.DrawCircle(x - 16, y - 8, 8, Brush.Plain(Hue("red-light")));
            c.DrawCircle(x + 14, y + 16, 8, Brush.Plain(Hue("red-light")));
        });
        // These start at the top while the red slices start half a step later, at 30 degrees, so
        // the two kinds alternate around the pizza.
        Around(6, 222, 0, (x, y) => c.Oval(x, y, 27, 27, Hue("green"), Thin));
        c.Oval(400, 400, 46, 46, Hue("red"), Thin);
        Around(18, 268, 0.3f, (x, y) => c.DrawCircle(x, y, 10, Brush.Plain(Hue("yellow-light"))));
    }

    static void Pear(SKCanvas c)
    {
        // The stem goes first, and the body, whose tip is at y 95, covers its foot. The leaf is
        // painted after both and lies on top.
        c.Shape("M385 130 Q380 60 430 28 L462 48 Q425 80 428 135 Z", Hue("brown"), Edge);
        c.Shape("M405 95 Q520 190 520 300 Q525 380 600 450 Q690 560 610 680 Q540 775 400 770 Q260 775 190 680 Q110 560 200 450 Q275 380 280 300 Q285 160 405 95 Z", Hue("lime"), Edge);
        c.Shape("M440 105 Q500 20 610 60 Q560 150 440 105 Z", Hue("green"), Edge);
        foreach ((float x, float y) in new[] { (480f, 520f), (540f, 600f), (430f, 640f), (350f, 560f), (500f, 690f), (420f, 420f) }) c.DrawCircle(x, y, 9, Brush.Plain(Hue("lime-dark")));
        Shine(c, "M225 600 Q215 530 262 480", 20);
    }

    static void Melon(SKCanvas c)
    {
        // Rind, pale rim and flesh are nested shapes, each smaller than the one before, so what
        // stays visible of each is a band around the next.
        c.Shape("M30 215 L770 215 Q775 600 400 612 Q25 600 30 215 Z", Hue("green"), Edge);
        c.Path("M72 222 L728 222 Q720 560 400 568 Q80 560 72 222 Z", Brush.Plain(Hue("lime-light")));
        c.Path("M104 222 L696 222 Q680 528 400 534 Q120 528 104 222 Z", Brush.Plain(Hue("red")));
        foreach ((float x, float y) in new[] { (200f, 290f), (300f, 350f), (400f, 290f), (500f, 350f), (600f, 290f), (260f, 440f), (400f, 450f), (540f, 440f) })
            c.Path(FormattableString.Invariant($"M{x} {y - 22} Q{x + 20} {y + 16} {x} {y + 18} Q{x - 20} {y + 16} {x} {y - 22} Z"), Brush.Plain(Toon.Ink));
    }

    static void Duck(SKCanvas c)
    {
        // The beak reaches under the head, which is painted next and hides the joint.
        c.Shape("M610 215 Q720 200 770 250 Q730 310 620 300 Z", Hue("orange"), Edge);
        c.Shape("M75 400 Q60 330 95 320 Q200 420 350 400 Q400 380 385 300 Q350 110 510 85 Q680 90 670 260 Q660 330 615 380 Q700 480 640 590 Q570 705 370 705 Q80 700 75 400 Z", Hue("yellow"), Edge);
        c.Shape("M250 490 Q370 450 490 500 Q470 620 340 610 Q260 590 250 490 Z", Hue("orange-light"), Thin);
        c.Oval(555, 205, 30, 36, SKColors.White, Thin);
        c.DrawCircle(565, 210, 16, Brush.Plain(Toon.Ink));
        c.DrawOval(500, 285, 32, 20, Brush.Plain(Hue("pink")));
    }

    static void Carrot(SKCanvas c)
    {
        // The leaves run on to x 190 although the carrot begins at 125: their ends vanish under
        // the body, and no gap shows.
        foreach (string leaf in new[] { "M150 330 Q20 290 30 200 Q130 200 190 320 Z", "M150 470 Q20 510 30 600 Q130 600 190 480 Z", "M170 355 Q70 330 20 400 Q70 470 170 445 Z" }) c.Shape(leaf, Hue("green"), Edge);
        c.Shape("M215 255 Q480 270 770 385 Q790 400 770 415 Q480 530 215 545 Q125 530 125 400 Q125 270 215 255 Z", Hue("orange"), Edge);
        c.Stroke("M260 262 Q280 310 268 345 M400 525 Q385 480 400 450 M480 300 Q495 340 482 365 M590 470 Q580 440 590 420", Thin, Hue("orange-dark"));
        Shine(c, "M170 350 Q185 305 230 300", 18);
    }

    static void Chocolate(SKCanvas c)
    {
        // Somebody was here already.
        const string Bite = "M800 0 L800 290 Q735 330 690 285 Q625 300 610 235 Q540 215 560 145 Q505 95 545 0 Z";
        // Saved so that the clip below can be lifted again before the edge of the bite is drawn.
        c.Save();
        // Keeps the bar and its squares out of the bitten area, which stays transparent instead of
        // being painted over.
        using (SKPath bite = SKPath.ParseSvgPathData(Bite)) c.ClipPath(bite, SKClipOperation.Difference, true);
        c.Box(40, 150, 720, 500, 36, Hue("brown"), Edge);
        for (int row = 0; row < 3; row++)
            for (int column = 0; column < 4; column++)
            {
                // Squares of 158 by 140 at steps of 170 and 152 leave grooves of 12 between them,
                // in both directions.
                float x = 66 + column * 170, y = 176 + row * 152;
                c.Box(x, y, 158, 140, 20, Brush.Mix("brown", "brown-light", 0.25f), Thin);
                Shine(c, FormattableString.Invariant($"M{x + 26} {y + 30} L{x + 66} {y + 30}"), 10);
            }
        c.Restore();
        // The bite's path runs on to the corner of the picture, where its line must not show. This
        // frame is the bar, 40 to 760 by 150 to 650, widened by 6 for its outline. The clip stays
        // on, so whatever is drawn afterwards is cut by it too.
        c.ClipRect(new SKRect(34, 144, 766, 656));
        c.Path(Bite, Brush.Plain(Toon.Ink).Pen(Edge));
    }

    static void Cheese(SKCanvas c)
    {
        c.Shape("M45 650 Q30 650 42 625 L590 105 Q610 90 622 110 Q735 350 758 625 Q760 650 735 650 Z", Hue("yellow"), Edge);
        foreach ((float x, float y, float size) in new[] { (560f, 270f, 46f), (640f, 470f, 56f), (430f, 420f, 60f), (500f, 570f, 36f), (280f, 560f, 44f), (630f, 590f, 24f), (380f, 540f, 22f) })
            c.Oval(x, y, size, size * 0.9f, Hue("yellow-dark"), Thin);
        Shine(c, "M330 400 L540 200");
    }

    static void Party(SKCanvas c)
    {
        // Four cuts push its parts far out, and a stroke needs room to begin.
        c.Scale(0.9f, 0.9f, 400, 400);
        c.Oval(400, 400, 376, 376, Hue("brown"), Edge);
        // The inner edge of these dots, 318 - 52 = 266, ends just under the violet disc of 268
        // that follows, so they seem to come out from beneath it.
        Around(16, 318, 0.5f, (x, y) => c.Oval(x, y, 52, 52, Hue("white"), Thin));
        c.Oval(400, 400, 268, 268, Hue("violet"), Thin);
        string[] hues = ["yellow", "sky", "lime", "pink", "orange", "teal", "red", "white"];
        int next = 0;
        // Around calls back in order and once per place, so next walks through the hues. The count
        // must not exceed their number, or the index runs out of range.
        Around(8, 190, 0.5f, (x, y) =>
        {
            c.Box(x - 20, y - 42, 40, 84, 14, Hue(hues[next++]), Thin);
            c.Oval(x, y - 62, 16, 24, Hue("yellow"), Thin);
        });
        c.Oval(400, 400, 70, 70, Hue("yellow"), Thin);
        c.Path("M400 350 L415 385 L452 388 L424 412 L433 448 L400 428 L367 448 L376 412 L348 388 L385 385 Z", Brush.Plain(SKColors.White));
    }

    static void Berry(SKCanvas c)
    {
        c.Shape("M400 150 Q560 90 690 190 Q790 300 680 480 Q560 690 400 770 Q240 690 120 480 Q10 300 110 190 Q240 90 400 150 Z", Hue("red"), Edge);
        // Five seeds in the first row and one fewer in each below, down to a single one, following
        // the narrowing fruit.
        for (int row = 0; row < 5; row++)
            for (int i = 0; i <= 4 - row; i++)
            {
                // Centres each row on 400. The float division keeps the half steps: the row of
                // four starts at 400 - 1.5 * 118 = 223, between the seeds above it.
                float x = 400 + (i - (4 - row) / 2f) * 118, y = 300 + row * 88;
                c.DrawOval(x, y, 12, 18, Brush.Plain(Hue("yellow")));
            }
        c.Shape("M400 170 Q330 270 240 250 Q270 190 210 150 Q300 90 370 120 Q370 70 400 30 Q430 70 430 120 Q500 90 590 150 Q530 190 560 250 Q470 270 400 170 Z", Hue("green"), Edge);
        Shine(c, "M112 330 Q112 262 160 222", 20);
    }

    static void Burger(SKCanvas c)
    {
        // Stacked from the bottom up: each layer overlaps the top of the one before, as the patty
        // does from 462 to 578 over a bun that starts at 560.
        c.Box(70, 560, 660, 150, 62, Hue("orange"), Edge);
        c.Box(50, 462, 700, 116, 50, Hue("brown"), Edge);
        c.Shape("M60 410 L740 410 L740 452 L600 458 L520 530 L440 458 L60 452 Z", Hue("yellow"), Edge);
        c.Shape("M40 380 Q60 330 120 340 L680 340 Q740 330 760 380 Q750 430 690 412 Q640 450 580 412 Q520 450 460 412 Q400 450 340 412 Q280 450 220 412 Q160 450 110 412 Q50 430 40 380 Z", Hue("lime"), Edge);
        c.Shape("M70 350 Q70 95 400 90 Q730 95 730 350 Z", Hue("orange"), Edge);
        foreach ((float x, float y) in new[] { (250f, 190f), (350f, 150f), (460f, 170f), (560f, 215f), (330f, 240f), (440f, 255f), (210f, 280f), (610f, 290f) })
            c.DrawOval(x, y, 18, 11, Brush.Plain(Hue("yellow-light")));
        Shine(c, "M118 290 Q125 205 190 160", 20);
    }

    static void Ice(SKCanvas c)
    {
        // The cone and its lattice come first, as the scoop's dripping edge has to hang over their
        // upper end.
        c.Shape("M225 400 L575 400 L420 765 Q400 790 380 765 Z", Hue("orange-light"), Edge);
        c.Stroke("M300 420 L455 660 M400 420 L485 560 M500 420 L345 660 M400 420 L315 560", Thin, Hue("orange"));
        c.Shape("M185 395 Q90 370 120 275 Q140 200 225 205 Q250 40 420 30 Q590 40 600 200 Q700 205 705 300 Q700 400 610 395 Q590 470 535 420 Q480 480 420 425 Q350 480 300 420 Q230 460 185 395 Z", Hue("pink"), Edge);
        c.Path("M235 200 Q262 62 420 46 Q572 58 585 190 Q560 265 505 215 Q460 290 400 225 Q340 275 300 215 Q262 250 235 200 Z", Brush.Plain(Hue("purple")));
        // Each entry is the middle of a sprinkle. A corner radius of 7 on a height of 14 makes the
        // ends fully round.
        foreach ((float x, float y, string hue) in new[] { (220f, 310f, "yellow"), (330f, 340f, "sky"), (450f, 320f, "lime"), (570f, 340f, "yellow"), (640f, 290f, "sky"), (350f, 130f, "yellow"), (470f, 110f, "lime"), (520f, 170f, "sky") })
            c.Box(x - 16, y - 7, 32, 14, 7, Hue(hue), 0);
    }
}
