namespace RiveraDazo.Kits.Launch;

/// <summary>The first component of its class; made when it is asked for and there is none. Later ones stay.</summary>
public abstract class MonoSingleton<T> : Component where T : MonoSingleton<T>
{
    static T m_Instance;

    public static T instance
    {
        get
        {
            if (m_Instance == null) m_Instance = FindObject<T>();
            if (m_Instance != null) return m_Instance;
            m_Instance = new GameObject("Singleton of " + typeof(T).FullName).AddComponent<T>();
            m_Instance.Init();
            return m_Instance;
        }
    }

    /// <summary>Only for one that was made because nobody had placed any.</summary>
    public virtual void Init() { }

    public override void Awake()
    {
        if (m_Instance == null) m_Instance = (T)this;
    }

    public override void OnApplicationQuit() => m_Instance = null;
}
