/// <summary>The stencil rule of one material: what it was, and what was written last.</summary>
public class StencilParameter
{
    public static string StencilID_Name = "_Stencil", CompareFunction_Name = "_StencilComp", StencilOp_Name = "_StencilOp";

    /// <summary>The material has all three values.</summary>
    public bool isSupportStencil;
    /// <summary>
    /// The org values are read once by the constructor and stay, so that a reset can return to
    /// them; the others follow each write.
    /// </summary>
    public int orgStencilID, stencilID;
    public StencilCompare orgCompareFunction = StencilCompare.Always, compareFunction = StencilCompare.Always;
    public StencilOperation orgStencilOp, stencilOp;

    public StencilParameter() { }

    internal StencilParameter(Material material, bool supported)
    {
        isSupportStencil = supported;
        // A null material comes here as unsupported, so it must not be read.
        if (!supported) return;
        stencilID = orgStencilID = material.GetInt(StencilID_Name);
        compareFunction = orgCompareFunction = (StencilCompare)material.GetInt(CompareFunction_Name);
        stencilOp = orgStencilOp = (StencilOperation)material.GetInt(StencilOp_Name);
    }

    public void SetMaterialStencil(Material material, int stencilID, StencilCompare compareFunction, StencilOperation stencilOp)
    {
        if (material == null || !isSupportStencil) return;
        // Compares with what was last written, not with the material: asking for ID 3 twice when 0
        // was read calls SetInt once. The assignment inside the call keeps the field in step.
        if (this.stencilID != stencilID) material.SetInt(StencilID_Name, this.stencilID = stencilID);
        if (this.compareFunction != compareFunction) material.SetInt(CompareFunction_Name, (int)(this.compareFunction = compareFunction));
        if (this.stencilOp != stencilOp) material.SetInt(StencilOp_Name, (int)(this.stencilOp = stencilOp));
    }
}
