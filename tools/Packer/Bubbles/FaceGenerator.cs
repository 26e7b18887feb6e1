using Packer.Figures;
using Packer.Kit;
using SkiaSharp;

namespace Packer.Bubbles;

/// <summary>The faces of the battle's actors, as sprites with their names.</summary>
sealed class FaceGenerator : Generator
{
    const int Size = 320;

    public override IEnumerable<GeneratedFile> Make()
    {
        Hero[] heroes = [new Knight(), new Archer(), new Witch(), new Bruiser(), new Healer(), new Fox(), new Golem()];
        (byte[] picture, string description) = Atlas.Paint(heroes.AsParallel().AsOrdered().Select(hero => Sprite(hero.Name, Portrait.Face(hero, Size))).ToArray());
        yield return new GeneratedFile("art/heroes/faces.png", picture, description);
    }

    static Drawn Sprite(string name, SKImage face) => new(name, Size, Size, canvas => canvas.DrawImage(face, new SKRect(0, 0, 100, 100), new SKSamplingOptions(SKFilterMode.Linear)));
}
