namespace Engine;

partial class Physics2D
{
    internal static FlatSolver solver;
    static Vector2 _gravity;
    static bool _running;
    static float _greatestTravel;

    /// <summary>Kept for callers that set it; hits below one solver unit a second never bounce.</summary>
    public static float bounceThreshold { get; set; }

    internal static void Begin()
    {
        bounceThreshold = 1;
        FlatBody.scale = 1;
        world = new ColliderWorld(flat: true);
        solver = new FlatSolver(world);
        _gravity = new Vector2(0, -9.81f);
        _running = true;
        _greatestTravel = 100;
        PlayScope.Setting("2D gravity", () => gravity, v => gravity = v);
        PlayScope.Setting("2D run switch", () => running, v => running = v);
        PlayScope.Setting("2D world scale", () => worldScale, v => worldScale = v);
        PlayScope.Setting("greatest 2D travel", () => greatestTravel, v => greatestTravel = v);
        PlayScope.Setting("2D layer pairs", () => world.layers.all, v => world.layers.all = v);
    }

    public static Vector2 gravity
    {
        get => _gravity;
        set { if (PlayScope.MayWrite) _gravity = value; }
    }

    /// <summary>Off: bodies stand still and nothing is told of touches. Transforms can be written as always.</summary>
    public static bool running
    {
        get => _running;
        set { if (PlayScope.MayWrite) _running = value; }
    }

    /// <summary>
    /// Solver units per world unit. The solver is made for things of 0.1 to 10 units: a game that counts in pixels sets
    /// 0.1 or less before its first body.
    /// </summary>
    public static float worldScale
    {
        get => FlatBody.scale;
        set
        {
            if (!PlayScope.MayWrite || value == FlatBody.scale) return;
            if (!(value > 0)) throw new ArgumentOutOfRangeException(nameof(value), value, "The world scale is above 0");
            solver.Rescale(value);
        }
    }

    /// <summary>The farthest that a body moves in one physics step, in world units.</summary>
    public static float greatestTravel
    {
        get => _greatestTravel;
        set { if (PlayScope.MayWrite) _greatestTravel = value; }
    }

    /// <summary>Whether two layers touch and trigger each other; all do at first. A change holds from the next step.</summary>
    public static bool LayersTouch(int a, int b) => world.layers[a, b];

    public static void SetLayersTouch(int a, int b, bool touch)
    {
        if (PlayScope.MayWrite) world.layers[a, b] = touch;
    }

    /// <summary>Two colliders neither touch nor trigger each other, until one is destroyed or this is taken back.</summary>
    public static void Ignore(Collider2D a, Collider2D b, bool ignore = true) => ColliderWorld.Ignore(a.entry, b.entry, ignore);

    public static bool Ignores(Collider2D a, Collider2D b) => a.entry.ignored?.Contains(b.entry) ?? false;

    /// <summary>Says in words why two colliders do not report each other. For the console and the debugger.</summary>
    public static string Explain(Collider2D a, Collider2D b) => world.Explain(a.entry, b.entry);

    internal static void TellTouches()
    {
        if (!running) return;
        world.FindTouches();
        world.Tell();
    }
}
