namespace ZizedOzoziru.QoppCore;

/// <summary>The game's managers by name. All are components of one object, which ends with the scene or by <see cref="Destroy"/>.</summary>
public class InstanceManager
{
    public const string LevelName = "LevelManager", GameName = "GameManager", RecycleName = "RecycleManager", DebugName = "DebugManager", SoundName = "SoundManager";

    static InstanceManager s_instance;
    static GameObject m_GameManager;
    static readonly Dictionary<string, Component> m_Managers = new();

    public static InstanceManager Instance => s_instance ??= new InstanceManager();

    public static LevelManager Level => Get<LevelManager>(LevelName);
    public static GameManager Game => Get<GameManager>(GameName);
    public static RecycleManager Recycle => Get<RecycleManager>(RecycleName);
    public static DebugManager Debug => Get<DebugManager>(DebugName);
    public static SoundManager Sound => Get<SoundManager>(SoundName);

    static T Get<T>(string managerName) where T : Component => Instance.AddManager<T>(managerName);

    public bool ContainManager(string typeName) => m_Managers.TryGetValue(typeName, out Component manager) && manager != null;

    /// <returns>Null for a name that nobody added.</returns>
    public T GetManager<T>(string managerName) where T : Component => ContainManager(managerName) ? m_Managers[managerName] as T : null;

    /// <summary>The manager of that name; it is made when there is none that lives.</summary>
    public T AddManager<T>(string managerName) where T : Component
    {
        if (ContainManager(managerName)) return m_Managers[managerName] as T;
        // A scene takes its objects along when it goes.
        if (m_GameManager == null) m_GameManager = GameObject.Find("GameManager");
        if (m_GameManager == null) m_GameManager = new GameObject("GameManager");
        T added = m_GameManager.AddComponent<T>();
        m_Managers[managerName] = added;
        return added;
    }

    /// <summary>Ends all managers. The next use begins with new ones.</summary>
    public static void Destroy()
    {
        m_Managers.Clear();
        if (m_GameManager != null) DestroyNow(m_GameManager);
        m_GameManager = null;
        s_instance = null;
    }
}
