/*
 * Starts a spurt on every entry: for the hero through Reach, with a sound, and for monsters
 * through a check of its own.
 */
namespace RunAndShootEnter;

/// <summary>A strip that lets who steps on it rush ahead.</summary>
public class AccelerateTrigger : HeroTrigger
{
    public override void OnTriggerEnter(Collider other)
    {
        // Leads to Reach for the hero.
        base.OnTriggerEnter(other);
        if (other.gameObject.layer == Layer.MonsterAI && other.GetComponent<AbstractMonsterAI>().Exists(out AbstractMonsterAI monster)) monster.StartSpurt();
    }

    protected override void Reach()
    {
        PlayerController.Instance.StartSpurt();
        SoundSys.Instance.PlaySoundByType(SoundType.AddSpeed);
    }
}
