using vuskPimzoZadiEnterHallimore;

namespace vuskPimzoZadiEnter;

/// <summary>Sells boosters for coins. Time stands while it is open.</summary>
public class ShopDialog : Dialog
{
    public const int BOOSTER_PRICE = 10;

    /// <summary>The tab of boosters.</summary>
    public Transform boosterContent;
    public GameObject[] tabs = [];

    /// <summary>How many a pack has, by booster.</summary>
    public int[] BOOSTER_NUMBERS = [1, 3, 4, 5, 5];

    public override void Start()
    {
        base.Start();
        if (isShowing) Clock.timeScale = 0;
    }

    public void SelectTab(int selected)
    {
        foreach ((int i, GameObject tab) in tabs.Index()) tab.SetActive(i == selected);
    }

    public void CloseDialog()
    {
        Clock.timeScale = 1;
        CloseClick();
    }

    public void OnBuyBoosterClick(int id)
    {
        if (CurrencyController.GetBalance() < BOOSTER_PRICE) return;
        Utils.ChangeBoosterNumber(id, BOOSTER_NUMBERS[id]);
        Toast.instance.ShowMessage("Succesful", 2);
        CurrencyController.DebitBalance(BOOSTER_PRICE);
    }
}
