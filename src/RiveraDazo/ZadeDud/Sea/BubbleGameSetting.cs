namespace RiveraDazo.ZadeDud;

/// <summary>How the camera shows the sea.</summary>
public class BubbleGameSetting : DataAsset
{
    /// <summary>The camera's size before any growth; 6 through the second is what each growth adds.</summary>
    public float defaultZoomSize = 10, totalZoomSize = 6;

    /// <summary>From the world's origin; longer than any level.</summary>
    public float cameraClampLength = 1000;
    public Vector2 followOffset;
    public float zoomLerpFactor = 30, zoomBasicDuration = 1;
}
