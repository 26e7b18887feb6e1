/*
 * Keeps the coins in GamePrefs and tells listeners when a credit or debit changes them. Nothing is
 * cached: both operations read the stored balance, write the new one through SetBalance, and only
 * then raise events.
 */
namespace vuskPimzoZadiEnter;

/// <summary>The player's coins.</summary>
public static class CurrencyController
{
    public const string CURRENCY = "coins";
    public const int DEFAULT_CURRENCY = 10;

    public static event Action onBalanceChanged;
    public static event Action<int> onBallanceIncreased;

    public static int GetBalance() => GamePrefs.GetInt(CURRENCY, DEFAULT_CURRENCY);

    /// <summary>
    /// Saves at once but raises no event; callers that want displays to follow must do that
    /// themselves.
    /// </summary>
    public static void SetBalance(int value)
    {
        GamePrefs.SetInt(CURRENCY, value);
        GamePrefs.Save();
    }

    public static void CreditBalance(int value)
    {
        SetBalance(GetBalance() + value);
        onBalanceChanged?.Invoke();
        onBallanceIncreased?.Invoke(value);
    }

    /// <returns>False when there are not enough.</returns>
    public static bool DebitBalance(int value)
    {
        int balance = GetBalance();
        // An exact match is enough: a balance of 10 pays 10 and leaves 0.
        if (balance < value) return false;
        SetBalance(balance - value);
        onBalanceChanged?.Invoke();
        return true;
    }
}
