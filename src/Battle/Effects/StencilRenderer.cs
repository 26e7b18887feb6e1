/// <summary>The stencil rules of one renderer's materials.</summary>
public class StencilRenderer
{
    public Renderer renderer;

    /// <summary>One for each material, in their order.</summary>
    public List<StencilParameter> stencilParameters = new();

    public void SetStencil(int stencilID, StencilCompare compareFunction, StencilOperation stencilOp) { if (renderer != null) SetMaterialStencil(renderer.materials, stencilID, compareFunction, stencilOp); }

    public void SetMaterialStencil(Material[] materials, int stencilID, StencilCompare compareFunction, StencilOperation stencilOp)
    {
        for (int i = 0; i < Pairs(materials); i++) stencilParameters[i].SetMaterialStencil(materials[i], stencilID, compareFunction, stencilOp);
    }

    /// <summary>
    /// Goes through SetMaterialStencil with each material's own org values, so only what was
    /// changed gets written.
    /// </summary>
    public void ResetStencil()
    {
        if (renderer == null) return;
        Material[] materials = renderer.materials;
        for (int i = 0; i < Pairs(materials); i++)
        {
            StencilParameter own = stencilParameters[i];
            own.SetMaterialStencil(materials[i], own.orgStencilID, own.orgCompareFunction, own.orgStencilOp);
        }
    }

    /// <summary>
    /// Stops at the shorter list, so that no index runs past either one: 3 materials and 2 records
    /// give 2 pairs.
    /// </summary>
    int Pairs(Material[] materials) => materials is null ? 0 : Math.Min(materials.Length, stencilParameters.Count);

    public void Clear()
    {
        // Has to come first: the reset needs the renderer and the records that the next lines
        // drop. Later calls then find no renderer and do nothing.
        ResetStencil();
        renderer = null;
        stencilParameters.Clear();
    }
}
