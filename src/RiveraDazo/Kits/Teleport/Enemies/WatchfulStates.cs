namespace RiveraDazo.Kits.Teleport;

/// <summary>States that ask in each frame whether it is time for another one. The first that is added is the first that runs.</summary>
public sealed class WatchfulStates<TState> where TState : struct, Enum
{
    sealed record Way(TState? from, TState to, string trigger, Func<bool> when);

    readonly Dictionary<TState, (State state, bool waits)> states = new();
    readonly List<Way> ways = new();

    /// <summary>Where it goes once a state that waits may end.</summary>
    TState? wanted;

    public TState active { get; private set; }

    /// <param name="waits">Lasts until it calls <see cref="MayEnd"/>; what is asked for before waits, and the last wish counts.</param>
    public void Add(TState key, State state, bool waits = false)
    {
        if (states.Count == 0) active = key;
        states.Add(key, (state, waits));
    }

    public void Lead(TState from, TState to, Func<bool> when) => ways.Add(new Way(from, to, null, when));

    /// <param name="from">None leads there from everywhere.</param>
    public void LeadOn(string trigger, TState? from, TState to) => ways.Add(new Way(from, to, trigger, null));

    public void Start() => states[active].state.OnEnter();

    bool IsHere(TState? state) => state is { } one && one.Equals(active);

    public void Trigger(string name)
    {
        Way way = ways.Find(w => w.trigger == name && w.from is null && !IsHere(w.to)) ?? ways.Find(w => w.trigger == name && IsHere(w.from));
        if (way is not null) Ask(way.to);
    }

    public void OnLogic()
    {
        if (ways.Find(w => w.when is not null && IsHere(w.from) && w.when()) is { } way) Ask(way.to);
        states[active].state.OnLogic();
    }

    void Ask(TState to)
    {
        if (states[active].waits) wanted = to;
        else Go(to);
    }

    /// <summary>Called in each frame in which the running state may end.</summary>
    public void MayEnd()
    {
        if (wanted is { } to) Go(to);
    }

    void Go(TState to)
    {
        wanted = null;
        states[active].state.OnExit();
        active = to;
        states[active].state.OnEnter();
    }
}
