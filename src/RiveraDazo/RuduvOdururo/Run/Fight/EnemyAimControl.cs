namespace RuduvOdururoEnter;

/// <summary>Beside an enemy's animator: his gun and his head follow the hero, unless he reels from a wound.</summary>
public class EnemyAimControl : Component
{
    public BoneAim aimIK, lookAtIk;
    public EnemyItem enemyItem;

    public override void OnEnable()
    {
        aimIK.enabled = lookAtIk.enabled = true;
        RemoveTarget();
    }

    public void SetTarget(Transform _trs) => aimIK.target = lookAtIk.target = _trs;
    public void RemoveTarget() => SetTarget(null);

    /// <param name="_status">0 wounded; 1, at the end of the wound's clip, recovered.</param>
    public void SetIkStatus(int _status)
    {
        if (_status == 1)
        {
            if (enemyItem.enemyType == EnemyType.Normal) (enemyItem.isHited, enemyItem._t) = (false, 1.2f);
            enemyItem.animator_enemy.speed = 1;
            aimIK.enabled = lookAtIk.enabled = true;
            if (enemyItem.uiTalkItem != null) enemyItem.uiTalkItem.OnDGPlay();
        }
        else if (_status == 0)
        {
            aimIK.enabled = lookAtIk.enabled = false;
            if (enemyItem.enemyType == EnemyType.Boss) enemyItem._t = 0;
            enemyItem.isHited = true;
        }
    }
}
