/*
 * Offers one sprite of 120 by 120, with Home as the method that draws it.
 */
using SkiaSharp;
using static Art.Brush;

namespace Art;

/// <summary>Templates name them "riveradazo/bricktower/sprites.png$home".</summary>
sealed class TowerSprites : GameSprites
{
    protected override string Game => "bricktower";

    protected override IEnumerable<Drawn> Sprites => [new("home", 120, 120, Home)];

    /// <summary>Two chevrons that point up.</summary>
    static void Home(SKCanvas c)
    {
        const string chevrons = "M18 50L50 18L82 50M18 80L50 48L82 80";
        // The dark, wider pen goes first; the white one over it leaves a rim of 5 on either side.
        c.Path(chevrons, Plain(SKColor.Parse("293042")).Pen(22));
        c.Path(chevrons, Plain(SKColors.White).Pen(12));
    }
}
