using System.Runtime.InteropServices;
using SkiaSharp;

namespace Packer.Effects;

/// <summary>Pictures that are worked out point by point, alone or as the moments of a movement.</summary>
static class Sheet
{
    /// <summary>The light and the opacity of one point, both 0 to 1.</summary>
    public readonly record struct Dot(float light, float opacity);

    /// <param name="x">-1 at the left, 1 at the right edge.</param>
    /// <param name="y">-1 at the lower, 1 at the upper edge.</param>
    /// <param name="time">0 at the first moment, 1 after the last.</param>
    public delegate Dot Painter(float x, float y, float time);

    /// <summary>Moments side by side, the first in the upper left corner.</summary>
    public static byte[] Paint(int size, int columns, int rows, Painter painter)
    {
        int width = size * columns, height = size * rows;
        var pixels = new uint[width * height];
        System.Threading.Tasks.Parallel.For(0, height, line =>
        {
            for (int column = 0; column < width; column++)
            {
                float time = (line / size * columns + column / size) / (float)(columns * rows);
                float x = (column % size + 0.5f) / size * 2 - 1, y = 1 - (line % size + 0.5f) / size * 2;
                Dot dot = painter(x, y, time);
                // Nothing may touch the edge, where the next moment begins.
                float edge = Math.Clamp((1 - MathF.Max(MathF.Abs(x), MathF.Abs(y))) * 16, 0, 1);
                uint light = Byte(dot.light);
                pixels[line * width + column] = Byte(dot.opacity * edge) << 24 | light << 16 | light << 8 | light;
            }
        });
        using SKImage image = SKImage.FromPixelCopy(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Unpremul), MemoryMarshal.AsBytes(pixels.AsSpan()));
        using SKData data = image.Encode(SKEncodedImageFormat.Png, 100);
        return data.ToArray();
    }

    static uint Byte(float value) => (uint)MathF.Round(Math.Clamp(value, 0, 1) * 255);
}
