/*
 * Takes a throw from the player's aim to its result. OnShootEvent keeps ray and stage in
 * thrownAlong and thrownLevel and locks aiming; 0.03 seconds later OnThrow unlocks it, and OnShoot
 * launches the knife and counts it off. The knife calls OnCheckBulletCount when its throw is over,
 * and with none left OnKnivesGone tells the loss.
 */
namespace ZizedOzoziru.QoppGame;

public partial class BattleManagerBehaviour
{
    /// <param name="aimVec">On the screen.</param>
    /// <param name="aimLv">The stage of the sight: 1 or 2.</param>
    public void OnShootEvent(Vector2 aimVec, int aimLv)
    {
        _bCanAim = false;
        // Now: when the knife leaves the hand the camera shakes already.
        (thrownAlong, thrownLevel) = (_mainCamera.ScreenPointToRay(aimVec), aimLv);
        TimerUtils.Add(0.03f, 1, OnThrow);
    }

    void OnThrow(object param)
    {
        // Decided meanwhile: the hero has something else to do.
        if (!_bStartBattle) return;
        // Must come before OnShoot, which may switch aiming off again once it has taken a knife
        // from the store.
        _bCanAim = true;
        OnShoot(thrownAlong, thrownLevel);
    }

    void OnShoot(Ray sight, int aimLv)
    {
        _roleBehaviour.PlayHit();
        VibratetUtil.Vibratet();
        // With nothing in reach no knife is made or counted, so such a throw costs none.
        if (!Physics.Raycast(sight, out RayHit hit, SightLength))
        {
            Log.Info("无目标！！");
            return;
        }
        Vector3 start = (_weaponTrans.Find("ShootPoint").Exists(out Transform tip) ? tip : _weaponTrans).position;
        BattleWeaponItem weapon = BattleDataManager.GetInstance().GetWeaponData();
        GameObject knife = BundleLoader.LoadBattleAndInstantiate(weapon.bulletPath);
        knife.transform.SetParent(transform);
        knife.transform.position = start;
        knife.transform.LookAt(hit.point);
        var flight = knife.FindOrAdd<BulletFlyBehaviour>();
        flight.SetAtkEffect(weapon.atkEffect);
        flight.SetSpeedRatio(weapon.speedRatio);
        // Measures from the knife's place, so that is set first; Fire in turn needs the speed
        // ratio.
        flight.Aim(sight, hit);
        flight.Fire((hit.point - start).normalized, aimLv, OnCheckBulletCount);

        BattleDataManager store = BattleDataManager.GetInstance();
        if (!store.SubOneBullet()) _bCanAim = false;
        CallEvent(BulletCountEventName, store.GetBulletCount());
        CallEvent(ShotOnceEventName, 1);
    }

    void OnCheckBulletCount()
    {
        if (!_bStartBattle || BattleDataManager.GetInstance().GetBulletCount() >= 1) return;
        StopBattle();
        TimerUtils.Add(0.8f, 1, OnKnivesGone);
    }

    void OnKnivesGone(object param) => TellResult(false);
}
