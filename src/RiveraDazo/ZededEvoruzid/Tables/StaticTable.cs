namespace ZizedOzoziru.QoppGame;

/// <summary>A table of the game. It is read at its first use and stays when the game closes.</summary>
public abstract class StaticTable<T, TItem> where T : StaticTable<T, TItem>, new() where TItem : StaticItem
{
    static T table;

    /// <summary>In the order of the file.</summary>
    public List<TItem> List = new();
    public readonly Dictionary<int, TItem> Map = new();

    /// <summary>Below "release/json", without its ending.</summary>
    protected abstract string fileName { get; }

    public static T I => table ??= Read();

    static T Read()
    {
        string file = new T().fileName;
        if (!BundleLoader.LoadStaticJson(file).Exists(out TextAsset text)) throw new InvalidOperationException("The game's table " + file + ".json is not loaded");
        Host.ended += static () => table = null;
        T read = null;
        BundleLoader.Read(text, json => read = RecordJson.Read<T>(json));
        foreach (TItem item in read.List) read.Map.Add(item.id, item);
        return read;
    }

    /// <summary>Null when there is no such row.</summary>
    public TItem GetById(int id) => Map.GetValueOrDefault(id);
}
