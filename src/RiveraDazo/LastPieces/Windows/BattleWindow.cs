namespace LastPiecesEnter;

/// <summary>During the battle: the whole screen aims and shoots, and two marks show where the gun points and how low the pieces must fall.</summary>
public class BattleWindow : BaseWindowWrapper<BattleWindow>
{
    /// <summary>Units of the canvas for one of the gun's direction, and seconds that the mark takes to get there.</summary>
    const float AimScale = 8, AimTime = 0.1f;

    /// <summary>From metres of the pass height to units of the canvas.</summary>
    const float HeighScale = 7.2f, HeighStart = -183;

    /// <summary>Behind the camera. The gun mirrors the point.</summary>
    const float PointDepth = -217;

    static readonly Vector2 canvas = new(750, 1334);

    EventTrigger imgCtrl;
    Rectangle focuesRT, hightRT;
    TopProxy topProxy;
    Animator animator;
    Label txtCount;
    Camera mainCamera;
    Tween focusTW;

    protected override void InitCtrl()
    {
        imgCtrl = Util.GetChildControl<EventTrigger>(gameObject, "imgCtrl");
        focuesRT = Util.GetChildControl<Rectangle>(gameObject, "Root/imgTarget");
        topProxy = Util.GetChildControl<TopProxy>(gameObject, "Root/Top");
        animator = Util.GetChildControl<Animator>(gameObject, "Root/Top/txtTip");
        txtCount = Util.GetChildControl<Label>(gameObject, "Root/Ball/txtCount");
        hightRT = Util.GetChildControl<Rectangle>(gameObject, "Root/Hight");
        mainCamera = Camera.main;
        animator.GetComponent<Label>().text = LastPiecesEnter.Instance.missed;
        topProxy.Init();
    }

    protected override void OnPreOpen()
    {
        ShowCount(LevelMgr.Instance.ChangeCount());
        ShowMarks();
        topProxy.OnOpen();
    }

    protected override void OnClose()
    {
        focusTW?.Stop();
        focusTW = null;
        base.OnClose();
        topProxy.OnClose();
    }

    protected override void InitMsg()
    {
        Util.AddListener(imgCtrl, Callback.OnDrag, OnDrag);
        Util.AddListener(imgCtrl, Callback.OnPointerUp, OnPointUp);
        Util.AddListener(imgCtrl, Callback.OnPointerDown, OnPointDown);
        Util.AddListener(imgCtrl, Callback.OnInitializePotentialDrag, OnFirstPixel);
        Listen(true);
    }

    protected override void ClearMsg()
    {
        Util.RemoveListener(imgCtrl, Callback.OnDrag, OnDrag);
        Util.RemoveListener(imgCtrl, Callback.OnPointerUp, OnPointUp);
        Util.RemoveListener(imgCtrl, Callback.OnPointerDown, OnPointDown);
        Util.RemoveListener(imgCtrl, Callback.OnInitializePotentialDrag, OnFirstPixel);
        Listen(false);
    }

    void Listen(bool listens) => Send.Listen(listens,
        (SendType.ResetCtrl, OnResetCtrl), (SendType.SyncFocus, OnSyncFocus), (SendType.HitFailed, OnHitFailed),
        (SendType.MoveBallToTarget, OnMoveBallToTarget), (SendType.ChangeCountChange, OnChangeCountChange));

    /// <summary>The mark follows each pixel.</summary>
    static void OnFirstPixel(InterfaceEvent e) => ((PointerEvent)e).useDragThreshold = false;

    void OnPointDown(InterfaceEvent e) => Send.SendMsg(SendType.CtrlDown, e);
    void OnDrag(InterfaceEvent e) => Send.SendMsg(SendType.CtrlDrag, e);

    void OnPointUp(InterfaceEvent e)
    {
        // Who lifts the finger at once shoots where it pointed last, not where the mark is on its way.
        focusTW?.Stop(jumpToEnd: true);
        Send.SendMsg(SendType.CtrlUp, e);
    }

    void OnSyncFocus(object[] _objs)
    {
        var aim = (Vector3)_objs[0];
        // Also while the finger moves on, so that the piece under the mark shines.
        if (focusTW is not null) CheckRay();
        focusTW?.Stop();
        focusTW = focuesRT.TweenAnchoredPosition(new Vector2(aim.x, aim.y) * AimScale, AimTime).OnEnd(() =>
        {
            focusTW = null;
            CheckRay();
        });
    }

    void CheckRay() => Send.SendMsg(SendType.CheckRayPiece, GetForceScreenPoint());

    void ShowCount(int count) => txtCount.text = string.Format("x {0}", count);

    void ShowMarks()
    {
        focuesRT.gameObject.SetActive(true);
        focuesRT.anchoredPosition = focuesRT.anchoredPosition with { y = GetHeigh() };
        hightRT.gameObject.SetActive(true);
    }

    void OnResetCtrl(object[] _) => ShowMarks();

    void OnChangeCountChange(object[] _objs) => ShowCount((int)_objs[0]);

    void OnHitFailed(object[] _)
    {
        animator.SetTrigger("Show");
        focuesRT.gameObject.SetActive(false);
    }

    void OnMoveBallToTarget(object[] _)
    {
        focuesRT.gameObject.SetActive(false);
        hightRT.gameObject.SetActive(false);
    }

    /// <summary>Of the pass height, on the canvas. (The name is fixed.)</summary>
    public float GetHeigh() => PlayerMgr.Instance.GetPassHeigh() * HeighScale + HeighStart;

    /// <summary>Of the aim.</summary>
    public Vector3 GetForceScreenPoint()
    {
        Vector2 at = focuesRT.anchoredPosition;
        return new Vector3(Screen.width / canvas.x * (at.x + canvas.x / 2), (at.y + canvas.y / 2) * Screen.height / canvas.y, 0);
    }

    /// <summary>The direction that has its mark at a point of the screen.</summary>
    public Vector2 GetAim(Vector2 point) => new Vector2((point.x / Screen.width - 0.5f) * canvas.x, (point.y / Screen.height - 0.5f) * canvas.y) / AimScale;

    /// <summary>Over a place of the world.</summary>
    public void PutAt(Rectangle mark, Vector3 place) => mark.anchoredPosition = GetAim(mainCamera.WorldToScreenPoint(place)) * AimScale;

    public Vector3 GetPoint() => mainCamera.ScreenToWorldPoint(GetForceScreenPoint() with { z = PointDepth });
}
