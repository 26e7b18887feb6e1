namespace IslandVaz;

/// <summary>An arrow on its way: it hurts its target alone, wherever that has gone.</summary>
public class ArrowFire : CurvedShot
{
    /// <summary>How far above both ends the curve is pulled.</summary>
    const float Rise = 20;

    int mOwnerID, mTargetID, mAtkVal;
    TrailRenderer[] mTrailList;

    public override void Awake()
    {
        base.Awake();
        mTrailList = GetComponentsInChildren<TrailRenderer>(true);
    }

    public void Fire(IBattleUnit atk, IBattleUnit def, Vector3 startPos, Vector3 targetPos)
    {
        (mOwnerID, mTargetID, mAtkVal) = (atk.InstanceID, def?.InstanceID ?? 0, atk.AtkVal);
        Fly(new(startPos, Vector3.up * Rise), new(targetPos, Vector3.down * Rise));
        foreach (TrailRenderer trail in mTrailList) trail.Clear();
    }

    public override void OnFireComplete()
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
}
