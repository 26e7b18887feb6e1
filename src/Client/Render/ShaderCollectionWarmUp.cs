namespace Ostrel.Render;

/// <summary>Compiles shaders when its scene starts, and finds shaders by name.</summary>
[ScriptSlots]
public class ShaderCollectionWarmUp : Component
{
    static ShaderCollectionWarmUp instance;

    public ShaderCollection[] m_ShaderVariantCollections = [];

    /// <summary>A note for those who pack the scene; nothing reads it here.</summary>
    public string[] m_ExtraShaderNames = [];

    /// <summary>Found before all others.</summary>
    public List<Shader> m_Shaders = new();

    public override void Start()
    {
        instance = this;
        Warmup(null);
    }

    public void Warmup(Action callback)
    {
        foreach (ShaderCollection collection in m_ShaderVariantCollections)
            if (collection != null) collection.WarmUp();
        callback?.Invoke();
    }

    /// <summary>By exact name; null when there is none.</summary>
    public static Shader Find(string shader)
    {
        Shader own = instance == null ? null : instance.m_Shaders.Find(s => s != null && s.name == shader);
        return own == null ? Shader.Find(shader) : own;
    }
}
