namespace RiveraDazo.ZadeDud;

/// <summary>How the camera shows the ropes.</summary>
public class PRGameSetting : DataAsset
{
    public float cameraClampLength;
    public Vector2 followOffset;

    /// <summary>Far below 0 it stands still.</summary>
    public float zoomLerpFactor;
    public float zoomBasicDuration;
}
