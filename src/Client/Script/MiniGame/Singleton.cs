namespace vusk.MiniGameBase;

/// <summary>The one object of its class, made on first use and again after <see cref="Dispose"/>.</summary>
public abstract class Singleton<T> where T : Singleton<T>, new()
{
    static T m_instance;

    public static T Instance
    {
        get
        {
            if (m_instance is null)
            {
                m_instance = new T();
                m_instance.OnSingletonInit();
            }
            return m_instance;
        }
    }

    /// <summary>A way to touch <see cref="Instance"/>.</summary>
    public void StartUp() { }

    public virtual void OnSingletonInit() { }
    public virtual void OnDispose() { }

    public static void Dispose()
    {
        if (m_instance is null) return;
        m_instance.OnDispose();
        m_instance = null;
    }
}
