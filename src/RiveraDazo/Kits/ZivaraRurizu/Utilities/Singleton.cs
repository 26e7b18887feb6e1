namespace RiveraDazo.Kits.ZivaraRurizu;

/// <summary>The one component of its class. It is made when somebody first asks for it, and outlives all scenes.</summary>
public abstract class Singleton<T> : Component where T : Singleton<T>
{
    static readonly object _lock = new();
    static T _instance;
    static bool applicationIsQuitting;

    public static T Instance
    {
        get
        {
            lock (_lock)
            {
                if (_instance != null) return _instance;
                if (FindObject<T>().Exists(out _instance)) return _instance;
                var holder = new GameObject("(singleton) " + typeof(T).FullName);
                Persist(holder);
                return _instance = holder.AddComponent<T>();
            }
        }
    }

    public static bool IsDestroy() => applicationIsQuitting;

    public override void OnDestroy() => applicationIsQuitting = true;
}
