namespace RiveraDazo.Kits.Launch;

/// <summary>The one component of its class: found in the scene, or made when it is first asked for. A second one goes with its object.</summary>
public abstract class SingletonMonoBehavior<T> : Component where T : Component
{
    static T _Instance;

    public static T Instance
    {
        get
        {
            if (_Instance == null) _Instance = FindObject<T>();
            // It finds itself when it wakes, and is the instance before this returns.
            if (_Instance == null) _Instance = new GameObject(className).AddComponent<T>();
            return _Instance;
        }
    }

    /// <summary>Without the mark of generic classes, which the kit's own have.</summary>
    static string className => typeof(T).Name.Split('`')[0];

    public override void Awake()
    {
        if (this == Instance) return;
        Log.Warning("has instance destory " + className);
        Destroy(gameObject);
    }
}
