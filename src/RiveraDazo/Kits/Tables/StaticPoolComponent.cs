namespace RiveraDazo.Kits;

/// <summary>A game's registry of tables that lives with an object of its scene.</summary>
/// <typeparam name="TSelf">The game's own class, so that each game has its own registry.</typeparam>
public abstract class StaticPoolComponent<TSelf> : Component
{
    static TableRegistry s_instance;

    static TableRegistry instance => s_instance ?? throw new InvalidOperationException("No " + typeof(TSelf).FullName + " is in the scene yet");

    /// <summary>Derived classes register here what they were given.</summary>
    public override void Awake() => s_instance = new TableRegistry();
    public override void OnDestroy() => s_instance = null;

    public static void Register<T>(T table) where T : IStatic => instance.Register(table);
    public static T Get<T>() where T : IStatic => instance.Get<T>();

    /// <summary>None when there is no such table.</summary>
    public static T Find<T>() where T : class, IStatic => instance.Find<T>();
}
