/*
 * Paints the sprites of one game on canvases of 100 by 100 units. The nine cells share one
 * painter, which reads from the letters in a cell's name which corners to round; the other sprites
 * have a painter each. Depth comes from the same trick throughout: a darker shape first, then a
 * lighter one that is moved or shortened and leaves a strip of the dark one in sight.
 */
using SkiaSharp;
using static Packer.Kit.Brush;

namespace Packer.Kit;

/// <summary>Cells that are round where the board ends, paint, the brush with its face, and a block.</summary>
sealed class BrushStrokeSprites : GameSprites
{
    const int Cell = 180;
    const float Round = 36;

    protected override string Game => "brushstroke";

    protected override IEnumerable<Drawn> Sprites => new[] { "w", "ld", "rd", "ru", "lu", "ldu", "rdu", "lrd", "lru" }
        .Select(edges => new Drawn("cell_2_" + edges, Cell, Cell, canvas => PaintCell(canvas, edges)))
        .Concat([
            new Drawn("player_11_cell", Cell, Cell, Paint, 80),
            new Drawn("player", Cell, Cell, Face),
            new Drawn("zudang", Cell, Cell, Block),
            new Drawn("piece", 60, 60, c => c.DrawRoundRect(4, 4, 92, 92, 24, 24, Filled(Hue("brown"), Hue("brown-dark")))),
        ]);

    static void PaintCell(SKCanvas canvas, string edges)
    {
        // A corner is round only if both edges that meet there are in the name: "ld" rounds the
        // lower left, "ldu" both on the left, and "w" none.
        float Corner(char a, char b) => edges.Contains(a) && edges.Contains(b) ? Round : 0;
        using var plate = new SKRoundRect();
        // Skia expects the radii in this order: upper left, upper right, lower right, lower left.
        plate.SetRectRadii(new SKRect(0, 0, 100, 100), new[] { Corner('l', 'u'), Corner('r', 'u'), Corner('r', 'd'), Corner('l', 'd') }.Select(r => new SKPoint(r, r)).ToArray());
        canvas.DrawRoundRect(plate, Plain(Hue("white")));
        canvas.DrawRoundRect(9, 9, 82, 82, 24, 24, Plain(Mix("cream", "grey", 0.16f)));
        // Starts 3 lower than the shade but ends at the same 91, so the shade shows along the top
        // and the cell looks sunken.
        canvas.DrawRoundRect(9, 12, 82, 79, 24, 24, Plain(Hue("cream")));
    }

    static void Paint(SKCanvas canvas)
    {
        canvas.DrawRoundRect(6, 6, 88, 88, 38, 38, Plain(Hue("orange")));
        // Ends at 86 where the orange below goes on to 94, which leaves a darker lip at the
        // bottom.
        canvas.DrawRoundRect(6, 6, 88, 80, 38, 38, Plain(Mix("orange", "yellow", 0.35f)));
    }

    static void Face(SKCanvas canvas)
    {
        canvas.DrawCircle(50, 53, 44, Plain(Hue("red-dark")));
        canvas.DrawCircle(50, 48, 44, Filled(Mix("red", "orange", 0.3f), Hue("red")));
        foreach (float x in new[] { 35f, 65f })
        {
            canvas.DrawOval(x, 44, 10, 13, Plain(SKColors.White));
            // Pupils and glints move to the right in both eyes alike, not mirrored, so that the
            // eyes look the same way.
            canvas.DrawOval(x + 1, 46, 5, 7, Plain(Hue("ink")));
            canvas.DrawCircle(x + 3, 42, 2.2f, Plain(SKColors.White));
        }
        canvas.Path("M38 66 Q50 77 62 66", Plain(Hue("ink")).Pen(5));
    }

    static void Block(SKCanvas canvas)
    {
        canvas.DrawRoundRect(8, 10, 84, 84, 16, 16, Plain(Hue("brown-dark")));
        canvas.DrawRoundRect(8, 6, 84, 82, 16, 16, Filled(Hue("brown-light"), Hue("brown")));
        canvas.Path("M24 22 L76 74 M76 22 L24 74", Plain(Hue("brown-dark")).Pen(10));
        canvas.DrawRoundRect(14, 12, 72, 70, 10, 10, Plain(Hue("brown-dark")).Pen(6));
    }
}
