using static IslandVaz.GameDefine;

namespace IslandVaz;

/// <summary>Throws balls of ice: whoever stands around is hurt and slowed.</summary>
public class IceMan : RangedSolider
{
    public GameObject mBallRes;

    public override ESoliderType SoliderType => ESoliderType.IceMan;

    protected override void PlaySound() => SoundManager.Instance.PlayIceManAtk();

    public override void OnAtkFrameEvent() => Battle.Place(mBallRes, mFireTrans.position).GetComponent<IceManBall>().Fire(this, Target, mFireTrans.position, Aim());
}
