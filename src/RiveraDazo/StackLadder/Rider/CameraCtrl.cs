/*
 * Moves a rig that carries the camera as its child. While following, the rig takes the place last
 * sent with SetCameraPos at once, and the camera glides on it to the right height. SetRotCamera
 * makes the rig circle a point instead, until TotalReset or SelectGame brings it back. The
 * handlers for place and circling only store values; LateUpdate applies them each frame.
 */
namespace StackLadderEnter;

/// <summary>Follows the rider, and goes round him when he has won.</summary>
public class CameraCtrl : SingletonMonoBehavior<CameraCtrl>
{
    public Camera mainCamera;
    public float defaultFieldView;
    public Dictionary<GameType, PointData> defaultPosDic = new();
    public GameType curType;

    /// <summary>What the rig follows.</summary>
    public PointData targetPoint = new();

    /// <summary>Where the camera is heading for, on the rig.</summary>
    public Vector3 cameraTargetPos, velocity;
    public float smoothTime = 0.1f;

    public CameraMoveType moveType;

    /// <summary>Degrees, and degrees a second.</summary>
    public float rotAngle, rotSpeed = 30;
    public Vector3 lastPos, centerPos;

    public override void Awake()
    {
        base.Awake();
        // Only the instance that counts sets itself up, so a second one does not listen.
        if (this == Instance) Init();
    }

    public void Init()
    {
        mainCamera = transform.Find("Main Camera").GetComponent<Camera>();
        defaultFieldView = mainCamera.fieldOfView;
        defaultPosDic[GameType.StackRoller] = new PointData(new Vector3(6.7f, 13.15f, -11.18f), new Vector3(9.744f, -7.678f, 0));
        // Needs the camera and the default places from above. Listening starts last, when the
        // handlers have all they use.
        Reset();
        InitMsg();
    }

    public void InitMsg() => Listen(true);

    public void ClearMsg() => Listen(false);

    void Listen(bool listens) => Send.Listen(listens,
        (SendType.TotalReset, OnReset), (SendType.SelectGame, OnReset), (SendType.SetCameraPos, SetCameraPos), (SendType.SetRotCamera, SetRotCamera));

    public override void OnDestroy() => ClearMsg();

    void OnReset(object[] _) => Reset();

    /// <summary>
    /// A type without an entry gets an empty PointData, so callers need no test for null.
    /// </summary>
    PointData Default(GameType type) => defaultPosDic.GetValueOrDefault(type) ?? new PointData();

    public void Reset()
    {
        moveType = CameraMoveType.Follow;
        rotAngle = 0;
        curType = BattleCtrl.Instance.curGameType;
        PointData place = Default(curType);
        mainCamera.transform.localPosition = place.pos;
        mainCamera.transform.localEulerAngles = place.euler;
        targetPoint = new PointData();
        cameraTargetPos = place.pos;
        // Speed left from the last run would carry the camera past its place.
        velocity = Vector3.zero;
    }

    public void SetCameraPos(object[] args)
    {
        targetPoint = (PointData)args[0];
        // args[1] is the rider's height on the stairs. Two stairs lift him 2.24, so the camera
        // heads for 13.15 + 2.24 = 15.39.
        cameraTargetPos = Default(curType).pos + new Vector3(0, (float)args[1], 0);
    }

    public void SetRotCamera(object[] args)
    {
        moveType = CameraMoveType.Rot;
        centerPos = (Vector3)args[0];
    }

    public override void LateUpdate()
    {
        if (moveType == CameraMoveType.Follow)
        {
            transform.SetPose(targetPoint.pos, Rotation.Euler(targetPoint.euler));
            // Kept each frame, because the circle starts from the last place of following.
            lastPos = transform.position;
            mainCamera.transform.localPosition = Follow.Value(mainCamera.transform.localPosition, cameraTargetPos, ref velocity, smoothTime);
            return;
        }
        rotAngle += rotSpeed * Clock.deltaTime;
        // Reckoned from the fixed start and the whole angle, so small errors do not add up. At 30
        // degrees a second a round takes 12 seconds.
        transform.position = ToolMgr.Instance.GetRotPos(lastPos, centerPos, rotAngle, true);
        transform.rotation = Rotation.LookRotation(centerPos - transform.position, transform.up);
    }
}
