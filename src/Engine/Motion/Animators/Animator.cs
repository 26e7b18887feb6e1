using System.Text;

namespace Engine;

/// <summary>
/// Plays the states of a plan. Parameters lead from one state to the next. Switching the object off sets everything back
/// to the start; switching only the component off keeps its place.
/// </summary>
public sealed partial class Animator : Component, IAnimated
{
    [Stored("plan")] AnimatorPlan _plan;

    public float speed = 1;
    public bool realTime;

    float[] values = [];
    AnimatorLayer[] layers = [];
    Pose pose;

    public AnimatorPlan plan
    {
        get => _plan;
        set { _plan = value; SetUp(); }
    }

    /// <summary>The number by which parameters and states can be named too.</summary>
    public static int Hash(string name)
    {
        if (string.IsNullOrEmpty(name)) return 0;
        uint hash = 2166136261;
        foreach (byte b in Encoding.UTF8.GetBytes(name)) hash = (hash ^ b) * 16777619;
        return (int)hash;
    }

    public override void Awake()
    {
        // What was written before stays.
        if (layers.Length == 0) SetUp();
    }

    public override void OnEnable() => Animated.Add(this);

    public override void OnDisable()
    {
        Animated.Remove(this);
        if (!gameObject.activeInHierarchy) SetUp();
    }

    void SetUp()
    {
        pose = new Pose(transform);
        if (_plan == null) { values = []; layers = []; return; }
        values = new float[_plan.parameters.Count];
        for (int i = 0; i < values.Length; i++) values[i] = _plan.parameters[i].start;
        AnimatorLayer[] old = layers;
        layers = new AnimatorLayer[_plan.layers.Count];
        for (int i = 0; i < layers.Length; i++)
            layers[i] = new AnimatorLayer(this, _plan.layers[i], i, i < old.Length && old[i].plan == _plan.layers[i] ? old[i] : null);
    }

    // ---- parameters

    int Find(int hash)
    {
        if (_plan == null) return -1;
        List<AnimatorPlan.Parameter> all = _plan.parameters;
        int i = all.Count - 1;
        while (i >= 0 && all[i].hash != hash) i--;
        return i;
    }

    internal float Value(int hash) => Find(hash) is >= 0 and var i && i < values.Length ? values[i] : 0;

    void Write(int hash, float value)
    {
        if (layers.Length == 0 && _plan != null) SetUp(); // Written before the object ever woke.
        if (Find(hash) is >= 0 and var i) values[i] = value;
    }

    public IReadOnlyList<AnimatorPlan.Parameter> parameters => _plan == null ? [] : _plan.parameters;

    public void SetFloat(int hash, float value) => Write(hash, value);
    public void SetFloat(string name, float value) => Write(Hash(name), value);
    public void SetInt(int hash, int value) => Write(hash, value);
    public void SetInt(string name, int value) => Write(Hash(name), value);
    public void SetBool(int hash, bool value) => Write(hash, value ? 1 : 0);
    public void SetBool(string name, bool value) => SetBool(Hash(name), value);

    /// <summary>Stays set until a transition uses it or it is reset.</summary>
    public void SetTrigger(int hash) => Write(hash, 1);
    public void SetTrigger(string name) => Write(Hash(name), 1);
    public void ResetTrigger(int hash) => Write(hash, 0);
    public void ResetTrigger(string name) => Write(Hash(name), 0);

    public float GetFloat(int hash) => Value(hash);
    public float GetFloat(string name) => Value(Hash(name));
    public int GetInt(int hash) => (int)Value(hash);
    public int GetInt(string name) => GetInt(Hash(name));
    public bool GetBool(int hash) => Value(hash) != 0;
    public bool GetBool(string name) => GetBool(Hash(name));

    // ---- layers and states

    public int layerCount => layers.Length;
    public string GetLayerName(int layer) => Layer(layer)?.plan.name ?? "";
    public int GetLayerIndex(string name) => Array.FindIndex(layers, l => l.plan.name == name);
    public float GetLayerWeight(int layer) => Layer(layer)?.weight ?? 0;
    public void SetLayerWeight(int layer, float weight) { if (Layer(layer) is { } l) l.weight = Maths.Clamp01(weight); }

    AnimatorLayer Layer(int index) => index >= 0 && index < layers.Length ? layers[index] : null;

