namespace RiveraDazo.lib_Fendral.ImageEffects;

/// <summary>Has a camera offer its depth to shaders.</summary>
[Requires(typeof(Camera))]
public class SetCameraDepth : Component
{
    public bool RenderDepth = true;

    /// <summary>What the camera offers without <see cref="RenderDepth"/>.</summary>
    public DepthTexture depthTextureMode;

    public override void OnEnable()
    {
        var camera = GetComponent<Camera>();
        camera.depthTextureMode = RenderDepth ? camera.depthTextureMode | DepthTexture.Depth : depthTextureMode;
    }
}
