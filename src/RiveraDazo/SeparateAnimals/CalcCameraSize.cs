namespace SeparateAnimals;

/// <summary>On narrow screens the camera shows more, so that the whole field stays in sight.</summary>
public class CalcCameraSize : Component
{
    /// <summary>Of the field, in metres.</summary>
    public float devWidth = 7.2f;

    public override void Start()
    {
        var camera = GetComponent<Camera>();
        float aspect = (float)Screen.width / Screen.height, cameraWidth = camera.orthographicSize * 2 * aspect;
        Log.Info("screenHeight = " + Screen.height);
        Log.Info("cameraWidth = " + cameraWidth);
        if (cameraWidth >= devWidth) return;
        camera.orthographicSize = devWidth / (2 * aspect);
        Log.Info("new orthographicSize = " + camera.orthographicSize);
    }
}
