/*
 * Replaces the instant hit with a pooled bullet that is given mAtk; EnemyCtrl.Update still decides
 * when he shoots.
 */
namespace RirizidOriduv;

/// <summary>Shoots slowly flying bullets.</summary>
public class EnemySniper : EnemyCtrl
{
    public override void atk()
    {
        Log.Info("攻击=--=-=-=");
        Aim();
        GameObject bullet = PoolManager.getI().createBullet(mAk47.transform.Find("AimTransform").position);
        bullet.transform.LookAt(mAtkObj.transform);
        // Without its pitch the bullet points level, even at a higher or lower target.
        bullet.transform.eulerAngles = bullet.transform.eulerAngles with { x = 0 };
        Log.Info(" Debug.Log(bullet.transform.forward);" + bullet.transform.forward);
        bullet.GetComponent<Bullet>().setFly(mAtk);
        Flash();
    }
}
