namespace RunAndShootEnter;

/// <summary>Writes the player's gold, or keys, on the label beside it.</summary>
public class Purse : Component
{
    public CurrencyType currency = CurrencyType.Gold;

    public override void OnEnable()
    {
        CurrencyMgr.Instance.OnRefreshCurrencyAction += Show;
        Show();
    }

    public override void OnDisable() => CurrencyMgr.Instance.OnRefreshCurrencyAction -= Show;

    void Show() => GetComponent<Label>().text = Common.ConvertIntToString(currency == CurrencyType.Gold ? CurrencyMgr.Instance.GetGold : CurrencyMgr.Instance.GetKey);
}
