/*
 * Decides what the hero's fan does to what its rays hit. While his attack box is on, LateUpdate
 * calls LookAlong before its usual Look; Look passes hits to Reach, which hands enemies to Strike
 * and things to Break. Both clear beHitBool first, so further rays of the same sweep do not hit
 * the target again.
 */
using System.Collections;

namespace DovoriDozezoriEnter;

/// <summary>The hero's: who is near enough is struck.</summary>
public partial class MyEnemyVision
{
    /// <summary>A dash gets so fast that he would pass people between two frames.</summary>
    void LookAlong(Vector3 before)
    {
        const float step = 0.5f;
        Vector3 now = transform.position;
        // A dash of 1.2 looks at 0.5 and 1.0; the end point is left to the Look that LateUpdate
        // makes afterwards.
        for (float at = step; at < Vector3.Distance(before, now); at += step)
        {
            transform.position = Vector3.MoveTowards(before, now, at);
            Look();
        }
        transform.position = now;
    }

    /// <returns>Whether to look on.</returns>
    bool Reach(GameObject found)
    {
        // False ends the whole look, so a dead hero strikes nobody with the remaining rays.
        if (playerControl.dieBool) return false;
        if (found.tag != "AIEnemy") return true;
        if (!isCanKill)
        {
            // In the second lesson the first find only starts a short wait. Hits during it start
            // more waits, which all set the same flag.
            StartTask(KillSoon());
            return true;
        }
        Vector3 way = found.transform.position - transform.position;
        // Height is left out: an offset of (3, 5, 4) counts as 5.
        des = new Vector2(way.x, way.z).magnitude;
        playerControl.testPlayerBool = true;
        if (des > playerControl.visionDes) return true;
        Transform parent = found.transform.parent;
        // An enemy's component sits on the parent of what was hit, a thing's on the hit object
        // itself.
        if (parent != null && parent.GetComponent<AIEnemy>().Exists(out AIEnemy enemy) && enemy.beHitBool) Strike(enemy);
        if (found.GetComponent<OtherItem>().Exists(out OtherItem thing) && thing.beHitBool) Break(thing);
        return true;
    }

    IEnumerator KillSoon()
    {
        yield return Wait.Seconds(0.2f);
        isCanKill = true;
    }

    void Strike(AIEnemy enemy)
    {
        enemy.beHitBool = false;
        playerControl.Attack();
        enemy.ReduceBloodVolume(Blow, true);
        if (playerControl.skill_6 <= 0) return;
        // Heals by a share of the attack, rounded up and capped at the maximum: 0.25 of 10 gives
        // 3.
        float gain = MathF.Ceiling(playerControl.skill_6 * playerControl.attackNum);
        playerControl.bloodVolume = Math.Min(playerControl.bloodVolume + gain, playerControl.maxbloodVolume);
        playerControl.enpcHealthBar.SetUp((int)playerControl.maxbloodVolume);
        playerControl.enpcHealthBar.value = (int)playerControl.bloodVolume;
        EfPool.instance.CreateItem(6, playerControl.attackHitPoint.transform.position, playerControl.moveObj.transform);
    }

    void Break(OtherItem thing)
    {
        SoundManager.instance.Play(SoundId.PoSui);
        thing.beHitBool = false;
        playerControl.Attack();
        AiEnemyId kind = thing.aiEnemyItemInfo.aiEnemyId;
        aiEnemyId = (int)kind;
        if (kind != AiEnemyId.XiangZi)
        {
            Log.Info("板子直接破碎...");
            // Other kinds go on to count as a kill and be destroyed only if they also carry an
            // AIEnemy.
            if (thing.GetComponent<AIEnemy>() == null) return;
        }
        ScenesInfo.instance.AddKillEnemy();
        Vector3 place = thing.transform.position;
        EfPool.instance.CreateItem(19, place);
        if (kind != AiEnemyId.XiangZi) EfPool.instance.CreateItem(kind == AiEnemyId.banzi ? 18 : 20, place);
        Destroy(thing.gameObject);
    }
}
