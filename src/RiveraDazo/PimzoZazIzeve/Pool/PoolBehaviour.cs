namespace ZAZIzeves.Scripts.Pool;

/// <summary>On each copy of the pool; a template tells by it how it wants to be pooled.</summary>
public class PoolBehaviour : Component
{
    public string poolName = "";
    public int amountToPool;
    public bool shouldExpand = true;

    /// <summary>Copies go below this object of the scene, if it is named.</summary>
    public string parentPath = "";

    /// <summary>Of the template.</summary>
    public string itemName = "";

    public ObjectPoolItem ConvertToObjectPoolItem() => new() { objectToPool = gameObject, poolName = poolName, amountToPool = amountToPool, shouldExpand = shouldExpand };
}
