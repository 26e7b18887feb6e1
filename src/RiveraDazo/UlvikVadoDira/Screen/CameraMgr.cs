using RiveraDazo.UlvikVadoDira.Vorrik;

namespace RiveraDazo.UlvikVadoDira;

/// <summary>
/// The camera shows the whole level where it fits, and follows the worm where it does not. It comes near at the beginning and the end.
/// </summary>
public class CameraMgr : VorqMonoSingleton<CameraMgr>
{
    const float Near = 5, ZoomTime = 0.5f, Quickness = 5;

    /// <summary>Width by height of the screen for which the sizes are meant.</summary>
    const float Shape = 9 / 16f;

    /// <summary>Around the first and last column, and from the lowest row up to the middle of the picture: the buttons need the room below.</summary>
    const float Air = 0.4f, Foot = 2.4f;

    /// <summary>From the worm's head to the side of the picture, at least.</summary>
    const float Edge = 0.8f;

    public Camera mainCam, uiCam;
    Vector3 initPos, targetPos;
    public Vector3 offset;
    [NotStored] public GameObject target;
    float orthoSize;
    Tween _tween, _tween2, comeNear;

    /// <summary>How much wider the screen is than that.</summary>
    public static float screenFactor => (float)Screen.width / Screen.height / Shape;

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
        targetPos = InSight(target.transform.position + offset);
        Transform eye = mainCam.transform;
        eye.position += (targetPos - eye.position) * Math.Clamp(Clock.deltaTime * Quickness, 0, 1);
    }

    /// <summary>Where all of the level is seen from, or as much of it as there is room for. Whoever crawls over its edge stays in sight.</summary>
    Vector3 InSight(Vector3 eye)
    {
        GridMgr grid = Managers.grid;
        float room = orthoSize * Shape - 0.5f - Air;
        (float from, float to) = (grid.firstColumn + room, grid.lastColumn - room);
        float x = from < to ? Math.Clamp(eye.x, from, to) : (from + to) / 2;
        return new Vector3(Math.Clamp(x, eye.x - room + Edge, eye.x + room - Edge), grid.lowestRow + Foot, eye.z);
    }

    public void CamAnim()
    {
        comeNear?.Stop();
        if (target != null) mainCam.transform.position = InSight(target.transform.position + offset);
        mainCam.orthographicSize = uiCam.orthographicSize = Near / screenFactor;
        Zoom(orthoSize);
    }

    public void CamAnim2()
    {
        // The one who arrives stays in sight.
        if (target != null) comeNear = mainCam.transform.TweenPosition(target.transform.position + offset, ZoomTime);
        Zoom(Near);
    }

    void Zoom(float size)
    {
        _tween?.Stop();
        _tween2?.Stop();
        _tween = mainCam.TweenSize(size / screenFactor, ZoomTime);
        _tween2 = uiCam.TweenSize(size / screenFactor, ZoomTime);
    }
}
