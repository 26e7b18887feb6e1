/*
 * Runs a figure that strikes a gong, driven by a repeating trigger and an AnimatorPlan built in
 * code. The trigger leads from idle to strike, and the clip's event calls Striker.Strike, which
 * writes to the journal, shakes the gong and fires the lamps' state machine. Writer notes each
 * state's beginning and end through the same Striker. Plan makes the clips and transitions, Figure
 * the bones they name, and ShowLamps ties each lamp's glass to a state.
 */
namespace Gallery;

/// <summary>
/// An animator with two states: every two seconds a trigger lets the figure strike. The gong sounds at an event at the very
/// end of the stroke, which then fades back into breathing. The lamps beside it are a state machine that each stroke fires.
/// </summary>
public sealed class GongStriker : Demo
{
    /// <summary>Writes down when a state begins and ends.</summary>
    [Serializable]
    public sealed class Writer : StateBehaviour
    {
        /// <summary>
        /// Looks for the Striker on the animator's own object, so both must sit on the same figure.
        /// </summary>
        public override void OnStateEnter(Animator animator, StateInfo state, int layer) => animator.GetComponent<Striker>().Write("enter " + state.name);
        public override void OnStateExit(Animator animator, StateInfo state, int layer) => animator.GetComponent<Striker>().Write("exit " + state.name);
    }

    /// <summary>Stands on the figure and gets the clip's call.</summary>
    public sealed class Striker : Component
    {
        public Action<string> written;
        public Action struck;

        /// <summary>
        /// Lines that come before a listener is set are dropped.
        /// </summary>
        public void Write(string line) => written?.Invoke(line);
        public void Strike() => struck?.Invoke();
    }

    /// <summary>
    /// Starts in the state named after the first colour in ShowLamps; the state names there must
    /// match.
    /// </summary>
    readonly StateMachine<string, string> lamps = new("red");

    public List<string> journal { get; } = new();
    public string lamp => lamps.State;

    public override void Start()
    {
        Stage.Light(new Vector3(0, 3.2f, -11), new Vector3(0, 2.2f, 0));
        Stage.Box("floor", "lime", new Vector3(0, -0.5f, 0), new Vector3(30, 1, 20));
        GameObject gong = Part("gong", ShapeKind.Coin, "yellow", null, new Vector3(1.35f, 2.1f, 0), new Vector3(1.8f, 1.8f, 1.8f));
        foreach (float x in new[] { 0.25f, 2.45f }) Part("post", ShapeKind.RoundedCylinder, "brown", null, new Vector3(x, 1.7f, 0.3f), new Vector3(0.2f, 3.4f, 0.2f));
        Part("beam", ShapeKind.RoundedBox, "brown-dark", null, new Vector3(1.35f, 3.45f, 0.3f), new Vector3(2.7f, 0.25f, 0.25f));

        GameObject figure = Figure();
        // The Striker and its two actions are set before the animator gets its plan, because the
        // plan's states write through them.
        var striker = figure.AddComponent<Striker>();
        striker.written = Write;
        striker.struck = () =>
        {
            Write("gong");
            gong.transform.PunchRotation(new Vector3(0, 25, 0), 1.2f, 5);
            lamps.TryFire("next");
        };
        var animator = figure.AddComponent<Animator>();
        animator.plan = Plan();
        ShowLamps();
        // One round lasts two seconds with the trigger in its middle, so strokes are asked for at
        // about 1, 3 and 5 seconds.
        Tweens.Sequence().Wait(1).Call(() => animator.SetTrigger("strike")).Wait(1).Loop(-1);
    }

    void Write(string line) => journal.Add(line);

    void ShowLamps()
    {
        string[] colors = ["red", "yellow", "green"];
        Part("box", ShapeKind.RoundedBox, "ink", null, new Vector3(0, 5.1f, 0.3f), new Vector3(3.3f, 1.2f, 0.5f));
        for (int i = 0; i < colors.Length; i++)
        {
            string color = colors[i];
            Material glass = Part(color, ShapeKind.Sphere, color, null, new Vector3(i - 1, 5.1f, 0), Vector3.one * 0.8f).GetComponent<MeshRenderer>().material;
            Color bright = Palette.Get(color), dim = bright * 0.35f;
            // The factor scales alpha as well, so it is set back to 1.
            dim.a = 1;
            // Entry actions run on a change of state, so the first lamp simply keeps its bright
            // colour and the others are dimmed by hand.
            if (color != lamps.State) glass.color = dim;
            // The remainder closes the ring: red, yellow, green and red again.
            lamps.Configure(color).Permit("next", colors[(i + 1) % 3])
                .OnEntry(() => glass.TweenColor(bright, 0.15f)).OnExit(() => glass.TweenColor(dim, 0.15f));
        }
    }

