/*
 * Spawns an arrow at the firing point on the attack frame and hands it the archer, the current
 * target and the point from Aim.
 */
using static IslandVaz.GameDefine;

namespace IslandVaz;

/// <summary>Shoots arrows in a high arc.</summary>
public class Archer : RangedSolider
{
    public GameObject mArrowRes;

    public override ESoliderType SoliderType => ESoliderType.Archer;

    protected override void PlaySound() => SoundManager.Instance.PlayArcherAtk();

    public override void OnAtkFrameEvent() => Battle.Place(mArrowRes, mFireTrans.position).GetComponent<ArrowFire>().Fire(this, Target, mFireTrans.position, Aim());
}
