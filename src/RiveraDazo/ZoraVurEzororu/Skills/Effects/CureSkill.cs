/*
 * Heals in a loop without an end of its own; destroying the object after timeOfDuration stops it.
 */
using System.Collections;

namespace ZoraVurEzororu;

/// <summary>Heals the player's army, a little at a time.</summary>
public class CureSkill : TimedSkill
{
    const float Interval = 0.4f;

    public override void Attack()
    {
        base.Attack();
        this.Delay(timeOfDuration, () => Destroy(gameObject), false);
        StartTask(Heal());
    }

    IEnumerator Heal()
    {
        while (true)
        {
            // Each beat gives a share of atk: with 5 seconds and 0.4 between beats, atk / 12.5.
            foreach (CharacterBase soldier in ownSoldiers) soldier.RestoreBloodVolume(atk / (timeOfDuration / Interval));
            yield return Wait.Seconds(Interval);
        }
    }
}
