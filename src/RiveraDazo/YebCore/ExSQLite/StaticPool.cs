namespace vuskVuduzUzizo.Plugins.Merovin.YebCore.ExSQLite;

/// <summary>The app's tables, one of each class, read when they are first asked for. They end with the framework.</summary>
public class StaticPool
{
    static StaticPool m_s_instance;

    readonly Dictionary<string, IStatic> m_mapInstance = new();

    public static StaticPool GetInstance() => m_s_instance ??= new StaticPool();

    public static T Get<T>() where T : IStatic, new()
    {
        Dictionary<string, IStatic> tables = GetInstance().m_mapInstance;
        if (tables.TryGetValue(typeof(T).Name, out IStatic known)) return (T)known;
        var table = new T();
        // It stands here already while it is read: what reads it may ask for it.
        tables.Add(typeof(T).Name, table);
        try { table.Parse(); }
        catch
        {
            tables.Remove(typeof(T).Name);
            throw;
        }
        return table;
    }

    public void destory()
    {
        m_mapInstance.Clear();
        m_s_instance = null;
    }
}
