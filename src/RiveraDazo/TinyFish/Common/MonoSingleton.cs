namespace RiveraDazo.TinyFish.Common;

/// <summary>A manager with an object of its own, made at its first use. It outlives the game; once it is destroyed, there is none any more.</summary>
public abstract class MonoSingleton<T> : Component where T : MonoSingleton<T>
{
    static T _instance;
    protected static readonly object _lock = new();
    static bool _applicationIsQuitting;

    public static T Instance
    {
        get
        {
            if (_applicationIsQuitting) return null;
            lock (_lock)
            {
                if (_instance == null)
                {
                    Host.ended += Forget;
                    var holder = new GameObject();
                    _instance = holder.AddComponent<T>();
                    holder.name = "[singleton]" + typeof(T).FullName;
                    Persist(holder);
                }
                return _instance;
            }
        }
    }

    static void Forget() => (_instance, _applicationIsQuitting) = (null, false);

    public override void OnDestroy()
    {
        _applicationIsQuitting = true;
        Destroy(gameObject);
    }
}
