/// <summary>Gives a light finer shadows at higher quality.</summary>
public class ControlLightShadowResolution : QualityFollower
{
    public eLightShadowResolutionFollowBuiltinQualitySetting followBuiltinQS;
    public eLightShadowResolutionFollowCustomQualitySetting followCustomQS;

    /// <summary>0 leaves it to the engine.</summary>
    public int shadowSize;
    public int scale = 1;
    Light m_light;

    protected override void LevelChanged(int level)
    {
        // The engine's setting wins over the custom one. If neither is followed, or the level is
        // outside 0 to 3, shadowSize keeps its present value. Levels 0 and 1 give 512, levels 2
        // and 3 give 1024.
        if (followBuiltinQS == eLightShadowResolutionFollowBuiltinQualitySetting.On) shadowSize = 0;
        else if (followCustomQS == eLightShadowResolutionFollowCustomQualitySetting.On && level is >= 0 and <= 3)
            shadowSize = (int)(level < (int)eQualityLevel.Medium ? eLightCustomShadowResolutionSize.Low : eLightCustomShadowResolutionSize.High);
        if (m_light == null) m_light = GetComponent<Light>();
        // With a scale of 2, 1024 becomes 2048; a size of 0 stays 0 whatever the scale.
        if (m_light != null) m_light.shadowResolution = shadowSize * scale;
    }
}
