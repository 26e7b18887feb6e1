using SkiaSharp;

namespace Art;

/// <summary>What is drawn for one game: an atlas "sprites.png" in its folder, and whole pictures beside it.</summary>
public abstract class GameSprites : Generator
{
    /// <summary>Below the games' folder.</summary>
    protected abstract string Game { get; }
    protected virtual IEnumerable<Drawn> Sprites => [];

    /// <summary>Of the atlas, in pixels. Its height follows, in powers of two.</summary>
    protected virtual int AtlasWidth => 1024;

    /// <summary>For surfaces: each becomes a picture of its own.</summary>
    protected virtual IEnumerable<Drawn> Pictures => [];

    public override IEnumerable<GeneratedFile> Make()
    {
        string folder = "riveradazo/" + Game + "/";
        if (Sprites.Any())
        {
            (byte[] picture, string description) = Atlas.Paint(Sprites, AtlasWidth);
            yield return new GeneratedFile(folder + "sprites.png", picture, description);
        }
        foreach (Drawn one in Pictures) yield return new GeneratedFile(folder + one.Name + ".png", Png(one));
    }

    static byte[] Png(Drawn one)
    {
        using var surface = SKSurface.Create(new SKImageInfo(one.Width, one.Height, SKColorType.Rgba8888, SKAlphaType.Premul));
        surface.Canvas.Scale(one.Width / 100f, one.Height / 100f);
        one.Paint(surface.Canvas);
        return Atlas.Png(surface, one.Width, one.Height);
    }
}