    /// <summary>During a fade still the old state.</summary>
    public StateInfo GetCurrentState(int layer = 0) => Layer(layer)?.Info(false) ?? default;

    /// <summary>The state that is being faded in; its hashes are 0 when there is none.</summary>
    public StateInfo GetNextState(int layer = 0) => Layer(layer)?.Info(true) ?? default;
    public bool IsInTransition(int layer = 0) => Layer(layer)?.fading ?? false;

    public bool HasState(int layer, int hash) => Layer(layer)?.FindState(hash) >= 0;

    /// <summary>Lengths decide wins and cool-downs in many games.</summary>
    public Clip[] clips
    {
        get
        {
            var found = new List<Clip>();
            if (_plan != null)
                foreach (AnimatorPlan.Layer layer in _plan.layers)
                    foreach (AnimatorPlan.State state in layer.states)
                        if (state.clip != null && !found.Contains(state.clip)) found.Add(state.clip);
            return found.ToArray();
        }
    }

    /// <summary>
    /// Goes to a state at the next advance. Without a time a state that runs already runs on; with one it starts there.
    /// </summary>
    /// <param name="state">Its name or "layer.state".</param>
    /// <param name="layer">-1 takes the first layer that has the state.</param>
    /// <param name="normalizedTime">The share of a pass to start at.</param>
    public void Play(string state, int layer = -1, float normalizedTime = float.NegativeInfinity) => Play(Hash(state), layer, normalizedTime);
    public void Play(int hash, int layer = -1, float normalizedTime = float.NegativeInfinity) => Go(hash, 0, false, layer, normalizedTime);

    /// <summary>The fade lasts this share of the present state's clip.</summary>
    public void CrossFade(string state, float share, int layer = -1, float normalizedTime = float.NegativeInfinity) => Go(Hash(state), share, true, layer, normalizedTime);
    public void CrossFade(int hash, float share, int layer = -1, float normalizedTime = float.NegativeInfinity) => Go(hash, share, true, layer, normalizedTime);
    public void CrossFadeInSeconds(string state, float seconds, int layer = -1, float normalizedTime = float.NegativeInfinity) => Go(Hash(state), seconds, false, layer, normalizedTime);

    /// <summary>Puts a fade that is under way at its end; -1 those of all layers.</summary>
    public void EndFade(int layer = -1)
    {
        for (int i = 0; i < layers.Length; i++)
            if ((layer < 0 || i == layer) && layers[i].fading) layers[i].Arrive();
    }

    void Go(int hash, float fade, bool isShare, int layer, float start)
    {
        if (layers.Length == 0 && _plan != null) SetUp();
        for (int i = Math.Max(0, layer); i < layers.Length && (layer < 0 || i == layer); i++)
            if (layers[i].FindState(hash) is >= 0 and var state)
            {
                layers[i].Ask(state, isShare ? fade * layers[i].Info(false).length : fade, start);
                return;
            }
    }

    /// <summary>Movements that timelines lay over the states, each by its clip.</summary>
    readonly List<(object by, Clip clip, float time)> shown = new();

    internal void Show(object by, Clip clip, float time)
    {
        int place = shown.FindIndex(s => s.by == by);
        if (place < 0) shown.Add((by, clip, time));
        else shown[place] = (by, clip, time);
    }

    internal void Hide(object by) => shown.RemoveAll(s => s.by == by);

    /// <summary>Moves on by hand; 0 seconds makes asked-for states and transitions happen now.</summary>
    public void Advance(float seconds)
    {
        if (layers.Length == 0 && shown.Count == 0) return;
        foreach (AnimatorLayer layer in layers)
        {
            layer.Advance(seconds * speed, seconds);
            if (destroyed || !gameObject.activeInHierarchy) return;
        }
        foreach (AnimatorLayer layer in layers) layer.Mix(pose);
        foreach ((_, Clip clip, float time) in shown) pose.Mix(clip, time, 1);
        pose.Write();
        for (int i = 0; i < layers.Length; i++) gameObject.Send(Callback.OnAnimatorIK, i, static (c, layer) => c.OnAnimatorIK(layer));
    }

    void IAnimated.Advance(float scaledStep, float realStep) => Advance(realTime ? realStep : scaledStep);
}
