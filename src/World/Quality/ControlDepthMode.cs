/// <summary>Lets a camera offer its depth to shaders at the highest quality only.</summary>
public class ControlDepthMode : QualityFollower
{
    public bool followQualitySetting = true, forceDepthTexEnabled, qualityDepthEnabled = true, depthTexEnabled = true;
    Camera m_camera;

    protected override void LevelChanged(int level)
    {
        // Level 3 gives true and 0 to 2 give false; anything else, such as −1, keeps the value
        // that was set before.
        if (level is >= 0 and <= 3) qualityDepthEnabled = level == (int)eQualityLevel.High;
        depthTexEnabled = followQualitySetting ? qualityDepthEnabled : forceDepthTexEnabled;
        if (m_camera == null) m_camera = GetComponent<Camera>();
        if (m_camera == null) return;
        // Off clears the Depth bit and keeps the others. On sets Depth only if the mode is None,
        // so a camera with another mode keeps it.
        if (!depthTexEnabled) m_camera.depthTextureMode &= ~DepthTexture.Depth;
        else if (m_camera.depthTextureMode == DepthTexture.None) m_camera.depthTextureMode = DepthTexture.Depth;
    }
}
