/*
 * Holds the balance under CURRENT_NAME and sends GoldChange after coins are added or taken, so
 * that listeners can read the new amount.
 */
namespace DrawPunchEnter;

/// <summary>The player's coins. Nothing in the ring costs or earns any so far.</summary>
public class CurrencyMgr : Singleton<CurrencyMgr>
{
    public const string CURRENT_NAME = "CURRENT_NAME";

    BigNumber m_currentGold;

    public BigNumber CurrentGold => m_currentGold;

    public void Init() => m_currentGold = new BigNumber(CURRENT_NAME, 0);
    public void InitMsg() { }
    public void ClearMsg() { }
    public void Clear() { }

    public void AddGold(BigNumber gold)
    {
        // Zero and less are dropped without a message.
        if (!(gold > new BigNumber(0))) return;
        m_currentGold.Add(gold);
        Send.SendMsg(SendType.GoldChange);
    }

    public bool IsCanMinusGold(BigNumber gold) => m_currentGold >= gold;

    public bool MinusGold(BigNumber gold)
    {
        // Equal is enough: 5 coins pay a price of 5, while 4 leave the balance untouched and
        // return false.
        if (!IsCanMinusGold(gold)) return false;
        m_currentGold.Minus(gold);
        Send.SendMsg(SendType.GoldChange);
        return true;
    }
}
