using System.IO;

/// <summary>Saves what a camera sees.</summary>
public class ExportDepthTextureTool : Component
{
    Camera _camera;
    public Material Mat;
    public string depthMapName = "depth.png";

    public override void Start()
    {
        _camera = GetComponent<Camera>();
        _camera.depthTextureMode = DepthTexture.Depth;
    }

    public override void OnRenderImage(RenderTarget source, RenderTarget destination) => Drawing.Blit(source, destination, Mat);

    public void CameraCapture(Camera cam)
    {
        RenderTarget target = RenderTarget.Borrow(Screen.width, Screen.height);
        cam.targetTexture = target;
        cam.Render();
        var picture = new Picture(Screen.width, Screen.height);
        picture.ReadPixels(target, new Rect(0, 0, Screen.width, Screen.height), 0, 0);
        cam.targetTexture = null;
        RenderTarget.GiveBack(target);
        File.WriteAllBytes(depthMapName, picture.ToPng());
    }
}
