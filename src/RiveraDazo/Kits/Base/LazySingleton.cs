namespace RiveraDazo.Kits;

/// <summary>The one object of its class, made on first use. It outlives the closing of its game, so each opening sets up all of it anew.</summary>
public class LazySingleton<T> where T : class, new()
{
    static T _instance;

    public static T Instance
    {
        get
        {
            if (_instance is null)
            {
                // Another client in the same process has objects of its own.
                Host.ended += Forget;
                _instance = new T();
            }
            return _instance;
        }
    }

    /// <summary>The next use makes a new one.</summary>
    protected static void Forget() => _instance = null;
}
