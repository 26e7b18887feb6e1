/*
 * Holds the progress towards the chests, which is saved, and the keys and counts of a round, which
 * are not. AddRewardProgress moves the progress on and hands out keys when it is full.
 * TryOpenChest spends a key and sends OpenChest, on which the window shows the result; the last
 * key sets the progress back to zero. Init loads what was saved and starts listening, and Clear
 * stops it.
 */
using System.Collections;

namespace StackLadderEnter;

/// <summary>Progress towards the room with chests, the keys for them, and what lies in them. Kept: nothing opens that room.</summary>
public class LevelRewardMgr : Singleton<LevelRewardMgr>
{
    public const int MINI_GOLD = 18, MAX_GOLD = 25, MINI_PROGRESS = 11, MAX_PROGRESS = 11, MINI_CHEST_GOLD = 8, MAX_CHEST_GOLD = 45;
    public const int SHOW_CHEST_NUM = 100, DEFAULT_KEY_COUNT = 3, CHEST_COUNT = 9, IMAGE_COUNT = 5;

    const string REWARD_PROGRESS = "REWARD_PROGRESS", IS_FIRST_OPEN_CHEST = "IS_FIRST_OPEN_CHEST";
    const int MostGrants = 3;

    public int m_rewardProgress, beforeRewardProgress, m_keyCount;

    /// <summary>Of this round. (The name is fixed.)</summary>
    public int m_openChstCount;
    public int m_watchADCount;
    public bool m_isDouble, m_hasRewardSkin, m_isFirstOpenChest;
    public int rewardGold;
    public string imgName;
    public SkinInfo m_curSkinInfo;
    public Camera camera;

    /// <summary>
    /// One table serves both ways, so Clear takes off exactly what Init put on.
    /// </summary>
    void Listen(bool listens) => Send.Listen(listens,
        (SendType.CheatCompleteChest, OnNothing), (SendType.AddLevelRewardGold, OnNothing), (SendType.CollectLevelReward, OnNothing), (SendType.LevelComplete, OnNothing),
        (SendType.TryOpenChest, OnNothing), (SendType.CloseChest, OnNothing), (SendType.AddChestKey, OnAddChestKey));

    public void Init()
    {
        m_rewardProgress = LocalSave.GetInt(REWARD_PROGRESS, 0);
        m_isFirstOpenChest = LocalSave.GetBool(IS_FIRST_OPEN_CHEST, true);
        GameObject found = GameObject.FindWithTag("UICamera");
        camera = found == null ? null : found.GetComponent<Camera>();
        Listen(true);
    }

    public void Clear() => Listen(false);

    void OnNothing(object[] _) { }

    public int RewardProgress
    {
        get => m_rewardProgress;
        // Capped and saved in one go: 99 + 11 is stored as 100.
        set => LocalSave.SetInt(REWARD_PROGRESS, m_rewardProgress = Math.Min(value, SHOW_CHEST_NUM));
    }

    public int KeyCount { get => m_keyCount; set => m_keyCount = Math.Max(0, value); }

    public bool IsFirstOpenChest
    {
        get => m_isFirstOpenChest;
        set => LocalSave.SetBool(IS_FIRST_OPEN_CHEST, m_isFirstOpenChest = value);
    }

    /// <summary>
    /// Fills the keys up instead of adding: one key left becomes three, not four. The argument is
    /// true for an extra grant, which doubles and is counted, and false when BattleCtrl rewards a
    /// level; that also ends the doubling.
    /// </summary>
    public void OnAddChestKey(object[] args)
    {
        KeyCount = DEFAULT_KEY_COUNT;
        m_isDouble = (bool)args[0];
        if (m_isDouble) m_watchADCount++;
        Send.SendMsg(SendType.NewChestKey);
    }

    /// <summary>
    /// Starting from zero, nine calls reach 99 and the tenth reaches the cap and brings the keys.
    /// The old value is kept so that GetBeforeRewardFill can tell where the bar stood.
    /// </summary>
    public void AddRewardProgress()
    {
        m_isDouble = false;
        beforeRewardProgress = m_rewardProgress;
        RewardProgress = m_rewardProgress + MINI_PROGRESS;
        if (IsShowChest()) KeyCount = DEFAULT_KEY_COUNT;
    }

    /// <summary>
    /// The cast matters: divided as integers, anything below 100 would give 0.
    /// </summary>
    public float GetBeforeRewardFill() => beforeRewardProgress / (float)SHOW_CHEST_NUM;
    public float GetRewardFill() => m_rewardProgress / (float)SHOW_CHEST_NUM;
    public bool IsShowChest() => m_rewardProgress >= SHOW_CHEST_NUM;
    public int GetRewardGold() => rewardGold = Chance.Range(MINI_GOLD, MAX_GOLD);
    /// <summary>
    /// Multiplies what is stored, so calls add up: 20 doubled twice is 80.
    /// </summary>
    public int AddRewardGold(int mul) => rewardGold *= mul;
    public int GetChestGold() => Chance.Range(MINI_CHEST_GOLD, MAX_CHEST_GOLD);
    public bool IsKeyEnough() => m_keyCount > 0;
    public bool IsOpenAllChest() => m_openChstCount >= CHEST_COUNT;

    /// <summary>Kept: true while there may be more.</summary>
    public bool IsMaxWatchAD() => m_watchADCount < MostGrants;

    public bool IsGetSkin() => false;

    /// <summary>
    /// The key is taken and the chest counted before OpenChest goes out, because the window redraws
    /// its keys from these values on that message. With the last key, ShowChestClose is sent before
    /// the chest itself opens.
    /// </summary>
    public void TryOpenChest(int id, int gold, Rectangle rect)
    {
        if (!IsKeyEnough()) return;
        KeyCount--;
        if (m_keyCount == 0)
        {
            RewardProgress = 0;
            Send.SendMsg(SendType.ShowChestClose);
        }
        m_openChstCount++;
        LevelRewardGold(id, gold, rect);
    }

    public void LevelRewardGold(int id, int gold, Rectangle rect) => Send.SendMsg(SendType.OpenChest, id, m_keyCount, LevelRewardType.Gold);

    /// <summary>
    /// Has to be started as a coroutine; a plain call runs nothing. The message goes out first, and
    /// the wait only holds up whoever waits for this.
    /// </summary>
    public IEnumerator LevelRewardSkin(int id)
    {
        m_hasRewardSkin = true;
        Send.SendMsg(SendType.OpenChest, id, m_keyCount, LevelRewardType.Skin);
        yield return Wait.Seconds(1.25f);
    }

    /// <param name="percent">How likely it is.</param>
    public bool RandomOpenChest(int percent)
    {
        if (Chance.Range(0, 100) >= percent) return false;
        // Sets the flag and returns true; it stays set until ResetLevelReward.
        return m_hasRewardSkin = true;
    }

    /// <summary>
    /// Keys and progress are left alone.
    /// </summary>
    public void ResetLevelReward()
    {
        m_hasRewardSkin = false;
        m_openChstCount = m_watchADCount = 0;
    }

    public string GetImageName() => imgName = "Success" + ToolMgr.Instance.RangeWithMax(1, IMAGE_COUNT);
}
