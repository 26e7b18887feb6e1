namespace RiveraDazo.Kits;

/// <summary>The one object of its class, made on first use. It outlives the closing of its game, but not the host: each opening sets up all of it anew.</summary>
public class LazySingleton<T> where T : class, new()
{
    static T _instance;

    public static T Instance => _instance ?? Make();

    static T Make()
    {
        Host.ended += Forget;
        return _instance = new T();
    }

    /// <summary>The next use makes a new one.</summary>
    protected static void Forget() => _instance = null;
}
