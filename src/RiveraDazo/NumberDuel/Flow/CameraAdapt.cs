namespace NumberDuelEnter;

/// <summary>Fits a camera's view to the screen: broad ones show less, narrow ones more.</summary>
public class CameraAdapt : Component
{
    public float ipadScale = 5, baseScale;

    public override void Awake()
    {
        Camera lens = GetComponent<Camera>();
        float aspect = (float)Screen.width / Screen.height;
        if (aspect > 0.7f) lens.fieldOfView -= ipadScale;
        else if (aspect > 0.5f)
        {
            lens.fieldOfView += baseScale;
            Log.Info("base");
        }
        else
        {
            lens.fieldOfView += 10;
            Log.Info("Iphone");
        }
    }
}
