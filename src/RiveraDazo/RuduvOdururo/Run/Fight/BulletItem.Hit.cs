/*
 * Settles a hit by one of the hero's bullets, from the first check of the enemy to its fall. Hit
 * turns away the dead and the protected, then gives the feedback for head or body, and last takes
 * one hp from a boss or a normal enemy. Hostages lose all their hp at once and count against the
 * player.
 */
namespace RuduvOdururoEnter;

// What a bullet of the hero's does to whom it meets.
public partial class BulletItem
{
    const float HeadSize = 0.5f;

    void Hit(EnemyItem enemy)
    {
        // A fan's bullets arrive together: only one of them kills.
        if (enemy.hp < 1 || enemy.isSafe) return;
        tempEnemyItem = enemy;
        enemy.isHit = true;
        if (enemy.enemyType == EnemyType.Hostage) KillHostage(enemy);
        Praise(enemy);
        Splash();
        if (enemy.enemyType == EnemyType.Boss) HurtBoss(enemy);
        else if (enemy.enemyType == EnemyType.Normal) Hurt(enemy);
    }

    void KillHostage(EnemyItem hostage)
    {
        AppData data = AppData.Instance;
        data.savePeople = Math.Max(0, data.savePeople - 1);
        hostage.hp = 0;
        hostage.Fall(transform.right, ForceMode.VelocityChange);
        GameInfo._instance.MournHostage(transform.right, _hitPos);
    }

    void Praise(EnemyItem enemy)
    {
        // Measured between the positions of bullet and head; a distance of exactly 0.5 still
        // counts as a head shot.
        if (Vector3.Distance(transform.position, enemy.Head.position) > HeadSize)
        {
            SoundManager.Instance.Play(SoundId.Die);
            RunLayer._instance.Praise(enemy.Head.position);
            return;
        }
        Log.Info("▄︻┻┳═一…… ☆(>○<) -----爆头...");
        SoundManager.Instance.Play(SoundId.HeadShoot1);
        SoundManager.Instance.Play(SoundId.HeadShoot2);
        int count = ++Player._instance.headKillNum;
        AppData.Instance.headNum++;
        RunLayer._instance.ShowTip(2, enemy.Head.position, count);
    }

    void HurtBoss(EnemyItem boss)
    {
        Player hero = Player._instance;
        boss._t = 0;
        hero.hitNum++;
        hero.LoseSight();
        // A boss with 1 hp left drops to 0 here and is counted; the second test of hp below then
        // ends the fight with the fall and the win.
        if (--boss.hp < 1) AppData.Instance.bossKill++;
        else boss.bloodInject.SetActive(true);
        boss._hitColor.ChangeBool();
        if (boss.BossHead != null) Log.Info("Boss受击....");
        boss.OnEnemyWound(boss.name);
        if (boss.hp < 1)
        {
            hero.LoseSight();
            PopBalloons(boss.transform.position);
            boss.Fall(transform.right, ForceMode.Impulse);
            hero.Win();
            Log.Info("boss死亡...");
            hero.CountKill();
        }
        RunLayer._instance.ShowBossHp();
    }

    void Hurt(EnemyItem enemy)
    {
        Player hero = Player._instance;
        hero.hitNum++;
        // From 2 hp to 1 the enemy bleeds and lives; from 1 to 0 it skips this and goes on to the
        // fall below.
        if (--enemy.hp > 0)
        {
            enemy.bloodInject.SetActive(true);
            enemy.OnEnemyWound(enemy.name);
        }
        enemy._hitColor.ChangeBool();
        enemy.ScrollHp();
        if (enemy.hp > 0) return;
        hero.LoseSight(slowsOthers: true);
        PopBalloons(enemy.transform.position);
        enemy.Fall(transform.right, ForceMode.VelocityChange);
        hero.inTeach = false;
        hero.CountKill();
    }

    static void PopBalloons(Vector3 near)
    {
        // Goes through a copy, so the list may change while balloons burst. The reach is a box, 3
        // to either side and 1 up or down, with depth ignored: a balloon 2 aside and 0.5 above
        // bursts, one 1.5 above does not.
        foreach (GameObject thing in ObsPool._instance.createObsList.ToArray())
        {
            if (!thing.TryGetComponent(out ObsItem balloon) || balloon.obsType != ObsType.qiqiu) continue;
            Vector3 way = thing.transform.position - near;
            if (Math.Abs(way.y) > 1 || Math.Abs(way.x) > 3) continue;
            EffectPool._instance.CreateOne(thing.transform, Vector3.zero, 1);
            balloon.Boom();
        }
    }
}
