namespace RiveraDazo.Kits;

/// <summary>The first component of its class that wakes; it survives scene changes until it is released.</summary>
public abstract class SingletonMonoBehaviorNoDestroy<T> : Component where T : SingletonMonoBehaviorNoDestroy<T>
{
    protected static T s_instance;

    public static T Instance => s_instance;

    protected virtual void Init() { }

    public override void Awake()
    {
        if (s_instance != null)
        {
            Destroy(this);
            return;
        }
        Persist(gameObject);
        s_instance = (T)this;
        Init();
    }

    public static void ReleaseInstance()
    {
        if (s_instance != null) Destroy(s_instance);
        s_instance = null;
    }
}
