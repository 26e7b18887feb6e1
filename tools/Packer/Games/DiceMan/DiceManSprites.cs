using SkiaSharp;
using static Packer.Kit.Brush;

namespace Packer.Kit;

/// <summary>The areas on the ground, plain and with a die in them.</summary>
sealed class DiceManSprites : GameSprites
{
    protected override string Game => "diceman";

    protected override IEnumerable<Drawn> Sprites =>
    [
        new("count", 256, 256, c => c.DrawCircle(50, 50, 49, Plain(Hue("white")))), new("countlit", 256, 256, c => Spot(c, "violet", isLit: true)),
        new("rest", 256, 256, Rest),
        new("big", 256, 256, c => Big(c, isLit: false)), new("biglit", 256, 256, c => Big(c, isLit: true)),
    ];

    /// <summary>Where a die comes to rest: its outline in dashes.</summary>
    static void Rest(SKCanvas canvas)
    {
        var place = new SKRoundRect(new SKRect(10, 10, 90, 90), 16);
        canvas.DrawRoundRect(place, Plain(Hue("white", 0.35f)));
        using SKPaint dashes = Plain(Hue("blue")).Pen(7);
        dashes.PathEffect = SKPathEffect.CreateDash([16, 11], 0);
        canvas.DrawRoundRect(place, dashes);
    }

    static void Spot(SKCanvas canvas, string hue, bool isLit)
    {
        canvas.DrawCircle(50, 50, 49, Plain(Hue(isLit ? "yellow" : "white")));
        canvas.DrawCircle(50, 50, 43, Filled(Hue(hue), Hue(hue + "-dark")));
    }

    /// <summary>A fat arrow that points up.</summary>
    static void Big(SKCanvas canvas, bool isLit)
    {
        Spot(canvas, "green", isLit);
        canvas.Path("M50 14 L80 48 L64 48 L64 82 L36 82 L36 48 L20 48 Z", Plain(Hue("white")));
    }
}
