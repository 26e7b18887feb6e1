namespace MischievousDog;

/// <summary>The first living component of its class. A later one ends with its object.</summary>
public abstract class MonoSingleton<T> : Component where T : MonoSingleton<T>
{
    protected static T _instance;

    /// <summary>Survives scene changes.</summary>
    public bool isGlobal;

    public static T Instance => _instance;

    protected virtual void OnAwake() { }

    public override void Awake()
    {
        if (_instance == null)
        {
            _instance = (T)this;
            if (isGlobal) Persist(gameObject);
        }
        else Destroy(gameObject);
        OnAwake();
    }
}
