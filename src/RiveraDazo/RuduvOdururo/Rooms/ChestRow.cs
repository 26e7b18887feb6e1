namespace RuduvOdururoEnter;

/// <summary>A screen with a row of chests, which open as its counter grows: coins, diamonds, and at last a skin, as long as there is one to win. Each round of the wheel doubles them. (Names of its fields are fixed.)</summary>
public abstract class ChestRow : BaseDlg
{
    public Label coinReward, diaReward, coinReward2;

    /// <summary>The chests; the last one holds coins or a skin.</summary>
    public ClipPlayer coinAnima, diaAnima, coinAnima2, skinAnima;
    public GameObject gotCoin, gotDia, gotCoin2, gotSkin;
    public bool isGetSkin;
    public int skinIndex;
    public Image _skin;

    /// <summary>What the chest held.</summary>
    public double _num;

    protected static AppData data => AppData.Instance;
    protected static RuduvOdururoEnter texts => RuduvOdururoEnter.Instance;

    protected abstract int count { get; }

    /// <summary>The count that opens the last chest.</summary>
    protected abstract int round { get; }

    /// <summary>Goes on; it waits until an open chest is paid.</summary>
    protected abstract Button next { get; }

    static double Worth(int amount) => amount * Math.Pow(2, data.Multiple);

    public void Ref()
    {
        coinReward.text = "+" + (float)Worth(50000);
        diaReward.text = "+" + (float)Worth(100);
        coinReward2.text = "+" + (float)Worth(500000);
    }

    public virtual void FreshGot()
    {
        int skin = data.tableLock.FindIndex(s => data.isLock[s] != 1);
        isGetSkin = skin >= 0;
        if (isGetSkin)
        {
            skinIndex = data.tableLock[skin];
            _skin.sprite = GameInfo._instance.skins[skinIndex];
        }
        skinAnima.gameObject.SetActive(isGetSkin);
        coinAnima2.gameObject.SetActive(!isGetSkin);
        gotCoin.SetActive(count >= 5);
        gotDia.SetActive(count >= 10);
        gotCoin2.SetActive(false);
        gotSkin.SetActive(false);
    }

    /// <summary>Opens the chest that the counter has reached.</summary>
    public void Reward()
    {
        if (count == 5) Open(coinAnima, () => Pay(50000, false));
        else if (count == 10) Open(diaAnima, () => Pay(100, true));
        else if (count != round) next.interactable = true;
        else if (isGetSkin) Open(skinAnima, PaySkin);
        else Open(coinAnima2, () => Pay(500000, false));
    }

    void Open(ClipPlayer chest, Action pay)
    {
        chest.Play("rewardAnima");
        // Who turns to another page meanwhile gets it there.
        UIManager.Instance.StartTask(UIManager.Instance.AnimListener(chest, "rewardAnima", () =>
        {
            pay();
            FreshGot();
            Ref();
            next.interactable = true;
            Paid();
        }));
    }

    protected virtual void Paid() { }

    /// <summary>Announces a prize, which is paid when that is closed.</summary>
    protected static void Tell(int kind, string text, double diamonds, double coins, Action then)
    {
        UIManager.Instance.ShowDlg<RewardTip>(null);
        RewardTip.Instance.Show(kind, text, 0, diamonds, coins, true, then);
    }

    void Pay(int amount, bool isDiamonds)
    {
        _num = Worth(amount);
        string written = UIManager.Instance.SetNumGUI(_num);
        if (isDiamonds) Tell(5, string.Format(texts.wheelDiamondsText, written), _num, 0, null);
        else Tell(0, string.Format(texts.wheelCoinsText, written), 0, _num, null);
        UIManager.Instance.ShowDlg<TopDlg>(null);
    }

    void PaySkin()
    {
        UIManager.Instance.GetSkin(skinIndex, isMain: false);
        MainLayer._instance.ShowModel(skinIndex, "winner0");
    }
}
