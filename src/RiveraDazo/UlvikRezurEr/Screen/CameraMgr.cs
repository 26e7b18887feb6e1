using RiveraDazo.UlvikRezurEr.Vorrik;

namespace RiveraDazo.UlvikRezurEr;

/// <summary>Shows the same width of the level on every screen.</summary>
public class CameraMgr : VorqMonoSingleton<CameraMgr>
{
    public Camera mainCam, uiCam;
    [NotStored] public Vector3 initPos, targetPos;
    [NotStored] public float initOrthographicSize;

    public override void Awake()
    {
        VorqGame.Instance.mainCam = mainCam;
        VorqGame.Instance.uiCam = uiCam;
        initPos = targetPos = mainCam.transform.position;
        initOrthographicSize = mainCam.orthographicSize;
    }

    /// <param name="duration">Kept for callers: the change is immediate.</param>
    public void FieldOfViewAnim(float duration) => mainCam.orthographicSize = initOrthographicSize / ((float)Engine.Screen.width / Engine.Screen.height / 0.5625f);
}
