namespace Engine;

partial class Physics2D
{
    internal static void Begin()
    {
        world = new ColliderWorld(flat: true) { solver = new NoSolver() };
        PlayScope.Setting("2D layer pairs", () => world.layers.all, v => world.layers.all = v);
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
        world.FindTouches();
        world.Tell();
    }
}
