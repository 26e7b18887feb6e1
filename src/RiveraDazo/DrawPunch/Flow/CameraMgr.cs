/*
 * Places the camera by level, counts a short time once the fight runs, and then lets it trail the
 * boxer by tweens. Update decides when following begins, FixedUpdate starts the tweens, and both
 * hold the camera still while the player draws. lastPos is the last accepted target, which
 * GetSyncPos changes only for a big enough step. OnRestartGame returns to the view of the level.
 */
namespace DrawPunchEnter;

/// <summary>Shows the whole ring first, then follows the boxer at a fixed height. Small steps leave it where it is.</summary>
public class CameraMgr : Singleton<CameraMgr>
{
    const float DeadZone = 2.5f, time = 0.2f, MoveStartTime = 0.85f;
    const int WideLevel = 16;

    static readonly Vector3 PosDefault = new(0, 22.37f, -24.48f), Pos16 = new(0, 46.84f, -53.83f), Pos17 = new(0, 35.73f, -43.3f);

    public Camera camera { get; private set; }
    Transform cameraTR;
    Vector3 defalutPos, lastPos;
    Tween moveTW;
    float curTime;
    bool isMove;

    /// <summary>It has left the view of the whole ring.</summary>
    public bool isFollowing => isMove;

    public void Init()
    {
        camera = Util.GetChildControl<Camera>(Launch.Instance.gameObject, "Main Camera");
        cameraTR = camera.transform;
        defalutPos = PosDefault;
        (curTime, isMove) = (0, false);
        Place();
        InitMsg();
    }

    /// <summary>
    /// lastPos is set too, so that the dead zone is first measured from where the camera stands.
    /// </summary>
    void Place() => cameraTR.position = lastPos = LevelMgr.Instance.Level == WideLevel ? Pos16 : Pos17;

    public void InitMsg() => Send.RegisterMsg(SendType.RestartGame, OnRestartGame);
    public void ClearMsg() => Send.UnregisterMsg(SendType.RestartGame, OnRestartGame);
    public void Clear() => ClearMsg();

    void OnRestartGame(object[] _)
    {
        isMove = false;
        // Stopped before Place, or a running tween would pull the camera away again.
        StopMoving();
        Place();
    }

    void StopMoving()
    {
        moveTW?.Stop();
        moveTW = null;
    }

    public void Update()
    {
        // What one aims at stays where it is until the stroke is drawn.
        if (PlayerMgr.Instance.isDrawing) StopMoving();
        if (isMove || BattleMgr.Instance.state != BattleState.Game) return;
        curTime += Clock.deltaTime;
        if (curTime >= MoveStartTime) (curTime, isMove) = (0, true);
    }

    public void FixedUpdate()
    {
        if (PlayerMgr.Instance.isDrawing || BattleMgr.Instance.state != BattleState.Game || !isMove || PlayerMgr.Instance.ItemView is not { } boxer || boxer.BodyTR == null) return;
        Vector3 target = GetSyncPos();
        if (cameraTR.position == target) return;
        StopMoving();
        moveTW = cameraTR.TweenPosition(target, time).Ease(Ease.Linear).OnEnd(() => moveTW = null);
    }

    public Vector3 GetSyncPos()
    {
        Vector3 body = PlayerMgr.Instance.ItemView.BodyTR.position;
        var candidate = new Vector3(body.x + defalutPos.x, defalutPos.y, body.z + defalutPos.z);
        // From a target at x 0, a boxer at x 2 changes nothing; at x 3 the whole new target is
        // taken, not just the part beyond 2.5.
        if (Vector3.Distance(candidate, lastPos) > DeadZone) lastPos = candidate;
        return lastPos;
    }
}
