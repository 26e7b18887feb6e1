using static IslandVaz.GameDefine;

namespace IslandVaz;

/// <summary>A ball that hurts all enemies around the place where it lands.</summary>
public abstract class SplashBall : Component
{
    public GameObject mHitRes;

    int mOwnerID, mTargetID, mAtkVal, mDamageRange;
    ECampType mCampType;
    CurveWalker mWalker;
    List<IBattleUnit> mUnitList;

    public override void Awake()
    {
        mWalker = GetComponent<CurveWalker>();
        mWalker.points.Insert(0, default);
        mWalker.points.Insert(1, default);
        mWalker.completed += OnFireComplete;
    }

    /// <summary>The curve from hand to ground.</summary>
    protected abstract (CurveWalker.Point start, CurveWalker.Point end) Arc(Vector3 startPos, Vector3 targetPos);

    /// <param name="atk">A soldier.</param>
    public virtual void Fire(IBattleUnit atk, IBattleUnit def, Vector3 startPos, Vector3 targetPos)
    {
        (mOwnerID, mTargetID, mAtkVal) = (atk.InstanceID, def?.InstanceID ?? 0, atk.AtkVal);
        mCampType = atk.CampType;
        mDamageRange = ((SoliderBehaviour)atk).DamageRange;
        (mWalker.points[0], mWalker.points[1]) = Arc(startPos, targetPos);
        mWalker.Play();
    }

    public void OnFireComplete()
    {
        BattleManager battle = WorldManager.Instance.BattleMgr;
        battle.FindUnitListInRange(transform.position, mCampType.Opponent(), mDamageRange, ref mUnitList);
        foreach (IBattleUnit unit in mUnitList)
        {
            PrefabPoolManager.Instance.Recycle(battle.Place(mHitRes, unit.Position), 2);
            unit.SubHp(BattleManager.CalcuDamage(mAtkVal, unit.DefVal));
            OnHit(unit);
        }
        PrefabPoolManager.Instance.Recycle(gameObject);
    }

    protected virtual void OnHit(IBattleUnit unit) { }

    public override void OnDestroy() => mWalker.completed -= OnFireComplete;
}
