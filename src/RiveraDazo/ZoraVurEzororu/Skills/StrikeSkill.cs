using System.Collections;

namespace ZoraVurEzororu;

/// <summary>Hits a circle again and again for three seconds.</summary>
public abstract class StrikeSkill : SkillBase
{
    /// <summary>Of its strength in each hit; about so many come.</summary>
    const float Shares = 7.5f;
    const float Seconds = 3, Interval = 0.4f;

    public override void Attack()
    {
        base.Attack();
        this.Delay(Seconds, () => Destroy(gameObject), false);
        StartTask(TriggerAttack());
    }

    public IEnumerator TriggerAttack()
    {
        while (true)
        {
            GetComponent<SkillAttackBase>().Attack(attackRadius, atk / Shares);
            yield return Wait.Seconds(Interval);
        }
    }

    /// <summary>Its sounds are as loud as all others.</summary>
    protected void SetVolume()
    {
        foreach (SoundSource source in GetComponentsInChildren<SoundSource>()) source.volume = ZoraVurEzororuEnter.soundEffectVolume;
    }
}
