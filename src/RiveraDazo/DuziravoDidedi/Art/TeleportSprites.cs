/*
 * Draws a guard's face, 96 by 96, for each of the two games. The base class holds the drawing, and
 * its two heirs pass in only the game's name and three colours.
 */
using SkiaSharp;
using static Art.Brush;

namespace Art;

/// <summary>A guard's face, for the row of those who are left.</summary>
abstract class TeleportSprites(string game, string hat, string face, string eyes) : GameSprites
{
    protected override string Game => game;
    protected override IEnumerable<Drawn> Sprites => [new("guard", 96, 96, Guard)];

    void Guard(SKCanvas c)
    {
        // Each shape is drawn dark and then 5 smaller all round, which leaves an outline. The hat
        // comes after the face to cover its top.
        c.DrawCircle(48, 58, 32, Plain(SKColor.Parse("#2a1c33")));
        c.DrawCircle(48, 58, 27, Plain(SKColor.Parse(face)));
        c.DrawRoundRect(14, 4, 68, 44, 22, 22, Plain(SKColor.Parse("#2a1c33")));
        c.DrawRoundRect(19, 9, 58, 36, 18, 18, Plain(SKColor.Parse(hat)));
        foreach (int x in new[] { 38, 58 }) c.DrawCircle(x, 62, 5, Plain(SKColor.Parse(eyes)));
    }
}

sealed class TownSprites() : TeleportSprites("duziravodidedi", "#d4282e", "#ffc59a", "#2a1c33");
sealed class DuskSprites() : TeleportSprites("vuskshadowpuncture", "#8c78c8", "#4a3f63", "#ffd23c");
