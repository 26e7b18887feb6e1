namespace StackLadderEnter;

public class GameTypeLevel(GameType gameType)
{
    public const string LEVEL_KEY = "_Level";

    public GameType gameType = gameType;

    /// <summary>The client says which. Kept: what is saved is never read back.</summary>
    public int m_level = StackLadderEnter.Instance.levelID;

    public void AddLv(int n) => LocalSave.SetInt((int)gameType + LEVEL_KEY, m_level += n);
}
