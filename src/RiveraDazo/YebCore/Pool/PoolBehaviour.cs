namespace vuskVuduzUzizo.Plugins.Merovin.YebCore.Pool;

/// <summary>A component that sets itself up anew each time its object is lent.</summary>
public abstract class PoolBehaviour : Component, IPoolItem
{
    public virtual void OnRecoverToPool() { }
    public abstract void OnSpawnFromPool();
}
