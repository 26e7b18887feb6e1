namespace RiveraDazo.Kits;

/// <summary>The data objects of a game, one of each class. Those that are kept begin with what was kept.</summary>
/// <typeparam name="TSelf">The game's own class.</typeparam>
public class DataPool<TSelf> where TSelf : DataPool<TSelf>, new()
{
    static TSelf m_s_instance;
    readonly Dictionary<string, IData> m_mapInstance = new();
    readonly List<IKeptData> m_serializables = new();

    public static TSelf Instance => m_s_instance ??= new TSelf();

    public static T Get<T>() where T : IData, new()
    {
        DataPool<TSelf> pool = Instance;
        if (pool.m_mapInstance.TryGetValue(typeof(T).Name, out IData known)) return (T)known;
        var data = new T();
        data.Init();
        pool.m_mapInstance.Add(typeof(T).Name, data);
        if (data is IKeptData kept)
        {
            pool.m_serializables.Add(kept);
            kept.Deserialize();
        }
        return data;
    }

    /// <summary>Hands over all that has changed.</summary>
    public static void CheckSerialize()
    {
        foreach (IKeptData data in Instance.m_serializables)
            if (data.IsDataDirty) data.Serialize();
    }

    public static void Clear()
    {
        Instance.m_mapInstance.Clear();
        Instance.m_serializables.Clear();
    }
}
