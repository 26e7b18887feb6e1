namespace Engine;

/// <summary>A table of exact numbers that shaders read like a picture: four a pixel, bottom row first. Baked movements are kept like this.</summary>
public sealed class NumberPicture : Texture
{
    public NumberPicture(int width, int height)
    {
        Picture.CheckSize(width, height);
        (this.width, this.height) = (width, height);
        raw = new Vector4[width * height];
        smooth = false;
    }

    public override int width { get; }
    public override int height { get; }

    /// <summary>All numbers, without a copy. Call <see cref="Apply"/> after writing.</summary>
    public Vector4[] raw { get; }

    /// <summary>Shows what was written, with one upload before the next drawing.</summary>
    public void Apply() => version++;
}
