using RiveraDazo.Kits;

namespace WeaponStormEnter;

/// <summary>All swords of a run, and the ring of those that circle the player.</summary>
public class WeaponMgr : Singleton<WeaponMgr>
{
    /// <summary>Degrees a second.</summary>
    const float ROTATE_SPEED = 180;

    /// <summary>How much each sword widens the ring, and the degrees from one to the next as long as there is room.</summary>
    const float PER_RADIUS_VALUE = 0.02f, MIN_ANGLE = 15;

    const float Widest = 2.8f;

    /// <summary>Metres from a sword's place to just before its tip.</summary>
    const float Blade = 1.05f;

    public List<WeaponItemView> itemViewList = new();

    /// <summary>The ring, in the order in which they joined.</summary>
    public List<WeaponItemView> followPlayerItemList = new();

    /// <summary>The ring's middle, a little above the player's feet.</summary>
    public GameObject WeaponRoot;

    public float radius = 1;

    /// <summary>An arc around the blades: where it is open, nothing guards the player.</summary>
    LineRenderer guard;

    public void Init() => Listen(true);

    public void Clear()
    {
        ClearViews();
        Listen(false);
        if (WeaponRoot != null) DestroyNow(WeaponRoot);
    }

    void Listen(bool listens) => Send.Listen(listens,
        (SendType.Replay, OnReplay), (SendType.AddToPlayer, OnAddToPlayer), (SendType.WeaponBlast, OnWeaponBlast), (SendType.ClearOneWeapon, OnClearOneWeapon),
        (SendType.AddToWeaponList, OnAddToWeaponList), (SendType.WeaponRemoveFromPlayer, OnWeaponRemoveFromPlayer));

    void ClearViews()
    {
        foreach (WeaponItemView view in itemViewList) view.Clear();
        itemViewList.Clear();
        followPlayerItemList.Clear();
    }

    /// <summary>Collects the swords of a new run.</summary>
    public void Refresh()
    {
        if (WeaponRoot != null) DestroyNow(WeaponRoot);
        ClearViews();
        foreach (LevelPartView part in LevelMgr.Instance.curLevelInfo.itemViewList.Where(part => part.armsRoot != null))
            foreach (Transform sword in part.armsRoot)
                if (sword.gameObject.activeSelf) itemViewList.Add(new WeaponItemView(sword.gameObject));
        WeaponRoot = new GameObject("WeaponRoot");
        guard = WeaponRoot.AddComponent<LineRenderer>();
        guard.inWorld = false;
        guard.startWidth = guard.endWidth = 0.13f;
        guard.startColor = guard.endColor = new Color(1, 1, 1, 0.8f);
        radius = 1;
    }

    public void m_Update()
    {
        if (WeaponRoot != null) WeaponRoot.transform.Rotate(0, ROTATE_SPEED * Clock.deltaTime, 0);
        foreach (WeaponItemView view in itemViewList.ToArray()) view.m_Update();
        if (isHelpless) AgainButton.Remind();
    }

    /// <summary>All swords are wasted, and no hunter has one to drop.</summary>
    static bool isHelpless => LevelMgr.Instance.curLevelInfo is { IsOver: false } && !Instance.itemViewList.Any(view => view.ItemGO != null && view.ItemGO.activeInHierarchy)
        && EnemyMgr.Instance.isWaiting;

    public WeaponItemView GetWeaponItemView(GameObject sword) => itemViewList.Find(view => view.ItemGO == sword);

    /// <summary>Places the ring's swords side by side, or evenly all around once there are many.</summary>
    public void ResetWeaponPos()
    {
        int count = followPlayerItemList.Count;
        radius = MathF.Min(1 + PER_RADIUS_VALUE * count, Widest);
        if (guard != null) guard.points.Clear();
        if (count == 0) return;
        float step = MathF.Min(360f / count, MIN_ANGLE);
        for (int i = 0; i < count; i++) followPlayerItemList[i].SetPos(Rotation.Euler(0, step * (i + 1), 0) * new Vector3(0, 0, radius));
        if (guard == null) return;
        for (int i = 0; i <= 2 * count; i++) guard.points.Add(Rotation.Euler(0, step * (i + 1) / 2, 0) * new Vector3(0, 0, radius + Blade));
    }

    void OnReplay(object[] _) => ClearViews();

    void OnAddToPlayer(object[] args)
    {
        WeaponItemView view = GetWeaponItemView(((GameObject)args[0]).transform.parent.gameObject);
        if (view is { State: WeaponState.WaitPick }) view.State = WeaponState.Return;
    }

    void OnWeaponBlast(object[] _)
    {
        foreach (WeaponItemView view in followPlayerItemList.ToArray()) view.Blast();
        ResetWeaponPos();
    }

    void OnAddToWeaponList(object[] args)
    {
        var view = new WeaponItemView((GameObject)args[0]);
        itemViewList.Add(view);
        view.SetFly();
        view.State = WeaponState.Fly;
        ResetWeaponPos();
    }

    void OnClearOneWeapon(object[] args) => Remove((GameObject)args[0]);

    void OnWeaponRemoveFromPlayer(object[] args)
    {
        if (Remove((GameObject)args[0]) && followPlayerItemList.Count == 0) Send.SendMsg(SendType.ClearSkillTimer);
    }

    bool Remove(GameObject sword)
    {
        if (GetWeaponItemView(sword) is not { } view) return false;
        itemViewList.Remove(view);
        bool wasInRing = followPlayerItemList.Remove(view);
        view.Clear();
        if (wasInRing) ResetWeaponPos();
        return true;
    }
}
