namespace LastPiecesEnter;

/// <summary>The player's gold. It is kept at every change, and never below 0.</summary>
public class CurrencyMgr : Singleton<CurrencyMgr>
{
    public const string CURRENT_NAME = "CURRENT_NAME";

    long m_currentGold;

    /// <summary>Won in this level. Nothing shows it so far.</summary>
    public long LevelCoin { get; set; }

    public long CurrentGold
    {
        get => m_currentGold;
        set
        {
            m_currentGold = Math.Max(0, value);
            LocalSave.SetString(CURRENT_NAME, m_currentGold.ToString());
        }
    }

    public void Init() => m_currentGold = long.TryParse(LocalSave.GetString(CURRENT_NAME, "0"), out long kept) ? kept : 0;

    public void InitMsg() { }
    public void ClearMsg() { }
    public void Clear() { }

    public void AddGold(long n)
    {
        if (n < 0) return;
        CurrentGold += n;
        GoldChange();
    }

    public void MinusGold(long n)
    {
        CurrentGold -= n;
        GoldChange();
    }

    public void GoldChange() => Send.SendMsg(SendType.GoldChange, m_currentGold);
}
