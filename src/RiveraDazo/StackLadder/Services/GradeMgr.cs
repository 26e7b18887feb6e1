/*
 * Reads and raises the level of each GameType through its GameTypeLevel, which saves it; Init has
 * to fill lvDic first.
 */
namespace StackLadderEnter;

/// <summary>The level of each kind of run.</summary>
public class GradeMgr : Singleton<GradeMgr>
{
    public Dictionary<GameType, GameTypeLevel> lvDic = new();

    public void Init()
    {
        foreach (GameType type in Enum.GetValues<GameType>())
            if (type != GameType.None) lvDic[type] = new GameTypeLevel(type);
    }

    public void Clear() => lvDic.Clear();
    public void AddLv(GameType type, int n) => lvDic.GetValueOrDefault(type)?.AddLv(n);
    /// <summary>
    /// A type without an entry has level 0, and AddLv does nothing for it.
    /// </summary>
    public int GetLv(GameType type) => lvDic.TryGetValue(type, out GameTypeLevel level) ? level.m_level : 0;
}
