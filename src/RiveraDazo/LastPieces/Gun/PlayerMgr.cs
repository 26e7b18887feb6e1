using System.Collections;

namespace LastPiecesEnter;

/// <summary>Leads the battle: hands the finger's ways to the gun, looks what it aims at, and sees when the tower is down or no shot is left.</summary>
public class PlayerMgr : Singleton<PlayerMgr>
{
    /// <summary>Real seconds after the last shot in which the tower may still fall.</summary>
    public const float CHECK_TIME = 4;

    const float AimLength = 800, BallRadius = 1.4f, WideRadius = 6;
    const string Pieces = "L12";

    float checkTime;
    TowerItemView towerItemView;
    PlayerItemView playerItemView;
    bool isCheckProgress, isChanceOver, isCtrlDown, isHit, isCtrl = true;

    GameObject shipGO;
    Animator shipAnimator;
    Vector3 hitPos;

    /// <summary>The finger may aim and shoot.</summary>
    public bool IsCtrl => isCtrl;

    /// <summary>The aim lies on a piece.</summary>
    public bool IsHit => isHit;

    public TowerItemView Tower => towerItemView;

    public void Init()
    {
        GameObject env = ObjectPool.Instance.Get("Env", "Env", true);
        shipGO = env.transform.Find("Ship").gameObject;
        shipAnimator = shipGO.GetComponent<Animator>();
        ResetFlags();
        InitMsg();
    }

    public void InitMsg() => Listen(true);
    public void ClearMsg() => Listen(false);

    void Listen(bool listens) => Send.Listen(listens,
        (SendType.CtrlUp, OnCtrlUp), (SendType.CtrlDown, OnCtrlDown), (SendType.CtrlDrag, OnCtrlDrag),
        (SendType.ResetCtrl, OnResetCtrl), (SendType.ChanceOver, OnChanceOver), (SendType.RemovePiece, OnRemovePiece),
        (SendType.RestartGame, OnRestartGame), (SendType.ShowShipAnim, OnShowShipAnim),
        (SendType.CheckRayPiece, OnCheckRayPiece), (SendType.PieceExplosion, OnPieceExplosion),
        (SendType.LevelCreateComplete, OnLevelCreateComplete));

    void ResetFlags()
    {
        isCtrl = true;
        isCheckProgress = isChanceOver = isCtrlDown = isHit = false;
        checkTime = 0;
    }

    public void Clear()
    {
        ResetFlags();
        Clock.timeScale = 1;
        towerItemView?.Clear();
        playerItemView?.Clear();
        (towerItemView, playerItemView) = (null, null);
        ClearMsg();
    }

    public void StartBattle()
    {
        playerItemView.StartBattle();
        LevelMgr.Instance.StartBattle();
    }

    public void Update()
    {
        towerItemView.Update();
        UpdateTower();
        playerItemView.Update();
    }

    void UpdateTower()
    {
        if (isCheckProgress) towerItemView.GetProgress();
        // The last ball may still fly when its shot counts as missed.
        if (!isChanceOver || BattleMgr.Instance.State != BattleState.Game || playerItemView.IsFlying()) return;
        if (towerItemView.IsPieceStatic())
        {
            Send.SendMsg(SendType.GameOver, false);
            return;
        }
        checkTime += Clock.deltaTime / Clock.timeScale;
        if (checkTime >= CHECK_TIME) Send.SendMsg(SendType.OverCheckTime);
    }

    /// <summary>0 without a tower. (The name is fixed.)</summary>
    public float GetPassHeigh() => towerItemView?.GetHeigh() ?? 0;

    /// <summary>The battle is lost: what should have fallen is shown.</summary>
    public void ShowLeft() => towerItemView.ShowLeft();

    void OnLevelCreateComplete(object[] _)
    {
        CreateTower();
        CreatePlayer();
    }

    public void CreateTower()
    {
        towerItemView ??= new TowerItemView();
        towerItemView.SetData(Copy(LastPiecesEnter.Instance.levelGO, ObjectPool.Instance.PoolTrans));
    }

    public void CreatePlayer()
    {
        playerItemView ??= new PlayerItemView(ObjectPool.Instance.Get("Role", "Player", shipGO.transform, true));
        playerItemView.SetData();
    }

    void OnCtrlDown(object[] _objs)
    {
        if (!isCtrl)
        {
            Hurry();
            return;
        }
        isCtrlDown = true;
        Aim((PointerEvent)_objs[0]);
    }

    /// <summary>Who has seen enough touches the screen, and the next shot comes at once. The last one plays out.</summary>
    void Hurry()
    {
        if (LevelMgr.Instance.ChangeCount() > 0 && !playerItemView.IsOnItsWay()) Send.SendMsg(SendType.TryChanceOver, true);
    }

    void OnCtrlDrag(object[] _objs)
    {
        if (isCtrl && isCtrlDown) Aim((PointerEvent)_objs[0]);
    }

    /// <summary>The mark is where the finger is, so a tap shoots at what it touches.</summary>
    void Aim(PointerEvent finger) => playerItemView.TurnTo(BattleWindow.Instance.GetAim(finger.position));

    void OnCtrlUp(object[] _)
    {
        if (!isCtrl || !isCtrlDown) return;
        isCtrlDown = isCtrl = false;
        playerItemView.CtrlUp(isHit, hitPos);
    }

    void OnResetCtrl(object[] _)
    {
        isCtrl = true;
        // The mark comes back at the pass height, and the gun still points where it did.
        playerItemView.SyncFocusPos();
    }

    /// <summary>A repeated one begins the last seconds anew.</summary>
    void OnChanceOver(object[] _) => (isChanceOver, checkTime) = (true, 0);

    void OnRemovePiece(object[] _)
    {
        isCheckProgress = true;
        towerItemView.SetPieceState(false);
    }

    void OnPieceExplosion(object[] _objs) => towerItemView.PieceExplosion((Vector3)_objs[0]);

    void OnShowShipAnim(object[] _) => shipAnimator.SetTrigger("Show");

    void OnCheckRayPiece(object[] _objs)
    {
        var mark = (Vector3)_objs[0];
        (RayHit hit, isHit) = ToolMgr.Instance.Ray(mark, AimLength, Pieces);
        if (!isHit)
        {
            // Between two pieces the ball is too thick for the gap, and the last ones draw it to them.
            Ray way = Camera.main.ScreenPointToRay(mark);
            isHit = Physics.Sweep(Probe.Sphere(way.origin, towerItemView.IsNearlyDown() ? WideRadius : BallRadius), way.direction, out hit, AimLength, LayerMask.GetMask(Pieces));
        }
        hitPos = hit.point;
        towerItemView.SetPieceMat(isHit ? hit.gameObject : null);
    }

    void OnRestartGame(object[] _)
    {
        towerItemView?.ClearData();
        playerItemView?.ClearData();
        shipAnimator.SetTrigger("Idle");
        ResetFlags();
        Clock.timeScale = 1;
        CoDelegator.Coroutine(CoDelayCreate());
    }

    /// <summary>What was destroyed is gone by the next frame.</summary>
    IEnumerator CoDelayCreate()
    {
        yield return null;
        Send.SendMsg(SendType.ClearDataComplete);
    }
}
