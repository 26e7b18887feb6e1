using SkiaSharp;
using static Packer.Kit.Brush;

namespace Packer.Kit;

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

    /// <summary>A fat arrow that points up.</summary>
    static void Big(SKCanvas canvas, bool isLit)
    {
        canvas.DrawCircle(50, 50, 49, Plain(Hue(isLit ? "yellow" : "white")));
        canvas.DrawCircle(50, 50, 43, Filled(Hue("violet"), Hue("violet-dark")));
        canvas.Path("M50 14 L80 48 L64 48 L64 82 L36 82 L36 48 L20 48 Z", Plain(Hue("white")));
    }
}
