using SkiaSharp;
using static Art.Brush;

namespace Art;

/// <summary>The areas on the ground, plain and with a die in them.</summary>
sealed class DiceManSprites : GameSprites
{
    protected override string Game => "diceman";

    protected override IEnumerable<Drawn> Sprites =>
    [
        new("count", 256, 256, Count),
        new("rest", 256, 256, Rest),
        new("big", 256, 256, c => Big(c, isLit: false)), new("biglit", 256, 256, c => Big(c, isLit: true)),
    ];

    /// <summary>White, because the game colours it by what it does.</summary>
    static void Count(SKCanvas canvas)
    {
        canvas.DrawCircle(50, 50, 49, Plain(new SKColor(205, 205, 205)));
        canvas.DrawCircle(50, 50, 43, Plain(SKColors.White));
    }

    /// <summary>Where a die comes to rest: its outline in dashes.</summary>
    static void Rest(SKCanvas canvas)
    {
        var place = new SKRoundRect(new SKRect(10, 10, 90, 90), 16);
        canvas.DrawRoundRect(place, Plain(Hue("white", 0.35f)));
        using SKPaint dashes = Plain(Hue("blue")).Pen(7);
        dashes.PathEffect = SKPathEffect.CreateDash([16, 11], 0);
        canvas.DrawRoundRect(place, dashes);
    }

    /// <summary>A little man becomes a big one.</summary>
    static void Big(SKCanvas canvas, bool isLit)
    {
        canvas.DrawCircle(50, 50, 49, Plain(Hue(isLit ? "yellow" : "white")));
        canvas.DrawCircle(50, 50, 43, Filled(Hue("violet"), Hue("violet-dark")));
        Man(canvas, 25, 68, 0.4f);
        canvas.Path("M34 46 L44 50 L34 54 Z", Plain(Hue("yellow")));
        Man(canvas, 64, 80, 1);
    }

    static void Man(SKCanvas canvas, float x, float ground, float size)
    {
        canvas.DrawCircle(x, ground - 46 * size, 15 * size, Plain(Hue("white")));
        canvas.DrawRoundRect(x - 13 * size, ground - 32 * size, 26 * size, 32 * size, 10 * size, 10 * size, Plain(Hue("white")));
    }
}
