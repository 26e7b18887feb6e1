namespace GPUAnimationBaker.Engine;

/// <summary>The baked movements of a mesh.</summary>
[Serializable]
public class AnimationMatricesTexture
{
    public SkinnedMeshRenderer skinnedMeshRenderer;
    public Texture texture;
}
