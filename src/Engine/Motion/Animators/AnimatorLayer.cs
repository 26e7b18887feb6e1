/*
 * Runs the states of one layer. Advance moves the clips of the current state and of one being
 * faded in, ends a fade that is due, and then serves what Ask left or, with no request and no
 * fade, looks for a transition that holds. Both ways lead through Begin, which starts the next
 * state, and Arrive, which makes it the current one. Mix then lays the clips on the pose.
 */
namespace Engine;

/// <summary>One layer of one animator: the present state, and the next one while it is faded in.</summary>
sealed class AnimatorLayer
{
    static readonly Clip Still = new() { name = "", length = 1 };

    readonly Animator animator;
    readonly int index;
    readonly List<StateBehaviour>[] behaviours;
    public readonly AnimatorPlan.Layer plan;
    public float weight;

    int current, next = -1;
    ClipRun run, nextRun;
    float fadeLength, faded;
    bool entered;
    int asked = -1;
    float askedFade, askedStart;

    public AnimatorLayer(Animator animator, AnimatorPlan.Layer plan, int index, AnimatorLayer before)
    {
        this.animator = animator;
        this.plan = plan;
        this.index = index;
        weight = plan.weight;
        current = plan.start;
        run = RunOf(current);
        // A layer set up again for the same plan keeps its behaviours and what they hold;
        // otherwise each animator gets copies, since the plan's own are shared.
        behaviours = before?.behaviours ?? new List<StateBehaviour>[plan.states.Count];
        if (before is not null) return;
        for (int i = 0; i < behaviours.Length; i++)
            behaviours[i] = plan.states[i].behaviours.ConvertAll(static b => (StateBehaviour)Copier.CopyValue(b));
    }

    ClipRun RunOf(int state) => new(plan.states.Count == 0 || plan.states[state].clip == null ? Still : plan.states[state].clip);

    public bool fading => next >= 0;

    public int FindState(int hash) => plan.states.FindIndex(s => s.hash == hash || s.fullHash == hash);

    public StateInfo Info(bool ofNext)
    {
        int i = ofNext ? next : current;
        return i < 0 || plan.states.Count == 0 ? default : Info(i, ofNext ? nextRun : run);
    }

    StateInfo Info(int i, ClipRun of)
    {
        AnimatorPlan.State state = plan.states[i];
        return new StateInfo
        {
            name = state.name, shortNameHash = state.hash, fullPathHash = state.fullHash,
            normalizedTime = of.passes, length = of.clip.length, loop = of.clip.loop, speed = SpeedOf(i),
        };
    }

    /// <summary>
    /// A state speed of 2 and a parameter at 0.5 give 1; a parameter at 0 halts the state.
    /// </summary>
    float SpeedOf(int i) => plan.states[i].speed * (plan.states[i].speedBy == 0 ? 1 : animator.Value(plan.states[i].speedBy));

    public void Ask(int state, float fade, float start)
    {
        asked = state;
        askedFade = fade;
        askedStart = start;
    }

    public void Advance(float step, float fadeStep)
    {
        if (plan.states.Count == 0) return;
        if (!entered)
        {
            entered = true;
            Tell(current, run, static (b, a, s, l) => b.OnStateEnter(a, s, l));
        }
        Move(current, run, step);
        if (fading)
        {
            Move(next, nextRun, step);
            // Unlike the clips, fades ignore the animator's speed: at speed 2 a fade of 0.5 still
            // takes 0.5.
            faded += fadeStep;
            if (faded >= fadeLength) Arrive();
        }
        if (asked >= 0)
        {
            (int state, float start) = (asked, askedStart);
            // Cleared before Begin, whose callbacks may ask for another state; that request then
            // waits for the next advance.
            asked = -1;
            // Negative infinity means that no time was given. While 0 fades to 2, asking for 2
            // without a time changes nothing, but asking for 0 begins it anew.
            bool runsAlready = state == (fading ? next : current) && float.IsNegativeInfinity(start);
            if (!runsAlready) Begin(state, askedFade, float.IsNegativeInfinity(start) ? (SpeedOf(state) < 0 ? 1 : 0) : start);
        }
        else if (!fading) Choose();
        int shown = fading ? next : current;
        Tell(shown, fading ? nextRun : run, static (b, a, s, l) => b.OnStateUpdate(a, s, l));
    }

