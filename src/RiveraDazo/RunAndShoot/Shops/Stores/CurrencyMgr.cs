/*
 * Holds gold and keys in memory and writes each change to Preferences at once. Changes go through
 * AddCurrency, which SpendCurrency calls with a negative amount, and end in
 * OnRefreshCurrencyAction. LoadingData fills both values without raising that event, and has to
 * run before the first change, or the kept amounts are overwritten.
 */
using RiveraDazo.Kits;

namespace RunAndShootEnter;

/// <summary>Gold and keys. Neither falls below 0.</summary>
public class CurrencyMgr : LazySingleton<CurrencyMgr>
{
    const int MostKeys = 3;

    public static readonly string Key_RunAndShooting_GoldNumber = "Key_RunAndShooting_GoldNumber", Key_RunAndShooting_KeyNumber = "Key_RunAndShooting_KeyNumber";

    int _gold, _key;

    public event Action OnRefreshCurrencyAction;

    public int GetGold => _gold;
    public int GetKey => _key;

    public void LoadingData() => (_gold, _key) = (Preferences.GetInt(Key_RunAndShooting_GoldNumber), Preferences.GetInt(Key_RunAndShooting_KeyNumber));

    public void AddCurrency(CurrencyType type, int num)
    {
        if (type == CurrencyType.Gold)
        {
            // The sum is made in long, as int would wrap: 2,147,483,000 + 1,000 stops at
            // 2,147,483,647.
            Preferences.SetInt(Key_RunAndShooting_GoldNumber, _gold = (int)Math.Clamp((long)_gold + num, 0, int.MaxValue));
            // Spending arrives as a negative num and must not lower the task's count.
            if (num >= 0) TaskMgr.Instance.UpdateTask(3, num);
        }
        else if (type == CurrencyType.Key)
        {
            Preferences.SetInt(Key_RunAndShooting_KeyNumber, _key = Math.Clamp(_key + num, 0, MostKeys));
            if (num > 0) TaskMgr.Instance.UpdateTask(6, num);
        }
        OnRefreshCurrencyAction?.Invoke();
    }

    /// <returns>There was enough.</returns>
    public bool SpendCurrency(CurrencyType type, int num)
    {
        if (type is not (CurrencyType.Gold or CurrencyType.Key) || (type == CurrencyType.Gold ? _gold : _key) < num) return false;
        AddCurrency(type, -num);
        return true;
    }
}
