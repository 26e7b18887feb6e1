using RiveraDazo.Kits;

namespace RunAndShootEnter;

/// <summary>Pays for things.</summary>
public class ExpendMgr : LazySingleton<ExpendMgr>
{
    /// <param name="cb">Hears at once whether it is paid.</param>
    public void Buy(CurrencyType type, int num, Action<bool> cb) => cb(CurrencyMgr.Instance.SpendCurrency(type, num));
}
