namespace FindToilet;

/// <summary>The newest component of its class; made when it is asked for and there is none.</summary>
public abstract class MonoSingleton<T> : Component where T : MonoSingleton<T>
{
    static T instance;

    public static T Instance
    {
        get
        {
            if (instance != null) return instance;
            instance = FindObject<T>();
            if (instance != null) instance.Init();
            else new GameObject("Singleton of " + typeof(T).FullName).AddComponent<T>();
            return instance;
        }
    }

    public override void Awake()
    {
        instance = (T)this;
        Init();
    }

    public virtual void Init() { }
}
