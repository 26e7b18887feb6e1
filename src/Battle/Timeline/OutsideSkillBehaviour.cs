/*
 * Loads an ultimate skill's scene when its clip plays, begins it from the load's callback and
 * stops it on pause; without a manager or skillObject, playing and pausing do nothing.
 */
using Ostrel.Battle;

public class OutsideSkillBehaviour : TimelineBehaviour
{
    [NotStored] public BattleOutsideSkillManager manager;
    [NotStored] public GameObject skillObject;

    bool isReady => manager != null && skillObject != null;

    /// <summary>Seconds that the scene lasts; 0 without one.</summary>
    public double GetEndTiming() => skillObject != null && skillObject.TryGetComponent(out TimelineDirector director) ? director.duration : 0;

    public override void OnPlay(Playable playable) { if (isReady) manager.TryLoadSkill(skillObject, _ => manager.BegainPlay()); }
    public override void OnPause(Playable playable) { if (isReady) manager.StopPlay(); }
}
