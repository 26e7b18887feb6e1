/*
 * Counts the fallen and, when the last one is down, plays a slow-motion end before GameWin is
 * sent. OnEnemyDeath only starts it; EnemyMgr.Update calls UpdateFinish, which steps through
 * slowing and recovering. StopFinish can cut this short, and a restart calls it before clearing
 * weapons and opponents.
 */
using System.Collections;

namespace DrawPunchEnter;

// The last blow in slow motion, and the way back to the beginning.
public partial class EnemyMgr
{
    const float scaleAnimTime = 0.2f, Slow = 0.1f, SlowSeconds = 1.5f, RecoverSeconds = 0.5f, ClearSeconds = 0.1f;

    bool isShowBulletTime, isRecoverTime;

    /// <summary>Of real time, in the present part.</summary>
    float curTime;

    RunningTask clearing;

    void OnEnemyDeath(object[] _)
    {
        DeathCount++;
        // Who falls after the fight decides nothing.
        if (DeathCount < CreateCount || BattleMgr.Instance.state == BattleState.GameOver) return;
        DrawPunchEnter.Instance.Celebrate();
        (isShowBulletTime, isRecoverTime, curTime) = (true, false, 0);
    }

    void UpdateFinish()
    {
        if (isShowBulletTime)
        {
            curTime += Clock.unscaledDeltaTime;
            // At 0.1 seconds the share is 0.5 and the scale 0.55. Real time is counted, as game
            // time is itself being slowed.
            Clock.timeScale = Maths.Lerp(1, Slow, curTime / scaleAnimTime);
            if (curTime >= SlowSeconds) (isShowBulletTime, isRecoverTime, curTime) = (false, true, 0);
        }
        if (!isRecoverTime) return;
        curTime += Clock.unscaledDeltaTime;
        Clock.timeScale = Maths.Lerp(Slow, 1, curTime / scaleAnimTime);
        if (curTime < RecoverSeconds) return;
        // Time runs at 1 again and the flags are down before listeners hear of the win.
        StopFinish();
        Send.SendMsg(SendType.GameWin);
    }

    /// <summary>Whatever ends it, time goes on as always.</summary>
    public void StopFinish()
    {
        isShowBulletTime = isRecoverTime = false;
        curTime = 0;
        Clock.timeScale = 1;
    }

    void OnRestartGame(object[] _)
    {
        StopFinish();
        foreach (Transform weapon in WeaponRoot) Destroy(weapon.gameObject);
        DeathCount = 0;
        foreach (EnemyItemView enemy in GetActiveEnemy()) enemy.ClearData();
        // Two quick restarts thus send ClearComplete only once.
        clearing?.Stop();
        clearing = CoDelegator.Coroutine(CoDelayClear());
    }

    static IEnumerator CoDelayClear()
    {
        yield return Wait.Seconds(ClearSeconds);
        Send.SendMsg(SendType.ClearComplete);
    }
}
