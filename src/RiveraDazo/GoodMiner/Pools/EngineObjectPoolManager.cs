/*
 * Keeps each pool under its name in one dictionary. CreatePool builds an EngineObjectPool and
 * registers it, and GetPool finds it again. Destroying a pool drops its name, which is then free
 * for a new one, and clears the copies it has in store.
 */
using GoodMiner;
using RiveraDazo.Kits;

namespace Quenmoor;

/// <summary>Pools of templates by name.</summary>
public class EngineObjectPoolManager : LazySingleton<EngineObjectPoolManager>, IEngineObjectPoolManager
{
    readonly Dictionary<string, IEngineObjectPool> dic = new();

    /// <summary>Every name must be new.</summary>
    public IEngineObjectPool CreatePool(string poolName, GameObject template, int maxCacheSize) =>
        CreatePool(poolName, template, null, false, maxCacheSize);

    public IEngineObjectPool CreatePool(string poolName, GameObject template, Transform parent, bool instantiateInWorldSpace, int maxCacheSize)
    {
        var pool = new EngineObjectPool(template, parent, instantiateInWorldSpace, maxCacheSize);
        // Add throws on a name in use, so a pool is not replaced unnoticed.
        dic.Add(poolName, pool);
        return pool;
    }

    /// <returns>Null without one.</returns>
    public IEngineObjectPool GetPool(string poolName) => dic.GetValueOrDefault(poolName);
    public IEngineObjectPool this[string poolName] => GetPool(poolName);

    public void DestroyPool(string poolName)
    {
        if (dic.Remove(poolName, out IEngineObjectPool pool)) pool.Clear();
    }

    public void DestroyPool(IEngineObjectPool pool)
    {
        // For an unknown pool FirstOrDefault yields a pair with a null key, so the pattern fails
        // and nothing happens.
        if (dic.FirstOrDefault(one => one.Value == pool).Key is { } poolName) DestroyPool(poolName);
    }

    /// <summary>Copies that are lent out stay.</summary>
    public void DestroyAllPool()
    {
        foreach (IEngineObjectPool pool in dic.Values) pool.Clear();
        dic.Clear();
    }
}
