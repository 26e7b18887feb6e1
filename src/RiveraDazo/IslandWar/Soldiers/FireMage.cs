/*
 * Spawns a fireball at the firing point on the attack frame and hands it the mage, the current
 * target and the point from Aim.
 */
using static IslandVaz.GameDefine;

namespace IslandVaz;

/// <summary>Throws balls of fire that hurt all around.</summary>
public class FireMage : RangedSolider
{
    public GameObject mBallRes;

    public override ESoliderType SoliderType => ESoliderType.FireMage;

    protected override void PlaySound() => SoundManager.Instance.PlayFireMageAtk();

    public override void OnAtkFrameEvent() => Battle.Place(mBallRes, mFireTrans.position).GetComponent<FireMageBall>().Fire(this, Target, mFireTrans.position, Aim());
}
