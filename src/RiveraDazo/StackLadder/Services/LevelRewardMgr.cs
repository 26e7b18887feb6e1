namespace StackLadderEnter;

/// <summary>Keys and the room with chests. Nothing opens that room yet, so the keys of won runs are not counted.</summary>
public class LevelRewardMgr : Singleton<LevelRewardMgr>
{
    public void Init() { }
    public void Clear() { }
}
