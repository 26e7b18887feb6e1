namespace DiceMan;

/// <summary>The one component of its class. A second one removes its own object.</summary>
public abstract class MonoSingleton<T> : Component where T : MonoSingleton<T>
{
    static T instance;

    public static T Instance => instance;
    public static bool IsInitialized => !IsNone(instance);

    public override void Awake()
    {
        if (IsInitialized) Destroy(gameObject);
        else instance = (T)this;
        Persist(gameObject);
    }
}
