/*
 * Holds the pool items that ObjectPooler puts first in its list.
 */
namespace ZAZIzeves.Scripts.Pool;

public class PoolerScriptable : DataAsset
{
    public List<ObjectPoolItem> itemsToPool = new();
}
