using SkiaSharp;
using static Packer.Kit.Brush;

namespace Packer.Kit;

/// <summary>The doors, one colour for each factor of a table.</summary>
sealed class PinBallSprites : GameSprites
{
    protected override string Game => "pinball";

    protected override IEnumerable<Drawn> Sprites => new[] { "green", "violet", "orange", "pink" }.Select((hue, i) => new Drawn("door" + (i + 1), 240, 100, c => Door(c, hue)));

    static void Door(SKCanvas canvas, string hue)
    {
        canvas.DrawRoundRect(1, 2, 98, 96, 9, 22, Plain(Hue("white")));
        canvas.DrawRoundRect(4, 9, 92, 82, 7, 17, Filled(Hue(hue), Hue(hue + "-dark")));
    }
}
