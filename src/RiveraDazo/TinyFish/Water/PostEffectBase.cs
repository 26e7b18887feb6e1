namespace RiveraDazo.TinyFish;

/// <summary>An effect over a camera's whole picture.</summary>
public class PostEffectBase : Component
{
    public Shader shader;
    Material _material;

    /// <summary>Null without a shader that works here.</summary>
    public Material _Material
    {
        get
        {
            if (_material == null && shader != null && shader.passCount > 0) _material = new Material(shader);
            return _material;
        }
    }
}
