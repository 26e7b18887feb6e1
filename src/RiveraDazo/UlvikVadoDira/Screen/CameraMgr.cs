using RiveraDazo.UlvikVadoDira.Vorrik;

namespace RiveraDazo.UlvikVadoDira;

/// <summary>The camera follows the worm, and comes near at the beginning and the end.</summary>
public class CameraMgr : VorqMonoSingleton<CameraMgr>
{
    const float Near = 5, ZoomTime = 0.5f, Quickness = 5;

    public Camera mainCam, uiCam;
    Vector3 initPos, targetPos;
    public Vector3 offset;
    [NotStored] public GameObject target;
    float orthoSize;
    Tween _tween, _tween2;

    /// <summary>How much wider the screen is than 9 to 16.</summary>
    public static float screenFactor => (float)Screen.width / Screen.height / 0.5625f;

    public override void Awake()
    {
        VorqGame.Instance.mainCam = mainCam;
        VorqGame.Instance.uiCam = uiCam;
        initPos = targetPos = mainCam.transform.position;
        // Before anybody zooms, and that may be before the first frame.
        orthoSize = mainCam.orthographicSize;
    }

    public void SetTarget(GameObject target) => this.target = target;

    public override void LateUpdate()
    {
        if (target == null) return;
        targetPos = target.transform.position + offset;
        Transform eye = mainCam.transform;
        eye.position += (targetPos - eye.position) * Math.Clamp(Clock.deltaTime * Quickness, 0, 1);
    }

    public void CamAnim()
    {
        mainCam.orthographicSize = uiCam.orthographicSize = Near / screenFactor;
        Zoom(orthoSize);
    }

    public void CamAnim2() => Zoom(Near);

    void Zoom(float size)
    {
        _tween?.Stop();
        _tween2?.Stop();
        _tween = mainCam.TweenSize(size / screenFactor, ZoomTime);
        _tween2 = uiCam.TweenSize(size / screenFactor, ZoomTime);
    }
}
