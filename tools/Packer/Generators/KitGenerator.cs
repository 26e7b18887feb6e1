using System.Collections.Generic;
using System.Text;
using Engine;
using Packer.Kit;

namespace Packer;

/// <summary>The art kit: the atlas with all drawn sprites, and a material for each colour of the palette.</summary>
sealed class KitGenerator : Generator
{
    public override IEnumerable<GeneratedFile> Make()
    {
        (byte[] picture, string description) = Atlas.Paint(KitSprites.All);
        yield return new GeneratedFile("art/kit.png", picture, description);
        foreach (string name in Palette.all.Keys)
            yield return new GeneratedFile("art/" + name + ".mat", Encoding.UTF8.GetBytes("values: {_Color: " + name + "}\n"));
    }
}
