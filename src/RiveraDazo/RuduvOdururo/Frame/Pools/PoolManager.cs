/*
 * Finds the pool for a type and passes loans and returns on to it. Awake sets up the pools and
 * files them, so nothing can be lent before.
 */
namespace RuduvOdururoEnter;

public class PoolManager : MonoSingleton<PoolManager>
{
    public enum PoolType { PoolNone }

    public List<PoolInfo> infos = new();
    [NotStored] public Dictionary<PoolType, BasePool> poolDic = new();

    public override void Awake()
    {
        base.Awake();
        foreach (PoolInfo info in infos)
        {
            info.pool.Init();
            // If two entries share a type, the later one wins.
            poolDic[info.type] = info.pool;
        }
    }

    public UnitPool GetUnit(PoolType type, Predicate<UnitPool> compare = null) => poolDic.TryGetValue(type, out BasePool pool) ? pool.GetUnit(compare) : null;

    public void SetUnit(UnitPool unit)
    {
        if (unit != null && poolDic.TryGetValue(unit.poolType, out BasePool pool)) pool.SetUnit(unit);
    }

    /// <summary>
    /// Unlike GetUnit, this throws for a type without a pool, and gives null if the pool is of
    /// another class.
    /// </summary>
    public T GetPool<T>(PoolType type) where T : BasePool => poolDic[type] as T;
}
