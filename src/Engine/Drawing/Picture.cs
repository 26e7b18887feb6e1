using System;

namespace Engine;

/// <summary>A texture whose pixels code may read and write: bottom row first, left to right.</summary>
public sealed partial class Picture : Texture
{
    Color32[] pixels;

    public Picture(int width, int height)
    {
        if (width < 1 || height < 1 || width > 16384 || height > 16384)
            throw new ArgumentOutOfRangeException(nameof(width), width + " × " + height + " is no picture size; each side may have 1 to 16384 pixels");
        this.width = width;
        this.height = height;
        pixels = new Color32[width * height];
    }

    public override int width { get; }
    public override int height { get; }

    /// <summary>A white pixel, for shapes without a picture.</summary>
    public static Picture white => _white ??= Filled(Color.white);
    static Picture _white;

    static Picture Filled(Color color)
    {
        var picture = new Picture(1, 1) { name = "white" };
        picture.SetPixel(0, 0, color);
        picture.Apply();
        return picture;
    }

    /// <summary>Reads outside the picture give its nearest pixel.</summary>
    public Color GetPixel(int x, int y) => pixels[Math.Clamp(y, 0, height - 1) * width + Math.Clamp(x, 0, width - 1)];

    /// <summary>Writes outside the picture are dropped. Nothing shows before <see cref="Apply"/>.</summary>
    public void SetPixel(int x, int y, Color32 color)
    {
        if ((uint)x < (uint)width && (uint)y < (uint)height) pixels[y * width + x] = color;
    }

    /// <summary>All pixels at once, without a copy; call <see cref="Apply"/> after writing.</summary>
    public Span<Color32> raw => pixels;

    /// <summary>Shows what was written, with one upload before the next drawing.</summary>
    public void Apply() => version++;
}
