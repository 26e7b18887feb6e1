using Stateless;

namespace Engine;

/// <summary>
/// States and the triggers that lead from one to another, with actions on entry and exit. Configure it with
/// <c>Configure(state).Permit(trigger, next).OnEntry(...)</c>.
/// </summary>
public class StateMachine<TState, TTrigger> : Stateless.StateMachine<TState, TTrigger>
{
    sealed class Cell { public TState state; }

    readonly Cell cell;
    readonly Queue<TTrigger> waiting = new();
    bool firing;

    /// <summary>Queued: a trigger fired inside an action waits. Immediate: it is handled at once, inside.</summary>
    public FiringMode mode { get; set; }

    /// <param name="start">Where it begins; its entry actions do not run.</param>
    public StateMachine(TState start, FiringMode mode = FiringMode.Queued) : this(new Cell { state = start }) => this.mode = mode;

    // The queue is kept here, because the base class cannot change its mode.
    StateMachine(Cell cell) : base(() => cell.state, s => cell.state = s, FiringMode.Immediate) => this.cell = cell;

    /// <summary>Sets the state without any action.</summary>
    public void SetState(TState state) => cell.state = state;

    public new void Fire(TTrigger trigger)
    {
        if (mode == FiringMode.Immediate)
        {
            base.Fire(trigger);
            return;
        }
        waiting.Enqueue(trigger);
        if (firing) return;
        firing = true;
        try
        {
            while (waiting.TryDequeue(out TTrigger next)) base.Fire(next);
        }
        finally
        {
            firing = false;
            waiting.Clear();
        }
    }

    /// <summary>Fires the trigger if the present state permits it. An absent text is no trigger.</summary>
    public bool TryFire(TTrigger trigger)
    {
        if (trigger is null || !CanFire(trigger)) return false;
        Fire(trigger);
        return true;
    }
}
