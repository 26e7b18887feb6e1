/*
 * Draws a bar, an arrow and two result discs in coordinates from 0 to 100, whatever their size in
 * pixels; Face tells the results apart by colour alone.
 */
using SkiaSharp;
using static Packer.Kit.Brush;

namespace Packer.Kit;

/// <summary>Faces, signs and cards of the brawler.</summary>
sealed class DrawPunchSprites : GameSprites
{
    protected override string Game => "drawpunch";

    protected override IEnumerable<Drawn> Sprites =>
    [
        new("bar", 64, 16, c => c.DrawRoundRect(0, 0, 100, 100, 12, 50, Plain(SKColors.White))),
        new("arrow", 96, 96, c =>
        {
            const string form = "M50 8 L88 74 L50 58 L12 74 Z";
            // Half of the pen's width falls inside the form, where the red drawn afterwards covers
            // it; a rim of 7 remains.
            c.Path(form, Plain(Hue("ink")).Pen(14));
            c.Path(form, Plain(Hue("red")));
        }),
        new("success", 256, 256, c => Face(c, true)),
        new("lose", 256, 256, c => Face(c, false)),
    ];

    static void Face(SKCanvas c, bool isGlad)
    {
        c.DrawCircle(50, 50, 46, Plain(Hue("ink")));
        c.DrawCircle(50, 50, 42, Plain(Hue(isGlad ? "yellow" : "sky")));
    }
}