    void Move(int state, ClipRun of, float step)
    {
        step *= SpeedOf(state);
        if (step == 0) return;
        // A state that does not loop stays at the first value beyond its end, which games test for.
        if (!of.clip.loop && ((step > 0 && of.passes > 1) || (step < 0 && of.passes < 0))) return;
        of.Advance(step, of.clip.loop, animator.gameObject);
    }

    /// <summary>
    /// The first way that holds wins. One from any state back to the current state is skipped, or
    /// it would restart that state as long as its conditions held.
    /// </summary>
    void Choose()
    {
        // From any state first: a death must not wait for the present state's own ways.
        foreach (AnimatorPlan.Transition way in plan.fromAny)
            if (way.to != current && Holds(way)) { Take(way); return; }
        foreach (AnimatorPlan.Transition way in plan.states[current].transitions)
            if (Holds(way)) { Take(way); return; }
    }

    /// <summary>
    /// All conditions must hold, and a wait of 0.9 fails while passes is 0.85. A negative wait
    /// counts as none; a way with neither wait nor conditions is never taken.
    /// </summary>
    bool Holds(AnimatorPlan.Transition way)
    {
        if (way.after >= 0 && run.passes < way.after) return false;
        foreach (AnimatorPlan.Condition c in way.when)
        {
            float value = animator.Value(c.parameter);
            bool holds = c.test switch { '>' => value > c.value, '<' => value < c.value, '=' => value == c.value, _ => value != c.value };
            if (!holds) return false;
        }
        return way.when.Count > 0 || way.after >= 0;
    }

    void Take(AnimatorPlan.Transition way)
    {
        // Only the triggers of the way taken are used up; others stay set.
        foreach (AnimatorPlan.Condition c in way.when)
            if (animator.plan.parameters.Find(p => p.hash == c.parameter) is { kind: AnimatorPlan.Kind.Trigger }) animator.ResetTrigger(c.parameter);
        Begin(way.to, way.fade, SpeedOf(way.to) < 0 ? 1 : 0);
    }

    void Begin(int state, float fade, float start)
    {
        // Cutting a running fade short makes its target the current state, so that this one is
        // told of its exit below.
        if (fading) Arrive();
        Tell(current, run, static (b, a, s, l) => b.OnStateExit(a, s, l));
        next = state;
        nextRun = RunOf(state);
        nextRun.Start(start * nextRun.clip.length);
        fadeLength = fade;
        faded = 0;
        Tell(next, nextRun, static (b, a, s, l) => b.OnStateEnter(a, s, l));
        // Also keeps Mix from dividing by a fade length of 0.
        if (fade <= 0) Arrive();
    }

    /// <summary>
    /// Call it only during a fade: otherwise next is -1 and would become the current state.
    /// </summary>
    public void Arrive()
    {
        current = next;
        run = nextRun;
        next = -1;
        nextRun = null;
    }

    void Tell(int state, ClipRun of, Action<StateBehaviour, Animator, StateInfo, int> call)
    {
        foreach (StateBehaviour behaviour in behaviours[state])
        {
            try { call(behaviour, animator, Info(state, of), index); }
            catch (Exception e) { Log.Exception(e, animator); }
        }
    }

    public void Mix(Pose pose)
    {
        if (plan.states.Count == 0) return;
        pose.Mix(run.clip, run.Shown(run.clip.loop), weight);
        // With 0.1 of a 0.4 fade gone, the next clip gets a quarter of the layer's weight.
        if (fading) pose.Mix(nextRun.clip, nextRun.Shown(nextRun.clip.loop), weight * Maths.Clamp01(faded / fadeLength));
    }
}
