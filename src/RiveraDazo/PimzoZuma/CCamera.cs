namespace vuskPimzoZadiEnter;

/// <summary>Fits the camera to the screen and knows how much of the field is in sight.</summary>
public class CCamera : Component
{
    public bool landscape;

    /// <summary>Sizes that the picture may have, in pixels of 200 to the metre and half.</summary>
    public float minWidth = 1080, minHeight = 1920, maxWidth = 1080, maxHeight = 1920;
    public float virtualWidth, virtualHeight;
    public int screenWidth, screenHeight;
    public float aspect;
    public Camera cam;
    public bool matchWidth;

    /// <summary>Half of what is in sight, in metres.</summary>
    public float width, height;
    public float minAspect, maxAspect;
    public Action onScreenSizeChanged;

    public override void Awake() => UpdateCamera();

    public void UpdateCamera()
    {
        // The client has a camera of the same name.
        cam = transform.root.GetComponentsInChildren<Camera>().First(camera => camera.name == "Main Camera");
        (screenWidth, screenHeight) = (Screen.width, Screen.height);
        Fit(screenWidth, screenHeight);
        onScreenSizeChanged?.Invoke();
    }

    void Fit(float wide, float high)
    {
        matchWidth = minWidth == maxWidth;
        if (landscape)
        {
            minAspect = minWidth / MathF.Min(minHeight, maxHeight);
            maxAspect = maxWidth / MathF.Max(minHeight, maxHeight);
            aspect = wide / high;
        }
        else
        {
            minAspect = minHeight / MathF.Max(minWidth, maxWidth);
            maxAspect = maxHeight / MathF.Min(minWidth, maxWidth);
            aspect = high / wide;
        }
        float a = MathF.Min(MathF.Max(aspect, minAspect), maxAspect);
        if (matchWidth)
        {
            width = minWidth / 200;
            height = landscape ? width / a : a * width;
        }
        else
        {
            height = minHeight / 200;
            width = landscape ? a * height : height / a;
        }
        cam.orthographicSize = landscape
            ? aspect < minAspect ? width / aspect : height
            : aspect >= maxAspect ? aspect * width : height;
        virtualHeight = cam.orthographicSize * 200;
        virtualWidth = landscape ? virtualHeight * aspect : virtualHeight / aspect;
    }
}
