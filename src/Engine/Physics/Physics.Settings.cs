namespace Engine;

partial class Physics
{
    internal static BodySolver solver;
    static Vector3 _gravity;

    public static Vector3 gravity
    {
        get => _gravity;
        set { if (PlayScope.MayWrite) _gravity = value; }
    }

    /// <summary>Kept for callers that set them; the solver has its own ways.</summary>
    public static int solverIterations { get; set; }
    public static float contactOffset { get; set; }
    public static bool reusesContactRecords { get; set; }

    internal static void Begin()
    {
        solverIterations = 6;
        contactOffset = 0.01f;
        reusesContactRecords = true;
        world = new ColliderWorld(flat: false);
        solver = new BodySolver(world);
        _gravity = new Vector3(0, -9.81f, 0);
        PlayScope.Setting("3D contact offset", () => contactOffset, v => contactOffset = v);
        PlayScope.Setting("3D gravity", () => gravity, v => gravity = v);
        PlayScope.Setting("3D layer pairs", () => world.layers.all, v => world.layers.all = v);
    }

    /// <summary>Whether two layers touch and trigger each other; all do at first. A change holds from the next step.</summary>
    public static bool LayersTouch(int a, int b) => world.layers[a, b];

    public static void SetLayersTouch(int a, int b, bool touch)
    {
        if (PlayScope.MayWrite) world.layers[a, b] = touch;
    }

    /// <summary>Two colliders neither touch nor trigger each other, until one is destroyed or this is taken back.</summary>
    public static void Ignore(Collider a, Collider b, bool ignore = true) => ColliderWorld.Ignore(a.entry, b.entry, ignore);

    public static bool Ignores(Collider a, Collider b) => a.entry.ignored?.Contains(b.entry) ?? false;

    /// <summary>Says in words why two colliders do not report each other. For the console and the debugger.</summary>
    public static string Explain(Collider a, Collider b) => world.Explain(a.entry, b.entry);

    internal static void TellTouches()
    {
        solver.TellBroken();
        world.FindTouches();
        world.Tell();
    }
}
