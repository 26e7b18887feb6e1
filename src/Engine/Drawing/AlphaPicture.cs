namespace Engine;

/// <summary>
/// A picture of opacity alone, one byte a pixel, bottom row first; shaders read it as white. Glyphs are kept like this.
/// </summary>
public sealed class AlphaPicture : Texture
{
    public AlphaPicture(int width, int height)
    {
        Picture.CheckSize(width, height);
        this.width = width;
        this.height = height;
    }

    public override int width { get; }
    public override int height { get; }

    byte[] pixels;
    readonly Queue<Action<byte[]>> unpainted = new();

    /// <summary>All pixels, without a copy. Call <see cref="Apply"/> after writing.</summary>
    public byte[] raw
    {
        get
        {
            pixels ??= new byte[width * height];
            while (unpainted.TryDequeue(out Action<byte[]> paint)) paint(pixels);
            return pixels;
        }
    }

    /// <summary>Fills some rows as soon as somebody looks at them, which without a window nobody does.</summary>
    internal void PaintLater(int fromRow, int rows, Action<byte[]> paint)
    {
        unpainted.Enqueue(paint);
        Apply(fromRow, rows);
    }

    // Rows that changed since the device last took them.
    internal int firstChanged = int.MaxValue, lastChanged = -1;

    /// <summary>Shows what was written, with one upload before the next drawing.</summary>
    public void Apply() => Apply(0, height);

    /// <summary>The same for some rows only.</summary>
    public void Apply(int fromRow, int rows)
    {
        firstChanged = Math.Min(firstChanged, Math.Max(0, fromRow));
        lastChanged = Math.Max(lastChanged, Math.Min(height, fromRow + rows) - 1);
        version++;
    }
}
