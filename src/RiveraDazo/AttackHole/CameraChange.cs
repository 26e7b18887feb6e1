namespace AttackHole;

/// <summary>On the camera: the near and the far view of the steering, and its moves in the fight.</summary>
public class CameraChange : Component
{
    [NotStored] public Camera _camera;

    /// <summary>The view changes right now.</summary>
    [NotStored] public bool bchangecameraview;

    /// <summary>The near view is chosen.</summary>
    [NotStored] public bool bchangesmall = true;

    /// <summary>How much each size level widens the far view.</summary>
    [NotStored] public float fmult = 0.2f;

    /// <summary>The hole's size level when the view was last changed, and the one up to which the far view widens.</summary>
    [NotStored] public int nstartlevel, nmaxlevel;

    static GameManager game => GameManager.Getinstance;

    public override void Awake()
    {
        game.cameraChange = this;
        _camera = GetComponent<Camera>();
    }

    public override void Start() => nstartlevel = LevelData.GetData().nLevelSize;

    /// <summary>From near to far, or back.</summary>
    public void ChangeCameraView()
    {
        if (bchangecameraview) return;
        bchangecameraview = true;
        int size = nstartlevel = (int)game.playerMove.fSizeLevel;
        float to;
        if (bchangesmall)
        {
            Log.Info(size);
            int most = 2 * game.playerMove.nLevelmax;
            nmaxlevel = most + 2;
            to = fmult * (size + 2 < most + 2 ? size + 1 : most + 3) + 1;
        }
        else to = 1 + (size + 2 < nmaxlevel ? (size - 1) * 0.2f : game.playerMove.fcamerasize - 1);
        bchangesmall = !bchangesmall;
        game.transPlayer.GetChild(0).TweenScale(to, 1).OnEnd(() => bchangecameraview = false);
    }

    /// <summary>Down behind the hole; then the giant comes.</summary>
    public void ChangeCameraBattle()
    {
        transform.TweenLocalRotation(new Vector3(5, 0, 0), 1);
        transform.TweenLocalPositionAxis(2, transform.localPosition.z - 0.2f, 1);
        transform.TweenLocalPositionAxis(1, transform.localPosition.y - 0.3f, 1).OnEnd(game.monster.StageChange);
    }

    /// <summary>Knocked over; then he looks up at the giant.</summary>
    public void ChangeCameraFailed()
    {
        transform.TweenLocalPositionAxis(1, transform.localPosition.y - 0.05f, 1);
        transform.TweenLocalRotation(new Vector3(5, 0, -70), 2).Ease(Ease.ElasticOut).OnEnd(() => transform.TweenLocalRotation(new Vector3(-10, 0, 0), 0.8f));
    }
}
