/*
 * Holds one plain gold number and a BigNumber of coins for each GameType. Init reads the gold and
 * fills coinDic; after that the Gold setter, AddCoin and MinCoin change the amounts and send
 * GoldChange.
 */
namespace StackLadderEnter;

/// <summary>The player's coins, kept for each kind of run.</summary>
public class CurrencyMgr : Singleton<CurrencyMgr>
{
    public const string GOLD = "Gold";

    public int m_gold;
    public Dictionary<GameType, GameTypeCoin> coinDic = new();

    public void Init()
    {
        m_gold = LocalSave.GetInt(GOLD, 0);
        foreach (GameType type in Enum.GetValues<GameType>())
            if (type != GameType.None) coinDic[type] = new GameTypeCoin(type);
    }

    public void Clear() => coinDic.Clear();

    public int Gold
    {
        get => m_gold;
        set
        {
            // Taken before m_gold is overwritten: going from 50 to 80 sends 30 and 80.
            int change = value - m_gold;
            LocalSave.SetInt(GOLD, m_gold = value);
            Send.SendMsg(SendType.GoldChange, change, value);
        }
    }

    public void AddCoin(GameType type, int amount) => AddCoin(type, new BigNumber(amount));

    public void AddCoin(GameType type, BigNumber amount)
    {
        // A type without an entry, such as None, is skipped, but the message still goes out. It
        // carries no amounts, unlike the one from Gold.
        coinDic.GetValueOrDefault(type)?.Coin.Add(amount);
        Send.SendMsg(SendType.GoldChange);
    }

    public void MinCoin(GameType type, int amount) => MinCoin(type, new BigNumber(amount));

    public void MinCoin(GameType type, BigNumber amount)
    {
        // The caller checks beforehand that there is enough, as SkinPanel does through CanBuy.
        coinDic.GetValueOrDefault(type)?.Coin.Minus(amount);
        Send.SendMsg(SendType.GoldChange);
    }

    /// <summary>A copy, which changes nothing.</summary>
    public BigNumber GetCoin(GameType type) => coinDic.TryGetValue(type, out GameTypeCoin coins) ? new BigNumber(coins.Coin) : new BigNumber(0);
}
