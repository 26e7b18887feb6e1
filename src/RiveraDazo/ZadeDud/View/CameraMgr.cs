using RiveraDazo.ZadeDud.Cam;
using RiveraDazo.ZadeDud.Vorrik;

namespace RiveraDazo.ZadeDud;

/// <summary>The camera of the world, and that of the interface, which shows as much.</summary>
public class CameraMgr : VorqMonoSingleton<CameraMgr>
{
    /// <summary>Width by height of the screen for which the sizes are meant, and how much nearer the ropes are.</summary>
    const float Shape = 9 / 16f, Near = 0.8f;

    public Camera mainCam, uiCam;
    [NotStored] public Vector3 initPos, targetPos;
    public CameraFollower follower;
    float DefalutOtherSize;

    public override void Awake()
    {
        (VorqGame.Instance.mainCam, VorqGame.Instance.uiCam) = (mainCam, uiCam);
        initPos = targetPos = mainCam.transform.position;
        DefalutOtherSize = uiCam.orthographicSize = mainCam.orthographicSize;
    }

    /// <param name="player">Null leaves the camera where it is.</param>
    public void SetPlayerFollow(GameObject player)
    {
        follower.SetTarget(player);
        follower.isRunning = true;
    }

    /// <summary>The same width on screens of all shapes.</summary>
    public void SetRatio() => mainCam.orthographicSize = uiCam.orthographicSize = DefalutOtherSize / ((float)Screen.width / Screen.height / Shape * Near);

    /// <param name="duration">In the follower's own unit of time.</param>
    /// <param name="callback">At the end; null for none.</param>
    public void ZoomWith2D(float orthographicSize, float duration, Action callback)
    {
        follower.ZoomTo2DWithCallBack(orthographicSize, duration, callback);
        uiCam.orthographicSize = orthographicSize;
    }

    public void ZoomWith3D(float fieldViewSize, float duration) => follower.ZoomToWith3D(fieldViewSize, duration);
}
