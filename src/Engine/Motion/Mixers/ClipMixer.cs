namespace Engine;

/// <summary>Plays clips and mixtures of clips, and fades from one to the next.</summary>
public sealed class ClipMixer : Component, IAnimated
{
    /// <summary>Played when it is switched on for the first time.</summary>
    public MixerTransition first;

    readonly List<MixerState> states = new();
    Pose pose;

    /// <summary>The newest one; null when nothing plays.</summary>
    public MixerState current => states.Count > 0 ? states[^1] : null;

    public override void Awake() => pose = new Pose(transform);

    public override void OnEnable()
    {
        Animated.Add(this);
        if (first != null && states.Count == 0) Play(first);
    }

    public override void OnDisable() => Animated.Remove(this);

    internal bool Plays(MixerState state) => states.Contains(state);

    public MixerState Play(MixerTransition transition)
    {
        MixerState state = transition.Make(this);
        bool isAlone = states.Count == 0 || transition.fade <= 0;
        if (isAlone) states.Clear();
        (state.weight, state.fadeStep) = isAlone ? (1, 0) : (0, 1 / transition.fade);
        states.Add(state);
        return state;
    }

    public void Stop() => states.Clear();

    void IAnimated.Advance(float scaledStep, float realStep)
    {
        foreach (MixerState state in states.ToArray())
        {
            state.weight = Maths.Clamp01(state.weight + state.fadeStep * scaledStep);
            state.Advance(scaledStep, gameObject, pose, state.weight);
        }
        pose.Write();
        // What is covered wholly need not run on.
        int covering = states.FindLastIndex(s => s.weight >= 1);
        if (covering > 0) states.RemoveRange(0, covering);
    }
}
