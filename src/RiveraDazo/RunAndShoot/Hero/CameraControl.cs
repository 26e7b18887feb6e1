/*
 * Activates the camera object of the wanted view and deactivates the other, so that one shows at a
 * time; other types change neither.
 */
namespace RunAndShootEnter;

/// <summary>Shows the road or the map of levels.</summary>
public class CameraControl : Component
{
    public static CameraControl Instance;

    public GameObject mainCamera, mapCamera;

    public override void Awake() => Instance = this;

    public void ChangeCamera(CameraShowType type)
    {
        if (type is not (CameraShowType.Main or CameraShowType.Map)) return;
        mainCamera.SetActive(type == CameraShowType.Main);
        mapCamera.SetActive(type == CameraShowType.Map);
    }
}
