namespace ZivaraRurizuMiniGame;

/// <summary>The first component of its class that wakes; later ones end with their objects. A root object survives all scenes.</summary>
public abstract class DontDestroyOnLoadSingleton<T> : Component where T : DontDestroyOnLoadSingleton<T>
{
    static T _instance;

    public static T instance => _instance;

    public override void Awake()
    {
        if (_instance != null)
        {
            Destroy(gameObject);
            return;
        }
        _instance = (T)this;
        if (transform.parent == null) Persist(gameObject);
    }
}
