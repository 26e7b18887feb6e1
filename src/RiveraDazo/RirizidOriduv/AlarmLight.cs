/*
 * Particles start with the alarm's start event and stop with its end event, which Update itself
 * broadcasts once the time is up, so WarnStop runs by the same path whoever ends the alarm.
 */
namespace RirizidOriduv;

/// <summary>Flashes for five seconds at each alarm, then calls it off.</summary>
public class AlarmLight : Component
{
    const float AlarmTime = 5;

    float FindTimeRamdom;
    [NotStored] public bool isWarning;

    ParticleSystem flash => transform.Find("FX_AlarmLightSideValls").GetComponent<ParticleSystem>();

    public override void Awake()
    {
        EventManager.Instance.AddListener(EventDefine.EenemyWarn_Over, WarnStop);
        EventManager.Instance.AddListener(EventDefine.EenemyWarn_Start, WarnStrat);
    }

    public override void OnDestroy()
    {
        EventManager.Instance.RemoveListener(EventDefine.EenemyWarn_Over, WarnStop);
        EventManager.Instance.RemoveListener(EventDefine.EenemyWarn_Start, WarnStrat);
    }

    /// <summary>
    /// Another alarm while one is on starts the five seconds again.
    /// </summary>
    public void WarnStrat()
    {
        (isWarning, FindTimeRamdom) = (true, 0);
        flash.Play();
    }

    public void WarnStop()
    {
        isWarning = false;
        flash.Stop();
    }

    public override void Update()
    {
        // Time is added only during an alarm, since || skips the rest otherwise; at exactly 5 it
        // still waits.
        if (!isWarning || (FindTimeRamdom += Clock.deltaTime) <= AlarmTime) return;
        isWarning = false;
        EventManager.Instance.Broadcast(EventDefine.EenemyWarn_Over);
    }
}
