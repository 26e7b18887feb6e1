namespace RiveraDazo.Kits;

/// <summary>The tables of a game by the bare name of their class.</summary>
public sealed class TableRegistry
{
    readonly Dictionary<string, IStatic> tables = new();

    public void Register(IStatic table)
    {
        table.Parse();
        tables.Add(table.GetType().Name, table);
    }

    public T Get<T>() where T : IStatic => (T)tables[typeof(T).Name];

    /// <summary>None when there is no such table.</summary>
    public T Find<T>() where T : class, IStatic => (T)tables.GetValueOrDefault(typeof(T).Name);
}
