namespace RunAndShootEnter;

/// <summary>Shows screens, dialogs and tips by their ids. The canvas is this component's object.</summary>
public class UIMgr : Component
{
    public static UIMgr Instance;

    readonly Dictionary<UIWindowID, NewUIWindow> _dicWindow = new();
    readonly Dictionary<UITipId, NewUITip> _dicTip = new();
    readonly Dictionary<UIDlgId, NewUIDlg> _dicDlg = new();

    /// <summary>Those that the template does not list are found below the canvas.</summary>
    public NewUIWindow[] uiWindows;
    public NewUITip[] uiTips;
    public NewUIDlg[] uiDlgs;

    public override void Awake() => Instance = this;

    public override void Start()
    {
        InitData();
        ChangeWindow(UIWindowID.Main);
    }

    /// <summary>Of two with one id the first counts.</summary>
    public void InitData()
    {
        foreach (NewUIWindow one in uiWindows.Concat(GetComponentsInChildren<NewUIWindow>(true))) _dicWindow.TryAdd(one.window, one);
        foreach (NewUITip one in uiTips.Concat(GetComponentsInChildren<NewUITip>(true))) _dicTip.TryAdd(one.tip, one);
        foreach (NewUIDlg one in uiDlgs.Concat(GetComponentsInChildren<NewUIDlg>(true))) _dicDlg.TryAdd(one.dlg, one);
    }

    public override void Update()
    {
        if (Input.GetKeyDown(Key.O)) ShowDlg(UIDlgId.BoxDlg);
        if (Input.GetKeyDown(Key.L)) ShowTip(UITipId.AwardTip, Params.Factory.Create(new AwardMessage((int)AwardType.Gold, 1)));
        if (Input.GetKeyDown(Key.G)) ShowDlg(UIDlgId.VictoryVedioDlg);
    }

    /// <summary>Hides all other screens. Dialogs and tips stay.</summary>
    public void ChangeWindow(UIWindowID id)
    {
        foreach ((UIWindowID one, NewUIWindow window) in _dicWindow)
            if (one == id) window.Show();
            else window.Hide();
    }

    public void ShowDlg(UIDlgId id, Params.Params p = null) => Show(_dicDlg[id], p);
    public void ShowTip(UITipId id, Params.Params p = null) => Show(_dicTip[id], p);

    static void Show(AbstractParamWindow window, Params.Params p)
    {
        // It begins to listen when it is shown.
        window.Show();
        window.SetParam(p);
    }

    public NewUIWindow GetNewUIWindow(UIWindowID id) => _dicWindow[id].enabled ? _dicWindow[id] : null;

    public bool IsHaveDlgOrTip() => _dicDlg.Values.Any(one => one.gameObject.activeSelf) || _dicTip.Values.Any(one => one.gameObject.activeSelf);
}
