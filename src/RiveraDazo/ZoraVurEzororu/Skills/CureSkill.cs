/*
 * Starts a healing loop that ends when the skill object is destroyed after timeOfDuration.
 */
using System.Collections;

namespace ZoraVurEzororu;

/// <summary>Heals all the player's soldiers, little by little.</summary>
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
            // Spreads about atk over the whole time: at 5 seconds there are 12.5 intervals, so
            // each beat heals atk / 12.5.
            foreach (CharacterBase one in soldiers) one.RestoreBloodVolume(atk / (timeOfDuration / Interval));
            yield return Wait.Seconds(Interval);
        }
    }
}
