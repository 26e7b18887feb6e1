namespace Ostrel.Script;

/// <summary>One component of a class for the process, found in the scenes or made on first use. Once destroyed it never comes back.</summary>
[ScriptSlots]
[HostService]
public class Singleton<T> : Component where T : Component
{
    static T _instance;
    static readonly object _lock = new();
    static bool _applicationIsQuiting;

    public static T Instance
    {
        get
        {
            if (_applicationIsQuiting) return null;
            if (_instance != null) return _instance;
            _instance = FindObject<T>();
            if (_instance == null) _instance = new GameObject(typeof(T).FullName).AddComponent<T>();
            Persist(_instance);
            return _instance;
        }
    }

    public static T InstanceThreadSafe
    {
        get
        {
            lock (_lock) return Instance;
        }
    }

    public override void OnDestroy()
    {
        // A second one of the class may go.
        if (_instance != null && _instance != this) return;
        _applicationIsQuiting = true;
        _instance = null;
        Host.ended += static () => _applicationIsQuiting = false;
    }
}
