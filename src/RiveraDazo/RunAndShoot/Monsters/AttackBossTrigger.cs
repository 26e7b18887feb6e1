/*
 * Plays the disc's clips on two boss actions, which it listens to only while enabled. Reach raises
 * step two, and its own handler answers along with any others; step four is raised elsewhere.
 */
namespace RunAndShootEnter;

/// <summary>The way into the arena. Its disc moves when the fight begins and when it is over.</summary>
public class AttackBossTrigger : OnceTrigger
{
    public ClipPlayer discAni;
    public Clip enterClip, endClip;

    public override void OnEnable()
    {
        ActionMgr.Instance.OnAttackBossStep_Two_Action += AttackBossStep_Two;
        ActionMgr.Instance.OnAttackBossStep_Four_Action += AttackBossStep_Four;
    }

    /// <summary>
    /// Must mirror OnEnable, or enabling again would add the handlers a second time.
    /// </summary>
    public override void OnDisable()
    {
        ActionMgr.Instance.OnAttackBossStep_Two_Action -= AttackBossStep_Two;
        ActionMgr.Instance.OnAttackBossStep_Four_Action -= AttackBossStep_Four;
    }

    protected override void Reach() => ActionMgr.Instance.OnAttackBossStep_Two_Action?.Invoke();

    public void AttackBossStep_Two() => Play(enterClip);
    public void AttackBossStep_Four() => Play(endClip);

    void Play(Clip clip)
    {
        if (discAni != null) discAni.Play(clip.name);
    }
}
