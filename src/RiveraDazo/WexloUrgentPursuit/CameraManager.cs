/*
 * Holds the game's two cameras and gives mainCam to GameManager's Canvas on Start.
 */
using vusk.MiniGameBase;

namespace WexloUrgentPursuit;

public class CameraManager : MonoSingleton<CameraManager>
{
    public Camera mainCam, uiCam;

    public override void Start() => GameManager.Instance.Canvas.worldCamera = mainCam;
}
