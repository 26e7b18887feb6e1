/// <summary>
/// Ties a renderer to a lightmap index and its textures, from which RecordLightmapInfo builds the
/// scene's list.
/// </summary>
[Serializable]
public class RendererLightmapInfo
{
    public MeshRenderer renderer;
    public int index;
    public Vector4 scaleOffset;
    public Texture color, dir, shadowMask;
}
