/*
 * On each physics step, offers a hit to the receivers found in its box and reports those that took
 * it.
 */
namespace BokraXueRen;

/// <summary>Hurts every <see cref="DamageReceiver"/> in its box.</summary>
public class DamageDealer : DamageArea
{
    /// <summary>Somebody was hurt.</summary>
    public BoundEvent<DamageReceiver> onHit = new();

    public override void FixedUpdate()
    {
        if (!m_CanDamage) return;
        int count = Find();
        for (int i = 0; i < count && m_CanDamage; i++)
        {
            m_LastHit = m_AttackOverlapResults[i];
            if (!m_LastHit.GetComponent<DamageReceiver>().Exists(out DamageReceiver receiver) || !receiver.TakeDamage(this)) continue;
            // Switched off before the event, so the loop ends after this hit unless a listener
            // enables damage again.
            if (disableDamageAfterHit) DisableDamage();
            onHit.Invoke(receiver);
        }
    }
}
