[Serializable]
public class LightmapDataBaked
{
    public Texture lightmapColor, lightmapDir, shadowMask;

    /// <summary>Its place in the scene's list, or −1.</summary>
    [NotStored] public int runtimeLightmapIdx = -1;
}
