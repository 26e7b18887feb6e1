/*
 * Keeps the loaded templates and shows a copy of one at a time as curLevel. Open is the usual way
 * in: it sets LevelIndex, takes the template from levels or loads it, and raises START_LEVEL.
 * AsyncOpen does the like without the event, and PreloadFirst only fills the store. Failures end
 * in Lost, which logs and calls Fail.
 */
using vusk;
using vuskVuduzUzizo.Scripts.Vusk;

namespace vuskVuduzUzizo.Scripts.Common;

/// <summary>Puts levels on the screen, by their place in the list.</summary>
public class LevelMgr : BaseManager<LevelMgr>
{
    /// <summary>
    /// Open refuses numbers above this, and Wrap leads from here back to 1.
    /// </summary>
    const int maxLevel = 90;

    public GameObject curLevel;

    /// <summary>
    /// Templates by level number, never the copies on the screen.
    /// </summary>
    readonly Dictionary<int, GameObject> levels = new();
    /// <summary>
    /// Loads that AsyncOpen has asked for since a level last opened from the store.
    /// </summary>
    int miss;

    public int MaxLevel => maxLevel;

    public void Init()
    {
        levels.Clear();
        miss = 0;
    }

    /// <summary>Fetches the template of a level, or tells the client of a loss: nobody should wait before an empty screen.</summary>
    void Load(int index, Action<GameObject> arrived)
    {
        // The template's number comes from LevelInfo; index serves only for the messages. Place
        // and template number may differ.
        if (GameDataMgr.Instance.LevelInfo is not { } info)
        {
            Lost("There is no level " + index);
            return;
        }
        ResMgr.Instance.LoadAsync<GameObject>("Level/Level" + info.Index, template =>
        {
            if (template != null) arrived(template);
            else Lost("Level " + index + " has no template " + info.Index);
        });
    }

    static void Lost(string why)
    {
        Log.Error(why);
        VuduzUzizoEnter.Instance.Fail();
    }

    public void Open(int index)
    {
        // Checked before anything changes, so a wrong number leaves the level on the screen and
        // LevelIndex as they were.
        if (index < 1 || index > maxLevel)
        {
            Lost("There is no level " + index);
            return;
        }
        if (curLevel != null) DestroyNow(curLevel);
        VuduzUzizoEnter.Instance.isWon = false;
        // Has to precede Load, which looks up the level through GameDataMgr.
        GameDataMgr.Instance.LevelIndex = index;
        // The second check is for an object that the engine has destroyed while the dictionary
        // still holds it; such a template is loaded again.
        if (levels.TryGetValue(index, out GameObject known) && known != null)
        {
            miss = 0;
            curLevel = Copy(known);
            // Raised after curLevel is set, so that listeners find the new level.
            EventManager.Instance.TriggerEvent(EventDefine.START_LEVEL);
        }
        else Load(index, template =>
        {
            levels[index] = template;
            curLevel = Copy(template);
            VuduzUzizoEnter.Instance.SetState(GAME_STATE.PLAYING);
            EventManager.Instance.TriggerEvent(EventDefine.START_LEVEL);
        });
    }

    /// <summary>Begins a level anew without telling anybody: for levels that restart themselves.</summary>
    public void AsyncOpen(int index)
    {
        // Only logs; the attempt goes on.
        if (miss > 2) Log.Error("not find level");
        if (!levels.TryGetValue(index, out GameObject known) || known == null)
        {
            miss++;
            Load(index, template =>
            {
                levels[index] = template;
                // Now the template is in the store, so this second call passes the check above and
                // shows the level.
                AsyncOpen(index);
            });
            return;
        }
        CloseCur();
        miss = 0;
        GameDataMgr.Instance.LevelIndex = index;
        curLevel = Copy(known);
    }

    /// <summary>Moves on from a level that counts as passed; after the last one the first follows.</summary>
    public void ContinueNext()
    {
        // With LevelIndex 5 and PassedIndex 5 the next is 6; with PassedIndex 4 it stays 5. From
        // 90, Wrap gives 0 and the result is 1.
        int level = Wrap();
        GameDataMgr.Instance.LevelIndex = GameDataMgr.Instance.PassedIndex >= level ? level + 1 : level;
    }

    public void OpenNext()
    {
        GameDataMgr.Instance.LevelIndex = Wrap() + 1;
        Open(GameDataMgr.Instance.LevelIndex);
    }

    /// <summary>
    /// Gives 0 for the last level, so that adding 1 leads to the first: 89 becomes 90, and 90
    /// becomes 1. At the last level it also writes PassedIndex.
    /// </summary>
    static int Wrap()
    {
        GameDataMgr data = GameDataMgr.Instance;
        if (data.LevelIndex == maxLevel) data.PassedIndex = maxLevel;
        return data.LevelIndex % maxLevel;
    }

    public void CloseCur()
    {
        // Destroy waits for the end of the frame, so a level that restarts itself can finish the
        // method it is in.
        if (curLevel != null) Destroy(curLevel);
        curLevel = null;
    }

    /// <returns>-1 for an unknown template.</returns>
    public int GetIndex(GameObject template)
    {
        // Compares with the stored templates; a copy such as curLevel is not found.
        foreach ((int index, GameObject known) in levels)
            if (known == template) return index;
        return -1;
    }

    /// <summary>
    /// Puts the template into the store, so that Open need not wait for it. LEVELLOAD follows only
    /// on success; a loss goes to Lost instead.
    /// </summary>
    public void PreloadFirst() => Load(GameDataMgr.Instance.LevelIndex, template =>
    {
        levels[GameDataMgr.Instance.LevelIndex] = template;
        EventManager.Instance.TriggerEvent(EventDefine.LEVELLOAD);
    });
}
