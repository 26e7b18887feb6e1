/// <summary>Replaces the scene's painted light by its own when it starts.</summary>
public class RecordLightmapInfo : Component
{
    public List<RendererLightmapInfo> lightmapInfos = new();

    public override void Start() => CreateLightmapDatas();

    public void CreateLightmapDatas()
    {
        // Long enough for the highest index: 0 and 3 give four places, of which 1 and 2 stay null.
        // Max throws on an empty list, hence the check.
        var all = new Lightmap[lightmapInfos.Count == 0 ? 0 : lightmapInfos.Max(i => i.index) + 1];
        foreach (RendererLightmapInfo info in lightmapInfos)
        {
            // Records with the same index share the map made from the first.
            all[info.index] ??= new Lightmap(info.color, info.dir, info.shadowMask);
            (info.renderer.lightmapIndex, info.renderer.lightmapScaleOffset) = (info.index, info.scaleOffset);
        }
        Surroundings.lightmaps = all;
    }
}
