/*
 * Holds the gold in memory and writes it through LocalSave; Init has to run before the first
 * change, or the difference is counted from 0 and the kept amount is overwritten.
 */
namespace RiveraDazo.Kits.Launch;

/// <summary>The player's gold. It is kept at every change.</summary>
public abstract class CurrencyMgr<TSelf, TCopy> : LazySingleton<TSelf> where TSelf : class, new() where TCopy : ILaunchCopy
{
    public const string GOLD = "Gold";

    int m_gold;

    public int Gold
    {
        get => m_gold;
        set
        {
            int diff = value - m_gold;
            m_gold = value;
            LocalSave<TCopy>.SetInt(GOLD, value);
            // Sent after storing, and also when the amount stays the same, with a difference of 0.
            TellGold(diff, value);
        }
    }

    /// <summary>Sends the game's message.</summary>
    protected abstract void TellGold(int diff, int gold);

    /// <summary>
    /// Sets the field, not the property, so loading sends no message.
    /// </summary>
    public void Init() => m_gold = LocalSave<TCopy>.GetInt(GOLD, 0);

    public void Clear() { }
}
