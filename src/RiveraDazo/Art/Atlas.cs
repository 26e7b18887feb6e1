using System.Runtime.InteropServices;
using System.Text;
using SkiaSharp;

namespace Art;

/// <summary>Paints sprites side by side into one picture, in rows from the highest to the lowest.</summary>
public static class Atlas
{
    /// <summary>The picture as PNG, and the describing file that goes beside it.</summary>
    /// <param name="gap">
    /// Pixels between sprites, so that none shows the edge of its neighbour. Those that are shown at a quarter of their size or
    /// smaller need 16: the device then reads a smaller version of the picture, of which one pixel covers several.
    /// </param>
    public static (byte[] picture, string description) Paint(IEnumerable<Drawn> sprites, int width = 2048, int gap = 4)
    {
        var placed = new List<(Drawn sprite, int x, int y)>();
        int x = gap, y = gap, row = 0;
        foreach (Drawn sprite in sprites.OrderByDescending(s => s.Height))
        {
            if (x + sprite.Width + gap > width) (x, y, row) = (gap, y + row + gap, 0);
            placed.Add((sprite, x, y));
            x += sprite.Width + gap;
            row = Math.Max(row, sprite.Height);
        }
        int height = (int)System.Numerics.BitOperations.RoundUpToPowerOf2((uint)(y + row + gap));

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
        byte[] png = Png(surface, width, height, pixels =>
        {
            foreach ((Drawn sprite, int left, int top) in placed) Extend(pixels, width, left, top, sprite.Width, sprite.Height, gap / 2);
        });
        return (png, text.ToString());
    }

    /// <summary>A drawn picture as a file. Invisible pixels have the colour of what is near, or soft edges would get a dark rim.</summary>
    public static byte[] Png(SKSurface surface, int width, int height, Action<uint[]> change = null)
    {
        var info = new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Unpremul);
        var pixels = new uint[width * height];
        unsafe
        {
            fixed (uint* first = pixels) surface.ReadPixels(info, (IntPtr)first, info.RowBytes, 0, 0);
        }
        change?.Invoke(pixels);
        Spread(pixels, width);
        using SKImage image = SKImage.FromPixelCopy(info, MemoryMarshal.AsBytes(pixels.AsSpan()));
        using SKData data = image.Encode(SKEncodedImageFormat.Png, 100);
        return data.ToArray();
    }

    /// <summary>Repeats the edge of a sprite around it: smooth drawing reads a little beyond.</summary>
    static void Extend(uint[] pixels, int row, int left, int top, int width, int height, int by)
    {
        for (int y = -by; y < height + by; y++)
            for (int x = -by; x < width + by; x++)
                if (x < 0 || y < 0 || x >= width || y >= height)
                    pixels[(top + y) * row + left + x] = pixels[(top + Math.Clamp(y, 0, height - 1)) * row + left + Math.Clamp(x, 0, width - 1)];
    }

    /// <summary>Gives each invisible pixel the colour of the nearest visible one, from the edges outward.</summary>
    static void Spread(uint[] pixels, int row)
    {
        var edge = new Queue<int>();
        var done = new bool[pixels.Length];
        for (int i = 0; i < pixels.Length; i++)
            if (done[i] = pixels[i] >> 24 != 0) edge.Enqueue(i);
        while (edge.TryDequeue(out int from))
            for (int side = 0; side < 4; side++)
            {
                int to = from + (side switch { 0 => -1, 1 => 1, 2 => -row, _ => row });
                bool isBeside = side > 1 || to / row == from / row;
                if (to < 0 || to >= pixels.Length || !isBeside || done[to]) continue;
                pixels[to] = pixels[from] & 0xffffff;
                done[to] = true;
                edge.Enqueue(to);
            }
    }
}
