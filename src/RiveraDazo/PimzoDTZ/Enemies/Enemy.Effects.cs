/*
 * Puts frost, lightning and poison on an enemy and takes them off again. enemyEffect holds one
 * effect at a time, but frost and poison each have their own clock, so poison can go on ticking
 * under frost. TakeDamage starts the effects, the clocks end them, and Die stops both clocks.
 * SmartEnemyGrounded reads enemyEffect and multipleSpeed to stop or slow the walk.
 */
using System.Collections;

namespace vuskPimzoDTZEnter;

public partial class Enemy
{
    /// <summary>Shown as long as the effect lasts.</summary>
    public GameObject freezeFX, poisonFX, lightningFX;
    public bool canBeFreeze = true, canBePoison = true;

    /// <summary>So much of each dose does nothing.</summary>
    public float resistPoisonPercent = 10;
    public float poisonSlowSpeed = 0.3f, damagePoisonPerSecond;

    /// <summary>An effect that comes again ends the old one's clock.</summary>
    RunningTask held, poisoned;

    void HideEffects()
    {
        Show(freezeFX, false);
        Show(poisonFX, false);
        Show(lightningFX, false);
    }

    static void Show(GameObject effect, bool isShown)
    {
        if (effect != null) effect.SetActive(isShown);
    }

    public virtual void Freeze(float time, GameObject instigator)
    {
        if (enemyEffect == ENEMYEFFECT.FREEZE || !canBeFreeze) return;
        Hold(time, "isFreezing", freezeFX);
    }

    public virtual void Lighting(float time, GameObject instigator)
    {
        if (enemyEffect != ENEMYEFFECT.FREEZE) Hold(time, "isLighting", lightningFX);
    }

    void Hold(float time, string flag, GameObject look)
    {
        enemyEffect = ENEMYEFFECT.FREEZE;
        AnimSetBool(flag, true);
        Show(look, true);
        // Poison can cut frost short while its clock still runs; that old clock would end the new
        // hold too early.
        StopTask(held);
        held = StartTask(UnFreezeCo(time));
    }

    IEnumerator UnFreezeCo(float time)
    {
        yield return Wait.Seconds(time);
        UnFreeze();
    }

    /// <summary>Lightning holds as frost does, so one end serves both.</summary>
    public void UnFreeze()
    {
        // After poison has replaced frost, the old clock still arrives here and must leave the
        // poison alone.
        if (enemyEffect != ENEMYEFFECT.FREEZE) return;
        Show(freezeFX, false);
        Show(lightningFX, false);
        enemyEffect = ENEMYEFFECT.NONE;
        AnimSetBool("isFreezing", false);
        AnimSetBool("isLighting", false);
    }

    public void UnLighting() => UnFreeze();

    public virtual void Poison(float damage, float time, GameObject instigator)
    {
        if (enemyEffect == ENEMYEFFECT.POISON) return;
        // Runs before the canBePoison check, so poison thaws even an enemy that it can't harm.
        UnFreeze();
        if (!canBePoison) return;
        damagePoisonPerSecond = damage;
        enemyEffect = ENEMYEFFECT.POISON;
        // Once frost has covered poison, enemyEffect no longer says POISON and a new dose gets
        // this far; two clocks would both do damage.
        StopTask(poisoned);
        poisoned = StartTask(PoisonCo(time));
    }

    IEnumerator PoisonCo(float time)
    {
        AnimSetBool("isPoisoning", true);
        Show(poisonFX, true);
        multipleSpeed = poisonSlowSpeed;
        // Whole seconds count: 3.9 gives three doses, and less than 1 gives none.
        for (int left = (int)time; left > 0; left--)
        {
            yield return Wait.Seconds(1);
            // With resistance 10, between 80 and 90 percent gets through: 20 a second costs 16 to
            // 18.
            Lose((int)(damagePoisonPerSecond * Chance.Range(90 - resistPoisonPercent, 100 - resistPoisonPercent) * 0.01f));
            if (currentHealth >= 1) continue;
            // Comes before Die, which hides the looks but leaves the animator flag and
            // multipleSpeed as they are.
            PoisonEnd();
            Die();
            yield break;
        }
        PoisonEnd();
    }

    /// <summary>It works on below frost, and then leaves that to its own clock.</summary>
    public void PoisonEnd()
    {
        AnimSetBool("isPoisoning", false);
        multipleSpeed = 1;
        Show(poisonFX, false);
        if (enemyEffect == ENEMYEFFECT.POISON) enemyEffect = ENEMYEFFECT.NONE;
    }
}
