using System.Collections;

namespace ZoraVurEzororu;

/// <summary>Hurts all enemies around it again and again, for three seconds.</summary>
public abstract class AreaSkill : SkillBase
{
    const float Seconds = 3, Interval = 0.4f;

    /// <summary>Of the strength in each stroke.</summary>
    const float Strokes = 7.5f;

    public override void Attack()
    {
        base.Attack();
        this.Delay(Seconds, () => Destroy(gameObject), false);
        StartTask(TriggerAttack());
    }

    IEnumerator TriggerAttack()
    {
        while (true)
        {
            GetComponent<SkillAttackBase>().Attack(attackRadius, atk / Strokes);
            yield return Wait.Seconds(Interval);
        }
    }

    protected void SetVolume()
    {
        foreach (SoundSource sound in GetComponentsInChildren<SoundSource>()) sound.volume = ZoraVurEzororuEnter.soundEffectVolume;
    }
}
