using System.Collections;

namespace RiveraDazo.Kits.Launch;

/// <summary>Loads a game's tables before its managers start.</summary>
/// <typeparam name="T">The game's own class; it lists the tables.</typeparam>
public abstract class BaseRefDataMgr<T, TCopy> : LazySingleton<T> where T : class, new() where TCopy : ILaunchCopy
{
    /// <summary>Tables whose text has not come yet.</summary>
    protected static int pendings;

    /// <summary>The loading of each table; see <see cref="Co_LoadGeneric"/>.</summary>
    protected virtual IEnumerable<IEnumerator> tables => [];

    /// <summary>For data that needs no table.</summary>
    public virtual void InitBasic() { }

    /// <summary>Loads one table after the other.</summary>
    public IEnumerator Init()
    {
        Log.Info("RefDataMgr Init Start!!!");
        // A game that was closed while it waited for a table would wait for ever.
        pendings = 0;
        foreach (IEnumerator table in tables.ToList()) yield return CoDelegator<TCopy>.Coroutine(table);
        Log.Info("RefDataMgr Init End!!!");
    }

    /// <summary>Asks for a table and goes on.</summary>
    public static void LoadGeneric<K, V>(Dictionary<K, V> table) where V : RefBase, new()
    {
        Log.Info($"LoadTable:<{D2TableMgr.NameOf<V>()}> start ...");
        Request(table);
    }

    /// <summary>Asks for a table, and ends when the game waits for none.</summary>
    protected static IEnumerator Co_LoadGeneric<K, V>(Dictionary<K, V> table) where V : RefBase, new()
    {
        Request(table);
        while (pendings >= 1) yield return null;
    }

    static void Request<K, V>(Dictionary<K, V> table) where V : RefBase, new()
    {
        pendings++;
        LocalAssetMgr<TCopy>.Instance.Load_RefData(D2TableMgr.NameOf<V>(), text =>
        {
            if (D2TableMgr.LoadByTable(table, D2TableMgr.LoadTable(text, 2, 3))) pendings--;
        });
    }

    protected static object ParseValue(string value, Type type) => RefBase.ParseValue(value, type);
}
