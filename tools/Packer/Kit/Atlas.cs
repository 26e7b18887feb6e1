using System;
using System.Collections.Generic;
using System.Linq;
using System.Text;
using SkiaSharp;

namespace Packer.Kit;

/// <summary>Paints sprites side by side into one picture, in rows from the highest to the lowest.</summary>
static class Atlas
{
    /// <summary>Free pixels around each sprite, so that none shows the edge of its neighbour.</summary>
    const int Gap = 4;

    /// <summary>The picture as PNG, and the describing file that goes beside it.</summary>
    public static (byte[] picture, string description) Paint(IEnumerable<Drawn> sprites, int width = 2048)
    {
        var placed = new List<(Drawn sprite, int x, int y)>();
        int x = Gap, y = Gap, row = 0;
        foreach (Drawn sprite in sprites.OrderByDescending(s => s.Height))
        {
            if (x + sprite.Width + Gap > width) (x, y, row) = (Gap, y + row + Gap, 0);
            placed.Add((sprite, x, y));
            x += sprite.Width + Gap;
            row = Math.Max(row, sprite.Height);
        }
        int height = (int)System.Numerics.BitOperations.RoundUpToPowerOf2((uint)(y + row + Gap));

        using var surface = SKSurface.Create(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul));
        var text = new StringBuilder("pixelsPerUnit: " + Drawn.PixelsPerUnit + "\nsprites:\n");
        foreach ((Drawn sprite, int left, int top) in placed)
        {
            SKCanvas canvas = surface.Canvas;
            canvas.Save();
            canvas.Translate(left, top);
            canvas.ClipRect(new SKRect(0, 0, sprite.Width, sprite.Height));
            canvas.Scale(sprite.Width / 100f, sprite.Height / 100f);
            sprite.Paint(canvas);
            canvas.Restore();
            // Rectangles count from the lower left corner.
            text.Append($"  - {{name: {sprite.Name}, rect: [{left}, {height - top - sprite.Height}, {sprite.Width}, {sprite.Height}]");
            if (sprite.Border > 0) text.Append($", border: [{sprite.Border}, {sprite.Border}, {sprite.Border}, {sprite.Border}]");
            text.Append("}\n");
        }
        using SKImage image = surface.Snapshot();
        using SKData data = image.Encode(SKEncodedImageFormat.Png, 100);
        return (data.ToArray(), text.ToString());
    }
}
