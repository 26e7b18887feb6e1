/// <summary>
/// Stores a light's bake type and mixed mode, which PrefabLightmapInfo.ApplyRendererInfo writes
/// back to it.
/// </summary>
[Serializable]
public class LightBakingOutputBaked
{
    public Light light;
    public int lightmapBaketype, mixedLightingMode;
}
