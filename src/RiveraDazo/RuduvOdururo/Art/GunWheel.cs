/*
 * Draws the sprites and pictures of the wheel game. Sprites builds the wheel and its pointer here
 * and appends those of GunSigns, which also supplies the Pictures. Wheel paints from back to
 * front, so each later shape covers the middle of the one before.
 */
using SkiaSharp;
using static Art.Brush;

namespace Art;

/// <summary>The lucky wheel. Seen from above it goes round to the left from prize to prize.</summary>
sealed class GunWheel : GameSprites
{
    protected override string Game => "ruduvodururo/rooms";

    protected override IEnumerable<Drawn> Sprites => [new("wheel", 800, 800, Wheel), new("pointer", 100, 140, c => c.Shape("M50 96 L18 36 C10 4 90 4 82 36 Z", SKColor.Parse("#e2403c"), 8)), .. GunSigns.All];

    protected override IEnumerable<Drawn> Pictures => GunSigns.Faces;

    static void Wheel(SKCanvas c)
    {
        const int sectors = 12;
        string[] hues = ["#7c9cf5", "#ffe9c4", "#ffcd56", "#ffe9c4", "#f06a94", "#ffe9c4"];
        c.DrawCircle(50, 50, 49.5f, Plain(Toon.Ink));
        c.DrawCircle(50, 50, 48.5f, Plain(SKColor.Parse("#e2403c")));
        for (int i = 0; i < sectors; i++)
        {
            using var slice = new SKPathBuilder();
            slice.MoveTo(50, 50);
            // Slice 0 runs from -105 to -75 degrees, centred on the top. Slice 1 is centred on
            // -120, to its left, so prizes are numbered anticlockwise.
            slice.ArcTo(new SKRect(5, 5, 95, 95), -105 - i * 30, 30, false);
            slice.Close();
            using SKPath path = slice.Detach();
            c.DrawPath(path, Plain(SKColor.Parse(hues[i % hues.Length])));
        }
        c.Oval(50, 50, 8, 8, SKColors.White, 1.5f);
    }
}
