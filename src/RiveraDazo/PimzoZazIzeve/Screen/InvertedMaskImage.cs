namespace ZAZIzeves.Scripts.GameGUI;

/// <summary>Shows only where the mask above it does not.</summary>
public class InvertedMaskImage : Image
{
    public override Material GetMaskedMaterial(Material baseMaterial)
    {
        if (maskDepth == 0) return baseMaterial;
        int inside = (1 << maskDepth) - 1;
        return KeepMasked(StencilMaterials.Add(baseMaterial, inside, StencilOperation.Keep, StencilCompare.NotEqual, inside, 0));
    }
}
