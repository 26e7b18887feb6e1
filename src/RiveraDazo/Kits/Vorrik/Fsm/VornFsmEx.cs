using Stateless;
using Stateless.Graph;

namespace RiveraDazo.Kits.Vorrik.Fsm;

/// <summary>The same operations for machines of all kinds and for the configurations of their states.</summary>
public abstract class VornFsmEx
{
    public static bool TryFire<S, T>(Stateless.StateMachine<S, T> fsm, T trigger)
    {
        if (fsm is Engine.StateMachine<S, T> own) return own.TryFire(trigger);
        if (trigger is null || !fsm.CanFire(trigger)) return false;
        fsm.Fire(trigger);
        return true;
    }

    /// <summary>When the machine is activated in this state, it leaves it by the default trigger, if there is a way.</summary>
    public static Stateless.StateMachine<S, T>.StateConfiguration OnActiveFireDefault<S, T>(Stateless.StateMachine<S, T>.StateConfiguration config) =>
        config.OnActivate(() => TryFire(config.Machine, default));

    /// <summary>States and transitions in the DOT language.</summary>
    public static string GetGraphString<S, T>(Stateless.StateMachine<S, T> fsm) => UmlDotGraph.Format(fsm.GetInfo());

    /// <summary>Lets a trigger lead to this state from any other.</summary>
    public static Stateless.StateMachine<S, T>.StateConfiguration Any<S, T>(Stateless.StateMachine<S, T>.StateConfiguration config, T trigger)
    {
        ((VornFsm<S, T>)config.Machine).AddAnyTo(config.State, trigger);
        return config;
    }
}
