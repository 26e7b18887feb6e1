namespace PimzoParkInc;

/// <summary>What stands in the yard now.</summary>
public static class LevelObjectsSpawner
{
    /// <summary>Cars pass each other when they are this far apart, besides their lengths.</summary>
    const float SafeDistance = 10;

    /// <summary>Dark: the cars' shader lights them up.</summary>
    static readonly Color[] colors = [new Color32(105, 56, 0, 255), new Color32(42, 82, 105, 255), new Color32(75, 105, 59, 255), new Color32(105, 101, 27, 255), new Color32(105, 6, 0, 255)];

    /// <summary>In the order of the level.</summary>
    public static readonly List<MovableController> movables = new();
    public static readonly List<ObstacleController> obstacles = new();

    public static void SpawnCars(bool scaled)
    {
        movables.Clear();
        foreach ((int i, MovableObjectData data) in LevelController.CurrentLevel.movableObjects.Index())
        {
            var car = LevelPoolHandler.movablePools[data.movableObject].Take<MovableController>();
            car.Init(data, colors[i % colors.Length]);
            car.transform.localScale = scaled ? Vector3.one : Vector3.zero;
            movables.Add(car);
        }
    }

    public static void SpawnObstacles(bool scaled)
    {
        obstacles.Clear();
        foreach (ObstacleData data in LevelController.CurrentLevel.obstacles)
        {
            var obstacle = LevelPoolHandler.obstaclePools[data.obstacle].Take<ObstacleController>();
            obstacle.Init(data);
            obstacle.transform.localScale = scaled ? Vector3.one : Vector3.zero;
            obstacles.Add(obstacle);
        }
    }

    /// <summary>Whether another car comes along the same road, so near that this one has to wait.</summary>
    public static bool IsOtherFinishingMovableClose(MovableController car)
    {
        Vector3 end = LevelController.Environment.GetFinishPosition(car.Road);
        return movables.Exists(c => c != car && c.IsFinishing && !c.IsWaitingForOtherCarToPass && c.Road == car.Road
            && Vector3.Distance(car.Position, end) <= Vector3.Distance(c.Position, end) + c.Length
            && Vector3.Distance(c.Position, car.Position) < (car.Length + c.Length) / 2 + SafeDistance);
    }
}
