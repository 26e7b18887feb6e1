/*
 * Draws the strip as one PNG and yields it with a description that names the whole picture as a
 * single sprite.
 */
using Engine;
using SkiaSharp;

namespace Packer;

/// <summary>A strip with the points of the compass, whose right edge goes on at the left one.</summary>
sealed class CompassGenerator : Generator
{
    const int Width = 1440, Height = 96, Mark = Width / 24;

    public override IEnumerable<GeneratedFile> Make()
    {
        using SKSurface surface = SKSurface.Create(new SKImageInfo(Width, Height));
        using SKTypeface letters = SKTypeface.FromFile(SystemFonts.Bold);
        using var font = new SKFont(letters, 56);
        using var ink = new SKPaint { IsAntialias = true, Color = SKColors.White, StrokeWidth = 5, StrokeCap = SKStrokeCap.Round };
        string[] points = ["N", "NE", "E", "SE", "S", "SW", "W", "NW"];
        for (int i = 0; i < 24; i++)
        {
            // Marks sit in the middle of their 60 pixels, so the last at 1410 and the first at 30
            // are also 60 apart across the seam.
            float x = (i + 0.5f) * Mark;
            // The middle one of three is a letter: N at 90, NE at 270, up to NW at 1350.
            if (i % 3 != 1) surface.Canvas.DrawLine(x, 36, x, 60, ink);
            else surface.Canvas.DrawText(points[i / 3], x, 68, SKTextAlign.Center, font, ink);
        }
        using SKImage picture = surface.Snapshot();
        using SKData file = picture.Encode(SKEncodedImageFormat.Png, 100);
        yield return new GeneratedFile("art/compass.png", file.ToArray(), "sprites: [{name: strip, rect: [0, 0, " + Width + ", " + Height + "]}]\n");
    }
}
