namespace vusk.MiniGameBase;

/// <summary>The one component of its class, made on first use. It survives scene changes, and <see cref="Dispose"/> ends it.</summary>
[ScriptSlots]
public abstract class MonoSingleton<T> : Component where T : MonoSingleton<T>
{
    static readonly bool isHostService = typeof(T).IsDefined(typeof(HostServiceAttribute), true);

    protected static T m_instance;

    // Another host in the same process starts anew.
    static Host quitIn;

    static bool mOnApplicationQuit => quitIn is not null && quitIn == Host.current;

    public static bool IsApplicationQuit => mOnApplicationQuit;

    public static T Instance
    {
        get
        {
            if (m_instance != null || mOnApplicationQuit) return m_instance;
            // What serves all games must not belong to the one that asks first.
            if (isHostService) PlayScope.AsHost(Create);
            else Create();
            return m_instance;
        }
    }

    static void Create()
    {
        T made = MonoSingletonCreator.CreateMonoSingleton<T>();
        // It may have asked for itself in its Awake, and is set up then.
        if (ReferenceEquals(made, m_instance)) return;
        m_instance = made;
        if (made != null) made.OnSingletonInit();
    }

    /// <summary>A way to touch <see cref="Instance"/>.</summary>
    public void StartUp() { }

    public virtual void OnSingletonInit() { }
    public virtual void OnDispose() { }

    public static void Dispose()
    {
        if (m_instance == null) return;
        m_instance.OnDispose();
        if (!MonoSingletonCreator.IsUnitTestMode)
        {
            Destroy(m_instance.gameObject);
            return;
        }
        for (Transform level = m_instance.transform, above; level != null; level = above)
        {
            above = level.parent;
            DestroyNow(level.gameObject);
        }
        m_instance = null;
    }

    public override void OnApplicationQuit()
    {
        quitIn = Host.current;
        if (m_instance == null) return;
        m_instance.OnDispose();
        Destroy(m_instance.gameObject);
        m_instance = null;
    }

    public override void OnDestroy()
    {
        // A second component of the class may go without ending the first.
        if (ReferenceEquals(m_instance, this)) m_instance = null;
    }
}
