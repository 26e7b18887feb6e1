/*
 * Carries a splash attack from throw to landing. Fire copies the attacker's numbers into fields,
 * asks the subclass's Arc for the curve and starts the flight. OnFireComplete deals the damage
 * from those copies, so it does not need the attacker again, and OnHit lets a subclass add an
 * effect to each unit struck.
 */
using static IslandVaz.GameDefine;

namespace IslandVaz;

/// <summary>A ball that hurts all enemies around the place where it lands.</summary>
public abstract class SplashBall : CurvedShot
{
    public GameObject mHitRes;

    int mOwnerID, mTargetID, mAtkVal, mDamageRange;
    ECampType mCampType;
    List<IBattleUnit> mUnitList;

    /// <summary>The curve from hand to ground.</summary>
    protected abstract (CurveWalker.Point start, CurveWalker.Point end) Arc(Vector3 startPos, Vector3 targetPos);

    /// <param name="atk">A soldier.</param>
    public virtual void Fire(IBattleUnit atk, IBattleUnit def, Vector3 startPos, Vector3 targetPos)
    {
        (mOwnerID, mTargetID, mAtkVal) = (atk.InstanceID, def?.InstanceID ?? 0, atk.AtkVal);
        mCampType = atk.CampType;
        // The cast demands a SoliderBehaviour; another kind of unit throws here, before the ball
        // flies.
        mDamageRange = ((SoliderBehaviour)atk).DamageRange;
        (CurveWalker.Point start, CurveWalker.Point end) = Arc(startPos, targetPos);
        Fly(start, end);
    }

    public override void OnFireComplete()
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
}
