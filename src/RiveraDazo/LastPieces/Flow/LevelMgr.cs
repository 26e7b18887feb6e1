/*
 * Keeps one ChangeInfo for each row of RefChance and points m_changeInfo at that of the current
 * level. RefChance.cacheMap must be filled before Init, and PlayerMgr must listen by then, since
 * it builds tower and gun on LevelCreateComplete. In battle UseChance lowers the count, and
 * TryChanceOver then leads to RestartShot or ChanceOver. On a restart RestartGame drops the
 * ChangeInfo, and ClearDataComplete, a frame later, builds the level anew.
 */
namespace LastPiecesEnter;

/// <summary>Counts the shots of the level, and says after each whether another one follows.</summary>
public class LevelMgr : Singleton<LevelMgr>
{
    /// <summary>(Misspelt, as it was kept from the beginning.)</summary>
    const string FirstKey = "FIRSET_LEVEL";

    readonly List<ChangeInfo> itemInfoList = new();
    ChangeInfo m_changeInfo;
    bool m_firstLevel;

    public int CurLevel => LastPiecesEnter.Instance.levelID;

    /// <summary>
    /// Gaps in the numbers do no harm: with levels 1, 2 and 5, level 2 is not the last, but 5 is.
    /// </summary>
    public bool IsLastLevel => !itemInfoList.Exists(info => info.CurRefChance.Level > CurLevel);

    /// <summary>None from the moment the level begins anew until it is built.</summary>
    public ChangeInfo CurChangeInfo => m_changeInfo;

    public int ChangeCount() => m_changeInfo?.CurChangeCount ?? 0;

    /// <summary>No battle was ever begun.</summary>
    public bool FirstLevel
    {
        get => m_firstLevel;
        set => LocalSave.SetBool(FirstKey, m_firstLevel = value);
    }

    public void Init()
    {
        m_firstLevel = LocalSave.GetBool(FirstKey, true);
        m_changeInfo = null;
        InitList();
        CreateLevel();
        Listen(true);
    }

    public void Clear()
    {
        itemInfoList.Clear();
        Listen(false);
    }

    void Listen(bool listens) => Send.Listen(listens,
        (SendType.AddLevel, OnAddLevel), (SendType.UseChance, OnUseChance), (SendType.RestartGame, OnRestartGame),
        (SendType.TryChanceOver, OnTryChangeOver), (SendType.OverCheckTime, OnOverCheckTime),
        (SendType.ClearDataComplete, OnClearDataComplete));

    public void InitList()
    {
        itemInfoList.Clear();
        foreach (RefChance row in RefChance.cacheMap.Values) itemInfoList.Add(new ChangeInfo(row));
    }

    public void CreateLevel()
    {
        CreateChangeView();
        Send.SendMsg(SendType.LevelCreateComplete, CurLevel);
    }

    public void CreateChangeView()
    {
        // Without a row for the level m_changeInfo stays null after Init or a restart.
        // LevelCreateComplete goes out all the same, and ChangeCount gives 0.
        if (itemInfoList.Find(info => info.CurRefChance.Level == CurLevel) is not { } found) return;
        m_changeInfo = found;
        m_changeInfo.SetData();
    }

    public void StartBattle()
    {
        // Only the first battle writes to the storage.
        if (m_firstLevel) FirstLevel = false;
    }

    bool HasInfo()
    {
        if (m_changeInfo is null) Log.Error("CurChangeInfo is null!");
        return m_changeInfo is not null;
    }

    void OnAddLevel(object[] _) { }

    void OnUseChance(object[] _objs)
    {
        if (!HasInfo()) return;
        int used = (int)_objs[0];
        m_changeInfo.CurChangeCount -= used;
        LastPiecesEnter.Instance.moves += used;
        Send.SendMsg(SendType.ChangeCountChange, ChangeCount());
    }

    /// <summary>A shot has played out. (The name is fixed.)</summary>
    void OnTryChangeOver(object[] _objs)
    {
        if (!HasInfo()) return;
        // OnUseChance has already taken off the shot that just ended, so 0 means none is left.
        // PlayerMgr then watches the tower before the game counts as lost.
        if (ChangeCount() < 1)
        {
            Send.SendMsg(SendType.ChanceOver);
            return;
        }
        Clock.timeScale = 1;
        Send.SendMsg(SendType.RestartShot, _objs[0]);
    }

    void OnOverCheckTime(object[] _)
    {
        if (HasInfo() && ChangeCount() <= 0) Send.SendMsg(SendType.GameOver, false);
    }

    void OnRestartGame(object[] _) => m_changeInfo = null;

    void OnClearDataComplete(object[] _) => CreateLevel();
}
