namespace vuskVuduzUzizo.SampleFrame02.Scripts.PostEffect;

/// <summary>An effect over a camera's whole picture.</summary>
public class PostEffectBase : Component
{
    /// <returns>The given material where it fits, otherwise a new one; null without a shader that works here.</returns>
    public Material CheckShaderAndCreateMaterial(Shader shader, Material material)
    {
        if (shader == null || shader.passCount == 0) return null;
        return material != null && material.shader == shader ? material : new Material(shader);
    }
}
