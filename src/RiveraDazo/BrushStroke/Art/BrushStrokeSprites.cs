/*
 * Draws the sprites of a board game in code and lists them by name in Sprites, each with a pixel
 * size and a routine that paints it. The routines work on a grid from 0 to 100 on both axes,
 * whatever the pixel size, with y growing downward. Shapes are laid from back to front, so the
 * order of the calls is part of each picture. Eyes serves both Jar and Pot, while Face and Pot
 * take the mouth as a path, so that one routine yields several expressions.
 */
using SkiaSharp;
using static Art.Brush;

namespace Art;

/// <summary>Cells that are round where the board ends, paint, the brush with its face, and a block.</summary>
sealed class BrushStrokeSprites : GameSprites
{
    const int Cell = 180;
    /// <summary>
    /// Measured on the grid of 100: in a cell of 180 pixels it comes to 36 * 1.8 = 64.8 pixels.
    /// </summary>
    const float Round = 36;

    protected override string Game => "brushstroke";

    /// <summary>
    /// The letters after "cell_2_" go to PaintCell as they stand and decide its corners, so a new
    /// name needs no other change here.
    /// </summary>
    protected override IEnumerable<Drawn> Sprites => new[] { "w", "ld", "rd", "ru", "lu", "ldu", "rdu", "lrd", "lru" }
        .Select(edges => new Drawn("cell_2_" + edges, Cell, Cell, canvas => PaintCell(canvas, edges)))
        .Concat([
            new Drawn("player_11_cell", Cell, Cell, Paint, 80),
            new Drawn("player", Cell, Cell, c => Face(c, "M36 65 Q50 80 64 65")),
            new Drawn("player_sad", Cell, Cell, c => Face(c, "M38 74 Q50 62 62 74")),
            new Drawn("blot", 60, 60, c => c.DrawCircle(50, 50, 46, Plain(SKColors.White))),
            new Drawn("pot0", 240, 280, c => Pot(c, "yellow", "M44 74 Q50 82 56 74")),
            new Drawn("pot2", 240, 280, c => Pot(c, "red", "M42 76 Q52 80 58 72")),
            new Drawn("jar", 240, 280, Jar),
            new Drawn("undo", 128, 128, Lines("M30 40 H62 Q84 40 84 60 Q84 80 62 80 H36 M46 22 L28 40 L46 58", 11)),
            new Drawn("bulb", 128, 128, Bulb),
            new Drawn("wave", 1000, 200, Wave),
            new Drawn("zudang", Cell, Cell, Block),
            new Drawn("piece", 60, 60, c => c.DrawRoundRect(4, 4, 92, 92, 24, 24, Filled(Hue("brown"), Hue("brown-dark")))),
        ]);

    static void PaintCell(SKCanvas canvas, string edges)
    {
        // A corner is round only if both edges that meet in it are named: "ldu" rounds the upper
        // left and the lower left, "ld" the lower left alone, and "w" names no edge and stays
        // square.
        float Corner(char a, char b) => edges.Contains(a) && edges.Contains(b) ? Round : 0;
        using var plate = new SKRoundRect();
        // Skia takes the radii clockwise from the upper left, so these four must keep their order.
        plate.SetRectRadii(new SKRect(0, 0, 100, 100), new[] { Corner('l', 'u'), Corner('r', 'u'), Corner('r', 'd'), Corner('l', 'd') }.Select(r => new SKPoint(r, r)).ToArray());
        canvas.DrawRoundRect(plate, Plain(Hue("white")));
        // This and the cream above it both end at 91, but the cream starts 3 lower, which leaves a
        // darker strip along the top.
        canvas.DrawRoundRect(9, 9, 82, 82, 24, 24, Plain(Mix("cream", "grey", 0.16f)));
        canvas.DrawRoundRect(9, 12, 82, 79, 24, 24, Plain(Hue("cream")));
    }

    /// <summary>White: each slide has a colour of its own.</summary>
    static void Paint(SKCanvas canvas)
    {
        canvas.DrawRoundRect(5, 5, 90, 90, 38, 38, Plain(Mix("white", "ink", 0.2f)));
        canvas.DrawRoundRect(8, 8, 84, 84, 36, 36, Plain(SKColors.White));
        canvas.DrawRoundRect(11, 62, 78, 27, 22, 22, Plain(Mix("white", "ink", 0.08f)));
    }

    static void Wave(SKCanvas canvas)
    {
        // The sines add at most 16 + 7 = 23 to either side of 24, so the crest stays between 1 and
        // 47. At x = 0 and x = 100 both sines are at zero, after 4 and 2.5 turns, so the two ends
        // meet at the same height.
        static float Height(float x) => 24 + 16 * MathF.Sin(x / 25 * MathF.Tau) + 7 * MathF.Sin(x / 40 * MathF.Tau);
        canvas.Path("M0 100 L" + string.Join(" L", Enumerable.Range(0, 201).Select(i => $"{i / 2f} {Height(i / 2f)}")) + " L100 100 Z", Plain(SKColors.White));
    }

