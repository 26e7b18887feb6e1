namespace RiveraDazo.Kits.Gandry;

/// <summary>A manager that lives below the level and goes with it.</summary>
public abstract class GandryMonoSingleton<T, TCopy> : Component where T : Component where TCopy : IGandryCopy
{
    protected static T instance;

    public static T Instance
    {
        get
        {
            if (instance != null || !TCopy.makesManagers) return instance;
            Transform level = LevelAccess<TCopy>.Get<Transform>();
            if (level == null)
            {
                Log.Error("必须在关卡预制体创建以后，才可以调用Mono单例");
                return null;
            }
            var holder = new GameObject(typeof(T).FullName);
            holder.transform.SetParent(level, true);
            // It registers itself when it wakes, unless its class has left that out.
            return instance = holder.AddComponent<T>();
        }
        set => instance = value;
    }

    public override void Awake()
    {
        if (instance == null || TCopy.newestWins) instance = GetComponent<T>();
        Persist(this);
    }

    public override void OnDestroy() => instance = null;
}
