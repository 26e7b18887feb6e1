namespace GPUAnimationBaker.Engine;

/// <summary>A mesh of a unit.</summary>
[Serializable]
public class GpuAnimMeshComponent
{
    public Transform transform;
    public Mesh mesh;
    public Material[] materials = [];
    public int layer;
}
