/*
 * Renders seven heroes in parallel, but in a fixed order, into two atlases of equal height: faces
 * at 320 by 320 and busts at 448 by 320. Sprites carry the hero's name, by which
 * CutsceneGenerator's prefabs pick theirs from busts.png.
 */
using Packer.Figures;
using SkiaSharp;

namespace Packer.Bubbles;

/// <summary>The battle's actors as sprites with their names: square faces for small frames, wide ones for where they speak.</summary>
sealed class FaceGenerator : Generator
{
    const int Height = 320, Wide = 448;

    public override IEnumerable<GeneratedFile> Make()
    {
        foreach ((string file, int width) in new[] { ("faces", Height), ("busts", Wide) })
        {
            Hero[] heroes = [new Knight(), new Archer(), new Witch(), new Bruiser(), new Healer(), new Fox(), new Golem()];
            (byte[] picture, string description) = Atlas.Paint(heroes.AsParallel().AsOrdered().Select(hero => Sprite(hero.Name, Portrait.Face(hero, width, Height, fits: true))).ToArray());
            yield return new GeneratedFile("art/heroes/" + file + ".png", picture, description);
        }
    }

    /// <summary>
    /// The target is 100 by 100 units for both widths, since a sprite's canvas is scaled to its
    /// size.
    /// </summary>
    static Drawn Sprite(string name, SKImage face) => new(name, face.Width, face.Height, canvas => canvas.DrawImage(face, new SKRect(0, 0, 100, 100), new SKSamplingOptions(SKFilterMode.Linear)));
}
