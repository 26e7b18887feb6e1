using SkiaSharp;
using static Art.Brush;

namespace Art;

/// <summary>The sight, and the marks of a level.</summary>
sealed class NinjaSprites : GameSprites
{
    protected override string Game => "zededevoruzid";

    protected override IEnumerable<Drawn> Sprites =>
    [
        new("sight", 472, 472, static c =>
        {
            c.DrawCircle(50, 50, 43, Plain(SKColors.White).Pen(1.6f));
            foreach ((float x, float y) in new[] { (1f, 0f), (-1f, 0f), (0f, 1f), (0f, -1f) })
                c.DrawLine(50 + x * 33, 50 + y * 33, 50 + x * 48, 50 + y * 48, Plain(SKColors.White).Pen(3.4f));
        }),
        new("arc", 472, 472, static c => c.DrawCircle(50, 50, 43, Plain(SKColors.White).Pen(7))),
        new("star", 128, 128, static c =>
        {
            c.Path("M50 4 L60 38 L96 50 L60 62 L50 96 L40 62 L4 50 L40 38 Z", Plain(Hue("ink")).Pen(8));
            c.Path("M50 4 L60 38 L96 50 L60 62 L50 96 L40 62 L4 50 L40 38 Z", Filled(SKColors.White, Hue("grey")));
            c.DrawCircle(50, 50, 9, Plain(Hue("red")));
        }),
    ];
}
