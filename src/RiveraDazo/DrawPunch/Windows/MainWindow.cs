/*
 * Offers one card for each boost and starts the fight or gives it up. InitCtrl pairs the children
 * of the Upgrade node with the boosts once; each opening then fills the cards anew and each
 * closing clears them. A BeforeBattleBonus message makes all cards hide their choice marks.
 */
namespace DrawPunchEnter;

/// <summary>Before a fight: choose one boost, or none, and begin.</summary>
public class MainWindow : BaseWindowWrapper<MainWindow>
{
    Button btnStart, btnBack;
    Transform upgradeRT;
    readonly List<BonusType> bonusList = new();
    readonly List<BonusItemView> bonusItemViewList = new();

    protected override void InitCtrl()
    {
        btnStart = Util.GetChildControl<Button>(gameObject, "Root/btnStart");
        btnBack = Util.GetChildControl<Button>(gameObject, "Root/btnBack");
        upgradeRT = transform.Find("Root/boosts/Upgrade");
        bonusList.AddRange(Enum.GetValues<BonusType>().Where(type => type != BonusType.None));
        InitList();
    }

    void InitList()
    {
        // Child and boost are matched by position alone, in the order of the enum's values without
        // None. The node may have fewer children than there are boosts, but one more would index
        // past the end of bonusList.
        for (int i = 0; i < upgradeRT.childCount; i++) bonusItemViewList.Add(new BonusItemView(upgradeRT.GetChild(i).gameObject, bonusList[i]));
    }

    protected override void OnPreOpen()
    {
        foreach (BonusItemView card in bonusItemViewList) card.SetData();
    }

    protected override void OnClose()
    {
        foreach (BonusItemView card in bonusItemViewList) card.ClearData();
        base.OnClose();
    }

    protected override void InitMsg()
    {
        btnBack.onClick.AddListener(OnBtnBackClick);
        btnStart.onClick.AddListener(OnBtnStartClick);
        Send.RegisterMsg(SendType.BeforeBattleBonus, OnBeforeBattleBonus);
    }

    protected override void ClearMsg()
    {
        btnBack.onClick.RemoveListener(OnBtnBackClick);
        btnStart.onClick.RemoveListener(OnBtnStartClick);
        Send.UnregisterMsg(SendType.BeforeBattleBonus, OnBeforeBattleBonus);
    }

    void OnBtnStartClick()
    {
        Send.SendMsg(SendType.GameStart);
        GameStateMgr.Instance.SwitchState(GameState.Battle);
    }

    void OnBtnBackClick()
    {
        CloseWindow();
        DrawPunchEnter.Instance.Fail();
    }

    void OnBeforeBattleBonus(object[] _)
    {
        foreach (BonusItemView card in bonusItemViewList) card.HideChoose();
    }
}
