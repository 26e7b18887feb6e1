/*
 * Contract for creating, finding and destroying pools of engine objects by name; a pool can also
 * be destroyed by the reference that CreatePool returned.
 */
namespace GoodMiner;

public interface IEngineObjectPoolManager
{
    IEngineObjectPool CreatePool(string poolName, GameObject template, int maxCacheSize);
    IEngineObjectPool CreatePool(string poolName, GameObject template, Transform parent, bool instantiateInWorldSpace, int maxCacheSize);
    IEngineObjectPool GetPool(string poolName);
    void DestroyPool(string poolName);
    void DestroyPool(IEngineObjectPool pool);
    void DestroyAllPool();
    IEngineObjectPool this[string poolName] { get; }
}
