/*
 * Shows the player's bulbs and money, and lends other panels its icon and label as targets for
 * flying bulbs. InitComponents has to come first: it finds the parts, remembers where both icons
 * stand and listens for MONEY_GET, which sets off the "Scale" animation. ReFresh reads the numbers
 * anew from GameDataMgr.
 */
using vuskVuduzUzizo.Plugins.Merovin.YebCore.Utils;

namespace vuskVuduzUzizo.Scripts.UI;

/// <summary>How many hints and coins the player has. What is won flies there.</summary>
public class TopBarPanel : BasePanel
{
    public Label Txt_Bulb, Txt_Money;
    public Image Img_Money, Img_Bulb;

    Vector3 initPosBulb, initPosMoney;

    public override void InitComponents()
    {
        FindComponent<Label>();
        FindComponent<Image>();
        (Txt_Bulb, Txt_Money, Img_Money) = (GetUIComponent<Label>("Txt_Bulb"), GetUIComponent<Label>("Txt_Money"), GetUIComponent<Image>("Img_Money"));
        Img_Bulb = Txt_Bulb.transform.parent.GetComponent<Image>();
        (initPosBulb, initPosMoney) = (Img_Bulb.transform.localPosition, Img_Money.transform.localPosition);
        EventManager.Instance.AddListener(EventDefine.MONEY_GET, GetMoneyAni);
    }

    public override void Show(object info) => ReFresh();

    public override void ReFresh()
    {
        // A count below zero is shown as x0.
        Txt_Bulb.text = "x" + KMBTUtil.FloatToKMBT(Math.Max(0, GameDataMgr.Instance.Bulb));
        Txt_Money.text = "x" + KMBTUtil.FloatToKMBT(GameDataMgr.Instance.Money);
    }

    public void MyReset()
    {
        Txt_Bulb.transform.parent.localPosition = initPosBulb;
        // Relies on the money label being a child of Img_Money, from which this position was read.
        Txt_Money.transform.parent.localPosition = initPosMoney;
    }

    public void GetMoneyAni() => GetComponent<Animator>().SetTrigger("Scale");

    /// <summary>Called by its animation.</summary>
    public void MoveEnd() => EventManager.Instance.TriggerEvent(EventDefine.TOPBAR_MOVE_END);

    public override void OnDestroy() => EventManager.Instance.RemoveListener(EventDefine.MONEY_GET, GetMoneyAni);
}
