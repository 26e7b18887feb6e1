/*
 * Start sets the camera's depth and the title's place by the screen's shape, and GameManager later
 * reads UIY to know how far the title slides at the end.
 */
using vusk.MiniGameBase;

namespace BasketBallMachine;

/// <summary>Fits camera and title to narrow and wide screens.</summary>
public class CameraManager : MonoSingleton<CameraManager>
{
    public static float ipadCamZ = -3.6f, xCamZ = -4.15f, sCamZ = -4.22f, ipadUIY = 52, xUIY = -113;

    /// <summary>Where the title stands at the end.</summary>
    public static float UIY = -530;

    public Camera mainCam, uiCam;

    public override void Start()
    {
        // Static, so an earlier value would linger: Normal and AndroidNarrow don't call Fit and
        // rely on this line.
        UIY = -530;
        switch (DeviceInfo.CurrentDevice)
        {
            case DeviceInfo.DeviceType.SuperNarrow: Fit(-562, sCamZ, xUIY); break;
            case DeviceInfo.DeviceType.iPhoneX: Fit(-562, xCamZ, xUIY); break;
            case DeviceInfo.DeviceType.iPad: Fit(-400, ipadCamZ, ipadUIY); break;
        }
    }

    /// <summary>
    /// The end replaces UIY, while the offset is added to where the title already stands.
    /// </summary>
    void Fit(float end, float depth, float offset)
    {
        UIY = end;
        ((Rectangle)GamePanel.Instance.txtTitle.transform).anchoredPosition += new Vector2(0, offset);
        Vector3 at = mainCam.transform.position;
        mainCam.transform.position = new Vector3(at.x, at.y, depth);
    }
}
