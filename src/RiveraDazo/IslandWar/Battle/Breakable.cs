/*
 * Gives a battle unit that cannot move its hit points, its health bar and its end. Blows arrive
 * through SubHp, which lowers mCurHp and calls Break once it reaches zero; Break reports the
 * death, takes the unit out of the battle, leaves debris and recycles the object. A subclass has
 * to fill mMaxHp, mCurHp and mCampType first, because zero hit points count as dead.
 */
using static IslandVaz.GameDefine;

namespace IslandVaz;

/// <summary>Stands still, fights nobody, and falls apart when it has been struck often enough.</summary>
public abstract class Breakable : Component, IBattleUnit
{
    public float mHeadHeight;

    protected int mMaxHp, mCurHp;
    protected ECampType mCampType;
    SoliderHeadUI mHeadUI;

    public virtual int InstanceID => instanceId;
    public virtual ECampType CampType => mCampType;
    public virtual bool IsDead => mCurHp == 0;
    public virtual Vector3 Position => transform.position;
    public abstract float Radius { get; }
    public virtual int AtkRange => 0;
    public virtual int WarningRange => 0;
    public virtual int AtkVal => 0;
    public virtual int DefVal => 0;
    public virtual NavigationAgent MoveAgent => null;

    /// <summary>What is left of it, from the pool.</summary>
    protected abstract string BreakKey { get; }

    public void ToBattle() => WorldManager.Instance.BattleMgr.AddBattleUnit(this);

    public virtual void SubHp(int hp)
    {
        // Without this, a blow after the last one would run Break again and report the same death
        // twice.
        if (IsDead) return;
        mCurHp = Math.Max(0, mCurHp - hp);
        SoliderHeadUI.Show(ref mHeadUI, transform, mHeadHeight, ECampType.Enemy, mCurHp, mMaxHp);
        if (IsDead) Break();
    }

    protected virtual void Break()
    {
        BattleManager battle = WorldManager.Instance.BattleMgr;
        battle.OnBattleUnitDead(this);
        battle.RemoveBattleUnit(this);
        // Position and rotation are read here, before OnRecycle gives the object back to the pool.
        battle.Place(BreakKey, Position, transform.rotation);
        SoundManager.Instance.PlayBuildingBreak();
        OnRecycle();
    }

    public virtual void OnBattleResult(ECampType winCamp) { }

    public virtual void OnRecycle()
    {
        ClearHeadUI();
        PrefabPoolManager.Instance.Recycle(gameObject);
    }

    public void ClearHeadUI() => SoliderHeadUI.Recycle(ref mHeadUI);
}
