namespace StackLadderEnter;

/// <summary>How many blocks a fresh ladder has, and what one more costs.</summary>
public class StackRollerMgr : Singleton<StackRollerMgr>
{
    public GameType gameType = GameType.StackRoller;
    public Dictionary<StackRollerUpgrade, int> valueDic = new();

    public void Init() { }
    public void InitMsg() { }
    public void ClearMsg() { }

    /// <summary>The client may have another player's data the next time.</summary>
    public void Clear() => valueDic.Clear();

    string Key(StackRollerUpgrade kind) => gameType + "_" + kind + "_Upgrade";

    public int GetLv(StackRollerUpgrade kind)
    {
        if (!valueDic.TryGetValue(kind, out int level)) valueDic[kind] = level = LocalSave.GetInt(Key(kind), 1);
        return level;
    }

    /// <param name="value">Kept: the level grows by 1, but the ladder by so many blocks.</param>
    public void AddLv(StackRollerUpgrade kind, int value)
    {
        LocalSave.SetInt(Key(kind), valueDic[kind] = GetLv(kind) + 1);
        Send.SendMsg(SendType.StackRollerUpgradeMsg, kind, value);
    }

    public void Upgrade(StackRollerUpgrade type, bool isAD)
    {
        SoundMgr.Instance.PlaySound("cost");
        if (!isAD) CurrencyMgr.Instance.MinCoin(gameType, GetCost(type));
        AddLv(type, 1);
    }

    public BigNumber GetCost(StackRollerUpgrade kind) => new(kind switch
    {
        StackRollerUpgrade.Stick => GetLv(kind) * 2000 - 1000,
        StackRollerUpgrade.Offline => 750 * Math.Pow(2, GetLv(kind) - 1),
        _ => 2000,
    });

    public bool IsMax(StackRollerUpgrade kind) => false;
    public bool CanUpgrade(StackRollerUpgrade kind) => CurrencyMgr.Instance.GetCoin(gameType) >= GetCost(kind);
}
