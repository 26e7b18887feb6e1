/*
 * Ends an effect after three seconds of game time. EffectPool copies the object and calls Info,
 * which starts the count; restore then takes it off that pool's list and destroys it, so effects
 * aren't reused.
 */
namespace RuduvOdururoEnter;

public class EffectItem : Pooled_BehaviorUnit
{
    const float Life = 3;

    public float _t;
    public int index;

    protected override void OnInitFirst() { }
    protected override void OnInitSecond() { }

    public void Info(int index) => (_t, this.index) = (0, index);

    protected override void OnUpdate()
    {
        // Slow motion holds all but hits, so that nothing of a moment is missed.
        if (Clock.timeScale != 1 && index != 0) return;
        _t += Clock.deltaTime;
        if (_t < Life) return;
        _t = 0;
        restore();
    }

    public override void restore()
    {
        // The pool may be gone before its last effects are.
        if (EffectPool._instance != null) EffectPool._instance.createEffectList.Remove(gameObject);
        base.restore();
        Destroy(gameObject);
    }
}
