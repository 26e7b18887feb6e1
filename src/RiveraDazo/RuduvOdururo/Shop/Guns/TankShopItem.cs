namespace RuduvOdururoEnter;

/// <summary>A gun in the shop. The best one and the one below are not for sale, the next two cost diamonds, all older ones coins; the first one always does.</summary>
public class TankShopItem : Component
{
    /// <summary>Of a hundred purchases so many bring the offer of a better gun.</summary>
    const int Offers = 15;

    public Label tankName;
    public Image tankImg;
    public Label profit, tankCost;
    public Image costImg, costLock;
    public Label tankLv;
    public Animator tankCoin;
    public Sprite diamImg, coinImg;

    /// <summary>Slides in.</summary>
    public GameObject content, adBtn;
    public TankInfo _info;

    /// <summary>The player has never had it. (The name is fixed.)</summary>
    public bool isLook;
    public Button buyBtn;
    public ClipPlayer contentAnim;

    /// <summary>Drawn at each press, below 100.</summary>
    public int num2;

    static AppData data => AppData.Instance;
    static UIManager screens => UIManager.Instance;
    static RuduvOdururoEnter texts => RuduvOdururoEnter.Instance;

    /// <summary>How many levels the best gun is above this one.</summary>
    int lead => data.curMaxTankLevel - _info.id;

    bool costsDiamonds => _info.id != 1 && lead is 2 or 3;

    public void OnShow(TankInfo row)
    {
        contentAnim.Play("ShopItemCenter");
        _info = row;
        OnRefresh();
        gameObject.SetActive(true);
        buyBtn.interactable = !costLock.gameObject.activeSelf;
    }

    public void OnRefresh()
    {
        int level = _info.id;
        isLook = !data.tankIds.Contains(level);
        tankName.text = _info.name;
        tankLv.text = "LV." + level;
        tankImg.sprite = GunItem.Picture(level);
        tankImg.color = isLook ? Color.black : Color.white;
        adBtn.SetActive(lead == 3);
        double income = GunItem.Income(level);
        // Whole numbers would promise nothing for the first gun.
        profit.text = string.Format(texts.incomeText, income < 10 ? income.ToString("0.#") : screens.SetNumGUI(income));
        costLock.gameObject.SetActive(level != 1 && (isLook || lead is 0 or 1));
        bool showsDiamonds = level != 1 && (lead is 2 or 3 || lead < 0);
        costImg.sprite = showsDiamonds ? diamImg : coinImg;
        tankCost.text = ((long)(showsDiamonds ? _info.diamonds : GunItem.Price(level))).ToString();
    }

    public void OnBtnListener(object button)
    {
        num2 = Chance.Range(0, 100);
        switch (((GameObject)button).name)
        {
            case "BuyBtn":
                Buy();
                break;
            case "AdBtn":
                SDKControl.Instance.ShowAd(AdType.VIDEO, "------", isSeen =>
                {
                    if (!isSeen || !HasPlace()) return;
                    Celebrate();
                    Deliver(_info.id);
                    TankShopDlg.Instance.OnRefresh();
                });
                break;
        }
        SoundManager.Instance.Play(SoundId.UIBtn);
        OnRefresh();
    }

    void Buy()
    {
        if (costsDiamonds)
        {
            if (data.diamonds < _info.diamonds) screens.ShowDlg<GetDiamDlg>(null);
            else if (HasPlace())
            {
                Celebrate();
                data.diamonds -= _info.diamonds;
                Add();
            }
            return;
        }
        float price = GunItem.Price(_info.id);
        if (data.coinCount < price)
        {
            Log.Info("金币不足...");
            screens.ShowDlg<GetCoinDlg>(texts.noCoinsText);
        }
        else if (HasPlace())
        {
            Celebrate();
            data.coinCount -= price;
            data.coinRatesDic[_info.id]++;
            Add();
        }
    }

    /// <summary>Says so when there is none.</summary>
    static bool HasPlace()
    {
        if (AirportManager.Instance.layoutBox.GetEmptyBox() != null) return true;
        Log.Info("停车坪已满...");
        screens.ShowDlg<TipDlg>(texts.fullText);
        return false;
    }

    void Celebrate()
    {
        tankCoin.SetTrigger("Tank");
        tankImg.GetComponent<Animator>().SetTrigger("Shock");
    }

    static void Deliver(int level) => AirportManager.Instance.BuyPlaneGiftBox(level);

    /// <summary>The gun falls onto the board. Now and then the best one is offered in its place, for a film, where there are films.</summary>
    public void Add()
    {
        if (num2 > Offers || SDKControl.Instance.baseSDK is null)
        {
            Deliver(_info.id);
            return;
        }
        TankShopDlg.Instance.OnRefresh();
        int bought = _info.id;
        screens.ShowDlg<AdvancedDlg>(new Dictionary<string, object>
        {
            ["id"] = bought,
            ["upgrade"] = lead,
            ["callback"] = new Action<bool>(isBetter =>
            {
                if (isBetter) Deliver(data.curMaxTankLevel);
                else if (HasPlace()) Deliver(bought);
            }),
        });
    }
}
