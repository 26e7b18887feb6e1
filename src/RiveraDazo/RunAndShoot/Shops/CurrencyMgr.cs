/*
 * Raises OnRefreshCurrencyAction on each call of AddCurrency, so that whoever shows gold or keys
 * can draw them again.
 */
using RiveraDazo.Kits;

namespace RunAndShootEnter;

/// <summary>Gold and keys.</summary>
public class CurrencyMgr : LazySingleton<CurrencyMgr>
{
    public event Action OnRefreshCurrencyAction;

    public int GetGold => 0;
    public int GetKey => 0;

    public void LoadingData() { }
    public void AddCurrency(CurrencyType type, int num) => OnRefreshCurrencyAction?.Invoke();
    public bool SpendCurrency(CurrencyType type, int num) => false;
}
