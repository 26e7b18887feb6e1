namespace vuskVuduzUzizo.Plugins.Merovin.YebCore.Pool;

/// <summary>For components that want to know when their object is lent and taken back.</summary>
public interface IPoolItem
{
    void OnSpawnFromPool();
    void OnRecoverToPool();
}
