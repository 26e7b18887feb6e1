using static IslandVaz.GameDefine;

namespace IslandVaz;

/// <summary>Runs to a building and blows it up, and himself. He counts as dead from the moment he lights the fuse.</summary>
public class Bombman : SoliderBehaviour
{
    public GameObject mHitRes;

    List<IBattleUnit> mUnitList;

    /// <summary>Two bombs that hurt each other would else go off again and again.</summary>
    bool mHasExploded;

    public override ESoliderType SoliderType => ESoliderType.Bombman;
    public override bool IsDead => mTargetState is ESoliderState.Atk or ESoliderState.Dead;

    public override void OnTriggerAtkEvent() => SoundManager.Instance.PlayBombmanAtk();

    public override void OnAtkFrameEvent()
    {
        if (mHasExploded) return;
        mHasExploded = true;
        PrefabPoolManager.Instance.Recycle(Battle.Place(mHitRes, Position), 3);
        Battle.FindUnitListInRange(this, DamageRange, ref mUnitList);
        foreach (IBattleUnit unit in mUnitList) unit.SubHp(BattleManager.CalcuDamage(this, unit));
        UpdateNewState(ESoliderState.Dead);
    }

    /// <summary>Killed on his way he goes off at once; in his attack he does so anyway.</summary>
    public override void OnHpEmpty()
    {
        if (CurState is not (ESoliderState.Atk or ESoliderState.Dead)) OnAtkFrameEvent();
    }

    public override void OnRecycle()
    {
        mHasExploded = false;
        base.OnRecycle();
    }
}
