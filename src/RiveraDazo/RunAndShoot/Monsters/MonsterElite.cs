/*
 * Warns, waits and then strikes while the hero is near. Update calls Attack on each frame in
 * range; Attack lets one through per interval and starts AttackCorotinue, which shows the circles,
 * waits and deals the blow. isAttacking marks that span for CutHp, and death hides the circles.
 */
using System.Collections;

namespace RunAndShootEnter;

/// <summary>Strikes two lanes of three, and the hero's is never the third.</summary>
public class MonsterElite : Monster
{
    /// <summary>Seconds from the warning to the blow.</summary>
    public float handsUpTimer = 2;
    public float attackLength = 5;
    public GameObject warningCircles;
    public Clip attackClips;
    public bool isAttacking;

    public float attackInterval = 5;
    public GameObject attackEffect;

    /// <summary>Where it strikes. (The name is fixed.)</summary>
    public Transform attackPoss;
    public SoundClip attackClips_elite;

    public override void InitData()
    {
        warningCircles.SetActive(false);
        isAttacking = false;
        base.InitData();
        attackInterval = _monsterInfo.intertval;
    }

    public override void Update()
    {
        if (!isActive) return;
        base.Update();
        if (ahead < attackLength) Attack();
    }

    public void Attack()
    {
        // attackCd is a moment on the clock, not a remainder: an attack at 10 with interval 5 bars
        // the next until 15, warning time included.
        if (attackCd > Clock.time) return;
        anim.CrossFade(attackClips.name, 0.2f);
        anim.Queue(attackEndClip.name, 0.2f);
        attackCd = Clock.time + attackInterval;
        StartTask(AttackCorotinue());
    }

    public IEnumerator AttackCorotinue()
    {
        // Doubling the draw gives index 0 or 2, so the middle lane, 1, is never spared.
        float safe = SceneGen.listLane[Chance.Range(0, 2) * 2].x;
        warningCircles.SetActive(true);
        isAttacking = true;
        yield return GameMgr.Instance.Played(handsUpTimer);
        // One for each fist.
        for (int i = 0; i < 2; i++) Show(attackEffect, attackPoss);
        if (attackClips_elite != null) SoundSys.Instance.PlaySound(attackClips_elite);
        // Both are read at the blow, not at the warning; a hero midway between two lanes is hit
        // too.
        if (away < attackLength && hero.mTrans.position.x != safe) HurtHero();
        warningCircles.SetActive(false);
        isAttacking = false;
    }

    public override void CutHp(int cutNum, GameObject hitEffect, GameObject dieEffect)
    {
        // During an attack the hit reaction is left out, though the cut still counts.
        if (!isAttacking) PlayHit();
        base.CutHp(cutNum, hitEffect, dieEffect);
    }

    public override void Die(GameObject dieEffect, Action cb, float waitTimer)
    {
        base.Die(dieEffect, cb, waitTimer);
        warningCircles.SetActive(false);
    }
}
