/*
 * Turns presses, drags and releases on the screen into messages, so that whoever handles the
 * strokes need not know the window. InitCtrl finds the controls, which InitMsg then connects and
 * ClearMsg disconnects. A GameWin message shows the winning effect, and the back button closes the
 * window and gives up the fight.
 */
namespace DrawPunchEnter;

/// <summary>During a fight: the whole screen takes strokes.</summary>
public class BattleWindow : BaseWindowWrapper<BattleWindow>
{
    EventTrigger imgCtrl;
    Label txtLevel;
    GameObject EffetWin;
    Button btnBack;

    /// <summary>What takes the strokes.</summary>
    public GameObject pad => imgCtrl.gameObject;

    protected override void InitCtrl()
    {
        btnBack = Util.GetChildControl<Button>(gameObject, "Root/btnBack");
        txtLevel = Util.GetChildControl<Label>(gameObject, "Root/txtLevel");
        imgCtrl = Util.GetChildControl<EventTrigger>(gameObject, "Root/imgCtrl");
        EffetWin = transform.Find("Root/Effect_Win").gameObject;
    }

    protected override void OnPreOpen()
    {
        // An earlier win may have left the effect on.
        EffetWin.SetActive(false);
        txtLevel.text = DrawPunchEnter.Instance.Text(Words.Level);
    }

    protected override void OnClose()
    {
        // A stroke may still be under way, so its line is told to go along with the window.
        Send.SendMsg(SendType.HideLine);
        base.OnClose();
    }

    protected override void InitMsg()
    {
        btnBack.onClick.AddListener(OnBtnBackClick);
        Util.AddListener(imgCtrl, Callback.OnDrag, OnDrag);
        Util.AddListener(imgCtrl, Callback.OnPointerUp, OnPointUp);
        Util.AddListener(imgCtrl, Callback.OnPointerDown, OnPointDown);
        Send.RegisterMsg(SendType.GameWin, OnGameWin);
    }

    /// <summary>
    /// Mirrors InitMsg entry by entry. A listener added there must be removed here too, or it would
    /// be called twice after the next opening.
    /// </summary>
    protected override void ClearMsg()
    {
        btnBack.onClick.RemoveListener(OnBtnBackClick);
        Util.RemoveListener(imgCtrl, Callback.OnDrag, OnDrag);
        Util.RemoveListener(imgCtrl, Callback.OnPointerUp, OnPointUp);
        Util.RemoveListener(imgCtrl, Callback.OnPointerDown, OnPointDown);
        Send.UnregisterMsg(SendType.GameWin, OnGameWin);
    }

    void OnPointDown(InterfaceEvent e) => Send.SendMsg(SendType.CtrlDown, e);
    void OnPointUp(InterfaceEvent e) => Send.SendMsg(SendType.CtrlUp, e);
    void OnDrag(InterfaceEvent e) => Send.SendMsg(SendType.CtrlDrag, e);

    void OnGameWin(object[] _)
    {
        if (EffetWin != null) EffetWin.SetActive(true);
    }

    void OnBtnBackClick()
    {
        CloseWindow();
        BattleMgr.Instance.GiveUp();
    }
}
