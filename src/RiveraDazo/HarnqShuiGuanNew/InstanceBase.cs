namespace HarnqShuiGuanNew;

/// <summary>One of its class in a level. Where the level has none, its root gets one.</summary>
public abstract class InstanceBase<T> : Component where T : InstanceBase<T>
{
    static T _instance;

    public static T Instance
    {
        get
        {
            if (IsNone(_instance)) _instance = FindObject<T>();
            if (IsNone(_instance)) _instance = HarnqShuiGuanNewLevel.Instance.gameObject.AddComponent<T>();
            return _instance;
        }
    }

    public override void Awake()
    {
        Initialize();
        EventManager.AddEvent("LevelEnd", End);
    }

    protected virtual void Initialize() { }

    public virtual void End() => _instance = null;

    public override void OnDestroy() => EventManager.RemoveEvent("LevelEnd", End);
}
