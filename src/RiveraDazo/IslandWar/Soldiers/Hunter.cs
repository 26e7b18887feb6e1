using static IslandVaz.GameDefine;

namespace IslandVaz;

/// <summary>Shoots bullets that fly straight.</summary>
public class Hunter : RangedSolider
{
    /// <summary>The bullet, and the flash at the muzzle.</summary>
    public GameObject mBulletRes, mShootRes;

    public override ESoliderType SoliderType => ESoliderType.Hunter;

    protected override void PlaySound() => SoundManager.Instance.PlayHunterAtk();

    public override void OnAtkFrameEvent()
    {
        PrefabPoolManager.Instance.Recycle(Battle.Place(mShootRes, mFireTrans.position), 1);
        Battle.Place(mBulletRes, mFireTrans.position).GetComponent<HunterBullet>().Fire(this, Target, mFireTrans.position, Aim());
    }
}
