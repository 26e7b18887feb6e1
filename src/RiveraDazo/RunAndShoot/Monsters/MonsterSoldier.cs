/*
 * Strikes at a steady pace while the hero is close. Update feeds Attack, which counts the time,
 * plays the clip and starts AttackDamageCorotinue to land the blow near the clip's end.
 */
using System.Collections;

namespace RunAndShootEnter;

/// <summary>Outlives many strikes, and swings something heavy in between.</summary>
public class MonsterSoldier : Monster
{
    /// <summary>The blow lands so many seconds before its clip ends.</summary>
    const float BlowLead = 0.8f;

    public float attackLength = 5;

    /// <summary>Seconds between two blows, and since the last one.</summary>
    public float attackInterval = 2, curAttackTimer = 1.5f;

    public override void InitData()
    {
        base.InitData();
        attackInterval = _monsterInfo.intertval;
    }

    public override void Update()
    {
        if (!isActive) return;
        base.Update();
        Attack();
    }

    public void Attack()
    {
        // Out of range the timer pauses but keeps its value, so the next approach continues from
        // there.
        if (ahead >= attackLength) return;
        curAttackTimer += Clock.deltaTime;
        if (curAttackTimer <= attackInterval) return;
        // Subtracting keeps the overshoot: 2.1 with interval 2 leaves 0.1.
        curAttackTimer -= attackInterval;
        anim.CrossFade("Attack", 0.2f);
        anim.Queue("Idel_02", 0.2f);
        StartTask(AttackDamageCorotinue(anim.LengthOf("Attack")));
    }

    public IEnumerator AttackDamageCorotinue(float waitTime)
    {
        // Split in halves to fit the guide tip midway: a clip of 2 seconds waits 0.6 and 0.6.
        yield return GameMgr.Instance.Played((waitTime - BlowLead) / 2);
        if (!GuideMgr.Instance.IsFinishGuide(5)) UIMgr.Instance.ShowTip(UITipId.ForceGuideTip, Params.Factory.Create(5));
        yield return GameMgr.Instance.Played((waitTime - BlowLead) / 2);
        // Who has stepped out of reach by now goes unhurt.
        if (away <= attackLength) HurtHero();
    }

    public override void CutHp(int cutNum, GameObject hitEffect, GameObject dieEffect)
    {
        if (!anim.IsPlaying("Attack")) PlayHit();
        base.CutHp(cutNum, hitEffect, dieEffect);
    }
}
