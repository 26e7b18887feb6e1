namespace YebEscapeAscension;

/// <summary>Shows more above and below on screens that are narrower than the game was drawn for.</summary>
public class CameraAdapter : Component
{
    const float Width = 720, Height = 1280;

    [Stored("mMainCamera")] Camera mMainCamera;

    public override void Awake()
    {
        if (Screen.height / (float)Screen.width > Height / Width) mMainCamera.fieldOfView *= MathF.Round(Width / Screen.width * Screen.height) / Height;
    }
}
