using vuskVuduzUzizo.SampleFrame02.Scripts.AI.Interface;

namespace vuskVuduzUzizo.SampleFrame02.Scripts.AI;

/// <summary>States that follow one another when a condition holds. All states of one class share their transitions.</summary>
public class StateMac
{
    class Transition(IState to, Func<bool> condition)
    {
        public Func<bool> Condition { get; } = condition;
        public IState To { get; } = to;
    }

    static readonly List<Transition> EmptyTransitons = new(0);

    /// <summary>Its owner starts it.</summary>
    public bool isStopped = true;

    readonly Dictionary<Type, List<Transition>> _transitions = new();
    readonly List<Transition> _anyTransitions = new();
    List<Transition> _currentTransitions = EmptyTransitons;
    IState _currentState;

    public void AddTransition(IState from, IState to, Func<bool> condition)
    {
        if (!_transitions.TryGetValue(from.GetType(), out List<Transition> known)) _transitions.Add(from.GetType(), known = new());
        known.Add(new Transition(to, condition));
    }

    /// <summary>Leads there from every state, also from itself.</summary>
    public void AddAnyTransition(IState state, Func<bool> condition) => _anyTransitions.Add(new Transition(state, condition));

    /// <summary>The state in force is left and entered again.</summary>
    public void SetState(IState state)
    {
        _currentState?.OnExit();
        _currentState = state;
        state.OnEnter();
        _currentTransitions = _transitions.GetValueOrDefault(state.GetType(), EmptyTransitons);
    }

    /// <summary>One tick.</summary>
    public void Do()
    {
        if (isStopped) return;
        Transition next = _anyTransitions.Find(Holds) ?? _currentTransitions.Find(Holds);
        if (next is not null) SetState(next.To);
        _currentState?.Do();
    }

    static bool Holds(Transition transition) => transition.Condition();
}
