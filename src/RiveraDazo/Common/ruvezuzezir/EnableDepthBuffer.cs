namespace ruvezuzezir;

/// <summary>Makes a camera offer its depth to shaders.</summary>
public class EnableDepthBuffer : Component
{
    /// <summary>Without it the object's own.</summary>
    public Camera m_camera;

    public override void Start()
    {
        if (m_camera == null) m_camera = GetComponent<Camera>();
        if (m_camera.depthTextureMode == DepthTexture.None) m_camera.depthTextureMode = DepthTexture.Depth;
    }
}
