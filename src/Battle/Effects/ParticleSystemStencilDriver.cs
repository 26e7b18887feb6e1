/// <summary>An effect that is drawn only where a mark was left on the picture.</summary>
public class ParticleSystemStencilDriver(GameObject prefab) : ParticleSystemDriver(prefab)
{
    public void InitStencilData() { }
    public void ClearStencilData() { }
    public void SetStencil(int stencilID, int compareFunction, int stencilOp) { }
}
