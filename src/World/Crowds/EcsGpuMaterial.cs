namespace GPUAnimationBaker.Engine;

/// <summary>What a mesh with baked movements is drawn with.</summary>
[Serializable]
public class EcsGpuMaterial
{
    public SkinnedMeshRenderer skinnedMeshRenderer;
    public Material material;
}
