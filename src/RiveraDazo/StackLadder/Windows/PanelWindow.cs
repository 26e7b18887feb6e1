namespace StackLadderEnter;

/// <summary>A window that shows the panel of the present kind of run, and makes it when it is first needed.</summary>
/// <typeparam name="TPanel">The panel's class, without what one kind of run adds to it.</typeparam>
public abstract class PanelWindow<TSelf, TPanel> : BaseWindowWrapper<TSelf> where TSelf : PanelWindow<TSelf, TPanel> where TPanel : Component, IPanel
{
    public GameType curGameType;
    public Dictionary<GameType, TPanel> panelDic = new();

    /// <summary>Before the kind of run in the panel's name.</summary>
    protected abstract string prefix { get; }

    public TPanel curPanel => panelDic.GetValueOrDefault(curGameType);

    public virtual void SetGameType()
    {
        curGameType = BattleCtrl.Instance.curGameType;
        if (curGameType != GameType.None && !panelDic.ContainsKey(curGameType)) GetPanel();
        foreach ((GameType type, TPanel panel) in panelDic) panel.gameObject.SetActive(type == curGameType);
    }

    public void GetPanel()
    {
        GameObject template = LocalAssetMgr.Load_UIPanel(curGameType + "/" + prefix + curGameType);
        if (template == null) return;
        TPanel panel = Util.AddMissingComponent<TPanel>(Copy(template, transform));
        panel.InitCtrl();
        panelDic[curGameType] = panel;
    }

    protected override void OnPreOpen()
    {
        SetGameType();
        if (curPanel != null) curPanel.OnPreOpen();
    }

    protected override void OnOpen()
    {
        if (curPanel != null) curPanel.OnOpen();
    }

    protected override void InitMsg()
    {
        if (curPanel != null) curPanel.InitMsg();
    }

    protected override void ClearMsg()
    {
        if (curPanel != null) curPanel.ClearMsg();
    }

    public override void Clear()
    {
        base.Clear();
        panelDic.Clear();
    }
}
