using Stateless;

namespace RiveraDazo.Kits.Vorrik.Fsm;

/// <summary>A state machine whose way of firing can be changed.</summary>
public class NFsm<S, T> : Engine.StateMachine<S, T>
{
    public NFsm(S initialState) : base(initialState) { }
    public NFsm(S initialState, FiringMode firingMode) : base(initialState, firingMode) { }

    public NFsm<S, T> ChangeFiringMode(FiringMode mode)
    {
        this.mode = mode;
        return this;
    }

    /// <summary>States and transitions in the DOT language.</summary>
    public string GetGraphString() => VornFsmEx.GetGraphString(this);
}
