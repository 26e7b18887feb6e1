using Stateless;

namespace RiveraDazo.Kits.Vorrik.Fsm;

/// <summary>A state machine with one state that stands for any.</summary>
public class VornFsm<S, T>(S anyState, S initialState, FiringMode firingMode) : NFsm<S, T>(initialState, firingMode)
{
    public S anyState = anyState;

    /// <summary>Where each trigger leads from any state.</summary>
    public readonly Dictionary<T, S> anyToSet = new();
    readonly FiringMode defaultMode = firingMode;

    public void AddAnyTo(S state, T trigger)
    {
        anyToSet.Add(trigger, state);
        Configure(anyState).Permit(trigger, state);
    }

    public void SetStateAsAny() => SetState(anyState);

    /// <summary>Fires a trigger whatever the present state is. No exit action of that state runs.</summary>
    /// <param name="Immediate">Handle it at once, also inside another one's action.</param>
    /// <param name="canReEnter">Enter the target again when it is the present state.</param>
    public void FireAny(T trigger, bool Immediate = false, bool canReEnter = false)
    {
        if (!canReEnter && anyToSet.TryGetValue(trigger, out S target) && EqualityComparer<S>.Default.Equals(target, State)) return;
        if (Immediate) mode = FiringMode.Immediate;
        SetStateAsAny();
        TryFire(trigger);
        mode = defaultMode;
    }

    public StateConfiguration OnActiveFireDefault(StateConfiguration config) => VornFsmEx.OnActiveFireDefault(config);
    public StateConfiguration Any(StateConfiguration config, T trigger) => VornFsmEx.Any(config, trigger);
}
