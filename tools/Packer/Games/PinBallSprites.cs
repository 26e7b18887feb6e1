using SkiaSharp;
using static Packer.Kit.Brush;

namespace Packer.Kit;

/// <summary>The doors, one colour for each factor of a table, and the flags at the goal lines, in the colour of who wants to get there.</summary>
sealed class PinBallSprites : GameSprites
{
    protected override string Game => "pinball";

    protected override IEnumerable<Drawn> Sprites =>
    [
        .. new[] { "green", "violet", "orange", "pink" }.Select((hue, i) => new Drawn("door" + (i + 1), 240, 100, c => Door(c, hue))),
        new("own", 130, 170, c => Flag(c, "blue")),
        new("rival", 130, 170, c => Flag(c, "red")),
    ];

    static void Flag(SKCanvas canvas, string hue)
    {
        const string cloth = "M22 8 Q45 -4 62 10 Q78 20 94 10 L94 56 Q78 66 62 56 Q45 44 22 56 Z";
        canvas.Path("M16 6 V96", Plain(Hue("white")).Pen(11));
        canvas.Path(cloth, Plain(Hue("white")).Pen(8));
        canvas.Path(cloth, Filled(Hue(hue), Hue(hue + "-dark")));
    }

    static void Door(SKCanvas canvas, string hue)
    {
        canvas.DrawRoundRect(1, 2, 98, 96, 9, 22, Plain(Hue("white")));
        canvas.DrawRoundRect(4, 9, 92, 82, 7, 17, Filled(Hue(hue), Hue(hue + "-dark")));
    }
}
