namespace SwordCutRun;

/// <summary>What the game changes for all, and gives back.</summary>
public static class PhysicsSetting
{
    const int BestQuality = 4;

    /// <summary>Metres; the road is seen far ahead.</summary>
    const float ShadowDistance = 70;

    public static int DefaultLayer;
    public static int DefaultQuality;
    public static float DefaultShadowDistance;

    /// <summary>Whether the layer "Default" did not meet itself before the first <see cref="Init"/>.</summary>
    static readonly List<bool> s_rawSetting = new();

    public static void Init()
    {
        DefaultLayer = Layers.Number("Default");
        // One that opens over itself would keep its own settings for the client's.
        if (s_rawSetting.Count == 0) (DefaultQuality, DefaultShadowDistance) = (Quality.level, Quality.shadowDistance);
        s_rawSetting.Add(!Physics.LayersTouch(DefaultLayer, DefaultLayer));
        Physics.SetLayersTouch(DefaultLayer, DefaultLayer, false);

        // The level decides about smooth edges and shadows too, which a computer without a graphics card has switched off.
        (int antiAliasing, bool shadows) = (Quality.antiAliasing, Quality.shadows);
        Quality.level = BestQuality;
        (Quality.antiAliasing, Quality.shadows) = (antiAliasing, shadows);
        Quality.shadowDistance = ShadowDistance;

        // Road and sword move in physics steps: with one for each picture nothing stutters, and no press is missed.
        Clock.fixedDeltaTime = 1 / 60f;
    }

    public static void Reset()
    {
        if (s_rawSetting.Count == 0) return;
        (Quality.level, Quality.shadowDistance) = (DefaultQuality, DefaultShadowDistance);
        Physics.SetLayersTouch(DefaultLayer, DefaultLayer, !s_rawSetting[0]);
        s_rawSetting.Clear();
    }
}
