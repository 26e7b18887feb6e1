/// <summary>
/// Brings a template's own painted light into the scene while it is on. Kept: switching one off takes away what the others brought.
/// </summary>
public class PrefabLightmapInfo : Component
{
    public static int prefabBakeVersion = 1;

    /// <summary>
    /// Shared by all components of this type: the scene's maps as they stood before the first one
    /// applied its own, valid only while hasInitSceneLightmap is true.
    /// </summary>
    static IReadOnlyList<Lightmap> orgSceneLightmapDatas;
    static bool orgSceneLightmapsMode, hasInitSceneLightmap;

    public List<RendererInfo> rendererSet = new();
    public List<LightmapDataBaked> lightmapBakingSet = new();
    public List<LightBakingOutputBaked> lightBakingSet = new();

    /// <summary>Kept with the records; nothing reads them.</summary>
    public EngineObject lightingSettingsObj;
    public string lightingDataPath = "";

    [NotStored] public bool hasApplyLightmapData;

    public override void OnEnable()
    {
        InitPrefabLightmap();
        Scenes.sceneLoaded += SceneLoaded;
    }

    public override void OnDisable()
    {
        // The event outlives this component, so a handler left on it would still run after the
        // switch-off.
        Scenes.sceneLoaded -= SceneLoaded;
        RemoveLightmapData();
    }

    void SceneLoaded(Scene scene, SceneMode mode) => InitPrefabLightmap();

    public void InitPrefabLightmap()
    {
        Log.Warning(string.Format("PrefabLightmapInfo enabled:{0},hasApplyLightmapData:{1}", enabled, hasApplyLightmapData));
        if (enabled) ApplyLightmapData();
        else RemoveLightmapData();
    }

    public void ApplyLightmapData()
    {
        // Enabling and each loaded scene both lead here; once applied, further calls do nothing
        // until RemoveLightmapData clears the flag.
        if (hasApplyLightmapData) return;
        if (rendererSet.Count == 0)
        {
            Log.Warning("未生成烘焙数据，请点击 [烘焙 Prefab] 进行烘焙", this);
            return;
        }
        IReadOnlyList<Lightmap> present = Surroundings.lightmaps;
        // Taken before Surroundings.lightmaps is replaced, and by the first component only; a
        // later one would save maps that already hold the first one's additions.
        if (!hasInitSceneLightmap)
        {
            (orgSceneLightmapDatas, orgSceneLightmapsMode) = (present, Surroundings.lightmapsHaveDirections);
            hasInitSceneLightmap = true;
            // Static fields outlast the components, so the saved maps are dropped when the host
            // ends.
            Host.ended += Forget;
        }
        // Merge must come before ApplyRendererInfo: it sets the runtimeLightmapIdx values by which
        // the renderers are pointed to their maps.
        List<Lightmap> all = Merge(present, out bool haveDirections);
        if (all.Count == 0)
        {
            Log.Error("PrefabLightmapInfo lightmaps is empty, baked lightmap is empty");
            return;
        }
        Surroundings.lightmaps = all;
        Surroundings.lightmapsHaveDirections = haveDirections;
        ApplyRendererInfo(rendererSet, lightmapBakingSet, lightBakingSet);
        hasApplyLightmapData = true;
    }

    static void Forget() => (orgSceneLightmapDatas, hasInitSceneLightmap) = (null, false);

    /// <summary>
    /// Keeps the present maps at their places, since renderers refer to them by index, and appends
    /// those not found by their colour texture. With two present maps, the second matching the
    /// first record, two records get places 1 and 2.
    /// </summary>
    List<Lightmap> Merge(IReadOnlyList<Lightmap> present, out bool haveDirections)
    {
        var all = new List<Lightmap>(present);
        haveDirections = true;
        foreach (LightmapDataBaked baked in lightmapBakingSet)
        {
            baked.runtimeLightmapIdx = present.ToList().FindIndex(l => l is not null && l.color == baked.lightmapColor);
            if (baked.runtimeLightmapIdx < 0)
            {
                // Skipped with its index at −1, so ApplyRendererInfo leaves its renderers alone.
                if (baked.lightmapColor == null)
                {
                    Log.Error("PrefabLightmapInfo lightmapColor is null");
                    continue;
                }
                Log.Warning(string.Format("PrefabLightmapInfo lightmapColor:{0}", baked.lightmapColor.name));
                baked.runtimeLightmapIdx = all.Count;
                all.Add(new Lightmap(baked.lightmapColor, baked.lightmapDir, baked.shadowMask));
            }
            // One map without a direction texture turns directions off for the whole scene, as the
            // mode is a single flag.
            haveDirections &= baked.lightmapDir != null;
        }
        if (present.Count == 0 && all.Count > 0) Log.Warning("PrefabLightmapInfo lightmaps is empty");
        return all;
    }

    public static void ApplyRendererInfo(List<RendererInfo> rendererSet, List<LightmapDataBaked> lightmapBakingSet, List<LightBakingOutputBaked> lightBakingSet)
    {
        Log.Warning("PrefabLightmapInfo ApplyRendererInfo lightmap");
        foreach (RendererInfo info in rendererSet)
        {
            // lightmapIndex counts within the given set; the place in the scene's list comes from
            // the record found there.
            if (info.lightmapIndex < 0 || info.lightmapIndex >= lightmapBakingSet.Count)
            {
                Log.Error(string.Format("{0} lightmapIndex:{1} 越界, max count;{2}", info.renderer.name, info.lightmapIndex, lightmapBakingSet.Count));
                continue;
            }
            int place = lightmapBakingSet[info.lightmapIndex].runtimeLightmapIdx;
            if (place >= 0) (info.renderer.lightmapIndex, info.renderer.lightmapScaleOffset) = (place, info.lightmapOffsetScale);
        }
        foreach (LightBakingOutputBaked baked in lightBakingSet)
            baked.light.baking = new LightBaking { kind = baked.lightmapBaketype, mixedMode = baked.mixedLightingMode, isBaked = true };
    }

    public void RemoveLightmapData()
    {
        Log.Warning(string.Format("PrefabLightmapInfo remove lightmap:{0},hasApplyLightmapData:{1}", enabled, hasApplyLightmapData));
        if (!hasApplyLightmapData || rendererSet.Count == 0) return;
        // The first removal puts the saved maps back and clears the shared flag; later ones then
        // find it false and only clear their own. The next component to apply saves anew.
        if (hasInitSceneLightmap)
        {
            (Surroundings.lightmaps, Surroundings.lightmapsHaveDirections) = (orgSceneLightmapDatas, orgSceneLightmapsMode);
            (orgSceneLightmapDatas, hasInitSceneLightmap) = (null, false);
        }
        hasApplyLightmapData = false;
    }
}
