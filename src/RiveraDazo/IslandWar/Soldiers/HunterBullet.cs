namespace IslandVaz;

/// <summary>A bullet on its way: straight to where its target stood.</summary>
public class HunterBullet : Component
{
    /// <summary>It flies to the breast, not to the feet.</summary>
    const float Height = 5;

    /// <summary>Units a second.</summary>
    public float mMoveSpeed;

    int mOwnerID, mTargetID, mAtkVal;

    public void Fire(IBattleUnit atk, IBattleUnit def, Vector3 startPos, Vector3 targetPos)
    {
        (mOwnerID, mTargetID, mAtkVal) = (atk.InstanceID, def?.InstanceID ?? 0, atk.AtkVal);
        Vector3 end = targetPos + Vector3.up * Height;
        transform.position = startPos;
        transform.LookAt(end);
        transform.TweenPosition(end, Vector3.Distance(startPos, end) / mMoveSpeed).Ease(Ease.Linear).OnEnd(OnFireComplete);
    }

    public void OnFireComplete()
    {
        if (WorldManager.Instance.BattleMgr.GetBattleUnitByID(mTargetID) is { IsDead: false } target) target.SubHp(BattleManager.CalcuDamage(mAtkVal, target.DefVal));
        PrefabPoolManager.Instance.Recycle(gameObject);
    }

    public override void OnDestroy() => Tweens.Stop(transform);
}