    /// <summary>Glass, to lie over the paint in it.</summary>
    static void Jar(SKCanvas canvas)
    {
        // The fill is nearly clear, so that what lies behind the jar shows through; the rim, lid
        // and gleam are drawn after it and stay bright.
        canvas.DrawRoundRect(17, 16, 66, 79, 7, 6, Plain(SKColors.White.WithAlpha(30)));
        canvas.DrawRoundRect(17, 16, 66, 79, 7, 6, Plain(SKColors.White).Pen(5));
        canvas.DrawRoundRect(12, 9, 76, 10, 5, 5, Plain(SKColors.White));
        canvas.Path("M26 28 V62 M26 70 V74", Plain(SKColors.White.WithAlpha(200)).Pen(4));
        Eyes(canvas, 56);
        canvas.Path("M40 65 Q50 83 60 65 Z", Plain(Hue("red-dark")));
    }

    static void Bulb(SKCanvas canvas)
    {
        canvas.Path("M36 62 Q22 50 24 36 Q28 12 50 12 Q72 12 76 36 Q78 50 64 62 L62 72 H38 Z", Plain(Hue("yellow")));
        // The outline is the same as that of the fill above, so change both together. The two
        // short strokes of the socket stand only here, since a bare line has no area to fill.
        canvas.Path("M36 62 Q22 50 24 36 Q28 12 50 12 Q72 12 76 36 Q78 50 64 62 L62 72 H38 Z M40 82 H60 M45 92 H55", Plain(Hue("ink")).Pen(7));
    }

    static void Eyes(SKCanvas canvas, float y)
    {
        foreach (float x in new[] { 37f, 63f })
        {
            canvas.DrawOval(x, y, 5, 6, Plain(Hue("ink")));
            canvas.DrawCircle(x + 1, y - 3, 1.8f, Plain(SKColors.White));
        }
    }

    /// <summary>With a white rim, to be seen on any paint.</summary>
    static void Face(SKCanvas canvas, string mouth)
    {
        canvas.DrawCircle(50, 50, 49, Plain(SKColors.White));
        // The dark disc reaches down to 94 and the red one over it only to 90, which leaves a
        // shaded edge below.
        canvas.DrawCircle(50, 51, 43, Plain(Hue("red-dark")));
        canvas.DrawCircle(50, 48, 42, Filled(Mix("red", "orange", 0.3f), Hue("red")));
        foreach (float x in new[] { 35f, 65f })
        {
            canvas.DrawOval(x, 44, 10, 13, Plain(SKColors.White));
            canvas.DrawOval(x + 1, 46, 5, 7, Plain(Hue("ink")));
            canvas.DrawCircle(x + 3, 42, 2.2f, Plain(SKColors.White));
        }
        // With y growing downward, a middle point below the ends gives a smile (80 against 65) and
        // one above them a frown (62 against 74).
        canvas.Path(mouth, Plain(Hue("ink")).Pen(5));
    }

    /// <summary>A bucket that has run over. Its face looks up to the board.</summary>
    static void Pot(SKCanvas canvas, string hue, string mouth)
    {
        canvas.DrawOval(50, 96, 38, 4, Plain(Hue("ink", 0.2f)));
        canvas.Path("M14 20 L86 20 L78 92 Q77 96 72 96 L28 96 Q23 96 22 92 Z", Filled(Hue("white"), Mix("white", "slate", 0.3f), 20, 96));
        // Covers the upper edge of the bucket with paint and drips; it has to follow the body and
        // precede the darker opening, which would otherwise be hidden.
        canvas.Path("M12 20 Q12 8 50 8 Q88 8 88 20 L87 34 Q84 42 80 34 Q76 28 72 38 Q69 52 64 40 Q60 30 54 34 Q48 38 45 32 Q40 26 36 36 Q33 46 28 36 Q22 28 18 36 Q13 40 13 32 Z", Plain(Hue(hue)));
        canvas.DrawOval(50, 19, 34, 7, Plain(Mix(hue, "ink", 0.16f)));
        Eyes(canvas, 64);
        canvas.Path(mouth, Plain(Hue("ink")).Pen(3.5f));
    }

    static void Block(SKCanvas canvas)
    {
        // The lighter face ends at 88 and this slab at 94, so 6 units of it show below as the
        // block's thickness.
        canvas.DrawRoundRect(8, 10, 84, 84, 16, 16, Plain(Hue("brown-dark")));
        canvas.DrawRoundRect(8, 6, 84, 82, 16, 16, Filled(Hue("brown-light"), Hue("brown")));
        canvas.DrawRoundRect(14, 12, 72, 70, 10, 10, Plain(Hue("brown-dark")).Pen(5));
        // Cracked: it will break.
        canvas.Path("M30 14 L46 30 L36 44 L58 54 L50 66 L64 80 M46 30 L66 26 L76 38 M36 44 L20 56", Plain(Hue("ink")).Pen(5));
    }
}
