namespace IslandVaz;

/// <summary>An arrow on its way: it hurts its target alone, wherever that has gone.</summary>
public class ArrowFire : Component
{
    /// <summary>How far above both ends the curve is pulled.</summary>
    const float Rise = 20;

    int mOwnerID, mTargetID, mAtkVal;
    CurveWalker mWalker;
    TrailRenderer[] mTrailList;

    public override void Awake()
    {
        mWalker = GetComponent<CurveWalker>();
        mWalker.points.Insert(0, default);
        mWalker.points.Insert(1, default);
        mWalker.completed += OnFireComplete;
        mTrailList = GetComponentsInChildren<TrailRenderer>(true);
    }

    public void Fire(IBattleUnit atk, IBattleUnit def, Vector3 startPos, Vector3 targetPos)
    {
        (mOwnerID, mTargetID, mAtkVal) = (atk.InstanceID, def?.InstanceID ?? 0, atk.AtkVal);
        mWalker.points[0] = new CurveWalker.Point(startPos, Vector3.up * Rise);
        mWalker.points[1] = new CurveWalker.Point(targetPos, Vector3.down * Rise);
        mWalker.Play();
        foreach (TrailRenderer trail in mTrailList) trail.Clear();
    }

    void OnFireComplete()
    {
        if (WorldManager.Instance.BattleMgr.GetBattleUnitByID(mTargetID) is { IsDead: false } target) target.SubHp(BattleManager.CalcuDamage(mAtkVal, target.DefVal));
        Clear();
        PrefabPoolManager.Instance.Recycle(gameObject);
    }

    public void Clear()
    {
        mOwnerID = mTargetID = 0;
        mWalker.Stop();
    }

    public override void OnDestroy() => mWalker.completed -= OnFireComplete;
}
