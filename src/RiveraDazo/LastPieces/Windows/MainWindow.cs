namespace LastPiecesEnter;

/// <summary>Before the battle: a touch begins it.</summary>
public class MainWindow : BaseWindowWrapper<MainWindow>
{
    Button btnStart;
    TopProxy topProxy;

    protected override void InitCtrl()
    {
        btnStart = Util.GetChildControl<Button>(gameObject, "Root/btnStart");
        topProxy = Util.GetChildControl<TopProxy>(gameObject, "Root/Top");
        Util.GetChildControl<Label>(gameObject, "Root/txtStart").text = LastPiecesEnter.Instance.start;
        topProxy.Init();
    }

    protected override void OnPreOpen() { }

    protected override void OnOpen() => topProxy.OnOpen();

    protected override void OnClose()
    {
        base.OnClose();
        topProxy.OnClose();
    }

    protected override void InitMsg() => btnStart.onClick.AddListener(OnBtnStartClick);
    protected override void ClearMsg() => btnStart.onClick.RemoveListener(OnBtnStartClick);

    void OnBtnStartClick()
    {
        // In the one frame in which the tower is built anew there is nothing to shoot at.
        if (LevelMgr.Instance.CurChangeInfo is not null) GameStateMgr.Instance.SwitchState(GameState.Battle);
    }
}
