namespace GPUAnimationBaker.Engine;

public static class GlobalConstants
{
    /// <summary>Baked frames a second.</summary>
    public const float SampleFrameRate = 30;
}
