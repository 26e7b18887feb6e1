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
        // Up, for markers and arrows; white, for who shows it gives the colour.
        new("pointer", 120, 120, c => c.Path("M50 12 L88 82 Q50 60 12 82 Z", Plain(Hue("white")))),
        // The colour that the game gives it during a fever has no green: on yellow it becomes a glowing red.
        new("gauge", 240, 240, c => c.DrawCircle(50, 50, 42, Plain(new SKColor(255, 255, 86)).Pen(8))),
        // Below it, the quarter that it fills.
        new("track", 240, 240, c => c.Path("M20.3 79.7 A42 42 0 0 0 79.7 79.7", Plain(Hue("ink")).Pen(15))),
        new("machine", 200, 200, Machine),
    ];

    protected override IEnumerable<Drawn> Pictures =>
    [
        new("_game/res/textures/lands/land1", 64, 64, c => c.DrawRect(0, 0, 100, 100, Plain(Hue("brown-light")))),
        new("_game/res/textures/jiesuan/shouhuo6", 200, 200, Wheat),
    ];

    /// <summary>A harvester from the side.</summary>
    static void Machine(SKCanvas c)
    {
        c.Path("M20 34 H62 V66 H20 Q14 66 14 60 V40 Q14 34 20 34 Z", Plain(Hue("red")));
        c.Path("M50 14 H70 Q76 14 77 20 L82 56 H50 Z", Plain(Hue("white")));
        c.Path("M56 20 H68 Q71 20 72 24 L75 44 H56 Z", Plain(Hue("sky-light")));
        c.Path("M16 36 Q30 20 46 36 Z", Plain(Hue("yellow")));
        c.Path("M70 58 L86 68", Plain(Hue("slate")).Pen(6));
        c.DrawCircle(86, 74, 12, Plain(Hue("yellow-dark")));
        c.DrawCircle(86, 74, 6, Plain(Hue("red-dark")));
        foreach ((float x, float size) in new[] { (28f, 13f), (60f, 17f) })
        {
            c.DrawCircle(x, 88 - size, size, Plain(Hue("ink")));
            c.DrawCircle(x, 88 - size, size * 0.45f, Plain(Hue("grey")));
        }
    }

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
