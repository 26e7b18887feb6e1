namespace FlexyRing;

/// <summary>A component of the open level that all others reach by its class.</summary>
public abstract class BaseManager<T> : Component where T : BaseManager<T>
{
    static T _instance;
    static readonly object _lock = new();

    /// <summary>Asked for too early, it says so in the log and is none.</summary>
    public static T Instance
    {
        get
        {
            if (!IsNull) return _instance;
            lock (_lock)
            {
                if (!IsNull) return _instance;
                Log.Error("空引用, 请检查你的场景中是否存在该单例;或者在你调用的时候该单例尚且没有Awake()");
                Log.Error(typeof(T).FullName + "is null!!!");
            }
            return null;
        }
        set => _instance = value;
    }

    public static bool IsNull => IsNone(_instance);

    public override void Awake() => _instance = (T)this;
}
