/*
 * Replaces the board on demand and has the player built anew on it. After Init has found the
 * holder and taken the level number, LoadLevel runs at once, then again on LevelUp and Replay
 * messages until Clear unsubscribes. Other classes read curLevel, so it must be the new board
 * before they are told.
 */
namespace NumberDuelEnter;

/// <summary>Builds the board, anew for each try.</summary>
public class LevelMgr : Singleton<LevelMgr>
{
    public const string LEVEL = "LEVEL";
    public const int MAX_LEVEL = 48;

    public Transform EnvTF;
    public GameObject curLevel;
    int m_level;

    public int Level
    {
        get => m_level;
        set
        {
            // Past the last it wraps: 49 becomes 1.
            m_level = value > MAX_LEVEL ? 1 : value;
            LocalSave.SetInt(LEVEL, m_level);
        }
    }

    public void Init()
    {
        Send.RegisterMsg(SendType.LevelUp, OnLevelUp);
        Send.RegisterMsg(SendType.Replay, OnReplay);
        EnvTF = GameObject.Find("Env(Clone)").transform;
        Level = NumberDuelEnter.Instance.levelID;
        LoadLevel();
    }

    public void LoadLevel()
    {
        GameObjectPool.Instance.Destroy(curLevel);
        curLevel = Copy(NumberDuelEnter.Instance.levelGO, EnvTF);
        curLevel.SetActive(true);
        LevelInfo.Instance.Refresh();
        // The new board must be in place and active here, since the player's set-up looks up his
        // birth place in it.
        Send.SendMsg(SendType.DestroyPlayer);
        Send.SendMsg(SendType.CreatePlayer);
        StepMgr.Instance.InitStep();
    }

    void OnReplay(object[] _) => LoadLevel();

    /// <summary>Kept: the client chooses boards, so the next level has the same one.</summary>
    void OnLevelUp(object[] _)
    {
        Level++;
        LoadLevel();
    }

    public void Clear()
    {
        GameObjectPool.Instance.Destroy(curLevel);
        Send.UnregisterMsg(SendType.LevelUp, OnLevelUp);
        Send.UnregisterMsg(SendType.Replay, OnReplay);
    }
}
