/*
 * Keeps one pool for each obstacle and car type in the level database, with models from the chosen
 * skins. The pools must exist before LevelObjectsSpawner takes copies from them by type.
 * ReturnEverything idles the copies for reuse, while deleting destroys them.
 */
namespace PimzoParkInc;

public static class LevelPoolHandler
{
    const int InitialSize = 5;

    public static readonly Dictionary<Obstacle, Pool> obstaclePools = new();
    public static readonly Dictionary<MovableObject, Pool> movablePools = new();

    public static void CreateObstaclePools(Transform parent)
    {
        DeleteObstaclePools();
        // Models are matched by place: the obstacle at index 2 gets obstacleModels[2], so both
        // lists must keep one order.
        foreach ((int i, Obstacle kind) in GameController.instance.levelDatabase.obstacles.Index())
            obstaclePools.Add(kind, new Pool("Obstacle_" + i, GameController.environmentSkinProduct.obstacleModels[i], InitialSize, parent));
    }

    public static void CreateMovablePools(Transform parent)
    {
        DeleteMovablePools();
        // A kind.index beyond the skin's list gives a null template, and so a pool that starts
        // without copies.
        foreach (MovableObject kind in GameController.instance.levelDatabase.movableObjects)
            movablePools.Add(kind, new Pool($"Movable_{kind.size.firstValue}x{kind.size.secondValue}",
                GameController.characterSkinProduct.movableGameObjects.ElementAtOrDefault(kind.index), InitialSize, parent));
    }

    public static void ReturnEverything()
    {
        foreach (Pool pool in obstaclePools.Values) pool.ReturnAll();
        foreach (Pool pool in movablePools.Values) pool.ReturnAll();
    }

    public static void DeleteObstaclePools()
    {
        LevelObjectsSpawner.obstacles.Clear();
        Delete(obstaclePools);
    }

    public static void DeleteMovablePools()
    {
        LevelObjectsSpawner.movables.Clear();
        Delete(movablePools);
    }

    static void Delete<T>(Dictionary<T, Pool> pools)
    {
        foreach (Pool pool in pools.Values) pool.Delete();
        pools.Clear();
    }
}
