/// <summary>A picture that shows only outside the mask above it.</summary>
[ScriptSlots]
public class HoleImage : Image
{
    public override Material GetMaskedMaterial(Material baseMaterial)
    {
        if (maskDepth == 0 || isMask) return baseMaterial;
        int inside = (1 << maskDepth) - 1;
        return KeepMasked(StencilMaterials.Add(baseMaterial, inside, StencilOperation.Keep, StencilCompare.NotEqual, inside, 0));
    }
}
