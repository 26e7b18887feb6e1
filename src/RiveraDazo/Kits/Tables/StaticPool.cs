namespace RiveraDazo.Kits;

/// <summary>A game's registry of tables, made on first use. A game clears it when it closes, or its next opening fails.</summary>
/// <typeparam name="TSelf">The game's own class, so that each game has its own registry.</typeparam>
public class StaticPool<TSelf>
{
    static TableRegistry s_instance;

    static TableRegistry instance => s_instance ??= new TableRegistry();

    public static void Register<T>(T table) where T : IStatic => instance.Register(table);
    public static T Get<T>() where T : IStatic => instance.Get<T>();
    public static void Clear() => s_instance = null;
}
