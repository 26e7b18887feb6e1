/*
 * Binds one upgrade kind to the controls under go and buys through StackRollerMgr. Refresh works
 * out what can be bought and shows it; OnClick acts on those stored flags and does not check
 * again. So Refresh has to run after coins, level or adEnable change, or a click follows the old
 * state.
 */
namespace StackLadderEnter;

/// <summary>Sells an upgrade.</summary>
public class StackRollerUpgradeBtn
{
    public StackRollerUpgrade type;
    public GameObject go, imgCoin, imgAD;
    public Button btnClick;
    public Label txtCost, txtLv;
    public bool canBuy, isMax, adEnable;
    public int lv = 1;

    public StackRollerUpgradeBtn(StackRollerUpgrade type, GameObject go)
    {
        (this.type, this.go) = (type, go);
        btnClick = Util.GetChildControl<Button>(go, "btnUpgrade");
        imgCoin = go.transform.Find("btnUpgrade/iconCoin").gameObject;
        imgAD = go.transform.Find("btnUpgrade/iconAds").gameObject;
        txtCost = Util.GetChildControl<Label>(go, "btnUpgrade/Text");
        txtLv = Util.GetChildControl<Label>(go, "Text");
        btnClick.onClick.AddListener(OnClick);
    }

    public void OnClick()
    {
        SoundMgr.Instance.PlaySound("click");
        if (isMax) return;
        // Coins go first: adEnable only counts when they do not reach, and then nothing is paid.
        if (canBuy) StackRollerMgr.Instance.Upgrade(type, false);
        else if (adEnable) StackRollerMgr.Instance.Upgrade(type, true);
        else MsgTipWindow.Instance.ShowTip("Not enough coin");
    }

    public void Refresh()
    {
        canBuy = StackRollerMgr.Instance.CanUpgrade(type);
        isMax = StackRollerMgr.Instance.IsMax(type);
        lv = StackRollerMgr.Instance.GetLv(type);
        // For example, Stick at level 1 costs 1000; with 900 coins and adEnable set, the button
        // shows the ad icon and "Free".
        bool isFree = !canBuy && adEnable;
        imgCoin.SetActive(!isFree && !isMax);
        imgAD.SetActive(isFree && !isMax);
        txtCost.text = isMax ? RefLanguage.GetValue("Max") : isFree ? RefLanguage.GetValue("Free") : StackRollerMgr.Instance.GetCost(type).ToRoundString();
        txtLv.text = RefLanguage.GetValue("level ") + lv;
    }
}