    static GameObject Part(string name, ShapeKind kind, string color, Transform parent, Vector3 at, Vector3 size)
    {
        var part = new GameObject(name);
        // Keeps the local values, so the place and size below count from the parent, or from the
        // world where parent is null.
        part.transform.SetParent(parent, false);
        part.transform.localPosition = at;
        part.transform.localScale = size;
        var shown = part.AddComponent<MeshRenderer>();
        shown.sharedMesh = Shapes.Get(kind);
        shown.sharedMaterial = new Material("Lit") { color = Palette.Get(color) };
        return part;
    }

    static GameObject Figure()
    {
        var figure = new GameObject("striker");
        figure.transform.position = new Vector3(-1.3f, 0, 0);
        Transform body = figure.transform;
        Part("body", ShapeKind.Capsule, "orange", body, new Vector3(0, 1.2f, 0), new Vector3(0.9f, 0.75f, 0.8f));
        Part("head", ShapeKind.Sphere, "brown-light", body, new Vector3(0, 2.3f, 0), Vector3.one * 0.95f);
        Part("hat", ShapeKind.Cone, "violet", body, new Vector3(0, 2.95f, 0), new Vector3(0.9f, 0.7f, 0.9f));
        foreach (float x in new[] { -0.18f, 0.2f }) Part("eye", ShapeKind.Sphere, "ink", body, new Vector3(x, 2.38f, -0.43f), Vector3.one * 0.12f);
        foreach (float x in new[] { -0.22f, 0.22f }) Part("foot", ShapeKind.Capsule, "blue-dark", body, new Vector3(x, 0.35f, 0), new Vector3(0.32f, 0.36f, 0.32f));
        // An empty pivot at the shoulder. Sleeve, stick and knob hang below it, so that turning it
        // about z swings them as one.
        var arm = new GameObject("arm").transform;
        arm.SetParent(body, false);
        arm.localPosition = new Vector3(0.42f, 1.65f, -0.1f);
        Part("sleeve", ShapeKind.Capsule, "orange-dark", arm, new Vector3(0, -0.4f, 0), new Vector3(0.24f, 0.42f, 0.24f));
        Part("stick", ShapeKind.Cylinder, "brown", arm, new Vector3(0, -1.05f, 0), new Vector3(0.09f, 0.4f, 0.09f));
        Part("knob", ShapeKind.Sphere, "red", arm, new Vector3(0, -1.5f, 0), Vector3.one * 0.36f);
        return figure;
    }

    static AnimatorPlan Plan()
    {
        var idle = new Clip { name = "idle", length = 1.6f, loop = true };
        // The first and last values are equal, so the loop closes without a jump.
        idle.tracks.Add(Track("arm", "turn.z", (0, 12), (0.8f, 20), (1.6f, 12)));
        idle.tracks.Add(Track("head", "at.y", (0, 2.3f), (0.8f, 2.26f), (1.6f, 2.3f)));
        var strike = new Clip { name = "strike", length = 0.6f };
        // Starts where idle starts, draws back to -40 and ends at 83 degrees, which brings the
        // knob to about (0.61, 1.47), at the gong's lower left.
        strike.tracks.Add(Track("arm", "turn.z", (0, 12), (0.35f, -40), (0.6f, 83)));
        // Lies exactly on the clip's end, when the arm has reached its last key. The name must be
        // that of a method on the figure.
        strike.AddEvent(new ClipEvent { time = 0.6f, method = nameof(Striker.Strike) });

        int trigger = Animator.Hash("strike");
        // The full hash is made from the layer's name and the clip's, so "Base." must match the
        // layer added below.
        AnimatorPlan.State State(Clip clip) => new()
        {
            name = clip.name, hash = Animator.Hash(clip.name), fullHash = Animator.Hash("Base." + clip.name), clip = clip, behaviours = [new Writer()],
        };
        AnimatorPlan.State resting = State(idle), striking = State(strike);
        // The number in "to" is a place in the layer's states array: 0 is resting, 1 is striking.
        // Changing that order means changing both transitions.
        resting.transitions.Add(new AnimatorPlan.Transition { to = 1, when = [new AnimatorPlan.Condition { parameter = trigger, test = '!' }], fade = 0.1f });
        // Has no condition: it leaves once the clip has played through, and so after the event at
        // its end.
        striking.transitions.Add(new AnimatorPlan.Transition { to = 0, after = 1, fade = 0.3f });
        var plan = new AnimatorPlan();
        plan.parameters.Add(new AnimatorPlan.Parameter { name = "strike", hash = trigger, kind = AnimatorPlan.Kind.Trigger });
        plan.layers.Add(new AnimatorPlan.Layer { name = "Base", states = [resting, striking] });
        return plan;
    }

    internal static ClipTrack Track(string bone, string field, params (float time, float value)[] keys)
    {
        var curve = new Curve();
        foreach ((float time, float value) in keys) curve.keys.Add(new Curve.Key(time, value));
        // A slope depends on the neighbouring keys, so it is worked out only after all of them are
        // in.
        for (int i = 0; i < curve.length; i++) curve.SmoothSlopes(i);
        return new ClipTrack { path = bone, field = field, curve = curve };
    }
}
