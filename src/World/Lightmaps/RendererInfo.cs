/// <summary>Which painted light a renderer shows, and which part of it.</summary>
[Serializable]
public class RendererInfo
{
    public Renderer renderer;

    /// <summary>Among the template's own.</summary>
    public int lightmapIndex;
    public Vector4 lightmapOffsetScale;
}
