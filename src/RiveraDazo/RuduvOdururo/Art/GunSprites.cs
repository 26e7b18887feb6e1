using SkiaSharp;

namespace Art;

/// <summary>Pictures of the guns, where the whole game looks them up by number.</summary>
sealed class GunPictures : Generator
{
    const int Size = 200;

    public override IEnumerable<GeneratedFile> Make()
    {
        for (int gun = 1; gun <= GunPlan.Count; gun++)
        {
            using var surface = SKSurface.Create(new SKImageInfo(Size, Size, SKColorType.Rgba8888, SKAlphaType.Premul));
            GunPlan.Of(gun).Draw(surface.Canvas);
            yield return new("resources/TankSprites/" + gun + ".png", Atlas.Png(surface, Size, Size), $"pixelsPerUnit: {Drawn.PixelsPerUnit}\nsprites:\n  - {{name: \"{gun}\", rect: [0, 0, {Size}, {Size}]}}\n");
        }
    }
}
