/*
 * Throws a splash shot that also slows the soldiers it hits, using the type and ratio stored from
 * the thrower at launch.
 */
using static IslandVaz.GameDefine;

namespace IslandVaz;

/// <summary>It slows soldiers, too.</summary>
public class IceManBall : SplashBall
{
    /// <summary>It leaves the hand gently and falls steeply.</summary>
    const float Rise = 5, Fall = 20;

    const float SlowSeconds = 3;

    ESoliderType mSoliderType;
    int mDecelerateRatio;

    protected override (CurveWalker.Point start, CurveWalker.Point end) Arc(Vector3 startPos, Vector3 targetPos) =>
        (new(startPos, Vector3.down * Fall, Vector3.up * Rise), new(targetPos, Vector3.up * Fall, Vector3.down * Rise));

    public override void Fire(IBattleUnit atk, IBattleUnit def, Vector3 startPos, Vector3 targetPos)
    {
        // Only a SoliderBehaviour may throw this, or the cast fails.
        var thrower = (SoliderBehaviour)atk;
        (mSoliderType, mDecelerateRatio) = (thrower.SoliderType, thrower.DecelerateRatio);
        base.Fire(atk, def, startPos, targetPos);
    }

    protected override void OnHit(IBattleUnit unit)
    {
        // A ratio of 30 is added as -30 percent, so walking speed falls to 0.7; units that are not
        // soldiers get no buff.
        if (unit is SoliderBehaviour soldier) soldier.BuffMgr.AddBuff(EBuffType.MoveSpeed, mSoliderType, -mDecelerateRatio, true, SlowSeconds);
    }
}
