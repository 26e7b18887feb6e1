/*
 * Keeps the views of the hunters and the boss of the present run and passes frames and messages on
 * to them. Refresh rebuilds them from the level's parts, so the level must stand before it is
 * called. Hits arrive as EnemyGetBeat messages, are matched to a view by its object and become the
 * blow of the weapon named.
 */
namespace WeaponStormEnter;

/// <summary>All hunters of a run, and their boss.</summary>
public class EnemyMgr : Singleton<EnemyMgr>
{
    public List<EnemyItemView> ItemViewList = new();

    BossItemView bossItem;

    /// <summary>Null in levels without one.</summary>
    public BossItemView BossItem => bossItem;

    /// <summary>Somebody is still to be beaten, and none of them has a sword.</summary>
    public bool isWaiting
    {
        get
        {
            EnemyItemView[] near = [.. ItemViewList.Where(view => view.ItemGO != null && view.ItemGO.activeInHierarchy)];
            // All is true for an empty list, hence the second half: two unarmed hunters give true,
            // one sword among them gives false, and an empty road gives true only with a living
            // boss who has been shown.
            return near.All(view => view.enemyUseWeapon == null) && (near.Length > 0 || bossItem is { isDead: false } && bossItem.ItemGO.activeInHierarchy);
        }
    }

    public void Init() => Listen(true);

    public void Clear()
    {
        ClearViews();
        Listen(false);
    }

    void Listen(bool listens) => Send.Listen(listens,
        (SendType.EnemyGetBeat, OnGeatBeat), (SendType.ShowBoss, OnShowBoss), (SendType.Replay, OnReplay));

    void ClearViews()
    {
        // A copy, because each view takes itself off the list in Clear.
        foreach (EnemyItemView view in ItemViewList.ToArray()) view.Clear();
        ItemViewList.Clear();
        bossItem?.Clear();
        bossItem = null;
    }

    /// <summary>Collects the hunters of a new run.</summary>
    public void Refresh()
    {
        ClearViews();
        foreach (LevelPartView part in LevelMgr.Instance.curLevelInfo.itemViewList)
        {
            if (part.enemyRoot != null)
                foreach (Transform enemy in part.enemyRoot)
                    if (enemy.gameObject.activeSelf) ItemViewList.Add(new EnemyItemView(enemy.gameObject));
            if (part.bossRoot == null) continue;
            foreach (Transform boss in part.bossRoot)
            {
                // Only the last boss found is kept; an earlier one must stop listening, or both
                // would take each hit.
                bossItem?.Clear();
                bossItem = new BossItemView(boss.gameObject);
            }
        }
    }

    public void m_Update()
    {
        if (GameStateMgr.Instance.curState != GameState.Battle) return;
        // A copy again, as a hunter may leave the list during his own frame.
        foreach (EnemyItemView view in ItemViewList.ToArray()) view.m_Update();
        bossItem?.m_Update();
    }

    public void OnReplay(object[] _) => ClearViews();
    public void OnShowBoss(object[] _) => bossItem?.ShowBoss();

    public EnemyItemView GetEnemyItemView(GameObject enemyGO) => ItemViewList.Find(view => view.ItemGO == enemyGO);

    /// <summary>(The name is fixed.)</summary>
    public void OnGeatBeat(object[] args)
    {
        if (PlayerMgr.Instance.ItemView is not { ItemGO: var hero } || hero == null) return;
        // Someone unknown or already at zero is passed over, so one hunter falls only once.
        if (GetEnemyItemView((GameObject)args[1]) is not { curHP: > 0 } view) return;
        view.SetTag("EnemyDown");
        switch ((string)args[0])
        {
            case "Sword": view.GetBeatBySword(); break;
            case "Hammer": view.GetBeatByHammer(); break;
            case "IronRuler": view.GetBeatByIronRuler(); break;
        }
    }
}
