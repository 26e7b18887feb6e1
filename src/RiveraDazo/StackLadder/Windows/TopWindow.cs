namespace StackLadderEnter;

/// <summary>The player's coins, above all other windows.</summary>
public class TopWindow : BaseWindowWrapper<TopWindow>
{
    // Asked for before the window wakes for the first time.
    public Button btnSet => Util.GetChildControl<Button>(gameObject, "Root/btnSet");
    public Image imgCoin => Util.GetChildControl<Image>(gameObject, "Root/coin/Image");
    public Label txtCoin => Util.GetChildControl<Label>(gameObject, "Root/coin/Text");

    /// <summary>What the bar would close. Kept: nothing does.</summary>
    public RiveraDazo.Kits.Launch.BaseWindow<LaunchCopy> closeWindow;

    protected override void OnPreOpen() => RefreshCoin();

    public void RefreshCoin() => txtCoin.text = CurrencyMgr.Instance.GetCoin(BattleCtrl.Instance.curGameType).ToRoundString();

    protected override void InitMsg()
    {
        btnSet.onClick.AddListener(OnSetClick);
        Send.RegisterMsg(SendType.GoldChange, GoldChange);
    }

    protected override void ClearMsg()
    {
        btnSet.onClick.RemoveListener(OnSetClick);
        Send.UnregisterMsg(SendType.GoldChange, GoldChange);
    }

    public void GoldChange(object[] _) => RefreshCoin();

    public void OnSetClick()
    {
        SoundMgr.Instance.PlaySound("click");
        StackLadderEnter.Instance.Fail();
    }

    /// <param name="showSet">Kept: both switches change nothing.</param>
    public void RefreshBtn(bool showSet, bool showClose, RiveraDazo.Kits.Launch.BaseWindow<LaunchCopy> window) => closeWindow = window;
}
