using SkiaSharp;
using static Art.Brush;

namespace Art;

/// <summary>What flies from the field, and the pictures that the game asks for by their paths.</summary>
sealed class DaroRavuveSprites : GameSprites
{
    protected override string Game => "daroravuve";

    protected override IEnumerable<Drawn> Sprites =>
    [
        new("straw", 120, 120, c =>
        {
            c.Path("M8 92 L62 38", Plain(Hue("yellow-dark")).Pen(7));
            Ear(c, 72, 28, 1, 45);
        }),
        new("ear", 200, 200, Wheat),
    ];

    protected override IEnumerable<Drawn> Pictures =>
    [
        new("_game/res/textures/lands/land1", 64, 64, c => c.DrawRect(0, 0, 100, 100, Plain(Hue("brown-light")))),
        new("_game/res/textures/jiesuan/shouhuo6", 200, 200, Wheat),
    ];

    static void Wheat(SKCanvas c)
    {
        c.Path("M30 96 Q46 66 52 34", Plain(Hue("yellow-dark")).Pen(6));
        Ear(c, 54, 30, 2, 8);
    }

    /// <summary>Grains on both sides of a tip.</summary>
    static void Ear(SKCanvas c, float x, float y, float size, float degrees)
    {
        c.Save();
        c.Translate(x, y);
        c.RotateDegrees(degrees);
        c.Scale(size);
        for (int row = 0; row < 4; row++)
            foreach (int side in new[] { -1, 1 })
            {
                c.Save();
                c.Translate(side * 5, row * 8 - 8);
                c.RotateDegrees(side * 28);
                c.DrawOval(0, 0, 4.5f, 8, Plain(Hue(side < 0 ? "yellow" : "orange-light")));
                c.Restore();
            }
        c.DrawOval(0, -18, 4, 8, Plain(Hue("yellow-light")));
        c.Restore();
    }
}
