/*
 * Static access to the current game's pool manager, which is looked up through GetMgr on each
 * call, so no reference outlives a change of game. Without a manager, taking an object gives null,
 * while warming and returning do nothing.
 */
namespace RiveraDazo.Kits.Vorrik;

public abstract partial class VorqGame<C>
{
    static VorqPoolMgr<C> Pools => GetMgr<VorqPoolMgr<C>>();

    public static void WarmPool(string poolName, GameObject template, int size)
    {
        VorqPoolMgr<C> pools = ApplicationIsQuitting ? null : Pools;
        if (pools != null) pools.warmPool(poolName, template, size);
    }

    public static GameObject PoolObject(string poolName, Transform parent = null) => PoolObject(poolName, Vector3.zero, Rotation.identity, parent);

    public static GameObject PoolObject(string poolName, Vector3 position, Rotation rotation, Transform parent = null)
    {
        VorqPoolMgr<C> pools = Pools;
        return pools == null ? null : pools.spawnObject(poolName, position, rotation, parent);
    }

    /// <summary>Gives a copy back; one that no pool knows is destroyed.</summary>
    public static void ReturnObject(GameObject clone, bool returnToPool = true) => Return(clone, returnToPool, true);

    /// <summary>The same, but what no pool knows stays.</summary>
    public static void ReturnObjectWithOutDestroy(GameObject clone, bool returnToPool = true) => Return(clone, returnToPool, false);

    static void Return(GameObject clone, bool returnToPool, bool destroysUnknown)
    {
        // A delayed return, such as the one BackAfter makes, can come when the copy is gone or the
        // game is closing; then there is nothing to give back.
        if (ApplicationIsQuitting || clone == null) return;
        VorqPoolMgr<C> pools = Pools;
        if (pools != null) pools.releaseObject(clone, returnToPool, destroysUnknown);
    }
}
