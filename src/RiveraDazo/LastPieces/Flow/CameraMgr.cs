using System.Collections;

namespace LastPiecesEnter;

/// <summary>
/// Looks at the tower from the ship, rides along behind a ball that will hit, and steps back to show what falls. Its ways back
/// run in real time, since time is quicker after a hit.
/// </summary>
public class CameraMgr : Singleton<CameraMgr>
{
    const float FollowAfter = 0.2f, MoveTime = 1;

    /// <summary>It never steps back further than this.</summary>
    readonly float limitZ = -375.9f;

    /// <summary>Share of the way to the ball that it goes in a frame.</summary>
    readonly float lerp = 0.2f;

    readonly float addView = 70, defaultView = 60;
    readonly Vector3 addPos = new(0, 0, -200), startAngle = new(-8.5f, 0, 0), startPos = new(0, 17.79f, -411.05f);
    static readonly Vector3 aboveBall = new(0, 0.5f, 0);

    Tween moveTW, viewTW;
    Camera mainCamera;
    Transform cameraTR, ballTR;

    /// <summary>A ball flies that it follows, or soon will.</summary>
    bool isRiding;

    /// <summary>On its way to the ship, where the next shot waits.</summary>
    bool isReturning;

    public void Init()
    {
        mainCamera = ObjectPool.Instance.Get("Env", "MainCamera", true).GetComponent<Camera>();
        cameraTR = mainCamera.transform;
        (ballTR, isRiding) = (null, false);
        ResetCamera();
        InitMsg();
    }

    public void InitMsg() => Listen(true);
    public void ClearMsg() => Listen(false);

    void Listen(bool listens) => Send.Listen(listens,
        (SendType.RestartGame, OnRestartGame), (SendType.RestartShot, OnRestartShot),
        (SendType.MoveBallToTarget, OnMoveBallToTarget), (SendType.MoveBallStopFollow, OnMoveBallStopFollow));

    public void Clear() => ClearMsg();

    public void ResetCamera()
    {
        KillTweens();
        cameraTR.localPosition = startPos;
        cameraTR.localEulerAngles = startAngle;
        mainCamera.fieldOfView = defaultView;
    }

    void KillTweens()
    {
        moveTW?.Stop();
        viewTW?.Stop();
        moveTW = viewTW = null;
        isReturning = false;
    }

    public void Update()
    {
        if (ballTR != null) cameraTR.position = Vector3.Lerp(cameraTR.position, ballTR.position + aboveBall, lerp);
    }

    void Glide(Vector3 to, float view, Action arrived = null)
    {
        KillTweens();
        moveTW = cameraTR.TweenLocalPosition(to, MoveTime).RealTime().OnEnd(() =>
        {
            moveTW = null;
            arrived?.Invoke();
        });
        viewTW = mainCamera.TweenFieldOfView(view, MoveTime).RealTime().OnEnd(() => viewTW = null);
    }

    void OnMoveBallToTarget(object[] _objs)
    {
        isRiding = true;
        CoDelegator.Coroutine(CoDelayMove((Transform)_objs[0]));
    }

    IEnumerator CoDelayMove(Transform ball)
    {
        yield return Wait.Seconds(FollowAfter);
        // A very short flight is over by now.
        if (isRiding) ballTR = ball;
    }

    void OnMoveBallStopFollow(object[] _)
    {
        (ballTR, isRiding) = (null, false);
        Vector3 at = cameraTR.localPosition;
        Glide(new Vector3(startPos.x, at.y, MathF.Max(at.z + addPos.z, limitZ)), addView);
    }

    void OnRestartShot(object[] _objs)
    {
        // An older shot whose ball hit something late. The one in the air ends its own shot, and who aims already is not disturbed.
        // A touch on the way back would begin that anew.
        if (isRiding || isReturning || PlayerMgr.Instance.IsCtrl) return;
        KillTweens();
        // After a miss it has not moved, unless it was still on its way back.
        if (!(bool)_objs[0] && cameraTR.localPosition == startPos) Send.SendMsg(SendType.ResetCtrl);
        else if (BattleMgr.Instance.State == BattleState.Game)
        {
            Glide(startPos, defaultView, () =>
            {
                isReturning = false;
                Send.SendMsg(SendType.ResetCtrl);
            });
            isReturning = true;
            cameraTR.localEulerAngles = startAngle;
        }
    }

    void OnRestartGame(object[] _)
    {
        (ballTR, isRiding) = (null, false);
        ResetCamera();
    }
}
