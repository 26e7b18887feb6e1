namespace WeaponStormEnter;

/// <summary>One run through a level: its parts, how many hunters are down, and how it ends.</summary>
public class LevelInfo
{
    /// <summary>From the last blow until the wall begins to sink, and until it has sunk: a little longer than it takes, for the next part begins with its end.</summary>
    const float Pause = 0.5f, Sinking = 1.02f;

    public GameObject ItemGO;
    public Transform Trans, PlayerBirthPos, RoadRoot, wallRoot;

    /// <summary>Its outcome, once <see cref="IsOver"/>.</summary>
    public bool IsSucceed = true;

    public bool IsOver;
    public List<LevelPartView> itemViewList = new();
    public Dictionary<int, LevelPartView> partViewDic = new();

    /// <summary>In the present part.</summary>
    public int defeatCount;

    /// <summary>What is still to come of a part's end.</summary>
    public RunningTask waitCo1, waitCo2, waitCo3;

    static BattleMgr battle => BattleMgr.Instance;

    public LevelInfo(GameObject level, Transform parent)
    {
        (ItemGO, Trans) = (level, level.transform);
        Trans.SetParent(parent);
        PlayerBirthPos = Trans.Find("RoadRoot/Spawn/PlayerBirthPos");
        (RoadRoot, wallRoot) = (Trans.Find("RoadRoot"), Trans.Find("WallRoot"));
        for (int i = 1; i < RoadRoot.childCount; i++)
        {
            var part = new LevelPartView(RoadRoot.GetChild(i).gameObject, i, i == RoadRoot.childCount - 1);
            itemViewList.Add(part);
            partViewDic.Add(i, part);
            if (i == 1) part.Show();
            else part.Hide();
        }
        for (int i = 0; i < wallRoot.childCount; i++)
            if (wallRoot.GetChild(i).GetComponent<WallProxy>().Exists(out WallProxy wall)) wall.WallIndex = i + 1;
        ItemGO.SetActive(true);
    }

    public void SetSucceed(bool succeed)
    {
        PressProxy.Pressing = false;
        IsSucceed = succeed;
        IsOver = true;
        WeaponStormEnter.Instance.Celebrate(succeed);
    }

    public void AddDefeatEnemy()
    {
        WeaponStormEnter.Instance.reached++;
        defeatCount++;
        if (!partViewDic.TryGetValue(battle.Part, out LevelPartView part) || defeatCount != part.totalEnemyCount) return;
        defeatCount = 0;
        waitCo1 = DelayProxy.Later(Pause, () =>
        {
            if (!part.IsBoss) Send.SendMsg(SendType.WallDown, battle.Part);
            waitCo2 = DelayProxy.Later(Sinking, ShowPart);
        });
    }

    void ShowPart()
    {
        if (!partViewDic.TryGetValue(battle.Part, out LevelPartView part)) return;
        part.Show();
        CheckBoss();
    }

    /// <summary>Opens the boss's gate, where he is all that is left.</summary>
    public void CheckBoss()
    {
        // Who has won already meets no second boss, and a last part with a single hunter has none.
        if (IsOver || !partViewDic.TryGetValue(battle.Part, out LevelPartView part) || !part.IsBoss || part.bossRoot == null || part.totalEnemyCount != defeatCount + 1) return;
        defeatCount = 0;
        Send.SendMsg(SendType.WallDown, battle.Part);
        waitCo3 = DelayProxy.Later(Sinking, () =>
        {
            Send.SendMsg(SendType.ShowBoss);
            // His gate counts as a wall, but no part follows.
            battle.Part--;
        });
    }

    public void Clear()
    {
        if (ItemGO != null) DestroyNow(ItemGO);
        waitCo1?.Stop();
        waitCo2?.Stop();
        waitCo3?.Stop();
    }
}
