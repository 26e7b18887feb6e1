namespace RiveraDazo.Kits;

/// <summary>The first component of its class that wakes. Later ones remove themselves and leave their object.</summary>
public abstract class SingletonMonoBehavior<T> : Component where T : SingletonMonoBehavior<T>
{
    protected static T s_instance;

    /// <summary>Living components of the class, the superfluous ones too.</summary>
    protected static int instance_count;

    public static T Instance => s_instance;

    protected virtual void Init() { }

    public override void Awake()
    {
        instance_count++;
        if (s_instance != null)
        {
            Destroy(this);
            return;
        }
        s_instance = (T)this;
        Init();
    }

    public override void OnDestroy()
    {
        if (--instance_count == 0) s_instance = null;
    }
}
