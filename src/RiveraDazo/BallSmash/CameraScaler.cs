/*
 * Widens the view of the camera on its own object, once in Awake, if the screen's short side is at
 * most 0.55 of its long side.
 */
namespace BallSmash;

/// <summary>Shows more on narrow screens.</summary>
public class CameraScaler : Component
{
    const float Narrow = 0.55f, WideView = 69;

    public int ScreenWidth => Math.Min(Screen.width, Screen.height);
    public int ScreenHeight => Math.Max(Screen.width, Screen.height);
    public float ScreenRatio => ScreenWidth / (float)ScreenHeight;

    public bool isIPhoneX => Is(1125, 2436);
    public bool isIPhoneXR => Is(828, 1792);
    public bool isIPhoneXSMax => Is(1242, 2688);
    public bool isIPhoneXSeries => isIPhoneX || isIPhoneXR || isIPhoneXSMax;

    bool Is(int width, int height) => ScreenWidth == width && ScreenHeight == height;

    public override void Awake()
    {
        // A screen of 1125 by 2436 has a ratio of 0.46 and gets the wide view; 1080 by 1920 has
        // 0.5625 and keeps the camera's own.
        if (ScreenRatio <= Narrow) GetComponent<Camera>().fieldOfView = WideView;
    }
}
