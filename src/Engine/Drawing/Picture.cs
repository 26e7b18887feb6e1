namespace Engine;

/// <summary>A texture whose pixels code may read and write: bottom row first, left to right.</summary>
public sealed partial class Picture : Texture
{
    static Picture _white, _black, _flat;

    // Null until somebody reads or writes a picture that came from a packed file.
    Color32[] pixels;
    Vector2Int size;

    public Picture(int width, int height)
    {
        CheckSize(width, height);
        size = new(width, height);
        pixels = new Color32[width * height];
    }

    public override int width => size.x;
    public override int height => size.y;

    /// <summary>One white pixel, for shapes without a picture.</summary>
    public static Picture white => _white ??= Filled("white", Color.white);
    public static Picture black => _black ??= Filled("black", Color.black);

    /// <summary>The normal map of a flat surface.</summary>
    public static Picture flat => _flat ??= Filled("flat", new Color(0.5f, 0.5f, 1));

    static Picture Filled(string name, Color color)
    {
        var picture = new Picture(1, 1) { name = name };
        picture.SetPixel(0, 0, color);
        picture.Apply();
        return picture;
    }

    internal static void CheckSize(int width, int height)
    {
        if (width < 1 || height < 1 || width > 16384 || height > 16384)
            throw new ArgumentOutOfRangeException(nameof(width), width + " × " + height + " is no picture size; each side may have 1 to 16384 pixels");
    }

    /// <summary>Reads outside the picture give its nearest pixel.</summary>
    public Color GetPixel(int x, int y) => own[Math.Clamp(y, 0, height - 1) * width + Math.Clamp(x, 0, width - 1)];

    /// <summary>Between pixels, by shares of the size.</summary>
    public Color GetPixelBilinear(float u, float v)
    {
        float x = u * width - 0.5f, y = v * height - 0.5f;
        int left = (int)MathF.Floor(x), low = (int)MathF.Floor(y);
        Color bottom = Color.Lerp(GetPixel(left, low), GetPixel(left + 1, low), x - left);
        return Color.Lerp(bottom, Color.Lerp(GetPixel(left, low + 1), GetPixel(left + 1, low + 1), x - left), y - low);
    }

    /// <summary>Writes outside the picture are dropped. Nothing shows before <see cref="Apply"/>.</summary>
    public void SetPixel(int x, int y, Color32 color)
    {
        if ((uint)x < (uint)width && (uint)y < (uint)height) own[y * width + x] = color;
    }

    public Color32[] GetPixels() => (Color32[])own.Clone();

    public Color32[] GetPixels(int x, int y, int width, int height)
    {
        var found = new Color32[width * height];
        for (int row = 0; row < height; row++)
            for (int column = 0; column < width; column++) found[row * width + column] = GetPixel(x + column, y + row);
        return found;
    }

    public void SetPixels(Color32[] colors) => SetPixels(0, 0, width, height, colors);

    public void SetPixels(int x, int y, int width, int height, Color32[] colors)
    {
        if (colors.Length < width * height)
            throw new ArgumentException(colors.Length + " colours do not fill " + width + " × " + height + " pixels", nameof(colors));
        for (int row = 0; row < height; row++)
            for (int column = 0; column < width; column++) SetPixel(x + column, y + row, colors[row * width + column]);
    }

    /// <summary>All pixels at once, without a copy; call <see cref="Apply"/> after writing.</summary>
    public Span<Color32> raw => own;

    Color32[] own => pixels ??= Decode();

    /// <summary>For the device. A packed picture that nobody reads does not stay unpacked in memory.</summary>
    internal Color32[] ToShow() => pixels ?? unpacked ?? Decode();

    /// <summary>Shows what was written, with one upload before the next drawing.</summary>
    public void Apply() => version++;
}
