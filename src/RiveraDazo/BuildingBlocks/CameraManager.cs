using vusk.MiniGameBase;

namespace BuildingBlocks;

/// <summary>Fits view and buttons to narrow and to wide screens.</summary>
public class CameraManager : MonoSingleton<CameraManager>
{
    /// <summary>Heights of two buttons on a wide screen.</summary>
    public static float UI_Y1 = 86, UI_Y2 = 230;

    public Camera mainCam, uiCam;

    public override void Start()
    {
        switch (DeviceInfo.CurrentDevice)
        {
            case DeviceInfo.DeviceType.iPhoneX:
                mainCam.orthographicSize = 6;
                break;
            case DeviceInfo.DeviceType.iPad:
                var start = (Rectangle)GamePanel.Instance.btnStart.transform;
                start.anchoredPosition = new Vector2(start.anchoredPosition.x, UI_Y1);
                ((Rectangle)TipPanel.Instance.btnClose1.transform).anchoredPosition = new Vector2(start.anchoredPosition.x, UI_Y2);
                break;
        }
    }
}
