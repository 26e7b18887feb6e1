using Engine;
using Packer.Kit;

namespace Packer;

/// <summary>
/// What templates name: the atlas with all drawn sprites, a material for each colour of the palette, and a mesh for each
/// shape in its own measures.
/// </summary>
sealed class KitGenerator : Generator
{
    public override IEnumerable<GeneratedFile> Make()
    {
        (byte[] picture, string description) = Atlas.Paint(KitSprites.All, gap: 16);
        yield return new GeneratedFile("art/kit.png", picture, description);
        foreach (ShapeKind kind in Enum.GetValues<ShapeKind>())
            yield return new GeneratedFile("art/shapes/" + kind.ToString().ToLowerInvariant() + ".mesh", "- {shape: " + kind + "}\n");
        foreach (string name in Palette.all.Keys)
            yield return new GeneratedFile("art/" + name + ".mat", "values: {_Color: " + name + "}\n");
    }
}
