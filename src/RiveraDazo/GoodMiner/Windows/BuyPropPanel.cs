/*
 * Offers a single prop for money; its number arrives as the parameter of Init. The money button
 * leads to BuyProp, which compares the price with the balance, takes the money and calls AddProp,
 * and that hands the prop over and sends an event about it. The panel closes after the attempt
 * even when the money was too little. The video button only shows a message and closes.
 */
namespace GoodMiner;

/// <summary>Sells one of the four props.</summary>
public class BuyPropPanel : UIMonoBehaviour
{
    public Button closeBtn, videoGetBtn, moneyGetBtn;
    public Image propShowImg;

    /// <summary>On the button that pays.</summary>
    public Label priceText;

    /// <summary>From 1 to 4.</summary>
    int m_propIndex;
    /// <summary>
    /// Indexed by the prop's number less one: prop 2 costs propPrice[1], which is 400.
    /// </summary>
    readonly int[] propPrice = [200, 400, 400, 200];

    public override void Init(object param)
    {
        base.Init(param);
        m_propIndex = (int)param;
        closeBtn.onClick.AddListener(OnClickBtnClose);
        videoGetBtn.onClick.AddListener(OnClickBtnVideo);
        moneyGetBtn.onClick.AddListener(OnClickBtnMoney);
        propShowImg.sprite = GI.SpriteMgr.GetSprite("prop" + m_propIndex);
        if (priceText != null) priceText.text = propPrice[m_propIndex - 1].ToString();
        GI.AudioMgr.PlayEffect(AudioConfig.Button);
    }

    void OnClickBtnMoney()
    {
        // Once: while the panel fades, it can still be touched.
        moneyGetBtn.onClick.RemoveListener(OnClickBtnMoney);
        BuyProp(m_propIndex);
        GI.AudioMgr.PlayEffect(AudioConfig.Button);
        Close();
    }

    public void BuyProp(int propIndex)
    {
        int price = propPrice[propIndex - 1];
        // Having exactly the price is enough: 200 for a prop of 200 leaves 0.
        if (GI.Data.money < price)
        {
            AlertManager.Instance.Show("not enough money");
            return;
        }
        GI.Data.Money -= price;
        AddProp(propIndex);
    }

    /// <summary>Without paying.</summary>
    public void AddProp(int propIndex)
    {
        Prize.AddProp(propIndex, 1);
        SendEvent(new EventConfig.RefreshPropEvent());
    }

    void OnClickBtnVideo()
    {
        AlertManager.Instance.Show("no ads");
        Close();
    }

    void OnClickBtnClose() => Close();
}
