/// <summary>An effect that is drawn only where a mark was left on the picture. Its materials get their own rules back at the end.</summary>
public class ParticleSystemStencilDriver(GameObject prefab) : ParticleSystemDriver(prefab)
{
    public readonly Dictionary<Renderer, StencilRenderer> rendererStencilSet = new();

    public bool IsMaterialSupportStencil(Material material) =>
        material != null && material.HasProperty(StencilParameter.StencilID_Name) && material.HasProperty(StencilParameter.CompareFunction_Name) && material.HasProperty(StencilParameter.StencilOp_Name);

    /// <summary>Remembers what the materials of the effect say now.</summary>
    public void InitStencilData()
    {
        ClearStencilData();
        if (instance == null) return;
        foreach (Renderer renderer in instance.GetComponentsInChildren<Renderer>())
        {
            var recorded = new StencilRenderer { renderer = renderer };
            foreach (Material material in renderer.sharedMaterials) recorded.stencilParameters.Add(new StencilParameter(material, IsMaterialSupportStencil(material)));
            rendererStencilSet[renderer] = recorded;
        }
    }

    public void ClearStencilData()
    {
        foreach (StencilRenderer recorded in rendererStencilSet.Values) recorded.Clear();
        rendererStencilSet.Clear();
    }

    public void SetStencil(int stencilID, int compareFunction, int stencilOp)
    {
        foreach (StencilRenderer recorded in rendererStencilSet.Values) recorded.SetStencil(stencilID, (StencilCompare)compareFunction, (StencilOperation)stencilOp);
    }

    public override void Destroy()
    {
        ClearStencilData();
        base.Destroy();
    }

    public override void Clear()
    {
        ClearStencilData();
        base.Clear();
    }
}
