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

    /// <param name="start">Where it begins; its entry actions do not run.</param>
    /// <param name="mode">Queued: a trigger fired inside an action waits. Immediate: it is handled at once, inside.</param>
    public StateMachine(TState start, FiringMode mode = FiringMode.Queued) : this(new Cell { state = start }, mode) { }

    StateMachine(Cell cell, FiringMode mode) : base(() => cell.state, s => cell.state = s, mode) => this.cell = cell;

    /// <summary>Sets the state without any action.</summary>
    public void SetState(TState state) => cell.state = state;

    /// <summary>Fires the trigger if the present state permits it. An absent text is no trigger.</summary>
    public bool TryFire(TTrigger trigger)
    {
        if (trigger is null || !CanFire(trigger)) return false;
        Fire(trigger);
        return true;
    }
}
