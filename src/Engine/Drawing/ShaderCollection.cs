namespace Engine;

/// <summary>Shaders that something will need soon.</summary>
public class ShaderCollection : DataAsset
{
    public Shader[] shaders = [];

    /// <summary>Compiles them now, so that none does in the middle of a game.</summary>
    public void WarmUp()
    {
        foreach (Shader shader in shaders)
            if (shader != null) Drawing.device?.Compile(shader);
    }
}
