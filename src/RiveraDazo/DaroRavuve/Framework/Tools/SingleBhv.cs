namespace vuskDaroRavuve.Scripts.Framework.Tools;

/// <summary>A manager of which there is one. Who asks for it first finds the one in the scene, or makes it on an object of its own.</summary>
public abstract class SingleBhv<T> : Component where T : SingleBhv<T>
{
    static T m_instance;

    bool isInitialled;
    protected bool isInited;

    public static T Instance
    {
        get
        {
            if (m_instance != null) return m_instance;
            try
            {
                m_instance = FindObject<T>();
                InvokeInitial();
            }
            catch (Exception e)
            {
                Log.Error("FindObject引起异常!" + e);
            }
            if (m_instance != null) return m_instance;
            m_instance = new GameObject("_" + typeof(T).FullName).AddComponent<T>();
            InvokeInitial();
            return m_instance;
        }
        set => m_instance = value;
    }

    public static void SetInstance(T instance) => m_instance = instance;

    /// <summary>Ends this one with its object when another is registered already.</summary>
    protected void RemoveSurplus()
    {
        if (m_instance != null && m_instance != this) Objects.Destroy(gameObject);
    }

    public static void InvokeInitial()
    {
        if (m_instance == null || m_instance.isInitialled) return;
        // First, so that who asks for the instance meanwhile does not begin anew.
        m_instance.isInitialled = true;
        m_instance.Initial();
    }

    /// <summary>The work of the start, done once.</summary>
    public virtual void Initial() { }

    /// <summary>Makes this one the instance. Nobody calls it by itself.</summary>
    public virtual void Init()
    {
        m_instance = (T)this;
        isInited = true;
        InvokeInitial();
    }

    /// <summary>Ends it with its object. The next one who asks gets a new one.</summary>
    public static void Destroy()
    {
        if (m_instance != null) DestroyNow(m_instance.gameObject);
        m_instance = null;
    }
}
